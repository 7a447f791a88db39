/*
 * Plays interface animations on a headless canvas and checks where they end and whom they tell.
 * The first tests drive chains made with Animate, the later ones a StateAnimator whose motion
 * number picks a clip. Time passes only through Host.Run and Host.Frame, so an assertion sees the
 * state after a known number of seconds. The callbacks count or write to a list, which shows both
 * a missing report and a doubled one.
 */
using System.Numerics;
using Engine.Animation;
using Engine.Canvas;
using Engine.Objects;
using Fernhoof.Tests.Engine.Canvas;

namespace Fernhoof.Tests.Engine.Animation;

public class InterfaceAnimationTests : CanvasFixture
{
    [Test]
    public void StepsRunTogetherUntilThenWhileTheGameStandsStill()
    {
        bool ended = false;
        var card = Show(Area("Card", RectTransform.At(Anchor.Center, 0f, 0f, 10f, 10f)));
        // The clock of the game stands still from here on, yet the steps must go on.
        Host.World.Time.Scale = 0f;
        // Moving and fading start together, and Then waits for the longer of them, one second.
        // Scaling therefore runs from second 1 to 2: at 0.5 it is still untouched, and after 2.1
        // seconds everything is over.
        card.Animate().MoveTo(new Vector2(100f, 0f), 0.5f, Ease.Linear).FadeTo(0f, 1f).Then().ScaleTo(2f, 1f).Finally(() => ended = true);

        Host.Run(0.5f);
        Assert.That(card.Rect().AnchoredPosition.X, Is.EqualTo(100f).Within(4f));
        // The test adds no CanvasGroup to the card, so fading has to bring its own. Half of the
        // one second has passed, hence 0.5.
        Assert.That(card.GetComponent<CanvasGroup>()!.Alpha, Is.EqualTo(0.5f).Within(0.05f));
        Assert.That(card.Transform.LocalScale.X, Is.EqualTo(1f));
        Host.Run(1.6f);
        Assert.That(card.Transform.LocalScale.X, Is.EqualTo(2f));
        Assert.That(ended, Is.True);
    }

    [Test]
    public void FinallyRunsHoweverTheAnimationEnds()
    {
        int ends = 0;
        var stopped = Show(Area("Stopped", new RectTransform()));
        var hidden = Show(Area("Hidden", new RectTransform()));
        var destroyed = Show(Area("Destroyed", new RectTransform()));
        // Each animation would take five seconds or more, but the test runs for little more than a
        // tenth of one. The three ends can therefore only come from stopping, hiding and
        // destroying.
        var tween = stopped.Animate().ScaleTo(2f, 5f).Finally(() => ends++);
        hidden.Animate().ScaleTo(2f, 5f).Then().FadeTo(0.5f, 5f).Finally(() => ends++);
        destroyed.Animate().ScaleTo(2f, 5f).Finally(() => ends++);
        Host.Frame();

        tween.Stop();
        hidden.SetActive(false);
        destroyed.Destroy();
        Host.Run(0.1f);
        Assert.That(ends, Is.EqualTo(3));
        Assert.That(hidden.Transform.LocalScale.X, Is.EqualTo(2f), "a hidden object is not left half way");
        // The fade stood behind Then and had not begun when the object was hidden. Hiding carries
        // out the steps still to come, too, and not just the running one.
        Assert.That(hidden.GetComponent<CanvasGroup>()!.Alpha, Is.EqualTo(0.5f));
    }

    [Test]
    public void TheNewerAnimationOfTheSameThingWins()
    {
        var button = Show(Area("Button", new RectTransform()));
        button.Animate().ScaleTo(3f, 1f);
        Host.Run(0.2f);
        button.Animate().ScaleTo(1f, 0.2f);
        // Long enough for both animations. If the older one still ran, it would go on after the
        // newer had ended and leave the scale at 3.
        Host.Run(1.5f);
        Assert.That(button.Transform.LocalScale.X, Is.EqualTo(1f));
    }

    [Test]
    public void MotionOpensAndClosesAndReportsBothEnds()
    {
        var log = new List<string>();
        var (window, animator) = ShowWindow(log);
        Host.World.Time.Scale = 0f;

        animator.SetInteger("motion", 1);
        Host.Run(0.6f);
        Assert.That(log, Is.EqualTo(new[] { "opened" }));
        Assert.That((animator.State, window.Transform.LocalScale.X), Is.EqualTo(("Idle", 1f)));

        animator.SetInteger("motion", 2);
        Host.Frame();
        // The same number is set again one frame into closing. This must not lead to a second
        // 'closed'.
        animator.SetInteger("motion", 2);
        Host.Run(0.6f);
        Assert.That(log, Is.EqualTo(new[] { "opened", "closed" }));
    }

    [Test]
    public void AWindowHiddenWhileItOpensStillReportsThatItIsOpen()
    {
        var log = new List<string>();
        var (window, animator) = ShowWindow(log);
        animator.SetInteger("motion", 1);
        // Opening takes 0.5 seconds, so at 0.1 the window is hidden in the middle of it. Whoever
        // waits for the report must still get it, and just once.
        Host.Run(0.1f);
        window.SetActive(false);
        Host.Run(0.1f);
        Assert.That(log, Is.EqualTo(new[] { "opened" }));
    }

    /// <summary>
    /// Builds a window whose motion 1 plays Open and motion 2 plays Close, each half a second long,
    /// and which rests in Idle. The ends of both clips write to the list of the caller. The window
    /// has to exist before its animator because the clips scale that very object.
    /// </summary>
    private (SceneObject Window, StateAnimator Animator) ShowWindow(List<string> log)
    {
        var window = new SceneObject("Window", new RectTransform());
        var animator = window.Add(new StateAnimator
        {
            DefaultState = "Idle",
            Motions = { [1] = "Open", [2] = "Close" },
            States =
            {
                ["Idle"] = new Clip(1f) { Loops = true },
                ["Open"] = new Clip(0.5f).Scale(window, 0.5f, 1f).AtEnd(() => log.Add("opened")),
                ["Close"] = new Clip(0.5f).Scale(window, 1f, 0.5f).AtEnd(() => log.Add("closed")),
            },
        });
        return (Show(window), animator);
    }
}
