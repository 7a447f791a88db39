/*
 * Carries a runner's gallops and its stamina through the race. SetGallopStatus is the one way to
 * begin or end a gallop, whether a press, the instinct or an empty gauge asks for it. stepGallop
 * uses up the gallop and then lets the instinct think; stepStamina tires the horse until it slows
 * down. Taps feed the gauge and, separately, the sum by which the riding is judged.
 */
using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Races;

// Gallops, and what the race takes out of the horse.
public partial class RaceHorse
{
    /// <summary>
    /// Does nothing until setHorseAuto wakes it; reaching the goal puts it to rest.
    /// </summary>
    private readonly GallopInstinct m_instinct;
    /// <summary>
    /// Share of the stamina lost per second: at 0.01 a full horse lasts 100 seconds.
    /// </summary>
    private float m_staminaDrain;
    private bool m_hasGalloped;

    public eHorseStatus GallopStatus { get; private set; } = eHorseStatus.Normal;

    /// <summary>From 1 to 0; an exhausted horse is slower.</summary>
    public float staminaCurValue { get; private set; } = 1f;

    /// <summary>By all taps of this race together.</summary>
    public float earnedCharge { get; private set; }

    /// <summary>RaceInjury once the runner was hurt.</summary>
    public eItemEvent horseRaceEvent { get; private set; } = eItemEvent.None;

    /// <summary>How well it was ridden; see <see cref="LocalRiding.share"/>.</summary>
    public float findRiding() =>
        m_hasGalloped ? earnedCharge / Math.Max(GallopGauge.calcMostEarned(m_stadium.trackLength), 1) : LocalRiding.SatStill;

    /// <summary>Accel begins a gallop, when the gauge holds anything; Normal ends it.</summary>
    public void SetGallopStatus(eHorseStatus status)
    {
        // Set before the machine advances, so that a nested call during the advance has the last
        // word.
        GallopStatus = status;
        m_GallopFSM.Advance(status);
    }

    /// <summary>Fills the gauge by what a tap earned.</summary>
    public void setGallopGauge(float add)
    {
        earnedCharge += add;
        getMyHorseStat().charge(add);
    }

    public void steer(float side) => m_run.steer(side);

    /// <summary>A tap of its own.</summary>
    public void setDecision() => m_run.setDecision(this);

    public void setPreferEffect() => m_run.setSpeedUp(0, horseNumber);

    /// <summary>
    /// Only takes the stamina; whether the horse is now exhausted is judged by the next
    /// stepStamina.
    /// </summary>
    public void injure()
    {
        horseRaceEvent = eItemEvent.RaceInjury;
        staminaCurValue -= GameSettings.instance.race.injuryStamina;
        GameMsgHelper.post(new setInjury(this));
    }

    private void gallopHorseAccel()
    {
        if (getMyHorseStat().gallopGauge <= 0f)
        {
            SetGallopStatus(eHorseStatus.Normal);
            return;
        }

        m_hasGalloped = true;
        // Who gallops already goes on: a second press must not start the ramp again.
        if (!m_run.gallop.isGalloping)
            m_run.gallop.start();
        // On the end furlong, one gallop in two gets the other move.
        bool isStretched = m_run.isEndFurlongDistance() && RandomSource.Current.Range(0, 2) == 0;
        setAnimation(isStretched ? eHorseAnimation.RaceFastRun2 : eHorseAnimation.RaceFastRun);
        m_horseModel?.m_Jokey.setAnimation(findClipName(eHorseAnimation.RaceFastRun2), isImmediately: false);
        setCameraFOV(eHorseStatus.Accel);
    }

    /// <summary>
    /// setHorseEvent ignores changes of the running state during a gallop, so the move that fits
    /// has to be chosen anew here.
    /// </summary>
    private void gallopHorseNormal()
    {
        m_run.gallop.stop();
        m_horseModel?.m_Jokey.follow();
        if (m_run.HorseStatus == eHorseStatus.Accel)
            runFast();
        else
            runSteadily();
    }

    private void setHorseAuto()
    {
        if (isMyHorse && RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual)
            return;

        m_instinct.wake();
    }

    private void stepGallop(float seconds)
    {
        bool isLast = trackPosition is eTrackPosition.Last or eTrackPosition.Goal;
        bool isGaugeLeft = m_run.gallop.step(seconds, isLast);
        // Asks for a running gallop first, or Normal would be sent again in every step with an
        // empty gauge.
        if (m_run.gallop.isGalloping && (!isGaugeLeft || trackPosition == eTrackPosition.Goal))
            SetGallopStatus(eHorseStatus.Normal);
        if (isMyHorse)
            GameMsgHelper.post(new SyncGallopGaugeMsg(eGallopGauge.Normal));

        m_instinct.step(seconds);
    }

    private float calcStaminaDrain(RaceSceneData race)
    {
        // No row for this ground and weather counts as 0 percent.
        float percent = GameTableHelper.instance.getTable<RaceStatusTable>(eTable.RaceStatusTable)
            .findRaceStatusRows((int)race.trackStatus, (int)race.weatherStatus)?.staminaPercent ?? 0f;
        RaceMyHorseStat stat = getMyHorseStat();
        return RaceStamina.calcDrain(stat.endurance, stat.condition, m_stadium.trackLength, percent);
    }

    private void stepStamina(float seconds)
    {
        // An offset below 1 marks an exhausted horse. statminaSpeedDown must therefore be below 1,
        // or setStamina would be posted again in every step.
        if (m_run.endurance_offset < 1f)
            return;

        staminaCurValue -= seconds * m_staminaDrain;
        if (isMyHorse)
            GameMsgHelper.post(new setStaminaSpeed(staminaCurValue));
        if (staminaCurValue > 0f)
            return;

        m_run.endurance_offset = GameSettings.instance.race.statminaSpeedDown;
        GameMsgHelper.post(new setStamina(this));
    }
}
