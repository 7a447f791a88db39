/*
 * Plays through tricks, strokes, calls and sprints with the farm's horses, mostly by clicking
 * named buttons as a player would. A test builds a FarmVisit, lets its host run for some seconds
 * of game time, and then checks what can be touched, what the server's records hold and whether a
 * horse's m_tree is enabled, which stands for its having a life of its own. Longer waits such as a
 * trick's rest are skipped by advancing the visit's clock. Helpers, instances and input are
 * reached through statics, so a test uses them while its visit is alive.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Input;
using Engine.Navigation;
using Engine.Objects;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What the player does together with the chosen horse on the pasture.</summary>
public class HorsePlayTests
{
    [Test]
    public void aTrickNeedsARestThatGemsCutShort()
    {
        using var visit = new FarmVisit();
        HeadlessHost host = visit.host;
        long gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
        LocalPlayWith jump = letJump(visit);
        // The first jump left a rest behind, so this click leads to the price and not to another
        // jump.
        host.Click("Jump");
        host.Run(0.5f);
        host.Click("Price");
        host.Run(0.5f);
        // The payment has to show on both sides: the server's record has no rest left, and exactly
        // two gems are gone.
        Assert.That(jump.coolTime, Is.Zero);
        Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.EqualTo(gems - 2));

        host.Click("Close");
        host.Run(3f);
        Assert.That(host.CanTouch("Race"), Is.True, "the farm's buttons are gone");
        // Tricks suspend the horse's own life and the event handler, so both have to be running
        // again once the window is closed.
        Assert.That(visit.horses.TrueForAll(horse => horse.m_tree.Enabled), Is.True, "the horse stands still for ever");
        Assert.That(HorseEventHandler.instance.isPause, Is.False);
    }

    /// <summary>The trick goes on when its window is closed, and so does the rest while the game asks for gems.</summary>
    [Test]
    public void whoClosesTheTricksEarlyIsThankedAndWhoAsksLatePaysNothing()
    {
        using var visit = new FarmVisit();
        HeadlessHost host = visit.host;
        long gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
        LocalPlayWith jump = letJump(visit);
        visit.click("Jump");
        // The price is already on show when the clock jumps past the rest, so accepting it now
        // must cost nothing.
        visit.clock.Advance(TimeSpan.FromHours(5));
        visit.click("Price", 1f);
        Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.EqualTo(gems));

        HorseEventHandler.instance.startEvent(eItemEvent.Play, isEndEvent: true);
        // The horse may refuse, so the click is repeated up to three times, and no longer than
        // until a rest has begun.
        for (int i = 0; i < 3 && !TimeHelper.isCoolTime(jump.coolTime); i++)
            visit.click("Jump");
        visit.click("Close");
        Assert.That(host.RunUntil(() => host.CanTouch("Center"), 5f), Is.True, "the horse wished for it in vain");
    }

    /// <summary>The thanks for a trick wait until the horse is there: no button of the farm shows round the two.</summary>
    [Test]
    public void aHorseCalledRightAfterATrickIsStrokedInPeace()
    {
        using var visit = new FarmVisit();
        HeadlessHost host = visit.host;
        host.Run(1f);
        HorseEventHandler.instance.startEvent(eItemEvent.Play, isEndEvent: true);
        letJump(visit);
        // The wait is kept to 0.4 seconds so that the call comes while the thanks for the trick
        // are still due.
        visit.click("Close", 0.4f);
        call();
        Assert.That(host.RunUntil(() => host.CanTouch("Center"), 3f), Is.True, "the horse wished for it in vain");
        Assert.That(isFarmShown(), Is.False);
        visit.click("Center");
        visit.click("Close");
        Assert.That(host.RunUntil(() => host.CanTouch("Menu"), 9f), Is.True, "the farm's buttons do not come back");
        Assert.That(isFarmShown(), Is.True);

        call();
        // Comparing both answers as one pair makes a failure print the two of them together.
        Assert.That((host.CanTouch("Close"), isFarmShown()), Is.EqualTo((true, false)));

        void call()
        {
            visit.click("Menu", 0.3f);
            host.Click("Call");
            // The call window marks the horse's arrival; the half second after it lets the window
            // settle before the caller looks at buttons.
            Assert.That(host.RunUntil(() => GameUIHelper.getInstance().isExistWindow(eResource.UICallWindow), 9f), Is.True, "it never comes");
            host.Run(0.5f);
        }

        // ActiveInHierarchy is also false when a parent is switched off, so it does not matter at
        // which level the farm's buttons were hidden.
        bool isFarmShown() => GameUIHelper.getInstance().getWindow<UIWindow>(nameof(eResource.UIFarmMainMiddle))!.Owner.ActiveInHierarchy;
    }

    /// <summary>
    /// The range gives eight headings, from 0 to 315 degrees in steps of 45, so the horse meets the
    /// fence from different sides.
    /// </summary>
    [Test]
    public void aSprintEndsBeforeTheFence([Range(0, 315, 45)] int heading)
    {
        using var visit = new FarmVisit(horseCount: 1);
        FarmHorse horse = visit.horses[0];
        horse.suspendLife();
        // Suspending its life does not cover a walk already begun, so the agent is stopped too
        // before the horse is placed by hand.
        horse.m_agent.Stop();
        horse.Transform.Position = new Vector3(-6f, 0f, -4f);
        horse.Transform.Rotation = Rotations.FromEuler(0f, heading, 0f);
        Vector3 start = horse.Transform.Position;
        NavigationGrid pasture = NavigationGround.Of(visit.host.World)!.Grid;

        bool isDone = false;
        float farthest = 0f;
        FarmEntityHelper.instance.accelerationMove(eHorseAnimation.FastRun, 1f, isFoal: false, () => isDone = true);
        Assert.That(visit.host.RunUntil(() =>
        {
            // The check sits inside the condition, so it is made again whenever RunUntil asks, and
            // not just where the sprint ends.
            Assert.That(pasture.IsFree(horse.Transform.Position), Is.True, "the horse runs through the fence");
            farthest = MathF.Max(farthest, Vector3.Distance(start, horse.Transform.Position));
            return isDone;
        }, 20f), Is.True, "it never ends");
        // A sprint that ends on the spot would never meet the fence, so a real distance is asked
        // for as well.
        Assert.That(farthest, Is.GreaterThan(4f));
    }

    /// <summary>After a trick the horse would stand still: that must not come in the middle of the next one.</summary>
    [Test]
    public void tricksAskedForAtOnceAreAllDone()
    {
        using var visit = new FarmVisit(horseCount: 1);
        FarmHorse horse = visit.horses[0];
        horse.suspendLife();
        FarmEntityHelper farm = FarmEntityHelper.instance;
        string shown() => horse.horseModel!.GetComponent<ModelAnimator>()!.Pose.Current!.Clip.Name;
        bool isDone = false;
        // This trick names Idle as what follows it. The sprint begins one second later, so a late
        // change to Idle would fall into the sprint and be caught by the loop below.
        farm.crossFade(eHorseAnimation.SpinRound, eHorseAnimation.Idle, isFoal: false);
        visit.host.Run(1f);
        farm.accelerationMove(eHorseAnimation.FastRun, 1f, isFoal: false, () => isDone = true);
        visit.host.Run(0.5f);
        // The pose is asked for half a second into the sprint: it must neither cut the run short
        // nor be lost.
        farm.crossFade(eHorseAnimation.Pose1, eHorseAnimation.Idle, isFoal: false);
        while (!isDone)
        {
            // Checked before each frame, so a single frame with another clip fails the test.
            Assert.That(shown(), Is.EqualTo(HorseAnimation.findClipName(eHorseAnimation.FastRun)));
            visit.host.Frame();
        }

        visit.host.Run(0.5f);
        Assert.That(shown(), Is.EqualTo(HorseAnimation.findClipName(eHorseAnimation.Pose1)));
    }

    [Test]
    public void whoTurnsAwayWhileTheHorseComesFindsTheGameGoingOn()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.host.Click("Menu");
        visit.host.Run(0.3f);
        visit.host.Click("Call");
        Assert.That(visit.host.CanTouch("Race"), Is.False, "nothing waits for the horse");
        // Pausing and resuming the world at once stands for a player who leaves the game and comes
        // back while the horse is on its way.
        visit.host.World.Pause(true);
        visit.host.World.Pause(false);
        // Either outcome will do, the horse's window or the free farm, as long as the player is
        // not left with neither.
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Close") || visit.host.CanTouch("Race"), 30f), Is.True, "nothing can be touched any more");
    }

    /// <summary>It shows what it wishes for, and is called while it does.</summary>
    [TestCase("Play")]
    [TestCase("Call")]
    public void whoAnswersAWishAtOnceHasTheHorseToHimself(string way)
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        // The wish must really have begun, or the rest of the test would pass without one.
        Assert.That(HorseEventHandler.instance.runEvent(eItemEvent.Play));
        visit.click("Menu", 0.3f);
        visit.host.Click(way);
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Close"), 9f), "it never comes");
        // The look comes four seconds after the arrival, so that a wish ending late has time to
        // set the horse free by mistake.
        visit.host.Run(4f);
        Assert.That(FarmEntityHelper.instance.findCurrentHorse()!.m_tree.Enabled, Is.False, "it goes about its own business");
    }

    /// <summary>The shop leads to the stable, also from here.</summary>
    [Test]
    public void aHorseThatIsCuredWhileItIsStrokedStays()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        // The horse is injured before it is called, so that the cure below ends a real event while
        // the window is open.
        HorseEventHandler.instance.requestHorseInjuryDiseaseEvent(GameTableHelper.instance.getHorseEventTypeRow(eItemEvent.SelfPlayInjury)!);
        visit.click("Menu", 0.3f);
        visit.host.Click("Call");
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Close"), 9f), "it never comes");
        FarmHorse horse = FarmEntityHelper.instance.findCurrentHorse()!;
        FarmHorseController.getInstance().requestSkipHorseEvent(isAd: false, horse.horseUuid, eItemEvent.SelfPlayInjury, null);
        // The cure may send the horse back to its own life with a delay, so the test watches for
        // 35 seconds.
        visit.host.Run(35f);
        Assert.That(horse.m_tree.Enabled, Is.False, "it walks away from the player's hand");
    }

    /// <summary>The chosen one is lent out, and comes home while another one is with the player.</summary>
    [Test]
    public void aHorseThatWasStrokedForAnotherLivesOn()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        string chosen = FarmHorseController.getInstance().curHorseUuid;
        // The rent is entered on the server directly, and the refresh then takes the chosen horse
        // off the pasture. Single proves that one horse is left to answer the call.
        visit.server.requestStartHorseEvent(chosen, "", eItemEvent.Rent);
        FarmHorseController.refreshPasture();
        FarmHorse other = visit.horses.Single();
        visit.click("Menu", 0.3f);
        visit.host.Click("Call");
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Close"), 9f), "it never comes");
        // Ending the rent brings the chosen horse home while the other one is still with the
        // player, so closing must free the one that was really called.
        FarmHorseController.getInstance().requestSkipHorseEvent(isAd: false, chosen, eItemEvent.Rent, null);
        visit.click("Close", 20f);
        Assert.That(other.m_tree.Enabled, "it stands still for ever");
    }

    /// <summary>The same while that one is asked for tricks: the chosen one takes over.</summary>
    [Test]
    public void theChosenHorseComesHomeToPlay()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.server.requestStartHorseEvent(FarmHorseController.getInstance().curHorseUuid, "", eItemEvent.Rent);
        FarmHorseController.refreshPasture();
        visit.click("Menu");
        visit.click("Play", 1f);
        // Twelve hours are enough for the rent to run out, and two seconds of play let the farm
        // notice it.
        visit.clock.Advance(TimeSpan.FromHours(12));
        visit.host.Run(2f);

        // The comparison is with a list of one: exactly one horse is led, and it is the current
        // one. Two led horses would fail as surely as none.
        Assert.That(visit.horses.FindAll(static horse => horse.isLed), Is.EqualTo(new[] { FarmEntityHelper.instance.findCurrentHorse() }));
        visit.click("Close");
        Assert.That(visit.horses.TrueForAll(static horse => !horse.isLed), "one stands still for ever");
    }

    /// <summary>Another one stands where it is called to, and neither gives way.</summary>
    [Test]
    public void aHorseThatCannotGetThereKeepsNobodyWaiting()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.click("Menu", 0.3f);
        visit.host.Click("Call");
        FarmHorse horse = FarmEntityHelper.instance.findCurrentHorse()!;
        Vector3 place = horse.Transform.Position;
        for (int second = 0; second < 9; second++)
        {
            // The horse is set back each second, to its place on even seconds and one unit beside
            // it on odd ones, so it keeps moving without ever arriving.
            horse.Transform.Position = place + (second % 2 * Vector3.UnitX);
            visit.host.Run(1f);
        }

        Assert.That(visit.host.CanTouch("Close"), "the player still waits");
        // Giving up on the way must also stop the agent, or the horse would go on walking under
        // the player's hand.
        Assert.That(horse.m_agent.Speed, Is.Zero, "it walks on while it is stroked");
    }

    [TestCase(false)]
    [TestCase(true, TestName = "Another horse plays when the first one is sold meanwhile")]
    public void aHorseStillPlaysWhenThePlayerIsBackFromTheShop(bool isSold)
    {
        using var visit = new FarmVisit(horseCount: 3);
        visit.host.Run(1f);
        // The last step is a path, the Plus button under Gem, and leads from the play window to
        // the shop.
        foreach (string step in new[] { "Menu", "Play", "Gem/Plus" })
            visit.click(step, 1f);
        // The sale happens while the shop is open, so the play window finds its horse gone when
        // the player returns.
        if (isSold)
            FarmHorseController.getInstance().requestSellHorse(FarmHorseController.getInstance().curHorseUuid, null);
        visit.host.Run(1f);
        visit.host.Key(Key.Escape);
        visit.host.Run(4f);
        FarmHorse next = FarmEntityHelper.instance.findCurrentHorse()!;
        Assert.That(next.m_tree.Enabled, Is.False, "it goes about its own business");
        // The camera must have gone to the horse that plays now; after a sale that is another one
        // than before.
        Assert.That(Vector3.Distance(Camera.Main!.Transform.Position, next.Transform.Position), Is.LessThan(10f), "the player sees it from afar");
    }

    [Test]
    public void aStrokedHorseGivesSomethingBack()
    {
        using var visit = new FarmVisit();
        HeadlessHost host = visit.host;
        host.Run(1f);
        host.Click("Menu");
        host.Run(0.3f);
        host.Click("Call");
        Assert.That(host.RunUntil(() => host.CanTouch("Close"), 30f), Is.True, "the horse never comes");
        host.Run(0.5f);

        FarmHorse horse = FarmEntityHelper.instance.findCurrentHorse()!;
        // The total over all items is compared, so it does not matter which item the horse gives.
        long before = countItems();
        InputState.Current.MoveTo(onScreen(horse.headColliderPosition));
        InputState.Current.Press();
        for (int frame = 0; frame < 3000 && !host.CanTouch("Center"); frame++)
        {
            // The pointer swings 0.2 units up and down about the head, one full swing in about 42
            // frames (2π / 0.15). The head's position is read anew each frame, as the horse moves.
            InputState.Current.MoveTo(onScreen(horse.headColliderPosition + (0.2f * MathF.Sin(frame * 0.15f) * Vector3.UnitY)));
            // A full gauge looks like the end of it.
            if (countItems() > before)
                host.Key(Key.Escape);
            host.Frame();
        }

        // The stroke is ended first, so that the click on the button is a press of its own.
        InputState.Current.Release();
        host.Run(0.5f);
        host.Click("Center");
        Assert.That(host.RunUntil(() => host.CanTouch("Menu"), 30f), Is.True, "the farm's buttons do not come back");
        Assert.That(HorseEventHandler.instance.isPause, Is.False);
        Assert.That(visit.server.getDB<PlayWithDB>(nameof(eDB.PlayWith)).dailyCallCount, Is.EqualTo(1));

        long countItems() => visit.server.getDB<ItemDB>(nameof(eDB.Item)).items.Sum(static item => item.count);
    }

    [Test]
    public void callsHaveTheirLimitsUntilTheNextDay()
    {
        using var visit = new FarmVisit();
        CallRow row = GameTableHelper.instance.getRow<CallRow>(eTable.Call, 1)!;
        // Twenty requests are sent and the granted ones counted, so the result equals the limit as
        // long as that is no higher than 20.
        int call(bool isShowAd) => Enumerable.Range(0, 20).Count(_ => visit.server.request<S2C_Call>(new C2S_Call { isShowAd = isShowAd }).isSuccess);
        Assert.That((call(false), call(true)), Is.EqualTo((row.dailyCount, row.onceMoreAdCount)));

        // The next day's login must give the calls back, although both kinds were used up just
        // before.
        visit.server.getDB<PlayWithDB>(nameof(eDB.PlayWith)).checkLogin(isNextDayLogin: true);
        Assert.That(call(false), Is.EqualTo(row.dailyCount));
    }

    [Test]
    public void aNewNoticeHasItsWholeTime()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        var notice = visit.host.World.FindComponent<UIInstanceNotice>()!;
        bool isSeen() => notice.Owner.GetComponentInChildren<CanvasGroup>()!.Alpha > 0.5f;
        Assert.That(isSeen(), Is.False);

        GameMsgHelper.post(new SetInstanceNoticeMsg("One"));
        visit.host.Run(2f);
        GameMsgHelper.post(new SetInstanceNoticeMsg("Two"));
        // The second notice is now 4.5 seconds old and the first would be 6.5. A timer left over
        // from the first would have hidden the text by now; one second later, at 5.5, it must be
        // gone.
        visit.host.Run(4.5f);
        Assert.That((isSeen(), notice.m_text.Text), Is.EqualTo((true, "Two")));
        visit.host.Run(1f);
        Assert.That(isSeen(), Is.False);
    }

    /// <summary>
    /// The viewport runs from 0 to 1, so multiplying by the window size gives pixels: (0.5, 0.25)
    /// at 1280 by 720 becomes (640, 180).
    /// </summary>
    private static Vector2 onScreen(Vector3 place)
    {
        Vector3 seen = Camera.Main!.WorldToViewport(place);
        return new Vector2(seen.X, seen.Y) * Screen.Size;
    }

    /// <summary>
    /// Opens the play window and gets one jump done, leaving the window open for the caller. The
    /// record returned is the one in the server's data, so callers can watch its coolTime change.
    /// It must start without a rest, or the loop would be skipped.
    /// </summary>
    private static LocalPlayWith letJump(FarmVisit visit)
    {
        LocalPlayWith jump = visit.server.getDB<PlayWithDB>(nameof(eDB.PlayWith)).find(ePlayWithId.Jump)!;
        visit.host.Run(1f);
        visit.click("Menu");
        visit.click("Play", 1f);
        // It may refuse at first.
        for (int i = 0; i < 3 && jump.coolTime == 0; i++)
            visit.click("Jump", 1f);
        Assert.That(jump.coolTime, Is.Not.Zero);
        return jump;
    }
}
