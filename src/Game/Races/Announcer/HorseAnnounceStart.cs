using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>Says one thing once, when its phase of the race has come.</summary>
public class HorseAnnounceStart : HorseAnnounceTask
{
    /// <summary>The tournament whose country is named; the same at the start and in the end. 0: not chosen yet.</summary>
    public SharedValue<int> selectWorld = new();

    /// <summary>Sounds that introduce the stadium.</summary>
    public eSfxId[] m_sfList = [];

    public eBgmId[] m_bgmList = [];

    private bool m_isAlreadyPlay;

    // What belongs to the opening ends with it.
    private bool isCutShort => m_announceType is eAnnounceType.Stadium or eAnnounceType.Start && raceCase > (int)eRaceCase.CutScene;

    // The winner may be in long before the others whom he names with him.
    private bool isTime => m_announceType == eAnnounceType.EndLine
        ? raceCase >= (int)m_raceCase && RaceHorseHelper.instance is var race && race.getFinalRanking().Count >= Math.Min(NamedAtTheLine, race.horseCount)
        : raceCase == (int)m_raceCase;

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
    }

    private void cbEnd()
    {
        m_isAlreadyCallback = true;
        if (m_announceType == eAnnounceType.Stadium)
            playRaceBgm();
    }

    private Announcement selectAnnounce() => m_announceType switch
    {
        eAnnounceType.Stadium => Announcement.of("").say(m_sfList),
        eAnnounceType.Start => Announcement.of("announce_start")
            .say(eSfxId.cast_1_1).country(SetTournamentInfo()).say(eSfxId.cast_1_2),
        eAnnounceType.Gate => Announcement.of("announce_gate")
            .say(eSfxId.cast_2_1).distance(trackLength).say(eSfxId.cast_2_2),
        eAnnounceType.Pass_1_3 => Announcement.of("announce_third")
            .say(eSfxId.cast_6_1).horse(1).say(eSfxId.cast_6_2),
        eAnnounceType.Pass_1_2 => Announcement.of("announce_half")
            .say(eSfxId.cast_8_1).horse(1).say(eSfxId.cast_8_2),
        eAnnounceType.Straight => Announcement.of("announce_straight")
            .say(eSfxId.cast_9_1).horse(1).say(eSfxId.cast_9_2).horse(2).say(eSfxId.cast_9_3),
        eAnnounceType.LastConrer => Announcement.of("announce_corner")
            .say(eSfxId.cast_10_1, eSfxId.cast_10_2).horse(1).say(eSfxId.cast_10_3),
        eAnnounceType.EndLine => endLine(),
        eAnnounceType.Result => Announcement.of("announce_result")
            .say(eSfxId.cast_14_1).distance(trackLength).say(eSfxId.cast_14_2).country(SetTournamentInfo()),
        _ => Announcement.of(""),
    };

    /// <summary>The tournament of the race. Spin races belong to none, so any will do.</summary>
    private int SetTournamentInfo()
    {
        GameTableHelper tables = GameTableHelper.instance;
        if (selectWorld.Value == 0)
        {
            selectWorld.Value = scene.data.raceMode == eRaceMode.Spin
                ? tables.getTable<TournamentTable>(eTable.Tournament).findWorldByRandom()?.id ?? 0
                : tables.getRow<RaceRow>(eTable.Race, scene.raceId)?.tournamentId ?? 0;
        }

        return selectWorld.Value;
    }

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
