using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Objects;

namespace Engine.Rendering.Drawing;

/// <summary>
/// Tells when a portrait has to be drawn again: at once when it shows something else, some times a second while it moves, and
/// never while it stands still.
/// </summary>
internal sealed class PictureWatch
{
    /// <summary>Enough for a horse that breathes. All portraits are drawn in the same frames, so that those between can be left out.</summary>
    private const double PicturesPerSecond = 20.0;

    private int _look;
    private int _pose;
    private long _turn = -1;

    /// <summary>True when it is to be drawn now; it then counts as drawn.</summary>
    public bool IsDue(Camera camera, RenderScene scene, double now)
    {
        var renderers = scene.All<Renderer>();
        int look = LookOf(camera, renderers);
        // A hair of tolerance: three frames of 1/60 s are one turn.
        long turn = (long)((now * PicturesPerSecond) + 0.01);
        if (look == _look && turn == _turn)
            return false;

        int pose = PoseOf(camera, scene, renderers, out bool movesByItself);
        bool isDue = look != _look || pose != _pose || movesByItself;
        (_look, _pose, _turn) = (look, pose, turn);
        return isDue;
    }

    /// <summary>Nobody sees it: when it is seen again it must be up to date.</summary>
    public void Rest() => _turn = -1;

    private static int LookOf(Camera camera, List<Renderer> renderers)
    {
        var hash = default(HashCode);
        hash.Add(camera.Transform.WorldMatrix);
        hash.Add(camera.FieldOfView);
        hash.Add(camera.BackgroundColor);
        hash.Add(RenderSettings.Quality);
        foreach (var each in renderers)
        {
            if (each is not ModelRenderer renderer || !IsShown(camera, renderer.Owner))
                continue;
            hash.Add(RuntimeHelpers.GetHashCode(renderer));
            hash.Add(renderer.Tint);
            hash.AddBytes(MemoryMarshal.AsBytes(renderer.Paint.AsSpan()));
            for (int i = 0; i < renderer.Parts.Length; i++)
            {
                var material = renderer.Materials[i];
                hash.Add(renderer.IsHidden(i) ? 0 : RuntimeHelpers.GetHashCode(renderer.Parts[i]));
                hash.Add(material.Color);
                hash.Add((material.Glow, material.Shine, material.Grain));
                if (material.Texture is { } texture)
                    hash.Add((RuntimeHelpers.GetHashCode(texture), texture.Version));
            }
        }
        return hash.ToHashCode();
    }

    /// <param name="camera">That draws the portrait.</param>
    /// <param name="scene">That it looks at.</param>
    /// <param name="renderers">Of the scene.</param>
    /// <param name="movesByItself">Hair and leaves follow the wind, and particles fly, though nobody moves them.</param>
    private static int PoseOf(Camera camera, RenderScene scene, List<Renderer> renderers, out bool movesByItself)
    {
        movesByItself = scene.All<ParticleSystem>().Exists(particles => particles.IsVisible && IsShown(camera, particles.Owner));
        var hash = default(HashCode);
        foreach (var each in renderers)
        {
            if (each is not ModelRenderer renderer || !IsShown(camera, renderer.Owner))
                continue;
            hash.Add(renderer.Transform.WorldMatrix);
            for (int i = 0; i < renderer.Parts.Length; i++)
                movesByItself |= renderer.Materials[i].Sways || renderer.Parts[i].Levels[0].HairRoots.Length > 0;
            if (renderer.Model.Skeleton is not null && renderer.GetComponent<ModelAnimator>() is { } animator)
                hash.AddBytes(MemoryMarshal.AsBytes(animator.Pose.Bones.AsSpan()));
        }
        return hash.ToHashCode();
    }

    private static bool IsShown(Camera camera, SceneObject thing) => camera.DrawsLayer(thing.Layer) && camera.Shows(thing);
}
