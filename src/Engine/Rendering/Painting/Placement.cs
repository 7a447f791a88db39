using System.Numerics;
using Engine.Canvas;

namespace Engine.Rendering.Painting;

/// <summary>
/// Where a graphic's drawings go. They are drawn in pixels from the graphic's upper left corner, y down, at
/// <see cref="Scale"/> pixels for a canvas unit, and from there moved, turned and stretched to the screen.
/// </summary>
internal readonly struct Placement
{
    // Things that grow or shrink for a moment use the drawings of a few fixed sizes in place of a new one each frame.
    private const float ScaleStep = 1.25f;

    private readonly Vector2 _origin;
    private readonly Vector2 _across;
    private readonly Vector2 _down;

    public Placement(RectTransform transform, float pixelsPerUnit)
    {
        var world = transform.WorldMatrix;
        float pixels = pixelsPerUnit / CanvasRoot.Unit;
        var right = new Vector2(world.M11, -world.M12) * pixels;
        var up = new Vector2(world.M21, -world.M22) * pixels;
        var rect = transform.Rect;
        _origin = (Screen.Size * 0.5f) + (new Vector2(world.M41, -world.M42) * pixels) + (right * rect.X) + (up * rect.Top);

        float size = MathF.Max(right.Length(), up.Length());
        float ratio = size / pixelsPerUnit;
        bool usual = ratio is > 0.985f and < 1.015f;
        Scale = usual ? pixelsPerUnit : pixelsPerUnit * MathF.Pow(ScaleStep, MathF.Round(MathF.Log(MathF.Max(ratio, 0.05f), ScaleStep)));
        _across = right / Scale;
        _down = -up / Scale;
        IsUpright = MathF.Abs(_across.Y) < 1e-4f && MathF.Abs(_down.X) < 1e-4f && _across.X > 0f && _down.Y > 0f;
        if (IsUpright && usual)
        {
            // Whole pixels keep edges and letters sharp.
            _origin = new(MathF.Round(_origin.X), MathF.Round(_origin.Y));
            _across = Vector2.UnitX;
            _down = Vector2.UnitY;
        }
    }

    public float Scale { get; }

    /// <summary>Not turned: rectangles stay upright rectangles.</summary>
    public bool IsUpright { get; }

    public Vector2 ToScreen(float x, float y) => _origin + (_across * x) + (_down * y);
}
