/*
 * Tests the leagues through the requests a client sends: signing in, reading leaderboards, racing
 * and collecting prizes and presents. Reading a board also stores the rivals for the coming race
 * in RaceDB, so many tests ask for a board first and then look at the horses kept there. Wins are
 * reported as results without running a race. Time is moved by the clock of the game, and a new
 * sign-in after that lets the league catch up with the season.
 */
using System.Globalization;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Races;
using MurvexHelper;

namespace Fernhoof.Tests;

public class LeagueTests
{
    /// <summary>
    /// The same request serves for the first sign-in and for later ones after the clock has moved.
    /// </summary>
    private static readonly C2S_LeagueLogin s_login = new() { mediaType = eSocialMedia.Google };

    [Test]
    public void signingInBringsALeagueWithATicketAndRivals()
    {
        using var game = RulesGame.started();
        Assert.That(game.ask<S2C_LeagueLogin>(s_login)?.sucess, Is.True);

        var league = game.ask<S2C_GetLeagueList>(new C2S_GetLeagueList())!.leagueList.Find(entry => entry.leagueType == (int)eLeague.League1)!;
        // Asked before the checks because this request also prepares the rivals that RaceDB is
        // asked for below.
        var field = game.ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.RaceField, 5));

        Assert.Multiple(() =>
        {
            Assert.That(game.db<ItemDB>(eDB.Item).find((int)eItem.LeagueTicket, (int)eLeague.League1)?.count, Is.EqualTo(1));
            Assert.That(field?.leaderboardAroundResult?.Leaderboard, Has.Count.EqualTo(5));
            // The board lists five with the player among them, so four horses are left to run
            // against him.
            Assert.That(game.db<RaceDB>(eDB.Race).findAiHorses(league.raceId)?.horseCount, Is.EqualTo(4));
        });
    }

    [Test]
    public void theHonourRaceIsRunAgainstAllOfTheBest()
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        // Enough wins to bring the player onto the board of the best ten, which the next lines
        // rely on.
        for (int races = 0; races < 20; races++)
            win(game);

        S2C_GetLeaderBoard best = game.ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.CheerField, 10))!;
        Assert.That(best.leaderboardResult!.Leaderboard.Count(static entry => entry.PlayFabId == LocalLeagueBackend.PlayerId), Is.EqualTo(1));
        // The honour race is stored under its own key, the race id plus LeagueCheerKey, apart from
        // the ordinary field. All ten of the board run there, the player's entry included, so one
        // is not subtracted as above.
        Assert.That(game.db<RaceDB>(eDB.Race).findAiHorses(best.league!.raceId + RaceFields.LeagueCheerKey)?.horseCount, Is.EqualTo(10), "his own entry runs too");
    }

    [Test]
    public void hisOwnEntryIsTheHorseThatHeRacesThere()
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        win(game);
        // Changed after a first win has already been entered, so an entry that kept the abilities
        // from that win would show.
        game.horse.stat.gallop = 321f;
        for (int races = 0; races < 20; races++)
            win(game);

        // His entry is known by the user name, which stands in horseName. Single fails when it is
        // missing and also when it is there twice.
        LocalAiHorse own = readField(game, eLeaderBoardMode.CheerField, 10).Single(static horse => horse.horseName == PlayFabHelper.Instance.FacebookUserName);
        Assert.That(own.stat.gallop, Is.EqualTo(321f).Within(10f));
    }

    /// <summary>Else whoever has trained wins every race of a league, and whoever has not, none.</summary>
    [TestCase(1f)]
    [TestCase(4f)]
    public void rivalsAreAboutAsGoodAsTheBestHorseOfTheFarm(float trained)
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        LocalMyHorse best = game.horse;
        best.stat *= trained;
        // Set after the multiplication, so the horse has the same condition in both cases and just
        // its training differs.
        best.stat.condition = 10f;

        // With a total of 400, rivals from 320 to 480 pass.
        foreach (LocalAiHorse rival in readField(game, eLeaderBoardMode.RaceField, 5))
            Assert.That(rival.stat.totalAiStat, Is.EqualTo(best.stat.totalAiStat).Within(20).Percent);
    }

    [TestCase(4f, Description = "half of the Gold League once came in half a minute after a champion")]
    [TestCase(0.5f, Description = "a horse that had just risen beat nobody")]
    public void nobodyIsOutOfItsDepthInALeague(float trained)
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        // All grown horses are scaled, not just the one that races, so that no other horse of the
        // farm stands out as the better measure for the rivals.
        foreach (LocalMyHorse horse in game.db<HorseDB>(eDB.Horse).find(eHorseBio.Adult))
            horse.stat *= trained;
        // The answer isn't needed; the request prepares the field from the changed horses before
        // the race is entered.
        game.ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.RaceField, 5));
        RaceRow race = LeagueSeasons.findRace(eLeague.League1)!;

        LocalAiHorses field = game.ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = race.id, eMode = eRaceMode.League })!.aiHorses;
        // One place in the race is for the player.
        Assert.That(field.horseCount, Is.EqualTo(race.horseCount - 1));
        Assert.That(Enumerable.Range(0, field.horseCount).Select(i => field.getHorse(i)!.stat.totalAiStat), Has.All.EqualTo(game.horse.stat.totalAiStat).Within(25).Percent);
    }

    /// <summary>When nobody has won anything in the new season yet.</summary>
    [TestCase("23:30", Description = "the league is closed")]
    [TestCase("1.00:01", Description = "it has just opened")]
    public void theHonourRaceIsAContestWhenASeasonBegins(string time)
    {
        using var game = RulesGame.started();
        // Seasons run in steps of three days from a fixed date. The remainder tells how far the
        // present one has got: at 1.5 days the clock moves on by 0.5 to the start of the third
        // day. Adding 23:30 then gives the last half hour, and a day and a minute gives the first
        // minute of the next season.
        game.clock.Advance(TimeSpan.FromDays(2 - (game.clock.Now - new DateTime(2024, 1, 1)).TotalDays % 3) + TimeSpan.Parse(time, CultureInfo.InvariantCulture));
        game.ask<S2C_LeagueLogin>(s_login);
        // Trained after signing in, so rivals made to match the earlier horse would be too weak
        // here.
        game.horse.stat *= 2f;

        Assert.That(readField(game, eLeaderBoardMode.CheerField, 10).Select(static rival => rival.stat.totalAiStat),
            Has.Exactly(10).EqualTo(game.horse.stat.totalAiStat).Within(25).Percent);
    }

    /// <summary>Nobody's horse could be had.</summary>
    [TestCase(eRaceMode.League)]
    [TestCase(eRaceMode.LeagueCheer)]
    public void rivalsHaveAbilitiesAlsoWhereNoOtherPlayerRuns(eRaceMode mode)
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);

        // No board is read before, so the race has to find abilities for the rivals by itself.
        // More than half of the player's total is asked for, which rules out horses with empty
        // stats.
        LocalAiHorses field = game.ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = LeagueSeasons.findRace(eLeague.League1)!.id, eMode = mode })!.aiHorses;
        Assert.That(Enumerable.Range(0, field.horseCount).Select(i => field.getHorse(i)!.stat.totalAiStat), Has.All.GreaterThan(game.horse.stat.totalAiStat / 2));
    }

    /// <summary>Also before anybody has won anything in the new one.</summary>
    [Test]
    public void whoLeadsMeetsTheBestAndWhoComesLastTheWorst()
    {
        using var game = RulesGame.started();
        // Leaves a tenth of a day, a little over two hours, until the season ends.
        game.clock.Advance(TimeSpan.FromDays(2.9 - (game.clock.Now - new DateTime(2024, 1, 1)).TotalDays % 3));
        game.ask<S2C_LeagueLogin>(s_login);
        // Measured without a win, when the player is at the bottom, as the value that both later
        // fields are compared with.
        float last = measure();
        for (int races = 0; races < 30; races++)
            win(game);
        // Better by more than a twentieth: if the weakest field averages 400, this one must exceed
        // 420.
        Assert.That(measure(), Is.GreaterThan(last * 1.05f));

        win(game);
        // Crosses the end of the season by about a tenth of a day. The new one has no results yet,
        // so the strong field must follow from the place in the old one.
        game.clock.Advance(TimeSpan.FromDays(0.2));
        game.ask<S2C_LeagueLogin>(s_login);
        Assert.That(measure(), Is.GreaterThan(last * 1.05f));

        float measure() => readField(game, eLeaderBoardMode.RaceField, 5).Average(static rival => rival.stat.totalAiStat);
    }

    [TestCase(LeagueRivals.BestPlayers)]
    [TestCase(nameof(eContinental.Africa))]
    public void whoWinsTheLastRaceOnceADayDoesNotLeadTheBoardsOfTheBest(string name)
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        const int days = 300;
        game.clock.Advance(TimeSpan.FromDays(days));
        // The largest first prize in the whole table, so the player imagined here earns as much as
        // one race a day can bring.
        int purse = GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.Max(static row => row.rewardGold);
        // The season before the current one, which has run its full length.
        int season = LeagueSeasons.getCurrent(name) - 1;
        // The shorter of the two spans counts. With a purse of 1000 and a season of 7 days the
        // leader needs more than 7000; in a season longer than 300 days, more than 300 times the
        // purse.
        Assert.That(LeagueRivals.createBoard(name, season, 1f).Max(static rival => rival.StatValue), Is.GreaterThan(purse * Math.Min(days, LeagueSeasons.getDays(name))));
    }

    /// <summary>
    /// The last numbers are the days that pass before each race, and a prize is due for each of
    /// them. So 0, 3 means a race at once and another three days later, in the next season, which
    /// makes two prizes.
    /// </summary>
    [TestCase(3, false, 0)]
    [TestCase(20, false, 0, Description = "other seasons came and went meanwhile")]
    [TestCase(20, false, 3, Description = "and the season ended during the race, which counts for the next one")]
    [TestCase(20, false, 0, 3, Description = "and the season ended during the second race")]
    [TestCase(20, true, 0, 6, Description = "and the computer slept for two seasons at the start of the second race")]
    public void aSeasonsPrizeIsPaidOnce(int daysAway, bool isNoticed, params int[] daysToRaces)
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        readResult(game);
        foreach (int days in daysToRaces)
        {
            game.clock.Advance(TimeSpan.FromDays(days));
            // Signing in before the race lets the league notice that seasons have passed. Without
            // it the win itself is the first thing to meet the new season.
            if (isNoticed)
                game.ask<S2C_LeagueLogin>(s_login);
            win(game);
        }

        game.clock.Advance(TimeSpan.FromDays(daysAway));
        game.ask<S2C_LeagueLogin>(s_login);
        // Taking a present lets the service tidy up.
        game.ask<S2C_GetPresent>(new C2S_GetPresent());

        var prize = new C2S_GetLeagueReward { leagueType = eLeague.League1, currency = eCurrency.Gem };
        // Counts the races; the days themselves don't matter here. Prizes wait in a queue of
        // results: reading the board again after one is paid brings up the next.
        foreach (int _ in daysToRaces)
        {
            Assert.That(readResult(game), Is.EqualTo(LocalLeague.eReceiveReward.Reward));
            Assert.That(game.ask<S2C_GetLeagueReward>(prize), Is.Not.Null);
            // The same claim at once again must fail, even when a prize of another season is still
            // waiting.
            Assert.That(game.ask<S2C_GetLeagueReward>(prize), Is.Null);
        }

        // When all are paid, no further season may offer a prize, though several went by without a
        // race.
        Assert.That(readResult(game), Is.Not.EqualTo(LocalLeague.eReceiveReward.Reward));
    }

    /// <summary>The service knows that a present was taken when the farm knows it, and neither forgets it when the game dies.</summary>
    [Test]
    public void aPresentIsTakenOnceAndOutlivesACrash()
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        game.clock.Advance(TimeSpan.FromDays(8));
        int saves = 0;
        // Attached after the sign-in, so that just the saves made while taking the present are
        // counted.
        PreferenceStore.Current.Flushing += () => saves++;
        // The answer holds the new total of gems, not the size of the present, so it can be
        // compared with the purse below.
        long gems = game.ask<S2C_GetPresent>(new C2S_GetPresent())!.currencyItem.count;
        Assert.That(saves, Is.EqualTo(1), "a power cut between two would take the present");
        Assert.That(game.ask<S2C_GetPresent>(new C2S_GetPresent()), Is.Null);

        // Starts the server over from what has been stored, with no save asked for in between, as
        // after a crash.
        game.server.initialize(Crypto.empty());
        Assert.That(game.db<ItemDB>(eDB.Item).findCurrency(eCurrency.Gem)!.count, Is.EqualTo(gems));
    }

    [Test]
    public void afterADateAheadTheSeasonAndThePresentsGoOn()
    {
        using var game = RulesGame.started();
        DateTime today = game.clock.Now;
        play();
        // Read before the clock leaps ahead, to compare with the score after the return.
        int score = findScore();
        game.clock.Set(today.AddYears(70));
        play();

        game.clock.Set(today);
        // The restart makes the game load what was saved under the far date, with the clock back
        // on today.
        game.restart();
        game.ask<S2C_LeagueLogin>(s_login);
        Assert.That(game.ask<S2C_GetPresent>(new C2S_GetPresent()), Is.Null, "that of this week was taken");
        // The win far ahead belongs to another season and must neither add to this score nor wipe
        // it out.
        Assert.That(findScore(), Is.EqualTo(score));

        // Set counts from today and not from the last setting, so the two steps are day 3, when
        // the season's prize is due, and day 7, when the next weekly present is.
        game.clock.Set(today.AddDays(3));
        game.ask<S2C_LeagueLogin>(s_login);
        Assert.That(readResult(game), Is.EqualTo(LocalLeague.eReceiveReward.Reward));
        game.clock.Set(today.AddDays(7));
        game.ask<S2C_LeagueLogin>(s_login);
        Assert.That(game.ask<S2C_GetPresent>(new C2S_GetPresent()), Is.Not.Null);

        // Does one of everything that leaves a date behind: a sign-in, a look at the last result,
        // a win and a present.
        void play()
        {
            game.ask<S2C_LeagueLogin>(s_login);
            readResult(game);
            win(game);
            game.ask<S2C_GetPresent>(new C2S_GetPresent());
        }

        // The player must be among the first 20, or Find gives null and the test fails here.
        int findScore() => game.ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.Current, 20))!
            .leaderboardResult!.Leaderboard.Find(static entry => entry.PlayFabId == LocalLeagueBackend.PlayerId)!.StatValue;
    }

    [Test]
    public void aNewSeasonCountsDownAfterTheOldOne()
    {
        using var game = RulesGame.started();
        game.ask<S2C_LeagueLogin>(s_login);
        var league = game.db<LeagueDB>(eDB.League).leagues.find(eLeague.League1)!;
        game.clock.Advance(TimeSpan.FromDays(3));
        // Reports that the old countdown has run out; the league is then asked for its time, which
        // leaves it open and ready for a new start.
        game.ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = league.uuid, eEvent = eItemEvent.Opening });

        game.ask<S2C_GetLeagueTime>(new C2S_GetLeagueTime { leagueType = eLeague.League1 });
        Assert.That((league.open, league.itemEvent), Is.EqualTo((1, eItemEvent.OpenDone)), "ready to be started");

        var started = game.ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = league.uuid, eEvent = eItemEvent.Opening });
        // The countdown must end in the future. One reckoned from the old season would already be
        // over.
        Assert.That(started?.cb.cooltime, Is.GreaterThan(game.clock.Now.Ticks));
    }

    [Test]
    public void aLeagueRaceEndsAlsoWhenItsResultCannotBePublished()
    {
        using var game = RulesGame.started();
        // Comes first, while the backend can still be reached, so that the result of the race is
        // what meets it offline.
        game.ask<S2C_LeagueLogin>(s_login);
        ((LocalLeagueBackend)PlayFabHelper.Instance.backend).isOffline = true;

        // The reward for the race must arrive all the same.
        Assert.That(win(game)?.gold, Is.Not.Null);
    }

    /// <summary>
    /// The mode travels in the version field of the request as a number.
    /// </summary>
    private static C2S_GetLeaderBoard board(eLeaderBoardMode mode, int count) =>
        new() { eLeagueType = eLeague.League1, maxResultsCount = count, version = (int)mode };

    private static List<LocalAiHorse> readField(RulesGame game, eLeaderBoardMode mode, int count)
    {
        // The request does more than find the race: it puts the rivals into RaceDB, so it has to
        // come before the look-up.
        int race = game.ask<S2C_GetLeaderBoard>(board(mode, count))!.league!.raceId;
        LocalAiHorses field = game.db<RaceDB>(eDB.Race).findAiHorses(mode == eLeaderBoardMode.CheerField ? race + RaceFields.LeagueCheerKey : race)!;
        return [.. Enumerable.Range(0, field.horseCount).Select(i => field.getHorse(i)!)];
    }

    /// <summary>
    /// Reads the state of the last result through its board. A count of one is enough, since the
    /// entries aren't looked at.
    /// </summary>
    private static LocalLeague.eReceiveReward readResult(RulesGame game) =>
        (LocalLeague.eReceiveReward)game.ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.LastResult, 1))!.league!.receive;

    /// <summary>
    /// Reports first place with the current horse in the race that the league data names. The
    /// answer is null when the report is refused; most callers need just its effect on the score.
    /// </summary>
    private static S2C_ReceiveRaceResultReward? win(RulesGame game) =>
        game.ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward
        {
            raceId = PlayFabHelper.Instance.findLeagueData(eLeague.League1)!.r,
            myHorseRanking = 1,
            horseUuid = game.horse.uuid,
            eMode = eRaceMode.League,
        });
}
