using Fernhoof.Horses;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>What came out of one race that nobody watched.</summary>
public class RaceReport
{
    /// <summary>In the order of the finish; who never came in stands last.</summary>
    public List<Runner> runners = [];

    /// <summary>Share of runners that stood on another one's ground, of all looks that were taken.</summary>
    public float overlapShare;

    /// <summary>Metres by which a runner was moved aside in one step.</summary>
    public float largestPush;

    /// <summary>Degrees between a runner's way and the home straight.</summary>
    public float largestSlant;

    /// <summary>A runner that left the track, ran backwards, or has no speed that makes sense.</summary>
    public string fault = "";

    public Runner winner => runners[0];

    public Runner? mine => runners.Find(static runner => runner.isMyHorse);

    public class Runner
    {
        public int horseNumber;
        public bool isMyHorse;
        public RaceHorseStat stat = new();

        /// <summary>From 1.</summary>
        public int place;

        /// <summary>Seconds; infinite for who never came in.</summary>
        public float time = float.PositiveInfinity;

        public float gallopSeconds;
        public float topSpeed;
        public bool isInjured;

        /// <summary>How well it was ridden; see <see cref="LocalRiding.share"/>.</summary>
        public float riding;

        /// <summary>Metres counted at the goal line.</summary>
        public float length;
    }
}
