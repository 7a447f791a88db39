using Engine.Maths;

namespace Fernhoof.Tests;

/// <summary>Whether races are fair, and the road neither too easy nor too hard. It takes thousands of races to tell.</summary>
public class RaceBalanceTests
{
    private RaceSimulator m_simulator = null!;

    [SetUp]
    public void open()
    {
        ShippedTables.load();
        m_simulator = new RaceSimulator();
    }

    [TearDown]
    public void close() => m_simulator.Dispose();

    // Seconds over 2000 m that 20 points are worth at least. Endurance shows only over a long way, and least.
    [Category("Balance")]
    [TestCase(eTraining.Speed, 1.5f)]
    [TestCase(eTraining.Accel, 1.5f)]
    [TestCase(eTraining.Balance, 0.5f)]
    [TestCase(eTraining.Gallop, 0.4f)]
    [TestCase(eTraining.Endurance, 0.1f)]
    public void everyAbilityHelps(eTraining ability, float least)
    {
        float time(int seed, float more) => m_simulator.run(
            EvenField.create(eTrackLength.TL_2000, 4, 0f, new RandomSource(seed), (number, horse) =>
            {
                if (number == 2)
                    horse.aiHorse.stat += only(ability, more);
            }), seed).runners.Single(runner => runner.horseNumber == 2).time;

        Assert.That(Enumerable.Range(0, 60).Average(seed => time(seed, 0f) - time(seed, 20f)), Is.GreaterThan(least));
    }

    [Test, Category("Balance")]
    public void noStallDecides()
    {
        const int Races = 480;
        var random = new RandomSource(12);
        int[] wins = new int[12];
        for (int seed = 0; seed < Races; seed++)
            wins[m_simulator.run(EvenField.create(eTrackLength.TL_1200, 12, 8f, random), seed).winner.horseNumber - 1]++;

        Assert.That(wins, Is.All.InRange(Races / 12 * 0.4, Races / 12 * 1.6));
    }

    [Test, Category("Road")]
    public void theRoadCanBeWonButNotAtOnce([Range(1, 15)] int country)
    {
        var races = GameTableHelper.instance.getRowList<RaceRow>(eTable.Race)
            .Where(row => row.raceType == (int)eRaceMode.Normal && row.tournamentId == country && row.tourNameNum % 2 == 1 && RoadPlayer.findGoal(row) is not null);

        double tries(RaceRow row) =>
            Enumerable.Range(0, 8).Average(seed => RoadPlayer.play(m_simulator, row, RoadPlayer.findGoal(row)!.Value, seed).tries);

        // Few players a race: the bounds leave room for their luck.
        Assert.That(races.ToDictionary(row => row.id, tries).Where(race => race.Value > 6), Is.Empty);
    }

    private static RaceHorseStat only(eTraining ability, float value) => ability switch
    {
        eTraining.Speed => new RaceHorseStat { speed = value },
        eTraining.Accel => new RaceHorseStat { acceleration = value },
        eTraining.Balance => new RaceHorseStat { balance = value },
        eTraining.Gallop => new RaceHorseStat { gallop = value },
        _ => new RaceHorseStat { endurance = value },
    };
}
