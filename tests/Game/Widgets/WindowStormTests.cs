/*
 * Throws 250 random actions at the windows for each of four seeds, then closes what is left and
 * checks that nothing stays open, stopped or blocked. act chooses the action, open and click
 * choose their targets, and the steps are noted in m_done so that a failure can tell the last 20.
 * All choices draw from one RandomSource, so adding, removing or reordering a draw changes
 * everything that follows it for a seed.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Input;
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A player who clicks and presses Escape faster than windows can move.</summary>
public class WindowStormTests : InterfaceFixture
{
    private const int Steps = 250;

    private static readonly eResource[] s_windows = [eResource.UIShopWindow, eResource.UIQuestWindow, eResource.UILoginRewardWindow, eResource.UIOptionWindow];

    private readonly List<string> m_done = [];

    [TestCase(1)]
    [TestCase(2)]
    [TestCase(3)]
    [TestCase(4)]
    public void whateverThePlayerDoesNothingStaysLocked(int seed)
    {
        var random = new RandomSource(seed);
        // The test cases can share one instance of this class, so the steps of the previous seed
        // have to go.
        m_done.Clear();
        for (int i = 0; i < Steps; i++)
        {
            act(random);
            // The upper bound is exclusive: 0 to 13 frames pass, often fewer than a motion needs,
            // so actions land in the middle of it.
            for (int frames = random.Range(0, 14); frames > 0; frames--)
                Host.Frame();
        }

        string story = string.Join(", ", m_done.TakeLast(20));
        // The wait comes before each press so that the previous motion is over and the Escape
        // counts. The limit of 60 turns a window that cannot be closed into a failed check instead
        // of an endless loop.
        for (int i = 0; i < 60 && Ui.windowCount > 0; i++)
        {
            Host.Run(0.6f);
            Host.Key(Key.Escape);
        }

        Assert.That(Ui.windowCount, Is.Zero, story);
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f), story);
        Assert.That(AndroidBackButton.instance.isBlock, Is.False, story);
    }

    private void act(RandomSource random)
    {
        // Draws 0 to 8. When the guard on 4 fails, which is nine times in ten, it joins 7 and 8 in
        // the default and becomes a click.
        switch (random.Range(0, 9))
        {
            case 0 or 1:
                open(random, isQueue: false);
                break;
            case 2:
                open(random, isQueue: true);
                break;
            case 3:
                m_done.Add("box");
                // The callback draws from random only when Ok is pressed, possibly many steps
                // later. If no box opens, the pause value is not drawn at all.
                Ui.openOkCancelMsgBox("Sure?", "", eResource.UIMsgBox, () => open(random, isQueue: false), null)?.setPause(random.Value < 0.5f);
                break;
            case 4 when random.Value < 0.1f:
                m_done.Add("close all");
                Ui.closeAllWindow();
                break;
            case 5 or 6:
                m_done.Add("Escape");
                Host.Key(Key.Escape);
                break;
            default:
                click(random);
                break;
        }
    }

    private void open(RandomSource random, bool isQueue)
    {
        eResource window = s_windows[random.Range(0, s_windows.Length)];
        m_done.Add($"{(isQueue ? "queue" : "open")} {window}");
        Ui.openWindow<SampleWindow>(new UIGameWindowData
        {
            name = window.ToString(),
            resPath = SampleWindow.Path,
            resourceId = window,
            isQueue = isQueue,
            isInactiveCurrent = random.Value < 0.5f,
            addPosition = random.Value < 0.1f ? UIWindowData.eAddPosition.Last : UIWindowData.eAddPosition.First,
        });
    }

    /// <summary>At a button that is there, or what lies over it.</summary>
    private void click(RandomSource random)
    {
        // Collected anew for each click, because windows and their buttons come and go between
        // steps.
        Button[] buttons = [.. Host.World.FindComponents<Button>()];
        if (buttons.Length == 0)
            return;

        Button button = buttons[random.Range(0, buttons.Length)];
        m_done.Add($"click {button.Owner.Path}");
        Host.ClickAt(CanvasRoot.WorldToScreen(button.Transform.Position));
    }
}
