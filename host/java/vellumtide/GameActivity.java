package vellumtide;


/**
 * The host activity of the game, for a desktop's Java: loads the library, answers its calls (static methods, found by
 * name) and reports back through the native functions, always from another thread. Its store charges nothing, and every
 * video counts as watched. What is missing here has a fixed answer in the game.
 *
 * <p>java -cp build/java -Djava.library.path=build vellumtide.GameActivity [options of the desktop program]
 */
public final class GameActivity {
    private static final GameActivity activity = new GameActivity();
    private static float paid;

    private GameActivity() {}

    public static void main(String[] options) {
        System.loadLibrary("vellumtide");
        System.loadLibrary("vellumtide_java");
        System.exit(run(options));
    }

    /** Opens the game's window, or drives it from a script; gives the exit status. */
    private static native int run(String[] options);

    /** Waits for the other thread: a script plays faster than the clock and must find the same each time. */
    private static void report(Runnable call) {
        Thread service = new Thread(call, "service");
        service.start();
        try {
            service.join();
        } catch (InterruptedException e) {
            Thread.currentThread().interrupt();
        }
    }

    // What the game asks for.

    static boolean canPayEstimate() {
        return true;
    }

    static void purchaseItem(String product, String name, String description, int price) {
        System.out.println("practice store: " + name + " (" + description + ") for " + price);
        report(() -> {
            paid += price;
            activity.purchaseItemComplete(0, product);
        });
    }

    static float getPayAmount() {
        return paid;
    }

    static void checkPay() {
        report(() -> {
            activity.purchaseLouDan(); // all orders are paid here, also one that a killed game did not wait for
            activity.checkItemComplete(1, "");
        });
    }

    static boolean hasRewardAd(String tag) {
        return true;
    }

    static void playRewardAd(String tag) {
        System.out.println("video: " + tag);
        report(() -> activity.finishWatchView(0, tag));
    }

    static void exchange(String code) {
        report(() -> activity.exchangeFaild(1, "兑换码无效 / unknown code: " + code));
    }

    static void queryGoogleShop() {
        report(activity::onPurchasePriceRefrsh);
    }

    static String getTheGooglePriceArrStr() {
        return "0,99 €;2,99 €";
    }

    static boolean checkCanSaveImg() {
        return true;
    }

    static String getCaptureImgPath() {
        return System.getProperty("java.io.tmpdir") + "/vellumtide.png";
    }

    static void callCameraPermission(int kind) {
        report(activity::onRequestPermissionsSucCall);
    }

    static void gotoShopMarket() {
        report(activity::gotoShopMarketReward);
    }

    // What the game is told.

    private native void purchaseItemComplete(int code, String product);

    private native void checkItemComplete(int code, String product);

    private native void purchaseLouDan();

    private native void onPurchasePriceRefrsh();

    private native void finishWatchView(int code, String tag);

    private native void closeVideoCall();

    private native void exchangeSuccess(String product);

    private native void exchangeFaild(int code, String message);

    private native void onRequestPermissionsSucCall();

    private native void onRequestPermissionsFailCall();

    private native void onRequestPermissionsSet();

    private native void gotoShopMarketReward();

    private native void qqCallFail(int code);

    private native void onRemoteConfigNetSucCall();
}
