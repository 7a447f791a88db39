using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>Tells how the field runs, again and again in other words, until the leader has passed a mark.</summary>
public class HorseAnnounceCheakRepeat : HorseAnnounceTask
{
    // One sentence more would end beyond the mark.
    private const float Sentence = 50f;

    // Metres between runners that are side by side, about a length apart, and near enough to catch each other.
    private const float Neck = 1.2f;
    private const float Length = 3.6f;
    private const float Reach = 6f;

    // Metres over which runners are still one group.
    private const float Bunch = 12f;

    // Seconds of silence after a sentence, in which the hooves are heard; a longer one now and then.
    private const float Breath = 0.5f;
    private const float LongBreath = 1.5f;
    private const int SentencesToLongBreath = 3;

    /// <summary>The mark as a part of the track: 3 for a third.</summary>
    public float m_divide = 1f;

    /// <summary>The mark as metres before the finish; 0 takes <see cref="m_divide"/>.</summary>
    public float m_distanceCheck;

    private Func<Announcement>? m_before;
    private int m_sentences;

    // Seconds until he goes on.
    private float m_breath;
    private bool m_isSpeaking;

    private bool isPassed
    {
        get
        {
            float mark = m_distanceCheck != 0f ? m_realTrackLength - m_distanceCheck : m_realTrackLength / m_divide;
            return RaceHorseHelper.instance.getRankFirstTrackLength() >= mark - Sentence;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        m_sentences = 0;
        breathe(Breath);
    }

    protected override BehaviourStatus OnTick()
    {
        if (m_announceType == eAnnounceType.RandomLast && raceCase >= (int)eRaceCase.Finish)
        {
            voice.stop();
            return BehaviourStatus.Success;
        }

        if (!m_isSpeaking)
            checkDistance();
        return m_isAlreadyCallback ? BehaviourStatus.Success : BehaviourStatus.Running;
    }

    private void checkDistance()
    {
        // A race that went on to its next phase has no more to say here either. A mark cuts his breath short.
        if (isPassed || raceCase != (int)m_raceCase)
            m_isAlreadyCallback = true;
        else if ((m_breath -= voice.Time.Delta) <= 0f)
            speak();
    }

    private void speak()
    {
        m_isSpeaking = true;
        m_sentences++;
        voice.speak(selectRandomAnnounce(), () => breathe(m_sentences % SentencesToLongBreath == 0 ? LongBreath : Breath));
    }

    private void breathe(float seconds)
    {
        m_isSpeaking = false;
        m_breath = seconds;
    }

    /// <summary>One of the sentences that are true now, and never the same twice in a row.</summary>
    private Announcement selectRandomAnnounce()
    {
        Func<Announcement>[] choices = [.. (m_announceType == eAnnounceType.RandomLast ? lastWords() : firstWords()).Where(words => words != m_before)];
        m_before = choices[RandomSource.Current.Range(0, choices.Length)];
        return m_before();
    }

    private static IEnumerable<Func<Announcement>> firstWords()
    {
        yield return middle;
        yield return isWithin(Neck, 2) ? sideBySide : isWithin(Length, 2) ? lead : clear;
        if (isWithin(Bunch, 3))
            yield return order;
        if (!isWithin(Reach, 2))
            yield return chase;
    }

    private static IEnumerable<Func<Announcement>> lastWords()
    {
        yield return isWithin(Neck, 2) ? sideBySide : isWithin(Length, 2) ? lead : clear;
        yield return isWithin(Reach, 2) ? attack : chase;
        if (isWithin(Reach, 3))
            yield return anybody;
    }

    /// <summary>So many are that near to each other at the front.</summary>
    private static bool isWithin(float metres, int runners) =>
        RaceHorseHelper.instance.getRacingRanking() is var field && field.Count >= runners && field[0].raceLength - field[runners - 1].raceLength <= metres;

    private static Announcement order() => Announcement.of("announce_order")
        .horse(1).say(eSfxId.cast_3_2, eSfxId.cast_3_3).horse(2).say(eSfxId.cast_3_4).horse(3).say(eSfxId.cast_3_5);

    private static Announcement lead() => Announcement.of("announce_lead")
        .say(eSfxId.cast_4_1).horse(1).say(eSfxId.cast_4_2).horse(2).say(eSfxId.cast_4_3);

    private static Announcement clear() => Announcement.of("announce_clear")
        .horse(1).say(eSfxId.cast_8_2, eSfxId.cast_4_2).horse(2);

    private static Announcement chase() => Announcement.of("announce_chase")
        .horse(1).say(eSfxId.cast_9_2).horse(2);

    private static Announcement middle() => Announcement.of("announce_middle")
        .say(eSfxId.cast_5_1).horse(4).say(eSfxId.cast_5_2).horse(5).say(eSfxId.cast_5_3);

    private static Announcement sideBySide() => Announcement.of("announce_side")
        .horse(1).say(eSfxId.cast_7_2).horse(2).say(eSfxId.cast_7_3);

    private static Announcement attack() => Announcement.of("announce_attack")
        .horse(1).say(eSfxId.cast_11_2).horse(2).say(eSfxId.cast_11_3);

    private static Announcement anybody() => Announcement.of("announce_anybody")
        .say(eSfxId.cast_12_1).horse(1).horse(2).say(eSfxId.cast_12_2).horse(3);
}
