using System.Numerics;
using Engine.Canvas;
using Engine.Maths;
using Engine.Objects;
using Engine.Physics;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

public enum CameraBackground
{
    Sky,
    Color,

    /// <summary>Draws over what the cameras before it left.</summary>
    Keep,
}

/// <summary>
/// An eye that looks forward from its object. Its conversions work without a window.
/// Viewport places run from (0, 0) at the lower left to (1, 1); screen places are pixels with the same origin; z is the
/// distance along the view, negative behind the camera.
/// </summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";

    private bool? _hasStudioLight;

    /// <summary>The active camera tagged <see cref="MainTag"/>, or else the first that draws to the screen; null when there is none.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? first = null;
            foreach (var camera in RenderScene.Of(World.Current).All<Camera>())
            {
                if (camera.Target is not null)
                    continue;
                if (camera.Owner.Tag == MainTag)
                    return camera;
                first ??= camera;
            }
            return first;
        }
    }

    /// <summary>Vertical opening in degrees.</summary>
    public float FieldOfView { get; set; } = 60f;

    /// <summary>Half the height of the picture in metres for a view without perspective; 0 for a view with it.</summary>
    public float OrthographicSize { get; set; }

    public float Near { get; set; } = 0.2f;
    public float Far { get; set; } = 600f;

    /// <summary>One bit for each layer that it draws.</summary>
    public uint CullingMask { get; set; } = uint.MaxValue;

    /// <summary>Cameras draw in rising order.</summary>
    public int Order { get; set; }

    public CameraBackground Background { get; set; } = CameraBackground.Sky;
    public Color BackgroundColor { get; set; } = Color.Clear;

    /// <summary>Part of the target that it fills, in viewport places: x, y, width, height.</summary>
    public Vector4 Viewport { get; set; } = new(0f, 0f, 1f, 1f);

    /// <summary>Null draws to the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>Draws its <see cref="Target"/> only while the interface shows it; for portraits in lists.</summary>
    public bool OnlyWhenShown { get; set; }

    /// <summary>Draws only this object and what is below it: a portrait. Null draws everything.</summary>
    public SceneObject? Subject { get; set; }

    /// <summary>
    /// Lights the picture as a photographer would, whatever the weather and the hour. Portraits do so unless told otherwise.
    /// </summary>
    public bool HasStudioLight
    {
        get => _hasStudioLight ?? Subject is not null;
        set => _hasStudioLight = value;
    }

    /// <summary>Sky, fog and ambient light of this camera alone; null takes those of the scene.</summary>
    public SceneLook? Look { get; set; }

    public bool DrawsShadows { get; set; } = true;

    /// <summary>
    /// Pictures a second that suffice for a quiet view, where the processor has to draw them; 0 for as many as can be. It holds
    /// for cameras that draw to the screen.
    /// </summary>
    public float CalmRate { get; set; }

    /// <summary>Draws over the interface instead of below it.</summary>
    public bool OverInterface { get; set; }

    /// <summary>Size of the drawn picture in pixels.</summary>
    public Vector2 PixelSize
    {
        get
        {
            var whole = Target is { } target ? new Vector2(target.Width, target.Height) : Screen.Size;
            return whole * new Vector2(Viewport.Z, Viewport.W);
        }
    }

    public float Aspect => PixelSize.X / MathF.Max(PixelSize.Y, 1f);

    /// <summary>The field of view that shows this many times as much.</summary>
    public static float Widen(float fieldOfView, float times) =>
        float.RadiansToDegrees(2f * MathF.Atan(MathF.Tan(float.DegreesToRadians(fieldOfView) / 2f) * times));

    public Vector3 WorldToViewport(Vector3 world)
    {
        var local = Vector3.Transform(world - Transform.Position, Quaternion.Inverse(Transform.Rotation));
        var half = HalfExtent(local.Z);
        return new Vector3(0.5f + (0.5f * local.X / half.X), 0.5f + (0.5f * local.Y / half.Y), local.Z);
    }

    /// <summary>The z of <paramref name="viewport"/> is the distance along the view.</summary>
    public Vector3 ViewportToWorld(Vector3 viewport)
    {
        var half = HalfExtent(viewport.Z);
        var local = new Vector3(((viewport.X * 2f) - 1f) * half.X, ((viewport.Y * 2f) - 1f) * half.Y, viewport.Z);
        return Transform.Position + Vector3.Transform(local, Transform.Rotation);
    }

    public Vector3 WorldToScreen(Vector3 world)
    {
        var place = WorldToViewport(world);
        var whole = Target is { } target ? new Vector2(target.Width, target.Height) : Screen.Size;
        return new Vector3((Viewport.X + (place.X * Viewport.Z)) * whole.X, (Viewport.Y + (place.Y * Viewport.W)) * whole.Y, place.Z);
    }

    public Vector3 ScreenToWorld(Vector3 screen) => ViewportToWorld(ScreenToViewport(screen));

    /// <summary>From the camera through a place on the screen, such as the pointer's.</summary>
    public Ray ScreenRay(Vector2 screen)
    {
        var near = ScreenToWorld(new Vector3(screen, Near));
        var far = ScreenToWorld(new Vector3(screen, Near + 10f));
        return new Ray(near, far - near);
    }

    /// <summary>Whether a place is inside the picture; its very edge is outside.</summary>
    public bool Sees(Vector3 world)
    {
        var place = WorldToViewport(world);
        return place is { X: > 0f and < 1f, Y: > 0f and < 1f, Z: > 0f };
    }

    public bool DrawsLayer(int layer) => (CullingMask & (1u << layer)) != 0;

    /// <summary>Whether an object belongs to the <see cref="Subject"/>.</summary>
    internal bool Shows(SceneObject target) => Subject is null || target.IsPartOf(Subject);

    private Vector3 ScreenToViewport(Vector3 screen)
    {
        var whole = Target is { } target ? new Vector2(target.Width, target.Height) : Screen.Size;
        return new Vector3(((screen.X / whole.X) - Viewport.X) / Viewport.Z, ((screen.Y / whole.Y) - Viewport.Y) / Viewport.W, screen.Z);
    }

    private Vector2 HalfExtent(float depth)
    {
        float height = OrthographicSize > 0f
            ? OrthographicSize
            : MathF.Tan(FieldOfView * MathF.PI / 360f) * MathF.CopySign(MathF.Max(MathF.Abs(depth), 1e-5f), depth);
        return new Vector2(height * Aspect, height);
    }

    protected internal override void OnEnabled() => RenderScene.Enter<Camera>(this);

    protected internal override void OnDisabled() => RenderScene.Leave<Camera>(this);
}
