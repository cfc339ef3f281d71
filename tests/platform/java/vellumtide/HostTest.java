package vellumtide;

import android.view.DisplayCutout;
import android.view.View;
import android.view.WindowInsets;
import android.view.WindowManager.LayoutParams;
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
final class HostTest extends GameActivity {
    private HostTest() {}

    /** The window, or the script, in place of SDL's thread; gives the exit status. */
    private static native int run(String[] options);

    /** What the game may call, one a line: its name and types as Java describes them. */
    private static native String wanted();

    private static native boolean hasFunction(String name);

    private static native int warnings();

    public static void main(String[] words) throws ReflectiveOperationException, InterruptedException {
        String[] options = Arrays.stream(words).filter(word -> !word.endsWith(".play")).toArray(String[]::new);
        for (String word : words) {
            if (word.endsWith(".play")) live(word, options);
        }
        compareMethods();
        check(isSoldOnce("1030") && !isSoldOnce("1001"), "a suit is bought once, gems are bought again");
        check(warnings() == 1, "the log names once what nobody has, and nothing else: " + warnings());
        callBack();
        for (Thread thread : Thread.getAllStackTraces().keySet()) {
            check(!thread.getName().startsWith("Thread-"), "the game's " + thread.getName() + " was never let go");
        }
        System.exit(0);
    }

    private static void live(String script, String[] options) throws InterruptedException {
        HostTest activity = new HostTest();
        if (script.contains("release")) activity.getApplicationInfo().flags = 0;
        activity.onCreate(null);
        System.loadLibrary("vellumtide_java");
        check(hasFunction(activity.getMainFunction()), "SDL's thread finds nothing to play");
        activity.takeScreen();

        Thread service = new Thread(HostTest::reportAllAlong, "service");
        service.start();
        String[] all = Arrays.copyOf(options, options.length + 2);
        all[options.length] = "--drive";
        all[options.length + 1] = script;
        check(run(all) == 0, script + " went wrong");
        service.interrupt();
        service.join();
    }

    private static void reportAllAlong() {
        try {
            while (true) {
                onPurchasePriceRefrsh();
                Thread.sleep(1);
            }
        } catch (InterruptedException e) {
            // the life is over
        }
    }

    private void takeScreen() {
        mLayout.listener.onApplyWindowInsets(mLayout, new WindowInsets(new DisplayCutout()));
        check(mLayout.top == 80, "the game lies under the notch");
        mLayout.listener.onApplyWindowInsets(mLayout, new WindowInsets(null));
        check(mLayout.top == 0, "it left room for no notch");
        onWindowFocusChanged(true);
        int bars = View.SYSTEM_UI_FLAG_FULLSCREEN | View.SYSTEM_UI_FLAG_HIDE_NAVIGATION;
        check((getWindow().getDecorView().visibility & bars) == bars, "the phone's bars stay");
        check(getWindow().flags == LayoutParams.FLAG_FULLSCREEN, "SDL keeps them there");
        ExitAD();
        check(hasLeft(), "nobody can leave");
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
        check(shown.equals(wanted), "the activity shows\n" + shown + "\nand the game asks for\n" + wanted);
    }

    /** Each native function is there, and takes nothing amiss when the game has ended. */
    private static void callBack() throws ReflectiveOperationException {
        for (Method method : GameActivity.class.getDeclaredMethods()) {
            if (!Modifier.isNative(method.getModifiers()) || method.getName().equals("start")) continue;
            method.invoke(null, Arrays.stream(method.getParameterTypes()).map(type -> type == int.class ? 0 : null).toArray());
        }
    }

    private static void check(boolean right, String why) {
        if (right) return;
        System.err.println(why);
        System.exit(1);
    }
}
