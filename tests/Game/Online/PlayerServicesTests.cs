/*
 * Takes sponsor breaks, buys with play money and saves and loads copies in a started game, where
 * time passes only when a test runs the host. Each test calls enterFarm() itself, because some
 * have to set Faults before it. Answers come through callbacks into variables that start as null,
 * so null means that nobody has answered yet.
 */
using Engine.Input;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Online;
using Fernhoof.Services;
using Fernhoof.Shop;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Breaks, purchases and copies as a player on the farm meets them.</summary>
public class PlayerServicesTests
{
    private StartedGame m_game = null!;

    private static DebugSettings.Services Faults => DebugSettings.instance.services;

    [TearDown]
    public void end()
    {
        // These settings are shared by the whole test run and would otherwise spoil the breaks of
        // later tests.
        Faults.isWithoutAds = Faults.isAdBroken = Faults.isOffline = false;
        m_game.Dispose();
    }

    [Test]
    public void aBreakEarnsItsReward()
    {
        enterFarm();
        bool? isEarned = null;
        GameAdHelper.getInstance().showReward(isSuccess => isEarned = isSuccess);
        m_game.host.Run(0.5f);
        // Pressed after half a second, which is too early and must not end the break.
        m_game.host.Click("Continue");
        m_game.host.Run(0.5f);
        Assert.That(isEarned, Is.Null, "the player has to wait");

        // One second has passed already, so the next click falls half a second after the full
        // length of the break.
        m_game.host.Run(UISponsorBreak.Seconds - 0.5f);
        m_game.host.Click("Continue");
        Assert.That(m_game.host.RunUntil(() => isEarned is not null, 1f));
        Assert.That(isEarned, Is.True);
    }

    /// <summary>Else a day's wait is over after some minutes of pressing.</summary>
    [Test]
    public void breaksInARowTakeLongerUntilThePlayerRests()
    {
        enterFarm();
        // Takes ten breaks one after another, each starting about a second after the one before it
        // ends.
        float[] row = [.. Enumerable.Range(0, 10).Select(_ => takeBreak())];
        Assert.That(row[..5], Is.All.LessThan(4f), "who takes what lies there waits no longer than before");
        // From the sixth on no break may be shorter than the one before it, and the longest lies
        // between 25 and 35 seconds.
        Assert.That(row[5..], Is.Ordered.And.Some.GreaterThan(25f).And.All.LessThan(35f), string.Join(" ", row));
        // Moves only the clock: six minutes without a break bring the short wait back.
        m_game.clock.Advance(TimeSpan.FromMinutes(6));
        Assert.That(takeBreak(), Is.LessThan(4f));

        // Measures a break in steps of half a second and presses Continue as soon as it can be
        // touched. A break that never ends gives 60, which is above each limit in this test.
        float takeBreak()
        {
            bool isOver = false;
            float seconds = 0f;
            GameAdHelper.getInstance().showReward(_ => isOver = true);
            for (; !isOver && seconds < 60f; seconds += 0.5f)
            {
                m_game.host.Run(0.5f);
                if (m_game.host.CanTouch("Continue"))
                    m_game.host.Click("Continue");
            }

            // Gives the finished break time to leave the screen before the next one is asked for.
            m_game.host.Run(1f);
            return seconds;
        }
    }

    [Test]
    public void aBreakThatNobodyEndsEarnsItsRewardToo()
    {
        enterFarm();
        bool? isEarned = null;
        GameAdHelper.getInstance().showReward(isSuccess => isEarned = isSuccess);
        // Nobody presses anything in these 150 seconds, so the break has to end by itself.
        m_game.host.Run(150f);
        Assert.That(isEarned, Is.True);
    }

    [TestCase("empty")]
    [TestCase("broken")]
    [TestCase("offline")]
    public void withoutABreakThePlayerIsToldAndGoesOn(string fault)
    {
        (Faults.isWithoutAds, Faults.isAdBroken, Faults.isOffline) = (fault == "empty", fault == "broken", fault == "offline");
        enterFarm();
        bool? isEarned = null;
        GameAdHelper.getInstance().showReward(isSuccess => isEarned = isSuccess);

        Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch("Center"), 5f));
        // The answer has to be there while the box is still open; the click afterwards only closes
        // it.
        Assert.That(isEarned, Is.False);
        m_game.host.Click("Center");
        m_game.host.Run(1f);
        // The layer that blocks input must be gone, or the player could not go on after the box.
        Assert.That(UIScene.instance()!.m_block!.ActiveInHierarchy, Is.False);
    }

    [Test]
    public void purchasesAskAndCostPlayMoney()
    {
        enterFarm();
        Assert.That(PlayMoney.balance, Is.Positive, "the coins of the first day");
        Assert.That(buy("Cancel"), Is.False);
        Assert.That(m_game.host.CanTouch("Center"), Is.False, "a change of mind needs no box");
        // Ok comes first to show that it buys nothing while coins are missing; Cancel then brings
        // the answer.
        Assert.That(buy("Ok", "Cancel"), Is.False, "a new player has a few coins, and reads how many are missing");

        PlayMoney.addForLeague(1000);
        int before = PlayMoney.balance;
        Assert.That(buy("Ok"), Is.True);
        // 99 is the price of the item with number 1, which buy() asks for.
        Assert.That(PlayMoney.balance, Is.EqualTo(before - 99));
    }

    [Test]
    public void enterAndEscapeTogetherAreOneAnswer()
    {
        enterFarm();
        PlayMoney.addForLeague(1000);
        int before = PlayMoney.balance;
        var answers = new List<bool>();
        GameInAppHelper.getInstance().buy(1, answers.Add);
        m_game.host.Run(1f);
        // Both keys go down before the host runs again, so the game meets them in the same frame.
        InputState.Current.Press(Key.Enter);
        InputState.Current.Press(Key.Escape);
        m_game.host.Run(1f);
        Assert.That(answers, Has.Count.EqualTo(1));
        // Which key wins is left open; the coins only have to agree with the one answer given.
        Assert.That(PlayMoney.balance, Is.EqualTo(answers[0] ? before - 99 : before));
    }

    [Test]
    public void aCopyBringsTheFarmBack()
    {
        enterFarm();
        string folder = Directory.CreateTempSubdirectory("copies").FullName;
        PlayerPrefsHelper.instance.setString(FolderSavedGames.FolderKey, folder);
        var cloud = SocialCloud.create();
        // The name given here becomes the name of the file in the folder, which the test cuts in
        // half further down.
        cloud.initialize("farm");
        Assert.That(wait(cloud.load), Is.EqualTo(SocialCloud.eResult.FAIL), "there is no copy yet");
        // Saved as 2 and set to 5 later, this shows that a copy also carries preferences and not
        // only the databases.
        PlayerPrefsHelper.instance.setInt(PlayerPrefsKey.GallopClickShowCount, 2);
        Assert.That(wait(cloud.save), Is.EqualTo(SocialCloud.eResult.SUCCESS));

        long before = gold;
        // Brings the gold to zero, so the saved amount can only return through a load.
        LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.use(before);
        PlayerPrefsHelper.instance.setInt(PlayerPrefsKey.GallopClickShowCount, 5);
        string file = Path.Combine(folder, "farm");
        byte[] copy = File.ReadAllBytes(file);
        File.WriteAllBytes(file, copy[..(copy.Length / 2)]);
        Assert.That(wait(cloud.load), Is.EqualTo(SocialCloud.eResult.FAIL));
        Assert.That(gold, Is.Zero, "half a copy changes nothing");

        // Puts the whole file back, so the same load that failed on the half must now succeed.
        File.WriteAllBytes(file, copy);
        Assert.That(wait(cloud.load), Is.EqualTo(SocialCloud.eResult.SUCCESS));
        Assert.That(gold, Is.EqualTo(before));
        Assert.That(PlayerPrefsHelper.instance.getInt(PlayerPrefsKey.GallopClickShowCount), Is.EqualTo(2));
        Directory.Delete(folder, recursive: true);
    }

    private static long gold => LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count;

    private void enterFarm()
    {
        m_game = new StartedGame(new MemoryPreferenceStore());
        m_game.enterFarm();
    }

    /// <summary>Presses these buttons of the store; a grey one does nothing.</summary>
    private bool? buy(params string[] answers)
    {
        bool? isBought = null;
        GameInAppHelper.getInstance().buy(1, isSuccess => isBought = isSuccess);
        // Only the first button is waited for; the others are clicked straight after it and must
        // already be on the screen.
        Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch(answers[0]), 3f), $"'{answers[0]}' is there");
        m_game.host.Run(0.5f);
        foreach (string answer in answers)
            m_game.host.Click(answer);
        m_game.host.Run(1f);
        // Still null if the store gave no answer, which fails a check for true as well as one for
        // false.
        return isBought;
    }

    /// <summary>
    /// Runs a save or load for up to two seconds. If no answer comes it returns null, so the
    /// caller's comparison fails instead of hanging.
    /// </summary>
    private SocialCloud.eResult? wait(Action<Action<SocialCloud.eResult>> operation)
    {
        SocialCloud.eResult? result = null;
        operation(answer => result = answer);
        m_game.host.RunUntil(() => result is not null, 2f);
        return result;
    }
}
