using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// Directs one race: creates the runners, moves them in fixed steps, keeps clock and places, and leads from the run to the
/// finish, its replay and the photo. Everybody who wants to know something of the race asks here.
/// </summary>
public partial class RaceHorseHelper : MonoSingleton<RaceHorseHelper>
{
    /// <summary>How fast the finish is shown again.</summary>
    public const float SlowMotion = 0.1f;

    // A chain of pushes ends here; the next step begins a new one.
    private const int MostPushes = 100;

    private readonly List<RaceHorse> m_horses = [];
    private readonly RaceRanking m_ranking = new();
    private readonly SlowModeFSM m_SlowFSM = new();
    private IRaceCamera? m_raceCamera;
    private PreferencePositionField? m_preferencePositionField;
    private PreferencePositionChecker? m_preferencePositionChecker;
    private Stadium m_stadium = null!;
    private float m_slowCheckTime;
    private float m_delayCheckTime;
    private GoalFireCracker? m_goalFireCracker;
    private bool m_isEndWatched;

    public RaceHorseHelper()
    {
        m_SlowFSM.AddTransition(eSlowMode.Normal, _ => stepNormal(TimeHelper.fixedDeltaTime));
        m_SlowFSM.AddTransition(eSlowMode.Slow, _ => stepSlow(TimeHelper.fixedDeltaTime));
    }

    public event Action<float>? raceTimeChanged;

    /// <summary>The clock of the race, in seconds.</summary>
    public float raceTime { get; private set; }
    public int myHorseNumber { get; private set; }
    public Stadium stadium => m_stadium;
    public eSlowMode slowMode { get; private set; } = eSlowMode.Normal;

    /// <summary>Runners that came in.</summary>
    public int flashCount { get; set; }
    public eRaceMode raceMode { get; private set; } = eRaceMode.Normal;
    public eGameWatchType raceControlMode { get; private set; } = eGameWatchType.Manual;
    public int horseCount => m_horses.Count;

    public void initialize(SceneObject parent, Stadium stadium, RaceSceneData data)
    {
        raceTimeChanged = null;
        m_stadium = stadium;
        raceMode = data.raceMode;
        raceControlMode = data.controlMode;
        foreach (RaceSceneData.HorseData horseData in data.horseDatas)
            createHorse(parent, (RaceSceneData.AiHorseData)horseData, data);

        if (getMyHorse() is { } myHorse)
        {
            // In a spin race the player bets on one of the others.
            if (raceMode != eRaceMode.Spin)
                myHorse.wearOwnSilks(m_horses);
            m_raceCamera = GameResourceHelper.spawn<IRaceCamera>(eResource.RaceCamera);
            m_raceCamera?.setFollowHorse(myHorse.Owner);
            m_preferencePositionField = GameResourceHelper.spawn<PreferencePositionField>(eResource.PreferencePositionField);
            m_preferencePositionField?.Owner.SetParent(m_stadium.Owner, keepWorld: false);
            m_preferencePositionField?.initialize(m_stadium);
            m_preferencePositionChecker = new PreferencePositionChecker(myHorse, m_horses);
        }

        m_ranking.initialize(m_horses.Count);
    }

    public void Dispose() => Dispose(true);

    public virtual void Dispose(bool disposing)
    {
        if (!disposing)
            return;

        m_goalFireCracker?.Dispose();
        m_goalFireCracker = null;
        RaceSounds.stopGallop();
    }

    public void beginCountDownCase()
    {
        if (m_raceCamera is not null)
        {
            m_raceCamera.cameraStartPosition = m_stadium.findCameraStartPosition();
            m_raceCamera.cameraEndPosition = m_stadium.getCameraEndPosition();
        }

        sendRaceEvent(eRaceCase.CountDown);
    }

    public void beginRunCase()
    {
        setRaceTime(0f);
        sendRaceEvent(eRaceCase.Run);
        m_raceCamera?.setFirst(() => m_horses.ForEach(static horse => horse.setPreferEffect()));
        RaceSounds.playGallop();
    }

    /// <summary>The player's horse alone, dressed as it ran, where the result is shown.</summary>
    public void beginResultCase(SceneObject myHorsePosition)
    {
        sendRaceEvent(eRaceCase.Result);
        loadResultHorse(myHorsePosition);
        RaceSounds.stopGallop();
    }

    /// <summary>One fixed step of the race.</summary>
    public void run()
    {
        float seconds = TimeHelper.fixedDeltaTime;
        foreach (RaceHorse horse in m_horses)
            horse.runOffset(seconds);
        m_preferencePositionChecker?.step(seconds);

        int pushes = 0;
        foreach (RaceHorse horse in m_horses)
            checkCollisionRecu(horse, null, ref pushes);

        runSlow();
        RaceSounds.setPace(getMyHorse()?.getTotalSpeed() ?? 0f);
        RaceSounds.setSection(getMyHorse()?.trackSection ?? eTrackSection.None);
    }

    /// <summary>One fixed step of the replay: everybody goes on as recorded.</summary>
    public void runSlow() => m_SlowFSM.Advance(slowMode);

    public void fixedUpdateRunRaceCamera() => m_raceCamera?.fixedUpdateRun();

    /// <summary>The field comes to the goal: remembers from where the replay will show it, and how long slowly.</summary>
    public void SlowMotionRecoring(float delay)
    {
        m_delayCheckTime = delay;
        m_horses.ForEach(static horse => horse.setSlowMotionTiming());
    }

    public void SlowMotionStart(float delay)
    {
        m_delayCheckTime = delay;
        slowMode = eSlowMode.Normal;
    }

    public void setEndCamera(Action? callback) => m_raceCamera?.setEnd(callback);

    /// <summary>The replay begins.</summary>
    public void startSlowMotionRecoring()
    {
        if (m_raceCamera is null)
            endCallback();
        else
            m_raceCamera.setEnd(endCallback);

        foreach (RaceHorse horse in m_horses)
        {
            horse.setHorseMementoPosition();
            horse.setHorseAnimationSpeed(SlowMotion);
        }

        slowMode = eSlowMode.Slow;
        RaceSounds.stopGallop();
    }

    /// <summary>Who has seen enough of the replay sees the field run on, and gets the photo.</summary>
    public void skipReplay()
    {
        m_delayCheckTime = 0f;
        m_raceCamera?.skipEnd();
    }

    /// <summary>
    /// The first runner in the last stretch switches on the lines before the goal. Those behind it must not do so again: the
    /// replay would run into a line and be taken for the finish.
    /// </summary>
    public void setEndSlowEnable(bool toggle)
    {
        if (toggle && m_isEndWatched)
            return;

        m_isEndWatched = toggle;
        m_stadium.setSlowTriggerEnable(toggle);
    }

    /// <summary>A runner crossed the line. It may decide the race.</summary>
    public void addFinalRanking(int horseNumber)
    {
        m_ranking.addFinalRanking(horseNumber, this);
        flashCount++;
        if (flashCount <= 3)
        {
            GameMsgHelper.post(new TakeGoalPhotoMsg());
            RaceSounds.play(flashCount == 3 ? eSfxId.Race_Shutter_02 : eSfxId.Race_Shutter_01);
        }

        if (flashCount == 1)
        {
            GameMsgHelper.post(new SetCutSceneEnable(false));
            if (raceControlMode == eGameWatchType.Manual)
                After(3f, static () => GameMsgHelper.post(new SetGoalCameraEnable(false)));
        }

        if (raceControlMode == eGameWatchType.Manual && horseNumber == myHorseNumber)
        {
            GameMsgHelper.post(new TakeGoalPhotoMineMsg());
            finish(2f);
        }
        else if (raceControlMode == eGameWatchType.Auto && flashCount == 1)
        {
            finish(6f);
        }
    }

    /// <summary>Everybody back to the stalls, as before the start.</summary>
    public void restart()
    {
        flashCount = 0;
        m_isEndWatched = false;
        slowMode = eSlowMode.Normal;
        m_slowCheckTime = 0f;
        m_raceCamera?.setCameraMinFOV();
        m_ranking.restart();
        m_horses.ForEach(static horse => horse.restart());
        m_stadium.setCutSceneTriggerEnable(true);
    }

    public void calFinalRanking() => m_ranking.calFinalRanking(this);

    private void createHorse(SceneObject parent, RaceSceneData.AiHorseData horseData, RaceSceneData data)
    {
        if (horseData.isMyHorse)
            myHorseNumber = horseData.horseNumber;

        var horse = GameResourceHelper.spawn<RaceHorse>(eResource.RaceHorse)!;
        horse.Owner.SetParent(parent, keepWorld: false);
        horse.initialize(m_stadium.getStartHorsePosition(horseData.horseNumber - 1), horseData, data, m_stadium);
        m_horses.Add(horse);
    }

    private void checkCollisionRecu(RaceHorse source, RaceHorse? except, ref int pushes)
    {
        if (++pushes >= MostPushes)
            return;

        source.checkTrackBound();
        foreach (RaceHorse other in m_horses)
        {
            if (other == source || other == except
                || !source.horseCollider.isCollision(other.horseCollider, out int faceIndex, out int vertexIndex))
            {
                continue;
            }

            other.horseCollider.checkCollapse(source.horseCollider, faceIndex, vertexIndex);
            checkCollisionRecu(other, source, ref pushes);
        }
    }

    private void stepNormal(float seconds)
    {
        setRaceTime(raceTime + seconds);
        foreach (RaceHorse horse in m_horses)
            horse.applyPredictedRun();
    }

    private void stepSlow(float seconds)
    {
        setRaceTime(raceTime + (seconds * SlowMotion));
        m_slowCheckTime += seconds;
        if (m_slowCheckTime <= m_delayCheckTime)
        {
            foreach (RaceHorse horse in m_horses)
                horse.applyPredictedRunSlowMotion();
            return;
        }

        slowMode = eSlowMode.Normal;
        m_slowCheckTime = 0f;
        foreach (RaceHorse horse in m_horses)
            horse.setAnimation(eHorseAnimation.RaceFastRun);
        RaceSounds.playGallop();
    }

    private void finish(float secondsToReplay)
    {
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Finish));
        changeRaceCaseLater(secondsToReplay, eRaceCase.Replay);
    }

    private void endCallback()
    {
        m_goalFireCracker = GoalFireCracker.create();
        // Moved on before, those who are still out would all come in at once.
        m_ranking.calcFinalRankingNotYetGoalIn(this);
        bringHome();
        changeRaceCaseLater(2f, eRaceCase.ScreenShot);
    }

    /// <summary>
    /// The replay shows who won. The photo after it shows the player's horse behind the line, however far back it ran: it is
    /// there at once, with those who followed it. Who was ahead is gone by then.
    /// </summary>
    private void bringHome()
    {
        if (getMyHorse() is not { isOnHomeStraight: true } mine)
            return;

        float place = mine.position.X, missing = -m_stadium.findWayBeyondGoal(mine.position);
        if (missing <= 0f)
            return;

        foreach (RaceHorse horse in m_horses)
        {
            if (horse.isOnHomeStraight && horse.position.X <= place)
                horse.moveOn(missing);
            else
                horse.Owner.SetActive(false);
        }
    }

    private void changeRaceCaseLater(float delay, eRaceCase raceCase)
    {
        if (!CoroutineHelper.isNullInstance())
            CoroutineHelper.instance.StartRoutine(coChangeRaceCase(delay, raceCase));
    }

    private IEnumerator coChangeRaceCase(float delay, eRaceCase raceCase)
    {
        yield return Wait.Seconds(delay);
        GameMsgHelper.post(new SetGoalCameraEnable(false));
        m_ranking.setResult(this);
        sendRaceEvent(raceCase);
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)raceCase));
    }

    private void loadResultHorse(SceneObject place)
    {
        if (getMyHorse() is not { } mine || GameResourceHelper.spawn<RaceHorse>(eResource.RaceHorse) is not { } horse)
            return;

        horse.Owner.SetParent(place, keepWorld: false);
        horse.Transform.ResetLocal();
        horse.initialize(place.Transform.Position);
        horse.dressAs(mine);
        horse.HorseIdle(false);
        bool isCheered = findMyHorseFinalRanking() <= 3;
        if (isCheered)
            horse.celebrate();
        if (GameResourceHelper.spawn<Component>(eResource.Eff3D_RouletteRace) is { } effect)
        {
            effect.Owner.SetParent(place, keepWorld: false);
            effect.Transform.ResetLocal();
            effect.Owner.Find(ResultEffect.Confetti)?.SetActive(isCheered);
        }
    }

    private void sendRaceEvent(eRaceCase raceCase) => m_horses.ForEach(horse => horse.setRaceEvent(raceCase));

    private void setRaceTime(float time)
    {
        raceTime = time;
        raceTimeChanged?.Invoke(time);
    }
}
