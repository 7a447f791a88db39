/*
 * Raises a jockey by one level in the tack room and checks that the horse's profile there keeps
 * up. The room stays open throughout, so the test moves it from the jockeys' tab back to the gear
 * by calls and reads what it shows after each.
 */
using Engine.Canvas.Graphics;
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
        // Nine copies are granted so that there are enough for the next level.
        LocalBaseItem jockey = server.getDB<ItemDB>(nameof(eDB.Item)).grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 3111)!, 9);
        // Added only if ItemHelper does not know him yet, to keep him from being listed twice.
        if (!ItemHelper.instance.isExist(jockey.uuid))
            ItemHelper.instance.add(jockey);
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 100_000;
        UIBoxWindow room = Ui.openGameWindow<UIBoxWindow>(eResource.UIBoxWindow)!;
        Host.Run(1f);
        room.Owner.GetComponentInChildren<UIBoxTab>()!.setTab((int)eBoxTab.Npc);
        Host.Run(0.5f);
        room.Owner.GetComponentsInChildren<UICollectionNpcScrollItem>().Single(static person => person.rowId == 3111).onClick();
        room.Owner.GetComponentInChildren<UIItemUpgrade>()!.clickUpgrade();

        Assert.That(jockey.level, Is.EqualTo(2));

        // What he adds to the horse is told beside the gear.
        string bonus = readHorse(room);
        // The texts were read before this refresh and must not change through it. So the upgrade
        // alone has already brought them up to date.
        room.refresh();
        Assert.That(bonus, Is.EqualTo(readHorse(room)));

        // New horseshoes lead back to the gear.
        room.selectEquipTab(UIEquipTab.eTabId.Shoe, 1402);
        Host.Run(0.5f);
        // Jockeys and gear use the same kind of scroll item, so the list must have the horseshoes
        // and no longer the jockey.
        Assert.That(room.Owner.GetComponentsInChildren<UIEquipItemScrollItem>().Select(static item => item.rowId), Does.Contain(1402).And.Not.Contain(3111));
    }

    /// <summary>
    /// Joins all texts of the horse's profile into one string. Inactive labels count too, as the
    /// profile may be hidden while the jockeys are shown.
    /// </summary>
    private static string readHorse(UIBoxWindow room) =>
        string.Join(' ', room.collectionEquip.horseProfile!.Owner.GetComponentsInChildren<Label>(includeInactive: true).Select(static label => label.Text));
}
