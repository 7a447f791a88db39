/*
 * Follows chests from the shelf to the last card through the status, opening and result windows.
 * The helper place puts a chest on the shelf, and a test then either sets it to OpenDone by hand
 * or starts its wait and moves Time forward. Time.Advance only moves the clock; Host.Run is what
 * lets the windows notice it. Several tests check above all that the player can get out again,
 * whatever interrupts the opening.
 */
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class ChestTests : HorseFixture
{
    [Test]
    public void everyTapTurnsOrPutsAwayACardUntilAllAreListed()
    {
        LocalBaseItem chest = place(8003);
        // Set by hand to skip the wait, since only the opening itself is tested here.
        chest.itemEvent = eItemEvent.OpenDone;
        UIOpenChestWindow window = open(chest, eBoxOpenType.None);
        var cards = window.Owner.GetComponentInChildren<UIOpenChestWindowCardBundle>(includeInactive: true)!;
        Assert.That(Host.RunUntil(() => cards.m_tapObject.ActiveInHierarchy, 5f), $"{window.state}");
        int count = cards.cardCount;
        Assert.That(count, Is.GreaterThan(1));
        // Ten seconds without a tap must not turn a card.
        Host.Run(10f);
        Assert.That(cards.cardCount, Is.EqualTo(count), "they wait for the player");
        // Each card takes two taps, one to turn it and one to put it away. With three cards left
        // runs 2, 1, 0: the count falls with the first tap of each pair, and the tap object must
        // still be there for the second.
        for (int left = count - 1; left >= 0; left--)
        {
            cards.onTap();
            Host.Run(1.2f);
            Assert.That((cards.cardCount, cards.m_tapObject.ActiveInHierarchy), Is.EqualTo((left, true)));
            cards.onTap();
            Host.Run(0.5f);
        }

        Assert.That(window.state, Is.EqualTo(UIOpenChestStateMachine.eState.Result));
        // The list at the end has to hold as many things as there were cards, so none is lost on
        // the way.
        Assert.That(window.Owner.GetComponentInChildren<UIOpenChestWindowScrollView>(includeInactive: true)!.itemCount, Is.EqualTo(count));
        Host.Run(20f);
        Assert.That(Ui.isCurrentWindow(eResource.UIOpenChestWindow), "it closes while the player reads");
        // Only the player's own step back closes the window, and by then the chest must be gone
        // from his things.
        window.back();
        Host.Run(1f);
        Assert.That(Ui.isExistWindow(eResource.UIOpenChestWindow), Is.False);
        Assert.That(ItemHelper.instance.isExist(chest.uuid), Is.False);
    }

    [Test]
    public void aChestThatMayNotBeOpenedLetsThePlayerGo()
    {
        // This chest was placed but never started or made ready. The window opens all the same and
        // has to close by itself, or the player would be stuck in it.
        open(place(8001), eBoxOpenType.None);
        Host.Run(2f);

        Assert.That(Ui.isExistWindow(eResource.UIOpenChestWindow), Is.False);
    }

    /// <summary>A new horse introduces itself while the window moves in, the chest drops, the light floods the screen, or the cards fan out.</summary>
    [TestCase(0.1f)]
    [TestCase(1f)]
    [TestCase(2.2f)]
    [TestCase(2.4f)]
    [TestCase(2.6f)]
    public void aChestThatWasHiddenWhileItOpenedLetsThePlayerGo(float seconds)
    {
        LocalBaseItem chest = place(8003);
        chest.itemEvent = eItemEvent.OpenDone;
        UIOpenChestWindow window = open(chest, eBoxOpenType.None);
        // The moment of the interruption, counted from the opening of the window. The values lie
        // close together around 2.4 because several steps follow each other quickly there.
        Host.Run(seconds);
        Ui.openGameWindow<UIWindow>(new UIHorseCreateWindowData { resourceId = eResource.UIHorseCreateWindow, horseUuid = Horses[0].uuid, isNamed = true });
        Host.Run(4f);
        // This Ok belongs to the horse's window, which lies on top. The later one belongs to the
        // list of the chest.
        Host.Click("Ok");
        Host.Run(5f);
        // Where the opening goes on depends on the moment of the interruption. Skip is clicked
        // only if the cards still wait for taps, as there is nothing to skip in another state.
        if (window.state == UIOpenChestStateMachine.eState.TapCard)
            Host.Click("Skip");
        Host.Run(1f);
        Host.Click("Ok");
        Host.Run(1f);
        Assert.That(Ui.isExistWindow(eResource.UIOpenChestWindow), Is.False, $"{window.state}");
    }

    [Test]
    public void aChestThrowsOutEachThingAndThenLetsThePlayerGo()
    {
        LocalBaseItem chest = place(8003);
        chest.itemEvent = eItemEvent.OpenDone;
        var window = Ui.openGameWindow<UIBoxResultWindow>(new UIBoxResultWindowData { resourceId = eResource.UIBoxResultWindow, itemUuid = chest.uuid, itemId = chest.id })!;
        List<string> shown = [];
        // The limit of 30 makes a window that never closes fail the test instead of holding it up
        // forever.
        for (int touches = 0; touches < 30 && Ui.isExistWindow(eResource.UIBoxResultWindow); touches++)
        {
            Host.Run(4f);
            // Distinct counts a thing once for each stop, even if two profiles show it at the same
            // time. The number of times a uuid appears in the whole list is then the number of
            // stops at which it was seen.
            shown.AddRange(window.Owner.GetComponentsInChildren<UIItemProfile>().Select(static card => card.itemUuid).Distinct());
            window.back();
            Host.Run(1f);
        }

        Assert.That(Ui.isExistWindow(eResource.UIBoxResultWindow), Is.False);
        // Once out of the chest, once in the row.
        Assert.That(shown.GroupBy(static uuid => uuid).Select(static times => times.Count()).ToList(), Has.Count.GreaterThan(1).And.All.EqualTo(2));
        // Whatever was shown must really belong to the player.
        Assert.That(shown.TrueForAll(ItemHelper.instance.isExist), Is.True);
    }

    /// <summary>The last mission of the story pays two.</summary>
    [Test]
    public void chestsThatAMissionPaysOpenOneAfterTheOther()
    {
        GameServer server = GameServer.getInstance();
        LocalMainMission mission = new(803);
        MissionRow goal = GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, mission.localMissions[0].id)!;
        // Feeds the mission its own goal, so it is fulfilled whatever the table asks for.
        mission.ProgressMission(goal.missionType, goal.missionValue[0], goal.missionValue[^1]);
        // Put in first place, so that it is the main mission that the window shows and
        // clickComplete pays out.
        server.getDB<UserDB>(nameof(eDB.User)).missions.GetMainMissions().Insert(0, mission);
        Ui.openGameWindow<UIWindow>(eResource.UIMissionWindow);
        Host.Run(1f);
        Host.World.FindComponent<UIMainMissionInfo>()!.clickComplete();

        for (int chests = 0; chests < 2; chests++)
        {
            Host.Run(5f);
            // Fetched again in each round, because the second chest may come in a window of its
            // own.
            UIOpenChestWindow window = Ui.getWindow<UIOpenChestWindow>(nameof(eResource.UIOpenChestWindow))!;
            // The first step back skips to the result, the second leaves it. Only then is it the
            // next chest's turn.
            window.back();
            Host.Run(1f);
            Assert.That(window.state, Is.EqualTo(UIOpenChestStateMachine.eState.Result));
            window.back();
            Host.Run(1f);
        }

        Assert.That(Ui.isExistWindow(eResource.UIOpenChestWindow), Is.False);
        Assert.That(server.getDB<ItemDB>(nameof(eDB.Item)).findById(8005), Is.Null);
    }

    [Test]
    public void aChestCanBeOpenedAsSoonAsTheOtherOneIsReady()
    {
        // Two chests of the same kind: while the first one is opening, the second may not be
        // started.
        LocalBaseItem first = place(8001), second = place(8001);
        GameServer.getInstance().startEvent(first);
        Ui.openGameWindow<UIBoxStatusWindow>(new UIBoxStatusWindowData { resourceId = eResource.UIBoxStatusWindow, itemUuid = second.uuid });
        Host.Run(1f);
        Assert.That(Host.CanTouch("Start"), Is.False);

        // The window of the second chest is still open when the first becomes ready. It has to
        // free its button without being opened again.
        Time.Advance(TimeSpan.FromDays(1));
        Host.Run(3f);
        Assert.That((first.itemEvent, Host.CanTouch("Start")), Is.EqualTo((eItemEvent.OpenDone, true)));
    }

    /// <summary>The player touched it in its last second, or first of all after a sleep of the computer.</summary>
    [Test]
    public void aChestThatHasJustBecomeReadyOpens()
    {
        LocalBaseItem chest = place(8001);
        GameServer.getInstance().startEvent(chest);
        Host.Run(1f);
        // No time is run between the jump of the clock and the opening of the window. So it meets
        // a chest whose wait is over, but whose end nobody has dealt with yet.
        Time.Advance(TimeSpan.FromDays(1));
        Ui.openGameWindow<UIBoxStatusWindow>(new UIBoxStatusWindowData { resourceId = eResource.UIBoxStatusWindow, itemUuid = chest.uuid });
        Host.Run(2f);

        // The status window must give way to the opening by itself, without a click.
        Assert.That((Ui.isExistWindow(eResource.UIBoxStatusWindow), Ui.isExistWindow(eResource.UIOpenChestWindow)), Is.EqualTo((false, true)));
    }

    [Test]
    public void payingTurnsTheWaitIntoAnOpenChestForThePriceShown()
    {
        LocalBaseItem chest = place(8001);
        var status = Ui.openGameWindow<UIBoxStatusWindow>(new UIBoxStatusWindowData { resourceId = eResource.UIBoxStatusWindow, itemUuid = chest.uuid })!;
        Host.Run(1f);
        // The first click only starts the wait. The window is opened a second time to pay for the
        // rest of it.
        status.OnClickBox();
        Host.Run(1f);
        Assert.That(chest.itemEvent, Is.EqualTo(eItemEvent.Opening));

        status = Ui.openGameWindow<UIBoxStatusWindow>(new UIBoxStatusWindowData { resourceId = eResource.UIBoxStatusWindow, itemUuid = chest.uuid })!;
        Host.Run(1f);
        long gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
        // Read just before the click, with no time run in between, so that it is the price for the
        // same remaining wait.
        int price = GameHelper.getOpenBoxCash(chest.uuid);
        status.onClickCash();
        Host.Run(2f);

        Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.EqualTo(gems - price));
        Assert.That(Ui.isExistWindow(eResource.UIOpenChestWindow), Is.True);
    }

    /// <summary>
    /// Three copies where one is needed read 3/1. At level 15 there is no next level to count for,
    /// so MAX stands in their place.
    /// </summary>
    [TestCase(1, "3/1")]
    [TestCase(15, "MAX")]
    public void aTurnedCardTellsWhatIsNewAndCountsUp(int level, string copies)
    {
        LocalBaseItem gear = GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item)).grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 1131)!, 3);
        gear.level = level;
        ItemHelper.instance.add(gear);
        Ui.openItemWindow(gear, 3, isNew: true);
        Host.Run(1f);
        // The card lies face down at first, and its texts are read only after this tap and the
        // time for turning.
        Ui.getWindow<UIOpenItemWindow>(nameof(eResource.UIOpenItemWindow))!.onTap();
        Host.Run(3f);

        UICardData face = Host.World.FindComponent<UICardData>()!;
        Assert.That((face.m_new.ActiveInHierarchy, face.m_gradeCount.gauge.m_value!.Text), Is.EqualTo((true, copies)));
    }

    /// <summary>
    /// Opens the chest by the game's own entry and then looks the window up, since that call hands
    /// none back. It must be there at once, before any time is run.
    /// </summary>
    private UIOpenChestWindow open(LocalBaseItem chest, eBoxOpenType type)
    {
        Ui.openChestWindow(chest.uuid, chest.id, type);
        return Ui.getWindow<UIOpenChestWindow>(nameof(eResource.UIOpenChestWindow))!;
    }

    /// <summary>
    /// Puts a chest on the farm in the server's stores and tells ItemHelper of it too. Both are
    /// needed, as the server runs the wait while the windows look the chest up in ItemHelper.
    /// </summary>
    private static LocalBaseItem place(int id)
    {
        GameServer server = GameServer.getInstance();
        LocalBaseItem chest = BoxRules.place(server.getDB<FarmDB>(nameof(eDB.Farm)), server.getDB<ItemDB>(nameof(eDB.Item)), GameTableHelper.instance.getRow<ItemRow>(eTable.Item, id)!)!;
        ItemHelper.instance.add(chest);
        return chest;
    }
}
