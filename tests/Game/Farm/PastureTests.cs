/*
 * Checks which horses stand on the pasture and what happens to windows, bubbles and camera when
 * one of them is lent, sold, called or resting. Most tests start an event through the server,
 * refresh the pasture or move the clock past the end of the event, and compare the uuids of the
 * horses there before and after. With level 1 there are three places, so extra horses compete for
 * them. The last tests deal with Escape, which folds in what is open one step at a time.
 */
using Engine.Canvas;
using Engine.Input;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class PastureTests
{
    /// <summary>By the button of its profile; it comes back as soon as the loan is over.</summary>
    [Test]
    public void aHorseOnLoanIsAway()
    {
        using var visit = new FarmVisit();
        // Noted before the loan. The uuids are copied into an array, so later changes to the
        // pasture do not touch them.
        string[] home = [.. visit.horses.Select(static horse => horse.horseUuid)];
        visit.host.Run(1f);
        visit.click("HorseHouse", 4f);
        visit.click("Card/Info", 2f);
        visit.click("Info/Rent");
        visit.click("Ok");
        LocalMyHorse lent = ItemHelper.instance.getMyHorseAll().Single(static horse => horse.itemEvent == eItemEvent.Rent);
        // Exactly one horse is missing, the one whose event is now Rent; the order of the others
        // does not matter.
        Assert.That(visit.horses.Select(static horse => horse.horseUuid), Is.EquivalentTo(home.Except([lent.uuid])));

        visit.clock.Advance(TimeSpan.FromHours(12));
        visit.host.Run(3f);
        Assert.That(visit.horses.Select(static horse => horse.horseUuid), Is.EquivalentTo(home));
    }

    /// <summary>There is room for three of them, and the player may just be stroking the last.</summary>
    [Test]
    public void aHorseThatComesHomeSendsNoneAway()
    {
        using var visit = new FarmVisit(horseCount: 4, level: 1);
        visit.host.Run(1f);
        // Any horse but the chosen one is lent, as the return of the chosen one follows another
        // rule, tested below.
        visit.server.requestStartHorseEvent(visit.horses.Find(static horse => horse.horseUuid != FarmHorseController.getInstance().curHorseUuid)!.horseUuid, "", eItemEvent.Rent);
        FarmHorseController.refreshPasture();
        // Four horses and three places: with one lent, the other three fill the pasture. This is
        // noted after the refresh, so the returning horse finds no room.
        string[] there = [.. visit.horses.Select(static horse => horse.horseUuid)];

        visit.clock.Advance(TimeSpan.FromHours(12));
        visit.host.Run(3f);
        // EqualTo compares the order too, so no horse may have been swapped for another or moved
        // within the list.
        Assert.That(visit.horses.Select(static horse => horse.horseUuid), Is.EqualTo(there));
    }

    /// <summary>Another one has taken its place meanwhile, and the player photographs the last of them.</summary>
    [Test]
    public void theChosenHorseIsThereAgainAfterItsLoan()
    {
        using var visit = new FarmVisit(horseCount: 4, level: 1);
        visit.host.Run(1f);
        string chosen = FarmHorseController.getInstance().curHorseUuid;
        visit.server.requestStartHorseEvent(chosen, "", eItemEvent.Rent);
        FarmHorseController.refreshPasture();
        // The last of the list poses, which makes it the natural one to drop when a place is
        // needed. The camera is attached to it by the message that follows.
        FarmHorse posing = visit.horses[^1];
        posing.startMovetoPhotoPosition(null);
        GameMsgHelper.post(new AttachFrontHorseCameraMsg());

        visit.clock.Advance(TimeSpan.FromHours(12));
        visit.host.Run(3f);
        string[] there = [.. visit.horses.Select(static horse => horse.horseUuid)];
        // The returning horse and the posing one must both be among the three, so one of the other
        // two has to make room.
        Assert.That(there, Has.Length.EqualTo(3).And.Contains(chosen).And.Contains(posing.horseUuid));
        Assert.That(Camera.Main!.Owner.Parent, Is.EqualTo(posing.m_frontCamera), "the camera leaves the one that poses");
    }

    /// <summary>There is room for three of them, also for the one that was chosen last.</summary>
    [Test]
    public void theChosenHorseIsThereAndEachHasItsOwnBubble()
    {
        using var visit = new FarmVisit(horseCount: 5, level: 1);
        visit.host.Run(1f);
        // Five horses, three there, two left out: the last of those two is chosen, so choosing it
        // must bring it onto a full pasture.
        string chosen = ItemHelper.instance.getMyHorseAll().Last(horse => !visit.horses.Exists(there => there.horseUuid == horse.uuid)).uuid;
        visit.click("Horses");
        visit.host.World.FindComponents<UISelectHorseScrollItem>().First(item => item.horseUuid == chosen).onClick();
        visit.host.Run(1f);
        visit.click("Ok");
        visit.click("Close");
        check();
        // Lending one that is not chosen leaves four horses for three places, so the pasture has
        // to be filled up again without losing the chosen one.
        visit.server.requestStartHorseEvent(visit.horses.Find(horse => horse.horseUuid != chosen)!.horseUuid, "", eItemEvent.Rent);
        FarmHorseController.refreshPasture();
        check();
        // Entering anew builds the pasture from the stored choice, which must give the same result
        // as the refresh.
        visit.enter();
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Menu"), 5f));
        check();

        // Called after choosing, after a loan and after entering again. The bubbles must match the
        // horses one to one, so a missing bubble, a doubled one or one left behind by a horse that
        // went fails alike.
        void check()
        {
            visit.host.Run(0.2f);
            string[] there = [.. visit.horses.Select(static horse => horse.horseUuid)];
            Assert.That(there, Has.Length.EqualTo(3).And.Contains(chosen));
            Assert.That(visit.host.World.FindComponents<UIHorseEventIcon>().Select(static bubble => bubble.itemUuid), Is.EquivalentTo(there));
        }
    }

    [Test]
    public void aHorseThatBeginsToRestLeavesTheListOpen()
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        FarmHorseController.getInstance().openHorseManage();
        visit.host.Run(1f);
        LocalMyHorse tired = ItemHelper.instance.getMyHorseAll()[1];
        (tired.itemEvent, tired.condition) = (eItemEvent.Condition, 50f);

        // The event is started while the list is open, which must still be the current window a
        // second later.
        visit.server.startEvent(tired);
        visit.host.Run(1f);
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIHorseProfileScrollWindow));
    }

    /// <summary>Its stall and the card of the chosen horse are another one's from then on.</summary>
    [Test]
    public void aSoldHorseIsGone()
    {
        using var visit = new FarmVisit(horseCount: 3);
        visit.host.Run(2f);
        string sold = FarmHorseController.getInstance().curHorseUuid;
        // The profile of the horse is open while it is sold, so the sale also has to cope with a
        // window that shows it.
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseProfileWindowData { resourceId = eResource.UIHorseProfileWindow, horse_uuid = sold });
        visit.host.Run(1f);
        FarmHorseController.getInstance().requestSellHorse(sold, null);
        visit.host.Run(0.5f);
        // Read again after the sale, because by then the choice has passed to another horse. That
        // one is renamed, so the name on the card proves whose card it is.
        LocalMyHorse next = ItemHelper.instance.findSelectHorseByUuid(FarmHorseController.getInstance().curHorseUuid)!;
        visit.server.request<S2C_HorseNaming>(new C2S_HorseNaming { horseName = "Willow", horseUuid = next.uuid });
        GameUIHelper.getInstance().closeWindow(nameof(eResource.UIHorseProfileWindow));
        visit.host.Run(1f);

        Assert.That(visit.horses.Select(static horse => horse.horseUuid), Has.None.EqualTo(sold));
        Assert.That(visit.host.World.FindComponent<UIFarmHorseProfile>()!.m_name.Text, Is.EqualTo("Willow"));
    }

    /// <summary>A mark on the way to the stable promised it.</summary>
    [Test]
    public void whatIsDoneIsSeenAtOnceInTheLastStall()
    {
        using var visit = new FarmVisit(horseCount: 6);
        visit.server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!.slot = 6;
        // Six stalls for six horses, and the last horse is the one that is done. Its Ok can be
        // touched only if the stable shows that far end without any scrolling by the player.
        visit.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses()[^1].itemEvent = eItemEvent.TrainingDone;
        visit.host.Run(1f);
        visit.click("HorseHouse", 3f);
        Assert.That(visit.host.CanTouch("Ok"));
    }

    /// <summary>Losing interest in the player must not stop a horse that has been called.</summary>
    [Test]
    public void aHorseThatIsCalledComes()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        // Only 0.1 seconds pass, so the message below reaches the horse while it is still on its
        // way.
        visit.click("Top/Condition", 0.1f);
        GameMsgHelper.post(new SetHorseFollowEventMsg(false));
        Assert.That(visit.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIFeedItemWindow), 10f));
    }

    /// <summary>A box whose OK begins a break, or calls a horse, goes while the screen is blocked already.</summary>
    [Test]
    public void escapeRestsWhileNothingCanBeTouched()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        // The box has no text, as only its OK matters: it posts the message that blocks the
        // screen.
        GameUIHelper.getInstance().openOkCancelMsgBox("", "", () => GameMsgHelper.post(SetActiveSceneBlockMsg.lay(GameMsgHelper.instance)));
        visit.host.Run(1f);
        visit.click("Panel/Ok");
        // Pressed right after OK, with no run of its own between. If Escape got through the block,
        // a box asking whether to leave could be the current window instead of the farm's own.
        visit.host.Key(Key.Escape);
        visit.host.Run(1f);
        Assert.That(UIHelper.instance.windowHelper.getCurrentWindow(), Is.TypeOf<UIFarmMainMiddle>());
    }

    /// <summary>One step at a time: only who has nothing open is asked whether to leave.</summary>
    [TestCase("FarmMenu/Menu", "Column/Jobs")]
    [TestCase("ChestShelf", "Shelf/Free")]
    [TestCase("Photo", "Bubble")]
    public void escapeFoldsInFirst(string way, string inside)
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.click(way);
        // Without this check, a button that does nothing would let the test pass, for the inside
        // would be out of sight all along.
        Assert.That(isSeen(), "it does not unfold");
        visit.host.Key(Key.Escape);
        visit.host.Run(1f);
        // Both halves count: what was unfolded is gone, and the same key press has not gone on to
        // open a message box.
        Assert.That((isSeen(), UIHelper.instance.windowHelper.getCurrentWindow() is UIMsgBox), Is.EqualTo((false, false)));

        bool isSeen() => new TouchFinder(visit.host.World).TryFind(inside) is not null;
    }
}
