/*
 * Boils the diaries of several runs of luck down to figures and prints them as one block of text.
 * The properties and helpers query the diaries anew at each read and keep nothing, so print may be
 * called at any time. Shares of wins go through percent, mostly over roadStarts, which leaves out
 * the starts of a champion. print needs at least one diary, a day in each and one counted race,
 * since it takes last elements and maxima that throw on empty lists.
 */
using System.Globalization;

namespace Fernhoof.Simulation;

/// <summary>How the same player fared in several runs of luck: the figures that the game is balanced by.</summary>
public sealed class DaysReport(IReadOnlyList<DayDiary> diaries)
{
    /// <summary>
    /// The hundreds of a race's id are its country: 1505 / 100 is 15.
    /// </summary>
    private const int LastRace = 1505;

    // Fewer say nothing about a country.
    private const int FewStarts = 10;

    /// <summary>
    /// With the champion's starts, unlike roadStarts.
    /// </summary>
    private IEnumerable<DayDiary.Start> starts => diaries.SelectMany(static diary => diary.starts);

    /// <summary>A champion picks easy races between those for his title.</summary>
    private IEnumerable<DayDiary.Start> roadStarts => starts.Where(static start => !start.isChampion);

    /// <summary>Runs of every race of the road in each run of luck, ascending.</summary>
    public IReadOnlyList<int> runs => [.. diaries.SelectMany(static diary => diary.countRuns()).Select(static race => race.runs).Order()];

    public double winPercent => percent(roadStarts, static start => start.place == 1);

    /// <summary>Countries with their share of wins.</summary>
    public IReadOnlyList<(int country, double wins)> countries =>
    [
        .. roadStarts.GroupBy(static start => start.raceId / 100).Where(static races => races.Count() >= FewStarts).OrderBy(static races => races.Key)
            .Select(static races => (races.Key, percent(races, static start => start.place == 1))),
    ];

    /// <summary>
    /// The worst single diary, not a mean.
    /// </summary>
    public int longestDrought => diaries.Max(static diary => diary.findLongestDrought().races);

    public void print()
    {
        // Values stand in the order of the diaries, "-" for a day that never came. Numbers are
        // turned to text here because write formats only the outermost holes.
        write($"  opened on day     {string.Join("; ", ((int[])[2, 5, 10, 15]).Select(country => $"country {country}: {string.Join(", ", diaries.Select(diary => diary.findDay(country)?.ToString(CultureInfo.InvariantCulture) ?? "-"))}"))}; champion: {string.Join(", ", diaries.Select(static diary => diary.championDay?.ToString(CultureInfo.InvariantCulture) ?? "-"))}");
        write($"  country at the end {string.Join(", ", diaries.Select(static diary => diary.days[^1].raceId / 100))}");
        // Indexes into the ascending list, cut to whole numbers: of 20 runs the middle is
        // runs[10], nine of ten runs[18], the most runs[19].
        write($"  runs of a race    middle {runs[runs.Count / 2]}, nine of ten {runs[runs.Count * 9 / 10]}, most {runs[^1]}; by race: {listRuns()}");
        write($"  races won         {winPercent:0} % of {roadStarts.Count()} until the title; by country: {string.Join(", ", countries.Select(static each => FormattableString.Invariant($"{each.country}: {each.wins:0}")))}");
        // The three shares need not add up to 100: a chance of 5 is in none, one of 85 in two.
        write($"  before the start  {percent(roadStarts, static start => start.shownChance < 3):0} % looked hopeless (under 3 %), {percent(roadStarts, static start => start.shownChance is >= 10 and <= 90):0} % open (10 to 90 %), {percent(roadStarts, static start => start.shownChance > 80):0} % certain (over 80 %)");
        write($"  longest row without first or second place: {string.Join(", ", diaries.Select(static diary => diary.findLongestDrought()).Select(static row => $"{row.races} at {row.raceId}"))}");
        write($"  the best horse wins {string.Join(", ", Enumerable.Range(0, 3).Select(wins => FormattableString.Invariant($"{percent(diaries.SelectMany(static diary => diary.trials).Where(trial => trial.wins == wins), static trial => trial.isWon):0} %")))} after no, one and two wins in the same race");
        if (starts.Any(static start => start.isChampion))
            write($"  a champion wins {percent(starts.Where(static start => start is { isChampion: true, raceId: LastRace }), static start => start.place == 1):0} % of his last races");
        // Each band shows its mean shown chance against its share of wins: starts shown at 12 and
        // 18, one of them won, give "15: 50".
        write($"  shown and true chance to win: {string.Join(", ", starts.GroupBy(static start => findBand(start.shownChance)).OrderBy(static band => band.Key).Select(static band => FormattableString.Invariant($"{band.Average(static start => start.shownChance):0}: {percent(band, static start => start.place == 1):0}")))}");
        // Gold of a day over the mean income of that day and the one before: 500 kept after
        // earning 100 and 300 is 2.5 days. The floor of 1 prevents division by zero; a diary of
        // one day counts as 0.
        double kept = diaries.Max(static diary => diary.days.Zip(diary.days.Skip(1), static (before, day) => day.gold / Math.Max((before.goldEarned + day.goldEarned) / 2.0, 1)).DefaultIfEmpty().Max());
        write($"  gold kept at most {kept:0.0} days' income; days with nothing to buy: {diaries.Sum(static diary => diary.days.Count(static day => day.wishes.Count == 0))}; first better foal on day {string.Join(", ", diaries.Select(static diary => diary.betterFoalDay))}");
    }

    /// <summary>
    /// A race is averaged only over the diaries that ran it.
    /// </summary>
    private string listRuns() => string.Join(", ", diaries.SelectMany(static diary => diary.countRuns()).GroupBy(static race => race.raceId)
        .OrderBy(static race => race.Key).Select(static race => FormattableString.Invariant($"{race.Key}: {race.Average(static each => each.runs):0.#}")));

    /// <summary>
    /// Upper bounds are exclusive, so 5 is already in band 1.
    /// </summary>
    private static int findBand(float chance) => chance switch
    {
        < 5f => 0,
        < 10f => 1,
        < 20f => 2,
        < 35f => 3,
        < 50f => 4,
        < 75f => 5,
        _ => 6,
    };

    /// <summary>
    /// Nothing to count gives 0, not an exception.
    /// </summary>
    private static double percent<T>(IEnumerable<T> all, Func<T, bool> isTrue) => all.Select(each => isTrue(each) ? 100.0 : 0.0).DefaultIfEmpty().Average();

    private static void write(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
