using System.Collections;
using System.Numerics;
using Engine.Behaviour;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>
/// The farm's interface. It opens its two panels, lets the farm itself begin, and passes on what messages ask of the
/// panels. What is asked before they are there has no effect.
/// </summary>
public partial class UIFarmScene : UIGameScene, IFarmScreen, IGraphicScene
{
    /// <summary>Views of the stable, the foals' house and the mating house.</summary>
    public ChangeCameraData[] m_camValue = [];

    /// <summary>Covers the edges of screens that the farm does not fill, except in photos. A desktop has no such edges.</summary>
    public SceneObject? m_iosBlack;

    private PostVolume? m_volume;
    private PostProfile? m_prevProfile;

    /// <summary>Where the camera stood on the farm before it went to a room.</summary>
    private (SceneObject? Parent, Vector3 Place, Quaternion Turn, float FieldOfView)? m_farmView;

    /// <summary>The farm has been entered, which ends with the player's level.</summary>
    public override bool isReady => farm.userLevel is not null;

    public override void initialize()
    {
        base.initialize();
        StartRoutine(delayLoad());
    }

    public SceneObject? getToastParent() => m_toastMsgParent;

    public void setWaitMsg(string message) => m_waitText.Text = message;

    /// <summary>The light of a room. The farm's own comes back with the farm.</summary>
    public void changeGlovalVolume(VolumePosition position)
    {
        if (m_volume.OrNull() is not { } volume)
            return;

        if (position != VolumePosition.Farm)
        {
            m_prevProfile ??= volume.Profile;
            ProfileHelper.instance.setProfile((int)position);
        }
        else if (m_prevProfile is { } own)
        {
            volume.Profile = own;
            m_prevProfile = null;
        }
        else
        {
            ProfileHelper.instance.setProfile((int)VolumePosition.Farm);
        }
    }

    /// <summary>The camera goes to a room, or back to the farm; only three rooms have a view.</summary>
    public void setSubCameraEnable(VolumePosition position, bool isEnabled)
    {
        if (Camera.Main is not { } camera)
            return;

        Transform view = camera.Transform;
        if (position == VolumePosition.Farm && m_farmView is { } farm)
        {
            GraphicHelper.setParent(farm.Parent.OrNull(), camera.Owner);
            (view.Position, view.Rotation, camera.FieldOfView) = (farm.Place, farm.Turn, farm.FieldOfView);
            m_farmView = null;
            letPlan(camera, true);
            return;
        }

        int room = position - VolumePosition.HorseHouse;
        if (room < 0 || room >= m_camValue.Length)
            return;

        m_farmView ??= (camera.Owner.Parent, view.Position, view.Rotation, camera.FieldOfView);
        letPlan(camera, false);
        GraphicHelper.setParent(m_camValue[room].m_camPos, camera.Owner);
        camera.FieldOfView = m_camValue[room].m_camFov;
    }

    public void setEnableTouchEffect(bool isEnabled) => isTouchVisible = isEnabled;

    public void setIOSBlackEnable(bool isEnabled) => m_iosBlack?.SetActive(isEnabled);

    public void setVolumeGraphicQuality() => GameHelper.setVolumeGraphicQuality(m_volume.OrNull());

    public override void back()
    {
        if (farmMain?.closeMenu() != true)
            GameUIHelper.getInstance().openQuitMsgBox();
    }

    /// <summary>It may be on its way back from a horse that posed. In a room it would leave that too.</summary>
    private static void letPlan(Camera camera, bool isOnFarm)
    {
        if (camera.GetComponent<BehaviourTree>() is { } plans)
            plans.Enabled = isOnFarm;
    }

    /// <summary>The panels come first: what the farm finds out on entering is shown in them.</summary>
    private IEnumerator delayLoad()
    {
        yield return Wait.Seconds(0.1f);
        loadFarmMenu();
        loadScreenModeChecker();
        Receivers.tell<IHorseEvents>(static events => events.run());
        yield return null;
        GameMsgHelper.post(new SetFarmInitMsg());
        m_volume = World.FindComponent<PostVolume>(includeInactive: true);
        setVolumeGraphicQuality();
        if (m_volume is not null)
            ProfileHelper.instance.initialize(m_volume);
        if (SceneHelper.instance.loadData is FarmSceneLoadData { openWindowId: not eResource.None, isCutScene: false } load)
            GameUIHelper.getInstance().openOverFarm(load.openWindowId);
    }

    /// <summary>Where the camera stands in a room, and how wide it sees.</summary>
    public sealed record ChangeCameraData(SceneObject m_camPos, float m_camFov);
}
