using System.Collections;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>A page of a leaderboard.</summary>
public class UILeagueScrollView : UIScrollView
{
    private const int Shown = 20;
    private const float ScrollDelay = 0.1f;
    private const float ScrollTime = 1f;

    private static string myId => PlayFabHelper.Instance.PlayFabUserId;

    /// <summary>The list and the rectangle that it scrolls in.</summary>
    public static UILeagueScrollView build(string name, RectTransform rect) =>
        Ui.list(name, rect, 5f).Owner.Add(new UILeagueScrollView { m_itemPrefabs = [UILeaderboardScrollItem.buildRow] });

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is Data page)
            initItems(page, page.isTop20);
    }

    public void clear() => setCapacity<UILeaderboardScrollItem>(0, 0);

    public UILeaderboardScrollItem? getMyBoard(string userId) => find<UILeaderboardScrollItem>(row => row.userId == userId);

    /// <summary>Adds players until one comes who is listed already.</summary>
    public void addItems(IEnumerable<PlayerLeaderboardEntry> entries)
    {
        foreach (PlayerLeaderboardEntry entry in entries)
        {
            if (isExist(entry.PlayFabId))
                return;

            addItem<UILeaderboardScrollItem>(new UILeaderboardScrollItem.Data(entry));
        }
    }

    public bool isExist(string userId) => getMyBoard(userId) is not null;

    public bool haveItem() => itemCount > 0;

    /// <summary>A player far down the board has a row of his own elsewhere.</summary>
    private void initItems(Data page, bool isTop20)
    {
        clear();
        foreach (PlayerLeaderboardEntry entry in page.leaderboardResult)
        {
            if (entry.Position >= 0 && (entry.PlayFabId != myId || entry.Position < Shown))
                addItem<UILeaderboardScrollItem>(new UILeaderboardScrollItem.Data(entry));
        }

        if (isTop20)
            StartRoutine(coShowMyRow());
    }

    /// <summary>The list moves to the player's new place, and there his row comes in.</summary>
    private IEnumerator coShowMyRow()
    {
        yield return Wait.RealSeconds(ScrollDelay);
        if (getMyBoard(myId) is not { } mine)
            yield break;

        mine.Owner.SetActive(false);
        snapToVerticalSmooth(getItemIndex(mine), ScrollTime, () => finishToDest(mine));
    }

    private static void finishToDest(UILeaderboardScrollItem mine)
    {
        if (!mine.IsAlive())
            return;

        mine.Owner.SetActive(true);
        mine.SetEnableAnimatop(true);
    }

    public sealed class Data : BaseData
    {
        public List<PlayerLeaderboardEntry> leaderboardResult = [];

        /// <summary>The player has a new place on this page.</summary>
        public bool isTop20;
    }
}
