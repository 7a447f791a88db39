using System.Numerics;
using Engine.Behaviour;
using Engine.Navigation;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>
/// A grown horse. On the farm a behaviour tree leads its life; its "HorseStatus" calls it to the photo place and lets it
/// go again. Screens show copies, which stay where they are put.
/// </summary>
public partial class FarmHorse : HorseAnimation, IHorseFigure
{
    // Slower steps than this look like a film in slow motion.
    private const float SlowestSteps = 0.45f;

    // Metres.
    private const float FarAway = 4f;

    public SceneObject m_frontCamera = null!;
    public SceneObject m_eventIconDummy = null!;
    public PathAgent m_agent = null!;
    public HorsePatrol m_patrol = null!;
    public BehaviourTree m_tree = null!;

    private readonly FarmHorseStroke m_headStroke = new();
    private Vector3 m_savePosition;
    private (SceneObject? parent, Vector3 position, Quaternion rotation, bool isPosing)? m_oldAttachCamera;
    private SceneObject? m_headCollider;
    private FarmHorseModel? m_horseModel;
    private Routine? m_coResume;

    /// <summary>What the horse has been told to do; the values of the tree variables "HorseStatus" and "CameraStatus".</summary>
    public enum HorseCameraStatus
    {
        None = 0,
        Photo = 3,
        Cancel = 4,
        RenderTexture = 5,
    }

    /// <summary>It lives on the farm; false for the copies that screens show.</summary>
    public bool m_isPlayFarm
    {
        get;
        set
        {
            field = value;
            // A copy is in nobody's way.
            m_agent.Enabled = value;
        }
    } = true;

    public FarmHorseModel? horseModel => m_horseModel;

    /// <summary>The player's horse that this is.</summary>
    public string horseUuid { get; set; } = "";

    public SceneObject eventIconDummy => m_eventIconDummy;

    public Vector3 headColliderPosition => m_headCollider?.Transform.Position ?? Transform.Position;

    public float headStrokeSpeed => m_headStroke.speed;

    public override void loadModel()
    {
        m_horseModel = popModel<FarmHorseModel>(eResource.FarmHorseModel);
        if (m_horseModel is null)
            return;

        m_horseModel.resetScale();
        m_headCollider = m_horseModel.headCollider.Owner;
        m_headStroke.initialize(m_horseModel.headCollider);
    }

    /// <summary>Coat and hair of a horse item.</summary>
    public void wearCoat(int horseId)
    {
        if (GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, horseId) is not { } coat)
            return;

        m_horseModel?.UpdateTextureHorse(GameTableHelper.instance.getResourcePath(coat.textureId));
        m_horseModel?.UpdateColorHair(coat.furHexcoded);
    }

    public override void Dispose(bool disposing)
    {
        if (disposing && m_oldAttachCamera is not null && !GameMsgHelper.isNullInstance())
            GameMsgHelper.post(new DetachFrontHorseCameraMsg());
        base.Dispose(disposing);
    }

    public void setHeadStrokeCallback(Action<float>? callback) => m_headStroke.strokeCallback = callback;

    /// <summary>Leans into the hand that strokes it.</summary>
    public void enjoy() => crossFade(eHorseAnimation.Mumble, eHorseAnimation.Idle);

    public void setActiveHeadStroke(bool isOn) => m_headStroke.isActive = isOn;

    /// <summary>The camera looks the horse in the face until <see cref="detachFrontCamera"/>.</summary>
    public void attachFrontCamera(SceneObject camera)
    {
        // Rearing by itself, it would lift its head out of a picture from so near.
        bool isPosing = !isLed;
        if (isPosing)
        {
            suspendLife();
            setAnimation(findClipName(eHorseAnimation.Idle), isImmediately: true);
        }

        m_oldAttachCamera = (camera.Parent, camera.Transform.Position, camera.Transform.Rotation, isPosing);
        GraphicHelper.setParent(m_frontCamera, camera);
    }

    /// <summary>False when no camera was attached.</summary>
    public bool detachFrontCamera(SceneObject camera)
    {
        if (m_oldAttachCamera is not { } old)
            return false;

        m_oldAttachCamera = null;
        GraphicHelper.setParent(old.parent.OrNull(), camera);
        camera.Transform.Position = old.position;
        camera.Transform.Rotation = old.rotation;
        if (old.isPosing)
            resumeLife();
        return true;
    }

    public void moveHorseToFeedPosition(Vector3 feedPosition, Action? arriveCallback)
    {
        m_savePosition = Transform.Position;
        forawrdMoveWithAnimation(feedPosition, 0.5f, arriveCallback);
    }

    /// <summary>Back to where it stood before it came to be fed.</summary>
    public void comebackPosition(Action? arriveCallback) => forawrdMoveWithAnimation(m_savePosition, 0.2f, arriveCallback);

    /// <summary>From afar it comes running: the player waits for it.</summary>
    public void forawrdMoveWithAnimation(Vector3 position, float arriveEpsilon, Action? arriveCallback) =>
        walk(Vector3.Distance(Transform.Position, position) > FarAway ? eHorseAnimation.Run : eHorseAnimation.FastWalk, position, arriveEpsilon, () =>
        {
            crossFade(eHorseAnimation.Idle, eHorseAnimation.None);
            arriveCallback?.Invoke();
        });

    /// <summary>Goes round whatever stands in the way. Its own plans rest until <see cref="resumeLife"/>.</summary>
    /// <param name="animation">The move, which has its speed.</param>
    /// <param name="position">Where to.</param>
    /// <param name="arriveEpsilon">Metres that are near enough.</param>
    /// <param name="arriveCallback">Called there.</param>
    /// <param name="haste">Factor of the speed.</param>
    public void walk(eHorseAnimation animation, Vector3 position, float arriveEpsilon, Action? arriveCallback, float haste = 1f)
    {
        if (GameTableHelper.instance.getRow<HorseAnimationRow>(eTable.HorseAnimation, (int)animation) is not { } row)
            return;

        suspendLife();
        crossFade(row.clipName, haste);
        m_agent.MaxSpeed = row.moveSpeed * haste;
        m_agent.ArriveDistance = arriveEpsilon;
        m_patrol.setTarget(position);
        m_patrol.setCallback(arriveCallback);
    }

    /// <summary>Someone leads the horse, and it has no plans of its own.</summary>
    public bool isLed => !m_tree.Enabled;

    /// <summary>The player has called it or plays with it, or it poses for him.</summary>
    public bool isWithPlayer => isLed || m_tree.Variable<int>("HorseStatus").Value == (int)HorseCameraStatus.Photo;

    /// <summary>Someone else leads the horse from now on: it stops where it is, and its tree rests.</summary>
    public void suspendLife()
    {
        m_coResume?.Stop();
        m_tree.Enabled = false;
        forgetWay();
        stopCoroutine();
    }

    /// <summary>The same for so many seconds only, unless somebody leads it by then.</summary>
    public void suspendLife(float seconds)
    {
        suspendLife();
        // Not on the horse: a chest or an offer hides it, and it would stand still for ever.
        m_coResume = FarmEntityHelper.instance.After(seconds, () => this.OrNull()?.resumeLife());
    }

    /// <summary>Nobody leads it any more. One that lives its own life already is not disturbed.</summary>
    public void resumeLife()
    {
        if (!isLed)
            return;

        forgetWay();
        m_tree.Enabled = true;
    }

    /// <summary>It was called to the photo place and is not there yet.</summary>
    public bool isComingForPhoto => m_tree.FindTask<HorseMoveTarget>() is { cbArrived: not null };

    /// <summary>The horse comes to the photo place, and the camera to the horse.</summary>
    public void startMovetoPhotoPosition(Action? callback)
    {
        resumeLife();
        setStatus(HorseCameraStatus.Photo, callback);
        callCamera();
    }

    /// <summary>The camera comes to the horse and goes along with it until <see cref="cancelPhotoCamera"/>.</summary>
    public void callCamera()
    {
        if (Camera.Main?.GetComponent<BehaviourTree>() is not { } camera)
            return;

        camera.Enabled = true;
        camera.Variable<SceneObject?>("Horse").Value = Owner;
        camera.Variable<int>("CameraStatus").Value = (int)HorseCameraStatus.Photo;
        camera.Restart();
    }

    public void returnToFarmPosition() => setStatus(HorseCameraStatus.Cancel);

    public void cancelPhotoMode()
    {
        returnToFarmPosition();
        cancelPhotoCamera();
    }

    /// <summary>The main camera goes back to where it was before the photos.</summary>
    public static void cancelPhotoCamera()
    {
        World.Current.FindComponent<CameraMode>()?.end();
        if (Camera.Main?.GetComponent<BehaviourTree>() is not { } camera)
            return;

        camera.Enabled = true;
        camera.Variable<int>("CameraStatus").Value = (int)HorseCameraStatus.Cancel;
        camera.Restart();
    }

    /// <summary>For copies that are drawn into a picture.</summary>
    public void setRenderTextureMode() => setStatus(HorseCameraStatus.RenderTexture);

    public void setTaskWaitEndDirectly()
    {
        foreach (var wait in m_tree.Tasks.OfType<WaitTask>())
            wait.Finish();
    }

    protected override void OnDisabled() => stopCoroutine();

    protected override void OnUpdate()
    {
        if (m_headStroke.isActive)
            m_headStroke.update();
        if (m_agent.Speed != 0f)
            m_horseModel?.matchGroundSpeed(MathF.CopySign(MathF.Max(MathF.Abs(m_agent.Speed), SlowestSteps), m_agent.Speed));
        m_horseModel?.bend(m_agent.Bend);
    }

    /// <summary>Whoever sent it somewhere hears nothing more of it.</summary>
    private void forgetWay()
    {
        m_patrol.cbArrived = null;
        m_agent.Stop();
    }

    private void setStatus(HorseCameraStatus status, Action? arrived = null)
    {
        m_tree.Variable<int>("HorseStatus").Value = (int)status;
        if (m_tree.FindTask<HorseMoveTarget>() is { } walk)
            walk.cbArrived = arrived;
        m_tree.Restart();
    }
}
