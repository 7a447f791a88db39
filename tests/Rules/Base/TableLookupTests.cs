/*
 * Tests table lookups that do more than fetch a row by its id. Each test writes a few
 * tab-separated rows, which load puts under a header line and hands to the table's own parser, so
 * the position of a value decides its meaning. Where the day matters, seasonOn swaps the clock for
 * a single lookup. Several tables list their rows out of order on purpose of the check, as the
 * result must not depend on it.
 */
using System.Globalization;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using Fernhoof.Season;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Lookups with rules of their own, on small tables.</summary>
public class TableLookupTests
{
    [TestCase(-5, 1)]
    [TestCase(0, 1)]
    [TestCase(30, 1)]
    [TestCase(31, 2)]
    [TestCase(101, null)]
    public void conditionBandsIncludeTheirUpperEnd(int condition, int? row) =>
        Assert.That(load<ConditionTable>("1\t0\t30\t#ff0000\t0\t0\t0", "2\t30\t100\t#00ff00\t0\t0\t0").findConditionRow(condition)?.id, Is.EqualTo(row));

    [Test]
    public void itemsFindTheirCollection()
    {
        CollectionBonusTable table = load<CollectionBonusTable>(
            "1\t1\t1\t1\t1001\t1002\t0\t0\t18\t0.1\t2", "2\t1\t1\t5\t1001\t1002\t0\t0\t18\t0.2\t0", "3\t1\t2\t1\t1101\t1001\t0\t0\t18\t0.1\t0");

        Assert.That(find(1002), Is.EqualTo(1));
        Assert.That(find(1101), Is.EqualTo(3));
        Assert.That(find(1001), Is.EqualTo(1), "in two collections, the first one counts");
        Assert.That(find(7), Is.Null);
        // Row 2 is the level 5 step of the same grade as row 1, so only the first row of each
        // grade is left.
        Assert.That(table.findFirstItemGradeRows(eCollectionCategory.Head).Select(row => row.id), Is.EqualTo(new[] { 1, 3 }));

        int? find(int item)
        {
            int? found = null;
            // The result comes through a callback; when the item is in no collection it isn't
            // called, and found stays null.
            table.getItemInfo(item, (_, _, row) => found = row);
            return found;
        }
    }

    [TestCase(9.9f, 60)]
    [TestCase(10, 55)]
    [TestCase(25, 50)]
    [TestCase(100, 45)]
    public void penaltyGrowsInStepsUpToItsLimit(float points, float speed)
    {
        RaceHorseStat stat = new(70, 60, 60, 60, 60, 80, ePreferencePosition.One);
        // The last three numbers mean a step for each 10 points, 5 off per step, and at most 3
        // steps. So 25 points are two steps, 60 - 10 = 50, and 100 points stop at 60 - 15 = 45.
        // The condition is left alone.
        load<RacePenaltyTable>("1\t60\t99\t99\t99\t99\t10\t5\t3").getRow(1)!.applyPenalty(stat, points);
        Assert.That((stat.speed, stat.gallop, stat.condition), Is.EqualTo((speed, speed, 80f)));
    }

    /// <summary>Two seasons a year, for ever: each round has ids, days and rewards of its own.</summary>
    [TestCase("2030-06-30", 1, "2030-07-01")]
    [TestCase("2030-12-31", 2, "2031-01-01")]
    [TestCase("2031-01-01", 3, "2031-07-01")]
    [TestCase("2052-02-29", 45, "2052-07-01")]
    public void seasonsComeAgain(string day, int season, string end)
    {
        var schedule = load<SeasonPassScheduleTable>("2\t2030-07-01\t2031-01-01\t1", "1\t2030-01-01\t2030-07-01\t1");
        var rewards = load<PassRewardTable>("101\t1\t1\t9\t1\t5\t1\t6\t102", "102\t1\t2\t0\t1\t7\t1\t8\t0", "201\t2\t1\t0\t1\t3\t1\t4\t0");
        // The two rows cover one year, and each later year adds 2 to the ids: the first half of
        // 2052 is 22 * 2 + 1 = 45.
        Assert.That(seasonOn(schedule, day), Is.EqualTo(season));
        Assert.That(new DateTime(schedule.getRow(season)!.endTick).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture), Is.EqualTo(end));

        List<PassRewardRow> levels = rewards.findRowsBySeasonId(season);
        // Odd seasons repeat the two rows of season 1, even ones the single row of season 2.
        // Season 45 gets the ids 4501 and 4502, and the link to the next level must move along
        // with them.
        Assert.That(levels.Select(static row => row.id), Is.EqualTo(Enumerable.Range((season * 100) + 1, season % 2 == 0 ? 1 : 2)));
        Assert.That(rewards.findRowId(season, 1), Is.EqualTo(levels[0].id));
        Assert.That(rewards.getRow(levels[0].id)!.nextId, Is.EqualTo(levels.Count == 1 ? 0 : levels[1].id));
        Assert.That(rewards.isMaxLevel(season, levels.Count));
    }

    [Test]
    public void lastDayOfASeasonBelongsToTheNextOne()
    {
        SeasonPassScheduleTable table = load<SeasonPassScheduleTable>("2\t2030-04-01\t2030-07-01\t1", "1\t2030-01-01\t2030-04-01\t1", "3\t2030-07-01\tsoon\t1");
        // An end date is excluded, so April 1 is already season 2. Days before the first season
        // give 0, and so does July 2, as the end of row 3 is no date.
        Assert.That(new[] { "2029-12-31", "2030-01-01", "2030-03-31", "2030-04-01", "2030-07-02" }.Select(day => seasonOn(table, day)), Is.EqualTo(new[] { 0, 1, 1, 2, 0 }));
    }

    [Test]
    public void textsComeInTheLanguageOfTheLoading()
    {
        eLanguage usual = LanguageHelper.language;
        try
        {
            // Set before loading, because the table picks its column while it reads the rows.
            LanguageHelper.language = eLanguage.En;
            StringTable table = load<StringTable>("7\tcommon_ok\t확인\tOK\\nthen\t", "8\tshort\t짧다");
            // The row holds a backslash and an n as two signs, which loading turns into a line
            // break.
            Assert.That(table.findString("common_ok")?.text, Is.EqualTo("OK\nthen"));
            Assert.That(table.findString("Common_OK"), Is.Null);
            // Without an English column the text is empty; the Korean one doesn't step in.
            Assert.That(table.findString("short")?.text, Is.Empty);
        }
        finally
        {
            LanguageHelper.language = usual;
        }
    }

    [Test]
    public void upgradeStepsPreferTheKindOfTheItem()
    {
        ItemUpgradeTable table = load<ItemUpgradeTable>("1\t1\t1\t1\t1\t2\t1\t10\t0.1", "2\t1\t2,3\t1\t1\t2\t1\t20\t0.2", "3\t1\t1\t1\t2\t2\t1\t30\t0.3");
        // Kind 3 is in the list 2,3 of row 2, which wins over row 1. Kind 4 is in no list and
        // falls back to row 1, while step 3 has no row at all.
        Assert.That(table.findItemRow(1, 3, 1, 1)?.id, Is.EqualTo(2));
        Assert.That(table.findItemRow(1, 4, 1, 1)?.id, Is.EqualTo(1));
        Assert.That(table.findItemRow(1, 4, 1, 3), Is.Null);
    }

    private static int seasonOn(SeasonPassScheduleTable table, string day)
    {
        Clock usual = Clock.Current;
        // One o'clock in the afternoon, so a lookup that compared only exact midnights would fail.
        Clock.Current = new ManualClock(DateTime.Parse(day, CultureInfo.InvariantCulture).AddHours(13));
        try
        {
            return table.findTodaySeasonId();
        }
        finally
        {
            Clock.Current = usual;
        }
    }

    private static T load<T>(params string[] rows) where T : ITable, new()
    {
        T table = new();
        table.loadText("header\n" + string.Join('\n', rows));
        return table;
    }
}
