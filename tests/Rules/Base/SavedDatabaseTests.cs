/*
 * Checks that databases survive being saved as JSON and that older saves are brought up to date.
 * Two tests let a Player log in and play, then compare the state before and after loading. The
 * others load a handwritten save and call checkValid or checkLogin, which do the repair. The
 * lookups rely on the small tables that are set up before each test and removed after it.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SavedDatabaseTests
{
    private ServerTables m_tables = null!;

    [SetUp]
    public void start() => m_tables = new ServerTables();

    [TearDown]
    public void end() => m_tables.Dispose();

    [Test]
    public void everyDatabaseReadsBackAsItWas()
    {
        var player = new Player();
        player.login();
        player.play();

        foreach (LocalDB db in player.all)
        {
            string saved = JsonHelper.toJson(db);
            object? loaded = JsonHelper.fromJson(db.GetType(), saved);
            // Two texts are compared, so a difference shows only in what is written to the save.
            Assert.That(JsonHelper.toJson(loaded), Is.EqualTo(saved), db.name);
            Assert.That(saved, Does.Not.Contain("null"), db.name);
        }
    }

    [Test]
    public void recordsOfSeveralDatabasesAreOneObjectAgainAfterLoading()
    {
        var player = new Player();
        player.login();
        player.play();

        Player second = player.reload();

        LocalMyHorse horse = second.horse.getCurHorse()!;
        LocalBuilding stable = second.farm.farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!;
        LocalBaseItem bridle = second.farm.farms.findCurItem((int)eItem.Equip, (int)eEquip.Head, horse.uuid)!;
        // A horse, building or bridle is reached both through its own database and through the
        // inventory. If loading left two copies, a change made through one would be missed by the
        // other.
        Assert.That(second.item.findByUuid(horse.uuid), Is.SameAs(horse));
        Assert.That(second.item.findByUuid(stable.uuid), Is.SameAs(stable));
        Assert.That(second.item.findByUuid(bridle.uuid), Is.SameAs(bridle));
        Assert.That(second.item.items.Count, Is.EqualTo(player.item.items.Count));
    }

    [Test]
    public void anInventoryFromBeforeCollectionsFillsThemOnce()
    {
        const string old = """{"m_name":"Item","m_items":[{"m_parentsType":1,"m_childType":1,"m_id":1001,"m_count":1,"m_uuid":"a","m_level":5}]}""";
        ItemDB db = JsonHelper.fromJson<ItemDB>(old)!;
        db.checkValid();
        // The save has no collection at all, so checkValid enters the bridle 1001 with the level 5
        // it has in the inventory.
        Assert.That(db.itemCollection.findGrade(eCollectionCategory.Head, eItemGrade.Grade1)?.getLevel(1001), Is.EqualTo(5));

        // Renaming the key makes the grades load as empty while the rest of the collection is
        // still there. They must stay empty, so an empty list alone is no reason to fill it again.
        ItemDB again = JsonHelper.fromJson<ItemDB>(JsonHelper.toJson(db).Replace("\"m_grades\":[", "\"m_grades_\":["))!;
        again.checkValid();
        Assert.That(again.itemCollection.findGrades(eCollectionCategory.Head), Is.Empty);
    }

    /// <summary>Whoever gives his farm to others can't make their computers open an address.</summary>
    [TestCase("avatar_02", "avatar_02")]
    [TestCase("https://example.org/seen.png", "")]
    public void aRivalsPictureIsOneOfTheGame(string saved, string expected)
    {
        RaceDB db = JsonHelper.fromJson<RaceDB>($$"""{"m_aiHorses":[{"m_raceId":101,"m_horses":[{"avatarUrl":"{{saved}}"}]}]}""")!;
        db.checkValid();
        // A plain picture name is kept, an address is replaced by an empty text.
        Assert.That(db.findAiHorses(101)!.getHorse(0)!.avatarUrl, Is.EqualTo(expected));
    }

    /// <summary>It was not remembered at first, and nothing is known yet of who has not ridden since.</summary>
    [TestCase("{}", 0.73f)]
    [TestCase("""{"m_riding":{"m_share":0.6,"m_races":2}}""", 0.73f)]
    [TestCase("""{"m_riding":{"m_share":0.55,"m_races":6}}""", 0.55f)]
    public void theOwnerOfAnOldFarmRidesAsMostPeopleDo(string old, float expected)
    {
        RaceRankingRecordDB db = JsonHelper.fromJson<RaceRankingRecordDB>(old)!;
        db.checkValid();
        // A share counts only with enough races behind it: 0.6 after two races gives way to 0.73,
        // while 0.55 after six is kept.
        Assert.That(db.riding.share, Is.EqualTo(expected));
    }

    [Test]
    public void anEarlyHorseIsBroughtUpToDateAtLogin()
    {
        const string old = """
            {"m_itemEvent":0,"m_train":3,"m_potenSlot":[{"m_slot":1,"m_type":2,"m_stat":7},{"m_slot":2,"m_type":0}]}
            """;
        LocalMyHorse horse = JsonHelper.fromJson<LocalMyHorse>(old)!;
        horse.checkLogin();
        string repaired = JsonHelper.toJson(horse);

        // The old single number m_train 3 becomes a list holding Gallop, and the numbered slot
        // types 2 and 0 become PotentialAccel and None. The mating chance is missing in the old
        // text and gets its default.
        Assert.That(horse.training.getActiveTrainingTypes(), Is.EqualTo(new[] { eTraining.Gallop }));
        Assert.That(horse.potenSlot.ConvertAll(slot => slot.buffType), Is.EqualTo(new[] { eBuff.PotentialAccel, eBuff.None }));
        Assert.That(horse.mateChance, Is.EqualTo(LocalMyHorse.DefaultMateChance));
        Assert.That(horse.growthProbability.isEmpty());

        horse.checkLogin();
        // Repairing a repaired horse must change nothing, or each further login would alter it.
        Assert.That(JsonHelper.toJson(horse), Is.EqualTo(repaired));
    }
}
