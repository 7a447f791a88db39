/*
 * Tests ItemHelper by itself, with the game's tables but without farm, window or server. Each test
 * gets a new helper that holds nothing but gold, and adds horses and buildings to it. The
 * questions asked are which horses count as owned, free or fit to race, and when a house has room.
 */
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using MurvexHelper;

namespace Fernhoof.Tests;

public class ItemHelperTests
{
    private ItemHelper m_items = null!;

    [SetUp]
    public void start()
    {
        ShippedTables.load();
        m_items = new ItemHelper();
        // More than an int can hold, which ends at 2,147,483,647, so the count is only right if it
        // stays a long all the way.
        m_items.add(new LocalBaseItem { parentsType = (int)eItem.Currency, id = (int)eCurrency.Gold, count = 5_000_000_000 });
    }

    [Test]
    public void newHorsesLeaveEverythingElse()
    {
        addHorse("old");
        var stable = new LocalBuilding { parentsType = (int)eItem.Building, childType = (int)eFarmHouse.HorseHouse, uuid = "stable", slot = 1 };
        m_items.add(stable);

        // Replaces the horses as a whole: "old" is gone, while gold and buildings stay, the stable
        // even as the same object.
        m_items.refresh([makeHorse("new")]);

        Assert.That(m_items.getMyHorseAll().Select(horse => horse.uuid), Is.EqualTo(new[] { "new" }));
        Assert.That(m_items.getCurrencyItemCount(eCurrency.Gold), Is.EqualTo(5_000_000_000));
        Assert.That(m_items.findBuildingWithId("stable"), Is.SameAs(stable));
        Assert.That(m_items.findBuildingWithId("new"), Is.Null);
    }

    [Test]
    public void shopHorsesAreKnownButNotOwned()
    {
        addHorse("mine");
        addHorse("offer", horse => horse.itemEvent = eItemEvent.Shop);

        Assert.That(m_items.getHorseCount(), Is.EqualTo(1));
        Assert.That(m_items.getMyHorseAllByEvent(eItemEvent.Shop), Has.Count.EqualTo(1));
        Assert.That(m_items.findSelectHorseByUuid("offer"), Is.Not.Null);
        // The offer takes no place among the player's horses: with one owned, there is nothing at
        // 1.
        Assert.That(m_items.findSelectHorseByCount(1), Is.Null);
    }

    [Test]
    public void busyHorsesComeLastOrNotAtAll()
    {
        addHorse("busy", horse => horse.itemEvent = eItemEvent.Training);
        var grades = new MinMax<eHorseGrade>(eHorseGrade.C, eHorseGrade.S);
        // A busy horse is the last resort when searching by gender, but is not given for a race.
        // checkRaceAvailableHorses still counts it, so it tells that a fitting horse exists and
        // not that one is free.
        Assert.That(m_items.findHorseAdultByGender(eGender.Female)?.uuid, Is.EqualTo("busy"), "better than none");
        Assert.That(m_items.findRaceHorseByGrade(grades), Is.Null, "cannot race");
        Assert.That(m_items.checkRaceAvailableHorses(grades), "but there is one");

        addHorse("resting", horse => horse.itemEvent = eItemEvent.Condition);
        addHorse("idle");
        // A horse in the event Condition counts as free. Both searches return it and not the idle
        // one that was added after it, although the sorted list puts the idle one first.
        Assert.That(m_items.findHorseAdultByGender(eGender.Female)?.uuid, Is.EqualTo("resting"));
        Assert.That(m_items.findRaceHorseByGrade(grades)?.uuid, Is.EqualTo("resting"));
        Assert.That(m_items.getMyHorseAllByBioSortStatus(eHorseBio.Adult).Select(horse => horse.uuid),
            Is.EqualTo(new[] { "idle", "resting", "busy" }));
        Assert.That(m_items.findHorseByGrade(eHorseGrade.SSS), Is.Null);
    }

    /// <summary>A foal house is full for good when nothing can be built on; a stable can grow.</summary>
    [Test]
    public void housesFillUp()
    {
        RoomSlotTable slots = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable);
        // As many slots as the table knows for this house, so it cannot be built on. The stable
        // gets a single slot and can.
        int foals = slots.findMaxSlotCount((int)eFarmHouse.FoalHouse);
        m_items.add(new LocalBuilding { parentsType = (int)eItem.Building, childType = (int)eFarmHouse.FoalHouse, slot = foals });
        m_items.add(new LocalBuilding { parentsType = (int)eItem.Building, childType = (int)eFarmHouse.HorseHouse, slot = 1 });
        Assert.That((m_items.checkFoalHouseAvailable(), m_items.checkFoalHouseMax(), m_items.checkHorseHouseAvailable()), Is.EqualTo((true, true, true)));

        addHorse("mare");
        for (int i = 0; i < foals; i++)
            addHorse($"foal {i}", horse => horse.horseBio = eHorseBio.Baby);

        // Both houses are full now. The checks ending in Max differ because they also count room
        // that could still be built: none for foals, some for the stable.
        Assert.That((m_items.checkFoalHouseAvailable(), m_items.checkFoalHouseMax()), Is.EqualTo((false, false)));
        Assert.That((m_items.checkHorseHouseAvailable(), m_items.checkHorseHouseMax()), Is.EqualTo((false, true)));
    }

    private void addHorse(string uuid, Action<LocalMyHorse>? change = null)
    {
        LocalMyHorse horse = makeHorse(uuid);
        // The change is made before the horse is added, so the helper never sees it in its plain
        // state.
        change?.Invoke(horse);
        m_items.add(horse);
    }

    private static LocalMyHorse makeHorse(string uuid) =>
        new() { uuid = uuid, parentsType = (int)eItem.Horse, horseBio = eHorseBio.Adult, grade = eHorseGrade.A };
}
