using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Input;
using Engine.Maths;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>Somebody who presses whatever can be pressed, turns away, quits and comes back hours later, with no idea of the game.</summary>
[Category("Slow")]
public class RandomPlayerTests
{
    private const int Steps = 250;

    /// <summary>Seconds in which nothing can be pressed; openings and loads are much shorter.</summary>
    private const float Patience = 60f;

    // From the farm, the first of these that can be pressed leads on into a race.
    private static readonly string[] s_wayToARace = ["Manual", "Go", "Enter", "Race", "SkipLesson", "Ok"];

    private readonly List<string> m_story = [];
    private RandomSource m_dice = null!;

    private string story => string.Join("\n", m_story.TakeLast(20));

    [TestCase(1, false)]
    [TestCase(2, true, Description = "a farm where every screen is open")]
    public void alwaysFindsAWayOnAndNoError(int seed, bool isLater)
    {
        m_dice = new RandomSource(seed);
        m_story.Clear();
        var store = new MemoryPreferenceStore();
        using var errors = new HeardErrors();
        var game = new StartedGame(store);
        try
        {
            if (isLater)
            {
                prosper(game);
                game = new StartedGame(store);
            }

            float waited = 0f;
            for (int i = 0; i < Steps; i++)
            {
                if (m_dice.Range(0, 80) == 0)
                {
                    m_story.Add("quits");
                    game.quit();
                    game = new StartedGame(store, now: KnownMorning.Start.AddHours(i));
                }

                float seconds = m_dice.Range(0.05f, 2.5f);
                waited = act(game) ? 0f : waited + seconds;
                game.host.Run(seconds);
                Assert.That(waited, Is.LessThan(Patience), $"nothing can be pressed any more after\n{story}");
                Assert.That(!isBareFarm(game) || game.host.CanTouch("Race"), $"the farm has lost its lower bar after\n{story}");
                Assert.That(errors.texts, Is.Empty, story);
            }
        }
        finally
        {
            game.Dispose();
        }
    }

    /// <summary>No window, menu, lesson or wait lies over it.</summary>
    private static bool isBareFarm(StartedGame game) =>
        UIHelper.instance.windowHelper.getCurrentWindow() is UIFarmMainMiddle && game.host.CanTouch("Menu") && !game.host.CanTouch("Options");

    private static void prosper(StartedGame game)
    {
        game.enterFarm();
        GameServer server = GameServer.getInstance();
        server.getDB<UserDB>(nameof(eDB.User)).userLevel.level = 40;
        ItemDB items = server.getDB<ItemDB>(nameof(eDB.Item));
        (items.findCurrency(eCurrency.Gold)!.count, items.findCurrency(eCurrency.Gem)!.count) = (500_000, 5_000);
        game.quit();
    }

    /// <summary>False when there was nothing to press.</summary>
    private bool act(StartedGame game)
    {
        Button[] buttons = [.. game.host.World.FindComponents<Button>().Where(static button => button.Interactable && TouchFinder.IsInReach(button.Owner))];
        switch (m_dice.Range(0, 20))
        {
            case 0:
                m_story.Add("Escape");
                game.host.Key(Key.Escape);
                break;
            case 1:
                m_story.Add("turns away");
                game.host.World.Pause(true);
                game.host.World.Pause(false);
                break;
            case < 6 when game.scenes.Contains("Farm_UI") && Array.Find(s_wayToARace, game.host.CanTouch) is { } next:
                m_story.Add(next);
                game.host.Click(next);
                break;
            default:
                if (buttons.Length == 0)
                    break;
                // What was never pressed is of more interest.
                Button button = buttons.MinBy(each => m_story.Count(done => done == each.Owner.Path) + m_dice.Range(0f, 3f))!;
                m_story.Add(button.Owner.Path);
                game.host.Click(button.Owner);
                break;
        }

        return buttons.Length > 0;
    }
}
