using Engine.Behaviour;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>The farm's camera in the player's hands, for photos. While it is, the camera's own plans rest.</summary>
public class CameraMode : Component
{
    public CameraModeView m_view = null!;
    public CameraModeMouse m_mouse = null!;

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

    public void end() => m_mouse.end();

    /// <summary>The next spot; the player looks round from there.</summary>
    public void changeView()
    {
        takeCamera();
        m_view.change();
        m_mouse.reset();
    }

    /// <summary>The camera hangs before the horse's face, and nobody turns it.</summary>
    public void attachHorse()
    {
        takeCamera();
        m_mouse.pause = true;
    }

    public void detachHorse()
    {
        m_mouse.pause = false;
        m_mouse.reset();
    }

    private static void takeCamera()
    {
        if (Camera.Main?.GetComponent<BehaviourTree>() is { } plans)
            plans.Enabled = false;
    }
}
