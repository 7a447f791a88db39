/*
 * Visits a barn with two growing foals and checks that its cards and its growth window keep up
 * with what happens. The setup changes the server's data first and enters the farm afterwards, so
 * that both foals are there when the barn opens. From there the tests click their way on, each
 * click followed by time for the screen to settle.
 */
using Engine.Canvas.Graphics;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Tests;

public class FoalBarnTests
{
    private FarmVisit m_farm = null!;

    [SetUp]
    public void enterBarn()
    {
        m_farm = new FarmVisit(horseCount: 4);
        // The added slot makes room for the second foal; without it the second request below could
        // not bring one.
        m_farm.server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.FoalHouse)!.addSlot(1);
        m_farm.server.getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gold, 10_000);
        // The mares are picked into an array first, as the requests add foals to the horses being
        // searched.
        foreach (LocalMyHorse mare in m_farm.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses().Where(static horse => horse.gender == eGender.Female).Take(2).ToArray())
            Assert.That(m_farm.server.request<S2C_Mating>(new C2S_Mating { femaleUuid = mare.uuid, studHorseId = 1 }).newHorse, Is.Not.Null);
        m_farm.enter();
        m_farm.host.Run(2f);
        m_farm.click("HorseHouse", 1.5f);
        m_farm.click("Foals", 1.5f);
    }

    [TearDown]
    public void leave() => m_farm.Dispose();

    /// <summary>From one foal the player steps to the next, and helps that one.</summary>
    [Test]
    public void whatAFoalWasGivenIsSeenOnItsCard()
    {
        string[] before = readCards();

        // "Next" comes before the shop, so the milk goes to the second foal. The first card must
        // therefore read as before and the second one differently.
        foreach (string step in new[] { "Grow", "Next", "Grade/Shop", "Item/Buy", "Item/Use", "Panel/Close", "Close" })
            m_farm.click(step, 1.5f);

        string[] after = readCards();
        Assert.That((after[0] == before[0], after[1] == before[1]), Is.EqualTo((true, false)), after[1]);

        // Joins the texts of a card's labels into one string, so a change in any of them shows.
        string[] readCards() =>
        [
            .. m_farm.host.World.FindComponents<UIFoalRoomScrollItemGrowth>()
                .Select(static card => string.Join(' ', card.Owner.GetComponentsInChildren<Label>().Select(static label => label.Text))),
        ];
    }

    [Test]
    public void aFoalThatGrewUpBehindAMinimisedGameIsReady()
    {
        m_farm.click("Grow", 1.5f);
        Assert.That(m_farm.host.CanTouch("Time/Skip"));
        // The window stays open over the day away, so it must swap its buttons by itself on
        // return.
        m_farm.beAway(TimeSpan.FromDays(1));
        Assert.That((m_farm.host.CanTouch("Time/Skip"), m_farm.host.CanTouch("Complete")), Is.EqualTo((false, true)));
    }
}
