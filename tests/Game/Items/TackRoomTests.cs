using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Tests;

public class TackRoomTests : HorseFixture
{
    [Test]
    public void aChosenJockeyIsBroughtToTheNextLevel()
    {
        GameServer server = GameServer.getInstance();
        LocalBaseItem jockey = server.getDB<ItemDB>(nameof(eDB.Item)).grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 3112)!, 9);
        if (!ItemHelper.instance.isExist(jockey.uuid))
            ItemHelper.instance.add(jockey);
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 100_000;
        UIBoxWindow room = Ui.openGameWindow<UIBoxWindow>(eResource.UIBoxWindow)!;
        Host.Run(1f);
        room.Owner.GetComponentInChildren<UIBoxTab>()!.setTab((int)eBoxTab.Npc);
        Host.Run(0.5f);
        room.Owner.GetComponentsInChildren<UICollectionNpcScrollItem>().Single(static person => person.rowId == 3112).onClick();
        room.Owner.GetComponentInChildren<UIItemUpgrade>()!.clickUpgrade();

        Assert.That(jockey.level, Is.EqualTo(2));

        // New horseshoes lead back to the gear.
        room.selectEquipTab(UIEquipTab.eTabId.Shoe, 1402);
        Host.Run(0.5f);
        Assert.That(room.Owner.GetComponentsInChildren<UIEquipItemScrollItem>().Select(static item => item.rowId), Does.Contain(1402).And.Not.Contain(3112));
    }
}
