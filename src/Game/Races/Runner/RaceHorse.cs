using System.Numerics;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// One runner: who it is, where it is on the track, and the horse that is seen. The race moves it, step by step. The same
/// horse also poses in windows.
/// </summary>
public partial class RaceHorse : HorseAnimation, IRacingFigure, ITextKeeper
{
    /// <summary>Tag of the object whose collider crosses the lines of the track.</summary>
    public const string ColliderTag = "RaceHorse";

    // Ground that a runner covers, in metres.
    public const float Width = 0.7f;
    public const float Length = 2.4f;

    // Metres in one step.
    private const float LargestPush = 0.06f;

    /// <summary>The race so far, for this runner.</summary>
    public enum eTrackPosition
    {
        None,
        Start,
        StartMid,
        Middle,
        Last,
        Goal,
    }

    /// <summary>When a horse that runs by itself gallops.</summary>
    public enum eAIType
    {
        Shorter,
        Rare,
        Half,
        End,
    }

    public SceneObject m_indicator = null!;
    public SceneObject m_cutScenePos = null!;

    private readonly RaceHorseCollider m_horseCollider = new(Width, Length);
    private readonly HorseFSM m_HorseFSM = new();
    private readonly HorseFSM m_GallopFSM = new();
    private readonly RaceFSM m_RaceFSM = new();
    private RaceHorseRun m_run = null!;
    private float m_startDelay;

    public RaceHorse()
    {
        m_instinct = new GallopInstinct(this);
        m_HorseFSM.AddTransition(eHorseStatus.Accel, _ => runFast());
        foreach (eHorseStatus steady in m_steadyStatuses)
            m_HorseFSM.AddTransition(steady, _ => runSteadily());

        m_GallopFSM.AddTransition(eHorseStatus.Normal, _ => gallopHorseNormal());
        m_GallopFSM.AddTransition(eHorseStatus.Accel, _ => gallopHorseAccel());

        m_RaceFSM.AddTransition(eRaceCase.Run, _ => beginRunCase());
        m_RaceFSM.AddTransition(eRaceCase.Replay, _ => beginReplayCase());
        m_RaceFSM.AddTransition(eRaceCase.Result, _ => Owner.SetActive(false));
    }

    /// <summary>The stall, from 1.</summary>
    public int horseNumber { get; private set; }
    public string horseName { get; private set; } = "";
    public int horseLevel { get; private set; }
    public int iconId { get; private set; }
    public int horseId { get; private set; }
    public string horseUuid { get; private set; } = "";
    public bool isMyHorse { get; private set; }
    public ePreferenceTrack preferenceTrack { get; private set; } = ePreferenceTrack.Grass;

    /// <summary>How dangerous the ground is for this runner.</summary>
    public float trackCondition { get; private set; }

    /// <summary>How little it is used to this kind of ground.</summary>
    public float trackTypeMatch { get; private set; }

    /// <summary>Here the marker over the player's horse hangs.</summary>
    public SceneObject indicator => m_indicator;

    /// <summary>Here cut-scenes hang what follows the runner.</summary>
    public SceneObject cutScenePos => m_cutScenePos;

    public RaceHorseCollider horseCollider => m_horseCollider;

    public ePreferencePosition preferencePosition => m_run.preferencePosition;

    public RaceMyHorseStat getMyHorseStat() => m_run.getMyHorseStat();

    /// <summary>Metres a second.</summary>
    public float getTotalSpeed() => m_run.getTotalSpeed();

    public void initialize(SceneObject startPosition, RaceSceneData.AiHorseData horseData, RaceSceneData race, Stadium stadium)
    {
        m_stadium = stadium;
        initializeHorse(startPosition.Transform.Position, horseData.isMyHorse);
        standAt(startPosition);
        horseNumber = horseData.horseNumber;
        horseName = horseData.horseName;
        horseLevel = horseData.horseLevel;
        iconId = horseData.iconId;
        isMyHorse = horseData.isMyHorse;
        horseUuid = horseData.horseUuid;
        preferenceTrack = horseData.preferenceTrack;
        Owner.Name = $"Horse_{horseNumber:D2}";
        initRun(horseData);
        m_staminaDrain = calcStaminaDrain(race);
        initGround(race);
    }

    public void translate(Func<string, string> translate) => horseName = translate(horseName);

    /// <summary>The race goes on to another case.</summary>
    public void setRaceEvent(eRaceCase raceCase) => m_RaceFSM.Advance(raceCase);

    /// <summary>First of each step: what goes on in time, and the way that the runner wants to go.</summary>
    public void runOffset(float seconds)
    {
        m_horseCollider.resetIsCollision();
        stepStart(seconds);
        stepGallop(seconds);
        stepStamina(seconds);
        m_horseCollider.runOffset = m_run.runOffset(this, seconds);
        m_horseCollider.setTempVertexPositions(position, forward);
    }

    /// <summary>Last of each step: goes the way that is left after all pushes.</summary>
    public void applyPredictedRun()
    {
        limitPush();
        checkTrackBound();
        Vector3 oldPosition = position;
        position += m_horseCollider.runOffset;
        checkTrack(oldPosition);
        endStep();
    }

    /// <summary>Nobody jumps aside: who is pushed far gives way over some steps.</summary>
    private void limitPush()
    {
        Vector3 way = m_horseCollider.runOffset;
        float aside = Vector3.Dot(way, left);
        m_horseCollider.runOffset = way + (left * (Math.Clamp(aside, -LargestPush, LargestPush) - aside));
    }

    public void restart()
    {
        HorseIdle(true);
        standAt(m_stadium.getStartHorsePosition(horseNumber - 1));
        m_run.restart();
        m_instinct.rest();
        GallopStatus = eHorseStatus.Normal;
        staminaCurValue = 1f;
        horseRaceEvent = eItemEvent.None;
        m_isReplayGoalChecked = false;
        m_startDelay = m_sinceStart = m_startPace = 0f;
        HorseMemento.Clear();
    }

    private void initRun(RaceSceneData.AiHorseData horseData)
    {
        eTrackLength trackLength = m_stadium.trackLength;
        if (isMyHorse)
        {
            m_run = new RaceHorseMyRun(horseData, trackLength);
        }
        else
        {
            m_run = new RaceHorseAiRun(horseData, trackLength);
            m_instinct.kind = (eAIType)RandomSource.Current.Range(0, 4);
        }

        m_run.AnimationHorseStatus = setHorseEvent;
        m_run.CrashHorse = setRagDoll;
        HorseIdle(true);
        dress(horseData.aiHorse, horseNumber);
    }

    /// <summary>A horse on the ground that it likes is hurt less often.</summary>
    private void initGround(RaceSceneData race)
    {
        trackCondition = race.trackCondition;
        GameTableHelper tables = GameTableHelper.instance;
        ePreferenceTrack? ground = race.raceMode == eRaceMode.Spin
            ? tables.getRow<SpinRaceRow>(eTable.SpinRaceTable, race.raceId)?.trackType
            : tables.getRow<RaceRow>(eTable.Race, race.raceId)?.trackType;
        if (ground is null)
            return;

        bool isLiked = ground == preferenceTrack;
        trackTypeMatch = isLiked ? RandomSource.Current.Range(0f, 0.3f) : RandomSource.Current.Range(0.3f, 0.7f);
        if (isLiked)
            trackCondition *= 0.5f;
    }

    /// <summary>Balanced horses in good condition are away first.</summary>
    private void beginRunCase()
    {
        m_coIdle?.Stop();
        RaceMyHorseStat stat = getMyHorseStat();
        float condition = stat.condition - (isMyHorse ? 0f : RandomSource.Current.Range(0f, 20f));
        float agility = ((condition * 0.1f) + (stat.balance * 2.4f)) * 0.01f;
        m_startDelay = Math.Max(GameSettings.instance.race.raceValue.maxStart - agility, 0.1f);
    }

    private void beginReplayCase()
    {
        setHorseMementoPosition();
        m_run.setResultSpeed();
    }

    private void stepStart(float seconds)
    {
        if (m_startDelay <= 0f)
            return;

        m_startDelay -= seconds;
        if (m_startDelay > 0f)
            return;

        m_run.beginRunCase(this);
        setAnimation(eHorseAnimation.RaceFastRun);
    }
}
