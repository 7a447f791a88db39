using System.Numerics;
using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>
/// How fast a runner is. Marks divide the race into sections; each sets a new target from the horse's abilities, and the
/// control speed follows it. A gallop adds to it, tired legs take from it. A tenth of all that is metres a second.
/// </summary>
public abstract class RaceHorseRun
{
    // Runners further than this outside of the marker of a turn drift towards it.
    private const float DriftBand = 3f;
    private const float DriftSpeed = 0.5f;

    private const float MaxEnduranceLoss = 10f;
    private const float FinalSpeed = 10f;
    private const float ZoneBonus = 3f;
    private const float InjuryOffset = 2f;

    // Of the control speed, in a second on the ground.
    private const float SlideBrake = 90f;

    protected readonly RaceMyHorseStat m_stat = new();

    /// <summary>How well it taps when it runs by itself: weights of perfect, good, miss, real miss.</summary>
    protected readonly List<float> m_perfectDecisions;

    protected ePreferencePosition m_preferencePosition = ePreferencePosition.One;
    protected int m_furlongDistanceIndex;

    private readonly HorseFSM m_HorseFSM = new();
    private readonly SpeedFSM m_SpeedFSM = new();
    private readonly GameSettings.Race m_settings = GameSettings.instance.race;
    private readonly RaceFurlongDistanceRow m_furlongDistanceRow;
    private readonly List<float> m_trackCheck;
    private readonly int m_total_distance;
    private readonly float m_accel_offset;
    private float m_stepSeconds;
    private float m_speed0;
    private float m_speed;
    private float m_accel;
    private float m_elapsedTime;
    private float m_controlSpeed;
    private float m_curEnduranceSpeed;
    private float m_maxSpeed;
    private float m_maxAccelTime;
    private float m_AccelelapsedTime;
    private float m_injury_offset = InjuryOffset;
    private bool m_isBalanceAdvantageOver;
    private eHorseStatus m_HorseStatus = eHorseStatus.Normal;
    private eSpeedTimeStatus m_SpeedStatus = eSpeedTimeStatus.Stop;

    protected RaceHorseRun(RaceSceneData.HorseData horseData, eTrackLength trackLength)
    {
        LocalAiHorse horse = ((RaceSceneData.AiHorseData)horseData).aiHorse;
        GameTableHelper tables = GameTableHelper.instance;
        m_furlongDistanceRow = tables.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)trackLength)!;
        m_total_distance = m_furlongDistanceRow.distances.TakeWhile(distance => distance > 0f).Count();
        m_trackCheck = [.. tables.getTable<RacePreferenceTable>(eTable.RacePreferenceTable)
            .findPreferenceRow(horse.stat.prefer, trackLength)?.distances ?? []];
        m_stat.setStat(horse.stat);
        m_perfectDecisions = horse.perfections;

        var value = m_settings.raceValue;
        m_accel_offset = m_stat.acceleration * value.speedOffsetRate;
        InitHorseStatus();
        gallop = new RaceHorseGallop(m_stat);
        gallop.initialize(calcTime(value.EndEnduranceStatRate));
    }

    public RaceHorseGallop gallop { get; }

    public ePreferencePosition preferencePosition => m_preferencePosition;

    /// <summary>Told when the runner has come to rest after a fall.</summary>
    public Action<eHorseStatus>? CrashHorse { get; set; }

    /// <summary>Told each change of the running state.</summary>
    public Action<eHorseStatus>? AnimationHorseStatus { get; set; }

    public eHorseStatus HorseStatus => m_HorseStatus;

    public int furlongDistanceIndex => m_furlongDistanceIndex;

    /// <summary>Factor of the whole speed; an exhausted horse has less than 1.</summary>
    public float endurance_offset { get; set; } = 1f;

    /// <summary>Metres to the next mark from the start; 0 after the last one.</summary>
    protected float nextMark => m_furlongDistanceIndex < m_total_distance ? m_furlongDistanceRow.getDistance(m_furlongDistanceIndex) : 0f;

    public RaceMyHorseStat getMyHorseStat() => m_stat;

    /// <summary>The last section has begun.</summary>
    public bool isEndFurlongDistance() => m_furlongDistanceIndex >= m_total_distance - 1;

    /// <summary>Metres a second.</summary>
    public float getTotalSpeed()
    {
        m_speed = Math.Max((m_controlSpeed + gallop.curGallopSpeed - m_curEnduranceSpeed) * 0.1f * endurance_offset, 0f);
        return m_speed;
    }

    /// <summary>The runner leaves its stall.</summary>
    public void beginRunCase(RaceHorse runner)
    {
        FurlongSpeed(runner);
        calcStatNew();
        m_SpeedStatus = eSpeedTimeStatus.Accel;
        gallop.startFill();
    }

    /// <summary>One step of the race: passes marks, changes the speed, and tells the way that the runner wants to go.</summary>
    public Vector3 runOffset(RaceHorse runner, float seconds)
    {
        if (nextMark > 0f)
        {
            approachMark(runner);
            if (nextMark <= runner.absRaceLength)
                passMark(runner);

            if (!m_isBalanceAdvantageOver && runner.absRaceLength > m_settings.balanceAcvantageLength)
            {
                m_isBalanceAdvantageOver = true;
                FurlongSpeed(runner);
            }

            m_stepSeconds = seconds;
            m_SpeedFSM.Advance(m_SpeedStatus);
            m_HorseFSM.Advance(m_HorseStatus);
        }

        float speed = getTotalSpeed();
        return incornerOffset(runner, seconds) + steerOffset(runner, seconds) + goAhead(runner, speed * seconds);
    }

    /// <summary>The player wants his horse further in (-1) or out (1).</summary>
    public virtual void steer(float side)
    {
    }

    /// <summary>The race is over: the horse runs out.</summary>
    public void setResultSpeed()
    {
        SetHorseStatus(eHorseStatus.EndDeAccel);
        m_maxSpeed = FinalSpeed;
        calcStatNew();
    }

    /// <summary>The runner goes down, and slides until it stands still.</summary>
    public void fall() => m_HorseStatus = eHorseStatus.Down;

    /// <summary>It is on its legs again.</summary>
    public void goOn()
    {
        m_SpeedStatus = eSpeedTimeStatus.Accel;
        SetHorseStatus(eHorseStatus.Accel);
    }

    public virtual void restart()
    {
        m_HorseStatus = eHorseStatus.Normal;
        m_SpeedStatus = eSpeedTimeStatus.Stop;
        m_furlongDistanceIndex = 0;
        m_AccelelapsedTime = m_maxAccelTime = m_maxSpeed = m_accel = m_elapsedTime = 0f;
        m_controlSpeed = m_speed0 = m_speed = m_curEnduranceSpeed = 0f;
        m_isBalanceAdvantageOver = false;
        m_injury_offset = InjuryOffset;
        endurance_offset = 1f;
        gallop.reset();
    }

    /// <summary>A tap of a horse that runs by itself.</summary>
    public void setDecision(RaceHorse runner)
    {
        var selector = new ProbabilityHelper.Selector();
        for (int i = 0; i < m_perfectDecisions.Count; i++)
        {
            if (m_perfectDecisions[i] > 0f)
                selector.add(i, m_perfectDecisions[i]);
        }

        var region = (eRaceTabRegion)selector.selectId();
        m_stat.charge(GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)?.getRunChargeCount(region) ?? 0);
        GameMsgHelper.post(new setDecisionBar(region, runner));
    }

    /// <summary>Tells the interface when this part of the track suits the runner.</summary>
    public void setSpeedUp(int furlongIndex, int horseNumber)
    {
        if (findBonus(furlongIndex) > ZoneBonus)
            GameMsgHelper.post(new setMyZoneEffect(horseNumber, true));
    }

    public void record(HorseMemento memento)
    {
        memento.controlSpeed = m_controlSpeed;
        memento.speed = m_speed;
        memento.curGallopSpeed = gallop.curGallopSpeed;
        memento.speed0 = m_speed0;
        memento.elapsedTime = m_elapsedTime;
        memento.furlongDistanceIndex = m_furlongDistanceIndex;
        memento.HorseStatus = m_HorseStatus;
        memento.SpeedStatus = m_SpeedStatus;
    }

    public void SetMemento(HorseMemento memento)
    {
        m_controlSpeed = memento.controlSpeed;
        m_speed = memento.speed;
        gallop.curGallopSpeed = memento.curGallopSpeed;
        m_speed0 = memento.speed0;
        m_elapsedTime = memento.elapsedTime;
        m_furlongDistanceIndex = memento.furlongDistanceIndex;
        m_HorseStatus = memento.HorseStatus;
        m_SpeedStatus = memento.SpeedStatus;
        m_curEnduranceSpeed = 0f;
    }

    /// <summary>Each step before a mark.</summary>
    protected virtual void approachMark(RaceHorse runner)
    {
    }

    /// <summary>The way aside in a step.</summary>
    protected virtual Vector3 steerOffset(RaceHorse runner, float seconds) => Vector3.Zero;

    /// <summary>A mark before the last one was passed: time for a tap.</summary>
    protected abstract void startDecision(RaceHorse runner);

    /// <summary>A new section has begun.</summary>
    protected virtual void beginFurlong(RaceHorse runner)
    {
    }

    private void passMark(RaceHorse runner)
    {
        m_furlongDistanceIndex++;
        if (m_furlongDistanceIndex < m_total_distance)
        {
            float loss = (1.4f - (m_settings.enduranceRate.rate[m_furlongDistanceIndex] * m_stat.endurance)) * 0.5f;
            m_curEnduranceSpeed = Math.Min(m_curEnduranceSpeed + Math.Max(loss, 0f), MaxEnduranceLoss);
            startDecision(runner);
        }

        m_elapsedTime = 0f;
        m_AccelelapsedTime = 0f;
        checkInjury(runner);
        FurlongSpeed(runner);
        beginFurlong(runner);
        m_SpeedStatus = eSpeedTimeStatus.Accel;
        calcStatNew();
        if (m_HorseStatus != eHorseStatus.EndDeAccel)
            SetHorseStatus(m_controlSpeed >= m_maxSpeed ? eHorseStatus.Break : eHorseStatus.Accel);
    }

    /// <summary>The target of the section.</summary>
    private void FurlongSpeed(RaceHorse runner)
    {
        GameMsgHelper.post(new setMyZoneEffect(runner.horseNumber, false));
        m_maxAccelTime = calcTime(m_settings.raceValue.FurlongEnduranceStatRate);
        if (m_furlongDistanceIndex >= m_total_distance)
        {
            SetHorseStatus(eHorseStatus.EndDeAccel);
            m_maxSpeed = FinalSpeed;
            return;
        }

        float target = m_settings.raceValue.speedSeed + (m_stat.speed * m_settings.raceValue.speedStatRate);
        setSpeedUp(m_furlongDistanceIndex, runner.horseNumber);
        target += findBonus(m_furlongDistanceIndex);
        if (runner.trackSection is eTrackSection.C1 or eTrackSection.C3)
            target -= 10f - (0.1f * m_stat.balance);
        if (m_furlongDistanceIndex == 0 && runner.absRaceLength <= m_settings.balanceAcvantageLength)
            target += m_stat.balance * m_settings.balanceAcvantage;
        if (runner.horseRaceEvent == eItemEvent.RaceInjury)
        {
            float toughness = 0.01f * m_stat.endurance;
            target -= m_injury_offset - toughness;
            m_injury_offset += (1f - toughness) * 0.5f;
        }

        SetHorseStatus(m_maxSpeed <= target ? eHorseStatus.Accel : eHorseStatus.Break);
        m_maxSpeed = target;
    }

    /// <summary>The curve along which the control speed rises to the target.</summary>
    private void calcStatNew()
    {
        var value = m_settings.raceValue;
        float distance = m_furlongDistanceRow.getDistance(0);
        m_speed0 = m_furlongDistanceIndex > 0 ? m_speed : 0.7f * m_maxSpeed;
        float start = m_speed0 * value.speedRate;
        float time = distance / (m_maxSpeed * value.speedAverageRate);
        // In this order: rounding adds up over a race.
        m_accel = (start + ((distance - (time * start)) / time * value.speedAccelRate) - start) / time;
    }

    private void checkInjury(RaceHorse runner)
    {
        if (runner.horseRaceEvent == eItemEvent.RaceInjury)
            return;

        float rate = (1f - (0.01f * m_stat.balance)) * m_settings.injuryRate;
        if (rate <= 0f)
            rate = 0.01f;
        if (RandomSource.Current.Value < (runner.trackCondition + runner.trackTypeMatch) * rate)
            runner.injure();
    }

    /// <summary>What one step does to the speed, at each pace.</summary>
    private void InitHorseStatus()
    {
        m_SpeedFSM.AddTransition(eSpeedTimeStatus.Accel, _ => StatusSpeenAccel());
        m_HorseFSM.AddTransition(eHorseStatus.Accel, _ => StatusHorseAccel());
        m_HorseFSM.AddTransition(eHorseStatus.AccelDone, _ => StatusHorseAccelDone());
        m_HorseFSM.AddTransition(eHorseStatus.Break, _ => SpeedDown(eHorseStatus.BreakDone));
        m_HorseFSM.AddTransition(eHorseStatus.BreakDone, _ => SpeedDown(eHorseStatus.Nothing));
        m_HorseFSM.AddTransition(eHorseStatus.EndDeAccel, _ => SpeedDown(eHorseStatus.EndDeAccel));
        m_HorseFSM.AddTransition(eHorseStatus.Down, _ => SpeedDownZero());
    }

    private void StatusSpeenAccel()
    {
        if (m_AccelelapsedTime <= m_maxAccelTime)
            m_AccelelapsedTime += m_stepSeconds;
        else
            m_SpeedStatus = eSpeedTimeStatus.Normal;
    }

    private void StatusHorseAccel()
    {
        if (m_SpeedStatus != eSpeedTimeStatus.Stop)
            SpeedUp(eHorseStatus.AccelDone);
    }

    private void StatusHorseAccelDone()
    {
        if (m_SpeedStatus == eSpeedTimeStatus.Normal)
            SpeedDown(eHorseStatus.Nothing);
    }

    private void SpeedUp(eHorseStatus endStatus)
    {
        if (m_controlSpeed > m_maxSpeed)
            return;

        m_elapsedTime += m_stepSeconds + m_accel_offset;
        float curve = m_speed0 + (m_elapsedTime * m_accel);
        m_controlSpeed = curve > m_controlSpeed ? curve : m_controlSpeed + m_accel_offset + m_elapsedTime;
        if (m_controlSpeed >= m_maxSpeed)
            endSpeedChange(endStatus);
    }

    private void SpeedDown(eHorseStatus endStatus)
    {
        if (m_controlSpeed <= m_maxSpeed)
            return;

        m_elapsedTime = m_stepSeconds;
        m_controlSpeed -= m_stepSeconds;
        if (m_maxSpeed >= m_controlSpeed)
            endSpeedChange(endStatus);
    }

    private void SpeedDownZero()
    {
        m_controlSpeed = Math.Max(m_controlSpeed - (SlideBrake * m_stepSeconds), 0f);
        if (m_controlSpeed > 0f)
            return;

        m_HorseStatus = eHorseStatus.Normal;
        m_elapsedTime = 0f;
        CrashHorse?.Invoke(eHorseStatus.Normal);
    }

    private void endSpeedChange(eHorseStatus status)
    {
        SetHorseStatus(status);
        m_elapsedTime = 0f;
    }

    private void SetHorseStatus(eHorseStatus status)
    {
        // Who slides over a mark does not get up for it.
        if (m_HorseStatus == eHorseStatus.Down)
            return;

        m_HorseStatus = status;
        AnimationHorseStatus?.Invoke(status);
    }

    /// <summary>Straight ahead, or in a turn around its centre; there the runner turns with its way.</summary>
    private static Vector3 goAhead(RaceHorse runner, float way)
    {
        Vector3 ahead = runner.forward * way;
        if (way <= 0f || !runner.findCorner(out Vector3 center, out _))
            return ahead;

        // The angle that a step along the tangent covers, seen from the centre.
        Vector3 from = runner.position - center;
        Vector3 to = from + ahead;
        float angle = MathF.Atan2(MathF.Abs((from.X * to.Z) - (from.Z * to.X)), (from.X * to.X) + (from.Z * to.Z));
        (float sin, float cos) = MathF.SinCos(angle);
        var chord = new Vector3((from.X * cos) - (from.Z * sin) - from.X, 0f, (from.X * sin) + (from.Z * cos) - from.Z);
        runner.face(chord);
        return chord;
    }

    private static Vector3 incornerOffset(RaceHorse runner, float seconds)
    {
        if (!runner.findCorner(out Vector3 center, out Vector3 marker)
            || Vector3.Distance(runner.position, center) < Vector3.Distance(marker, center) + DriftBand)
        {
            return Vector3.Zero;
        }

        return runner.left * (seconds * DriftSpeed);
    }

    private float calcTime(float enduranceStatRate) =>
        ((m_stat.endurance * enduranceStatRate) + m_stat.condition) * m_settings.raceValue.enduranceRate * m_settings.raceValue.timeRate;

    private float findBonus(int furlongIndex) => furlongIndex < m_trackCheck.Count ? m_trackCheck[furlongIndex] : 0f;
}
