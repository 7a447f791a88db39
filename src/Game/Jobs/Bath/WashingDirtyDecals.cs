/*
 * Spawns a mud decal under each position when rubbing begins and destroys them when it ends;
 * m_decals carries them from one call to the other.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The mud on the horse.</summary>
public class WashingDirtyDecals : Component
{
    public List<SceneObject> m_positions = [];

    private readonly List<WashingDirtyDecal> m_decals = [];

    public void beginRubCase() => loadDecals();

    public void endRubCase() => destroyDecals();

    public void loadDecals()
    {
        foreach (SceneObject position in m_positions)
        {
            if (GameResourceHelper.spawn<WashingDirtyDecal>(eResource.WashingDirtyDecal) is not { } decal)
                continue;

            GraphicHelper.setParent(position, decal.Owner);
            // Stores the starting amount and scale. scratch divides by that amount, so this must
            // run before the sponge works.
            decal.initialize();
            m_decals.Add(decal);
        }
    }

    public void destroyDecals()
    {
        foreach (WashingDirtyDecal decal in m_decals)
            decal.Owner.Destroy();
        m_decals.Clear();
    }
}
