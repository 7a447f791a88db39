/*
 * Plays through the farm's windows by clicking named objects and checks the outcome by the
 * player's gold, items and what can be touched. Each test gets a FarmVisit of its own, which leave
 * disposes of. The helpers click and pass run the host afterwards, so that the interface can react
 * before the next step.
 */
using Engine.Timing;
using Fernhoof.Tests.Game.world.farm;

namespace Fernhoof.Tests.Game.ui.farm;

/// <summary>A player looks after the farm's own windows, by pointer.</summary>
public class ProgressTests
{
    private FarmVisit m_farm = null!;

    private static long Gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    [SetUp]
    public void visit()
    {
        m_farm = new FarmVisit(level: 1);
        m_farm.host.Run(2f);
    }

    [TearDown]
    public void leave() => m_farm.Dispose();

    [Test]
    public void aClaimedMissionPaysOnceAndBringsTheNextOne()
    {
        // Progress is reported straight to the server, so no race has to be run.
        m_farm.server.requestProgressMission(eMission.AnyRace, 0, 0, false);
        long before = Gold;
        click("Lines/Mission1");
        click("Complete");

        Assert.That(Gold, Is.EqualTo(before + 300));
        Assert.That(m_farm.host.CanTouch("Complete"), Is.False, "it can be claimed again");
        click("UIMissionWindow/Panel/Close");
        Assert.That(m_farm.host.CanTouch("Lines/Mission3") || m_farm.host.CanTouch("Lines/Mission2"), Is.True);
        // The server must agree with the windows: mission 101 is gone and 102 has taken its place.
        Assert.That(m_farm.server.request<S2C_GetMainMission>(new C2S_GetMainMission()).mainMissions.Select(mission => mission.id), Does.Contain(102).And.Not.Contain(101));
    }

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

        // Slightly more than ten minutes, so that the wait is surely over.
        pass(TimeSpan.FromMinutes(10.1));
        click("Collect");
        // The second click must add nothing: 200 spent and 150 earned leave 50 less than before,
        // while a double payment would leave 100 more.
        click("Collect");
        Assert.That(Gold, Is.EqualTo(before - 200 + 150));
    }

    [Test]
    public void theWayToThePastureLeadsPastThePlayer()
    {
        click("Profile");
        click("Houses/Ground");
        Assert.That(m_farm.host.CanTouch("UIFarmFirstUpgradeWindow/Panel/Upgrade"), Is.True);
    }

    [Test]
    public void eachNewDayHasItsGifts()
    {
        int carrots = count(11);
        pass(TimeSpan.FromDays(1));
        click("Gifts");
        click("Day2/Get");
        click("UILoginRewardWindow/Panel/Close");
        Assert.That(count(11), Is.EqualTo(carrots + 5));

        // The player leaves before the chest's share of the gift has arrived: nothing may stay blocked.
        click("Quests");
        // Clicks through the host directly, because the helper's 1.5 seconds would give the gift
        // time to arrive before the window closes. The four seconds afterwards let it come in
        // late.
        m_farm.host.Click("Gift1/Item");
        UIHelper.instance.closeWindow(nameof(eResource.UIQuestWindow));
        m_farm.host.Run(4f);
        Assert.That(m_farm.host.CanTouch("Options"), Is.True);
    }

    [Test]
    public void thePremiumPassOpensItsRewardsAtOnce()
    {
        GameInAppHelper.getInstance().initialize();
        click("SeasonPass");
        click("Level5/Premium");
        // Read after the first click on the premium reward, so the 2750 covers only what the
        // purchase and the later click bring.
        long before = Gold;
        click("Header/Upgrade");
        click("Offer2/Buy");
        click("Purchase/Panel/Ok");
        click("Level5/Premium");
        Assert.That(Gold, Is.EqualTo(before + 2750));
        click("Level5/Premium");
        Assert.That(Gold, Is.EqualTo(before + 2750), "taken twice");
    }

    /// <summary>
    /// An item the player does not own counts as zero.
    /// </summary>
    private static int count(int itemId) => (int)(ItemHelper.instance.getItem(itemId)?.count ?? 0);

    private void pass(TimeSpan time)
    {
        ((ManualClock)Clock.Current).Advance(time);
        m_farm.host.Run(2f);
    }

    private void click(string name)
    {
        m_farm.host.Click(name);
        m_farm.host.Run(1.5f);
    }
}
