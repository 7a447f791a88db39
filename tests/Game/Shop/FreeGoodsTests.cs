/*
 * Watches shop goods change with time while the shop stays open. A clock moved by hand replaces
 * the waiting, and the host then runs for a few seconds so that the labels catch up. One test
 * takes a free item twice, the other counts tickets that arrive by themselves.
 */
using Engine.Canvas.Graphics;
using Engine.Storage;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class FreeGoodsTests
{
    [Test]
    public void whatIsFreeCanBeTakenAgainWhenItsTimeHasCome()
    {
        using var farm = new StartedGame(new MemoryPreferenceStore());
        var clock = (ManualClock)Clock.Current;
        farm.skipStory();
        Assert.That(farm.reach("Farm_UI"));
        clock.Advance(5d);
        farm.host.Run(3f);
        UIHelper.instance.closeAllWindow();
        GameUIHelper.getInstance().openShop(eShopCategory.Feed, eItemShopTab.None);
        farm.host.Run(2f);
        UIItemShopScrollItem feed = farm.host.World.FindComponents<UIItemShopScrollItem>().First(static item => item.m_FreeParent.ActiveInHierarchy);
        // The second round uses the same list entry, so it must become free again without the shop
        // being reopened.
        for (int visit = 0; visit < 2; visit++)
        {
            Assert.That((feed.m_FreeParent.ActiveSelf, feed.m_coolTimeParent.ActiveSelf), Is.EqualTo((true, false)));
            long owned = ItemHelper.instance.getItemCount(feed.itemId);
            feed.onClick();
            // A sponsor break comes before the goods, so its whole length is waited for, and a
            // little more.
            farm.host.Run(UISponsorBreak.Seconds + 3f);
            Assert.That(ItemHelper.instance.getItemCount(feed.itemId), Is.GreaterThan(owned));
            // Running the host does not move the clock, so the full hour is still shown.
            Assert.That((feed.m_FreeParent.ActiveSelf, feed.m_coolTime.Text), Is.EqualTo((false, "01:00:00")));
            // One second more than the 3600 of the wait.
            clock.Advance(3601d);
            farm.host.Run(2f);
        }
    }

    [Test]
    public void theOpenShopCountsLeagueTicketsThatComeByThemselves()
    {
        const int LeagueTicket = 12001;
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        GameUIHelper.getInstance().openShop(eShopCategory.Ticket, eItemShopTab.None);
        farm.host.Run(1f);
        Label owned = farm.host.World.FindComponents<UIItemShopScrollItem>().First(static item => item.itemId == LeagueTicket).Owner.Find("Owned/Count")!.GetComponent<Label>()!;
        Assert.That(owned.Text, Is.EqualTo("1"));
        // Two tickets are added in three hours, and the open label must go from 1 to 3.
        farm.clock.Advance(TimeSpan.FromHours(3));
        farm.host.Run(3f);
        Assert.That(owned.Text, Is.EqualTo("3"));
    }
}
