namespace Fernhoof;

/// <summary>The player's run. At each mark the player may tap; a horse that is only watched taps for itself.</summary>
public class RaceHorseMyRun : RaceHorseRun
{
    // Metres before a mark at which a watched horse sees the place of its tap.
    private const float DecisionDistance = 50f;

    private bool m_isSpinReadyPosion;

    public RaceHorseMyRun(RaceSceneData.HorseData horseData, eTrackLength trackLength)
        : base(horseData, trackLength)
    {
        m_preferencePosition = m_stat.prefer;
    }

    private static bool isManual => RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual;

    public override void restart()
    {
        base.restart();
        m_isSpinReadyPosion = false;
    }

    protected override void approachMark(RaceHorse runner)
    {
        if (m_isSpinReadyPosion || isManual || runner.absRaceLength < nextMark - DecisionDistance)
            return;

        m_isSpinReadyPosion = true;
        GameMsgHelper.post(new setDecisionField(true, runner));
    }

    protected override void startDecision(RaceHorse runner)
    {
        if (!isManual)
        {
            m_isSpinReadyPosion = false;
            return;
        }

        GameMsgHelper.post(new setDecisionField(true, runner));
        GameMsgHelper.post(new startRaceTab(true));
        GameMsgHelper.post(new SetActiveRaceTargetGuideMsg(true, true));
    }

    protected override void beginFurlong(RaceHorse runner)
    {
        // The gate is out of sight by now, and the goal comes into it.
        if (m_furlongDistanceIndex != 2)
            return;

        GameMsgHelper.post(new SetGoalEnable(true));
        GameMsgHelper.post(new SetGateEnable(false));
    }
}
