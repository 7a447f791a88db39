using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>Makes the camera beside it the player's eye for as long as it is there.</summary>
public sealed class CutSceneCamera : Component
{
    private Camera? m_covered;

    protected override void OnEnabled()
    {
        m_covered = Camera.Main;
        if (m_covered is not null)
            m_covered.Enabled = false;
        Owner.Tag = Camera.MainTag;
    }

    protected override void OnDisabled()
    {
        Owner.Tag = "";
        if (m_covered.IsAlive())
            m_covered.Enabled = true;
        m_covered = null;
    }
}
