/*
 * Chooses from where the race is seen and how wide the lens is. The public setters check whether a
 * change is allowed now and then go through show, which hangs the camera on a place, sets the lens
 * and notes the mode. During the run fixedUpdateRun clears the view, lets the camera sway and
 * advances the lens by m_CameraStatus, which setCameraFOV sets from outside. Start and finish are
 * shown for a set time by routines, which then change the view and call back.
 */
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>
/// The view of the race. It rides with the player's horse; the scene's camera hangs on one of its places, or on one beside
/// the track. In a gallop it opens wider.
/// </summary>
public partial class RaceCamera : Component, IRaceCamera
{
    public SceneObject m_cameraPosition = null!;
    public SceneObject m_cameraPosition2 = null!;
    public SceneObject m_cameraPosition3 = null!;
    public SceneObject m_effWind = null!;

    /// <summary>Degrees.</summary>
    public float m_fovMin = 48f;
    public float m_fovMax = 60f;

    /// <summary>Degrees a second.</summary>
    public float m_fovSpeed = 9f;

    /// <summary>Seconds.</summary>
    public float m_startCameraDelay = 1.9f;
    public float m_endCameraDelay = 6.5f;

    /// <summary>How unsteady the hand is that holds the camera; 0 for a tripod.</summary>
    public float steadyCamEffect = 0.12f;

    private const float CastFov = 35f;

    private readonly CameraFovFSM m_CameraFovFSM = new();
    private readonly CameraModeFSM m_CameraModeFSM = new();
    private Camera? m_camera;
    private Routine? m_coEnd;
    private Action? m_endCallback;
    /// <summary>
    /// The lens from before the last change to a follow, watching, start or finish view;
    /// setBackward takes it up again. If a gallop has opened it to 55, the finish is shown at 48
    /// and the view from the front after it at 55.
    /// </summary>
    private float m_saveFOV;
    private float m_near;
    private eMode m_mode = eMode.FollowHorse;
    private eHorseStatus m_CameraStatus = eHorseStatus.Normal;

    public SceneObject? cameraStartPosition { get; set; }
    public SceneObject? cameraEndPosition { get; set; }

    private static bool isAuto => RaceHorseHelper.instance.raceControlMode == eGameWatchType.Auto;

    private static bool isCutScene => !CutSceneHelper.isNullInstance() && GameCutSceneHelper.getInstance().isPlayingCutScene();

    public eMode getCameraMode() => m_mode;

    public void setFollowHorse(SceneObject horse)
    {
        // The places are children of this object, so its own offset from the horse must be zero
        // for them to lie where the template puts them.
        Owner.SetParent(horse, keepWorld: false);
        Transform.ResetLocal();
        setFollow();
    }

    public void setCameraMode(eMode cameraMode, SceneObject? parent)
    {
        switch (cameraMode)
        {
            case eMode.FollowHorse:
                setFollow();
                break;
            case eMode.Cast when parent is not null:
                setCast(parent);
                break;
            case eMode.Auto:
                setAuto();
                break;
            case eMode.Result when parent is not null:
                setResult(parent);
                break;
            // A cast or result view without a parent ends here too, as there is nothing to hang
            // the camera on.
            default:
                setBackward();
                break;
        }
    }

    /// <summary>Over the shoulder of the player's jockey; who only watches sees the field instead.</summary>
    public void setFollow()
    {
        // A cast view holds: setFollow, setAuto and setBackward leave it alone. Only the start,
        // the finish or the result takes over from it.
        if (isAuto)
            setAuto();
        else if (m_mode != eMode.Cast && !isCutScene)
            show(eMode.FollowHorse, m_cameraPosition, m_fovMin, isMarked: false);
    }

    public void setAuto()
    {
        if (m_mode != eMode.Cast && !isCutScene)
            show(eMode.Auto, m_cameraPosition3, m_fovMin, isMarked: true);
    }

    /// <summary>From the front, at those behind.</summary>
    public void setBackward()
    {
        if (m_mode != eMode.Cast && !isCutScene)
            show(eMode.Backward, m_cameraPosition2, m_saveFOV, isMarked: true);
    }

    public void setCast(SceneObject parent)
    {
        if (!isCutScene)
            show(eMode.Cast, parent, CastFov, isMarked: true);
    }

    /// <summary>Its place is chosen for the usual lens; a watched race may end on the narrow one of the broadcast.</summary>
    public void setResult(SceneObject cameraPosition) => show(eMode.Result, cameraPosition, m_fovMin, isMarked: false);

    public void setFirst(Action? callback)
    {
        // Without a place for the start no routine runs, and the callback is not called.
        if (cameraStartPosition is not { } place)
            return;

        show(eMode.Start, place, m_fovMin, isMarked: true);
        StartRoutine(coFirst(callback));
    }

    public void setEnd(Action? callback)
    {
        // A finish without a callback is shown only to those who watch.
        if ((callback is null && !isAuto) || cameraEndPosition is not { } place)
            return;

        show(eMode.End, place, m_fovMin, isMarked: true);
        // Who watches sees the finish twice: the first view must not end the replay.
        m_coEnd?.Stop();
        m_endCallback = callback;
        // The routine runs on the helper and not on this component, so it can outlast the camera;
        // coEnd therefore looks whether the camera is still alive before it goes on.
        if (!CoroutineHelper.isNullInstance())
            m_coEnd = CoroutineHelper.instance.StartRoutine(coEnd());
    }

    public void skipEnd()
    {
        if (m_coEnd is not { IsRunning: true })
            return;

        // Stopped first, so that the routine can't leave the finish a second time and call back
        // twice.
        m_coEnd.Stop();
        leaveEnd();
    }

    public void setCameraFOV(eHorseStatus status) => m_CameraStatus = status;

    public void setCameraMinFOV() => m_CameraStatus = eHorseStatus.Normal;

    public void setEnableWindEffect(bool isOn) => m_effWind.SetActive(isOn);

    public void fixedUpdateRun()
    {
        bool isCut = !CutSceneHelper.isNullInstance() && GameCutSceneHelper.getInstance().CameraType == eCameraType.CutScene;
        // Comes before the return, so that in a cut scene the faded horses are solid again at
        // once. Sway and lens then rest until it is over.
        clearView(isFollowing: m_mode == eMode.FollowHorse && !isCut);
        if (isCut)
            return;

        OnCamUpdate();
        m_CameraFovFSM.Advance(m_CameraStatus);
    }

    protected override void OnWake()
    {
        m_camera = Camera.Main;
        // Kept because show changes it for the finish and has to put it back for every other view.
        m_near = m_camera?.Near ?? 0f;
        m_saveFOV = m_fovMin;
        setFov(m_fovMin);

        m_CameraFovFSM.AddTransition(eHorseStatus.Normal, _ => setFov(m_fovMin));
        m_CameraFovFSM.AddTransition(eHorseStatus.BreakDone, _ => setFov(m_fovMin));
        m_CameraFovFSM.AddTransition(eHorseStatus.Nothing, _ => setFov(m_fovMin));
        // widen and narrow change the lens by one step for each advance, while the other handlers
        // set it outright.
        m_CameraFovFSM.AddTransition(eHorseStatus.Accel, _ => widen());
        m_CameraFovFSM.AddTransition(eHorseStatus.AccelDone, _ => narrow());
        m_CameraFovFSM.AddTransition(eHorseStatus.Break, _ => narrow());
        m_CameraFovFSM.AddTransition(eHorseStatus.Down, _ => stopCamera());

        m_CameraModeFSM.AddTransition(eMode.FollowHorse, _ => followHorse());
        m_CameraModeFSM.AddTransition(eMode.Backward, _ => sway());
    }

    private void show(eMode mode, SceneObject place, float fov, bool isMarked)
    {
        if (m_camera.IsAlive())
        {
            // Going back to a close view later, the player finds it as wide as it was.
            if (mode is eMode.FollowHorse or eMode.Auto or eMode.Start or eMode.End)
                m_saveFOV = m_camera.FieldOfView;
            m_camera.FieldOfView = fov;
            // The finish has its own near limit; what is closer to the eye than that is not drawn.
            m_camera.Near = mode == eMode.End ? Stadium.EndViewBegins : m_near;
            m_camera.Owner.SetParent(place, keepWorld: false);
            m_camera.Transform.ResetLocal();
        }

        // Tells the replay to set the horses' fading at once in its next step instead of little by
        // little.
        m_isCut = mode != m_mode;
        m_mode = mode;
        GameMsgHelper.post(new SetHorseHudEnable(isMarked));
    }

    private System.Collections.IEnumerator coFirst(Action? callback)
    {
        yield return Wait.Seconds(m_startCameraDelay);
        GameMsgHelper.post(new setRaceCameraUIEnable(true));
        GameMsgHelper.post(new setEnableRaceUIAfterStart());
        setFollow();
        // The follow view is set one step before the callback, so whoever is called back finds it
        // in place.
        yield return null;
        callback?.Invoke();
    }

    private System.Collections.IEnumerator coEnd()
    {
        yield return Wait.Seconds(m_endCameraDelay);
        if (this.IsAlive())
            leaveEnd();
    }

    private void leaveEnd()
    {
        GameMsgHelper.post(new setDisableRaceUIAfterEnd());
        // Does nothing in a cut scene, but the callback still comes.
        setBackward();
        m_endCallback?.Invoke();
    }

    private void widen()
    {
        // At 9 degrees a second the way from 48 to 60 takes about 1.3 seconds. The check comes
        // before the step, so the lens may end up to one step above m_fovMax.
        if (m_mode == eMode.FollowHorse && m_camera.IsAlive() && m_camera.FieldOfView <= m_fovMax)
            m_camera.FieldOfView += m_fovSpeed * TimeHelper.fixedDeltaTime;
    }

    private void narrow()
    {
        if (m_mode != eMode.FollowHorse || !m_camera.IsAlive())
            return;

        if (m_camera.FieldOfView >= m_fovMin)
            m_camera.FieldOfView -= m_fovSpeed * TimeHelper.fixedDeltaTime;
        // The last step may go below m_fovMin. The status Normal then sets the lens to exactly
        // m_fovMin and ends the narrowing.
        if (m_camera.FieldOfView < m_fovMin)
            m_CameraStatus = eHorseStatus.Normal;
    }

    private void stopCamera()
    {
        After(0.5f, setBackward);
        // Leaves Down at once; otherwise each further advance would order another change of view.
        m_CameraStatus = eHorseStatus.BreakDone;
    }

    private void setFov(float degrees)
    {
        if (m_camera.IsAlive())
            m_camera.FieldOfView = degrees;
    }
}
