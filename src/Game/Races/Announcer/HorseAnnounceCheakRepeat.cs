using Engine.Behaviour;

namespace Fernhoof;

/// <summary>Tells how the field runs, again and again in other words, until the leader has passed a mark.</summary>
public class HorseAnnounceCheakRepeat : HorseAnnounceTask
{
    // One sentence more would end beyond the mark.
    private const float Sentence = 50f;

    // Metres between runners that are side by side, and between those who can still catch each other.
    private const float Neck = 2.4f;
    private const float Reach = 6f;

    /// <summary>The mark as a part of the track: 3 for a third.</summary>
    public float m_divide = 1f;

    /// <summary>The mark as metres before the finish; 0 takes <see cref="m_divide"/>.</summary>
    public float m_distanceCheck;

    private int m_randBefore;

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
        checkDistance();
    }

    protected override BehaviourStatus OnTick()
    {
        if (m_announceType == eAnnounceType.RandomLast && raceCase >= (int)eRaceCase.Finish)
        {
            voice.stop();
            return BehaviourStatus.Success;
        }

        return m_isAlreadyCallback ? BehaviourStatus.Success : BehaviourStatus.Running;
    }

    private void checkDistance()
    {
        // A race that went on to its next phase has no more to say here either.
        if (isPassed || raceCase != (int)m_raceCase)
            m_isAlreadyCallback = true;
        else
            voice.speak(selectRandomAnnounce(), checkDistance);
    }

    private Announcement selectRandomAnnounce() => m_announceType switch
    {
        eAnnounceType.Random1_1_3 => draw(3) switch { 0 => order(), 1 => lead(), _ => middle() },
        eAnnounceType.Random1_1_2 => draw(3) switch { 0 => isWithin(Neck, 2) ? sideBySide() : lead(), 1 => middle(), _ => order() },
        eAnnounceType.EndLine => endLine(),
        _ => draw(2) == 0
            ? isWithin(Reach, 2) ? attack() : lead()
            : isWithin(Reach, 3) ? anybody() : order(),
    };

    /// <summary>Never the same twice in a row.</summary>
    private int draw(int count)
    {
        int choice = RandomSource.Current.Range(0, count);
        if (choice == m_randBefore)
            choice = (choice + 1) % count;
        return m_randBefore = choice;
    }

    /// <summary>So many are that near to each other at the front.</summary>
    private static bool isWithin(float metres, int runners) =>
        RaceHorseHelper.instance.getRacingRanking() is var field && field.Count >= runners && field[0].raceLength - field[runners - 1].raceLength <= metres;

    private static Announcement order() => Announcement.of("announce_order")
        .horse(1).say(eSfxId.cast_3_2, eSfxId.cast_3_3).horse(2).say(eSfxId.cast_3_4).horse(3).say(eSfxId.cast_3_5);

    private static Announcement lead() => Announcement.of("announce_lead")
        .say(eSfxId.cast_4_1).horse(1).say(eSfxId.cast_4_2).horse(2).say(eSfxId.cast_4_3);

    private static Announcement middle() => Announcement.of("announce_middle")
        .say(eSfxId.cast_5_1).horse(4).say(eSfxId.cast_5_2).horse(5).say(eSfxId.cast_5_3);

    private static Announcement sideBySide() => Announcement.of("announce_side")
        .horse(1).say(eSfxId.cast_7_2).horse(2).say(eSfxId.cast_7_3);

    private static Announcement attack() => Announcement.of("announce_attack")
        .horse(1).say(eSfxId.cast_11_2).horse(2).say(eSfxId.cast_11_3);

    private static Announcement anybody() => Announcement.of("announce_anybody")
        .say(eSfxId.cast_12_1).horse(1).horse(2).say(eSfxId.cast_12_2).horse(3);
}
