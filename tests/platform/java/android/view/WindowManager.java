package android.view;

public interface WindowManager {
    final class LayoutParams {
        public static final int FLAG_FULLSCREEN = 0x400;
        public static final int FLAG_FORCE_NOT_FULLSCREEN = 0x800;
    }
}
