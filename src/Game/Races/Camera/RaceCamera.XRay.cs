using System.Numerics;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Races;

// Horses between the eye and the player's horse can be seen through.
public partial class RaceCamera
{
    private const float SeeThrough = 0.5f;
    private const float Ghost = 0.1f;
    private const float FadeStep = 0.05f;

    // Half of a horse with its jockey's knees, and how far behind the player's horse the eye is.
    private const float HalfWidth = 0.36f;
    private const float EyeDistance = 5.4f;

    private readonly HashSet<ModelRenderer> m_CacheObject = [];

    /// <summary>A new view begins with everybody as they have to be, instead of fading.</summary>
    private bool m_isCut;

    public void XRay()
    {
        recoverMaterial();
        if (!m_camera.IsAlive())
            return;

        var sight = new Ray(m_camera.Transform.Position, m_camera.Transform.Forward);
        foreach (RayHit hit in Touches.Of(World).RaycastAll(sight))
        {
            if (hit.Collider.Owner.GetComponentInParent<RaceHorse>() is not { } horse)
                continue;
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

    /// <summary>Who gallops right before the eye fades, so that the player always sees his own horse. Every other view shows all at once.</summary>
    private void clearView(bool isFollowing)
    {
        if (RaceHorseHelper.instance.getMyHorse() is not { } mine)
            return;

        foreach (RaceHorse horse in RaceHorseHelper.instance.getHorses())
        {
            if (horse.isMyHorse || horse.horseModel?.GetComponent<ModelRenderer>() is not { } renderer)
                continue;

            Vector3 way = horse.position - mine.position;
            float behind = -Vector3.Dot(way, mine.forward), aside = MathF.Abs(Vector3.Dot(way, mine.left));
            // The nearer to the eye, the straighter behind the player's horse one has to run to cover it.
            float covers = HalfWidth + (HalfWidth * (1f - (behind / EyeDistance)));
            bool isInTheWay = isFollowing && behind is > 1.3f and < EyeDistance + 1.5f && aside < covers;
            fade(renderer, isInTheWay, isAtOnce: !isFollowing);
        }
    }

    /// <summary>The last look at the player's horse before its photo: nobody stands before it.</summary>
    public void fixedUpdateReplay()
    {
        if (RaceHorseHelper.instance.getMyHorse() is not { } mine || !m_camera.IsAlive())
            return;

        Vector3 eye = m_camera.Transform.Position, sight = mine.Transform.Position + (Vector3.UnitY * 1.4f) - eye;
        float distance = sight.Length();
        foreach (RaceHorse horse in RaceHorseHelper.instance.getHorses())
        {
            if (horse.isMyHorse || horse.horseModel?.GetComponent<ModelRenderer>() is not { } renderer)
                continue;

            Vector3 way = horse.Transform.Position + (Vector3.UnitY * 1.4f) - eye;
            float along = Vector3.Dot(way, sight) / distance, aside = Vector3.Distance(way, sight * (along / distance));
            fade(renderer, m_mode == eMode.Backward && along > -1.5f && along < distance - 0.4f && aside < 1.5f, isAtOnce: m_isCut || m_mode != eMode.Backward);
        }

        m_isCut = false;
    }

    private static void fade(ModelRenderer renderer, bool isInTheWay, bool isAtOnce)
    {
        float wanted = isInTheWay ? Ghost : 1f, step = isAtOnce ? 1f : FadeStep;
        float alpha = renderer.Tint.A + Math.Clamp(wanted - renderer.Tint.A, -step, step);
        if (alpha != renderer.Tint.A)
            renderer.Tint = renderer.Tint.WithAlpha(alpha);
    }
}
