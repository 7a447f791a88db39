/*
 * Checks how a farm's income is offered and announced once its timer runs out. Before each test,
 * visit() makes sure the ground has a level, enters the farm and sets the clock 5.5 seconds before
 * the income is due. From then on the clock moves with the frames, so running the host is what
 * lets the income ripen. The tests then look at the button that collects it or at the line that
 * announces it.
 */
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>A new player waits for his farm's gold.</summary>
public class IncomeTests
{
    private FarmVisit m_farm = null!;

    private static long gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    [SetUp]
    public void visit()
    {
        m_farm = new FarmVisit(level: 1);
        // Ground at level 0 is raised by 1 through the server before the farm is entered, as the
        // timer looked up below is that of this ground.
        if (UIFarmIncomeTimer.ground is { level: 0 } ground)
            m_farm.server.request<S2C_UpgradeItem>(new C2S_UpgradeItem { buildingUuid = ground.uuid, value = 1 });
        m_farm.enter();
        m_farm.host.Run(3f);
        long end = GameCoolTimeHelper.getInstance().findCoolTime(UIFarmIncomeTimer.ground!.uuid, (int)eItemEvent.Opening)!.coolTime;
        // The cool time is the due moment in ticks. A test thus starts while the income is still
        // pending, and a run of 8 seconds passes the moment by 2.5.
        m_farm.clock.Set(new DateTime(end).AddSeconds(-5.5));
        m_farm.host.World.FrameBegan += () => m_farm.clock.Advance(HeadlessHost.FrameSeconds);
    }

    [TearDown]
    public void leave() => m_farm.Dispose();

    [Test]
    public void itCanBeTakenAsSoonAsItIsOffered()
    {
        m_farm.click("Income");
        SceneObject collect = m_farm.host.World.FindComponents<UIFarmStatusIncome>().Single().Owner.Find("Collect")!;
        UIInteractableButton button = collect.GetComponentInChildren<UIInteractableButton>(includeInactive: true)!;
        Assert.That(m_farm.host.RunUntil(button.isInteractable, 10f));
        long before = gold;
        m_farm.host.Click(collect);
        Assert.That(gold, Is.GreaterThan(before));
    }

    [Test]
    public void aLineTellsWhoeverStandsOnTheFarm()
    {
        Label line = m_farm.host.World.FindComponents<UIFarmCoolTimeAlarm>(includeInactive: true).Single().m_text;
        Assert.That(line.Owner.ActiveInHierarchy, Is.False);
        m_farm.host.Run(8f);
        Assert.That((line.Owner.ActiveInHierarchy, line.Text), Is.EqualTo((true, StringHelper.get("system_enable_income_collect"))));
    }

    /// <summary>What waits already when he comes is found before his level is known.</summary>
    [TestCase(40, false)]
    [TestCase(5, true)]
    public void theLineIsForNewPlayers(int level, bool isTold)
    {
        // The income falls due during these 8 seconds, so the second entry below meets one that is
        // waiting already.
        m_farm.host.Run(8f);
        m_farm.server.getDB<UserDB>(nameof(eDB.User)).userLevel.level = level;
        m_farm.enter();
        m_farm.host.Run(3f);
        // The day's missions may lie over it.
        Assert.That(m_farm.host.World.FindComponents<UIFarmCoolTimeAlarm>(includeInactive: true).Single().Owner.ActiveSelf, Is.EqualTo(isTold));
    }
}
