/*
 * Checks the order in which gear, penalty and condition change the stats a horse runs with.
 * addBuffs, addWeight and tire are chained, each working on the result of the one before. The
 * tables are small and made for the test, so each expected number can be worked out by hand.
 */
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class RunnerAbilitiesTests
{
    private ServerTables m_tables = null!;

    [SetUp]
    public void start()
    {
        m_tables = new ServerTables();
        // id caps(5) points-a-step loss-a-step most-steps
        ServerTables.add<RacePenaltyTable>(eTable.RacePenalty, "1 60 60 60 60 60 10 5 3");
        // id from to colour injuries(2) loss
        ServerTables.add<ConditionTable>(eTable.ConditionTable, "1 0 50 #FF0000 0 0 0.5", "2 50 100 #00FF00 0 0 0");
    }

    [TearDown]
    public void end() => m_tables.Dispose();

    // speed and gallop, condition, points, penalty -> speed and gallop in the race. Gear adds a tenth to the gallop.
    [TestCase(80, 40, 100, 0, 0, 80, 44)]
    [TestCase(80, 40, 30, 0, 0, 40, 22, Description = "a tired horse loses half")]
    [TestCase(80, 40, 100, 0, 1, 60, 44, Description = "capped, also before the first win")]
    [TestCase(80, 60, 100, 25, 1, 50, 50, Description = "geared up, capped, then two steps")]
    [TestCase(80, 60, 30, 25, 1, 25, 25)]
    [TestCase(80, 40, 100, 25, 99, 80, 44, Description = "no such penalty")]
    public void gearCapWinsAndFormCountInThisOrder(float speed, float gallop, float condition, float points, int penaltyId, float expectedSpeed, float expectedGallop)
    {
        var horse = new RaceHorseStat(speed, gallop, 0, 0, 0, condition, ePreferencePosition.Two);

        RaceHorseStat geared = RunnerAbilities.addBuffs(horse, new() { [eBuff.StatusGallop] = 0.1f });
        // Gallop 60 with gear is 66, capped to 60, and 25 points make two steps of 5, which leaves
        // 50. At condition 30 half of that remains, 25. Tiring first would give 33 and then 23, so
        // the order matters.
        RaceHorseStat stat = RunnerAbilities.tire(RunnerAbilities.addWeight(geared, penaltyId, points));

        Assert.That((stat.speed, stat.gallop), Is.EqualTo((expectedSpeed, expectedGallop)));
        // Condition and preference have to come through the three steps unchanged, because tire
        // still reads the condition at the end.
        Assert.That((stat.condition, stat.prefer), Is.EqualTo((condition, ePreferencePosition.Two)));
        Assert.That((horse.speed, horse.gallop), Is.EqualTo((speed, gallop)), "the horse itself stays as it is");
    }
}
