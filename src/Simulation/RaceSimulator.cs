/*
 * Runs one race at a time in a world of its own and measures it through hooks. `run` seeds the
 * random source, adds the optional player and the race scene, and steps the world until the
 * runners are in or time is up. Meanwhile a recorder listens to the fixed steps and the log, and
 * at the end it turns its sums into a `RaceReport`. The world and its services outlive each race.
 * Random source, race helper and log are static, so races in one process must follow one another.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Start;
using Fernhoof.Widgets;

namespace Fernhoof.Simulation;

/// <summary>
/// Runs races without a window, as fast as the machine can: with the runners, the stadium and the director of the real race.
/// The same seed gives the same race, at any frame rate.
/// </summary>
public sealed class RaceSimulator : IDisposable
{
    public const float StepSeconds = 0.02f;

    // Nobody needs that long.
    private const float LongestRace = 250f;
    /// <summary>
    /// At 0.02 s a step this is one look each half second; an overlap that comes and goes between
    /// two looks is not counted.
    /// </summary>
    private const int StepsPerLook = 25;

    // Metres by which runners may come into each other and still only touch.
    private const float Touching = 0.03f;

    private readonly World m_world = new();

    public RaceSimulator()
    {
        Templates.Register(typeof(RaceScene).Assembly);
        // The tables belong to the process, so a second simulator finds them filled and leaves
        // them as they are.
        if (GameTableHelper.instance.tableCount == 0)
            GameTableHelper.instance.initialize(GameTables.all);

        // No shared routine host: so the race goes on until the last runner is in, and is never replayed.
        m_world.Add(new SceneObject("Services") { Components = [new GameResourceHelper(), new GameMsgHelper()] });
    }

    /// <param name="data">Runners and track.</param>
    /// <param name="seed">Of everything that chance decides.</param>
    /// <param name="player">Plays the race, or looks on; null in a race that nobody plays.</param>
    /// <param name="frameSeconds">Length of a frame.</param>
    public RaceReport run(RaceSceneData data, int seed, UIScene? player = null, float frameSeconds = StepSeconds)
    {
        // Comes before the scene is built, so that draws made while it starts follow the seed too.
        // The source stays in place afterwards: a caller that draws next goes on from where this
        // race stopped.
        RandomSource.Current = new RandomSource(seed);
        var interfaceRoot = player is null ? null : m_world.Add(new SceneObject("Race_UI") { Components = [player] });
        var root = m_world.Add(new SceneObject("Scene")
        {
            Components = [new RaceHorseHelper { m_isDontDestroyOnLoad = false }, new SimulatedRaceScene { m_data = data }],
        });
        // A step of no length lets the new objects start, because the recorder lists the horses as
        // soon as it is made.
        m_world.Step(0f);

        RaceHorseHelper race = RaceHorseHelper.instance;
        var record = new Recorder(race);
        m_world.FixedStepped += record.look;
        Log.Written += record.note;
        // At 0.02 s a frame the limit ends a stuck race after about 12500 frames; who is still out
        // then keeps an infinite time.
        for (float time = 0f; time < LongestRace && race.flashCount < race.horseCount; time += frameSeconds)
            m_world.Step(frameSeconds);
        // Both hooks come off before the teardown, so that its step and its errors do not count.
        // The log is static and would otherwise feed this record during later races.
        Log.Written -= record.note;
        m_world.FixedStepped -= record.look;

        root.Destroy();
        interfaceRoot?.Destroy();
        m_world.Step(0f);
        return record.finish();
    }

    public void Dispose() => m_world.Dispose();

    /// <summary>Begins at the opening of the gates.</summary>
    private sealed class SimulatedRaceScene : RaceScene
    {
        protected override eRaceCase firstCase => eRaceCase.Run;

        protected override void dress()
        {
        }

        public override void initialize()
        {
            base.initialize();
            foreach (RaceHorse horse in RaceHorseHelper.instance.getHorses())
                horse.setAnimatorEnable(false);
        }
    }

    private sealed class Recorder(RaceHorseHelper race)
    {
        private readonly RaceReport m_report = new();
        private readonly Dictionary<int, RaceReport.Runner> m_runners = race.getHorses().ToDictionary(
            static horse => horse.horseNumber,
            static horse => new RaceReport.Runner
            {
                horseNumber = horse.horseNumber,
                isMyHorse = horse.isMyHorse,
                stat = horse.getMyHorseStat().copy(),
            });

        private readonly List<RaceHorseCollider> m_footprints = [];
        private int m_steps;
        private int m_looks;
        private int m_overlaps;

        public void look()
        {
            bool isLook = ++m_steps % StepsPerLook == 0;
            if (isLook)
                countOverlaps();
            foreach (RaceHorse horse in race.getHorses())
            {
                RaceReport.Runner runner = m_runners[horse.horseNumber];
                if (horse.trackPosition == RaceHorse.eTrackPosition.Goal)
                {
                    // Zero means not yet noted, so the length is taken once, at the first step
                    // that finds the runner in the goal. From then on it adds nothing to gallop
                    // time, push or top speed, but `countOverlaps` still includes it.
                    if (runner.length == 0f)
                        runner.length = horse.courseLength;
                    continue;
                }

                if (horse.GallopStatus == eHorseStatus.Accel)
                    runner.gallopSeconds += StepSeconds;
                Vector3 offset = horse.horseCollider.runOffset;
                // Only the sideways part counts: a push straight ahead adds nothing, and left and
                // right weigh the same.
                m_report.largestPush = Math.Max(m_report.largestPush, MathF.Abs(Vector3.Dot(offset, horse.left)));
                if (isLook)
                    lookClosely(horse, runner);
            }
        }

        /// <summary>An error in a hook is logged and the frame goes on; here it is a fault of the race.</summary>
        public void note(LogEntry entry)
        {
            // A later error replaces an earlier one, so the report holds the latest.
            if (entry.Level == LogLevel.Error)
                m_report.fault = entry.ToString();
        }

        public RaceReport finish()
        {
            foreach (RaceRanking.FinalRanking entry in race.getFinalRanking())
                m_runners[entry.horseNumber].time = entry.raceTime;
            foreach (RaceHorse horse in race.getHorses())
            {
                RaceReport.Runner runner = m_runners[horse.horseNumber];
                runner.isInjured = horse.horseRaceEvent == eItemEvent.RaceInjury;
                runner.riding = horse.findRiding();
            }

            // Runners without a ranking entry still have infinite time and sort last. Equal times
            // get different places: 61, 61 and 63 seconds become 1, 2 and 3.
            m_report.runners = [.. m_runners.Values.OrderBy(static runner => runner.time)];
            for (int i = 0; i < m_report.runners.Count; i++)
                m_report.runners[i].place = i + 1;
            m_report.overlapShare = m_looks == 0 ? 0f : m_overlaps / (float)m_looks;
            // The last runner speaks for all, as a finite time there means that everyone came in.
            // A fault found earlier is kept. The list must not be empty.
            if (m_report.fault.Length == 0 && float.IsInfinity(m_report.runners[^1].time))
                m_report.fault = $"Runner {m_report.runners[^1].horseNumber} did not come in.";
            return m_report;
        }

        private void countOverlaps()
        {
            foreach (RaceHorse horse in race.getHorses())
            {
                var footprint = new RaceHorseCollider(RaceHorse.Width - Touching, RaceHorse.Length - Touching);
                footprint.setTempVertexPositions(horse.position, horse.forward);
                m_footprints.Add(footprint);
            }

            m_looks += m_footprints.Count;
            // Counts runners, not pairs: if two of ten overlap, this look adds 2 here and 10 to
            // the looks, a share of 0.2.
            m_overlaps += m_footprints.Count(one => m_footprints.Exists(other => other != one && one.isCollision(other, out _, out _)));
            m_footprints.Clear();
        }

        private void lookClosely(RaceHorse horse, RaceReport.Runner runner)
        {
            float speed = horse.getTotalSpeed();
            runner.topSpeed = Math.Max(runner.topSpeed, speed);
            // The angle is measured from the X axis: 0 along it, 90 across, 180 when running
            // backwards.
            if (horse.trackSection == eTrackSection.G1)
                m_report.largestSlant = Math.Max(m_report.largestSlant, MathHelper.radianToDgree(MathF.Atan2(MathF.Abs(horse.forward.Z), horse.forward.X)));

            Vector3 kept = race.stadium.keepOnTrack(horse.position, 0f);
            // The negated tests make NaN count as lost, since it fails both comparisons. Speed is
            // judged only after the first metre, so a start from rest is no fault.
            bool isLost = !(Vector3.Distance(kept, horse.position) < 0.01f) || (horse.absRaceLength > 1f && !(speed is > 5f and < 30f));
            if (isLost)
                m_report.fault = $"Runner {horse.horseNumber} runs {speed} m/s at {horse.position}.";
        }
    }
}
