/*
 * Connects the built farm with the helpers that run it. The first half, initialize, marks the
 * scene as the lobby and looks up places and components by name; the later FarmSceneInit starts
 * the parts and hands the places to FarmHelper. It works only on the fields that the first half
 * has filled, so the order matters. A place that was not found stays null, and the calls that need
 * it do nothing. Camera requests are passed on to the tracking target and the camera mode.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenes;

namespace Fernhoof.Home;

/// <summary>The farm as a place. Its late half begins once the farm's screen is there to show what it finds.</summary>
public partial class FarmScene : GameScene, IFarmWorld
{
    private const string Root = "Scene";

    /// <summary>
    /// Index 0 is the stable and 1 the training house. The array is handed over even when an entry
    /// is null.
    /// </summary>
    private readonly SceneObject?[] m_BuildingPosition = new SceneObject?[2];
    private HorseMoveRegion? m_horseMoveRegion;
    private TrackingTarget? m_trackingTarget;
    private CameraMode? m_cameraMode;
    private SceneObject? m_feedHorsePosition;
    private SceneObject? m_startHorsePosition;
    private SceneObject? m_startFoalPosition;
    private SceneObject? m_targetPhotoPosition;

    public override void initialize()
    {
        base.initialize();
        SceneHelper.instance.sceneStatus = eSceneStatus.Lobby;
        FarmSceneSetParam();
    }

    /// <summary>Finds the places of the farm by their names.</summary>
    public void FarmSceneSetParam()
    {
        // A first choice from the scene's own children, kept if there is no root or no region
        // below it.
        m_horseMoveRegion = Owner.GetComponentInChildren<HorseMoveRegion>();
        if (World.Find(Root) is not { } scene)
            return;

        m_horseMoveRegion = scene.FindDescendant("HorseMoveRegion")?.GetComponent<HorseMoveRegion>() ?? m_horseMoveRegion;
        if (scene.FindDescendant("Main Camera") is { } camera)
        {
            m_trackingTarget = camera.GetComponent<TrackingTarget>();
            m_feedHorsePosition = camera.FindDescendant("FeedHorsePosition");
        }

        m_cameraMode = scene.FindDescendant("CameraMode")?.GetComponent<CameraMode>();
        // Matched by order and not by name. With fewer than three children none of the three
        // fields is set.
        if (scene.FindDescendant("StartPosition")?.Children is [var horse, var foal, var photo, ..])
            (m_startHorsePosition, m_startFoalPosition, m_targetPhotoPosition) = (horse, foal, photo);

        SceneObject? buildings = World.Find("BuildingPoint");
        m_BuildingPosition[0] = buildings?.FindDescendant("StablePoint");
        m_BuildingPosition[1] = buildings?.FindDescendant("TrainingCenterPoint");
    }

    public void FarmSceneInit()
    {
        GameCoolTimeHelper.getInstance().initialize();
        m_horseMoveRegion?.initialize();
        m_cameraMode?.initialize();
        // Comes before FarmHorseInit, so that the helper knows its places when the horses are set
        // up.
        SetFarmSceneHorse();
        FarmHorseController.getInstance().FarmHorseInit();
    }

    public void setTrackingTarget(SceneObject target) => m_trackingTarget?.setTarget(target);

    public void setTrackingTargetStop() => m_trackingTarget?.stop();

    public void setTrackingTargetResume(bool isResumed) => m_trackingTarget?.resume(isResumed);

    public void beginCameraMode()
    {
        m_cameraMode?.begin();
        setTrackingTargetStop();
    }

    /// <summary>
    /// The counterpart of beginCameraMode, in spite of its name: it ends the mode and lets the
    /// tracking go on.
    /// </summary>
    public void endCameraMove()
    {
        m_cameraMode?.end();
        setTrackingTargetResume(false);
    }

    public void changeCameraView() => m_cameraMode?.changeView();

    public void attachFrontHorseCamera() => m_cameraMode?.attachHorse();

    public void detachFrontHorseCamera() => m_cameraMode.OrNull()?.detachHorse();

    /// <summary>For a button of the scene.</summary>
    public void CloseGame() => World.Quit();

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        // Each helper is asked for only if it still exists, as the scene may be torn down after
        // it.
        if (!FarmHorseController.isNullInstance())
            FarmHorseController.getInstance().SetHorseEventHandlerStop();
        if (!LocalServer.isNullInstance())
            LocalServer.instance.saveUsedDBs();
    }

    private void SetFarmSceneHorse()
    {
        FarmHelper farm = FarmHelper.instance;
        farm.SetBuildingPosition(m_BuildingPosition);
        if (m_feedHorsePosition is not null)
            farm.SetFeedHorsePosition(m_feedHorsePosition);
        if (m_startHorsePosition is not null)
            farm.SetStartHorsePosition(m_startHorsePosition);
        if (m_startFoalPosition is not null)
            farm.SetStartFoalPosition(m_startFoalPosition);
        if (m_horseMoveRegion is not null)
            farm.FarmHorseAnimationControllerInit(m_horseMoveRegion);
        if (m_targetPhotoPosition is not null)
            farm.SetTargetPhotoPosition(m_targetPhotoPosition);
    }
}
