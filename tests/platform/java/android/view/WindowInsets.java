package android.view;

public final class WindowInsets {
    private final DisplayCutout cutout;

    public WindowInsets(DisplayCutout cutout) {
        this.cutout = cutout;
    }

    public DisplayCutout getDisplayCutout() {
        return cutout;
    }
}
