/*
 * Shows the player's progress through a season pass and keeps it current while the window is open.
 * Opening registers the message handlers and then asks the server for the status, whose answer
 * fills the timer, level bar, both reward lists, upgrade button and title. After that, purchases,
 * earned points, an upgrade and received rewards arrive as messages, and the handlers pass the
 * server's figures on to the widgets. When the timer runs out, the window closes itself.
 */
using Fernhoof.Client;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>A season's ladder: what the player does earns points, and each level has a free and a premium reward.</summary>
public partial class UISeasonPassWindow : UIGameWindow
{
    private UISeasonPassLevelExp m_levelExp = null!;
    private UISeasonPassHorseRewardScrollView m_horseRewardScrollView = null!;
    private UISeasonPassRewardScrollView m_rewardScrollView = null!;
    private UISeasonPassCoolTime m_coolTime = null!;
    private SceneObject m_upgradeButton = null!;
    private Label m_seasonPassName = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Handlers are registered before the two calls below, so a message that either of them
        // leads to finds its handler in place.
        m_messageUI.AddTransition(eMessageUI.BuySeasonPassPoint, messageBuySeasonPassPoint);
        m_messageUI.AddTransition(eMessageUI.AddSeasonPassPoint, messageAddSeasonPassPoint);
        m_messageUI.AddTransition(eMessageUI.DisableBuySeasonPassPoint, messageDisableBuySeasonPassPoint);
        m_messageUI.AddTransition(eMessageUI.UpgradeSeasonPass, messageUpgradeSeasonPass);
        m_messageUI.AddTransition(eMessageUI.ReceiveSeasonPassReward, messageReceiveSeasonPassReward);
        PaidGoods.handOverOwed();
        requestGetSeasonPassStatus();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        m_horseRewardScrollView.Dispose();
        // Rewards may have been taken while the window was open, so its notification is refreshed;
        // the check keeps closing from using a helper that has no instance.
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)eNotification.SeasonPass);
    }

    public void onUpgrade() => open(eResource.UIPassUpgradeShopWindow);

    public void onHelp() => open(eResource.UISeasonPassGuideWindow);

    /// <summary>Opens a smaller window over this one.</summary>
    internal static void open(eResource window) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = window,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
    });

    /// <summary>Nobody buys points for a season that is over.</summary>
    private static void endSeason()
    {
        // The point shop is a window of its own and would stay open if only the season window were
        // closed. Closing by name needs no window instance.
        UIHelper.instance.closeWindow(nameof(eResource.UIPassExpShopWindow));
        UIHelper.instance.closeWindow(nameof(eResource.UISeasonPassWindow));
    }

    private void requestGetSeasonPassStatus() => GameServer.getInstance().requestCallback<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus(), s2c =>
    {
        // The answer can come after the window is gone, when its widgets must not be touched. A
        // season id of 0 or less leaves everything unfilled and the timer unstarted.
        if (!this.IsAlive() || s2c.seasonId <= 0)
            return;

        GameTableHelper tables = GameTableHelper.instance;
        List<PassRewardRow> rows = tables.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(s2c.seasonId);
        m_coolTime.start(s2c.coolTime, endSeason);
        m_levelExp.initialize(s2c.isUpgraded, s2c.levelExp, s2c.seasonId, s2c.passId);
        m_horseRewardScrollView.initialize(rows, s2c.localSeasonPassRewards);
        m_rewardScrollView.initialize(new UISeasonPassRewardScrollView.Data
        {
            levelExp = s2c.levelExp,
            isUpgraded = s2c.isUpgraded,
            seasonId = s2c.seasonId,
            passId = s2c.passId,
            localSeasonPassRewards = s2c.localSeasonPassRewards,
            passRewardRows = rows,
        });
        m_upgradeButton.SetActive(!s2c.isUpgraded);
        // A season without a schedule row looks up text id 0.
        m_seasonPassName.Text = StringHelper.get(tables.getRow<SeasonPassScheduleRow>(eTable.SeasonPassSchedule, s2c.seasonId)?.nameId ?? 0);
    });

    private void messageBuySeasonPassPoint(object? data)
    {
        if (data is S2C_BuySeasonPassPoint s2c)
            addPassExp(s2c.passLevelExp, s2c.passId, s2c.isUpgraded, s2c.localSeasonPassRewards);
    }

    private void messageAddSeasonPassPoint(object? data)
    {
        if (data is S2C_AddSeasonPassPoint s2c)
            addPassExp(s2c.passLevelExp, s2c.passId, s2c.isUpgraded, s2c.localSeasonPassRewards);
    }

    private void messageDisableBuySeasonPassPoint(object? data) => m_levelExp.setDisableBuyPass();

    private void messageUpgradeSeasonPass(object? data)
    {
        if (data is not S2C_BuyPremiumPass s2c)
            return;

        m_levelExp.upgradePass(s2c.passLevelExp, s2c.passId);
        m_rewardScrollView.upgradePass(s2c.passLevelExp, s2c.localSeasonPassRewards, s2c.isLevelUp);
        // The status is not requested again after an upgrade, so the button has to be hidden here.
        m_upgradeButton.SetActive(false);
    }

    private void messageReceiveSeasonPassReward(object? data)
    {
        if (data is not S2C_ReceivePassReward s2c)
            return;

        // A free reward with the same passId must leave the horse list unchanged; the ladder takes
        // both kinds and is told which.
        if (s2c.isPremium)
            m_horseRewardScrollView.setReceived(s2c.passId, true);
        m_rewardScrollView.setReceived(s2c.passId, s2c.isPremium, true);
    }

    /// <summary>Whatever brings the last level: from there on points would be paid for nothing.</summary>
    private void addPassExp(LevelExp levelExp, int passId, bool isUpgraded, LocalSeasonPassRewards rewards)
    {
        m_levelExp.set(levelExp, passId, isImmediately: false, speedUp: 1f);
        m_rewardScrollView.addPassExp(levelExp, isUpgraded, rewards);
        // A needPassExp of 0 marks the last level; a passId without a row matches nothing. The
        // news goes out as a message to all windows, and this window's own handler then turns off
        // buying on the level bar.
        if (GameTableHelper.instance.getRow<PassRewardRow>(eTable.PassReward, passId) is { needPassExp: 0 })
            GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.DisableBuySeasonPassPoint);
    }
}
