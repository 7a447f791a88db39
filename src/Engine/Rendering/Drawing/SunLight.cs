using System.Numerics;
using Engine.Maths;

namespace Engine.Rendering.Drawing;

/// <summary>Sun and shadow of one picture: direction, strength, and the part of the ground that the shadow map covers.</summary>
internal sealed class SunLight
{
    private static readonly Vector3 s_usualDirection = Vector3.Normalize(new Vector3(-0.45f, -1f, 0.55f));

    private const float Depth = 90f;

    private SunLight(Vector3 ahead, Vector3 color, float shadowStrength, Viewpoint view, int mapSize, Light? room = null)
    {
        // A sun on the horizon would stretch shadows without end.
        if (ahead.Y > -0.2f)
            ahead = Vector3.Normalize(ahead with { Y = -0.2f });
        Towards = -ahead;
        Color = color;
        ShadowStrength = mapSize == 0 ? 0f : shadowStrength;
        if (ShadowStrength <= 0f)
            return;

        Reach = FindReach(view, out var centre);
        if (room is { ShadowReach: > 0f })
            (Reach, centre) = (room.ShadowReach, room.Transform.Position);
        var across = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var up = Vector3.Cross(ahead, across);

        // The map moves in whole texels, or the edges of shadows would crawl with the camera.
        float texel = 2f * Reach / mapSize;
        float x = MathF.Round(Vector3.Dot(centre, across) / texel) * texel;
        float y = MathF.Round(Vector3.Dot(centre, up) / texel) * texel;
        centre = (across * x) + (up * y) + (ahead * Vector3.Dot(centre, ahead));
        Space = Viewpoint.ViewOf(centre - (ahead * Depth), across, up, ahead) * Viewpoint.Parallel(Reach, Reach, 1f, 2f * Depth);
        Centre = centre;
        // Both against surfaces that shade themselves: a little towards the sun.
        Biased = Space;
        Biased.M43 -= (0.012f + (texel * 0.5f)) / Depth;
    }

    /// <summary>Null gives a usual sun.</summary>
    public static SunLight Of(Light? light, Viewpoint view, int mapSize) => light is null
        ? new SunLight(s_usualDirection, Maths.Color.Hex(0xFFF1D6).ToRgb() * 0.6f, 1f, view, mapSize)
        : new SunLight(light.Transform.Forward, light.Color.ToRgb() * light.Intensity, light.CastsShadows ? light.ShadowStrength : 0f, view, mapSize, light);

    /// <summary>A lamp over the camera's left shoulder.</summary>
    public static SunLight Studio(Viewpoint view, int mapSize) =>
        new(Vector3.Normalize(view.Ahead + (view.Across * 0.55f) - (Vector3.UnitY * 0.9f)), Maths.Color.Hex(0xFFF3DE).ToRgb() * 0.62f, 0.8f, view, mapSize);

    public Vector3 Towards { get; }
    public Vector3 Color { get; }
    public float ShadowStrength { get; }

    public Vector3 Centre { get; }

    /// <summary>Half the width of the ground that has shadows.</summary>
    public float Reach { get; }

    /// <summary>World to shadow map, to draw it and to ask it.</summary>
    public Matrix4x4 Space;
    public Matrix4x4 Biased;

    /// <summary>Whether a sphere touches the part of the ground that has shadows.</summary>
    public bool Reaches(Vector3 centre, float radius)
    {
        var place = Vector3.Transform(centre, Space);
        float edge = 1f + (radius / Reach);
        return MathF.Abs(place.X) <= edge && MathF.Abs(place.Y) <= edge;
    }

    // As tight as the picture allows: a portrait gets a fine map, a field of runners a wide one.
    private static float FindReach(Viewpoint view, out Vector3 centre)
    {
        float distance = view.Ahead.Y < -0.01f && view.Eye.Y > 0f ? view.Eye.Y / -view.Ahead.Y : 40f;
        distance = Math.Clamp(distance, 2f, 45f);
        centre = view.Eye + (view.Ahead * distance);
        float height = view.HalfHeight * (view.IsPerspective ? distance : 1f);
        float wanted = Math.Clamp(height * MathF.Max(view.Aspect, 1f) * 1.5f, 4f, 60f);
        // In steps, so that a moving camera does not change the grain of the map all the time.
        return MathF.Pow(1.25f, MathF.Ceiling(MathF.Log(wanted, 1.25f)));
    }
}
