using Engine.Behaviour;
using Engine.Rendering;

namespace Fernhoof.Farm;

/// <summary>The farm's camera in the player's hands, for photos. While it is, the camera's own plans rest.</summary>
public class CameraMode : Component
{
    public CameraModeView m_view = null!;
    public CameraModeMouse m_mouse = null!;

    private FarmHorse? m_horse;

    public void initialize()
    {
        if (Camera.Main is { } camera)
            m_mouse.initialize(camera);
    }

    public void begin()
    {
        takeCamera();
        m_view.begin();
        m_mouse.begin();
    }

    public void end()
    {
        releaseCamera();
        m_mouse.end();
    }

    /// <summary>The next spot; the player looks round from there.</summary>
    public void changeView()
    {
        takeCamera();
        m_view.change();
        m_mouse.reset();
    }

    /// <summary>The camera hangs before the face of the horse that poses, and nobody turns it.</summary>
    public void attachHorse()
    {
        takeCamera();
        m_mouse.pause = true;
        if (m_horse.IsAlive() || Camera.Main is not { } camera)
            return;

        m_horse = camera.GetComponent<BehaviourTree>()?.Variable<SceneObject?>("Horse").Value.OrNull()?.GetComponent<FarmHorse>();
        m_horse?.attachFrontCamera(camera.Owner);
    }

    /// <summary>Back to where it was before. Nothing happens when no horse has it.</summary>
    public void detachHorse()
    {
        if (!releaseCamera())
            return;

        m_mouse.pause = false;
        m_mouse.reset();
    }

    private bool releaseCamera()
    {
        bool isReleased = m_horse.OrNull() is { } horse && Camera.Main is { } camera && horse.detachFrontCamera(camera.Owner);
        m_horse = null;
        return isReleased;
    }

    private static void takeCamera()
    {
        if (Camera.Main?.GetComponent<BehaviourTree>() is { } plans)
            plans.Enabled = false;
    }
}
