/*
 * Shows the level the player has reached, what it brings and the gold and gems it pays. initialize
 * keeps the data in m_news and fills the labels through setInfo, which reads the game tables. onOk
 * clears m_news, closes the window and sends the currency to its counters. If the window is
 * destroyed while m_news is still set, OnDestroyed has coOpenAgain open it anew with the same
 * data.
 */
using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Celebrates the player's new level: what it opens, and what it pays.</summary>
public partial class UILevelUpWindow : UIGameWindow
{
    private Label m_txtLevel = null!;
    private Label[] m_txtEffect = [];
    private Label m_txtRewardGold = null!;
    private Label m_txtRewardCash = null!;
    private SceneObject m_goldIcon = null!;
    private SceneObject m_gemIcon = null!;

    /// <summary>Until the player has read them.</summary>
    private UILevelUpWindowData? m_news;

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var news = (UILevelUpWindowData)data;
        m_news = news;
        setInfo(news.userLevel);
        GameMsgHelper.post(new RefreshMission());
        FirebaseAnalytics.logIdEvent(eAnalystics.Player_Level_Id, news.userLevel);
    }

    /// <summary>Gold and gems fly to their counters while the window goes.</summary>
    public void onOk()
    {
        UILevelUpWindowData? news = m_news;
        // Cleared before closing, since OnDestroyed takes news that is left for unread and would
        // open the window again. A second call then finds nothing to send either.
        m_news = null;
        onClose(1f);
        if (news?.gold is { } gold)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, m_goldIcon, isPlaySfx: true));
        if (news?.gem is { } gem)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGem, gem, m_gemIcon, isPlaySfx: true));
    }

    /// <summary>
    /// Going back collects as the button does, so the currency messages are not skipped.
    /// </summary>
    public override void back() => onOk();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The routine runs on GameUIHelper because this window is going away. When that helper is
        // gone too, nothing is opened again.
        if (m_news is { } news && GameUIHelper.orNull is { } windows)
            windows.StartRoutine(coOpenAgain(news));
    }

    /// <summary>A birth, or a horse that was won, led to another scene before the player had read it.</summary>
    private static IEnumerator coOpenAgain(UILevelUpWindowData news)
    {
        // Yields once before the first test, then waits until loading is over, the farm's horse
        // controller exists and no cut scene runs.
        do
            yield return null;
        while (UISceneLoader.IsLoading || FarmHorseController.isNullInstance() || GameSceneHelper.getInstance().isCutScene || GameCutSceneHelper.getInstance().isPlayingCutScene());

        GameUIHelper.getInstance().openLevelUpWindow(news.gold, news.gem, news.userLevel, news.farmGround);
    }

    private void setInfo(int userLevel)
    {
        // A level without a row leaves the texts and the panel's height as build made them.
        if (tables.getRow<PlayerRow>(eTable.PlayerTable, userLevel) is not { } row)
            return;

        m_txtLevel.Text = userLevel.ToString(CultureInfo.InvariantCulture);
        setReward(row.rewardId);
        string[] effects = [.. getEffects(userLevel, row)];
        RectTransform panel = Owner.Find("Panel")!.Rect();
        // Counts only the lines that can be shown: three effects give 456 + 93 = 549, and seven
        // are sized like five.
        panel.SizeDelta = panel.SizeDelta with { Y = EmptyHeight + (LineHeight * Math.Min(effects.Length, m_txtEffect.Length)) };
        for (int i = 0; i < m_txtEffect.Length; i++)
        {
            m_txtEffect[i].Owner.SetActive(i < effects.Length);
            // Past the last effect ElementAtOrDefault gives null, which leaves just the dot on a
            // hidden line.
            m_txtEffect[i].Text = $"· {effects.ElementAtOrDefault(i)}";
        }
    }

    private static IEnumerable<string> getEffects(int userLevel, PlayerRow row)
    {
        // The horse line needs the row of the level below and a changed number; without that row
        // it is left out.
        if (tables.getRow<PlayerRow>(eTable.PlayerTable, userLevel - 1) is { } before && before.horseNumber != row.horseNumber)
            yield return StringHelper.get("system_farmhorse_up", row.horseNumber, 3);
        foreach (ItemBuildingRow building in tables.getItemBuildingTable().findItemBuildings(userLevel))
        {
            // Only the first item of a building's kind gives its name; a kind without items adds
            // no line.
            if (tables.getTable<ItemTable>(eTable.Item).getItemKind((int)eItem.Building, building.kind) is [var item, ..])
                yield return StringHelper.get("common_unlock", StringHelper.get(item.nameId));
        }
    }

    private void setReward(int rewardId)
    {
        List<ItemBundleRow> bundle = rewardId > 0 ? tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(rewardId) : [];
        show(m_txtRewardGold, m_goldIcon, eCurrency.Gold);
        show(m_txtRewardCash, m_gemIcon, eCurrency.Gem);

        void show(Label count, SceneObject icon, eCurrency currency)
        {
            // If a bundle lists a currency twice, the last entry counts and they are not added up:
            // 100 and then 50 shows 50.
            ItemBundleRow? reward = bundle.FindLast(entry => entry.itemId == (int)currency);
            // Hides the icon and its count together.
            icon.Parent!.SetActive(reward is not null);
            count.Text = StringHelper.getCommaInt(reward?.itemCount ?? 0);
        }
    }
}
