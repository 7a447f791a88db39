/*
 * Starts the whole game without a window and checks what a player meets between the first scene
 * and the farm: the story, silent services, damaged or unwritable saves, odd clocks and levels.
 * Each test builds a StartedGame on a preference store and steps its host until a scene or a
 * button appears. To see what survives, a test ends one game with quit and builds a second on the
 * same path or on the reopened memory store. Game state is read through singletons such as
 * LocalServer.instance, which StartedGame resets, so such a reading concerns the game started
 * last.
 */
using Engine.Canvas.Graphics;
using Engine.Rendering;
using Engine.Storage;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests;

public class StartTests
{
    private const string Farm = "Farm_UI";

    private string m_folder = null!;

    /// <summary>
    /// Also the stem of the names next to it: the tests look for ".previous" and ".damaged-1"
    /// appended to this path.
    /// </summary>
    private string save => Path.Combine(m_folder, "save");

    [SetUp]
    public void start() => m_folder = Directory.CreateTempSubdirectory("fernhoof").FullName;

    [TearDown]
    public void clean() => Directory.Delete(m_folder, recursive: true);

    [Test]
    public void aNewPlayerSeesTheStoryOnceAndThenHisFarm()
    {
        // The block ends before the second game is built, so the first has quit and is disposed
        // when the same path is opened again.
        using (var game = new StartedGame(new FilePreferenceStore(save)))
        {
            Assert.That(game.reach(nameof(eScene.Narrative)), "the story begins");
            var eye = Camera.Main!.Transform;
            var before = eye.Position;
            game.host.Run(5f);
            Assert.That((eye.Position - before).Length(), Is.GreaterThan(10f), "the camera travels");
            Assert.That(game.reach(Farm, 60f), "the story leads to the farm");
            game.quit();
        }

        using var again = new StartedGame(new FilePreferenceStore(save));
        // Only the default 5 seconds are allowed here, against the 60 for the story that runs
        // unskipped above.
        Assert.That(again.reach(Farm), "the farm opens at once");
        Assert.That(ownedHorses(), Is.EqualTo(2));
    }

    /// <summary>Whatever the player does to get on, the next scene is loaded once.</summary>
    [TestCase(0.1f)]
    [TestCase(12f)]
    [TestCase(30.9f)]
    public void theStoryCanBeSkippedAtAnyMoment(float seconds)
    {
        using var game = new StartedGame(new MemoryPreferenceStore());
        game.reach(nameof(eScene.Narrative));
        int starts = 0;
        // Added once the story is open, so loads of Start before that moment are not counted.
        game.host.World.Scenes.SceneLoaded += scene => starts += scene.Name == nameof(eScene.Start) ? 1 : 0;

        game.host.Run(seconds);
        var root = UIScene.instance<UINarrativeScene>()!;
        // Two skips without a frame between them, then a step back 0.02 seconds later: three
        // requests to go on, of which one may load the scene. The root is fetched once because the
        // later calls may come when its scene is already on the way out.
        root.onSkip();
        root.onSkip();
        game.host.Run(0.02f);
        root.back();

        Assert.That(game.reach(Farm));
        // Time for a second load to show itself, if one of the extra requests had started it.
        game.host.Run(3f);
        Assert.That(starts, Is.EqualTo(1));
    }

    [Test]
    public void theGameMayBeMinimisedWhileItStarts()
    {
        using var errors = new HeardErrors();
        using (var game = new StartedGame(new MemoryPreferenceStore()))
        {
            // Pauses and resumes before each frame, for 600 frames at most. On every tenth (9, 19,
            // 29 and so on) a box that waits for its Center button is answered, or it would hold
            // up the start.
            for (int frame = 0; frame < 600 && !game.scenes.Contains(nameof(eScene.Narrative)); frame++)
            {
                game.host.World.Pause(true);
                game.host.World.Pause(false);
                if (frame % 10 == 9 && game.host.CanTouch("Center"))
                    game.host.Click("Center");
                game.host.Frame();
            }

            // The loop may also have ended at its frame limit, so the scene is checked here, with
            // 5 more seconds that are not interrupted.
            Assert.That(game.reach(nameof(eScene.Narrative)));
        }

        Assert.That(errors.texts, Is.Empty);
    }

    [TestCase(false)]
    [TestCase(true)]
    public void servicesThatNeverAnswerOnlyCostTime(bool isSignedIn)
    {
        // The callback runs inside the constructor, after Intro was loaded and one frame was made.
        using var game = new StartedGame(new MemoryPreferenceStore(), () => SilentServices.use(isSignedIn));
        // The pattern also rejects a label whose text is null, so only a Wait label that really
        // says something counts.
        Assert.That(game.host.RunUntil(() => game.host.World.FindComponents<Label>().Any(static label => label is { Owner.Name: "Wait", Text.Length: > 0 }), 20f), "the player sees that something is going on");
        Assert.That(game.reach(nameof(eScene.Narrative), 65f), "each wait ends after a while");
        UIScene.instance<UINarrativeScene>()!.onSkip();
        Assert.That(game.reach(Farm, 15f));
    }

    [Test]
    public void aDamagedSaveFallsBackToTheOneBefore()
    {
        playOnce();
        spoil(save);

        using var game = new StartedGame(new FilePreferenceStore(save));
        Assert.That(game.host.RunUntil(() => game.host.CanTouch("Center"), 5f), "the player is told");
        // The damaged file is already set aside when the box appears, before the player answers.
        Assert.That(File.Exists(save + ".damaged-1"));
        game.host.Click("Center");
        // Either scene is accepted, the farm being waited for first; the horses counted next show
        // that the stable came back.
        Assert.That(game.reach(Farm, 45f) || game.reach(nameof(eScene.Narrative)));
        Assert.That(ownedHorses(), Is.EqualTo(2));
    }

    [Test]
    public void aLostFarmIsNotReplacedUnasked()
    {
        playOnce();
        spoil(save);
        spoil(save + ".previous");
        // Read after the damage was done, so the comparison below asks for the damaged bytes
        // themselves.
        byte[] kept = File.ReadAllBytes(save);

        // The second round shows that Cancel decided nothing: the same question comes again.
        for (int start = 0; start < 2; start++)
        {
            using var game = new StartedGame(new FilePreferenceStore(save));
            Assert.That(game.host.RunUntil(() => game.host.CanTouch("Cancel"), 5f), "the player is asked, again at the next start");
            game.host.Run(5f);
            Assert.That(game.scenes, Is.EqualTo(new[] { nameof(eScene.Intro) }));
            game.host.Click("Cancel");
            Assert.That(game.host.RunUntil(() => game.host.World.HasQuit, 2f));
        }

        // Neither start has changed the copy that was set aside first.
        Assert.That(File.ReadAllBytes(save + ".damaged-1"), Is.EqualTo(kept));

        using var fresh = new StartedGame(new FilePreferenceStore(save));
        fresh.host.RunUntil(() => fresh.host.CanTouch("Ok"), 5f);
        fresh.host.Click("Ok");
        Assert.That(fresh.reach(nameof(eScene.Narrative)));
    }

    [Test]
    public void aDiskThatIsFullFromTheStartIsNotLostOnThePlayer()
    {
        var store = new MemoryPreferenceStore { FailsToWrite = true };
        using var game = new StartedGame(store);
        Assert.That(game.host.RunUntil(() => game.host.CanTouch("Center"), 5f), "the player is told");
        game.host.Click("Center");
        game.enterFarm();

        // Close goes by way of the question, unlike World.Quit, which StartedGame.quit uses.
        game.host.World.Close();
        game.host.Run(1f);
        Assert.That(game.host.World.HasQuit, Is.False, "closing asks first");
        game.host.Click("Cancel");
        game.host.Run(1f);

        // From here on writes succeed, so the same Close that asked before now stores the farm and
        // quits at once.
        store.FailsToWrite = false;
        game.host.World.Close();
        Assert.That(game.host.World.HasQuit, "there is nothing to ask any more");
        Assert.That(store.Reopen().HasKey(nameof(eDB.Horse)));
    }

    /// <summary>In the computer's clock, or left in the farm by one that was wrong.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void theEndOfAllDatesBreaksNothing(bool isNow)
    {
        using var errors = new HeardErrors();
        var store = new MemoryPreferenceStore();
        using (var game = new StartedGame(store, now: Clock.End))
        {
            game.enterFarm();
            game.quit();
        }

        // With true both games run at the last date; with false the clock is back at its usual
        // time and only the dates in the save lie at the end.
        using var again = new StartedGame(store.Reopen(), now: isNow ? Clock.End : null);
        Assert.That(again.reach(Farm));
        again.host.Run(5f);
        Assert.That(errors.texts, Is.Empty);
    }

    /// <summary>No level that the game ever gives.</summary>
    [TestCase(0)]
    [TestCase(-5)]
    [TestCase(int.MaxValue)]
    public void anImpossibleLevelIsMended(int level)
    {
        using var errors = new HeardErrors();
        var store = new MemoryPreferenceStore();
        using (var game = new StartedGame(store))
        {
            game.enterFarm();
            // Written straight into the server's data, past the rules that give levels; quit then
            // leaves it in the store for the next game to load.
            LocalServer.instance.getDB<UserDB>(nameof(eDB.User)).userLevel.level = level;
            game.quit();
        }

        using var again = new StartedGame(store.Reopen());
        Assert.That(again.reach(Farm));
        again.host.Run(5f);
        // The level need not have a certain value, only one that has a row in the level table.
        Assert.That(UserLevelRules.findRow(LocalServer.instance.getDB<UserDB>(nameof(eDB.User)).userLevel.level), Is.Not.Null);
        Assert.That(errors.texts, Is.Empty);
    }

    /// <summary>
    /// Must leave both the save and its ".previous" behind, because spoil reads them and throws
    /// when one is missing.
    /// </summary>
    private void playOnce()
    {
        using var game = new StartedGame(new FilePreferenceStore(save));
        game.reach(nameof(eScene.Narrative));
        UIScene.instance<UINarrativeScene>()!.onSkip();
        game.reach(Farm);
        game.quit();
    }

    private static int ownedHorses() =>
        LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).getHorseCountCurrent();

    /// <summary>
    /// Flips the lowest bit of the middle byte and keeps the length: of 100 bytes, number 50 turns
    /// from 0x41 into 0x40. A second call on the same file would undo the first, and an empty file
    /// throws.
    /// </summary>
    private static void spoil(string path)
    {
        byte[] bytes = File.ReadAllBytes(path);
        bytes[bytes.Length / 2] ^= 1;
        File.WriteAllBytes(path, bytes);
    }
}
