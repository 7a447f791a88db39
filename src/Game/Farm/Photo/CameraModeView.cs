/*
 * Keeps an index into a list of spots and copies the position and rotation of the chosen one to
 * the main camera. begin sets the index back without moving the camera, so the first change goes
 * to the second spot.
 */
using Engine.Rendering;

namespace Fernhoof.Farm;

/// <summary>The spots that horses are photographed from, one after the other.</summary>
public class CameraModeView : Component
{
    public List<SceneObject> m_views = [];

    private int m_viewIndex;

    public void begin() => m_viewIndex = 0;

    /// <summary>
    /// With three spots the index goes 0, 1, 2, 0; with an empty list it stays 0 and setView does
    /// nothing.
    /// </summary>
    public void changeViewIndex() => m_viewIndex = m_viewIndex + 1 < m_views.Count ? m_viewIndex + 1 : 0;

    public void setView()
    {
        if (m_viewIndex >= m_views.Count || Camera.Main is not { } camera)
            return;

        camera.Transform.Position = m_views[m_viewIndex].Transform.Position;
        camera.Transform.Rotation = m_views[m_viewIndex].Transform.Rotation;
    }

    public void change()
    {
        changeViewIndex();
        setView();
    }
}
