using System.Text.Json;
using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>Compares each board with the one seen before, and tells who is new on it or has climbed.</summary>
public static class LeagueNews
{
    extension(PlayFabHelper online)
    {
        /// <summary>Shows a line of news. Without one the news is dropped.</summary>
        public Action<string>? m_cbNotice
        {
            get => online.remember<LeagueMemory>().notice;
            set => online.remember<LeagueMemory>().notice = value;
        }

        public List<LeagueRankList> castList => online.remember<LeagueMemory>().news;

        /// <summary>The league's board as it was last seen, also in an earlier session.</summary>
        public List<PlayerLeaderboardEntry> getRankList(eLeague leagueType) => online.findSeen(leagueType).ranks;

        /// <summary>Reads the stored board early, so that the first comparison need not.</summary>
        public void cashRankListFirst(eLeague leagueType) => online.getRankList(leagueType);

        /// <summary>Forgets a league's board and its news: a new season has nothing to do with the last one.</summary>
        public void forgetRankList(eLeague leagueType)
        {
            online.castList.RemoveAll(list => list.leagueType == leagueType);
            online.remember<LeagueMemory>().boards.RemoveAll(list => list.leagueType == leagueType);
            PreferenceStore.Current.DeleteKey(findNewsKey(leagueType));
        }

        public void compareRankList(eLeague leagueType, List<PlayerLeaderboardEntry> newLists)
        {
            var fresh = newLists.FindAll(entry => entry.Position >= 0);
            var seen = online.findSeen(leagueType);
            var news = new List<PlayerLeaderboardEntry>();
            foreach (var entry in fresh)
            {
                var before = seen.ranks.Find(old => old.PlayFabId == entry.PlayFabId);
                if (before is null || entry.Position < before.Position)
                    news.Add(entry);
                else if (entry.Position > before.Position)
                    online.findCast(leagueType)?.ranks.RemoveAll(cast => cast.PlayFabId == entry.PlayFabId);
            }

            if (news.Count == 0)
                return;

            seen.ranks = fresh;
            setRankListData(leagueType, seen);
            online.setCastRanker(leagueType, news);
        }

        public bool castCheck() => online.castList.Exists(list => list.ranks.Count > 0);

        /// <summary>Tells one of the earlier news again.</summary>
        public void castRepeat()
        {
            var lists = online.castList.FindAll(list => list.ranks.Count > 0);
            if (lists.Count == 0)
                return;

            var list = lists[RandomSource.Current.Range(0, lists.Count)];
            online.addCastRanker(list.leagueType, list.ranks[RandomSource.Current.Range(0, list.ranks.Count)]);
        }

        private void setCastRanker(eLeague leagueType, List<PlayerLeaderboardEntry> rankList)
        {
            var cast = online.findCast(leagueType);
            if (cast is null)
            {
                cast = new LeagueRankList { leagueType = leagueType };
                online.castList.Add(cast);
            }

            cast.ranks.RemoveAll(old => rankList.Exists(entry => entry.PlayFabId == old.PlayFabId));
            cast.ranks.AddRange(rankList);
            foreach (var entry in rankList)
                online.addCastRanker(leagueType, entry);
        }

        private void addCastRanker(eLeague leagueType, PlayerLeaderboardEntry ranker)
        {
            var tables = GameTableHelper.instance;
            if (online.m_cbNotice is not { } notice
                || tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(leagueType) is not { } ticket
                || tables.getRow<ItemRow>(eTable.Item, ticket.id) is not { } item)
            {
                return;
            }

            notice(GameTableHelper.instance.getString("broadcast_league_rank", ranker.DisplayName, tables.getString(item.nameId), ranker.Position + 1));
        }

        private LeagueRankList? findCast(eLeague leagueType) => online.castList.Find(list => list.leagueType == leagueType);

        private LeagueRankList findSeen(eLeague leagueType)
        {
            if (online.remember<LeagueMemory>().boards.Find(list => list.leagueType == leagueType) is { } held)
                return held;

            var seen = readSeen(leagueType) ?? new LeagueRankList { leagueType = leagueType };
            online.remember<LeagueMemory>().boards.Add(seen);
            return seen;
        }
    }

    /// <summary>Keeps a board for the next session. An empty one is not worth it.</summary>
    private static void setRankListData(eLeague leagueType, LeagueRankList rankList)
    {
        if (rankList.ranks.Count > 0)
            PreferenceStore.Current.SetString(findNewsKey(leagueType), RecordSerializer.ToJson(rankList));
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
