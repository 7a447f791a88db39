/*
 * Asks the server for the player's season pass state and draws the ladder from the reply. Opening
 * the window and four kinds of message lead to requestGetSeasonPassStatus, which does the drawing.
 * The first good reply also builds what later ones leave alone: the name, the countdown that
 * closes the window, and one entry for each reward row. m_status holds the last good reply; null
 * means that nothing is built yet. The level animation starts from it, so it is replaced at the
 * very end.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>A season's ladder: what the player does earns points, and each level has a free and a premium reward.</summary>
public partial class UISeasonPassWindow : UIGameWindow
{
    private readonly List<UISeasonPassLevel> m_levels = [];

    private UILevelExp m_levelExp = null!;
    private UISeasonPassHorses m_horses = null!;
    private ScrollRect m_track = null!;
    private UISeasonPassCoolTime m_coolTime = null!;
    private UIInteractableButton m_buyButton = null!;
    private SceneObject m_upgradeButton = null!;
    private SceneObject m_premiumMark = null!;
    private Label m_seasonPassName = null!;
    private S2C_GetSeasonPassStatus? m_status;

    private static PassRewardTable table => GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        PaidGoods.handOverOwed();
        requestGetSeasonPassStatus();
    }

    /// <summary>Points, the premium pass and taken rewards all change what the ladder shows.</summary>
    public override void recvMessage(object message, object? data)
    {
        advanceMessage(message, data);
        // The cast unboxes, so message must hold an eMessageUI; another type throws.
        if ((eMessageUI)message is eMessageUI.BuySeasonPassPoint or eMessageUI.AddSeasonPassPoint or eMessageUI.UpgradeSeasonPass or eMessageUI.ReceiveSeasonPassReward)
            requestGetSeasonPassStatus();
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing && !UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)eNotification.SeasonPass);
    }

    public void onBuyExp() => open(eResource.UIPassExpShopWindow);

    public void onUpgrade() => open(eResource.UIPassUpgradeShopWindow);

    public void onHelp() => open(eResource.UISeasonPassGuideWindow);

    private static void open(eResource window) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = window,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
    });

    private void requestGetSeasonPassStatus()
    {
        // No reply, a failed one or a season id of 0 leaves the window as it stands. If that
        // happens on opening, m_status stays null and the next good reply still does the first
        // build.
        if (GameServer.getInstance().request<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus()) is not { isSuccess: true, seasonId: > 0 } s2c)
            return;

        List<PassRewardRow> rows = table.findRowsBySeasonId(s2c.seasonId);
        bool isFirst = m_status is null;
        if (isFirst)
        {
            int nameId = GameTableHelper.instance.getRow<SeasonPassScheduleRow>(eTable.SeasonPassSchedule, s2c.seasonId)?.nameId ?? 0;
            m_seasonPassName.Text = StringHelper.get(nameId);
            m_coolTime.start(s2c.coolTime, static () => UIHelper.instance.closeWindow(nameof(eResource.UISeasonPassWindow)));
            m_horses.initialize(rows, s2c.localSeasonPassRewards);
            buildLevels(rows);
        }

        setLevel(s2c, rows, isFirst);
        m_upgradeButton.SetActive(!s2c.isUpgraded);
        m_premiumMark.SetActive(s2c.isUpgraded);
        m_buyButton.setInteractable(!table.isMaxLevel(s2c.seasonId, s2c.levelExp.level));
        m_horses.refresh(s2c.localSeasonPassRewards);
        // Entry i belongs to row i, because buildLevels adds entries in row order. Rows are looked
        // up anew for each reply, so they must keep that order and not become fewer than the
        // entries.
        for (int i = 0; i < m_levels.Count; i++)
            m_levels[i].set(rows[i], s2c);
        m_status = s2c;
    }

    private void buildLevels(List<PassRewardRow> rows)
    {
        foreach (PassRewardRow row in rows)
        {
            UISeasonPassLevel level = UISeasonPassLevel.build(row.passLevel.ToString(CultureInfo.InvariantCulture));
            m_levels.Add(level);
            level.Owner.SetParent(m_track.Content.Owner, keepWorld: false);
        }
    }

    /// <summary>The bar fills up level by level; at first it just stands there, with the player's level in sight.</summary>
    private void setLevel(S2C_GetSeasonPassStatus s2c, List<PassRewardRow> rows, bool isFirst)
    {
        // A passId without a row counts as 0 points needed.
        int needed = rows.Find(row => row.id == s2c.passId)?.needPassExp ?? 0;
        if (isFirst)
        {
            m_levelExp.setImmediately(s2c.levelExp, needed);
            // Aims at the entry with index level + 1, held inside the list: with 30 entries, level
            // 3 shows index 4, and level 30 shows the last one, index 29.
            After(0.05f, () => m_track.Show(m_levels[Math.Clamp(s2c.levelExp.level + 1, 0, m_levels.Count - 1)].Rect()));
            return;
        }

        // Takes the rows strictly between the old and the new passId, so m_status must still be
        // the previous reply here. Going from 11 to 14 passes 12 and 13; these steps go between
        // the bar's current state and the new level. With an unchanged id there are none.
        IEnumerable<UILevelExp.Data> passed = rows
            .Where(row => row.id > m_status!.passId && row.id < s2c.passId)
            .Select(row => m_levelExp.getMediumData(new LevelExp(row.passLevel, row.needPassExp)));
        m_levelExp.setAnimation([m_levelExp.getCurData(), .. passed, m_levelExp.getLastData(s2c.levelExp, needed)]);
    }
}
