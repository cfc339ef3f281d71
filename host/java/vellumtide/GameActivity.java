package vellumtide;

/**
 * The host activity of the game, for a desktop's Java: loads the library, answers its calls and reports back through the
 * native functions. All that the game ever asks is here, with the types by which it looks for it: a method that differs,
 * or is missing, has a fixed answer in the game, and the log names it.
 *
 * <p>In an app this class extends SDL's activity. Its name and package stay, or the game's functions are not found. The
 * game calls on its own thread and waits for the answer: what takes long, or needs the activity's thread, is started
 * there, and reported later, from any thread. Here the store charges nothing, and every video counts as watched.
 *
 * <p>java -cp build/java -Djava.library.path=build vellumtide.GameActivity [options of the desktop program]
 */
public final class GameActivity {
    private static final GameActivity activity = new GameActivity();
    private static float paid;
    private static boolean agreed;

    private GameActivity() {}

    public static void main(String[] options) {
        System.loadLibrary("vellumtide");
        System.loadLibrary("vellumtide_java");
        start();
        System.exit(run(options));
    }

    /** Makes the game, and this class its host. Before SDL's thread begins to play. */
    static native void start();

    /** Opens the game's window, or drives it from a script; gives the exit status. An app has SDL's thread do it. */
    static native int run(String[] options);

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

    // --- purchases ---

    /** Whether the player can pay here at all. */
    static boolean canPayEstimate() {
        return true;
    }

    /**
     * Sells it. The answer is {@link #purchaseItemComplete}, whatever came of it. Each payment is reported once like this,
     * also one that comes after a refusal, or in a later run: to the game a second report is a second payment.
     */
    static void purchaseItem(String product, String name, String description, int price) {
        System.out.println("practice store: " + name + " (" + description + ") for " + price);
        report(() -> {
            paid += price;
            activity.purchaseItemComplete(0, product);
        });
    }

    /**
     * What did the player pay for and may not have received? {@link #purchaseLouDan} for an order that nobody waited for,
     * {@link #checkItemComplete} for each product owned; with code 1 when there is none. Both may be said before the
     * payment's own report or after it, and again at each start.
     */
    static void checkPay() {
        report(() -> {
            activity.purchaseLouDan(); // all orders are paid here, also one that a killed game did not wait for
            activity.checkItemComplete(1, "");
        });
    }

    /** All that the player has ever paid. */
    static float getPayAmount() {
        return paid;
    }

    /** Asks the store for its prices; {@link #onPurchasePriceRefrsh} says that they are here. */
    static void queryGoogleShop() {
        report(activity::onPurchasePriceRefrsh);
    }

    /** The price texts of the products 1001, 1002 … with ";" between them. */
    static String getTheGooglePriceArrStr() {
        return "0,99 €;2,99 €";
    }

    /** Redeems a code: {@link #exchangeSuccess} or {@link #exchangeFaild}. */
    static void exchange(String code) {
        final boolean chinese = "zh".equals(java.util.Locale.getDefault().getLanguage());
        report(() -> activity.exchangeFaild(1, (chinese ? "兑换码无效：" : "Unknown code: ") + code));
    }

    // --- the right to see no ads ---

    /** Whether the store says that the player has it. */
    static boolean isNoAdGet() {
        return false;
    }

    /** Packs from this price on say that they bring it, … */
    static float getAdAmount() {
        return 0;
    }

    /** … if both of these are true. */
    static boolean canShowRemoveAd() {
        return false;
    }

    static boolean shouldShowAdTip() {
        return true;
    }

    // --- ads; the tags and slots are those of the ad tables ---

    static boolean isIncludeAd() {
        return true;
    }

    static void showBannerAD(String slot) {}

    /** The banner of the loading screen. */
    static void showLoadBanner() {}

    static void hideBannerAD() {}

    static boolean hasNativeAd(String slot) {
        return false;
    }

    /** In pixels from the top left corner of the screen. */
    static void showNativeAd(String slot, int x, int y, int width, int height) {}

    static void hideNativeAd() {}

    static void showInterstitialAd(String tag) {}

    static void showInterstitialVideoAd(String tag) {}

    /** Everything but rewarded videos. */
    static void stopAllNotRewardAd() {}

    /** Loads rewarded videos, so that one is ready when the player wants it. */
    static void loadRewardAd() {}

    /** Whether any rewarded video can be had, … */
    static boolean canPlayRewardAd() {
        return true;
    }

    /** … and whether this one is ready. */
    static boolean hasRewardAd(String tag) {
        return true;
    }

    /** Shows it. The answer is {@link #finishWatchView}, also when it was skipped or did not start. */
    static void playRewardAd(String tag) {
        System.out.println("video: " + tag);
        report(() -> activity.finishWatchView(0, tag));
    }

    /** The player wants to leave: an ad or a question, and then the end of the activity. */
    static void ExitAD() {}

    // --- what is reported about play ---

    static void UMOneventId(String event) {}

    static void UMOneventMap(String event, String name, String value) {}

    static void gameUiShowEvent(String token) {}

    // --- photos, sharing, permissions ---

    /** Whether the player has allowed photos to be saved. */
    static boolean checkCanSaveImg() {
        return true;
    }

    /** Asks for it, kind 1, or after a refusal, 2: one of the three onRequestPermissions… answers. */
    static void callCameraPermission(int kind) {
        report(activity::onRequestPermissionsSucCall);
    }

    /** Opens the system's settings, where the player can still allow it. */
    static void callCameraPermissionSet() {}

    /** The whole path of the next photo, with its ending, png or jpg. */
    static String getCaptureImgPath() {
        return System.getProperty("java.io.tmpdir") + "/vellumtide.png";
    }

    /** The photo is saved: the gallery may show it. */
    static void flushCameraEnviroment(String photo) {}

    static boolean canShowShareTip() {
        return true;
    }

    /** Sends a text, … */
    static void share(String text) {}

    /** … or a picture. */
    static void sendEmail(String picture) {}

    // --- pages and people ---

    /** The store's page, to rate the game. {@link #gotoShopMarketReward} when the player is back. */
    static void gotoShopMarket() {
        report(activity::gotoShopMarketReward);
    }

    static void onAboutCall() {}

    static boolean shouldShowGengDuoJingCai() {
        return true;
    }

    /** More games. */
    static void showGengDuoJingCai() {}

    /** Whether the title offers customer service, and the settings a page about the game, … */
    static boolean canShowKeFu() {
        return false;
    }

    /** … and that page a group of players. */
    static boolean canShowqqgroup() {
        return false;
    }

    /** These three report a failure by {@link #qqCallFail}. */
    static void skipQQChat(String id) {}

    static void joinQQGroup(String key) {}

    static void callPhone(String number) {}

    static boolean isHuaWeiChannel() {
        return false;
    }

    static boolean isVivoChannel() {
        return false;
    }

    // --- privacy, agreements, age ---

    /** Whether the player has consented, also in an earlier run. */
    static boolean getAgreePrivacyPolicy() {
        return agreed;
    }

    static void setAgreePrivacyPolicy() {
        agreed = true;
    }

    static boolean shouldShowPrivacyPolicy() {
        return true;
    }

    static void showPrivacyPolicy() {}

    static void showPrivacyPolicyDetail() {}

    static void showUserProtocolDetail() {}

    static void showChildPrivacyPolicyDetail() {}

    static void showChildUserProtocolDetail() {}

    /** Whether the title shows the age rating. */
    static boolean shouldShowAgeTip() {
        return true;
    }

    // --- what the game is told, from any thread; a code of 0 is success ---

    native void purchaseItemComplete(int code, String product);

    native void checkItemComplete(int code, String product);

    native void purchaseLouDan();

    native void onPurchasePriceRefrsh();

    native void finishWatchView(int code, String tag);

    native void closeVideoCall();

    native void exchangeSuccess(String product);

    native void exchangeFaild(int code, String message);

    native void onRequestPermissionsSucCall();

    native void onRequestPermissionsFailCall();

    /** Refused for good: only the system's settings help. */
    native void onRequestPermissionsSet();

    native void gotoShopMarketReward();

    native void qqCallFail(int code);

    native void onRemoteConfigNetSucCall();
}
