/*
 * Checks which stats the odds of a horse are made from once track bonus, potentials, penalty and
 * condition have been applied. Small penalty and condition tables are added for each test, so the
 * expected numbers can be worked out by hand. The result of calcOddsWithEffect is compared with
 * calcOdds on a horse that already has the expected stats, which leaves the odds formula itself
 * out of the test.
 */
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class OddsTests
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

    // speed, gallop and accel, condition, points, penalty -> the stat that the odds are made from, out of form
    [TestCase(80, 40, 100, 0, 0, 90, 47, false, Description = "track bonus 10 on speed, potential 7 on gallop")]
    [TestCase(80, 40, 76, 0, 0, 90, 47, false)]
    [TestCase(80, 40, 75.9f, 0, 0, 90, 47, true)]
    [TestCase(80, 40, 30, 0, 0, 45, 23.5f, true, Description = "a tired horse loses half")]
    [TestCase(80, 40, 100, 25, 1, 50, 37, false, Description = "capped, then two steps")]
    [TestCase(80, 40, 100, 25, 99, 90, 47, false, Description = "no such penalty")]
    public void theOddsKnowWhatHelpsAndHindersTheHorse(float speed, float gallop, float condition, float points, int penaltyId,
        float expectedSpeed, float expectedGallop, bool isOutOfForm)
    {
        // With penalty 1 and 25 points, speed 80 + 10 is capped from 90 to 60, then loses two full
        // steps of 5 and ends at 50. Gallop 40 + 7 stays under the cap and ends at 37. Condition
        // 30 falls in the row that loses half, giving 45 and 23.5.
        var horse = new RaceHorseStat(speed, gallop, 0, 0, 0, condition, ePreferencePosition.Two);
        // The second slot has a stat but no buff type, so its 9 must not turn up anywhere.
        LocalSlot[] potentials = [new() { buffType = eBuff.PotentialGallop, stat = 7 }, new() { stat = 9 }];
        // The weight is also taken from stats that are zero, which puts them at -10 instead of
        // stopping at zero.
        float penaltyOnRest = penaltyId == 1 ? -10 : 0;

        bool isPenalty = false;
        float odds = horse.calcOddsWithEffect(null, 10f, [.. potentials], ref isPenalty, points, penaltyId, eRaceMode.Normal);

        var expected = new RaceHorseStat(expectedSpeed, expectedGallop, penaltyOnRest, penaltyOnRest, penaltyOnRest, 0, ePreferencePosition.One);
        // Two zeros would be equal as well, so the odds must also differ from zero.
        Assert.That(odds, Is.EqualTo(expected.calcOdds()).Within(0.001f).And.Not.Zero);
        // The out-of-form flag has its own limit, apart from the loss: at 75.9 it is set although
        // the stats are still whole, and at 76 it is not.
        Assert.That(isPenalty, Is.EqualTo(isOutOfForm));
        Assert.That(horse.speed, Is.EqualTo(speed));
    }
}
