using System.Globalization;

namespace Fernhoof.Simulation;

/// <summary>What a player's days brought: written while he plays, and told as text that another process can read.</summary>
public sealed class DayDiary
{
    public List<Day> days { get; init; } = [];

    /// <summary>Every race, in order.</summary>
    public List<Start> starts { get; init; } = [];

    /// <summary>Tries with the best horse in races of the road: with no weight, with that of one win there and of two.</summary>
    public List<Trial> trials { get; init; } = [];

    public Dictionary<string, long> earned { get; init; } = [];

    public Dictionary<string, long> spent { get; init; } = [];

    /// <summary>The first day of each grade of horses.</summary>
    public SortedDictionary<eHorseGrade, int> grades { get; init; } = [];

    /// <summary>When a horse born here was better than those of the first day.</summary>
    public int? betterFoalDay { get; set; }

    /// <summary>When the last race of the road was won.</summary>
    public int? championDay { get; set; }

    private Day day => days[^1];

    public void beginDay(int number) => days.Add(new Day { number = number });

    public void noteRace(int raceId, int place, float shownChance)
    {
        starts.Add(new Start { raceId = raceId, place = place, shownChance = shownChance, isChampion = championDay is not null });
        day.races++;
        day.wins += place == 1 ? 1 : 0;
    }

    /// <summary>Something came in or went out.</summary>
    /// <param name="reason">What the player did.</param>
    /// <param name="gold">Negative: paid.</param>
    /// <param name="gems">Negative: paid.</param>
    public void noteMoney(string reason, long gold, long gems)
    {
        day.goldEarned += Math.Max(gold, 0);
        day.goldSpent -= Math.Min(gold, 0);
        day.gemsEarned += Math.Max(gems, 0);
        day.gemsSpent -= Math.Min(gems, 0);
        var book = gold >= 0 ? earned : spent;
        book[reason] = book.GetValueOrDefault(reason) + Math.Abs(gold);
    }

    /// <summary>The day on which a country was reached; none when it was not.</summary>
    public int? findDay(int country) => days.Find(day => day.raceId / 100 >= country)?.number;

    /// <summary>Runs of each race of the road until the next one opened, or until the days were over.</summary>
    public IEnumerable<(int raceId, int runs)> countRuns() =>
        starts.Where(static start => !start.isChampion).GroupBy(static start => start.raceId, static (id, runs) => (id, runs.Count()));

    /// <summary>The most races in a row on the road in which the player was neither first nor second, and where that ended.</summary>
    public (int races, int raceId) findLongestDrought()
    {
        (int races, int raceId) longest = (0, 0);
        int row = 0;
        foreach (Start start in starts.Where(static start => !start.isChampion))
        {
            row = start.place <= 2 ? 0 : row + 1;
            if (row > longest.races)
                longest = (row, start.raceId);
        }

        return longest;
    }

    /// <param name="everyDay">Or only the days that tell how the road goes.</param>
    public void print(bool everyDay)
    {
        Console.WriteLine("  day  race  races won   gold: earned   spent    left   gems: earned spent left  level  pass  best horse  to buy");
        foreach (Day day in days.Where(day => everyDay || day.number is <= 5 or 7 or 10 || day.number % 5 == 0))
        {
            string wishes = day.wishes.Count == 0 ? "NOTHING" : $"{day.wishes.Count}: {string.Join(", ", day.wishes.Take(3))}";
            write($"  {day.number,3}  {day.raceId,4}  {day.races,5} {day.wins,3}  {day.goldEarned,13:N0} {day.goldSpent,7:N0} {day.gold,7:N0}  {day.gemsEarned,12} {day.gemsSpent,5} {day.gems,4}  {day.level,5}  {day.passLevel,4}  {day.bestHorse,-10}  {wishes}{(day.idleMinutes >= 1 ? FormattableString.Invariant($"; idle {day.idleMinutes:0} min") : "")}");
        }

        write($"  runs of each race: {string.Join(", ", countRuns().Select(static race => $"{race.raceId}: {race.runs}"))}");
        write($"  first horses by day: {string.Join(", ", grades.Select(static entry => $"{entry.Key}: {entry.Value}"))}");
        write($"  gold from {list(earned)}");
        write($"  gold for {list(spent)}");
    }

    private static string list(Dictionary<string, long> book)
    {
        double sum = Math.Max(book.Values.Sum(), 1);
        return string.Join(", ", book.OrderByDescending(static entry => entry.Value).Where(entry => entry.Value >= sum / 100)
            .Select(entry => FormattableString.Invariant($"{entry.Key} {entry.Value * 100 / sum:0} %")));
    }

    private static void write(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));

    public sealed class Day
    {
        public int number { get; set; }
        public int raceId { get; set; }
        public int races { get; set; }
        public int wins { get; set; }
        public long goldEarned { get; set; }
        public long goldSpent { get; set; }
        public long gold { get; set; }
        public long gemsEarned { get; set; }
        public long gemsSpent { get; set; }
        public long gems { get; set; }
        public int level { get; set; }

        /// <summary>Of the season pass.</summary>
        public int passLevel { get; set; }
        public string bestHorse { get; set; } = "";

        /// <summary>In which there was nothing that the player could do.</summary>
        public double idleMinutes { get; set; }

        /// <summary>What gold could buy, with its price, cheapest first.</summary>
        public List<string> wishes { get; set; } = [];
    }

    public sealed class Start
    {
        public int raceId { get; set; }
        public int place { get; set; }

        /// <summary>To win, in percent, as the race's entry told.</summary>
        public float shownChance { get; set; }

        /// <summary>The road had been won before.</summary>
        public bool isChampion { get; set; }
    }

    public sealed class Trial
    {
        /// <summary>Before.</summary>
        public int wins { get; set; }
        public bool isWon { get; set; }
    }
}
