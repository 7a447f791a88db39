using System.Numerics;
using Engine.Objects;

namespace Engine.Canvas;

/// <summary>
/// The top of an interface tree. It covers the screen whatever its size, and is never smaller than the reference, for which
/// windows are laid out: a narrow screen gives it height, a wide one width. Switched off, it is neither drawn nor touched.
/// </summary>
public sealed class CanvasRoot : Component
{
    /// <summary>World units of one reference pixel: the screen is about 7 units high.</summary>
    public const float Unit = 0.01f;

    private static readonly Vector2 Reference = new(1280f, 720f);

    /// <summary>Canvases with a higher one lie in front.</summary>
    public int Order { get; set; }

    public Vector2 Size => SizeFor(Screen.Size);

    public static Vector2 SizeFor(Vector2 screen)
    {
        float aspect = screen.X / screen.Y;
        return Vector2.Max(Reference, new(Reference.Y * aspect, Reference.X / aspect));
    }

    /// <summary>A screen position (pixels from the lower left) in world units of the interface.</summary>
    public static Vector3 ScreenToWorld(Vector2 screen)
    {
        var canvas = ((screen / Screen.Size) - new Vector2(0.5f)) * SizeFor(Screen.Size);
        return new(canvas * Unit, 0f);
    }

    /// <summary>Where a world position of the interface is seen, in pixels from the lower left.</summary>
    public static Vector2 WorldToScreen(Vector3 world)
    {
        var canvas = new Vector2(world.X, world.Y) / Unit;
        return ((canvas / SizeFor(Screen.Size)) + new Vector2(0.5f)) * Screen.Size;
    }

    protected internal override void OnWake() => Fit();

    protected internal override void OnEnabled()
    {
        Fit();
        Screen.Resized += Fit;
        World.Canvases.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Screen.Resized -= Fit;
        World.Canvases.Remove(this);
    }

    private void Fit()
    {
        var rect = this.Rect();
        rect.Anchor = new(0.5f);
        rect.Pivot = new(0.5f);
        rect.LocalScale = new(Unit);
        rect.LocalPosition = Vector3.Zero;
        rect.SizeDelta = Size;
    }
}
