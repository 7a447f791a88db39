using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>Says one thing once, when its phase of the race has come.</summary>
public class HorseAnnounceStart : HorseAnnounceTask
{
    private const int NamedAtTheLine = 4;

    // Seconds between the first two at the line which make a finish that people talk of.
    private const float Close = 0.2f;

    // Metres by which the leader may have passed a mark that is still worth a call.
    private const float Late = 40f;

    // Metres behind the leader from which on a runner chases him.
    private const float Reach = 8f;

    // Seconds in which the fanfare of the result is heard first.
    private const float Fanfare = 4.5f;

    /// <summary>Sounds that introduce the stadium.</summary>
    public eSfxId[] m_sfList = [];

    public eBgmId[] m_bgmList = [];

    /// <summary>Left out where its mark lies nearer to the finish: there the next call comes at once.</summary>
    public float m_leastToGo;

    private bool m_isAlreadyPlay;
    private float m_waited;

    // What belongs to the opening ends with it.
    private bool isCutShort => m_announceType is eAnnounceType.Stadium or eAnnounceType.Start && raceCase > (int)eRaceCase.CutScene;

    private bool isAtMark => m_divide != 1f || m_distanceCheck != 0f;

    private bool isMissed => isAtMark && !m_isAlreadyPlay && (markToGo < m_leastToGo || wayToMark < -Late);

    private bool isTime => m_announceType switch
    {
        // The player's horse may come in long after these, and the race goes on to its next phase with it.
        eAnnounceType.EndLine => isIn(1),
        eAnnounceType.Places => isIn(NamedAtTheLine),
        eAnnounceType.Result => raceCase == (int)m_raceCase && (m_waited += voice.Time.Delta) >= Fanfare,
        _ => raceCase == (int)m_raceCase && (!isAtMark || wayToMark <= 0f),
    };

    protected override void OnStart()
    {
        base.OnStart();
        if (m_announceType == eAnnounceType.Stadium)
            playSurroundings();
    }

    protected override void initParams()
    {
        base.initParams();
        m_isAlreadyPlay = false;
    }

    protected override BehaviourStatus OnTick()
    {
        if (isCutShort)
        {
            voice.stop();
            if (m_announceType == eAnnounceType.Stadium)
                playRaceBgm();
            return BehaviourStatus.Success;
        }

        if (isMissed)
            return BehaviourStatus.Success;

        playAnnounce();
        return m_isAlreadyCallback ? BehaviourStatus.Success : BehaviourStatus.Running;
    }

    protected override void OnTreeComplete()
    {
        if (m_announceType == eAnnounceType.Result)
            voice.stop();
    }

    private void playAnnounce()
    {
        if (m_isAlreadyPlay || !isTime)
            return;

        m_isAlreadyPlay = true;
        // Chosen only now: the order may have changed while the task waited for its phase.
        voice.speak(selectAnnounce(), cbEnd);
        // The last metres are called without a name.
        if (isAtMark && m_announceType != eAnnounceType.LastMetres)
            m_talk.heard(m_announceType == eAnnounceType.Straight ? "announce_chase" : "announce_clear");
    }

    private void cbEnd()
    {
        m_isAlreadyCallback = true;
        if (m_announceType == eAnnounceType.Stadium)
            playRaceBgm();
    }

    /// <summary>Most calls have two wordings, or an evening of races would sound like one.</summary>
    private Announcement selectAnnounce() => m_announceType switch
    {
        eAnnounceType.Stadium => Announcement.of("").say(m_sfList),
        eAnnounceType.Start => greet(),
        eAnnounceType.Gate => m_talk.pick(
            Announcement.of("announce_gate").say(eSfxId.cast_2_1).distance(trackLength).say(eSfxId.cast_2_2),
            Announcement.of("announce_off").say(eSfxId.cast_28_1).distance(trackLength).say(eSfxId.cast_28_2)),
        eAnnounceType.Pass_1_3 => m_talk.pick(
            Announcement.of("announce_third").say(eSfxId.cast_6_1).horse(1).say(eSfxId.cast_6_2),
            Announcement.of("announce_pace").horse(1).say(eSfxId.cast_29_1)),
        eAnnounceType.Pass_1_2 => m_talk.pick(
            Announcement.of("announce_half").say(eSfxId.cast_8_1).horse(1).say(eSfxId.cast_8_2),
            Announcement.of("announce_past_half").horse(1).say(eSfxId.cast_30_1)),
        eAnnounceType.LastConrer => m_talk.pick(
            Announcement.of("announce_corner").say(eSfxId.cast_10_1, eSfxId.cast_10_2).horse(1).say(eSfxId.cast_10_3),
            Announcement.of("announce_round").horse(1).say(eSfxId.cast_31_1)),
        eAnnounceType.Straight => m_talk.pick(
            new RunningField().gap(1, 2) <= Reach
                ? Announcement.of("announce_straight").say(eSfxId.cast_9_1).horse(1).say(eSfxId.cast_9_2).number(2).say(eSfxId.cast_9_3)
                : Announcement.of("announce_catch").say(eSfxId.cast_9_1, eSfxId.cast_24_1).horse(1),
            Announcement.of("announce_home").say(eSfxId.cast_32_1).horse(1).say(eSfxId.cast_10_3)),
        eAnnounceType.LastMetres => m_talk.pick(
            Announcement.of("announce_metres").say(eSfxId.cast_22_1),
            Announcement.of("announce_last_metres").say(eSfxId.cast_33_1)),
        eAnnounceType.EndLine => m_talk.pick(
            Announcement.of("announce_winner").say(eSfxId.cast_13_1).horse(1),
            Announcement.of("announce_wins").horse(1).say(eSfxId.cast_34_1)),
        eAnnounceType.Places => namePlaces(),
        eAnnounceType.Result => Announcement.of("announce_result")
            .say(eSfxId.cast_14_1).distance(trackLength).say(eSfxId.cast_14_2).country(findHost()),
        _ => Announcement.of(""),
    };

    /// <summary>Nobody calls a wet day a great one.</summary>
    private static Announcement greet()
    {
        (string words, eSfxId clip) = scene.data.weatherStatus switch
        {
            eWeatherStatus.Rain => ("announce_start_rain", eSfxId.cast_26_1),
            eWeatherStatus.Night => ("announce_start_night", eSfxId.cast_27_1),
            _ => ("announce_start", eSfxId.cast_1_2),
        };
        return Announcement.of(words).say(eSfxId.cast_1_1).country(findHost()).say(clip);
    }

    /// <summary>So many have come over the line, or all of them.</summary>
    private bool isIn(int count) => raceCase >= (int)m_raceCase
        && RaceHorseHelper.instance is var race && race.getFinalRanking().Count >= Math.Min(count, race.horseCount);

    /// <summary>Those behind the winner, as they came over the line.</summary>
    private static Announcement namePlaces()
    {
        bool isClose = RaceHorseHelper.instance.getFinalRanking() is [var winner, var second, ..] && second.raceTime - winner.raceTime <= Close;
        Announcement places = Announcement.of(isClose ? "announce_finish" : "announce_places")
            .say(eSfxId.cast_13_2).number(2).number(3).say(eSfxId.cast_13_3).number(4);
        return isClose ? places.say(eSfxId.cast_13_4) : places;
    }

    /// <summary>The country that is seen. Races of the wheel and of the leagues are guests there.</summary>
    private static int findHost() => GameTableHelper.instance.getTable<TournamentTable>(eTable.Tournament).findHost(scene.data.tourId)?.id ?? 0;

    private static void playSurroundings()
    {
        RaceSounds.play(eSfxId.Race_Crowd);
        if (scene.data.weatherStatus == eWeatherStatus.Rain)
            RaceSounds.play(eSfxId.NovemberRain);
    }

    private void playRaceBgm()
    {
        if (SoundHelper.isNullInstance())
            return;

        if (m_bgmList.Length > 0)
            SoundHelper.instance.playBgm(ProbabilityHelper.getRand(m_bgmList), isAnew: true);
    }
}
