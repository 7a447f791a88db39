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

    // Of the control speed, in a second on the ground.
    private const float SlideBrake = 90f;

    protected readonly RaceMyHorseStat m_stat = new();

    /// <summary>How well it taps when it runs by itself: weights of perfect, good, miss, real miss.</summary>
    protected readonly List<float> m_perfectDecisions;

    protected ePreferencePosition m_preferencePosition = ePreferencePosition.One;

    private readonly HorseFSM m_HorseFSM = new();
    private readonly SpeedFSM m_SpeedFSM = new();
    private readonly GameSettings.Race m_settings = GameSettings.instance.race;
    private readonly RaceFurlongDistanceRow m_furlongDistanceRow;
    private readonly List<float> m_trackCheck;
    private readonly int m_total_distance;
    private readonly float m_accel_offset;
    private float m_stepSeconds;
    private RunState m_now = new();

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

    public eHorseStatus HorseStatus => m_now.HorseStatus;

    public int furlongDistanceIndex => m_now.furlongDistanceIndex;

    /// <summary>Factor of the whole speed; an exhausted horse has less than 1.</summary>
    public float endurance_offset { get => m_now.enduranceOffset; set => m_now.enduranceOffset = value; }

    /// <summary>Metres to the next mark from the start; 0 after the last one.</summary>
    protected float nextMark => m_now.furlongDistanceIndex < m_total_distance ? m_furlongDistanceRow.getDistance(m_now.furlongDistanceIndex) : 0f;

    public RaceMyHorseStat getMyHorseStat() => m_stat;

    /// <summary>The last section has begun.</summary>
    public bool isEndFurlongDistance() => m_now.furlongDistanceIndex >= m_total_distance - 1;

    /// <summary>Metres a second.</summary>
    public float getTotalSpeed()
    {
        m_now.speed = Math.Max((m_now.controlSpeed + gallop.curGallopSpeed - m_now.curEnduranceSpeed) * 0.1f * endurance_offset, 0f);
        return m_now.speed;
    }

    /// <summary>The runner leaves its stall.</summary>
    public void beginRunCase(RaceHorse runner)
    {
        FurlongSpeed(runner);
        calcStatNew();
        m_now.SpeedStatus = eSpeedTimeStatus.Accel;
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

            if (!m_now.isBalanceAdvantageOver && runner.absRaceLength > m_settings.balanceAcvantageLength)
            {
                m_now.isBalanceAdvantageOver = true;
                FurlongSpeed(runner);
            }

            m_stepSeconds = seconds;
            m_SpeedFSM.Advance(m_now.SpeedStatus);
            m_HorseFSM.Advance(m_now.HorseStatus);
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
        m_now.maxSpeed = FinalSpeed;
        calcStatNew();
    }

    /// <summary>The runner goes down, and slides until it stands still.</summary>
    public void fall() => m_now.HorseStatus = eHorseStatus.Down;

    /// <summary>It is on its legs again.</summary>
    public void goOn()
    {
        m_now.SpeedStatus = eSpeedTimeStatus.Accel;
        SetHorseStatus(eHorseStatus.Accel);
    }

    public virtual void restart()
    {
        m_now = new RunState();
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
        memento.run = m_now;
        memento.curGallopSpeed = gallop.curGallopSpeed;
    }

    public void SetMemento(HorseMemento memento)
    {
        m_now = memento.run;
        m_now.curEnduranceSpeed = 0f;
        gallop.curGallopSpeed = memento.curGallopSpeed;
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
        m_now.furlongDistanceIndex++;
        if (m_now.furlongDistanceIndex < m_total_distance)
        {
            float loss = (1.4f - (m_settings.enduranceRate.rate[m_now.furlongDistanceIndex] * m_stat.endurance)) * 0.5f;
            m_now.curEnduranceSpeed = Math.Min(m_now.curEnduranceSpeed + Math.Max(loss, 0f), MaxEnduranceLoss);
            startDecision(runner);
        }

        m_now.elapsedTime = 0f;
        m_now.accelElapsedTime = 0f;
        checkInjury(runner);
        FurlongSpeed(runner);
        beginFurlong(runner);
        m_now.SpeedStatus = eSpeedTimeStatus.Accel;
        calcStatNew();
        if (m_now.HorseStatus != eHorseStatus.EndDeAccel)
            SetHorseStatus(m_now.controlSpeed >= m_now.maxSpeed ? eHorseStatus.Break : eHorseStatus.Accel);
    }

    /// <summary>The target of the section.</summary>
    private void FurlongSpeed(RaceHorse runner)
    {
        GameMsgHelper.post(new setMyZoneEffect(runner.horseNumber, false));
        m_now.maxAccelTime = calcTime(m_settings.raceValue.FurlongEnduranceStatRate);
        if (m_now.furlongDistanceIndex >= m_total_distance)
        {
            SetHorseStatus(eHorseStatus.EndDeAccel);
            m_now.maxSpeed = FinalSpeed;
            return;
        }

        float target = m_settings.raceValue.speedSeed + (m_stat.speed * m_settings.raceValue.speedStatRate);
        setSpeedUp(m_now.furlongDistanceIndex, runner.horseNumber);
        target += findBonus(m_now.furlongDistanceIndex);
        if (runner.trackSection is eTrackSection.C1 or eTrackSection.C3)
            target -= 10f - (0.1f * m_stat.balance);
        if (m_now.furlongDistanceIndex == 0 && runner.absRaceLength <= m_settings.balanceAcvantageLength)
            target += m_stat.balance * m_settings.balanceAcvantage;
        if (runner.horseRaceEvent == eItemEvent.RaceInjury)
        {
            float toughness = 0.01f * m_stat.endurance;
            target -= m_now.injuryOffset - toughness;
            m_now.injuryOffset += (1f - toughness) * 0.5f;
        }

        SetHorseStatus(m_now.maxSpeed <= target ? eHorseStatus.Accel : eHorseStatus.Break);
        m_now.maxSpeed = target;
    }

    /// <summary>The curve along which the control speed rises to the target.</summary>
    private void calcStatNew()
    {
        var value = m_settings.raceValue;
        float distance = m_furlongDistanceRow.getDistance(0);
        m_now.speed0 = m_now.furlongDistanceIndex > 0 ? m_now.speed : 0.7f * m_now.maxSpeed;
        float start = m_now.speed0 * value.speedRate;
        float time = distance / (m_now.maxSpeed * value.speedAverageRate);
        // In this order: rounding adds up over a race.
        m_now.accel = (start + ((distance - (time * start)) / time * value.speedAccelRate) - start) / time;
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
        if (m_now.accelElapsedTime <= m_now.maxAccelTime)
            m_now.accelElapsedTime += m_stepSeconds;
        else
            m_now.SpeedStatus = eSpeedTimeStatus.Normal;
    }

    private void StatusHorseAccel()
    {
        if (m_now.SpeedStatus != eSpeedTimeStatus.Stop)
            SpeedUp(eHorseStatus.AccelDone);
    }

    private void StatusHorseAccelDone()
    {
        if (m_now.SpeedStatus == eSpeedTimeStatus.Normal)
            SpeedDown(eHorseStatus.Nothing);
    }

    private void SpeedUp(eHorseStatus endStatus)
    {
        if (m_now.controlSpeed > m_now.maxSpeed)
            return;

        m_now.elapsedTime += m_stepSeconds + m_accel_offset;
        float curve = m_now.speed0 + (m_now.elapsedTime * m_now.accel);
        m_now.controlSpeed = curve > m_now.controlSpeed ? curve : m_now.controlSpeed + m_accel_offset + m_now.elapsedTime;
        if (m_now.controlSpeed >= m_now.maxSpeed)
            endSpeedChange(endStatus);
    }

    private void SpeedDown(eHorseStatus endStatus)
    {
        if (m_now.controlSpeed <= m_now.maxSpeed)
            return;

        m_now.elapsedTime = m_stepSeconds;
        m_now.controlSpeed -= m_stepSeconds;
        if (m_now.maxSpeed >= m_now.controlSpeed)
            endSpeedChange(endStatus);
    }

    private void SpeedDownZero()
    {
        m_now.controlSpeed = Math.Max(m_now.controlSpeed - (SlideBrake * m_stepSeconds), 0f);
        if (m_now.controlSpeed > 0f)
            return;

        m_now.HorseStatus = eHorseStatus.Normal;
        m_now.elapsedTime = 0f;
        CrashHorse?.Invoke(eHorseStatus.Normal);
    }

    private void endSpeedChange(eHorseStatus status)
    {
        SetHorseStatus(status);
        m_now.elapsedTime = 0f;
    }

    private void SetHorseStatus(eHorseStatus status)
    {
        // Who slides over a mark does not get up for it.
        if (m_now.HorseStatus == eHorseStatus.Down)
            return;

        m_now.HorseStatus = status;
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
