/*
 * Runs whole games against a real save file in a temporary folder, damages that file or the start
 * itself, and checks which farm comes back. A test builds its past with playDay, which leaves a
 * known amount of gold, and sets the file's write time back so that the next save belongs to a
 * later day. It then harms the saves through spoil or cutShort, or logs an error in a running
 * game. The gold found after the next start tells which save was loaded: 1234 is the older day, 77
 * the newer. One game is closed before the next opens, since they share the path.
 */
using Engine.Input;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Items;
using Fernhoof.Scenery;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A farm that can't be read, or reads but breaks the game, is not the end of it: whole starts with real files.</summary>
public class RecoveryTests
{
    private string m_folder = null!;

    /// <summary>
    /// Worked out on each use, because the folder is a new one for each test.
    /// </summary>
    private string save => Path.Combine(m_folder, "save");

    [SetUp]
    public void start() => m_folder = Directory.CreateTempSubdirectory("fernhoof").FullName;

    /// <summary>
    /// Recursive, since the store leaves more than the one file here, such as save.previous.
    /// </summary>
    [TearDown]
    public void clean() => Directory.Delete(m_folder, recursive: true);

    [Test]
    public void afterTwoFailedStartsEarlierDaysAreOffered()
    {
        playDay(gold: 1234);
        // Without the older date both farms would be saves of one day, and the 1234 would not be
        // kept as a day of its own.
        File.SetLastWriteTime(save, new DateTime(2026, 5, 3, 20, 0, 0));
        playDay(gold: 77);

        // The check in the second pass also proves that a single failed start doesn't bring up the
        // question yet.
        for (int i = 0; i < 2; i++)
        {
            using var broken = new StartedGame(new FilePreferenceStore(save));
            Assert.That(broken.reach("Farm_UI"), $"nothing is asked at start {i}");
            // The farm has opened by now, so it is the logged error that makes this a failed
            // start, not a missing scene.
            global::Engine.Diagnostics.Log.Error("The farm is broken", new InvalidOperationException());
            broken.host.Run(10f);
            broken.quit();
        }

        using (var game = new StartedGame(new FilePreferenceStore(save)))
        {
            press(game, "Copy0/Take");
            Assert.That(game.reach("Farm_UI"));
            Assert.That(gold, Is.EqualTo(1234));
            // Ten seconds without an error make this a good start, so the one after it must open
            // the farm directly.
            game.host.Run(10f);
        }

        using var next = new StartedGame(new FilePreferenceStore(save));
        Assert.That(next.reach("Farm_UI"), "all is well again");
    }

    [Test]
    public void anUnreadableDatabaseGoesBackToTheSaveBefore()
    {
        playDay(gold: 1234);
        // The rubbish goes into the newest save, which leaves the one with 1234 as the save
        // before.
        spoil(nameof(eDB.Farm));

        using var game = new StartedGame(new FilePreferenceStore(save));
        press(game, "Center");
        Assert.That(game.reach("Farm_UI"));
        Assert.That(gold, Is.EqualTo(1234));
    }

    [Test]
    public void keptDaysAreOfferedBeforeANewFarm([Values] bool isCutShort)
    {
        playDay(gold: 1234);
        File.SetLastWriteTime(save, new DateTime(2026, 5, 3, 20, 0, 0));
        playDay(gold: 77);
        spoil(nameof(eDB.Farm));
        // The newest of the kept days is as bad as the last two saves.
        File.SetLastWriteTime(save, new DateTime(2026, 5, 4, 20, 0, 0));
        // This second bad save pushes the first into the place of the save before, so neither of
        // the two can be read. Of the kept days 4 May is bad and 3 May holds 1234, which is why
        // Copy0 must lead to the latter.
        spoil(nameof(eDB.Farm));
        if (isCutShort)
            cutShort();

        // On more days than are kept the player can't make up his mind.
        for (int day = 5; day < 14; day++)
        {
            // None of these nine undecided starts may push out the good day. Escape must leave the
            // question open, or Cancel would not be offered after it. Setting the write time
            // throws if there is no file, so a save has to exist after each round.
            using var unsure = new StartedGame(new FilePreferenceStore(save));
            press(unsure, "Stay");
            unsure.host.Run(1f);
            unsure.host.Key(Key.Escape);
            press(unsure, "Cancel");
            unsure.quit();
            File.SetLastWriteTime(save, new DateTime(2026, 5, day, 20, 0, 0));
        }

        using (var game = new StartedGame(new FilePreferenceStore(save)))
        {
            press(game, "Copy0/Take");
            Assert.That(game.reach("Farm_UI"));
            Assert.That(gold, Is.EqualTo(1234));
            game.quit();
        }

        using var next = new StartedGame(new FilePreferenceStore(save));
        Assert.That(next.reach("Farm_UI"), "nothing is asked any more");
        Assert.That(gold, Is.EqualTo(1234));
    }

    /// <summary>Neither a start that was broken off nor a full disk makes the game forget them.</summary>
    [Test]
    public void keptDaysAreOfferedUntilThereIsANewFarm()
    {
        playDay(gold: 1234);
        File.SetLastWriteTime(save, new DateTime(2026, 5, 3, 20, 0, 0));
        playDay(gold: 77);
        cutShort();
        // The files are set aside, and then the computer goes off.
        _ = new FilePreferenceStore(save);

        // A directory can't be written as a file, so a save that goes by way of this name fails as
        // on a full disk.
        Directory.CreateDirectory(save + ".new");
        using (var full = new StartedGame(new FilePreferenceStore(save)))
        {
            // The second pass shows that a failed choice, once its message is closed with Center,
            // leaves the same day on offer.
            for (int i = 0; i < 2; i++)
            {
                press(full, "Copy0/Take");
                press(full, "Center");
            }

            press(full, "Stay");
            press(full, "Cancel");
        }

        // This deletes only an empty directory, so it would throw if anything had been put inside.
        Directory.Delete(save + ".new");
        using (var game = new StartedGame(new FilePreferenceStore(save)))
        {
            // Unlike the Cancel above, Ok settles it: a new farm begins with the story, and the
            // old days are no longer offered.
            press(game, "Stay");
            press(game, "Ok");
            Assert.That(game.reach(nameof(eScene.Narrative)));
            game.host.Run(2f);
        }

        using var next = new StartedGame(new FilePreferenceStore(save));
        Assert.That(next.reach("Farm_UI"), "nothing is asked any more");
    }

    [TestCase(PlayerPrefsKey.LeagueService, """{"displayName":"\ud83d"}""")]
    [TestCase(PlayerPrefsKey.GamesService, """{"scores":[{"board":"\ud83d"}]}""")]
    public void whatAServiceCannotReadDoesNotKeepTheFarmShut(string key, string text)
    {
        playDay(gold: 1234);
        spoil(key, text);

        // Listens before the game starts, so that errors during loading are heard too.
        using var errors = new HeardErrors();
        using var game = new StartedGame(new FilePreferenceStore(save));
        Assert.That(game.reach("Farm_UI"));
        game.host.Run(5f);
        Assert.That(errors.texts, Is.Empty);
    }

    /// <summary>
    /// Reads the running game's database, so it means something only once a farm has been reached.
    /// </summary>
    private static long gold => LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count;

    /// <summary>
    /// Waits up to five seconds for the button, so a question that never comes fails here under the
    /// button's name.
    /// </summary>
    private static void press(StartedGame game, string button)
    {
        Assert.That(game.host.RunUntil(() => game.host.CanTouch(button), 5f), $"'{button}' is not offered");
        game.host.Run(1f);
        game.host.Click(button);
    }

    /// <summary>
    /// Needs both files, hence at least two saves before it, and throws if one is shorter than 100
    /// bytes.
    /// </summary>
    private void cutShort()
    {
        foreach (string file in (string[])[save, save + ".previous"])
            File.WriteAllBytes(file, File.ReadAllBytes(file)[..100]);
    }

    /// <summary>One save more, under a right checksum.</summary>
    private void spoil(string key, string text = "rubbish")
    {
        var store = new FilePreferenceStore(save);
        store.SetString(key, text);
        store.Flush();
    }

    private void playDay(int gold)
    {
        using var game = new StartedGame(new FilePreferenceStore(save));
        // In an empty folder there is no farm to reach, so the first day begins a new one; later
        // days carry on with it.
        if (!game.reach("Farm_UI"))
            game.enterFarm();
        LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count = gold;
        game.host.Run(8f);
        game.quit();
    }
}
