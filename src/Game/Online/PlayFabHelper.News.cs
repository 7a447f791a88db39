using System.Text.Json;
using Fernhoof.Leagues;

namespace Fernhoof.Online;

/// <summary>Compares each board with the one seen before, and tells who is new on it or has climbed.</summary>
public partial class PlayFabHelper
{
    private readonly List<LeagueRankList> m_leagueRankList = [];
    private readonly List<LeagueRankList> m_leagueRankListCast = [];

    /// <summary>Shows a line of news. Without one the news is dropped.</summary>
    public Action<string>? m_cbNotice { get; set; }

    public List<LeagueRankList> castList => m_leagueRankListCast;

    /// <summary>The league's board as it was last seen, also in an earlier session.</summary>
    public List<PlayerLeaderboardEntry> getRankList(eLeague leagueType) => findSeen(leagueType).ranks;

    /// <summary>Reads the stored board early, so that the first comparison need not.</summary>
    public void cashRankListFirst(eLeague leagueType) => getRankList(leagueType);

    /// <summary>Forgets a league's board: a new season has nothing to do with the last one.</summary>
    public void forgetRankList(eLeague leagueType)
    {
        m_leagueRankList.RemoveAll(list => list.leagueType == leagueType);
        PreferenceStore.Current.DeleteKey(findNewsKey(leagueType));
    }

    public void compareRankList(eLeague leagueType, List<PlayerLeaderboardEntry> newLists)
    {
        var fresh = newLists.FindAll(entry => entry.Position >= 0);
        var seen = findSeen(leagueType);
        var news = new List<PlayerLeaderboardEntry>();
        foreach (var entry in fresh)
        {
            var before = seen.ranks.Find(old => old.PlayFabId == entry.PlayFabId);
            if (before is null || entry.Position < before.Position)
                news.Add(entry);
            else if (entry.Position > before.Position)
                findCast(leagueType)?.ranks.RemoveAll(cast => cast.PlayFabId == entry.PlayFabId);
        }

        if (news.Count == 0)
            return;

        seen.ranks = fresh;
        setRankListData(leagueType, seen);
        setCastRanker(leagueType, news);
    }

    public bool castCheck() => m_leagueRankListCast.Exists(list => list.ranks.Count > 0);

    /// <summary>Tells one of the earlier news again.</summary>
    public void castRepeat()
    {
        var lists = m_leagueRankListCast.FindAll(list => list.ranks.Count > 0);
        if (lists.Count == 0)
            return;

        var list = lists[RandomSource.Current.Range(0, lists.Count)];
        addCastRanker(list.leagueType, list.ranks[RandomSource.Current.Range(0, list.ranks.Count)]);
    }

    /// <summary>Keeps a board for the next session. An empty one is not worth it.</summary>
    private static void setRankListData(eLeague leagueType, LeagueRankList rankList)
    {
        if (rankList.ranks.Count > 0)
            PreferenceStore.Current.SetString(findNewsKey(leagueType), RecordSerializer.ToJson(rankList));
    }

    private void setCastRanker(eLeague leagueType, List<PlayerLeaderboardEntry> rankList)
    {
        var cast = findCast(leagueType);
        if (cast is null)
        {
            cast = new LeagueRankList { leagueType = leagueType };
            m_leagueRankListCast.Add(cast);
        }

        cast.ranks.RemoveAll(old => rankList.Exists(entry => entry.PlayFabId == old.PlayFabId));
        cast.ranks.AddRange(rankList);
        foreach (var entry in rankList)
            addCastRanker(leagueType, entry);
    }

    private void addCastRanker(eLeague leagueType, PlayerLeaderboardEntry ranker)
    {
        var tables = GameTableHelper.instance;
        if (m_cbNotice is null
            || tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(leagueType) is not { } ticket
            || tables.getRow<ItemRow>(eTable.Item, ticket.id) is not { } item)
        {
            return;
        }

        m_cbNotice(GameTableHelper.instance.getString("broadcast_league_rank", ranker.DisplayName, tables.getString(item.nameId), ranker.Position + 1));
    }

    private LeagueRankList? findCast(eLeague leagueType) => m_leagueRankListCast.Find(list => list.leagueType == leagueType);

    private LeagueRankList findSeen(eLeague leagueType)
    {
        if (m_leagueRankList.Find(list => list.leagueType == leagueType) is { } held)
            return held;

        var seen = readSeen(leagueType) ?? new LeagueRankList { leagueType = leagueType };
        m_leagueRankList.Add(seen);
        return seen;
    }

    private static LeagueRankList? readSeen(eLeague leagueType)
    {
        try
        {
            return RecordSerializer.FromJson<LeagueRankList>(PreferenceStore.Current.GetString(findNewsKey(leagueType), ""));
        }
        catch (JsonException)
        {
            return null;    // only news would come of it; the next board takes its place
        }
    }

    private static string findNewsKey(eLeague leagueType) => leagueType + "Rank";
}
