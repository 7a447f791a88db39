/*
 * Checks a player's name, picture, sign-in state and achievements by driving a started game
 * through its windows. SetUp builds the game over a memory store and enters the farm; the store
 * has a field of its own because one test quits the game and starts a second one on it. The
 * private helpers build on each other: openRecords opens the settings and presses on from there,
 * and openSettings first clears away whatever windows are open. Changes are followed by a stretch
 * of running time before the labels are read.
 */
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Storage;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Who the player is, and what he has done, as he and others see it.</summary>
public class PlayerProfileTests
{
    private MemoryPreferenceStore m_store = null!;
    private StartedGame m_game = null!;

    [SetUp]
    public void enterFarm()
    {
        m_game = new StartedGame(m_store = new MemoryPreferenceStore());
        m_game.enterFarm();
    }

    /// <summary>
    /// Disposes the game that the field holds by then, so a test that starts another must assign it
    /// to m_game.
    /// </summary>
    [TearDown]
    public void end() => m_game.Dispose();

    /// <summary>
    /// The second name is five words of three visible characters and four spaces, 19 in all, though
    /// the string holds 29 chars. A limit that counted chars would cut it.
    /// </summary>
    [TestCase("Willow")]
    [TestCase("किसान किसान किसान किसान किसान", Description = "twenty characters at most, of many more signs")]
    public void aChosenNameStandsOnTheBoard(string name)
    {
        GameUIHelper.getInstance().openPlayerInfoWindow();
        press("Rename");
        m_game.host.Type(name);
        m_game.host.Key(Key.Enter);
        m_game.host.Run(1f);
        Assert.That(texts("Player"), Does.Contain(name));

        openRecords("Leaderboard");
        Assert.That(texts("Me"), Does.Contain(name));
    }

    [Test]
    public void whoSignsInFromTheSettingsIsNoGuestAnyMore()
    {
        PlayFabHelper.Instance.setPlayerName("Willow");
        m_game.host.Run(1f);
        SocialHelper.instance.logout(eSocialMedia.Google);
        m_game.quit();
        // Starts on the same store, so that the sign-out made before the quit is what the new game
        // has to show as "Guest".
        m_game = new StartedGame(m_store);
        Assert.That(m_game.reach("Farm_UI"));
        // Windows that open within these three seconds are closed by the next call, before the
        // labels are read.
        m_game.host.Run(3f);
        putGreetingsAway();
        m_game.host.Run(0.5f);
        Assert.That(texts("UIFarmMain"), Does.Contain("Guest"));

        openSettings();
        press("SignIn", "Ok", "Close");

        Assert.That(texts("UIFarmMain"), Does.Contain("Willow"));
    }

    /// <summary>Without his name and the picture that he chose, until he signs in again.</summary>
    [Test]
    public void whoSignsOutIsAGuestAtOnce()
    {
        PlayFabHelper.Instance.setPlayerName("Willow");
        PlayFabHelper.Instance.UpdatePlayFabAvatarUrl("avatar_03");
        m_game.host.Run(1f);
        // The same buttons are pressed in both rounds, as "SignIn" works both ways: the first
        // round signs out and must show the guest's name and picture, the second signs in and must
        // bring back what was set above.
        foreach ((string name, string picture) in (IEnumerable<(string, string)>)[("Guest", "avatar_01"), ("Willow", "avatar_03")])
        {
            openSettings();
            press("SignIn", "Ok", "Close");
            Assert.That(texts("UIFarmMain"), Does.Contain(name));
            Assert.That(m_game.host.World.Find("UIFarmMain")!.GetComponentInChildren<UIUserLevelExp>()!.m_userAvatar!.SpriteName, Is.EqualTo(picture));
        }
    }

    [Test]
    public void theGamesOwnNameForThePlayerFollowsTheLanguage()
    {
        PlayFabHelper.Instance.setPlayerName("");
        // Signed in before the language changes, so that a name already in use has to follow; the
        // second sign-in must then leave the German name standing.
        signInToLeagues();
        GameLanguage.change(eLanguage.De);
        Assert.That(PlayFabHelper.Instance.FacebookUserName, Is.EqualTo("Neuling"));

        signInToLeagues();
        Assert.That(PlayFabHelper.Instance.FacebookUserName, Is.EqualTo("Neuling"), "also when a season begins");

        void signInToLeagues()
        {
            m_game.host.Run(0.5f);
            GameServer.getInstance().requestLeagueLogin();
            m_game.host.Run(1f);
        }
    }

    [Test]
    public void whoSignedOutStaysSoUnderAnotherName()
    {
        SocialHelper.instance.logout(eSocialMedia.Google);

        PlayFabHelper.Instance.setPlayerName("Willow");
        m_game.host.Run(1f);

        Assert.That(SocialHelper.instance.isLoggedInGpgsGameCenter(), Is.False);
    }

    [Test]
    public void finishedMissionsAreAchievements()
    {
        GameServer.getInstance().requestProgressMission(eMission.AnyRace, 0, 0, false);
        FarmHorseController.getInstance().requestCompleteMainMission(101, []);

        openRecords("Achievements");
        // Two requests are made above, but one "Done" is expected: 0 would mean that nothing was
        // counted, 2 that too much was.
        Assert.That(m_game.host.World.FindComponent<UIAchievementsWindow>()!.Owner.Tree().Count(static part => part.Name == "Done"), Is.EqualTo(1));
    }

    private void openRecords(string button)
    {
        openSettings();
        press("Records", button);
    }

    private static void openSettings()
    {
        putGreetingsAway();
        GameUIHelper.getInstance().openOptionWindow(isHighlightCloud: false);
    }

    private static void putGreetingsAway()
    {
        // The queue goes first, so that nothing waits in it to open once the windows are closed.
        UIHelper.instance.windowHelper.clearQueue();
        UIHelper.instance.closeAllWindow();
    }

    private IEnumerable<string?> texts(string name) =>
        m_game.host.World.Find(name)!.GetComponentsInChildren<Label>().Select(static label => label.Text);

    /// <summary>
    /// Clicks the buttons in the order given. Each gets up to 3 seconds to become touchable, since
    /// a window may still be opening, and 0.6 seconds afterwards to take effect; one that does not
    /// come fails the test by its name.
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
