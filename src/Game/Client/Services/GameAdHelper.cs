using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Shows a break for a reward, with the screen blocked around it, and tells the player when there is none.</summary>
public class GameAdHelper : AdHelper
{
    /// <summary>Of the player's clicks: a break goes by itself, just when he is about to press its button.</summary>
    private const float Rest = 0.5f;

    public static GameAdHelper getInstance() => getInstance<GameAdHelper>();

    /// <summary>Answers once whether the player has earned the reward.</summary>
    public void showReward(Action<bool>? callback) => show(eAdFormat.Reward, callback);

    public void showInterstitial(Action<bool>? callback) => show(eAdFormat.Interstitial, callback);

    /// <summary>Gets the next breaks ready.</summary>
    public void forceRequest()
    {
        forceRequest(eAdFormat.Interstitial);
        forceRequest(eAdFormat.Reward);
    }

    public void show(eAdFormat format, Action<bool>? callback)
    {
        UIHelper.instance.isNotShowPauseMsg = true;
        setActiveBlock(true);
        show(format, results =>
        {
            UIHelper.instance.isNotShowPauseMsg = false;
            setActiveBlock(false);
            UIScene.instance()?.rest(Rest);
            callback?.Invoke(results.isSuccess);
            if (!results.isSuccess)
                openFailedMsgBox(results);
            if (results.isContain(eAdResult.Exhausted))
                FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_Exhausted);
        });
    }

    public void setActiveBlock(bool isBlock) => GameMsgHelper.post(isBlock ? SetActiveSceneBlockMsg.lay(this) : SetActiveSceneBlockMsg.lift());

    public void openFailedMsgBox(AdResults results) => GameUIHelper.getInstance().openCenterMsgBoxFromCode(
        "common_information", findText(results), eResource.UIMsgBoxCommon, null);

    private static string findText(AdResults results)
    {
        if (results.isContain(eAdResult.Exhausted))
            return "system_ads_exhaust";
        if (results.isContain(eAdResult.InternetNotRechable))
            return "system_internet_connect";
        return results.isContain(eAdResult.Stop) && !results.isContain(eAdResult.Fail) ? "system_ads_stop" : "system_ads_fail";
    }
}
