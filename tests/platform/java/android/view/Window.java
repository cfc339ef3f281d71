package android.view;

public final class Window {
    private final View decor = new View();
    public int flags = WindowManager.LayoutParams.FLAG_FORCE_NOT_FULLSCREEN;

    public View getDecorView() {
        return decor;
    }

    public void addFlags(int more) {
        flags |= more;
    }

    public void clearFlags(int less) {
        flags &= ~less;
    }
}
