namespace Fernhoof.Races;

/// <summary>
/// What the announcer tells between the marks of a race: only what can be seen, and of that what he has not said for longest.
/// </summary>
public sealed class RaceTalk
{
    // Metres between runners.
    private const float Level = 1f;
    private const float LeastLength = 1.6f;
    private const float MostLength = 3.4f;
    private const float Reach = 8f;
    private const float Alone = 16f;

    // Metres from the first to the last, of a field that runs in one group and of one that is torn apart.
    private const float Bunch = 14f;
    private const float Torn = 45f;

    // Metres by which a gap closes, in a moment, when everybody sees it.
    private const float Seen = 1f;

    // Metres by which nobody catches up any more on so many metres before the finish.
    private const float Decided = 18f;
    private const float LastMetres = 100f;

    // The part of the way to the finish by which a runner can still catch up, and from where on it is now or never.
    private const float Chance = 0.08f;
    private const float LastChance = 250f;

    private const int PlacesWon = 3;

    // Seconds of silence at least between a sentence and the next call.
    private const float Breath = 0.4f;

    // Sentences until he says one again.
    private const int Pause = 4;

    private const int LargeField = 6;

    private readonly List<string> m_said = [];
    private readonly Dictionary<int, int> m_places = [];

    // Not the game's own chance: a race must not run otherwise because of what is said of it.
    private RandomSource? m_chance;

    /// <summary>A call at a mark has said as much, so it is not the next thing to say.</summary>
    public void heard(string textCode) => m_said.Add(textCode);

    /// <summary>Null when there is nothing new to say that would stay true: better he waits.</summary>
    /// <param name="isFinal">They fight for the finish.</param>
    /// <param name="hasWaited">There was nothing to say for a while: what has not changed will do.</param>
    /// <param name="wayToMark">Metres that the leader runs until the next call, which must not cut him off.</param>
    /// <param name="measure">Tells how many seconds a sentence takes.</param>
    public Announcement? next(bool isFinal, bool hasWaited, float wayToMark, Func<Announcement, float> measure)
    {
        var field = new RunningField();
        if (field.count < 2)
            return null;

        Announcement[]? choices = findNew((isFinal ? fight(field) : order(field)).Concat(lead(field)).Concat(risers(field)));
        if (hasWaited)
            choices ??= findNew(remarks(field, isFinal)) ?? (isFinal ? findNew([Announcement.of("announce_crowd").say(eSfxId.cast_42_1)]) : null);
        if (choices is null)
            return null;

        for (int place = 1; place <= field.count; place++)
            m_places[field.numberAt(place)] = place;
        Announcement words = pick(choices);
        m_said.Add(words.textCode);
        return words;

        Announcement[]? findNew(IEnumerable<Announcement> all) => all
            .Where(words => !m_said.TakeLast(Pause).Contains(words.textCode) && (measure(words) + Breath) * field.pace <= wayToMark)
            .GroupBy(words => m_said.LastIndexOf(words.textCode)).MinBy(static group => group.Key)?.ToArray();
    }

    /// <summary>One of several ways to say the same, or of things as true as each other.</summary>
    public Announcement pick(params Announcement[] choices)
    {
        m_chance ??= new RandomSource(RandomSource.Current.Range(0, int.MaxValue));
        return choices[m_chance.Range(0, choices.Length)];
    }

    /// <summary>How the first two stand to each other.</summary>
    private static IEnumerable<Announcement> lead(RunningField field)
    {
        float gap = field.gap(1, 2), soon = field.gapSoon(1, 2);
        if (gap <= Level && MathF.Abs(soon) <= Level * 2f)
        {
            yield return Announcement.of("announce_side").horse(1).say(eSfxId.cast_7_2).horse(2).say(eSfxId.cast_7_3);
        }
        else if (gap is >= LeastLength and <= MostLength && soon is >= Level and <= MostLength + Level)
        {
            yield return Announcement.of("announce_lead").say(eSfxId.cast_4_1).horse(1).say(eSfxId.cast_4_2).number(2).say(eSfxId.cast_4_3);
            yield return Announcement.of("announce_length").say(eSfxId.cast_17_1).horse(2);
        }
        else if (gap is > MostLength and < Alone && soon > MostLength)
        {
            yield return Announcement.of("announce_clear").horse(1).say(eSfxId.cast_8_2, eSfxId.cast_4_2).number(2);
        }
        else if (gap >= Alone && soon >= Alone)
        {
            yield return Announcement.of("announce_alone").say(eSfxId.cast_15_1);
        }

        if (gap > Reach && soon > Reach)
        {
            if (soon > gap - Seen)
                yield return Announcement.of("announce_lengths").horse(1).say(eSfxId.cast_39_1);
            if (soon > gap + Seen)
                yield return Announcement.of("announce_away").horse(1).say(eSfxId.cast_37_1);
            if (field.count > 3 && field.gap(2, 3) <= Level * 2f && MathF.Abs(field.gapSoon(2, 3)) <= MostLength && field.gapSoon(3, 4) > 0f)
                yield return Announcement.of("announce_second").say(eSfxId.cast_36_1).horse(2).say(eSfxId.cast_12_2).number(3).say(eSfxId.cast_36_2);
        }

        if (gap is > LeastLength and <= Reach && soon is > 0f and <= Reach)
            yield return Announcement.of("announce_chase").horse(1).say(eSfxId.cast_9_2).number(2);
        if (gap is > MostLength and <= Alone && soon > 0f && soon < gap - Seen)
            yield return Announcement.of("announce_closing").horse(2).say(eSfxId.cast_16_1);
    }

    /// <summary>What can be said while nothing changes.</summary>
    private IEnumerable<Announcement> remarks(RunningField field, bool isFinal)
    {
        if (isApart(1) && m_places.GetValueOrDefault(field.numberAt(1)) == 1)
            yield return Announcement.of("announce_still").horse(1).say(eSfxId.cast_38_1);
        if (field.count > 3 && isApart(2) && isApart(3))
            yield return Announcement.of("announce_place").horse(3).say(eSfxId.cast_40_1);
        if (isFinal && isApart(1) && field.gap(1, 2) <= field.toGo * Chance && field.toGo <= LastChance)
            yield return Announcement.of("announce_never").say(eSfxId.cast_41_1).horse(2);

        bool isApart(int place) => field.gap(place, place + 1) > Level && field.gapSoon(place, place + 1) > Level;
    }

    /// <summary>Who runs where, while there is time to look around.</summary>
    private static IEnumerable<Announcement> order(RunningField field)
    {
        float spread = field.gap(1, field.count);
        if (spread <= Bunch)
            yield return Announcement.of("announce_together").say(eSfxId.cast_18_1);
        else if (spread >= Torn)
            yield return Announcement.of("announce_apart").say(eSfxId.cast_19_1);

        if (field.count >= 3 && field.gap(1, 2) <= Reach && field.gapSoon(1, 2) > 0f && field.gap(2, 3) <= MostLength && field.gapSoon(2, 3) is > 0f and <= MostLength)
        {
            yield return Announcement.of("announce_order")
                .horse(1).say(eSfxId.cast_3_2, eSfxId.cast_3_3).horse(2).say(eSfxId.cast_3_4).horse(3).say(eSfxId.cast_3_5);
        }

        int middle = (field.count + 1) / 2;
        if (middle >= 3 && field.gap(1, middle) > MostLength)
            yield return Announcement.of("announce_middle").say(eSfxId.cast_5_1).horse(middle).say(eSfxId.cast_5_2).number(middle + 1).say(eSfxId.cast_5_3);

        if (field.count >= LargeField && field.gap(field.count - 1, field.count) > MostLength && field.gapSoon(field.count - 1, field.count) > Level)
            yield return Announcement.of("announce_last").say(eSfxId.cast_35_1).horse(field.count).say(eSfxId.cast_35_2);
    }

    /// <summary>Who has won places since he last spoke.</summary>
    private IEnumerable<Announcement> risers(RunningField field)
    {
        for (int place = 2; place <= field.count; place++)
        {
            if (m_places.GetValueOrDefault(field.numberAt(place)) >= place + PlacesWon && (place == field.count || field.gapSoon(place, place + 1) > 0f))
                yield return Announcement.of("announce_rising").horse(place).say(eSfxId.cast_21_1);
        }
    }

    /// <summary>Who may still win.</summary>
    private static IEnumerable<Announcement> fight(RunningField field)
    {
        float gap = field.gap(1, 2), soon = field.gapSoon(1, 2);
        if (gap <= Reach && soon < gap - Seen && field.isOutside(2, 1))
            yield return Announcement.of("announce_attack").horse(1).say(eSfxId.cast_11_2).horse(2).say(eSfxId.cast_11_3);
        if (gap <= Reach && soon < gap - Seen && field.isInside(2, 1))
            yield return Announcement.of("announce_rail").horse(1).say(eSfxId.cast_11_2).horse(2).say(eSfxId.cast_20_1);
        if (gap <= Level && MathF.Abs(soon) <= Level)
            yield return Announcement.of("announce_nothing").say(eSfxId.cast_23_1);
        if (gap >= Decided && soon >= Decided && field.toGo <= LastMetres)
            yield return Announcement.of("announce_won").say(eSfxId.cast_25_1);
        if (field.count > 3 && field.gap(1, 3) <= MostLength && field.gapSoon(1, 3) <= MostLength && field.gapSoon(3, 4) > 0f)
            yield return Announcement.of("announce_anybody").say(eSfxId.cast_12_1).number(1).number(2).say(eSfxId.cast_12_2).number(3);
    }
}
