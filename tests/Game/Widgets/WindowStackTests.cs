/*
 * Drives the window stack with clicks, Escape, messages and pausing, and checks which windows are
 * seen and answer, and that time, the back button and the screen are free again afterwards. The
 * tests open SampleWindow under various resource names, let Host run until motions are over, and
 * judge the result with seen, assertAnswers and SampleWindow.Closed. That list is static, so it is
 * emptied before each test. The lengths of the waits matter, because an Escape pressed while a
 * window is still moving can be dropped.
 */
using Engine.Canvas;
using Engine.Input;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class WindowStackTests : InterfaceFixture
{
    [SetUp]
    public void forget() => SampleWindow.Closed.Clear();

    [Test]
    public void quickClicksAndEscapesCloseFromTheTopAndLockNothing()
    {
        SampleWindow a = open(eResource.UIQuestWindow)!;
        SampleWindow b = open(eResource.UIShopWindow)!;
        // Too short for the windows to finish opening, so the box arrives in the middle of their
        // motion.
        Host.Run(0.1f);
        UIMsgBox box = Ui.openOkCancelMsgBox("Sure?", "Really sure?", eResource.UIMsgBox, null, null)!;
        // The box now holds the time scale at 0 and has to give it back when it closes.
        box.setPause(true);
        Host.Run(0.5f);
        Assert.That(a.Owner.ActiveSelf, Is.False, "covered");
        Assert.That(b.Owner.ActiveSelf, "a box leaves what is below it");
        Assert.That(TimeHelper.timeScale, Is.Zero);

        Host.Click($"{box.Owner.Name}/Panel/Ok");
        Host.Run(0.6f);
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
        assertAnswers(b);

        Host.Key(Key.Escape);
        // No wait lies between the two presses, so this one falls into the closing motion of b and
        // is ignored. Otherwise a would be closed as well.
        Host.Key(Key.Escape);
        Host.Run(0.6f);
        Assert.That(SampleWindow.Closed, Is.EqualTo(new[] { b.Owner.Name }), "the second press came too soon");
        assertAnswers(a);

        Host.Key(Key.Escape);
        Host.Run(0.6f);
        Assert.That(SampleWindow.Closed, Is.EqualTo(new[] { b.Owner.Name, a.Owner.Name }));
        Assert.That(Ui.windowCount, Is.Zero);
        Assert.That(AndroidBackButton.instance.isBlock, Is.False);
    }

    [Test]
    public void onlyTheTopAndWhatItLeavesOpenIsSeen()
    {
        (eResource window, bool isSmall, string seen)[] steps =
        [
            (eResource.UIQuestWindow, false, "Quest"),
            (eResource.UIShopWindow, false, "Shop"),
            (eResource.UIOptionWindow, true, "Option Shop"),
        ];
        // Each state is checked at once and again after the motion, since what is covered must
        // vanish immediately and stay away. The small window does not deactivate the one below, so
        // Shop remains next to Option.
        foreach (var (window, isSmall, seen) in steps)
        {
            open(window, isSmall: isSmall);
            Assert.That(this.seen(), Is.EqualTo(seen), "at once");
            Host.Run(0.6f);
            Assert.That(this.seen(), Is.EqualTo(seen));
        }

        // The names are what remains after each Escape: Option leaves Shop, Shop uncovers Quest,
        // and Quest leaves nothing. After 0.05 seconds the old picture must still stand, because
        // the window below returns only when the motion ends.
        foreach (string below in new[] { "Shop", "Quest", "" })
        {
            string before = seen();
            Host.Key(Key.Escape);
            Host.Run(0.05f);
            Assert.That(seen(), Is.EqualTo(before), "a window leaves with a motion");
            Host.Run(0.6f);
            Assert.That(seen(), Is.EqualTo(below));
        }
    }

    /// <summary>It is one window, and comes back in each place where it lies.</summary>
    [Test]
    public void aWindowThatLiesTwiceOnTheStackClosesTwice()
    {
        SampleWindow quests = openAgain(eResource.UIQuestWindow);
        SampleWindow shop = openAgain(eResource.UIShopWindow);
        // This way of opening hands back the window that exists and puts it on top again, whereas
        // open returns null for a window that is already open.
        Assert.That(openAgain(eResource.UIQuestWindow), Is.SameAs(quests));

        // From the top the stack reads quests, shop, quests, so it takes three presses to empty
        // it.
        foreach (SampleWindow top in new[] { quests, shop, quests })
        {
            Assert.That(seen(), Is.EqualTo(name(top)));
            assertAnswers(top);
            Host.Key(Key.Escape);
            Host.Run(0.6f);
        }

        // Three closings leave two entries: the first time quests goes it still lies further down,
        // so it reports its closing only when its last place is gone.
        Assert.That(SampleWindow.Closed, Is.EqualTo(new[] { shop.Owner.Name, quests.Owner.Name }));
        Assert.That(Ui.windowCount, Is.Zero);

        SampleWindow openAgain(eResource resource)
        {
            SampleWindow window = Ui.openWindow<SampleWindow>(new UIWindowData { name = resource.ToString(), resPath = SampleWindow.Path })!;
            Host.Run(0.6f);
            return window;
        }
    }

    [Test]
    public void confirmingMayCloseTheWindowBelow()
    {
        SampleWindow below = open(eResource.UIShopWindow)!;
        Host.Run(0.5f);
        // The answer closes the window under the box while the box itself is closing, so two
        // motions overlap and both windows must still leave the stack.
        Ui.openOkCancelMsgBox("Sell?", "", () => Ui.closeWindowByAnimation(eResource.UIShopWindow));
        Host.Run(0.5f);

        Host.Click("Ok");
        Host.Run(1f);

        Assert.That(SampleWindow.Closed, Is.EqualTo(new[] { below.Owner.Name }));
        Assert.That(Ui.windowCount, Is.Zero);

        bool isKept = false;
        // Cancel must run only the second callback; the first would fail the test.
        Ui.openOkCancelMsgBox("Sell?", "", static () => Assert.Fail("sold"), () => isKept = true);
        Host.Run(0.5f);
        Host.Click("Cancel");
        Host.Run(0.5f);
        Assert.That(isKept);
    }

    [Test]
    public void aWindowOpensBeforeTheOneThatAskedForIt()
    {
        Host.World.Add(new SceneObject("Scenes") { Components = [new GameSceneHelper()] });
        UIWindow low = Ui.openGameWindow<UIWindow>(eResource.UIRestartWindow)!;
        Assert.That(low.Owner.Parent, Is.EqualTo(Ui.mainSafeArea));
        Ui.closeAllWindow();
        // Alone, the restart window went into mainSafeArea. With the help window open it has to go
        // into mainSafeAreaTop, or it would lie in the same area as the window that asked for it.
        Ui.openGameWindow<UIWindow>(new UIHelpWindowData { resourceId = eResource.UIHelpWindow, isInactiveCurrent = false });
        low = Ui.openGameWindow<UIWindow>(eResource.UIRestartWindow)!;
        Assert.That(low.Owner.Parent, Is.EqualTo(Ui.mainSafeAreaTop));
    }

    /// <summary>Whatever becomes of the part that covered the screen, the player can go on.</summary>
    [TestCase("hidden")]
    [TestCase("destroyed")]
    [TestCase("forgetful")]
    public void noCoverOutlivesWhoLaidIt(string end)
    {
        SampleWindow window = open(eResource.UIShopWindow)!;
        Host.Run(0.5f);
        GameMsgHelper.post(SetActiveSceneWaitMsg.lay(window));
        // The forgetful case lays only the waiting cover and then leaves the window open and
        // visible. Nothing takes that cover away, so it has to lift by itself within the 60
        // seconds run below.
        if (end != "forgetful")
            GameMsgHelper.post(SetActiveSceneBlockMsg.lay(window));
        Host.Run(1f);
        Assert.That(UIScene.instance()!.isBlocked);

        // Opening a full window deactivates the shop, which is how the owner of the covers gets
        // hidden here.
        if (end == "hidden")
            open(eResource.UIQuestWindow);
        else if (end == "destroyed")
            Ui.closeAllWindow();
        Host.Run(end == "forgetful" ? 60f : 0.5f);
        Assert.That(UIScene.instance()!.isBlocked, Is.False);
        Assert.That(AndroidBackButton.instance.isBlock, Is.False);
    }

    [Test]
    public void queuedWindowsAllHaveTheirTurnAlsoWhenEverythingWasClosed()
    {
        open(eResource.UILoginRewardWindow, isQueue: true);
        open(eResource.UIQuestWindow, isQueue: true);
        Host.Run(0.5f);
        Assert.That(Ui.isCurrentWindow(eResource.UILoginRewardWindow));
        // A queued window does not exist yet while an earlier one has its turn.
        Assert.That(Ui.isExistWindow(eResource.UIQuestWindow), Is.False);

        // Closing everything removes the open window but not the queue. Quest therefore comes
        // next, and Option, queued later, waits behind it.
        Ui.closeAllWindow();
        open(eResource.UIOptionWindow, isQueue: true);
        Host.Run(0.5f);
        Assert.That(Ui.isCurrentWindow(eResource.UIQuestWindow));

        Host.Key(Key.Escape);
        Host.Run(0.6f);
        Assert.That(Ui.isCurrentWindow(eResource.UIOptionWindow));
        Host.Key(Key.Escape);
        Host.Run(0.6f);
        Assert.That(Ui.windowCount, Is.Zero);
    }

    [Test]
    public void aWindowIsOpenOnceAndHearsMessagesUntilItCloses()
    {
        SampleWindow window = open(eResource.UIShopWindow)!;
        Assert.That(open(eResource.UIShopWindow), Is.Null);

        // Quest is not open, so this message reaches nobody, and the shop must not hear it either.
        // Close is still heard by the window it closes, while the Refresh sent after the motion is
        // not.
        Ui.sendMessageUI(eResource.UIQuestWindow, eMessageUI.Refresh);
        Ui.sendMessageUIAll(eMessageUI.Upgrade);
        Ui.sendMessageUI(eResource.UIShopWindow, eMessageUI.Close);
        Host.Run(0.5f);
        Ui.sendMessageUIAll(eMessageUI.Refresh);

        Assert.That(window.Heard, Is.EqualTo(new[] { eMessageUI.Upgrade, eMessageUI.Close }));
        Assert.That(open(eResource.UIShopWindow), Is.Not.Null);
    }

    [Test]
    public void aWindowPutBelowTheOthersComesWhenTheyAreClosed()
    {
        open(eResource.UIShopWindow);
        // Position Last puts the window under the shop instead of on top, so it gets its turn only
        // after the Escape.
        Ui.openWindow<SampleWindow>(new UIGameWindowData
        {
            name = nameof(eResource.UIQuestWindow),
            resPath = SampleWindow.Path,
            resourceId = eResource.UIQuestWindow,
            addPosition = UIWindowData.eAddPosition.Last,
        });
        Host.Run(0.6f);
        Host.Key(Key.Escape);
        Host.Run(0.6f);

        assertAnswers(Ui.getWindow<SampleWindow>(nameof(eResource.UIQuestWindow))!);
    }

    [Test]
    public void nothingStaysStoppedOrBlockedWhenWindowsAreTornDown()
    {
        open(eResource.UIShopWindow);
        Ui.openOkCancelMsgBox("", "", eResource.UIMsgBox, null, null)!.setPause(true);
        Host.Run(0.1f);
        // Everything is torn down 0.1 seconds into the opening motion, with time stopped by the
        // box. No closing motion runs that could release things later, so one frame has to be
        // enough.
        Ui.closeAllWindow();
        Host.Frame();

        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
        Assert.That(AndroidBackButton.instance.isBlock, Is.False);
        Assert.That(open(eResource.UIShopWindow), Is.Not.Null);
    }

    [Test]
    public void whoComesBackFromMinimisingGoesOnWithoutAClick()
    {
        Host.World.Pause(true);
        Host.Run(0.5f);
        Assert.That(Ui.windowCount, Is.EqualTo(1));
        Assert.That(TimeHelper.timeScale, Is.Zero);

        Host.World.Pause(false);
        Host.Run(0.5f);
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));

        // With this set, pausing the world opens no box at all.
        Ui.isNotShowPauseMsg = true;
        Host.World.Pause(true);
        Assert.That(Ui.windowCount, Is.Zero);
    }

    [Test]
    public void timeGoesOnUnderAWindowThatCoversThePauseBox()
    {
        Host.World.Pause(true);
        // open may return null for a queued window, in which case it is fetched by its name.
        SampleWindow gift = open(eResource.UIShopWindow, isQueue: true) ?? Ui.windowHelper.get<SampleWindow>(nameof(eResource.UIShopWindow))!;
        Host.Run(0.1f);
        // The pause box stops time only while it is on top. Covered by the gift it lets time run,
        // and once uncovered it stops time again until it is clicked.
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));

        gift.onClose();
        Host.Run(0.6f);
        Assert.That(TimeHelper.timeScale, Is.Zero);
        Host.Click("Center");
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
    }

    [Test]
    public void nobodyWhoIsBackFindsThePauseBoxUnderAnotherWindow()
    {
        Host.World.Pause(true);
        SampleWindow gift = open(eResource.UIShopWindow)!;
        Host.Run(0.1f);
        // Coming back removes the pause box although it is not the top window. The gift above must
        // keep working, and closing it must not uncover a leftover box.
        Host.World.Pause(false);
        Host.Run(0.5f);
        assertAnswers(gift);

        gift.onClose();
        Host.Run(0.6f);
        Assert.That((Ui.windowCount, TimeHelper.timeScale), Is.EqualTo((0, 1f)));
    }

    /// <summary>What opens by itself meanwhile waits below, and hides only what it lies over.</summary>
    [TestCase(eUIPos.Bottom, true)]
    [TestCase(eUIPos.Bottom, false)]
    [TestCase(eUIPos.MiddleTop, true, TestName = "A question among the windows is answered first")]
    public void aQuestionIsAnsweredFirst(eUIPos layer, bool byEscape)
    {
        SampleWindow today = open(eResource.UIQuestWindow)!;
        int answers = 0;
        // The data is filled in by hand because the test has to choose the layer of the box.
        UIMsgBox box = Ui.openMsgBoxWithData(new UIMsgBoxData
        {
            name = nameof(UIMsgBox),
            resPath = GameUIHelper.getPath(eResource.UIMsgBox),
            type = UIMsgBox.eType.OkCancel,
            posLayer = layer,
            isInactiveCurrent = false,
            isMsgBox = true,
            okCallback = () => answers++,
        })!;
        Host.Run(0.6f);
        // The gift opens later than the box, yet it must go below it: Quest gets hidden, Shop is
        // seen, and Ok can still be touched.
        SampleWindow gift = open(eResource.UIShopWindow, layer: eUIPos.MiddleTop)!;
        Host.Run(0.6f);
        Assert.That((seen(), Host.CanTouch("Ok")), Is.EqualTo(("Shop", true)));

        if (byEscape)
            Host.Key(Key.Escape);
        else
            Host.Click("Ok");
        // Clicks where Ok is while the box is already leaving. This must not count as another
        // answer, so answers ends at 0 after Escape and at 1 after the click.
        Host.ClickAt(CanvasRoot.WorldToScreen(box.ok!.Transform.Position));
        Host.Run(0.6f);
        Assert.That((box.IsAlive(), answers), Is.EqualTo((false, byEscape ? 0 : 1)));
        assertAnswers(gift);
        Host.Key(Key.Escape);
        Host.Run(0.6f);
        assertAnswers(today);
    }

    /// <summary>
    /// The names are sorted, so the result tells which windows are seen but not which lies on top.
    /// It relies on FindComponents leaving out hidden windows.
    /// </summary>
    private string seen() => string.Join(" ", Host.World.FindComponents<SampleWindow>().Select(name).Order());

    /// <summary>
    /// Cuts two characters from the front and six from the end, so UIShopWindow becomes Shop. Names
    /// need that prefix and suffix.
    /// </summary>
    private static string name(SampleWindow window) => window.Owner.Name["UI".Length..^"Window".Length];

    /// <summary>
    /// Gives null when the window is already open, and may do so for a queued one. isSmall is the
    /// reverse of isInactiveCurrent: a small window leaves the one below it active.
    /// </summary>
    private SampleWindow? open(eResource resource, bool isQueue = false, bool isSmall = false, eUIPos layer = eUIPos.Bottom) => Ui.openWindow<SampleWindow>(new UIGameWindowData
    {
        name = resource.ToString(),
        resPath = SampleWindow.Path,
        resourceId = resource,
        isQueue = isQueue,
        isInactiveCurrent = !isSmall,
        posLayer = layer,
    });

    /// <summary>
    /// Sends a real click to the counting button of this very window, so a window that is covered,
    /// locked or still moving fails. The count is compared with the one before, so a window can be
    /// checked repeatedly.
    /// </summary>
    private void assertAnswers(SampleWindow window)
    {
        int clicks = window.Clicks;
        Host.Click($"{window.Owner.Name}/Panel/Count");
        Assert.That(window.Clicks, Is.EqualTo(clicks + 1), window.Owner.Name);
    }
}
