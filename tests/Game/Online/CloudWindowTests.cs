/*
 * Works the cloud window of a running farm by its buttons and checks what lands on disk and what
 * comes back from it. Before each test a new game signs in and keeps its copies in a temporary
 * folder; open() then shows the window and press() goes through buttons in order. A load ends the
 * farm scene and starts the game again, so tests that load wait for Farm_UI to leave and return
 * before they read the farm. The private properties look up the current state at each call, so
 * they hold across that restart.
 */
using Engine.Canvas.Graphics;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Services;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class CloudWindowTests
{
    private StartedGame m_game = null!;
    private string m_folder = "";

    /// <summary>
    /// Goes through the database at each read and keeps nothing, so after a load it gives the gold
    /// of the farm that came back.
    /// </summary>
    private static long gold => LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count;

    private string copy => Path.Combine(m_folder, GameSettings.instance.app.cloudFileName);

    [SetUp]
    public void enterFarm()
    {
        m_folder = Directory.CreateTempSubdirectory("copies").FullName;
        m_game = new StartedGame(new MemoryPreferenceStore());
        // Has to follow the line above, since each StartedGame here gets a preference store of its
        // own; thePlayerMovesWithHisFarm sets it again for its second game.
        PlayerPrefsHelper.instance.setString(FolderSavedGames.FolderKey, m_folder);
        m_game.enterFarm();
        // The answer is ignored; the half second after it is there for the sign-in to finish
        // before a test opens the window.
        SocialHelper.instance.login(eSocialMedia.Google, false, static (_, _) => { });
        m_game.host.Run(0.5f);
    }

    [TearDown]
    public void end()
    {
        // The game ends first, so that nothing of it still uses the folder when that is deleted.
        m_game.Dispose();
        Directory.Delete(m_folder, recursive: true);
    }

    [Test]
    public void aFarmIsSavedAndComesBackWithARestart()
    {
        open();
        long before = gold;
        Assert.That(isLoadOffered, Is.False, "there is no copy yet");
        press("Save", "Ok", "Center");
        // Spends all the gold after saving. From here zero means the present farm and the old
        // amount means the loaded one.
        LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.use(before);

        open();
        press("Load", "Cancel");
        Assert.That(gold, Is.Zero, "a change of mind loads nothing");
        // Gives the old farm a timer that the copy lacks, so that the test can see whether it
        // outlives the restart.
        GameCoolTimeHelper.getInstance().setHorseEventStart(new() { id = "gone", type = (int)eItemEvent.Training, cooltime = TimeHelper.getCoolTime(30) });
        press("Load", "Ok");
        // The load has answered but its box is still open. In this gap the old farm is on the
        // screen, and both its timers and its time must already stand still.
        Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch("Center"), 3f), Is.True);
        Assert.That(CoolTimeListener.IS_STOP, Is.True, "timers of the old farm go on");
        Assert.That(TimeHelper.timeScale, Is.Zero, "a race of the old farm would be settled on the new one");

        m_game.host.Click("Center");
        // Farm_UI has to be seen leaving first; without this wait the scene of the old farm could
        // pass for the new one in the check for its return.
        Assert.That(m_game.host.RunUntil(() => !m_game.scenes.Contains("Farm_UI"), 10f), Is.True, "the old farm stays");
        Assert.That(GameCoolTimeHelper.getInstance().isExistListner("gone", (int)eItemEvent.Training), Is.False, "a timer of the old farm would end in the new one");
        Assert.That(m_game.reach("Farm_UI", 30f), Is.True, "the game does not start again");
        Assert.That(gold, Is.EqualTo(before));
        Assert.That((CoolTimeListener.IS_STOP, TimeHelper.timeScale), Is.EqualTo((false, 1f)));
    }

    /// <summary>Another computer knows nothing of the player.</summary>
    [Test]
    public void thePlayerMovesWithHisFarm()
    {
        PlayFabHelper online = PlayFabHelper.Instance;
        online.setPlayerName("Zora");
        online.UpdatePlayFabAvatarUrl("avatar_03");
        online.UpdateStat(nameof(eLeague.League1), 180, null, null);
        PlayMoney.addForLeague(500);
        // Read after the 500 coins are added, so the amount expected at the end includes them.
        int money = PlayMoney.balance;
        m_game.host.Run(1f);
        open();
        press("Save", "Ok", "Center");

        // A second game with an empty store but the same folder plays the other computer: only the
        // copy can carry name, picture, points and money over.
        m_game.Dispose();
        m_game = new StartedGame(new MemoryPreferenceStore());
        PlayerPrefsHelper.instance.setString(FolderSavedGames.FolderKey, m_folder);
        m_game.enterFarm();
        // This item exists only on the second computer. Loading must replace what is there, not
        // add to it, so it has to be gone at the end.
        PlayFabHelper.Instance.myInven.Add(new OnlineItem { ItemInstanceId = "taken there", DisplayName = "taken there" });
        open();
        press("Load", "Ok", "Center");
        Assert.That(m_game.host.RunUntil(() => !m_game.scenes.Contains("Farm_UI"), 10f), Is.True);
        Assert.That(m_game.reach("Farm_UI", 30f), Is.True);

        online = PlayFabHelper.Instance;
        // Stays null until the callback runs, so a missing answer fails the comparison with 180.
        int? points = null;
        online.GetStat(scores => points = scores.GetValueOrDefault(nameof(eLeague.League1)));
        m_game.host.Run(1f);
        Assert.That((online.FacebookUserName, online.myAvatarUrl, points, PlayMoney.balance), Is.EqualTo(("Zora", "avatar_03", 180, money)));
        Assert.That(online.FindRewardItem("taken there"), Is.Null);
    }

    [Test]
    public void aBrokenCopyAndAFullDiskLeaveTheFarmAlone()
    {
        open();
        press("Save", "Ok", "Center");
        byte[] whole = File.ReadAllBytes(copy);
        // The file is still there but ends halfway, so the load finds a copy and has to refuse it.
        File.WriteAllBytes(copy, whole[..(whole.Length / 2)]);
        // Leaves exactly 7, an amount that shows both a load that went through and one that
        // emptied the farm.
        LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.use(gold - 7);

        open();
        press("Load", "Ok", "Center");
        Assert.That(gold, Is.EqualTo(7));
        Assert.That(CoolTimeListener.IS_STOP, Is.False);

        // Nothing can be written there.
        Directory.CreateDirectory(copy + ".new");
        // A directory now holds the name of the copy with ".new" added, so no file can be created
        // under it and the save has to fail.
        press("Save", "Ok", "Center");
        Assert.That(m_game.host.CanTouch("Save"), Is.True, "the player takes it for saved");
        // The half copy from above must still lie there: a failed save may neither delete nor
        // lengthen it.
        Assert.That(File.ReadAllBytes(copy), Has.Length.EqualTo(whole.Length / 2), "the old copy is gone");
    }

    /// <summary>A folder that several computers share.</summary>
    [Test]
    public void aNewerCopyOfAnotherComputerIsOnlyReplacedOnPurpose()
    {
        Directory.CreateDirectory(Path.Combine(m_folder, "Shared"));
        open();
        press("ChangeFolder", "Shared", "Choose", "Save");
        Assert.That(isSaid("system_data_save_first"), Is.True);
        press("Ok", "Center");
        string shared = Path.Combine(m_folder, "Shared", GameSettings.instance.app.cloudFileName);
        Assert.That(File.Exists(shared), Is.True, "it lies in another folder");

        // Writes as another computer would: the same file name, but an hour more of played time
        // than this farm has. The three bytes are no farm, which does not matter because the test
        // stops at the question and loads nothing.
        new FolderSavedGames(Path.GetDirectoryName(shared)!).commit(
            Path.GetFileName(shared), [1, 2, 3], new SavedGameInfo(SocialCloud.getPlayedTime() + TimeSpan.TicksPerHour, "later"), static _ => { });
        m_game.host.Run(0.2f);
        open();
        press("Save");
        Assert.That(isSaid("cloud_other_copy"), Is.True);
    }

    /// <summary>What counts is which was made later, not which clock shows more.</summary>
    [TestCase(false)]
    [TestCase(true, Description = "this farm's own copy is so old that it bears local time")]
    public void aNewerCopyFromFarToTheWestIsKnownToo(bool isOld)
    {
        DateTime here = m_game.clock.Now;
        stay(hours: 0, place: 9);
        open();
        press("Save", "Ok", "Center");
        // Replaces what the save noted with the local time at place 9, which is nine hours ahead
        // of the same moment at place 0. Compared as it stands, it would look later than the other
        // copy made an hour afterwards.
        if (isOld)
            PlayerPrefsHelper.instance.setString("KnownCopy", $"{here.Ticks}");

        stay(hours: 1, place: -8);
        new FolderSavedGames(m_folder).commit(Path.GetFileName(copy), [1, 2, 3], new SavedGameInfo(SocialCloud.getPlayedTime(), "later"), static _ => { });
        m_game.host.Run(0.2f);

        stay(hours: 2, place: 9);
        open();
        press("Save");
        Assert.That(isSaid("cloud_other_copy"), Is.True);

        // Sets the clock to what it shows at a place, that many hours after the start. With hours
        // 1 and place -8 this is here + 1 - 8 - 9, so the clock shows 16 hours less although an
        // hour has passed.
        void stay(int hours, int place)
        {
            m_game.clock.Set(here.AddHours(hours + place - 9));
            m_game.clock.Place = TimeSpan.FromHours(place);
        }
    }

    [Test]
    public void theGuidePointsAtTheWayToIt()
    {
        // The gifts of the day come first.
        UIHelper.instance.windowHelper.clearQueue();
        // Comes after the queue is emptied, so that no waiting window follows the ones closed
        // here.
        UIHelper.instance.closeAllWindow();
        GameUIHelper.getInstance().openOptionWindow(isHighlightCloud: true);
        m_game.host.Run(1f);
        // While the guide points at Cloud, the other buttons of the options must not react.
        Assert.That(m_game.host.CanTouch("Exit"), Is.False);
        press("Cloud");
        Assert.That(m_game.host.CanTouch("Save"), Is.True);
        press("Close");
        Assert.That(m_game.host.CanTouch("Exit") && m_game.host.CanTouch("SignIn"), Is.True, "the guide stays, or took the buttons with her");
    }

    /// <summary>
    /// Compares with the whole text in the current language, so a label that holds more than this
    /// message does not count.
    /// </summary>
    private bool isSaid(string code) => m_game.host.World.FindComponents<Label>().Any(label => label.Text == StringHelper.get(code));

    /// <summary>
    /// Needs the window to be open, so call open() first; without a window it throws instead of
    /// answering false.
    /// </summary>
    private static bool isLoadOffered => UIHelper.instance.getWindow<UICloudWindow>(nameof(eResource.UICloudWindow))!.m_loadButton.isInteractable();

    private void open()
    {
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData { resourceId = eResource.UICloudWindow, posLayer = eUIPos.Top });
        m_game.host.Run(1f);
    }

    /// <summary>
    /// Waits up to three seconds for each button, then lets 0.6 seconds pass after the click. So a
    /// button may belong to a window that the one before it opens, as in "Save", "Ok", "Center".
    /// </summary>
    private void press(params string[] buttons)
    {
        foreach (string button in buttons)
        {
            Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch(button), 3f), Is.True, $"'{button}' is not there");
            m_game.host.Click(button);
            m_game.host.Run(0.6f);
        }
    }
}
