/*
 * Checks what a player holds, without a running game: items, the collection, horses and race
 * records are called directly on a new Player. Before each test start creates the tables and then
 * the player, and end disposes of the tables again, so no test sees the changes of another. The
 * last tests of horses are about copying: what a buyer gets must match the offer, yet share
 * nothing that can change.
 */
using System.Globalization;
using System.Reflection;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class PossessionTests
{
    private ServerTables m_tables = null!;
    private Player m_player = null!;

    [SetUp]
    public void start()
    {
        m_tables = new ServerTables();
        m_player = new Player();
    }

    [TearDown]
    public void end() => m_tables.Dispose();

    /// <summary>
    /// Holding exactly enough is enough, and spending 0 succeeds without change. A negative amount
    /// is refused; otherwise spending -5 would turn 10 into 15.
    /// </summary>
    [TestCase(9, 10, false, 9)]
    [TestCase(10, 10, true, 0)]
    [TestCase(10, 0, true, 10)]
    [TestCase(10, -5, false, 10)]
    public void onlyWhatIsHeldCanBeSpent(int held, int spent, bool isSpent, int left)
    {
        LocalBaseItem gems = m_player.item.add((int)eItem.Currency, (int)eCurrency.Gem, held, 0);
        Assert.That(m_player.item.enough((int)eItem.Currency, (int)eCurrency.Gem, spent), Is.EqualTo(isSpent));
        Assert.That(m_player.item.use((int)eItem.Currency, (int)eCurrency.Gem, spent) != null, Is.EqualTo(isSpent));
        Assert.That(gems.count, Is.EqualTo(left));
    }

    [Test]
    public void itemsStackOrStandAlone()
    {
        ItemDB items = m_player.item;
        // Three billion does not fit into an int, so the stack itself counts higher while getCount
        // stops at int.MaxValue.
        LocalBaseItem gold = items.add(5, 1, 3_000_000_000, 0);
        Assert.That(items.add(5, 1, 50, 0), Is.SameAs(gold));
        Assert.That(items.getCount(5, 1, 1), Is.EqualTo(int.MaxValue));

        // Equipment does not stack: the same item added twice gives two entries.
        LocalBaseItem bridle = items.addByItemId(1, 1, ServerTables.Equip, 0, 1);
        Assert.That(items.addByItemId(1, 1, ServerTables.Equip, 0, 1), Is.Not.SameAs(bridle));
        // The bridle is already held, so addSafe adds no entry. Gold, two bridles and two horses
        // make the five.
        items.addSafe(bridle);
        items.addSafe(new LocalMyHorse());
        items.addSafe(new LocalMyHorse());
        Assert.That(items.items, Has.Count.EqualTo(5), "a horse without a uuid is not the other one");

        // Using up the last one removes the entry, and the result is then null.
        Assert.That(items.useByItemUuidAndZeroDelete(bridle.uuid, 1), Is.Null);
        Assert.That(items.findByUuid(bridle.uuid), Is.Null);
    }

    [Test]
    public void aFullCollectionPaysEachStepOnce()
    {
        ItemDB items = m_player.item;
        // Completing the step takes both pieces; the second one follows below, already at level 5.
        items.addByItemId(1, 1, ServerTables.Equip, 0, 1).setLevel(1);
        Assert.That(items.itemCollection.isEnableReceive(eCollectionCategory.Head), Is.False, "one is missing");
        items.itemCollection.addItem(ServerTables.Equip + 1, 5);
        Assert.That(items.itemCollection.isEnableReceive(eCollectionCategory.Head));

        receive();
        Assert.That(items.itemCollection.isEnableReceive(eCollectionCategory.Head), Is.False);
        // Level 5 makes the next step ready. The lower level 2 reported afterwards must not take
        // it back.
        items.itemCollection.addItem(ServerTables.Equip, 5);
        items.itemCollection.addItem(ServerTables.Equip, 2);
        Assert.That(items.itemCollection.isEnableReceive(eCollectionCategory.Head), "levels never fall");

        receive();
        Assert.That(items.itemCollection.isEnableReceive(eCollectionCategory.Head), Is.False);
        // Two steps were received, and each added 1.
        Assert.That(items.itemCollection.getStat(eItem.Equip, (int)eEquip.Head), Is.EqualTo(2f));

        void receive() => items.itemCollection.receiveStat(eCollectionCategory.Head, eItemGrade.Grade1, (_, _, _) => { });
    }

    [Test]
    public void aSoldHorseLeavesThePlaceToAnother()
    {
        HorseDB horses = m_player.horse;
        LocalMyHorse[] all = [new(), new() { horseBio = eHorseBio.Adult }, new() { horseBio = eHorseBio.Adult, itemEvent = eItemEvent.Shop }];
        foreach (LocalMyHorse horse in all)
            horses.createHorse(horse, horse == all[0]);
        // The horse on sale is kept among the offers, and only one of the other two counts as
        // current.
        Assert.That((horses.horseCount, horses.getHorseCountCurrent(), horses.offers.count), Is.EqualTo((2, 1, 1)));

        Assert.That(horses.deleteHorse(all[0].uuid));
        Assert.That(horses.getCurHorse(), Is.SameAs(all[1]));
        Assert.That(horses.setCurrentHorse("nobody"), Is.False);
        horses.deleteHorse(all[1].uuid);
        // An offer is still left, but it must not take the place of the player's last horse.
        Assert.That(horses.getCurHorse(), Is.Null);
    }

    [Test]
    public void aBoughtHorseIsItsOwn()
    {
        var offered = new LocalMyHorse { name = "Quill", itemEvent = eItemEvent.Shop };
        // The lists are set up here, before potenSlot[0] is used on the offer and its copy.
        offered.initList();
        offered.stat.speed = 40;
        var bought = new LocalMyHorse(offered);

        // Each of these changes touches a different nested part of the copy: stat, slots and
        // experience. If one of them were shared, the offer would change too.
        bought.stat.speed = 50;
        bought.potenSlot[0].buffType = eBuff.PotentialSpeed;
        bought.addExp(350);

        Assert.That((offered.stat.speed, offered.potenSlot[0].isClose, offered.levelExp.level), Is.EqualTo((40f, true, 1)));
        Assert.That((bought.levelExp.level, bought.levelExp.exp), Is.EqualTo((2, 200L)), "held at the last level");
        Assert.That(bought.uuid, Is.Not.EqualTo(offered.uuid));
    }

    [Test]
    public void theFieldIsEasedOnlyForAPlayerWhoKeepsFailing()
    {
        RaceRecord record = m_player.ranking.raceRankingRecord.curRaceRecord;
        record.setAdvantage(10, 3, 2, 1.5f);
        Assert.That(record.advantagePlayCount, Is.Zero, "the race was never run");

        // Places 1, 3 and 3 in race 10 are three results of third or better, but only one of
        // second or better, so the first check passes and the second fails. Race 0 is open without
        // any result, and race 11 was never run.
        foreach (int rank in new[] { 1, 3, 3 })
            m_player.ranking.raceRankingRecord.incRecord(1, 1, 10, rank);
        Assert.That((record.isOpen(10, 3, 3), record.isOpen(10, 2, 2), record.isOpen(0, 2, 2), record.isOpen(11, 1, 1)),
            Is.EqualTo((true, false, true, false)));
        // Five calls of 1.5 are made, but the limit of 2 holds: two additions give 3 points.
        for (int i = 0; i < 5; i++)
            record.setAdvantage(10, 3, 2, 1.5f);
        Assert.That((record.advantagePoint, record.advantageAddCount), Is.EqualTo((3f, 2)));
    }

    /// <summary>A new field is copied by hand: whoever adds one decides here whether a buyer takes it home.</summary>
    [Test]
    public void aBoughtHorseHasAllThatTheShopShowed()
    {
        var offered = new LocalMyHorse();
        // Lists and nested objects are left out here, as equality would compare references.
        // Private fields of a base class are not returned either.
        FieldInfo[] simple = [.. typeof(LocalMyHorse).GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
            .Where(static field => field.FieldType.IsPrimitive || field.FieldType.IsEnum || field.FieldType == typeof(string))];
        // Each field gets a value that is not its default: its own name, the enum value 2, or 3,
        // which becomes true for a bool. A field that is not copied then shows up as a difference.
        foreach (FieldInfo field in simple)
            field.SetValue(offered, field.FieldType == typeof(string) ? field.Name : field.FieldType.IsEnum ? Enum.ToObject(field.FieldType, 2) : Convert.ChangeType(3, field.FieldType, CultureInfo.InvariantCulture));

        var bought = new LocalMyHorse(offered);

        // The fields that differ must be exactly these three, in any order. A new simple field
        // that the copy forgets fails the test until it is either copied or listed here.
        Assert.That(simple.Where(field => !Equals(field.GetValue(bought), field.GetValue(offered))).Select(static field => field.Name),
            Is.EquivalentTo(new[] { "m_matingHighestHorseGrade", "m_subEvent", "m_initMateChanceCount" }), "These start afresh.");
    }
}
