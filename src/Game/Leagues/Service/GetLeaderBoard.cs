/*
 * Answers a request for a league's board: finds the saved league and its schedule, then branches
 * on the mode in version. Some modes only show a page, LastResult settles finished seasons into
 * the league, and RaceField and CheerField turn the players of a page into a field of AI horses.
 * One reply object travels through the callbacks and holds the same LocalLeague from the start, so
 * what they write to the league is also what the caller sees. Each path has to end in one call of
 * done, with that reply or a refusal.
 */
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

public class C2S_GetLeaderBoard : C2S
{
    public eLeague eLeagueType;
    public eCurrency currency;
    /// <summary>
    /// Where the page begins. LastResult and RaceField ask without it.
    /// </summary>
    public int startPosition;
    public int maxResultsCount;

    /// <summary>An <see cref="eLeaderBoardMode"/> value.</summary>
    public int version;

    public C2S_GetLeaderBoard() => m_pid = (int)eProtocol.GetLeaderBoard;
}

public class S2C_GetLeaderBoard : S2C
{
    public LocalLeague? league;
    /// <summary>
    /// Filled by the modes that read a page from startPosition; RaceField and LastResult fill
    /// leaderboardAroundResult instead. Both stay null when the answer comes before a board is
    /// read.
    /// </summary>
    public GetLeaderboardResult? leaderboardResult;
    public GetLeaderboardAroundPlayerResult? leaderboardAroundResult;
    /// <summary>
    /// Tells that the player's position on the page differs from the ranking held until then. It
    /// stays false when the page does not list him.
    /// </summary>
    public bool isTop20;
}

/// <summary>Reads a league's board, and makes opponents out of the players on it.</summary>
public class ProtocolGetLeaderBoard : GameServiceProtocol<C2S_GetLeaderBoard, S2C_GetLeaderBoard>
{
    private static PlayFabHelper Online => PlayFabHelper.Instance;

    protected override void answer(C2S_GetLeaderBoard request, Action<S2C_GetLeaderBoard> done)
    {
        if (getDB<LeagueDB>(eDB.League).leagues.find(request.eLeagueType) is not { } league)
        {
            done(refuse(eProtocolError.FailedFindItem));
            return;
        }

        // LeagueCalendar.readAll fills the schedules; a league whose schedule could not be read is
        // refused here.
        if (Online.findLeagueData(request.eLeagueType) is not { } data)
        {
            done(refuse(eProtocolError.InvalidRequest));
            return;
        }

        // Taken over before a board is asked for, so the open state changes even when that call
        // fails.
        league.open = data.o;
        var s2c = new S2C_GetLeaderBoard { league = league };
        Action<PlayFabError> failed = _ => done(refuse(eProtocolError.InvalidRequest));
        string board = request.eLeagueType.ToString();
        switch ((eLeaderBoardMode)request.version)
        {
            case eLeaderBoardMode.Current:
                readCurrent(request, data, s2c, done, failed);
                break;
            case eLeaderBoardMode.LastResult:
                readLastResult(request, data, s2c, done, failed);
                break;
            case eLeaderBoardMode.RaceField:
                Online.GetLeaderBoardArroundRank(board, request.maxResultsCount, page =>
                {
                    s2c.leaderboardAroundResult = page;
                    // This field is stored under the race id itself, while the cheering field adds
                    // LeagueCheerKey to it.
                    createField(data, data.r, findOthers(page.Leaderboard), s2c, done);
                }, failed);
                break;
            case eLeaderBoardMode.CheerField:
                meetTheBest(request, data, s2c, done, failed);
                break;
            default:
                // Any other version value reads the board of the last season, data.v, and changes
                // raceId only once the page is there.
                Online.GetLeaderboardPrev(board, request.startPosition, request.maxResultsCount, data.v, page =>
                {
                    league.raceId = data.r;
                    s2c.leaderboardResult = page;
                    done(s2c);
                }, failed);
                break;
        }
    }

    /// <summary>Nobody races himself.</summary>
    private static List<PlayerLeaderboardEntry> findOthers(List<PlayerLeaderboardEntry> page) => page.FindAll(static entry => entry.PlayFabId != Online.PlayFabUserId);

    /// <summary>Until somebody has won in a new season, the best are those of the last one.</summary>
    private static void meetTheBest(C2S_GetLeaderBoard request, LeagueData data, S2C_GetLeaderBoard s2c,
        Action<S2C_GetLeaderBoard> done, Action<PlayFabError> failed)
    {
        string board = request.eLeagueType.ToString();
        Online.GetLeaderboardNormal(board, request.startPosition, request.maxResultsCount, page =>
        {
            // An empty page means that nobody has a score yet. Both reads end in meet, so the
            // answer is built the same way from either board.
            if (page.Leaderboard.Count > 0)
                meet(page);
            else
                Online.GetLeaderboardPrev(board, request.startPosition, request.maxResultsCount, data.v, meet, failed);
        }, failed);

        void meet(GetLeaderboardResult page)
        {
            s2c.leaderboardResult = page;
            // One of the best ten himself, the player meets the horse that he has entered in the league.
            createField(data, data.r + RaceFields.LeagueCheerKey, page.Leaderboard, s2c, done);
        }
    }

    private static void readCurrent(C2S_GetLeaderBoard request, LeagueData data, S2C_GetLeaderBoard s2c,
        Action<S2C_GetLeaderBoard> done, Action<PlayFabError> failed)
    {
        // A closed league is no error: the reply succeeds with the league alone, and
        // leaderboardResult stays null.
        if (data.o != 1)
        {
            done(s2c);
            return;
        }

        string board = request.eLeagueType.ToString();
        // The page may not reach down to the player, so a second read asks for the one entry
        // around him. The league's raceId and ranking change only when both have come back.
        Online.GetLeaderboardNormal(board, request.startPosition, request.maxResultsCount, page =>
            Online.GetLeaderBoardArroundRank(board, 1, around =>
            {
                s2c.league!.raceId = data.r;
                s2c.leaderboardResult = page;
                showPlayer(s2c, page.Leaderboard, around.Leaderboard.FirstOrDefault());
                // Runs after showPlayer, which may have added the player's line to this same list.
                // Entries with a position below zero are skipped in the comparison.
                Online.compareRankList(request.eLeagueType, page.Leaderboard);
                done(s2c);
            }, failed), failed);
    }

    /// <summary>The player always finds their own line, also below the page or without a score.</summary>
    private static void showPlayer(S2C_GetLeaderBoard s2c, List<PlayerLeaderboardEntry> page, PlayerLeaderboardEntry? player)
    {
        player ??= new PlayerLeaderboardEntry
        {
            PlayFabId = Online.PlayFabUserId,
            DisplayName = Online.FacebookUserName,
            Profile = new PlayerProfile { AvatarUrl = Online.myAvatarUrl, Locations = Online.myLocations },
        };
        if (page.Find(entry => entry.PlayFabId == player.PlayFabId) is { } listed)
        {
            // Compare first, overwrite after. With a ranking of 4 held and position 2 listed, the
            // flag is set and the ranking becomes 2; the next request for the same board finds 2
            // and 2 and leaves it false.
            s2c.isTop20 = listed.Position != s2c.league!.ranking;
            s2c.league.ranking = listed.Position;
        }
        else if (player.StatValue >= 0)
        {
            // A score of zero counts as not placed, whatever position came with it. A negative one
            // gets no line at all.
            if (player.StatValue == 0)
                player.Position = PlayerLeaderboardEntry.NoPosition;

            // Goes to the end of the page, so a full page of 20 comes back with 21 lines.
            page.Add(player);
        }
    }

    private static void readLastResult(C2S_GetLeaderBoard request, LeagueData data, S2C_GetLeaderBoard s2c,
        Action<S2C_GetLeaderBoard> done, Action<PlayFabError> failed)
    {
        var league = s2c.league!;
        // A prize that still waits stops the search, since settling another season would overwrite
        // its ranking, prize and receive.
        if (league.receive == (int)LocalLeague.eReceiveReward.Reward)
        {
            done(s2c);
            return;
        }

        int season = league.findNextResult(data.v);
        Online.GetLeaderboardOld(request.eLeagueType.ToString(), request.maxResultsCount, season, page =>
        {
            s2c.leaderboardAroundResult = page;
            if (league.version <= data.v)
                league.raceId = data.r;
            // Only a season later than the settled one is taken over, so reading a board again
            // does not grant its prize twice. Without an entry the version stays where it is.
            if (league.version < season && page.Leaderboard.FirstOrDefault() is { } result)
            {
                league.ranking = result.Position;
                league.receive = (int)(result.StatValue > 0 ? LocalLeague.eReceiveReward.Reward : LocalLeague.eReceiveReward.None);
                league.prize = result.StatValue;
                league.version = season;
                Online.forgetRankList(request.eLeagueType);
                // A season without a score has nothing to show, so the next one is tried. With
                // version 3 and data.v 5, if findNextResult gives 4 and its score is 0, version
                // becomes 4 and the method runs again; at season 5 it answers in any case. The
                // version rises each round, which ends the recursion.
                if (result.StatValue == 0 && season < data.v)
                {
                    readLastResult(request, data, s2c, done, failed);
                    return;
                }
            }

            done(s2c);
        }, failed);
    }

    /// <summary>Asks for the horses of all these players at once, and answers when the last one is there.</summary>
    private static void createField(LeagueData data, int key, List<PlayerLeaderboardEntry> players, S2C_GetLeaderBoard s2c,
        Action<S2C_GetLeaderBoard> done)
    {
        s2c.league!.raceId = data.r;
        if (getRow<RaceRow>(eTable.Race, data.r) is not { } race)
        {
            done(refuse(eProtocolError.FailedFindRow));
            return;
        }

        var raceDB = getDB<RaceDB>(eDB.Race);
        // With no players there would be no callback to answer from, so it is done here. A field
        // already stored under the key is kept and not built again.
        if (players.Count == 0 || raceDB.existAiHorses(key))
        {
            done(s2c);
            return;
        }

        var field = new LocalAiHorses { raceId = key };
        // Set to the full count before the first call, so that an early reply can't bring it to
        // zero while others are still to be asked for.
        int waiting = players.Count;
        foreach (var player in players)
        {
            // A failed read must come through add as well, or the count would never reach zero and
            // the caller would wait for ever.
            Online.GetPlayerData((eLeague)data.l, player.PlayFabId, record => add(player, record), _ => add(player, null));
        }

        // A player whose horse can't be had stays away; the others race all the same.
        void add(PlayerLeaderboardEntry player, PlayerData? record)
        {
            // What is published of the player's own horse is from its first race here. It has learnt since.
            if (player.PlayFabId == Online.PlayFabUserId && PublishedHorses.findRaced((eLeague)data.l) is { } raced)
                record = PublishedHorses.describe(raced) ?? record;
            if (record is not null && LeagueHorses.create(record, race, player) is { } horse)
                field.addHorse(horse);
            // Counts replies, not horses: of three players the first two leave 2 and 1, and the
            // third answers, also if it brought no horse.
            if (--waiting > 0)
                return;
            // An empty field is not stored, so a later request can try again.
            if (field.horseCount > 0)
                raceDB.addAiHorseDatas(field);

            done(s2c);
        }
    }
}
