/*
 * Puts a race together and then links its phases with the objects that carry it. On initialize it
 * takes the race data, spawns the stadium, hands both to RaceHorseHelper and starts the state
 * machine, whose cases come back here for isRun, the horse count and the track length. The
 * remaining methods forward to the stadium, the gate, the lights or the helper, so initialize has
 * to run before them.
 */
namespace Fernhoof;

/// <summary>The scene of every race: builds stadium and runners from the set-up that it was loaded with, and passes messages on.</summary>
public class RaceScene : WorldScene
{
    /// <summary>The set-up, when the scene was not loaded with it.</summary>
    public RaceSceneData? m_data;

    private SceneObject? m_horsesPosition;
    private Stadium m_stadium = null!;
    private SceneObject? m_gate;
    private FinishLights? m_finishLights;

    /// <summary>
    /// Filled by initialize at the latest; the exclamation mark only silences the compiler and
    /// checks nothing.
    /// </summary>
    public RaceSceneData data => m_data!;

    public int raceId => data.raceId;

    public int horseCount => RaceHorseHelper.instance.horseCount;

    public int realTrackLength => m_stadium.realTrackLength;

    /// <summary>The runners move.</summary>
    public bool isRun { get; set; }

    /// <summary>Where the fireworks rise.</summary>
    public SceneObject? goalFireCrackerDummy { get; private set; }

    /// <summary>Where a race begins.</summary>
    protected virtual eRaceCase firstCase => eRaceCase.CutScene;

    public override void initialize()
    {
        base.initialize();
        // Data that was assigned beforehand wins. Only without it is the load data taken, and the
        // cast throws if that is of another type.
        m_data ??= (RaceSceneData)SceneHelper.instance.loadData;
        // Without an object named Horses the runners go under the scene's own root.
        m_horsesPosition = Owner.FindDescendant("Horses") ?? Owner;
        goalFireCrackerDummy = Owner.FindDescendant("GoalFirecrackerDummy");

        m_stadium = GameResourceHelper.spawn<Stadium>(eResource.Stadium)!;
        m_stadium.Owner.SetParent(Owner, keepWorld: false);
        m_stadium.Transform.ResetLocal();
        m_stadium.initialize(data.trackLength, data.realTrackLength);
        // The helper receives the stadium, so this follows the stadium's own initialize, which
        // gives it both track lengths.
        RaceHorseHelper.instance.initialize(m_horsesPosition, m_stadium, data);
        m_gate = Owner.FindDescendant("StartGate");
        m_finishLights = Owner.GetComponentInChildren<FinishLights>();
        // Stays last, because the first case may use the stadium, runners, gate and lights. A
        // derived scene starts in another phase by overriding firstCase.
        initStateMachine<RaceStateMachine>((int)firstCase);
    }

    public override void Dispose(bool disposing)
    {
        // Asked before instance is read, so that a scene without a living helper skips this step.
        if (disposing && !RaceHorseHelper.isNullInstance())
            RaceHorseHelper.instance.Dispose();
        base.Dispose(disposing);
    }

    public void startSlowMotionRecording(float delay) => RaceHorseHelper.instance.SlowMotionRecoring(delay);

    public void startSlowMotionAtStart(float delay) => RaceHorseHelper.instance.SlowMotionStart(delay);

    public void startEndCheck() => RaceHorseHelper.instance.setEndCamera(null);

    public void onCameraChange(eMode cameraMode, SceneObject? parent) =>
        RaceHorseHelper.instance.getCamera()?.setCameraMode(cameraMode, parent);

    public void setGoalEnable(bool toggle) => m_stadium.setGoalEnable(toggle);

    public void setCutSceneEnable(bool toggle) => m_stadium.setCutSceneEnable(toggle);

    public void setGoalCamerEnable(bool toggle) => m_stadium.setGoalCamerEnable(toggle);

    public SceneObject getCameraPositionCut() => m_stadium.getCameraPositionCut();

    public SceneObject? getCastCameraPosition() => m_stadium.getCastCameraPosition();

    public void setGateEnable(bool toggle) => m_gate?.SetActive(toggle);

    /// <summary>A runner crossed the line.</summary>
    public void turnOnFinishLights() => m_finishLights?.turnOn();
}
