/*
 * Plays a farm through named controls, keys and clock jumps, and checks what missions, income,
 * daily gifts, the season pass, presents and part-time jobs pay, show or refuse. visit() builds a
 * new FarmVisit before a test and leave() disposes of it. Tests often write the starting state
 * straight into the server's databases, then act through click(), which also runs the host so that
 * windows can open and close. pass() moves the game clock and then runs the host, so that the farm
 * can react to the new time. Balances are copied before an action and compared after it.
 */
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>A player looks after the farm's own windows, by pointer.</summary>
public class ProgressTests
{
    /// <summary>
    /// Filled by visit() before a test body runs; null! only bridges the time until then.
    /// </summary>
    private FarmVisit m_farm = null!;

    /// <summary>
    /// Read from the item helper on each access, so a test has to copy it to a local before it
    /// acts, or it would compare the new balance with itself.
    /// </summary>
    private static long Gems => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);

    private static long Gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    [SetUp]
    public void visit()
    {
        m_farm = new FarmVisit(level: 1);
        // Gives the farm two seconds to come up before a test presses anything.
        m_farm.host.Run(2f);
    }

    [TearDown]
    public void leave() => m_farm.Dispose();

    [Test]
    public void aClaimedMissionPaysOnceAndBringsTheNextOne()
    {
        // Progress goes straight to the server instead of through a ridden race. Gold is read only
        // afterwards, so the 300 below come from the claim alone.
        m_farm.server.requestProgressMission(eMission.AnyRace, 0, 0, false);
        long before = Gold;
        click("Lines/Mission1");
        click("Complete");

        Assert.That(Gold, Is.EqualTo(before + 300));
        Assert.That(m_farm.host.CanTouch("Complete"), Is.False, "it can be claimed again");
        click("UIMissionWindow/Panel/Close");
        // The mission that follows may stand at either line, so one touchable line is enough. The
        // mission window has to be closed first to reach them.
        Assert.That(m_farm.host.CanTouch("Lines/Mission3") || m_farm.host.CanTouch("Lines/Mission2"), Is.True);
        // The server's own list must have moved on as well, with 101 gone and 102 there, not just
        // the lines on screen.
        Assert.That(m_farm.server.request<S2C_GetMainMission>(new C2S_GetMainMission()).mainMissions.Select(mission => mission.id), Does.Contain(102).And.Not.Contain(101));
    }

    /// <summary>
    /// With 1,000 gold at the start, the balance runs 800 after the upgrade, 800 after collecting
    /// too early, 1,000 after ten minutes and 1,200 after twenty more hours.
    /// </summary>
    [Test]
    public void theFarmEarnsFromItsFirstUpgradeOn()
    {
        long before = Gold;
        click("Income");
        click("UIFarmFirstUpgradeWindow/Panel/Upgrade");
        Assert.That(Gold, Is.EqualTo(before - 200));

        click("Income");
        click("Collect");
        Assert.That(Gold, Is.EqualTo(before - 200), "collected before it was earned");

        // Six seconds over ten minutes, so that the income is surely due. The second click finds
        // nothing left: one collection empties it.
        pass(TimeSpan.FromMinutes(10.1));
        click("Collect");
        click("Collect");
        Assert.That(Gold, Is.EqualTo(before - 200 + 200));

        // If 200 were added for every ten minutes, twenty hours would bring 120 times 200, or
        // 24,000. Only 200 are expected, so waiting earns nothing beyond one filling.
        pass(TimeSpan.FromHours(20));
        click("Collect");
        Assert.That(Gold, Is.EqualTo(before - 200 + 200 + 200), "it piles up");
    }

    [Test]
    public void theWayToThePastureLeadsPastThePlayer()
    {
        click("Profile");
        click("Content/Ground");
        // On a farm without its first upgrade, the ground in the profile leads to the upgrade
        // window. That its button can be touched shows that the window is open and nothing lies
        // over it.
        Assert.That(m_farm.host.CanTouch("UIFarmFirstUpgradeWindow/Panel/Upgrade"), Is.True);
    }

    [Test]
    public void eachNewDayHasItsGifts()
    {
        long gems = Gems;
        // On the first new day the window is opened and closed without a gift being pressed. A day
        // later both Day2 and Day3 are taken in one visit.
        pass(TimeSpan.FromDays(1));
        click("Gifts");
        click("UILoginRewardWindow/Panel/Close");
        pass(TimeSpan.FromDays(1));
        click("Gifts");
        click("Day2/Get");
        Assert.That(m_farm.host.RunUntil(() => m_farm.host.CanTouch("UIOpenChestWindow"), 5f), "the chest opens by itself");
        // Leaves the chest by Escape, however many presses its stages need. The gift is looked for
        // before each press, so no key is sent once it can be reached; nine presses bound the loop
        // if it never can.
        for (int press = 0; press < 9 && !m_farm.host.CanTouch("Day3/Get"); press++)
        {
            m_farm.host.Key(Key.Escape);
            m_farm.host.Run(1f);
        }

        // With the last gift the window stays: a key that is meant for it must not ask whether to leave the farm.
        click("Day3/Get");
        m_farm.host.Run(5f);
        m_farm.host.Key(Key.Escape);
        m_farm.host.Run(1.5f);
        // One Escape must close the gifts, and Quests must then be within reach, which it would
        // not be with a question lying over the farm.
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UILoginRewardWindow), Is.False);
        Assert.That(m_farm.host.CanTouch("Quests"));
        Assert.That(Gems, Is.EqualTo(gems + 15));

        // The player leaves before the chest's share of the gift has arrived: nothing may stay blocked.
        click("Quests");
        // Pressed on the host directly, because click() would run another 1.5 seconds and the gift
        // could arrive before the window is closed. The four seconds after closing let whatever
        // was under way run out.
        m_farm.host.Click("Gift1/Item");
        UIHelper.instance.closeWindow(nameof(eResource.UIQuestWindow));
        m_farm.host.Run(4f);
        Assert.That(m_farm.host.CanTouch("Menu"), Is.True);
    }

    [Test]
    public void thePremiumPassOpensItsRewardsAtOnce()
    {
        // The shop helper has to be initialized before an offer is bought. The play money is
        // needed only here: the test of the offers' titles stops before the purchase is confirmed.
        GameInAppHelper.getInstance().initialize();
        PlayMoney.addForLeague(6000);
        click("SeasonPass");
        long before = Gold;
        click("Level1/Premium");
        // Pressing a premium reward without the pass must grant nothing. count() also gives zero
        // when the player has no such item yet.
        Assert.That(count(12), Is.Zero, "taken without the pass");

        click("Header/Upgrade");
        click("Offer2/Buy");
        click("Purchase/Panel/Ok");
        Assert.That(m_farm.host.CanTouch("Header/Upgrade"), Is.False, "offered again");
        // The second offer brings the tenth level along, so this reward can be taken without
        // earning a point. Gold was read before the purchase, so the difference also shows that
        // the purchase itself moved no gold.
        click("Level10/Premium");
        Assert.That(Gold, Is.EqualTo(before + 25000));
        click("Level10/Premium");
        Assert.That(Gold, Is.EqualTo(before + 25000), "taken twice");

        // Its jockey can be taught at once: the tack room calls.
        m_farm.host.World.FindComponents<UISeasonPassRewardScrollItem>().Single(static level => level.rowPassLevel == 8).m_rewardData.onPremiumReward();
        // The reward of level 8 was taken through its data, not by a click, so the time that
        // click() would have run has to be run here.
        m_farm.host.Run(3f);
        UIHelper.instance.closeAllWindow();
        // Looked up once the windows are closed; Single also demands that there is exactly one
        // such sign in the world.
        Assert.That(m_farm.host.World.FindComponents<UIItemUpgradeNotification>().Single().isActive(), Is.True);
    }

    /// <summary>The better offer lifts a player to the tenth level. Who is there already isn't promised it.</summary>
    [TestCase(9, "common_pass_inapp_bonus")]
    [TestCase(10, "common_pass_inapp_normal")]
    public void aPassPromisesOnlyLevelsThatItBrings(int level, string title)
    {
        GameInAppHelper.getInstance().initialize();
        // Set before the window is opened, so that its offers are built for this level.
        m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).initLevelExp(level);
        click("SeasonPass");
        click("Header/Upgrade");
        click("Offer2/Buy");
        // Reads the title on the offer and the one in the purchase question, since both must
        // promise the same. At level 9 the tenth is still ahead and the bonus text is due; at
        // level 10 it is reached and the normal text is due.
        string[] titles = [.. new[] { "Offer2", "Purchase" }.Select(name => m_farm.host.World.Find(name)!.FindDescendant("Title")!.GetComponent<Label>()!.Text!)];
        Assert.That(titles, Is.All.EqualTo(StringHelper.get(title, 10)));
    }

    [Test]
    public void theSeasonCallsAsSoonAsAMissionBringsItsNextLevel()
    {
        // This local hides the method pass(), so the clock can't be moved by that name within this
        // test.
        var pass = m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass));
        // Marks the free reward as received, so that it can't light the badge before the mission
        // does.
        pass.rewards.setReceived(pass.passId, isPremium: false);
        // One point short of the level. With 200 points needed, for example, this is 199, and
        // whatever the mission adds completes it.
        pass.levelExp.exp = GameTableHelper.instance.getRow<PassRewardRow>(eTable.PassReward, pass.passId)!.needPassExp - 1;
        // The database was changed behind the badges' back, so they have to be told to look again.
        // After the claim below nothing calls this: claiming must refresh the badge by itself.
        UINotificationHelper.instance.refreshAll();
        UINotification badge = m_farm.host.World.FindComponents<UISeasonPassNotification>().Single();
        Assert.That(badge.isActive(), Is.False);

        m_farm.server.requestProgressMission(eMission.AnyRace, 0, 0, false);
        click("Lines/Mission1");
        click("Complete");
        Assert.That(badge.isActive(), Is.True);
    }

    [Test]
    public void nobodyBuysPointsForASeasonThatIsOver()
    {
        // Puts the season's end ten minutes ahead on the game clock. The offers are opened while
        // it still runs, and the eleven minutes below carry the clock past the end with the offers
        // open.
        m_farm.server.getDB<CoolTimeDB>(nameof(eDB.CoolTime)).addSeasonPassCoolTime(m_farm.clock.Now.AddMinutes(10).Ticks);
        click("SeasonPass");
        click("Buy");
        Assert.That(m_farm.host.CanTouch("Offer2/Buy"), Is.True);

        pass(TimeSpan.FromMinutes(11));
        // The offers must be out of reach, and Menu within reach shows that no window stayed
        // behind over the farm.
        Assert.That(m_farm.host.CanTouch("Offer2/Buy"), Is.False);
        Assert.That(m_farm.host.CanTouch("Menu"), Is.True);
    }

    /// <summary>The purse leads from the pass, and from its offers, to horses whose feed brings the last point.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void nobodyBuysPointsForAPassThatIsFull(bool hasOffers)
    {
        var pass = m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass));
        // One level below the highest and, with the next line, one point short of it. If the table
        // ended at level 30, the player would stand at 29, and a single point would fill the pass.
        pass.initLevelExp(GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findMaxLevel(pass.seasonId) - 1);
        pass.levelExp.exp = GameTableHelper.instance.getRow<PassRewardRow>(eTable.PassReward, pass.passId)!.needPassExp - 1;
        LocalMyHorse horse = m_farm.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        // The horse's condition is low and one piece of feed, item 11, is granted, so that feeding
        // can bring the missing point.
        horse.condition = 10f;
        ItemDB items = m_farm.server.getDB<ItemDB>(nameof(eDB.Item));
        items.grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 11)!, 1);
        LocalBaseItem gems = items.findCurrency(eCurrency.Gem)!;
        click("SeasonPass");
        // With offers, they are already open while the pass fills up beneath the shop. Without,
        // the pass window has to notice on the return, before its Buy is pressed.
        if (hasOffers)
            click("Buy");

        // Opens the shop over the pass, so the feeding happens while the season's windows are
        // covered, and they come back to a pass that is full.
        click("Gold/Plus");
        FarmHorseController.getInstance().requestUseItem(11, horse.uuid, 1, null);
        UIHelper.instance.closeWindow(nameof(eResource.UIShopWindow));
        m_farm.host.Run(1f);
        // Read after the feeding, so only what the purchase would cost can make a difference.
        long before = gems.count;
        if (!hasOffers)
            click("Buy");
        // Either the offer can't be reached any more, or pressing it must cost nothing; both
        // satisfy the test.
        if (m_farm.host.CanTouch("Offer2/Buy"))
            click("Offer2/Buy");
        Assert.That(gems.count, Is.EqualTo(before));
    }

    /// <summary>The first level takes 200 points. Half of the way to the second is seen at each of the two.</summary>
    [TestCase(60, 0.6f, 0f)]
    [TestCase(150, 1f, 0.5f)]
    public void pointsFillTheWayToTheNextLevel(int points, float first, float second)
    {
        // Written before the window opens, since the ladder's bars are read right after it has.
        m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).levelExp.exp = points;
        click("SeasonPass");
        var ladder = GameUIHelper.getInstance().getWindow<UISeasonPassWindow>(nameof(eResource.UISeasonPassWindow))!.Owner.GetComponentsInChildren<UISeasonPassRewardScrollView>().Single();
        UISeasonPassRewardData one = ladder.getItem<UISeasonPassRewardScrollItem>(0)!.m_rewardData;
        UISeasonPassRewardData two = ladder.getItem<UISeasonPassRewardScrollItem>(1)!.m_rewardData;
        // The 200 points are split at the middle, 100 on the first level's bar and 100 on the
        // second's. 60 points give 60 / 100 = 0.6 here and nothing there; 150 fill this bar to 1
        // and leave 50 / 100 = 0.5 for the other.
        Assert.That(one.m_curExp.curValue / one.m_curExp.maxValue, Is.EqualTo(first).Within(0.001f));
        Assert.That(two.m_prevExp.curValue / two.m_prevExp.maxValue, Is.EqualTo(second).Within(0.001f));

        // The reward after ten levels follows the view, up to the very end of the ladder.
        Assert.That(ladder.m_tenLevelUnitRewardData.m_passLevelText.Text, Is.EqualTo("10"));
        // Jumps to the right end. The ten-level reward changes only as the view is run, hence the
        // short run before it is read again.
        ladder.scrollRect.HorizontalPosition = 1f;
        m_farm.host.Run(0.3f);
        Assert.That(ladder.m_tenLevelUnitRewardData.m_passLevelText.Text, Is.EqualTo("30"));
    }

    [Test]
    public void onlyAnOpenedPresentLeavesTheList()
    {
        // Must be in place before a present is opened, as opening asks the backend whether the
        // present may be unlocked.
        PlayFabHelper.Instance.backend = new Generous();
        // Name and instance id are the same text, so the id decides the backend's answer and the
        // name tells which row is left. The order makes Lost the first row and Given the second.
        foreach (string name in (string[])["Lost", "Given"])
            PlayFabHelper.Instance.myPresent.Add(new OnlineItem { DisplayName = name, ItemInstanceId = name });
        var window = (UIPresentWindow)GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIPresentWindow)!;
        m_farm.host.Run(1.5f);
        UIPresentScrollView list = window.Owner.GetComponentsInChildren<UIPresentScrollView>().Single();
        m_farm.host.Click(list.getItem(0)!.Owner);
        m_farm.host.Run(1.5f);
        // Generous passes Lost on to the local backend, which has no such item. A present that
        // wasn't unlocked must stay in the list.
        Assert.That(list.DataCount, Is.EqualTo(2), "the service knew no such present");

        click("Center");
        m_farm.host.Click(list.getItem(1)!.Owner);
        m_farm.host.Run(1.5f);
        // With Given gone, Lost is still the first row. The count alone would not tell which of
        // the two was removed.
        Assert.That(list.GetItemData(0).Message, Is.EqualTo("Lost"));
        Assert.That(list.DataCount, Is.EqualTo(1));
    }

    /// <summary>
    /// Taking the single present and taking the lot must both end in the same message when there is
    /// no room.
    /// </summary>
    [TestCase("UIPresentItem")]
    [TestCase("TakeAll")]
    public void aPresentedHorseWaitsForAStall(string button)
    {
        const int horse = 4031;
        m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).presents.Add(new LocalSeasonPresent(horse, 1));
        // Cuts the stable down to one stall, so that there is no free one for the presented horse.
        ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.slot = 1;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIPresentWindow);
        m_farm.host.Run(1.5f);
        click(button);
        // Searches the labels of the whole world, because it doesn't matter where the message is
        // shown, only that it is.
        Assert.That(m_farm.host.World.FindComponents<Label>().Select(static label => label.Text), Has.Member(StringHelper.get("present_horse_waits")));
    }

    [Test]
    public void presentedHorsesIntroduceThemselvesBeforeAChestIsOpened()
    {
        // 4031 is a horse and 8001 leads to a chest, so taking both at once makes two windows
        // compete for the player.
        m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).presents.AddRange([new LocalSeasonPresent(4031, 1), new LocalSeasonPresent(8001, 1)]);
        int onThePasture = m_farm.horses.Count;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIPresentWindow);
        m_farm.host.Run(1.5f);
        // Before each of the three steps the chest must not be there: taking, naming, and closing
        // the introduction. It may open only after the last one.
        foreach (string step in new[] { "TakeAll", "UIHorseNamingWindow/Panel/Ok", "UIHorseCreateWindow/Panel/Ok" })
        {
            Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIOpenChestWindow), Is.False);
            click(step);
            m_farm.host.Run(1.5f);
        }

        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIOpenChestWindow));
        // Just one horse more than before: the other present must not count as one.
        Assert.That(m_farm.horses, Has.Count.EqualTo(onThePasture + 1));
    }

    /// <summary>What greets the player after a season queues, and so do the horses.</summary>
    [Test]
    public void presentedHorsesInterruptNoChest()
    {
        // One horse and two chests. The present window is opened as a queued one, and here the
        // chests come first and the horse has to wait.
        m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).presents.AddRange([new LocalSeasonPresent(4031, 1), new LocalSeasonPresent(8001, 1), new LocalSeasonPresent(8001, 1)]);
        GameUIHelper windows = GameUIHelper.getInstance();
        windows.openPresentWindow(isQueue: true);
        m_farm.host.Run(1.5f);
        click("TakeAll");
        // While a chest is open, the horse must not be introduced. Escape leads on from stage to
        // stage, and twenty presses bound the loop should a chest never close.
        for (int i = 0; i < 20 && windows.isExistWindow(eResource.UIOpenChestWindow); i++)
        {
            Assert.That(windows.isExistWindow(eResource.UIHorseCreateWindow), Is.False);
            m_farm.host.Key(Key.Escape);
            m_farm.host.Run(1.5f);
        }

        // Once the chests are through, the horse still gets its turn and isn't forgotten.
        Assert.That(windows.isExistWindow(eResource.UIHorseCreateWindow));
    }

    /// <summary>Its stall was needed for another one before it had its turn.</summary>
    [Test]
    public void aPresentedHorseThatWasSoldIsNotIntroduced()
    {
        m_farm.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).presents.Add(new LocalSeasonPresent(4031, 1));
        GameUIHelper.getInstance().openPresentWindow(isQueue: true);
        m_farm.host.Run(1.5f);
        // Kept to find the presented horse by comparison: the adult horse that isn't in this list
        // is the new one.
        List<LocalMyHorse> before = ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult);
        // Pressed without running time afterwards, so that the horse can be sold before its
        // introduction opens. Single below demands that it is in the stable right after the press.
        m_farm.host.Click("TakeAll");
        FarmHorseController.getInstance().requestSellHorse(ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult).Except(before).Single().uuid, null);
        m_farm.host.Run(1.5f);
        // With no introduction open, the farm's own Race button can be reached.
        Assert.That(m_farm.host.CanTouch("Race"));
    }

    [Test]
    public void aMissionThatIsDoneIsAnnounced()
    {
        // Reports each kind of mission ten times, so that the test needn't know which missions the
        // player holds at the moment.
        foreach (eMission kind in Enum.GetValues<eMission>())
        {
            for (int i = 0; i < 10; i++)
                GameServer.getInstance().requestProgressMission(kind, 5000, 1);
        }

        m_farm.host.Run(0.3f);
        Assert.That(m_farm.host.World.FindComponent<UIToastMsg>(), Is.Not.Null);
    }

    /// <summary>The question may lie open until the mission comes by itself.</summary>
    [Test]
    public void whatHasComeByItselfIsNotPaidFor()
    {
        LocalDailyMission place = m_farm.server.getDB<DailyMissionDB>(nameof(eDB.DailyMission)).missions.getMission(0)!;
        // Row 0 marks the place as empty, and its next mission is due one minute from now on the
        // game clock.
        place.reset(rowId: 0, bundleId: 0, coolTime: m_farm.clock.Now.AddMinutes(1).Ticks, missionId: 0);
        LocalBaseItem gems = ItemHelper.instance.getCurrencyItem(eCurrency.Gem)!;
        // Sets the balance and the number to compare with in one go, both to 1,000.
        long before = gems.count = 1000;
        GameUIHelper.getInstance().openQuestWindow(isQueue: false);
        m_farm.host.Run(1f);
        click("Mission1/Wait/Now");
        // The question whether to pay stays open while the clock passes the one minute, so the
        // mission is there before Ok is pressed.
        pass(TimeSpan.FromMinutes(2));
        int mission = place.rowId;
        click("Ok");

        // The mission that came must still be there and no gems may be gone. The second half rules
        // out row 0: a place that had stayed empty would otherwise pass as unchanged.
        Assert.That((place.rowId, gems.count), Is.EqualTo((mission, before)).And.Not.EqualTo((0, before)));
    }

    /// <summary>Else the player would exchange a mission that is done.</summary>
    [Test]
    public void aChestFromTheQuestsMayFinishOneOfThem()
    {
        const int openOneChest = 5;
        // Puts the mission to open one chest in the first place, so that the chest of this same
        // window finishes it.
        m_farm.server.getDB<DailyMissionDB>(nameof(eDB.DailyMission)).missions.getMission(0)!.reset(openOneChest, bundleId: 610001, coolTime: 0, missionId: 5);
        // Fills the quests' reward box far enough for its chest to be opened.
        m_farm.server.getDB<QuestDB>(nameof(eDB.Quest)).rewardBox.curExp = 1000;
        GameUIHelper.getInstance().openQuestWindow(isQueue: false);
        m_farm.host.Run(1f);
        click("Chest/Open");
        UIHelper.instance.closeWindow(nameof(eResource.UIOpenChestWindow));
        m_farm.host.Run(0.5f);
        // Compared as a pair: the mission can be taken, and the button to renew it is out of
        // reach.
        Assert.That((m_farm.host.CanTouch("Mission1/Open/Take"), m_farm.host.CanTouch("Mission1/Open/Renew")), Is.EqualTo((true, false)));
    }

    [Test]
    public void aSoldHorseLeavesItsWorkToWhoCanDoIt()
    {
        HorseDB stable = m_farm.server.getDB<HorseDB>(nameof(eDB.Horse));
        // Makes the current horse good enough for the third job; the check below makes sure of
        // that before the horse is sold.
        stable.getCurHorse()!.levelExp.level = 9;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIPartTimeJobWindow);
        m_farm.host.Run(1f);
        Assert.That(m_farm.host.CanTouch("Job3/Start"), Is.True);

        // The shop covers the jobs during the sale, so their window has to look at the stable
        // again when it comes back.
        click("Gold/Plus");
        FarmHorseController.getInstance().requestSellHorse(stable.getCurHorse()!.uuid, null);
        UIHelper.instance.closeWindow(nameof(eResource.UIShopWindow));
        m_farm.host.Run(1f);
        // The horses that are left can do the first job but not the third, so a start button must
        // follow the stable as it is now.
        Assert.That((m_farm.host.CanTouch("Job1/Start"), m_farm.host.CanTouch("Job3/Start")), Is.EqualTo((true, false)));
    }

    /// <summary>
    /// An item the player never had counts as zero, not as an error.
    /// </summary>
    private static int count(int itemId) => (int)(ItemHelper.instance.getItem(itemId)?.count ?? 0);

    /// <summary>
    /// The clock jumps in one step, and only then does the host run three seconds in which the farm
    /// can notice. It needs a ManualClock as the current clock; with another kind the cast throws.
    /// </summary>
    private void pass(TimeSpan time)
    {
        ((ManualClock)Clock.Current).Advance(time);
        m_farm.host.Run(3f);
    }

    /// <summary>
    /// Runs 1.5 seconds after the press so that windows settle. A test that must act before that
    /// calls the host's Click itself.
    /// </summary>
    private void click(string name)
    {
        m_farm.host.Click(name);
        m_farm.host.Run(1.5f);
    }

    /// <summary>Hands out every present but one.</summary>
    private sealed class Generous : LocalLeagueBackend, ILeagueBackend
    {
        /// <summary>
        /// Naming the interface again on this class makes calls through ILeagueBackend land here.
        /// Since an explicit implementation can't be called by its simple name, the inner call
        /// reaches the inherited method and doesn't recurse.
        /// </summary>
        void ILeagueBackend.unlockContainer(string catalogVersion, string itemInstanceId, Action<Reply<List<OnlineItem>>> done)
        {
            // Present Lost gets the inherited backend's answer. Others are answered at once with
            // an empty list, which the present window takes as unlocked.
            if (itemInstanceId == "Lost")
                unlockContainer(catalogVersion, itemInstanceId, done);
            else
                done(new List<OnlineItem>());
        }
    }
}
