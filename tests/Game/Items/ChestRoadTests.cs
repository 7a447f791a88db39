/*
 * Plays whole stretches of the game on a farm of its own, made by FarmVisit, with clicks on named
 * objects instead of calls to windows. Chests and money are put into the server's stores before
 * farm.enter, so that the farm starts with them. The helper touch then walks through a list of
 * names and waits for each until it can be clicked, which makes the lists readable as the player's
 * path.
 */
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class ChestRoadTests
{
    /// <summary>Everything by the pointer: a chest from a race, its cards, the new gear on a horse, and its next level.</summary>
    [Test]
    public void fromTheChestOfARaceToBetterGear()
    {
        using var farm = new FarmVisit();
        var items = farm.server.getDB<ItemDB>(nameof(eDB.Item));
        items.addCurrency(eCurrency.Gold, 100_000);
        items.addCurrency(eCurrency.Gem, 500);
        // The ids owned before the chest is opened, by which the new gear can be told from the
        // old.
        HashSet<int> before = [.. items.items.Select(static item => item.id)];
        BoxRules.place(farm.server.getDB<FarmDB>(nameof(eDB.Farm)), items, GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8004)!);
        farm.enter();

        farm.host.Run(1f);
        SceneObject flag = farm.host.World.FindComponent<UIFarmChestOpen>()!.m_start;
        Assert.That(flag.ActiveSelf, "nothing says that it waits for him");
        touch(farm, "ChestShelf", "Place/Box", "Start");
        Assert.That(flag.ActiveSelf, Is.False);
        // Pays for the wait, taps twice for the first card, skips the others, confirms the list
        // and collects.
        touch(farm, "Place/Box", "Pay", "Tap", "Tap", "Skip", "Ok", "Collect");
        // Takes the first new piece of gear up to Knee, the kinds that have a tab here. The test
        // relies on the chest holding one, otherwise First throws.
        LocalBaseItem found = items.items.First(item => item.parentsType == (int)eItem.Equip && item.childType <= (int)eEquip.Knee && !before.Contains(item.id));
        touch(farm, $"Tab{found.childType}");
        farm.host.Run(0.5f);
        // Names repeat on every card, so the right one is found by its item id and clicked as an
        // object.
        farm.host.Click(farm.host.World.FindComponents<UIEquipItemScrollItem>().First(item => item.rowId == found.id).Owner.Find("Card")!.Find("Ground")!);
        touch(farm, "PutOn", "UpgradeNow", "Panel/Upgrade");
        farm.host.Run(0.5f);

        Assert.That(found.level, Is.EqualTo(2));
        // Asks the server and not the window, so the gear has to be worn in truth.
        Assert.That(farm.server.requestGetEquip(eRaceMode.Normal)!.itemList.Select(static item => item.id), Does.Contain(found.id));
    }

    [Test]
    public void aChestMayOpenDuringTheBreakThatWasToHastenIt()
    {
        using var farm = new FarmVisit();
        BoxRules.place(farm.server.getDB<FarmDB>(nameof(eDB.Farm)), farm.server.getDB<ItemDB>(nameof(eDB.Item)), GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8004)!);
        farm.enter();
        AdHelper.instance.initialize(AdSettings.instance, null);
        touch(farm, "ChestShelf", "Place/Box", "Start", "Place/Box", "Break");
        // Two days pass while the break is running, so the chest is ready before the break can
        // shorten anything. No message may trouble the player about it.
        farm.clock.Advance(TimeSpan.FromDays(2));
        farm.host.Run(8f);
        Assert.That(farm.host.World.FindComponents<UIMsgBox>(), Is.Empty);
    }

    /// <summary>Each as soon as it can be touched.</summary>
    private static void touch(FarmVisit farm, params string[] names)
    {
        foreach (string name in names)
        {
            // Fails with the name of the object after 15 seconds, so a broken path shows the step
            // at which it stopped.
            Assert.That(farm.host.RunUntil(() => farm.host.CanTouch(name), 15f), Is.True, $"{name} cannot be touched");
            farm.host.Click(name);
            farm.host.Run(0.3f);
        }
    }
}
