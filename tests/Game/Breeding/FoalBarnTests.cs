using Engine.Canvas.Graphics;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Tests;

public class FoalBarnTests
{
    /// <summary>From one foal the player steps to the next, and helps that one.</summary>
    [Test]
    public void whatAFoalWasGivenIsSeenOnItsCard()
    {
        using var farm = new FarmVisit(horseCount: 4);
        farm.server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.FoalHouse)!.addSlot(1);
        farm.server.getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gold, 10_000);
        foreach (LocalMyHorse mare in farm.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses().Where(static horse => horse.gender == eGender.Female).Take(2).ToArray())
            Assert.That(farm.server.request<S2C_Mating>(new C2S_Mating { femaleUuid = mare.uuid, studHorseId = 1 }).newHorse, Is.Not.Null);
        farm.enter();
        farm.host.Run(2f);
        farm.click("HorseHouse", 1.5f);
        farm.click("Foals", 1.5f);
        string[] before = readCards();

        foreach (string step in new[] { "Grow", "Next", "Grade/Shop", "Item/Buy", "Item/Use", "Panel/Close", "Close" })
            farm.click(step, 1.5f);

        string[] after = readCards();
        Assert.That((after[0] == before[0], after[1] == before[1]), Is.EqualTo((true, false)), after[1]);

        string[] readCards() =>
        [
            .. farm.host.World.FindComponents<UIFoalRoomScrollItemGrowth>()
                .Select(static card => string.Join(' ', card.Owner.GetComponentsInChildren<Label>().Select(static label => label.Text))),
        ];
    }
}
