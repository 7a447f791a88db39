using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>The places of the farm that screens and requests need, and what messages ask of its horses.</summary>
public class FarmHelper : MonoSingleton<FarmHelper>, IFarmHorses
{
    // Longer than nearly any walk over the pasture. Among many horses one may not get there at all: then it has come near enough.
    private const float LongestWait = 8f;

    // Whoever sends it away has something else in mind, and another horse may stand in its place.
    private const float LongestFarewell = 3.5f;

    public SceneObject m_uiDummy = null!;

    /// <summary>One for each <see cref="eProfileMode"/>.</summary>
    public UIDummy[] m_uiDummyPos = [];

    /// <summary>Its children are the places of the cut-scenes.</summary>
    public SceneObject? m_uiCutSceneDummy;

    public FarmHorseAnimationController m_horseAnimationController = null!;

    private readonly List<SceneObject> m_CutScenePos = [];
    private SceneObject?[] m_BuildingPosition = new SceneObject?[2];
    private SceneObject? m_feedHorsePosition;
    private SceneObject? m_startHorsePosition;
    private SceneObject? m_startFoalPosition;
    private SceneObject? m_targetPhotoPosition;
    private Routine? m_coWalk;
    private FarmHorse? m_called;

    // It belongs to its farm.
    public FarmHelper() => m_isDontDestroyOnLoad = false;

    /// <summary>Parent of the horses.</summary>
    public SceneObject dummy => m_uiDummy;

    public bool isNullDummyPos => m_uiDummyPos.Length == 0;

    public SceneObject? startHorsePosition => m_startHorsePosition;

    public SceneObject? startFoalPosition => m_startFoalPosition;

    public SceneObject? targetPhotoPosition => m_targetPhotoPosition;

    public UIDummy getDummyPos(int index) => m_uiDummyPos[index];

    /// <summary>0 the stable, 1 the training house.</summary>
    public SceneObject? getBuildingPos(int index) => m_BuildingPosition[index];

    public void SetBuildingPosition(SceneObject?[] positions) => m_BuildingPosition = positions;

    public SceneObject? GetFeedHorsePosition() => m_feedHorsePosition;

    public void SetFeedHorsePosition(SceneObject position) => m_feedHorsePosition = position;

    public SceneObject? GetStartHorsePosition() => m_startHorsePosition;

    public void SetStartHorsePosition(SceneObject position) => m_startHorsePosition = position;

    public SceneObject? GetStartFoalPosition() => m_startFoalPosition;

    public void SetStartFoalPosition(SceneObject position) => m_startFoalPosition = position;

    public void SetTargetPhotoPosition(SceneObject position) => m_targetPhotoPosition = position;

    public void SetCutScenePosition(IEnumerable<SceneObject> positions)
    {
        m_CutScenePos.Clear();
        m_CutScenePos.AddRange(positions);
    }

    /// <summary>Finds the places of the cut-scenes.</summary>
    public void setCutScenePos()
    {
        if (m_uiCutSceneDummy is not null)
            m_CutScenePos.AddRange(m_uiCutSceneDummy.Children);
    }

    public SceneObject? getCutScenePos(int index) => m_CutScenePos.ElementAtOrDefault(index);

    public FarmHorseAnimationController GetFarmHorseAnimationController() => m_horseAnimationController;

    public void FarmHorseAnimationControllerInit(HorseMoveRegion region) => m_horseAnimationController.initialize(region);

    public void playHorse(bool isSelfPlay) => m_horseAnimationController.playHorse(isSelfPlay);

    public void setActivePlayHorse(bool isActive, bool isSelfPlay)
    {
        if (!isActive)
            m_horseAnimationController.stopHorse();
        else if (!isSelfPlay || FarmPause.isPastureFree) // It may be posing by now.
            m_horseAnimationController.playHorse(isSelfPlay);
    }

    public void grownUpFoal()
    {
        m_horseAnimationController.stopFoal();
        FarmEntityHelper.instance.destroyFoal();
    }

    public void setEnableHorse(bool isEnabled) => FarmEntityHelper.instance.setEnableHorse(isEnabled);

    /// <summary>The chosen horse comes to the player. Whatever happens on the way, the player is told and can go on.</summary>
    public void moveHorseToFeedPosition(Action? arriveCallback)
    {
        GameMsgHelper.post(new SetFarmTrackingTargetStopMsg());
        m_horseAnimationController.stopHorse();
        m_called = FarmEntityHelper.instance.findCurrentHorse();
        leadHorse(LongestWait, arriveCallback, (horse, arrived) =>
        {
            if (m_feedHorsePosition is { } place)
                horse.moveHorseToFeedPosition(place.Transform.Position with { Y = 0f }, arrived);
            else
                arrived();
        });
    }

    /// <summary>The horse that was called goes back to where it was, and to its own life: already on the way when that is long.</summary>
    public void comebackHorsePosition(Action? arriveCallback) => leadHorse(LongestFarewell, arriveCallback, (horse, arrived) => horse.comebackPosition(() =>
    {
        horse.resumeLife();
        arrived();
    }));

    /// <summary>Nothing can be touched until the horse has arrived.</summary>
    private void leadHorse(float longestWait, Action? arriveCallback, Action<FarmHorse, Action> lead)
    {
        m_coWalk?.Stop();
        setBlock(true);
        bool isDone = false;
        void finish()
        {
            if (isDone)
                return;

            isDone = true;
            m_coWalk?.Stop();
            setBlock(false);
            arriveCallback?.Invoke();
        }

        // Meanwhile it may have been sold or lent out.
        if (m_called.OrNull() is not { } horse)
        {
            finish();
            return;
        }

        m_coWalk = After(longestWait, () =>
        {
            horse.OrNull()?.m_patrol.arrive();
            finish();
        });
        lead(horse, finish);
    }

    private void setBlock(bool isBlocked)
    {
        GameMsgHelper.post(new PauseScreenModeCheckerMsg(isBlocked));
        GameMsgHelper.post(isBlocked ? SetActiveSceneBlockMsg.lay(this) : SetActiveSceneBlockMsg.lift());
    }
}
