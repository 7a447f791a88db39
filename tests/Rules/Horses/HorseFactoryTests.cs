/*
 * Checks that horses made by the factory methods keep to the limits in the shipped tables.
 * Purchased, starting, newborn and bundled horses each have a test that compares the created horse
 * with the row it comes from. The random source is set to a fixed seed before each test, so the
 * counts and averages repeat.
 */
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Horses;

namespace Fernhoof.Tests;

public class HorseFactoryTests
{
    private const int Horses = 4000;

    private static GameTableHelper tables => ShippedTables.load();
    private static HorseBirthStatusTable births => tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus);

    /// <summary>
    /// Without the fixed seed, the tests that count horses or average their speed would get
    /// different numbers on each run.
    /// </summary>
    [SetUp]
    public void seed() => RandomSource.Current = new RandomSource(20);

    [TestCase(eHorseGrade.C, eHorseQuality.D)]
    [TestCase(eHorseGrade.A, eHorseQuality.B)]
    [TestCase(eHorseGrade.SSS, eHorseQuality.S)]
    public void horsesFollowTheTables(eHorseGrade grade, eHorseQuality quality)
    {
        // The item is looked up by type and grade, so the test does not depend on item ids; First
        // throws if a grade has no horse.
        int item = tables.getRowList<ItemRow>(eTable.Item).First(row => row.parentsType == (int)eItem.Horse && row.grade == (int)grade).id;
        HorseGradeRow row = tables.findHorseGradeRow(grade, quality)!;

        List<LocalMyHorse> horses = [.. Enumerable.Range(0, Horses).Select(_ => births.createLocalHorse(item, quality)!)];

        // The total is the same for each horse of a grade and quality. Chance decides only how it
        // is spread over the single stats.
        Assert.That(horses.Select(horse => horse.stat.totalStat), Is.All.EqualTo(row.statusMin));
        Assert.That(horses.Select(horse => horse.statMaxSave.totalStat), Is.All.EqualTo(row.trainingMax));
        Assert.That(horses.Select(horse => horse.mateChance), Is.All.InRange(row.getMateCount(0), row.getMateCount(1)));
        foreach (LocalMyHorse horse in horses)
        {
            // The limits of the single stats depend on the position each horse drew, so the row is
            // looked up for each horse.
            HorseBirthStatusRow birth = births.findRow(grade, horse.preferencePosition)!;
            Assert.That(horse.stat.speed, Is.InRange(birth.speed_Min, birth.speed_Max));
            Assert.That(horse.stat.balance, Is.InRange(birth.balance_Min, birth.balance_Max));
        }

        // Of 4000 horses each position should get 1000, give or take 160. The division by 4 has to
        // follow the number of values in the enum.
        foreach (ePreferencePosition position in Enum.GetValues<ePreferencePosition>())
            Assert.That(horses.Count(horse => horse.preferencePosition == position), Is.EqualTo(Horses / 4).Within(Horses / 25));

        Assert.That(horses.Count(horse => horse.gender == eGender.Male), Is.EqualTo(Horses / 2).Within(Horses / 25));
    }

    [Test]
    public void weightsMoveTheStats()
    {
        HorseBirthStatusRow birth = births.findBirthStatusRowsList((int)eHorseGrade.C)[0];
        // This is the list that the game settings themselves hold, not a copy. Changing it alters
        // every later calculation, so the usual weights are saved first.
        List<int> weights = GameSettings.instance.farm.calcStatProbabilities;
        List<int> usual = [.. weights];
        try
        {
            float before = averageSpeed();
            // The first weight belongs to speed: tripling it must raise the average by more than
            // 2.
            weights[0] *= 3;
            Assert.That(averageSpeed(), Is.GreaterThan(before + 2));
        }
        finally
        {
            // The list is refilled in place, even if the assertion failed, so that later tests do
            // not run with the tripled weight.
            weights.Clear();
            weights.AddRange(usual);
        }

        // One horse says little about a weight, so 500 are averaged.
        float averageSpeed() => Enumerable.Range(0, 500).Average(_ =>
        {
            births.calcStat(100, birth, eHorseGrade.C, eHorseQuality.D, out RaceHorseStat stat, out RaceHorseStat _);
            return stat.speed;
        });
    }

    [Test]
    public void newPlayersGetTheHorsesOfTheirTable()
    {
        HorsePlayerRow row = tables.getRow<HorsePlayerRow>(eTable.HorsePlayerTable, 1)!;
        LocalMyHorse mare = births.createLocalHorseDefault(1)!;

        Assert.That((mare.id, mare.gender, mare.stat.speed, mare.condition), Is.EqualTo((row.horseId, eGender.Female, row.speed, 100f)));
        Assert.That(mare.statMaxSave.totalStat, Is.EqualTo(tables.findHorseGradeRow(row.grade, row.quality)!.trainingMax));
        // A number without a row gives null and not an exception.
        Assert.That(births.createLocalHorseDefault(99), Is.Null);
    }

    /// <summary>It is the first thing that a new player works for.</summary>
    [Test]
    public void theFirstFoalCanBecomeAsGoodAsItsParents([Values] eHorseQuality quality)
    {
        // The test runs for each value of eHorseQuality, so even the poorest C foal, at its lowest
        // birth total plus full training, must reach the limit of the better parent.
        HorseGradeRow foal = tables.findHorseGradeRow(eHorseGrade.C, quality)!;
        LocalMyHorse[] parents = [births.createLocalHorseDefault(1)!, births.createLocalHorseDefault(2)!];

        Assert.That(foal.statusMin + foal.trainingMax, Is.GreaterThanOrEqualTo(parents.Max(static parent => parent.trainingLimit.totalStat)));
    }

    [Test]
    public void foalsAreUndecided()
    {
        // Grade, track and stats stay unset in a newborn; the growth odds decide some of them
        // later.
        LocalMyHorse foal = births.createMateHorse(tables.getRow<HorsePlayerRow>(eTable.HorsePlayerTable, 1)!.horseId)!;
        Assert.That((foal.grade, foal.preferTrack, foal.stat.totalStat, foal.horseBio),
            Is.EqualTo((eHorseGrade.NONE, ePreferenceTrack.None, 0, eHorseBio.Baby)));
    }

    [Test]
    public void bundlesSellGrownHorses()
    {
        foreach (HorseSpecialRow row in tables.getRowList<HorseSpecialRow>(eTable.HorseSpecialTable))
        {
            LocalMyHorse horse = tables.getTable<HorseSpecialTable>(eTable.HorseSpecialTable).createLocalSpecHorse(row.horseId)!;
            Assert.That((horse.grade, horse.horseBio, horse.stat.totalStat), Is.EqualTo((row.grade, eHorseBio.Adult, row.minima.totalStat)));
            // The numeric value of potential is itself the number of open slots, so the enum's
            // values must keep matching that count, and a bundled horse has at least one.
            Assert.That(horse.potenSlot.Count(slot => slot.isOpen), Is.EqualTo((int)horse.potential).And.GreaterThan(0));
            Assert.That(horse.name, Is.Not.Empty);
        }
    }
}
