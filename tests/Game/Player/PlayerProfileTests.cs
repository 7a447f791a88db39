using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Storage;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>Who the player is, and what he has done, as he and others see it.</summary>
public class PlayerProfileTests
{
    private StartedGame m_game = null!;

    [SetUp]
    public void enterFarm()
    {
        m_game = new StartedGame(new MemoryPreferenceStore());
        m_game.enterFarm();
    }

    [TearDown]
    public void end() => m_game.Dispose();

    [Test]
    public void aChosenNameStandsOnTheBoard()
    {
        GameUIHelper.getInstance().openPlayerInfoWindow();
        press("Rename");
        m_game.host.Type("Willow");
        m_game.host.Key(Key.Enter);
        m_game.host.Run(1f);
        Assert.That(texts("Player"), Does.Contain("Willow"));

        openRecords("Leaderboard");
        Assert.That(texts("Me"), Does.Contain("Willow"));
    }

    [Test]
    public void finishedMissionsAreAchievements()
    {
        GameServer.getInstance().requestProgressMission(eMission.AnyRace, 0, 0, false);
        FarmHorseController.getInstance().requestCompleteMainMission(101, []);
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
        m_game.host.Run(5f);

        openRecords("Achievements");
        Assert.That(m_game.host.World.FindComponent<UIAchievementsWindow>()!.Owner.Tree().Count(static part => part.Name == "Done"), Is.EqualTo(1));
    }

    /// <summary>What greets a player on the farm is put away.</summary>
    private void openRecords(string button)
    {
        UIHelper.instance.windowHelper.clearQueue();
        UIHelper.instance.closeAllWindow();
        GameUIHelper.getInstance().openOptionWindow(isHighlightCloud: false);
        press("Records", button);
    }

    private IEnumerable<string?> texts(string name) =>
        m_game.host.World.Find(name)!.GetComponentsInChildren<Label>().Select(static label => label.Text);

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
