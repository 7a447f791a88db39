/*
 * Plays the game with random input and reports what goes wrong. Each step lets act choose one
 * deed, pass lets the time go by, and findFaults looks at the screen, the logged errors, the
 * payments and the books. findsHome then tries whether the farm can still be reached from wherever
 * the player is. A restart replaces both the store and the game, so neither may be kept in a local
 * variable across a step. All chance comes from one seeded source: adding or removing a draw
 * changes everything that follows for a seed.
 */
using System.Text.RegularExpressions;
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Input;
using Engine.Maths;
using Engine.Objects;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>
/// Somebody who presses whatever can be pressed, with no idea of the game but a liking for some of it. He turns away, presses
/// twice, presses Escape too early, leaves the game open overnight, quits, and has a computer that breaks down.
/// </summary>
internal sealed partial class RandomPlayer : IDisposable
{
    /// <summary>Seconds in which nothing can be pressed; openings and loads are much shorter.</summary>
    private const float Patience = 60f;

    /// <summary>Seconds that a fault in the books lasts before it counts: answers and celebrations take their time.</summary>
    private const float Bookkeeping = 20f;

    /// <summary>What a rider presses.</summary>
    private static readonly Key[] s_reins = [Key.Space, Key.Space, Key.Shift, Key.A, Key.D];

    /// <summary>What each of them presses most of all: parts of the paths of buttons.</summary>
    private static readonly Dictionary<string, Regex> s_habits = new()
    {
        ["newcomer"] = Anything(),
        ["later"] = Anything(),
        ["carer"] = CareAndTraining(),
        ["breeder"] = Breeding(),
        ["shopper"] = ShopsAndChests(),
        ["racer"] = Races(),
    };

    /// <summary>From wherever he is, one of these leads home.</summary>
    private static readonly string[] s_wayHome =
        ["Close", "Back", "Cancel", "Return", "ToFarm", "Leave", "Skip", "SkipLesson", "Continue", "NextStep", "Next", "Ok", "Receive", "Collect", "Center", "Farm"];

    private readonly RandomSource m_dice;
    private readonly Regex m_habit;
    /// <summary>
    /// Full paths of the buttons, oldest first; act looks at the last 60 to avoid repeating itself.
    /// </summary>
    private readonly List<string> m_pressed = [];
    private readonly List<string> m_story = [];
    /// <summary>
    /// Seconds that each fault in the books has lasted. Its text is the key, so a fault whose
    /// numbers change counts as a new one.
    /// </summary>
    private readonly Dictionary<string, float> m_openBooks = [];
    private readonly HeardErrors m_errors = new();
    private readonly HeardPayments m_payments;
    private MemoryPreferenceStore m_store = new();
    private DateTime m_now = KnownMorning.Start;
    private StartedGame m_game;
    /// <summary>
    /// Seconds since there was last something to do.
    /// </summary>
    private float m_waited;

    /// <summary>What he had when he quit; null once it was found again.</summary>
    private (long Gold, long Gems, int Horses)? m_left;

    /// <summary>
    /// A newcomer begins with the story, all others on a rich farm. That is all that parts
    /// "newcomer" from "later", since both like every button equally.
    /// </summary>
    public RandomPlayer(int seed, string habit)
    {
        m_dice = new RandomSource(seed);
        m_habit = s_habits[habit];
        // Indented, so that the story shows each request beneath the deed that caused it.
        m_payments = new HeardPayments(request => m_story.Add($"    {request}"));
        m_game = new StartedGame(m_store);
        if (habit != "newcomer")
            prosper();
    }

    public static IEnumerable<string> habits => s_habits.Keys;

    /// <summary>What he did last, and what the game asked of its rules for it.</summary>
    public string story => string.Join("\n", m_story.TakeLast(50));

    /// <summary>
    /// Lets a test notice that the search for bad payments has heard nothing, and so proves
    /// nothing.
    /// </summary>
    public bool hasPaidAttention => m_payments.hasHeardAny;

    /// <summary>Does one thing and looks what comes of it. The faults that it has brought.</summary>
    public string[] step()
    {
        float seconds = m_dice.Range(0.05f, 2.5f);
        // Any deed sets the wait back to 0. As a step lasts 2.5 seconds at most, it takes at least
        // 25 idle steps in a row to exceed the 60 of Patience.
        m_waited = act() ? 0f : m_waited + seconds;
        pass(seconds);
        return [.. findFaults(seconds)];
    }

    /// <summary>Whether he finds out of whatever he has opened.</summary>
    public bool findsHome()
    {
        m_story.Add("goes home");
        m_store.FailsToWrite = false;
        // Up to 300 tries with about a second between them; only a bare farm counts as home.
        for (int i = 0; i < 300; i++)
        {
            pass(m_dice.Range(0.5f, 1.5f));
            if (isBareFarm())
                return true;

            // A race is over by itself, some things only by Escape, and some after a yes or what a lesson asks for.
            string? next = i % 4 == 3 ? null : Array.Find(s_wayHome, name => (i % 20 < 15 || name != "Cancel") && m_game.host.CanTouch(name));
            // Every tenth try presses any button, and every fourth only a key. Try 3 gives Escape
            // even in a race, as 3 % 12 is 3, while try 7 gives Space there. In tries 15 to 19 of
            // each twenty, Cancel is passed over, so that a question can also be answered with
            // yes.
            if (i % 10 == 9 && findButtons() is { Length: > 0 } all)
                press(all[m_dice.Range(0, all.Length)], "anything");
            else if (next is null)
                press(isRacing() && i % 12 != 3 ? Key.Space : Key.Escape);
            else
                press(Array.Find(findButtons(), button => button.Owner.Name == next), next);
        }

        return false;
    }

    public void Dispose()
    {
        m_game.Dispose();
        m_payments.Dispose();
        m_errors.Dispose();
    }

    /// <summary>
    /// Matches every path, so only chance and what was pressed lately decide.
    /// </summary>
    [GeneratedRegex("")]
    private static partial Regex Anything();

    /// <summary>
    /// The parts may stand anywhere in the path, below the screen's safe area. "MsgBox.*Ok" likes
    /// the Ok of a message box only.
    /// </summary>
    [GeneratedRegex("Tabs/Training|Tabs/HorseHouse|UITrain|Status|Care|Feed|Rent|Bubble|Cure|TimeReduce|UIPlayWith|UICall|FarmMenu|UIPartTimeJob|UISelectHorse|MsgBox.*Ok|Expand|Build")]
    private static partial Regex CareAndTraining();

    [GeneratedRegex("Tabs/HorseHouse|Mating|UIStud|UIGrowth|Foal|Empty|Build|Growth|Status|MateChance|TimeReduce|Sell|Rent|Horse/Buy|MsgBox.*Ok|UIHorseCreate|UIHorseNaming|Expand")]
    private static partial Regex Breeding();

    [GeneratedRegex("Shop|Buy|Price|Chest|Box|Open|Free|Upgrade|Expand|Ok|UIMission|UIQuest|SeasonPass|Crown|Gift|Present|Income|Offer|Collect|Purchase")]
    private static partial Regex ShopsAndChests();

    /// <summary>
    /// "Enter.$" wants exactly one more character after Enter at the end of the path.
    /// </summary>
    [GeneratedRegex("MainBottom|Race/En|Start/Go|Steps|Manual|Auto|UIRaceResult|UIRaceNormal|UIRaceSpin|UIRoulette|Enter.$|UICountryWon|UIRaceSponsor|UILeague|Feed|Skip|MsgBox.*Ok|Cure|Status|Countries|UIExhaust")]
    private static partial Regex Races();

    /// <summary>False when there was nothing to press.</summary>
    private bool act()
    {
        // Of 200 rolls, 0 to 2 are rare events, 3 and 4 a long absence, 5 to 13 a short one, 14 to
        // 19 Escape, 20 to 22 Enter and 23 to 32 scrolling. The order of the cases matters, as
        // each "<" relies on those before it. The other 167 rolls, and 23 to 32 when no list can
        // be scrolled, go on below.
        switch (m_dice.Range(0, 200))
        {
            case 0:
                restart("quits", m_dice.Range(0f, 20f));
                return true;
            case 1:
                restart("is cut off", m_dice.Range(0f, 1f));
                return true;
            case 2:
                m_store.FailsToWrite = !m_store.FailsToWrite;
                m_story.Add(m_store.FailsToWrite ? "has a full disk" : "has room on the disk again");
                return true;
            case < 5:
                leaveOpen(m_dice.Range(1f, 20f), isMinimised: m_dice.Value < 0.5f);
                return true;
            case < 14:
                leaveOpen(m_dice.Range(0.01f, 1f), isMinimised: m_dice.Value < 0.5f);
                return true;
            case < 20:
                press(Key.Escape);
                // The key is pressed in any case, but counts as a deed only when there are
                // buttons. Otherwise it would reset the wait, and a screen that is stuck would go
                // unnoticed.
                return findButtons().Length > 0;
            case < 23:
                press(Key.Enter);
                return findButtons().Length > 0;
            case < 33 when findLists() is { Length: > 0 } lists:
                scroll(lists[m_dice.Range(0, lists.Length)]);
                return true;
        }

        // One time in five he leaves the tool alone and looks for a button, so that a job can also
        // be broken off.
        if (WorldScene.instance<IJobPlace>()?.tool is not null && m_dice.Value < 0.8f)
        {
            work(m_dice.Range(0.2f, 4f));
            return true;
        }

        // With a window open, and one time in twenty without, he looks for buttons even during a
        // race.
        if (isRacing() && UIHelper.instance.windowHelper.getCurrentName() is null && m_dice.Value < 0.95f)
        {
            for (int i = 0; i < 4; i++)
                m_game.host.Key(s_reins[m_dice.Range(0, s_reins.Length)]);
            return true;
        }

        // The button with the lowest score is pressed: its presses among the last 60, plus up to 3
        // by chance, less 4 if he likes it. A liked one that is fresh scores -4 to -1 and beats
        // any other at 0 to 3; after three presses it scores -1 to 2, and others get their turn.
        Button[] buttons = findButtons();
        if (buttons.Length == 0)
            return false;

        // What he likes, and else what he has not pressed lately.
        Button button = buttons.MinBy(each => m_pressed.TakeLast(60).Count(done => done == each.Owner.Path) + m_dice.Range(0f, 3f)
            - (m_habit.IsMatch(Screen().Replace(each.Owner.Path, "")) ? 4f : 0f))!;
        press(button, button.Owner.Path);
        switch (m_dice.Range(0, 12))
        {
            // The first press may have destroyed or covered the button, so it is looked at again
            // before the second.
            case 0 when button.Owner.IsAlive() && TouchFinder.IsInReach(button.Owner):
                press(button, "at once again");
                break;
            case 1:
                // Waits 0 to 29 frames, so that the key can fall into the middle of an opening or
                // a load.
                for (int frames = m_dice.Range(0, 30); frames > 0; frames--)
                    m_game.host.Frame();
                press(m_dice.Value < 0.7f ? Key.Escape : Key.Enter);
                break;
        }

        return true;
    }

    /// <summary>
    /// Only what a finger could reach now: a button that is switched off or covered does not count.
    /// </summary>
    private Button[] findButtons() =>
        [.. m_game.host.World.FindComponents<Button>().Where(static button => button.Interactable && TouchFinder.IsInReach(button.Owner))];

    /// <summary>Lists with more in them than can be seen.</summary>
    private ScrollRect[] findLists() => [.. m_game.host.World.FindComponents<ScrollRect>()
        .Where(static list => list.Owner.ActiveInHierarchy && ((list.Vertical && list.Hidden.Y > 5f) || (list.Horizontal && list.Hidden.X > 5f)) && TouchFinder.IsInReach(list.View.Owner))];

    private void scroll(ScrollRect list)
    {
        m_story.Add($"scrolls {Screen().Replace(list.Owner.Path, "")}");
        // The wheel turns whatever lies under the pointer, so the pointer goes there first.
        InputState.Current.MoveTo(TouchFinder.PointOn(list.View.Owner));
        InputState.Current.Scroll(new(0f, m_dice.Range(-12f, 6f)));
        m_game.host.Run(0.4f);
    }

    /// <summary>Goes on with the farm work that he has begun.</summary>
    private void work(float seconds)
    {
        m_story.Add("works");
        for (float time = 0f; time < seconds; time += HeadlessHost.FrameSeconds)
            WorkingHand.move(m_game.host, stroke: 0.3f, time);
        // Lets go of the pointer and runs one more frame in which the game can notice it;
        // otherwise the next press would begin with the pointer still held.
        InputState.Current.Release();
        m_game.host.Frame();
    }

    /// <summary>
    /// The button may be null when findsHome sees a name that can be touched but belongs to no
    /// reachable button. That is told in the story, and nothing is clicked.
    /// </summary>
    private void press(Button? button, string told)
    {
        m_story.Add(Screen().Replace(told, ""));
        if (button is null)
            return;

        m_pressed.Add(button.Owner.Path);
        m_game.host.Click(button.Owner);
    }

    private void press(Key key)
    {
        m_story.Add($"{key}");
        m_game.host.Key(key);
    }

    private void leaveOpen(float hours, bool isMinimised)
    {
        m_story.Add($"{(isMinimised ? "minimises" : "leaves open")} for {hours:0.00} hours");
        if (isMinimised)
            m_game.host.World.Pause(true);
        // The clock leaps over the hours at once, while the world lives through only the second
        // that follows, paused if minimised.
        m_game.clock.Advance(TimeSpan.FromHours(hours));
        pass(1f);
        if (isMinimised)
            m_game.host.World.Pause(false);
    }

    private void restart(string how, float hours)
    {
        m_story.Add($"{how}, and comes back after {hours:0.0} hours");
        // Only an orderly quit from the farm, with a disk that can be written, promises that
        // everything is found again. It is counted here because the server's data must be read
        // before the game ends.
        m_left = how == "quits" && !m_store.FailsToWrite && m_game.scenes.Contains("Farm_UI") ? count() : null;
        // Taken from the old game's clock before it goes, so time never runs backwards between two
        // games.
        m_now = m_game.clock.Now.AddHours(hours);
        if (how == "quits")
            m_game.quit();
        else
            m_game.Dispose();
        m_store = m_store.Reopen();
        m_game = new StartedGame(m_store, now: m_now);
        // The seconds belong to the game that has ended; a fault that is still there starts again
        // from 0.
        m_openBooks.Clear();
    }

    private static (long Gold, long Gems, int Horses) count()
    {
        ItemDB items = LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item));
        return (items.findCurrency(eCurrency.Gold)?.count ?? 0, items.findCurrency(eCurrency.Gem)?.count ?? 0, LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).horseCount);
    }

    private void pass(float seconds)
    {
        // A press may have ended the game from within; then a new one has to start before any time
        // can pass.
        if (m_game.host.World.HasQuit)
            restart("quits", m_dice.Range(0f, 1f));
        // Called each time, because a restart may just have silenced the trace on which
        // HeardPayments depends.
        HeardPayments.listen();
        // The clock and the frames are moved separately, so both get the same seconds.
        m_game.clock.Advance(seconds);
        m_game.host.Run(seconds);
    }

    /// <summary>
    /// Has to be read to its end, as step does: on the way it forgets what he had when he quit and
    /// keeps the times in m_openBooks up to date.
    /// </summary>
    private IEnumerable<string> findFaults(float seconds)
    {
        if (m_waited > Patience)
            yield return "nothing can be pressed any more";
        if (isBareFarm() && !m_game.host.CanTouch("Race"))
            yield return "the farm has lost its lower bar";
        if (m_game.host.World.FindComponents<Label>().FirstOrDefault(static label => Refusal().IsMatch(label.Text ?? "")) is { } refusal)
            yield return $"the player reads '{refusal.Text}'";
        // Neither list is ever emptied, so an error comes up again in each later step. Errors that
        // only tell of too little money are left out.
        foreach (string error in m_errors.texts.Concat(m_payments.faults).Where(static error => !Shortage().IsMatch(error)))
            yield return error;
        // Before there is a server nothing can be counted, and m_left waits for a later step.
        if (LocalServer.isNullInstance())
            yield break;

        // Only a loss is a fault; more than before is fine, as a new start may bring gifts or
        // income.
        if (m_left is { } left && count() is var found && (found.Gold < left.Gold || found.Gems < left.Gems || found.Horses < left.Horses))
            yield return $"he quit with {left} and comes back to {found}";
        m_left = null;

        string[] open = [.. new FarmBooks(LocalServer.instance).findFaults(), .. FarmSight.findFaults(m_game.host.World, isBareFarm())];
        // A fault that has gone is forgotten, so it starts from 0 if it returns. The keys are
        // copied first because the loop removes from the same dictionary.
        foreach (string settled in m_openBooks.Keys.Except(open).ToArray())
            m_openBooks.Remove(settled);
        foreach (string fault in open)
        {
            m_openBooks[fault] = m_openBooks.GetValueOrDefault(fault) + seconds;
            // In steps of 2 seconds a lasting fault stands at 20 after the tenth, which is not yet
            // more than Bookkeeping, and is reported from the eleventh on.
            if (m_openBooks[fault] > Bookkeeping)
                yield return fault;
        }
    }

    private bool isRacing() => m_game.scenes.Any(static scene => scene.StartsWith("Race_", StringComparison.Ordinal));

    /// <summary>No window, menu, lesson or wait lies over it.</summary>
    private bool isBareFarm() => !UIHelper.isNullInstance()
        && UIHelper.instance.windowHelper.getCurrentWindow() is UIFarmMainMiddle && m_game.host.CanTouch("Menu") && !m_game.host.CanTouch("Options");

    /// <summary>A farm where every screen is open.</summary>
    private void prosper()
    {
        m_game.enterFarm();
        GameServer server = GameServer.getInstance();
        // Level and money are written straight into the databases, past all rules. The restart
        // below then saves them and lets every screen begin with them.
        server.getDB<UserDB>(nameof(eDB.User)).userLevel.level = 40;
        ItemDB items = server.getDB<ItemDB>(nameof(eDB.Item));
        (items.findCurrency(eCurrency.Gold)!.count, items.findCurrency(eCurrency.Gem)!.count) = (500_000, 5_000);
        restart("quits", 0f);
    }

    /// <summary>
    /// Greedy, so it cuts up to the last safe area in the path. Habits and the story then see only
    /// what lies inside the screen, not the scene above it.
    /// </summary>
    [GeneratedRegex("^.*Canvas/SafeArea[A-Za-z]*/")]
    private static partial Regex Screen();

    /// <summary>Who has too little gold or gems is asked to buy some.</summary>
    [GeneratedRegex(@"^Error: protocol error : id \w+, code [34]$")]
    private static partial Regex Shortage();

    /// <summary>
    /// The whole label must be this: "Error 12" is a refusal, while a longer sentence with the same
    /// words is not.
    /// </summary>
    [GeneratedRegex(@"^Error \d+$")]
    private static partial Regex Refusal();
}
