/*
 * Leads a player through lessons and checks what is lit, what can be touched and which step the
 * manager has reached. TutorialStep.on ties a step to a button, while TutorialStep.create puts a
 * guide's page on a screen; both take effect only as the host runs. begin() makes a new manager
 * for each test, and the inherited fixture supplies the host and the screen. A box named Neighbour
 * shows whether the rest of the screen is blocked, because it can be touched only while no step
 * covers it.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Input;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>Lessons are led step by step, and never hold a player who went another way.</summary>
public class TutorialTests : HorseFixture
{
    /// <summary>
    /// Looked up on each use, so it is the manager that begin() has just created.
    /// </summary>
    private static UITutorialManager Manager => UITutorialManager.instance;

    /// <summary>
    /// Starts with Farm as the status. Tests of the farm lesson itself have to set it back to None
    /// first.
    /// </summary>
    [SetUp]
    public void begin() => UITutorialManager.create(eTutorialType.Farm);

    [Test]
    public void aButtonIsLiftedUntilItIsPressedAndGoesBackToItsPlace()
    {
        int pressed = 0;
        // Written with its namespace because plain Ui means the fixture's screen in this class.
        Button button = Fernhoof.Widgets.Ui.button("Lesson", RectTransform.TopBar(80f, 100f, 300f, 200f), "", () => pressed++);
        SceneObject place = Ui.mainSafeArea!;
        button.Owner.SetParent(place, keepWorld: false);
        Fernhoof.Widgets.Ui.box("Neighbour", RectTransform.Fill(0f, 400f), Theme.Card).Owner.SetParent(place, keepWorld: false);
        (int index, float[] seen) = (button.Owner.SiblingIndex, corners(button));
        // Without a delay the step lights within the 0.2 seconds below.
        TutorialStep.on(button, eTutorialType.Mating, (int)eTutorialId.StartMatingHouse, UITutorialManager.eAnchor.LB, activeDelay: 0f);
        Host.Run(0.2f);

        // While it is lit, the button hangs under another parent. Its corners are therefore
        // compared in world coordinates, which must not change with the parent.
        Assert.That(button.Owner.Parent, Is.Not.SameAs(place));
        Assert.That(corners(button), Is.EqualTo(seen).Within(1e-3f), "it must be seen where it was");
        Assert.That(Host.CanTouch("Neighbour"), Is.False);

        // One press does two things: it runs the button's own action and moves the lesson on.
        Host.Click("Lesson");
        Host.Run(0.2f);
        Assert.That(pressed, Is.EqualTo(1));
        // The position among its siblings must come back too, not just the parent, as it decides
        // the order in which the place holds its children.
        Assert.That((button.Owner.Parent, button.Owner.SiblingIndex), Is.EqualTo((place, index)));
        Assert.That(corners(button), Is.EqualTo(seen).Within(1e-3f));
        Assert.That(Host.CanTouch("Neighbour"), Is.True);
        Assert.That(Manager.isRunning(), Is.False, "the next step's window is not open: the back key must work");
        Assert.That(Manager.curId, Is.EqualTo(eTutorialId.EndMatingHouse));

        // Whoever turned back comes this way again.
        Host.Click("Lesson");
        Host.Run(0.2f);
        // The button works as before on the second press, but its step is over: the id stays where
        // the first press left it.
        Assert.That((pressed, Manager.curId), Is.EqualTo((2, eTutorialId.EndMatingHouse)));
    }

    /// <summary>Nothing else could be touched: of a horse whose talent is yet to ripen, for example.</summary>
    [Test]
    public void aButtonThatCantBePressedIsNotLit()
    {
        SceneObject place = Ui.mainSafeArea!;
        Fernhoof.Widgets.Ui.box("Neighbour", RectTransform.Fill(0f, 400f), Theme.Card).Owner.SetParent(place, keepWorld: false);
        // The button gets its step before it has a place on the screen and before it is disabled.
        // The step therefore can't judge at that moment, but has to look at the button while time
        // runs.
        Button button = Fernhoof.Widgets.Ui.button("Lesson", new RectTransform { SizeDelta = new(200f, 80f) }, "", static () => { });
        TutorialStep.on(button, eTutorialType.Mating, (int)eTutorialId.StartMatingHouse, UITutorialManager.eAnchor.LB, activeDelay: 0f);
        button.Owner.SetParent(place, keepWorld: false);
        // Decided only once the button is there.
        Fernhoof.Widgets.Ui.setEnabled(button, false);
        Host.Run(0.5f);
        Assert.That(Host.CanTouch("Neighbour"), Is.True);

        // The waiting step must light by itself once the button can be pressed; nobody attaches it
        // again.
        Fernhoof.Widgets.Ui.setEnabled(button, true);
        Host.Run(0.2f);
        Assert.That(Host.CanTouch("Neighbour"), Is.False);
        Assert.That(Host.CanTouch("Lesson"), Is.True);
    }

    [Test]
    public void aScreenThatClosesTakesItsStepAlong()
    {
        SceneObject window = Fernhoof.Widgets.Ui.group("Window", RectTransform.Fill());
        window.SetParent(Ui.mainSafeArea!, keepWorld: false);
        // Pressing the button destroys the window that holds it, so the step has no place to which
        // the button could go back.
        Button button = Fernhoof.Widgets.Ui.button("Lesson", new RectTransform { SizeDelta = new(200f, 80f) }, "", window.Destroy);
        TutorialStep.on(button, eTutorialType.Mating, (int)eTutorialId.StartMatingHouse, UITutorialManager.eAnchor.LB, activeDelay: 0f);
        button.Owner.SetParent(window, keepWorld: false);
        Host.Run(0.2f);

        Host.Click("Lesson");
        Host.Run(0.2f);
        Assert.That(button.IsAlive(), Is.False);
        // The manager must let go even though its button is gone, or it would count as running
        // with nothing left to press.
        Assert.That(Manager.isRunning(), Is.False);
    }

    [Test]
    public void theLastStepEndsTheLessonForGood()
    {
        SceneObject place = Ui.mainSafeArea!;
        TutorialStep.create<UITutorial>(place, eTutorialType.HorseHouse, eTutorialId.StartHorseHouse, static _ => { });
        Host.Run(0.5f);
        // The lesson counts as complete while its last page is still shown, before NextStep is
        // pressed.
        Assert.That(Manager.isComplete(eTutorialType.HorseHouse), Is.True);
        Host.Click("NextStep");
        Host.Run(0.2f);
        Assert.That(Host.CanTouch("NextStep"), Is.False);
        // A finished lesson creates no step: the caller gets null and has to expect it.
        Assert.That(TutorialStep.create<UITutorial>(place, eTutorialType.HorseHouse, eTutorialId.StartHorseHouse, static _ => { }), Is.Null);
        // The login answer carries the status, so the lesson is finished on the server too and not
        // only in this manager.
        Assert.That(GameServer.getInstance().request<S2C_Login>(new C2S_Login()).tutorialStatus, Is.EqualTo(eTutorialType.HorseHouse));

        // A copy from before it is loaded.
        place.FindDescendant($"UITutorial{eTutorialId.StartHorseHouse}")!.Destroy();
        // Going back to Farm makes the stable's lesson undone again, so the same call that gave
        // null before now shows its page.
        Manager.startAgain(eTutorialType.Farm);
        TutorialStep.create<UITutorial>(place, eTutorialType.HorseHouse, eTutorialId.StartHorseHouse, static _ => { });
        Host.Run(0.5f);
        Assert.That(Host.CanTouch("NextStep"), Is.True);
    }

    /// <summary>Who let the jockey ride his first race sees the stable next, and is not welcomed to the farm again.</summary>
    [Test]
    public void aLessonGoesOnWhereAnotherInterruptedIt()
    {
        // Clears the Farm status from begin(), so that the farm lesson can begin at all.
        Manager.tutorialStatus = eTutorialType.None;
        Manager.checkBegin(eTutorialType.Farm);
        // Puts the player in the middle of the farm lesson, before the stable's lesson cuts in and
        // is finished.
        Manager.setCurrentId(eTutorialId.Tutorial_114);
        TutorialStep.create<UITutorial>(Ui.mainSafeArea!, eTutorialType.HorseHouse, eTutorialId.StartHorseHouse, static _ => { });
        Host.Run(0.5f);
        Host.Click("NextStep");
        Host.Run(0.2f);

        // Beginning the farm lesson again must return to step 114, not to its start.
        Manager.checkBegin(eTutorialType.Farm);
        Assert.That(Manager.curId, Is.EqualTo(eTutorialId.Tutorial_114));

        // Another farm is loaded.
        Manager.checkBegin(eTutorialType.Mating);
        // Starting over from None must also drop the remembered step: the farm lesson begins at
        // 101 and no longer at 114.
        Manager.startAgain(eTutorialType.None);
        Manager.checkBegin(eTutorialType.Farm);
        Assert.That((int)Manager.curId, Is.EqualTo(101));
    }

    /// <summary>A birth, for example, is seen first.</summary>
    [Test]
    public void aLessonWaitsWhileAnotherWindowLiesOverItsOwn()
    {
        UIWindow window = GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIStudWindowData { resourceId = eResource.UIStudWindow })!;
        TutorialStep.create<UITutorial>(window.Owner, eTutorialType.HorseHouse, eTutorialId.StartHorseHouse, static _ => { });
        // Opened before any time runs, so the box already lies over the stud window when the step
        // would first show.
        UIMsgBox box = GameUIHelper.getInstance().openCenterMsgBox("", "", eResource.UIMsgBoxCommon, null)!;
        Host.Run(1f);
        Assert.That(Host.CanTouch("NextStep"), Is.False);

        // The step was only held back, not lost: it shows once its own window is on top again.
        box.onClose();
        Host.Run(1f);
        Assert.That(Host.CanTouch("NextStep"), Is.True);
    }

    [Test]
    public void escapeAsksBeforeALessonIsLeft()
    {
        // The callback sets up the step before it shows; isPause makes it stop the game's time.
        TutorialStep.create<UITutorial>(Ui.mainSafeArea!, eTutorialType.Mating, eTutorialId.StartMatingHouse, static step => step.isPause = true);
        Host.Run(0.5f);
        // Plays through a minimised game. Resuming the world must not restart the time that the
        // step has stopped.
        Host.World.Pause(true);
        Host.World.Pause(false);
        Host.Run(0.5f);
        Assert.That(Host.World.Time.Scale, Is.Zero, "nothing may go on while the guide speaks, also when the game was minimised");

        Host.Key(Key.Escape);
        Host.Run(0.5f);
        // Escape only asks. The answer Ok leaves the lesson, which sets time going again and
        // counts the lesson as complete.
        Host.Click("Ok");
        Host.Run(0.5f);
        Assert.That(Host.World.Time.Scale, Is.EqualTo(1f));
        Assert.That(Manager.isComplete(eTutorialType.Mating), Is.True);
        Assert.That(Host.CanTouch("NextStep"), Is.False);
    }

    /// <summary>
    /// Reading the help is itself the step RaceHelpWindow, so closing it leads on to 111. At step
    /// 114 the same reading must change nothing.
    /// </summary>
    [TestCase(eTutorialId.RaceHelpWindow, 111)]
    [TestCase(eTutorialId.Tutorial_114, 114)]
    public void readingTheHelpLeadsOnOnlyWhenThatIsTheStep(eTutorialId step, int next)
    {
        Manager.tutorialStatus = eTutorialType.None;
        Manager.checkBegin(eTutorialType.Farm);
        Manager.setCurrentId(step);
        // Opens the help as its button would, without a button on the screen.
        new UIHelpButton { m_page = UIHelpWindow.ePage.Track }.openHelpWindow();
        Host.Run(0.8f);
        Host.Click("Next");
        Host.Run(0.4f);
        Host.Click("Close");
        Host.Run(0.6f);

        Assert.That((int)Manager.curId, Is.EqualTo(next));
        // Neither the help nor a page of the lesson may be left open.
        Assert.That(Ui.windowCount, Is.Zero);
        Assert.That(Manager.isRunning(), Is.False);
    }

    /// <summary>
    /// Flattens the corners into one row of x and y values, so that NUnit can apply a tolerance to
    /// each number.
    /// </summary>
    private static float[] corners(Button button) => [.. button.Rect().GetWorldCorners().SelectMany(static corner => new[] { corner.X, corner.Y })];
}
