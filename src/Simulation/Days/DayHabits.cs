namespace Fernhoof.Simulation;

/// <summary>What kind of player somebody is.</summary>
public sealed record DayHabits(string name)
{
    private static readonly float? Average = RaceTapper.average().m_spread;

    /// <summary>By the name that the command line knows. The first is the one that the game is balanced for.</summary>
    public static IReadOnlyList<DayHabits> all { get; } =
    [
        new("usual"),
        new("skilled") { spread = RaceTapper.good().m_spread },
        new("clumsy") { spread = RaceTapper.beginner().m_spread },
        new("long") { minutes = 90, visits = 4 },
        new("short") { minutes = 20, visits = 2, spread = null },
        new("careless") { visits = 1, secondsAroundRace = 60, hiresStuds = false },
        new("idle") { looksAfterHorses = false },
        new("keeping") { lendsHorses = false },
    ];

    /// <summary>Played each day.</summary>
    public double minutes { get; init; } = 45;

    /// <summary>Over which the minutes of a day are spread.</summary>
    public int visits { get; init; } = 3;

    /// <summary>Of his taps; see <see cref="RaceTapper"/>.</summary>
    public float? spread { get; init; } = Average;

    /// <summary>What goes by beside the race itself: choosing, the stalls, the goal photo, the results.</summary>
    public double secondsAroundRace { get; init; } = 45;

    public bool hiresStuds { get; init; } = true;

    /// <summary>Lends the horses out that nobody needs until the next visit.</summary>
    public bool lendsHorses { get; init; } = true;

    /// <summary>Trains and breeds. Who doesn't only races and shops.</summary>
    public bool looksAfterHorses { get; init; } = true;

    private string describeTaps() => spread switch
    {
        null => "no",
        _ when spread < Average => "good",
        _ when spread > Average => "bad",
        _ => "average",
    };

    public override string ToString() => FormattableString.Invariant(
        $"{name}: {minutes:0} minutes in {visits} visits a day, {describeTaps()} taps, {secondsAroundRace:0} s around a race{(hiresStuds ? "" : ", no hired studs")}{(looksAfterHorses ? "" : ", neither breeds nor trains")}{(lendsHorses ? "" : ", lends no horse")}");
}
