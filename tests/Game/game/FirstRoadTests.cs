/*
 * Plays a scripted first session, quits, and starts a second game to see whether gold and races
 * are still there. The store is the one object handed from the first game to the second, so equal
 * counts mean that the progress was saved in it. play drives a game frame by frame, and count asks
 * the running server.
 */
using Engine.Hosting;
using Engine.Input;
using Engine.Storage;

namespace Fernhoof.Tests.Game.game;

/// <summary>The road that every player goes first: story, farm, map, race, result, farm.</summary>
[Category("Slow")]
public class FirstRoadTests
{
    private const string LastRace = "# Another race";

    private static readonly string[] s_road = File.ReadAllLines(Path.Combine(SourceTree.Root, "tests", "road.script"));

    [Test]
    public void aNewPlayerRacesTwiceAndFindsEverythingAgain()
    {
        var store = new MemoryPreferenceStore();
        (long gold, int races) evening;
        using (var game = new StartedGame(store))
        {
            play(game, s_road);
            // Counted before quit, while the server of this game still runs.
            evening = count();
            game.quit();
        }

        Assert.That(evening.races, Is.EqualTo(2));

        using var nextDay = new StartedGame(store);
        Assert.That(nextDay.reach("Farm_UI", 30f), Is.True, "the farm does not open again");
        nextDay.host.Run(2f);
        Assert.That(count(), Is.EqualTo(evening));
        // Plays the script again from the marker line to its end, which adds one race to the two.
        play(nextDay, s_road.SkipWhile(static line => line != LastRace));
        Assert.That(count().races, Is.EqualTo(3));
    }

    private static (long gold, int races) count()
    {
        GameServer server = GameServer.getInstance();
        var record = server.request<S2C_GetRaceRankingRecord>(new C2S_GetRaceRankingRecord()).raceRankingRecord;
        return (server.request<S2C_GetCurrency>(new C2S_GetCurrency()).gold, record.findRankingCount(101, 12));
    }

    private static void play(StartedGame game, IEnumerable<string> lines)
    {
        var script = new ScriptPlayer(lines);
        while (!script.IsDone)
        {
            // The script acts on the input before the frame, so that this frame already sees it.
            script.BeforeFrame(game.host.World, InputState.Current);
            script.TakeShot();
            game.host.Frame();
        }

        // A script also ends when it fails, so the failure is checked after the loop, with the
        // open windows as a hint to where it got stuck.
        Assert.That(script.Failure, Is.Null, $"open windows: {string.Join(", ", game.host.World.FindComponents<UIWindow>().Select(static window => window.Owner.Name))}");
    }
}
