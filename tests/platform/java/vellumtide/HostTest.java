package vellumtide;

import java.lang.invoke.MethodType;
import java.lang.reflect.Method;
import java.lang.reflect.Modifier;
import java.util.Arrays;
import java.util.Set;
import java.util.TreeSet;

/**
 * What the game and its activity expect of one another, and two lives of the game in one process, as a phone has them.
 * The words are options of the desktop program; each that ends in ".play" is a life of its own.
 */
final class HostTest {
    private HostTest() {}

    /** What the game may call, one a line: its name and types as Java describes them. */
    private static native String wanted();

    private static native int warnings();

    public static void main(String[] words) throws ReflectiveOperationException {
        System.loadLibrary("vellumtide");
        System.loadLibrary("vellumtide_java");
        compareMethods();
        String[] options = Arrays.stream(words).filter(word -> !word.endsWith(".play")).toArray(String[]::new);
        for (String word : words) {
            if (word.endsWith(".play")) live(word, options);
        }
        if (warnings() != 1) fail("the log names once what nobody has, and nothing else: " + warnings());
        callBack();
        for (Thread thread : Thread.getAllStackTraces().keySet()) {
            if (thread.getName().startsWith("Thread-")) fail("the game's " + thread.getName() + " was never let go");
        }
        System.exit(0);
    }

    private static void compareMethods() {
        Set<String> shown = new TreeSet<>();
        for (Method method : GameActivity.class.getDeclaredMethods()) {
            int kind = method.getModifiers();
            if (!Modifier.isStatic(kind) || Modifier.isPrivate(kind) || Modifier.isNative(kind) || Modifier.isPublic(kind)) continue;
            MethodType type = MethodType.methodType(method.getReturnType(), method.getParameterTypes());
            shown.add(method.getName() + type.toMethodDescriptorString());
        }
        Set<String> wanted = new TreeSet<>(Arrays.asList(wanted().split("\n")));
        if (!shown.equals(wanted)) fail("the activity shows\n" + shown + "\nand the game asks for\n" + wanted);
    }

    private static void live(String script, String[] options) {
        String[] all = Arrays.copyOf(options, options.length + 2);
        all[options.length] = "--drive";
        all[options.length + 1] = script;
        GameActivity.start();
        if (GameActivity.run(all) != 0) fail(script + " went wrong");
    }

    /** Each native function is there, and takes nothing amiss when the game has ended. */
    private static void callBack() throws ReflectiveOperationException {
        var maker = GameActivity.class.getDeclaredConstructor();
        maker.setAccessible(true);
        for (Method method : GameActivity.class.getDeclaredMethods()) {
            if (!Modifier.isNative(method.getModifiers()) || Modifier.isStatic(method.getModifiers())) continue;
            Object[] nothing = Arrays.stream(method.getParameterTypes()).map(type -> type == int.class ? 0 : null).toArray();
            method.invoke(maker.newInstance(), nothing);
        }
    }

    private static void fail(String why) {
        System.err.println(why);
        System.exit(1);
    }
}
