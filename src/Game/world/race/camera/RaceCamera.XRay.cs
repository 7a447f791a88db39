/*
 * Fades the runners that the camera's forward ray meets before the player's own horse, by lowering
 * the alpha of their tint. Each faded renderer is kept in a set, so that the next pass, or a
 * direct call of recoverMaterial, can make it opaque again.
 */
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof;

// Horses between the eye and the player's horse can be seen through.
public partial class RaceCamera
{
    private const float SeeThrough = 0.5f;

    private readonly HashSet<ModelRenderer> m_CacheObject = [];

    public void XRay()
    {
        // Comes before the camera check, so that faded horses recover even when the camera is
        // gone.
        recoverMaterial();
        if (!m_camera.IsAlive())
            return;

        var sight = new Ray(m_camera.Transform.Position, m_camera.Transform.Forward);
        foreach (RayHit hit in Touches.Of(World).RaycastAll(sight))
        {
            if (hit.Collider.Owner.GetComponentInParent<RaceHorse>() is not { } horse)
                continue;
            // Hits listed after the player's own horse stay opaque.
            if (horse.isMyHorse)
                break;
            if (horse.horseModel?.GetComponent<ModelRenderer>() is not { } renderer)
                continue;

            renderer.Tint = renderer.Tint.WithAlpha(SeeThrough);
            m_CacheObject.Add(renderer);
        }
    }

    public void recoverMaterial()
    {
        foreach (ModelRenderer renderer in m_CacheObject)
            renderer.Tint = renderer.Tint.WithAlpha(1f);
        m_CacheObject.Clear();
    }
}
