package org.libsdl.app;

import android.content.pm.ApplicationInfo;
import android.os.Bundle;
import android.view.View;
import android.view.Window;

/** Stands for SDL's activity, as far as the game's own knows it. The test plays in place of SDL's thread. */
public class SDLActivity {
    public static boolean mBrokenLibraries = true;
    protected static SDLActivity mSingleton;
    protected static View mLayout;
    private final Window window = new Window();
    private final ApplicationInfo application = new ApplicationInfo();
    private boolean left;

    protected String[] getLibraries() {
        return new String[] {"SDL2", "main"};
    }

    protected String getMainFunction() {
        return "SDL_main";
    }

    protected String[] getArguments() {
        return new String[0];
    }

    protected void onCreate(Bundle state) {
        for (String library : getLibraries()) {
            if (!library.equals("SDL2")) System.loadLibrary(library);
        }
        mBrokenLibraries = false;
        mSingleton = this;
        mLayout = new View();
    }

    public void onWindowFocusChanged(boolean focused) {}

    public Window getWindow() {
        return window;
    }

    public ApplicationInfo getApplicationInfo() {
        return application;
    }

    public boolean moveTaskToBack(boolean nonRoot) {
        left = true;
        return true;
    }

    public boolean hasLeft() {
        return left;
    }
}
