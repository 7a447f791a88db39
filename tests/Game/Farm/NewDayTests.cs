/*
 * Checks what a running game does when the date changes under it. The tests bring the farm into
 * some state, move the visit's clock by hours or days in one jump, and run the host for a few
 * seconds so that the client can notice. They then compare windows, labels, counters and server
 * data with what was noted before the jump. Windows that open by themselves may cover the one
 * under test, so some tests close those first.
 */
using Engine.Canvas.Graphics;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>A game that is left open for days.</summary>
public class NewDayTests
{
    [Test]
    public void theDayBeginsOnceThePlayerIsBackOnThePasture()
    {
        using var visit = new FarmVisit();
        visit.server.requestLogin();
        visit.host.Run(3f);
        var calls = visit.server.getDB<PlayWithDB>(nameof(eDB.PlayWith));
        // Set to something other than zero, so that the zero at the end proves a reset and not
        // merely an untouched counter.
        calls.dailyCallCount = 2;
        var passDB = visit.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass));
        int season = passDB.seasonId;
        Assert.That(season, Is.Positive);

        visit.click("Missions");
        // The jump has to reach another season, because the season id is the sign by which this
        // test sees that the new day was handled.
        visit.clock.Advance(TimeSpan.FromDays(100));
        visit.host.Run(3f);
        // With the mission window open the id must stay as it was, although the clock is 100 days
        // ahead. Closing the window is what lets the change through.
        Assert.That(passDB.seasonId, Is.EqualTo(season), "the player is busy");

        GameUIHelper.getInstance().closeWindow(nameof(eResource.UIMissionWindow));
        visit.host.Run(3f);
        Assert.That(passDB.seasonId, Is.Not.EqualTo(season));
        // Either window will do, since both can open with a new day and the order is not what is
        // tested.
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIQuestWindow) || GameUIHelper.getInstance().isExistWindow(eResource.UILoginRewardWindow));
        Assert.That(calls.dailyCallCount, Is.Zero);
    }

    /// <summary>They would show what there was to do and to get yesterday. What the day brings may lie over them first.</summary>
    [TestCase(eResource.UIQuestWindow, "Taken")]
    [TestCase(eResource.UIPartTimeJobWindow, "ShowAd")]
    public void aWindowOfTheDayGoesOnWithTheNewOne(eResource opened, string doneMark)
    {
        using var visit = new FarmVisit();
        visit.server.requestLogin();
        visit.host.Run(3f);
        // Stored before the window opens, so that the job window is built from a job with 3 plays
        // behind it. The quest case runs through the same line but looks at another mark.
        visit.server.getDB<FarmDB>(nameof(eDB.Farm)).keepPartTimeJob(new LocalPartTimeJob(ePartTimeJobId.HorseHoofChange) { playCount = 3 });
        GameUIHelper windows = GameUIHelper.getInstance();
        windows.openOverFarm(opened);
        visit.host.Run(1f);
        UIWindow window = windows.getWindow<UIWindow>(opened.ToString())!;
        // The window and its mark are held as objects, not looked up again later. The final check
        // therefore demands that this very window survives and is refreshed; a closed and reopened
        // one would fail it.
        SceneObject done = window.Owner.Tree().First(part => part.Name == doneMark);
        Assert.That(done.ActiveSelf, Is.True);

        visit.clock.Advance(TimeSpan.FromDays(1));
        visit.host.Run(3f);
        Assert.That(visit.server.isNewDay, Is.False);
        // Up to 4 windows lying over the tested one are closed from the top. The loop stops as
        // soon as the tested one is current, so that it is not closed itself.
        for (int i = 0; i < 4 && !windows.isCurrentWindow(opened); i++)
            visit.click("Close", 1f);
        Assert.That((window.IsAlive(), done.ActiveSelf), Is.EqualTo((true, false)));

        // One more click must be enough to be rid of it; a window that was queued a second time
        // for the new day would show up here.
        visit.click("Close", 1f);
        Assert.That(windows.isExistWindow(opened), Is.False, "it comes back by itself");
    }

    [Test]
    public void theCardAmongTheGiftsTurnsIntoGear()
    {
        using var visit = new FarmVisit();
        GameTableHelper tables = GameTableHelper.instance;
        // Takes the gift from the table instead of naming a day: the first row whose reward is an
        // item with the random card as its parent type. Its day, type and count steer the rest of
        // the test.
        LoginRewardRow gift = tables.getTable<LoginRewardTable>(eTable.LoginReward).rows.First(row => tables.getRow<ItemRow>(eTable.Item, row.rewardId)!.parentsType == (int)eItem.RandomCard);
        // The answer is changed in the callback: it gets the rewards of the gift's type, and the
        // chosen gift is marked as ready to be taken, whatever day the player is on.
        visit.server.requestGetLoginRewardStatus(s2c =>
        {
            s2c.loginRewards.create(gift.type);
            s2c.loginRewards.find(gift.id)!.receiveStatus = eReceiveStatus.Possible;
        });
        // They open by themselves.
        visit.host.Run(3f);
        // Counted before the gift is taken. With 5 pieces now and a reward count of 1, there must
        // be 6 afterwards, and no card may be left over.
        long before = countGear();
        visit.click($"Day{gift.day}/Get", 1f);
        visit.click("Tap", 3f);
        visit.click("Ok", 1f);

        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UILoginRewardWindow));
        Assert.That(countGear(), Is.EqualTo(before + gift.rewardCount));
        Assert.That(visit.server.getDB<ItemDB>(nameof(eDB.Item)).findItems((int)eItem.RandomCard), Is.Empty);

        // Gear means items of the two parent types Equip and Npc here. The counts are added up, so
        // two of a kind in one entry count as two.
        static long countGear() => ItemHelper.instance.all.Where(static item => (eItem)item.parentsType is eItem.Equip or eItem.Npc).Sum(static item => item.count);
    }

    [Test]
    public void eachWeekBringsItsPresent()
    {
        using var visit = new FarmVisit();
        SocialHelper.instance.initialize();
        // The league login is sent from the callback of the social login, so it follows once that
        // has answered.
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: false, (_, _) => visit.server.requestLeagueLogin());
        visit.server.requestLogin();
        visit.host.Run(1f);
        visit.enter();
        for (int week = 0; week < 2; week++)
        {
            // The gifts of the day come first.
            for (visit.host.Run(3f); !visit.host.CanTouch("Present"); visit.host.Run(2f))
                visit.click("Close");
            visit.click("Present");
            long gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
            visit.click("Center", seconds: 3f);
            Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.GreaterThan(gems));
            // Taken once, the present must be out of reach until the clock moves on by 7 days. The
            // second round of the loop proves that it returns.
            Assert.That(visit.host.CanTouch("Present"), Is.False);
            visit.clock.Advance(TimeSpan.FromDays(7));
        }
    }

    [Test]
    public void tomorrowIsAnotherDayAfterMidnight()
    {
        using var visit = new FarmVisit();
        visit.server.requestLogin();
        visit.host.Run(3f);
        string? before = read();
        visit.clock.Advance(TimeSpan.FromDays(1));
        visit.host.Run(3f);
        Assert.That(read(), Is.Not.EqualTo(before));

        // The counter is found even while it is hidden, and Single fails if there is none or more
        // than one.
        string? read() => visit.host.World.FindComponents<UITomorrowLoginReward>(includeInactive: true).Single().Owner.Find("Count")!.GetComponent<Label>()!.Text;
    }

    [Test]
    public void theGiftsThatAreOpenOverMidnightShowTheNextOne()
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        visit.click("Gifts");
        // This has to be false first, or the check after midnight would prove nothing.
        Assert.That(visit.host.CanTouch("Day2/Get"), Is.False);
        visit.clock.Advance(TimeSpan.FromDays(1));
        visit.host.Run(0.5f);
        Assert.That(visit.host.CanTouch("Day2/Get"), Is.True);
    }

    /// <summary>No second of game time goes by while the computer sleeps.</summary>
    [Test]
    public void foalsAndRewardsThatBecameReadyMeanwhileAreCalledOut()
    {
        using var visit = new FarmVisit();
        LocalMyHorse foal = ItemHelper.instance.getMyHorseAll()[1];
        foal.itemEvent = eItemEvent.GrowUp;
        // The foal has 3600 seconds to go, and the jump of 2 hours below is 7200, so it is grown
        // well before the clock stops. The event and its cool time are set before the farm is
        // entered.
        visit.server.getDB<CoolTimeDB>(nameof(eDB.CoolTime)).addCoolTimeFromNow(foal.uuid, (int)eItemEvent.GrowUp, 3600);
        visit.enter();
        visit.host.Run(3f);
        SceneObject grown = visit.host.World.FindComponents<UIGrowUpNotification>().Single().m_icon;
        SceneObject quests = visit.host.World.FindComponents<UIQuestNotification>().Single().m_icon;
        // Both icons must be dark before the jump, so that their lighting up can only come from
        // it.
        Assert.That((grown.ActiveSelf, quests.ActiveSelf), Is.EqualTo((false, false)));

        visit.clock.Advance(TimeSpan.FromHours(2));
        visit.host.Run(3f);
        Assert.That((foal.itemEvent, grown.ActiveSelf, quests.ActiveSelf), Is.EqualTo((eItemEvent.Child, true, true)));
    }
}
