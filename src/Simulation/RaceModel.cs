using Fernhoof.Horses;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>
/// Tells in no time how a race may end. It has watched real races of the whole road first: how fast each runner was, and
/// how that followed from its abilities and taps. What chance did to those runners, it does to the later ones.
/// </summary>
public sealed class RaceModel
{
    private const int Factors = 11;

    // Keeps factors that hardly vary from being given wild weights.
    private const double Restraint = 1e-3;

    private static readonly float[][] Players = [RaceTapper.good().m_skill, RaceTapper.average().m_skill, RaceTapper.none().m_skill];

    private readonly Dictionary<eTrackLength, List<Sample>> m_samples = [];
    private readonly Dictionary<eTrackLength, Law> m_laws = [];

    /// <summary>Watches races of every length.</summary>
    /// <param name="simulator">Runs them.</param>
    /// <param name="racesEach">Of each length, with players of all kinds.</param>
    public static RaceModel watch(RaceSimulator simulator, int racesEach)
    {
        var model = new RaceModel();
        foreach (var races in road.GroupBy(static row => row.trackLength))
        {
            RaceRow[] rows = [.. races];
            for (int i = 0; i < racesEach; i++)
            {
                float[] skill = Players[i % Players.Length];
                RandomSource.Current = new RandomSource(i);
                RaceSceneData race = RoadPlayer.prepare(rows[i * rows.Length / racesEach]);
                model.note(race, skill, simulator.run(race, i, new RaceTapper { m_skill = skill }));
            }

            model.m_laws[races.Key] = Law.find(model.m_samples[races.Key]);
        }

        return model;
    }

    /// <summary>Wins of players in races that the model has not seen: in truth, and as it would have them.</summary>
    public (float real, float modelled) check(RaceSimulator simulator, int races)
    {
        const int Repeats = 20;
        (int won, int modelled) = (0, 0);
        for (int i = 0; i < races; i++)
        {
            RandomSource.Current = new RandomSource(100_000 + i);
            float[] skill = Players[i % 2];
            RaceSceneData race = RoadPlayer.prepare(road[i % road.Count]);
            won += simulator.run(race, i, new RaceTapper { m_skill = skill }).mine!.place == 1 ? 1 : 0;
            for (int repeat = 0; repeat < Repeats; repeat++)
                modelled += run(race, skill).place == 1 ? 1 : 0;
        }

        return ((float)won / races, (float)modelled / races / Repeats);
    }

    /// <summary>How the player's horse comes in.</summary>
    public RaceReport.Runner run(RaceSceneData race, float[] skill)
    {
        Law law = m_laws[race.trackLength];
        var runners = new List<RaceReport.Runner>();
        foreach (RaceSceneData.AiHorseData horse in race.horseDatas.Cast<RaceSceneData.AiHorseData>())
        {
            (double luck, bool isInjured) = law.luck[RandomSource.Current.Range(0, law.luck.Count)];
            double speed = law.expect(describe(horse, skill)) + luck;
            runners.Add(new() { isMyHorse = horse.isMyHorse, isInjured = isInjured, time = (float)(race.realTrackLength / speed) });
        }

        RaceReport.Runner mine = runners.Find(static runner => runner.isMyHorse)!;
        mine.place = 1 + runners.Count(runner => runner.time < mine.time);
        return mine;
    }

    private static IReadOnlyList<RaceRow> road { get; } =
        [.. GameTableHelper.instance.getRowList<RaceRow>(eTable.Race).Where(static row => row.raceType == (int)eRaceMode.Normal && row.ai > 0 && row.rewardGold > 0)];

    private void note(RaceSceneData race, float[] skill, RaceReport report)
    {
        if (!m_samples.TryGetValue(race.trackLength, out List<Sample>? samples))
            m_samples[race.trackLength] = samples = [];
        samples.AddRange(report.runners.Where(static runner => !float.IsInfinity(runner.time)).Select(runner => new Sample(
            describe((RaceSceneData.AiHorseData)race.horseDatas[runner.horseNumber - 1], skill), race.realTrackLength / runner.time, runner.isInjured)));
    }

    /// <summary>What a runner's speed may follow from. A gallop lives on acceleration, and on what fills the gauge.</summary>
    private static double[] describe(RaceSceneData.AiHorseData horse, float[] skill)
    {
        RaceHorseStat stat = horse.aiHorse.stat;
        IReadOnlyList<float> taps = horse.isMyHorse ? skill : horse.aiHorse.perfections;
        RaceSettingRow setting = GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)!;
        double charge = taps.Select((weight, region) => weight * setting.getRunChargeCount((eRaceTabRegion)region)).Sum() / Math.Max(taps.Sum(), 1f);
        double gallops = taps.Count > 0 ? 0.01 * stat.acceleration : 0;
        double isMine = horse.isMyHorse && taps.Count > 0 ? 1 : 0;
        return
        [
            1, 0.01 * stat.speed, 0.01 * stat.acceleration, 0.01 * stat.balance, 0.01 * stat.endurance, 0.01 * stat.condition,
            gallops, gallops * 0.01 * stat.gallop, gallops * 0.1 * charge, isMine, isMine * gallops,
        ];
    }

    private sealed record Sample(double[] factors, double speed, bool isInjured);

    /// <summary>Speed as a weighted sum, and what was left to chance.</summary>
    private sealed class Law
    {
        private double[] m_weights = [];

        public List<(double luck, bool isInjured)> luck { get; private init; } = [];

        /// <summary>The weights with the least squares of errors.</summary>
        public static Law find(List<Sample> samples)
        {
            double[,] sums = new double[Factors, Factors + 1];
            foreach (Sample sample in samples)
            {
                for (int row = 0; row < Factors; row++)
                {
                    for (int column = 0; column < Factors; column++)
                        sums[row, column] += sample.factors[row] * sample.factors[column];
                    sums[row, Factors] += sample.factors[row] * sample.speed;
                }
            }

            var law = new Law { m_weights = solve(sums) };
            law.luck.AddRange(samples.Select(sample => (sample.speed - law.expect(sample.factors), sample.isInjured)));
            return law;
        }

        public double expect(double[] factors) => factors.Zip(m_weights, static (factor, weight) => factor * weight).Sum();

        private static double[] solve(double[,] sums)
        {
            for (int pivot = 0; pivot < Factors; pivot++)
            {
                sums[pivot, pivot] += Restraint;
                for (int row = 0; row < Factors; row++)
                {
                    double share = row == pivot ? 0 : sums[row, pivot] / sums[pivot, pivot];
                    for (int column = pivot; share != 0 && column <= Factors; column++)
                        sums[row, column] -= share * sums[pivot, column];
                }
            }

            return [.. Enumerable.Range(0, Factors).Select(row => sums[row, Factors] / sums[row, row])];
        }
    }
}
