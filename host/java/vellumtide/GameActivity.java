package vellumtide;

import android.content.pm.ApplicationInfo;
import android.os.Build;
import android.os.Bundle;
import android.view.DisplayCutout;
import android.view.View;
import android.view.WindowManager.LayoutParams;
import org.libsdl.app.SDLActivity;

/**
 * The app's activity: it loads the game, answers its calls and reports back through the native functions. All that the
 * game ever asks is here, with the types by which it looks for it: a method that differs, or is missing, has a fixed
 * answer in the game, and the log names it. The class keeps its name and package, or the game's functions are not found.
 *
 * <p>The game calls on its own thread and waits for the answer. What takes long, or needs the activity's thread, is
 * started there, and reported later, from any thread.
 *
 * <p>As it stands the store charges nothing, and every video counts as watched. That is for practice: in a release build
 * nothing can be bought or watched until you fill them in.
 */
public class GameActivity extends SDLActivity {
    private static float paid;
    private static boolean agreed;

    // --- the game in its activity ---

    @Override
    protected String[] getLibraries() {
        return new String[] {"SDL2", "vellumtide"};
    }

    @Override
    protected String getMainFunction() {
        return "playVellumtide";
    }

    /** The language, "cn" or "en"; without a word it is the phone's. */
    @Override
    protected String[] getArguments() {
        return new String[0];
    }

    @Override
    protected void onCreate(Bundle state) {
        super.onCreate(state);
        if (mBrokenLibraries) return;
        start();
        if (Build.VERSION.SDK_INT >= 28) keepOffTheNotch();
    }

    /** Makes the game, and this class its host. SDL's thread then plays. */
    static native void start();

    private static void keepOffTheNotch() {
        mLayout.setOnApplyWindowInsetsListener((layout, insets) -> {
            DisplayCutout notch = insets.getDisplayCutout();
            if (notch == null) layout.setPadding(0, 0, 0, 0);
            else layout.setPadding(notch.getSafeInsetLeft(), notch.getSafeInsetTop(),
                    notch.getSafeInsetRight(), notch.getSafeInsetBottom());
            return insets;
        });
    }

    /** The game has the whole screen: the phone's bars come at a swipe, and go again. */
    @Override
    public void onWindowFocusChanged(boolean focused) {
        super.onWindowFocusChanged(focused);
        if (!focused) return;
        getWindow().clearFlags(LayoutParams.FLAG_FORCE_NOT_FULLSCREEN);
        getWindow().addFlags(LayoutParams.FLAG_FULLSCREEN);
        getWindow().getDecorView().setSystemUiVisibility(View.SYSTEM_UI_FLAG_IMMERSIVE_STICKY
                | View.SYSTEM_UI_FLAG_FULLSCREEN | View.SYSTEM_UI_FLAG_LAYOUT_FULLSCREEN
                | View.SYSTEM_UI_FLAG_HIDE_NAVIGATION | View.SYSTEM_UI_FLAG_LAYOUT_HIDE_NAVIGATION);
    }

    /** Whether store and ads may give everything away: only whoever develops the game has such a build. */
    private static boolean practises() {
        return (mSingleton.getApplicationInfo().flags & ApplicationInfo.FLAG_DEBUGGABLE) != 0;
    }

    // --- purchases ---

    /** Whether the player can pay here at all. */
    static boolean canPayEstimate() {
        return practises();
    }

    /**
     * Sells it, for yuan, or in the editions of the international stores (1 and 6) for cents of the dollar. The answer is
     * {@link #purchaseItemComplete}: code 0 when it is paid, 1 when it surely won't be. Not decided yet, since she pays in
     * cash, a parent is asked, or the network is gone? Then don't answer: the window gives up by itself, and the payment
     * may come days later. Report each payment once like this, also one that comes after a refusal: to the game a second
     * report is a second payment. One that is made while the game isn't running is for {@link #checkPay}.
     *
     * <p>When that call has returned, the game has written the payment down. Settle it at the store then and not before:
     * until then the system may end the app at any moment, and {@link #checkPay} has to find it. Ask {@link #isSoldOnce}
     * how: what is sold once is only confirmed there (acknowledged), and stays in the list of what she owns, so that a
     * new phone gets it back. All else is used up (consumed), and can be bought again.
     *
     * <p>The game has no word for a refund: what came stays hers. Don't name a refunded payment again.
     */
    static void purchaseItem(String product, String name, String description, int price) {
        if (!practises()) {
            purchaseItemComplete(1, product);
            return;
        }
        System.out.println("practice store: " + name + " (" + description + ") for " + price);
        paid += price;
        purchaseItemComplete(0, product);
    }

    /**
     * At each start: what did the player pay for and may not have received? Payments of earlier runs come here and no
     * earlier. Ask the store for all that is not settled there:
     *
     * <ul>
     *   <li>If it numbers its payments, keep the number of each that you have reported, from the moment when that call
     *       has returned. One whose number you don't have was never reported, and is for {@link #purchaseItemComplete},
     *       also now. The others are only settled. So no payment is taken for another, even where the store sells an
     *       item again while the first payment for it is open.
     *   <li>If it has no numbers, name each product again, also one that was reported: {@link #checkItemComplete}. The
     *       game brings its goods once.
     *   <li>If it doesn't even name the product: {@link #purchaseLouDan}.
     * </ul>
     *
     * Settle them when those calls have returned. Then name what is settled and still hers, for a new phone:
     * {@link #checkItemComplete}, with code 1 when there is none.
     *
     * <p>A payment that wasn't made in this game, by a code of the store's own or on her tablet, is reported in the same
     * way. It brings its goods if that item has never come here. If it has, it brings nothing: the game takes it for the
     * old payment.
     */
    static void checkPay() {
        if (practises()) purchaseLouDan(); // all orders are paid here, also one that a killed game did not wait for
        checkItemComplete(1, "");
    }

    /** All that the player has ever paid, with the payment that you report: add it up before. */
    static float getPayAmount() {
        return paid;
    }

    /** Asks the store for its prices; {@link #onPurchasePriceRefrsh} says that they are here. */
    static void queryGoogleShop() {
        onPurchasePriceRefrsh();
    }

    /** The price texts of the products 1001, 1002 … with ";" between them. */
    static String getTheGooglePriceArrStr() {
        return "0,99 €;2,99 €";
    }

    /** Redeems a code: {@link #exchangeSuccess} or {@link #exchangeFaild}. The game remembers how many it has sent, so an
     *  answer that was lost with the app may still come at a later start. */
    static void exchange(String code) {
        final boolean chinese = "zh".equals(java.util.Locale.getDefault().getLanguage());
        exchangeFaild(1, (chinese ? "兑换码无效：" : "Unknown code: ") + code);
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

    /** In pixels from the top left corner of the game, as `mLayout` places what is added to it. */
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
        return practises();
    }

    /** … and whether this one is ready. */
    static boolean hasRewardAd(String tag) {
        return practises();
    }

    /** Shows it. The answer is {@link #finishWatchView}, also when it was skipped or did not start. */
    static void playRewardAd(String tag) {
        System.out.println("video: " + tag);
        finishWatchView(practises() ? 0 : 1, tag);
    }

    /** The player wants to leave: an ad, if she has agreed to the privacy notice, or a question, and then the way out.
     *  SDL takes no new activity before the old one has ended, so it is not finished here. */
    static void ExitAD() {
        mSingleton.moveTaskToBack(true);
    }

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
        onRequestPermissionsSucCall();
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
        gotoShopMarketReward();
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

    /** Whether the player has consented already, here or elsewhere in the app. */
    static boolean getAgreePrivacyPolicy() {
        return agreed;
    }

    /**
     * She has agreed, now or in an earlier run. Services that learn anything about her, for ads, statistics or payments,
     * begin here and no earlier; until then the game asks for none of them.
     */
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

    // --- what the game can be asked, from any thread ---

    /** Whether the player buys this product once and keeps it, like a suit; gems are bought again. Ask when the game has
     *  asked for the first payment, or for {@link #checkPay}: before that it doesn't know, and says yes. */
    static native boolean isSoldOnce(String product);

    // --- what the game is told, from any thread; a code of 0 is success ---

    static native void purchaseItemComplete(int code, String product);

    static native void checkItemComplete(int code, String product);

    static native void purchaseLouDan();

    static native void onPurchasePriceRefrsh();

    static native void finishWatchView(int code, String tag);

    static native void closeVideoCall();

    static native void exchangeSuccess(String product);

    static native void exchangeFaild(int code, String message);

    static native void onRequestPermissionsSucCall();

    static native void onRequestPermissionsFailCall();

    /** Refused for good: only the system's settings help. */
    static native void onRequestPermissionsSet();

    static native void gotoShopMarketReward();

    static native void qqCallFail(int code);

    static native void onRemoteConfigNetSucCall();
}
