/*
 * Plays the steps of road.script in a started game and asks the server afterwards what the player
 * has. Several tests end the game and start another on the same saved data, to see that races,
 * gold and season points are neither lost nor counted twice. Parts of the road are cut out by
 * comparing whole lines, so the script and the texts used here must change together. The helpers
 * at the end read the server of the game that runs at that moment.
 */
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Season;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>The road that every player goes first: story, farm, map, race, result, farm.</summary>
[Category("Slow")]
public class FirstRoadTests
{
    /// <summary>
    /// Must equal a line of the script. Without a match, SkipWhile would leave nothing of the road
    /// and TakeWhile would play all of it.
    /// </summary>
    private const string LastRace = "# Another race";
    /// <summary>
    /// TakeWhile stops before this line and leaves it out, so the test that cuts here appends it
    /// again.
    /// </summary>
    private const string WayHome = "click Farm";

    private static readonly string[] s_road = File.ReadAllLines(Path.Combine(SourceTree.Root, "tests", "road.script"));

    /// <summary>The first talent is explained, then the stable; from there the way leads back to the farm.</summary>
    private static readonly string[] s_talentLesson =
    [
        "wait NextStep", "click NextStep", "wait 1", "click NextStep", "wait 1", "click Awake", "wait NextStep", "click NextStep", "wait 1", "click NextStep",
        "wait 1", "key Escape", "wait NextStep", "click NextStep", "wait 1", "key Escape", "wait Race",
    ];

    [Test]
    public void aNewPlayerRacesTwiceAndFindsEverythingAgain()
    {
        // Both games share this store; it is the only thing that carries the evening over to the
        // next day.
        var store = new MemoryPreferenceStore();
        (long gold, int races) evening;
        using (var game = new StartedGame(store))
        {
            game.play(s_road);
            // Counted before quitting, as the questions go to the running server.
            evening = count();
            game.quit();
        }

        Assert.That(evening.races, Is.EqualTo(2));

        using var nextDay = new StartedGame(store);
        Assert.That(nextDay.reach("Farm_UI", 30f), Is.True, "the farm does not open again");
        nextDay.host.Run(2f);
        Assert.That(count(), Is.EqualTo(evening));
        heal();
        // Plays only the stretch of the second race, from its heading to the way home, which makes
        // it the third race on record.
        nextDay.play(s_road.SkipWhile(static line => line != LastRace).TakeWhile(static line => line != WayHome).Append(WayHome));
        Assert.That(count().races, Is.EqualTo(3));

        // After its third race the horse's first talent is ready to wake; that is seen on the way home.
        Assert.That(nextDay.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIHorsePotentialWindow), 60f), Is.True);
        nextDay.play(s_talentLesson);
    }

    /// <summary>The race is decided, and its result is yet to be shown.</summary>
    [TestCase(eRaceCase.Finish, true)]
    [TestCase(eRaceCase.Replay, false, Description = "a power cut")]
    public void whoEndsTheGameBeforeTheResultLosesNoPrize(eRaceCase phase, bool isClosed)
    {
        var store = new MemoryPreferenceStore();
        long points;
        using (var game = new StartedGame(store))
        {
            // Stops before the script's long wait, so that the phase can be caught below instead
            // of being slept through.
            game.play(s_road.TakeWhile(static line => line != "wait 35"));
            points = countPoints();
            Assert.That(game.host.RunUntil(() => WorldScene.instance<RaceScene>()?.getCurState() == (int)phase, 60f));
            game.host.Run(1f);
            // Though the race is decided, it is not on record yet: the next start has to add it.
            Assert.That(count().races, Is.Zero);
            // Without quit the game is only disposed of, which stands for the power cut.
            if (isClosed)
                game.quit();
        }

        // The first start must pay the prize and record the race. The second must find the same
        // gold and still one race, which shows that the pending result was used up.
        long gold = 0;
        for (int start = 0; start < 2; start++)
        {
            store = store.Reopen();
            using var game = new StartedGame(store);
            Assert.That(game.reach("Farm_UI", 30f));
            game.host.Run(2f);
            Assert.That(count().races, Is.EqualTo(1));
            Assert.That(count().gold, start == 0 ? Is.GreaterThan(2000) : Is.EqualTo(gold), "the prize is paid once");
            gold = count().gold;
            // As if it had been the last race of a country.
            Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UICountryWonWindow), Is.EqualTo(start == 1));
            // Set after the check above, so the window is missing at the first start and there at
            // the second.
            GameServer.getInstance().getDB<RaceDB>(nameof(eDB.Race)).news.wonTournamentId = 1;
            game.quit();
            // The same sum is expected after both starts: the points of one single race, added
            // once.
            Assert.That(countPoints(), Is.EqualTo(points + GameTableHelper.instance.getTable<PassGetPointTable>(eTable.PassGetPoint).findRow(eSeasonPassPoint.SingleRace)!.passExp));
        }
    }

    /// <summary>They come seldom; here after each race.</summary>
    [Test]
    public void theRoadLeadsPastSponsors()
    {
        using var game = new StartedGame(new MemoryPreferenceStore());
        // The tables are changed only after the first scene is reached, and before any race is
        // run.
        Assert.That(game.reach(nameof(eScene.Narrative), 10f));
        foreach (RaceSponsorActiveProbabilityRow row in GameTableHelper.instance.getTable<RaceSponsorActiveProbabilityTable>(eTable.RaceSponsorActiveProbabilityTable).rows)
        {
            int column = 0;
            // Parses the row over itself with its own id and horse level, and 100 in the third
            // column. The table keeps its row objects, so the game sees the change at once.
            row.parse([$"{row.id}", $"{row.horseLevel}", "100"], ref column);
        }

        game.play(s_road);
        Assert.That(count().races, Is.EqualTo(2));
    }

    [Test]
    public void thenTheLeaguesAreOpen()
    {
        var store = new MemoryPreferenceStore();
        using (var game = new StartedGame(store))
        {
            game.play(s_road);
            // Healed before quitting, so that the saved horses are sound when the leagues are
            // entered.
            heal();
            game.quit();
        }

        using var nextDay = new StartedGame(store);
        nextDay.play(File.ReadAllLines(Path.Combine(SourceTree.Root, "tests", "league.script")));
        // Being listed is not enough: the player's own entry must have scored.
        Assert.That(PlayFabHelper.Instance.getRankList(eLeague.League1).Exists(static entry => entry.PlayFabId == PlayFabHelper.Instance.PlayFabUserId && entry.StatValue > 0));
    }

    /// <summary>The checks that only a trace makes find nothing, and it shows no button that players don't have.</summary>
    [Test]
    public void aTraceOnlyLooksOn()
    {
        // Made before the game and so disposed of after it: errors while starting are heard as
        // well.
        using var errors = new HeardErrors();
        using var game = new StartedGame(new MemoryPreferenceStore());
        Assert.That(game.reach(nameof(eScene.Narrative), 10f));
        try
        {
            // Switched on only after the start, because each start of the game makes the trace
            // silent again.
            Logx.isActive = true;
            Logx.setLevel(Logx.eLevel.All);
            game.play(s_road.TakeWhile(static line => line != LastRace));
            Assert.That(errors.texts, Is.Empty);
            Assert.That(game.host.CanTouch("CheatExp"), Is.False);
        }
        finally
        {
            // The trace is switched for the whole process, so the settings are applied again even
            // when an assertion fails.
            DebugSettings.instance.apply();
        }
    }

    /// <summary>Some races hurt a horse; then another one would run, who has no talent yet.</summary>
    private static void heal()
    {
        foreach (LocalMyHorse horse in LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses().Where(static horse => horse.itemEvent == eItemEvent.RaceInjury))
            horse.itemEvent = eItemEvent.None;
    }

    /// <summary>Of the season.</summary>
    private static long countPoints() => LocalServer.instance.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).levelExp.exp;

    private static (long gold, int races) count()
    {
        GameServer server = GameServer.getInstance();
        // Asked by the same kind of request that the game uses, so the answer goes through the
        // server's rules and not straight to a database.
        var record = server.request<S2C_GetRaceRankingRecord>(new C2S_GetRaceRankingRecord()).raceRankingRecord;
        return (server.request<S2C_GetCurrency>(new C2S_GetCurrency()).gold, record.curRaceRecord.raceList.Sum(static race => race.findRankingCount(12)));
    }
}
