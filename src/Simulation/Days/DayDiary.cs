using System.Globalization;

namespace Fernhoof.Simulation;

/// <summary>What a player's days brought: written while he plays, printed at the end.</summary>
public sealed class DayDiary
{
    /// <summary>Races at one place of the road after which a player feels that nothing moves.</summary>
    public const int LongSpan = 30;

    private readonly List<Day> m_days = [];
    private readonly List<Span> m_spans = [];
    private readonly Dictionary<string, long> m_earned = [];
    private readonly Dictionary<string, long> m_spent = [];
    private Day m_day = new(0);
    private readonly SortedDictionary<int, (int races, int wins)> m_countries = [];
    private readonly SortedDictionary<eHorseGrade, int> m_grades = [];
    private int? m_betterFoalDay;
    private int m_longestStay;
    private int m_droughtRaceId;
    private int m_movedAtRace;
    private int m_movedOnDay = 1;

    public IReadOnlyList<Day> days => m_days;

    public IReadOnlyList<Span> spans => m_spans;

    public int races { get; private set; }

    public int wins { get; private set; }

    /// <summary>Races since the last win.</summary>
    public int drought { get; private set; }

    /// <summary>The most races in a row without a win.</summary>
    public int longestDrought { get; private set; }

    public void beginDay(int number) => m_days.Add(m_day = new Day(number));

    public void noteRace(int raceId, int place)
    {
        (int raced, int won) = m_countries.GetValueOrDefault(raceId / 100);
        m_countries[raceId / 100] = (raced + 1, won + (place == 1 ? 1 : 0));
        races++;
        m_day.races++;
        drought++;
        if (place == 1)
        {
            wins++;
            m_day.wins++;
            drought = 0;
        }

        if (drought > longestDrought)
            (longestDrought, m_droughtRaceId) = (drought, raceId);
    }

    /// <summary>Something came in or went out.</summary>
    /// <param name="reason">What the player did.</param>
    /// <param name="gold">Negative: paid.</param>
    /// <param name="gems">Negative: paid.</param>
    public void noteMoney(string reason, long gold, long gems)
    {
        m_day.goldEarned += Math.Max(gold, 0);
        m_day.goldSpent -= Math.Min(gold, 0);
        m_day.gemsEarned += Math.Max(gems, 0);
        m_day.gemsSpent -= Math.Min(gems, 0);
        var book = gold >= 0 ? m_earned : m_spent;
        book[reason] = book.GetValueOrDefault(reason) + Math.Abs(gold);
    }

    /// <summary>A place that counts towards the next race, or the days are over.</summary>
    public void noteMove(int raceId)
    {
        m_longestStay = Math.Max(m_longestStay, races - m_movedAtRace);
        if (races - m_movedAtRace >= LongSpan)
            m_spans.Add(new Span(raceId, races - m_movedAtRace, m_movedOnDay, m_day.number));
        m_movedAtRace = races;
        m_movedOnDay = m_day.number;
    }

    /// <summary>A horse came to the farm.</summary>
    public void noteHorse(eHorseGrade grade) => m_grades.TryAdd(grade, m_day.number);

    /// <summary>A horse born here is better than those of the first day.</summary>
    public void noteBetterFoal() => m_betterFoalDay ??= m_day.number;

    /// <summary>Minutes in which there was nothing that the player could do.</summary>
    public void noteIdle(double minutes) => m_day.idleMinutes += minutes;

    public void endDay(int raceId, long gold, long gems, int level, string bestHorse, IReadOnlyList<string> wishes)
    {
        (m_day.raceId, m_day.gold, m_day.gems, m_day.level, m_day.bestHorse) = (raceId, gold, gems, level, bestHorse);
        m_day.wishes = wishes;
    }

    /// <summary>The day on which a country was reached; none when it was not.</summary>
    public int? findDay(int country) => m_days.Find(day => day.raceId / 100 >= country)?.number;

    /// <summary>The heads of <see cref="summarize"/>.</summary>
    public static string summaryHeads => "country 2   5  10  15  races  won  longest without a win  better foal  without a step  gold kept";

    /// <summary>All days in one line: when countries opened, how races went, and the most gold kept, in days' income.</summary>
    public string summarize()
    {
        string reached = string.Concat(((int[])[2, 5, 10, 15]).Select(country => $"{findDay(country)?.ToString(CultureInfo.InvariantCulture) ?? "-",4}"));
        double kept = m_days.Zip(m_days.Skip(1), static (before, day) => day.gold / Math.Max((before.goldEarned + day.goldEarned) / 2.0, 1)).DefaultIfEmpty().Max();
        return FormattableString.Invariant($"     {reached}  {races,5}  {wins * 100 / Math.Max(races, 1),2}%  {longestDrought,12} at {m_droughtRaceId,5}  {m_betterFoalDay,11}  {m_longestStay,14}  {kept,9:0.0}");
    }

    /// <param name="everyDay">Or only the days that tell how the road goes.</param>
    public void print(bool everyDay)
    {
        Console.WriteLine("  day  race  races won   gold: earned   spent    left   gems: earned spent left  level  best horse  to buy");
        foreach (Day day in m_days.Where(day => everyDay || day.number is <= 5 or 7 or 10 || day.number % 10 == 5 || day.number % 10 == 0))
        {
            string wishes = day.wishes.Count == 0 ? "NOTHING" : $"{day.wishes.Count}: {string.Join(", ", day.wishes.Take(3))}";
            write($"  {day.number,3}  {day.raceId,4}  {day.races,5} {day.wins,3}  {day.goldEarned,13:N0} {day.goldSpent,7:N0} {day.gold,7:N0}  {day.gemsEarned,12} {day.gemsSpent,5} {day.gems,4}  {day.level,5}  {day.bestHorse,-10}  {wishes}{(day.idleMinutes >= 1 ? FormattableString.Invariant($"; idle {day.idleMinutes:0} min") : "")}");
        }

        write($"  {races} races, {wins * 100f / Math.Max(races, 1):0} % won, at most {longestDrought} in a row without a win");
        write($"  countries by day: {string.Join(", ", Enumerable.Range(2, 14).Select(country => (country, day: findDay(country))).Where(static each => each.day is not null).Select(static each => $"{each.country}: {each.day}"))}");
        write($"  first horses by day: {string.Join(", ", m_grades.Select(static entry => $"{entry.Key}: {entry.Value}"))}");
        write($"  won by country: {string.Join(", ", m_countries.Select(static entry => FormattableString.Invariant($"{entry.Key}: {entry.Value.wins * 100 / entry.Value.races} % of {entry.Value.races}")))}");
        write($"  gold from {list(m_earned)}");
        write($"  gold for {list(m_spent)}");
        foreach (Span span in m_spans)
            write($"  {span.races} races without a step forward at {span.raceId}, day {span.firstDay} to {span.lastDay}{(span.races >= 2 * LongSpan ? ": A WALL" : "")}");
    }

    private static string list(Dictionary<string, long> book)
    {
        double sum = Math.Max(book.Values.Sum(), 1);
        return string.Join(", ", book.OrderByDescending(static entry => entry.Value).Where(entry => entry.Value >= sum / 100)
            .Select(entry => FormattableString.Invariant($"{entry.Key} {entry.Value * 100 / sum:0} %")));
    }

    private static void write(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));

    public sealed class Day(int number)
    {
        public int number { get; } = number;
        public int raceId;
        public int races;
        public int wins;
        public long goldEarned;
        public long goldSpent;
        public long gold;
        public long gemsEarned;
        public long gemsSpent;
        public long gems;
        public int level;
        public string bestHorse = "";
        public double idleMinutes;

        /// <summary>What gold could buy, with its price, cheapest first.</summary>
        public IReadOnlyList<string> wishes = [];
    }

    public sealed record Span(int raceId, int races, int firstDay, int lastDay);
}
