/*
 * Drives the stable, stud, mating, training and profile windows through the fixture's Host and
 * checks what the player reads and what he can touch. Most tests open a window with
 * Ui.openGameWindow, let Host.Run pass some time, act by Host.Click on an object's name or by a
 * direct call on the window, and then read labels or items. ItemHelper.instance holds the horses
 * and buildings that the windows show, while money for a purchase is put into the server's ItemDB.
 * A test that changes the horses behind an open window has to call recvMessage or refresh before
 * it reads the window again.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Training;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class StableTests : HorseFixture
{
    /// <summary>
    /// The mare comes first, then the stallion. A stallion in training passes beside a mare with no
    /// event, but not beside one in Condition, so the pair is judged together and not each horse
    /// alone.
    /// </summary>
    [TestCase(eItemEvent.None, eItemEvent.None, 1, true)]
    [TestCase(eItemEvent.None, eItemEvent.Training, 1, true, TestName = "a busy stallion can be freed first")]
    [TestCase(eItemEvent.Training, eItemEvent.None, 1, false)]
    [TestCase(eItemEvent.Condition, eItemEvent.Condition, 1, true)]
    [TestCase(eItemEvent.Condition, eItemEvent.Training, 1, false)]
    [TestCase(eItemEvent.None, eItemEvent.RaceInjury, 1, false)]
    [TestCase(eItemEvent.None, eItemEvent.None, 0, false, TestName = "no chance is left")]
    public void onlySomePairsCanBeMated(eItemEvent mare, eItemEvent stallion, int chances, bool isEnabled)
    {
        // Only the mare's chances vary. The stallion keeps one, so the case with 0 can fail
        // through her alone.
        var female = new LocalMyHorse { itemEvent = mare, mateChance = chances };
        var male = new LocalMyHorse { itemEvent = stallion, mateChance = 1 };
        Assert.That(UIMatingWindow.isEnableMating(female, male), Is.EqualTo(isEnabled));
    }

    /// <summary>
    /// The culture is fixed because the expected texts have a decimal point, which some cultures
    /// write as a comma. From 10 upwards the odds are shown whole (29.6 gives 30%), below that with
    /// one decimal (9 gives 9.0%), and a place without odds shows a dash. Six odds for five places
    /// drop the first, 30, and keep the 25 to 5 of the higher qualities.
    /// </summary>
    [SetCulture("")]
    [TestCase(new[] { 60f, 29.6f, 9f, 1.2f, 0.2f }, "60% 30% 9.0% 1.2% 0.2%")]
    [TestCase(new[] { 60f, 40f }, "60% 40% - - -")]
    [TestCase(new[] { 30f, 25f, 20f, 12f, 8f, 5f }, "25% 20% 12% 8.0% 5.0%", TestName = "The best odds are seen where there is no room for all")]
    public void theOddsTellOfEveryQuality(float[] odds, string shown)
    {
        var qualities = new LocalGrowthProbabilityItem(eGrowth.Quality);
        // Qualities count from 1, so the odds at index 0 belong to quality 1.
        for (int i = 0; i < odds.Length; i++)
            qualities.addData(i + 1, eBuff.QualityUp, odds[i]);
        // The panel is built by hand with five empty groups, one for each place in which odds can
        // be shown.
        var panel = new UIGrowthQualityPanel { m_probabilitiesParents = [.. Enumerable.Range(0, 5).Select(i => Fernhoof.Widgets.Ui.group($"{i}", new RectTransform()))] };
        // The groups must also hang below the panel's object, because the labels are later
        // gathered from the children of panel.Owner.
        Host.World.Add(new("Panel", new RectTransform()) { Components = [panel], Children = [.. panel.m_probabilitiesParents] });

        // Both effects are switched off and no time is run afterwards, so the texts have to be
        // final as soon as setProbabilities returns.
        panel.initialize(Horses[0], runPoundingScaleEffect: false);
        panel.setProbabilities(qualities, isProbabilityEffect: false);
        Assert.That(string.Join(' ', panel.Owner.GetComponentsInChildren<Label>().Select(label => label.Text)), Is.EqualTo(shown));
    }

    /// <summary>All about a stud is told before he is paid, and nothing can be done to him. Nobody mistakes him for an own horse.</summary>
    [Test]
    public void aStudIsLookedAtFirst()
    {
        Ui.openGameWindow<UIWindow>(new UIStudWindowData { resourceId = eResource.UIStudWindow });
        Host.Run(0.5f);
        // Counted before the profile opens, to prove later that looking at a stud adds no horse to
        // the player's own.
        int horses = Horses.Count;
        Host.World.FindComponent<UIStudBuyScrollItem>()!.onProfile();
        Host.Run(0.5f);

        var window = Host.World.FindComponent<UIHorseProfileWindow>()!;
        var profile = window.Owner.GetComponentInChildren<UIHorseProfile>()!;
        // The cast to eGender? gives both tuples the same type, since the gender read through ?.
        // is nullable.
        Assert.That((profile.horse?.gender, profile.horseName.Length > 0), Is.EqualTo(((eGender?)eGender.Male, true)));
        Assert.That((Host.CanTouch("Sell"), Host.CanTouch("Rent"), Host.CanTouch("Feed"), Horses.Count), Is.EqualTo((false, false, false, horses)));
        window.onClose();
        Host.Run(1f);
        // Closing the profile has to clear the guest. The second of running time before this check
        // lets the close finish.
        Assert.That(ItemHelper.instance.guest, Is.Null);
    }

    [Test]
    public void theStableFollowsItsHorses()
    {
        UIWindow window = Ui.openGameWindow<UIWindow>(new UIHorseRoomWindowData { resourceId = eResource.UIHorseRoomWindow, eTab = eHorseHouseTab.HorseHouse })!;
        var list = window.Owner.GetComponentInChildren<UIHorseRoomScrollView>()!;
        // The list has one entry for each stall, taken or empty, and one more for the stall that
        // can be built.
        int slots = ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.slot;
        Assert.That(rooms(list), Has.Length.EqualTo(slots + 1), "and one that can be built");

        // The first horse is sold so that the second has to move up into the first room. Removing
        // the last one would not show whether the list closes the gap.
        LocalMyHorse sold = Horses[0], kept = Horses[1];
        ItemHelper.instance.remove(sold.uuid);
        // The horse is already gone from ItemHelper when the message arrives, so the window must
        // cope with a uuid that it can no longer look up there.
        window.recvMessage(eMessageUI.HorseStatus, sold.uuid);
        Assert.That(rooms(list)[0], Is.EqualTo(kept.uuid));
        Assert.That(rooms(list), Has.Length.EqualTo(slots + 1), "its room is free again");

        ItemHelper.instance.add(sold);
        // The same news is sent twice on purpose: a list that simply appended the horse would show
        // it in two rooms.
        window.recvMessage(eMessageUI.HorseCreate, sold.uuid);
        window.recvMessage(eMessageUI.HorseCreate, sold.uuid);
        Assert.That(rooms(list).Count(uuid => uuid == sold.uuid), Is.EqualTo(1), "told twice, it takes one room");
    }

    [Test]
    public void aSaleLeavesTheFoalsAlone()
    {
        UIWindow window = Ui.openGameWindow<UIWindow>(new UIHorseRoomWindowData { resourceId = eResource.UIHorseRoomWindow, eTab = eHorseHouseTab.FoalHouse })!;
        // Takes the view that is active in the hierarchy, so that the rooms read are those of the
        // foal tab that was opened.
        var list = window.Owner.GetComponentsInChildren<UIHorseRoomScrollView>().First(static view => view.Owner.ActiveInHierarchy);
        // rooms builds a new array on each call, so this one keeps the state before the sale and
        // the last check compares contents.
        string[] before = rooms(list);
        string sold = Horses[0].uuid;
        ItemHelper.instance.remove(sold);
        // The message names a grown horse that has no place in this list. The foal tab must
        // neither drop a room nor fill up with grown horses because of it.
        window.recvMessage(eMessageUI.HorseStatus, sold);
        Assert.That(rooms(list), Is.EqualTo(before));
    }

    /// <summary>
    /// The first horse gets grade C and the second A, against the wanted order, so that A before C
    /// can only come from sorting. The second half then builds a stall from the same window, which
    /// has to show the new number without being opened again.
    /// </summary>
    [Test]
    public void theListOfHorsesIsSortedAndBuildsAStallOfTheStable()
    {
        (Horses[0].grade, Horses[1].grade) = (eHorseGrade.C, eHorseGrade.A);
        // The gems go to the server's store, from which the stall is paid after the click on
        // OkGem.
        GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gem, 1000);
        // This object is kept and read again after the purchase, so the test also requires that
        // the building is updated in place and not replaced by another.
        LocalBuilding stable = ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!;
        int stalls = stable.slot;
        Ui.openGameWindow<UIWindow>(new UISelectHorseWindowData { resourceId = eResource.UISelectHorseWindow });
        Host.Run(1f);
        Host.Click("Sort");
        Host.Run(0.5f);
        // The scroll items are read in the order of the world's objects and led back to their
        // horses by uuid, because the grade is taken from the horse and not from the item.
        Assert.That(Host.World.FindComponents<UISelectHorseScrollItem>().Select(static item => ItemHelper.instance.findSelectHorseByUuid(item.horseUuid)!.grade),
            Is.EqualTo(new[] { eHorseGrade.A, eHorseGrade.C }), "the best first");
        // AddSlot brings up the offer, and OkGem accepts it for gems. Each needs time to run
        // before the next object can be clicked.
        Host.Click("AddSlot");
        Host.Run(1f);
        Host.Click("OkGem");
        Host.Run(1f);
        Assert.That(stable.slot, Is.EqualTo(stalls + 1));
        Assert.That(Host.World.Find("Count")!.GetComponent<Label>()!.Text, Is.EqualTo($"Horses: 2/{stalls + 1}"));
    }

    /// <summary>Also while the last stall is free, but waits for a foal: then nobody reads that every stall is taken.</summary>
    [TestCase(11, 11, true, "mating_stable_full")]
    [TestCase(12, 11, false, "mating_stable_full")]
    [TestCase(12, 12, false, "system_horse_no_more")]
    public void aStallIsOfferedOnlyWhereOneCanBeBuilt(int stalls, int horses, bool isOffered, string said)
    {
        // With 11 stalls one more can be built, with 12 none can. At 12 stalls and 11 horses the
        // message handed in stays, as a stall is still free; at 12 and 12 it gives way to
        // system_horse_no_more.
        LocalBuilding stable = ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!;
        stable.slot = stalls;
        // Fills the stable with copies of the first horse. The loop ends only because each copy
        // raises the number of adult horses; a copy that did not count as grown would keep it
        // running forever.
        while (ItemHelper.instance.getMyAdultHorseCount() < horses)
            ItemHelper.instance.add(new LocalMyHorse(Horses[0]));
        FarmHorseController.getInstance().openHorseMsgBox(stable.uuid, "mating_stable_full");
        Host.Run(1f);
        UIMsgBox box = Host.World.FindComponent<UIMsgBox>()!;
        // The button stays in the box even where nothing can be built, so the test asks whether it
        // is interactable and not whether it exists.
        Assert.That(box.ok!.GetComponent<Button>()!.Interactable, Is.EqualTo(isOffered));
        Assert.That(box.Owner.GetComponentsInChildren<Label>().Select(static label => label.Text), Has.Member(StringHelper.get(said)));
    }

    /// <summary>
    /// One method serves both buildings and picks its text by the building whose uuid it gets: a
    /// question for a stall, the name and number of the coming ring for the training ground.
    /// </summary>
    [TestCase(eFarmHouse.HorseHouse, "Add one more stall?")]
    [TestCase(eFarmHouse.Trainning, "Training ring 2")]
    public void whoBuildsReadsWhatItWillBe(eFarmHouse kind, string read)
    {
        FarmHorseController.getInstance().openHorseHouseExpansionMsgBox(ItemHelper.instance.findBuildingByType(kind)!.uuid);
        Host.Run(1f);
        Assert.That(Host.World.Find("Body")!.GetComponent<Label>()!.Text, Is.EqualTo(read));
    }

    /// <summary>He wanted the stall for a horse that waits: what he was about to do goes on.</summary>
    [Test]
    public void whoBuildsAStallForAHorseGetsTheHorse()
    {
        GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gold, 100_000);
        // As many stalls as horses means that none is free, which forces checkRoom to offer a new
        // one.
        ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.slot = Horses.Count;
        // A counter and not a flag, so that a callback which runs twice fails the test too.
        int moved = 0;
        // checkRoom answers false at once and holds on to the callback. It may run only after the
        // stall has been paid for, two clicks later.
        Assert.That(HorseSkips.checkRoom(onBuilt: () => moved++), Is.False);
        Host.Run(1f);
        Host.Click("Ok");
        Host.Run(1f);
        Host.Click("OkGold");
        Host.Run(1f);
        Assert.That(moved, Is.EqualTo(1));
    }

    [Test]
    public void breedingBeginsWithAHorseThatCan()
    {
        // The copy is made before the mare loses her chances, so it still has them. In the other
        // order both mares would be tired and nothing could be told apart.
        LocalMyHorse tired = Horses.Find(static horse => horse.gender == eGender.Female)!, able = new(tired);
        tired.mateChance = 0;
        ItemHelper.instance.add(able);
        UIWindow mating = Ui.openGameWindow<UIWindow>(new UIMatingWindowData { resourceId = eResource.UIMatingWindow })!;
        Assert.That(pair(), Does.Contain(able.uuid));

        // The tired mare is now picked by hand. The refresh that follows must not run the
        // automatic choice again and put the able mare back.
        mating.recvMessage(eMessageUI.SelectItem, tired.uuid);
        mating.refresh();
        Assert.That(pair(), Does.Contain(tired.uuid), "the player's own choice");

        // Reads the profiles anew at each call, so both checks see what the window shows at that
        // moment.
        IEnumerable<string> pair() => mating.Owner.GetComponentsInChildren<UIHorseProfile>().Select(static profile => profile.itemUuid);
    }

    [Test]
    public void aStudCanBeHiredAndSentHome()
    {
        GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gold, 100_000);
        var mating = (UIMatingWindow)Ui.openGameWindow<UIWindow>(new UIMatingWindowData { resourceId = eResource.UIMatingWindow })!;
        // The price with the player's own stallion, kept to compare with the price after the stud
        // has gone home.
        string own = price();
        Host.Run(1f);
        Host.Click("Studs");
        Host.Run(1f);
        Host.Click("Hire");
        Host.Run(1f);
        Assert.That(Host.World.Find("Guest")!.GetComponentsInChildren<Label>().First().Text, Is.EqualTo("Old Barnaby"));
        Assert.That(price(), Is.EqualTo("350"));
        Assert.That(Host.CanTouch("Mate"));

        // The shop lay over the window, and the player's own stallion was sold there.
        LocalMyHorse sold = Horses.Find(static horse => horse.gender == eGender.Male)!;
        // The copy comes in before the original leaves, so the player still has a stallion when
        // the stud is sent home and the first price can return.
        ItemHelper.instance.add(new LocalMyHorse(sold));
        ItemHelper.instance.remove(sold);
        mating.refresh();
        Assert.That((price(), Host.CanTouch("Mate")), Is.EqualTo(("350", true)), "the stud stays");

        // Sending the stud home brings back the old price and takes the button itself out of
        // reach, since there is nobody left to send.
        Host.Click("SendHome");
        Host.Run(0.5f);
        Assert.That((price(), Host.CanTouch("SendHome")), Is.EqualTo((own, false)));

        // Finds the label by the name of its object and not by type, because the window holds many
        // labels.
        string price() => mating.Owner.Tree().First(static part => part.Name == "Price").GetComponent<Label>()!.Text!;
    }

    /// <summary>Another mare that nurses is fed, or another horse comes home, while the player looks at something else.</summary>
    [TestCase(eResource.UIMatingWindow, eMessageUI.HorseStatus)]
    [TestCase(eResource.UITrainEndProfileWindow, eMessageUI.Close)]
    public void newsOfAnotherHorseCloseNoWindow(eResource resource, eMessageUI news)
    {
        // The second horse is given a foal to nurse. The windows below are opened without it or
        // for the first horse, so the news is never about the horse on show.
        LocalMyHorse other = Horses[1];
        (other.itemEvent, other.foalId) = (eItemEvent.GrowUp, "foal");
        UIWindow window = Ui.openGameWindow<UIWindow>(resource == eResource.UIMatingWindow
            ? new UIMatingWindowData { resourceId = resource }
            : new UIHorseProfileWindowData { resourceId = resource, horse_uuid = Horses[0].uuid, profileMode = eProfileMode.TrainDone })!;
        Host.Run(0.5f);
        window.recvMessage(news, other.uuid);
        Host.Run(0.5f);
        Assert.That(Ui.isExistWindow(resource));
    }

    /// <summary>The player pressed "Speed up" in the moment in which it ended.</summary>
    [Test]
    public void aWaitThatIsOverCannotBeShortened()
    {
        // The stable stays open beneath, and the window for shortening is opened over it for a
        // horse with no wait to shorten. It has to close by itself.
        visit(eResource.UIHorseRoomWindow, Horses[0], stays: true);
        visit(eResource.UIHorseTimeReduceWindow, Horses[0], stays: true);
        Assert.That(Ui.isExistWindow(eResource.UIHorseTimeReduceWindow), Is.False);
        // A button that can be touched proves that nothing invisible was left lying over the
        // window beneath.
        Assert.That(Host.CanTouch("Feed"));
    }

    [TestCase(eResource.UIHorseRoomWindow)]
    [TestCase(eResource.UIMatingWindow)]
    [TestCase(eResource.UIStudWindow)]
    [TestCase(eResource.UITrainingWindow)]
    [TestCase(eResource.UITrainingStartWindow)]
    [TestCase(eResource.UIFeedItemWindow)]
    [TestCase(eResource.UIHorseTimeReduceWindow)]
    public void comingAndGoingLeavesNothingBehind(eResource window)
    {
        LocalMyHorse horse = Horses[0];
        // One visit before counting, so that whatever is made once and kept belongs to the
        // starting numbers. What five more visits add on top is a leak.
        visit(window, horse);
        int objects = Host.World.ObjectCount, routines = Host.World.RoutineCount;
        for (int i = 0; i < 5; i++)
            visit(window, horse);
        Assert.That((Host.World.ObjectCount, Host.World.RoutineCount), Is.EqualTo((objects, routines)));
    }

    /// <summary>
    /// Opens one window with the data that its kind needs and lets it run for half a second. Unless
    /// it is to stay, all windows are then closed and their leftovers get time to go, so that a
    /// caller can compare object counts.
    /// </summary>
    private void visit(eResource window, LocalMyHorse horse, bool stays = false)
    {
        // Windows that need to know a horse get it here. Those without a case of their own, such
        // as the training window, receive the plain data with the resource id only, so a new
        // window that needs more must have its own case.
        Ui.openGameWindow<UIWindow>(window switch
        {
            eResource.UIHorseRoomWindow => new UIHorseRoomWindowData { resourceId = window, eTab = eHorseHouseTab.HorseHouse },
            eResource.UIMatingWindow => new UIMatingWindowData { resourceId = window },
            eResource.UIStudWindow => new UIStudWindowData { resourceId = window, mare = Horses.Find(static each => each.gender == eGender.Female) },
            eResource.UITrainingStartWindow => new UITrainingStartWindowData { resourceId = window },
            eResource.UIFeedItemWindow => new UIFeedItemWindowData { resourceId = window, horseUuid = horse.uuid },
            eResource.UIHorseTimeReduceWindow => new UIHorseTimeReduceWindowData { resourceId = window, itemUuid = horse.uuid },
            _ => new UIGameWindowData { resourceId = window },
        });
        Host.Run(0.5f);
        if (stays)
            return;

        Ui.closeAllWindow();
        // Toasts go by themselves.
        Host.Run(4f);
    }

    /// <summary>
    /// The uuids of the rooms in the order of the list. Each index below itemCount must have an
    /// item, even for an empty room or the one that can be built.
    /// </summary>
    private static string[] rooms(UIHorseRoomScrollView list) => [.. Enumerable.Range(0, list.itemCount).Select(i => list.getItem(i)!.itemUuid)];
}
