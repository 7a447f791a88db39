using System.Numerics;
using Engine.Canvas;
using Engine.Maths;

namespace Engine.Rendering.Painting;

/// <summary>Lays out textured areas for a <see cref="QuadSheet"/>, each cut off at the clip of the graphic it belongs to.</summary>
internal sealed class QuadBatch
{
    private const float Hair = 1e-3f;

    private Placement _placement;
    private Rect _clip;
    private bool _clips;

    /// <summary>Takes what is drawn from now on.</summary>
    public QuadSheet Sheet { get; set; } = new();

    /// <param name="placement">Of what follows.</param>
    /// <param name="clip">In pixels from the upper left of the screen.</param>
    public void Place(in Placement placement, Rect clip)
    {
        _placement = placement;
        _clip = clip;
        _clips = clip.X > 0f || clip.Y > 0f || clip.Right < Screen.Width || clip.Top < Screen.Height;
    }

    /// <summary>Draws a part of a texture into a rectangle, shaded from a colour at its top to one at its bottom.</summary>
    /// <param name="part">Of the texture.</param>
    /// <param name="from">In pixels of the part.</param>
    /// <param name="to">In pixels of the placement.</param>
    /// <param name="top">Colour.</param>
    /// <param name="bottom">Colour.</param>
    /// <param name="isEven">All columns of the part are alike.</param>
    public void Draw(in AtlasPart part, Rect from, Rect to, Color top, Color bottom, bool isEven = false)
    {
        var corner = _placement.ToScreen(to.X, to.Y);
        var opposite = _placement.ToScreen(to.Right, to.Top);
        if (!_placement.IsUpright)
        {
            DrawTurned(part, from, to, top, bottom);
            return;
        }
        if (_clips)
        {
            var whole = Rect.Between(corner, opposite);
            var seen = whole.Intersect(_clip);
            if (seen.IsEmpty)
                return;
            if (seen != whole)
            {
                var start = (seen.Min - whole.Min) / whole.Size;
                var end = (seen.Max - whole.Min) / whole.Size;
                from = Rect.Between(from.Min + (start * from.Size), from.Min + (end * from.Size));
                (top, bottom) = (Color.Lerp(top, bottom, start.Y), Color.Lerp(top, bottom, end.Y));
                (corner, opposite) = (seen.Min, seen.Max);
            }
        }
        bool isExact = part.IsPlain || ((isEven || IsExact(from.X, from.Width, corner.X, opposite.X)) && IsExact(from.Y, from.Height, corner.Y, opposite.Y));
        Sheet.Open(part.Texture, isExact, null);
        var upperLeft = Corner(corner, part.At(from.X, from.Y), top);
        var lowerRight = Corner(opposite, part.At(from.Right, from.Top), bottom);
        Sheet.Add(upperLeft, Corner(new(corner.X, opposite.Y), part.At(from.X, from.Top), bottom), lowerRight);
        Sheet.Add(upperLeft, lowerRight, Corner(new(opposite.X, corner.Y), part.At(from.Right, from.Y), top));
    }

    /// <summary>Draws a triangle; places in pixels of the placement.</summary>
    public void Draw(in AtlasPart part, (Vector2 Place, Vector2 Source, Color Color) a, (Vector2 Place, Vector2 Source, Color Color) b, (Vector2 Place, Vector2 Source, Color Color) c)
    {
        var (first, second, third) = (_placement.ToScreen(a.Place.X, a.Place.Y), _placement.ToScreen(b.Place.X, b.Place.Y), _placement.ToScreen(c.Place.X, c.Place.Y));
        // The card leaves out what runs clockwise.
        if (((second.X - first.X) * (third.Y - first.Y)) - ((second.Y - first.Y) * (third.X - first.X)) > 0f)
            ((second, third), (b, c)) = ((third, second), (c, b));
        Sheet.Open(part.Texture, part.IsPlain, CutFor(first, second, third));
        Sheet.Add(
            Corner(first, part.At(a.Source.X, a.Source.Y), a.Color),
            Corner(second, part.At(b.Source.X, b.Source.Y), b.Color),
            Corner(third, part.At(c.Source.X, c.Source.Y), c.Color));
    }

    private void DrawTurned(in AtlasPart part, Rect from, Rect to, Color top, Color bottom)
    {
        var upperLeft = (new Vector2(to.X, to.Y), new Vector2(from.X, from.Y), top);
        var lowerLeft = (new Vector2(to.X, to.Top), new Vector2(from.X, from.Top), bottom);
        var lowerRight = (new Vector2(to.Right, to.Top), new Vector2(from.Right, from.Top), bottom);
        var upperRight = (new Vector2(to.Right, to.Y), new Vector2(from.Right, from.Y), top);
        Draw(part, upperLeft, lowerLeft, lowerRight);
        Draw(part, upperLeft, lowerRight, upperRight);
    }

    /// <summary>Along one side: each pixel of the picture meets exactly one of the screen.</summary>
    private static bool IsExact(float from, float length, float start, float end) =>
        IsWhole(from) && IsWhole(start) && IsWhole(end) && MathF.Abs(end - start - length) < Hair;

    private static bool IsWhole(float value) => MathF.Abs(value - MathF.Round(value)) < Hair;

    /// <summary>Turned areas are rare at the edge of a clip, so there the card may cut them, which costs a call of its own.</summary>
    private Rect? CutFor(Vector2 a, Vector2 b, Vector2 c)
    {
        if (!_clips)
            return null;
        var area = Rect.Between(Vector2.Min(Vector2.Min(a, b), c), Vector2.Max(Vector2.Max(a, b), c));
        return area.Intersect(_clip) == area ? null : _clip;
    }

    private static CanvasCorner Corner(Vector2 place, Vector2 source, Color color)
    {
        static uint Part(float value) => (uint)((Math.Clamp(value, 0f, 1f) * 255f) + 0.5f);
        return new(place, source, Part(color.R * color.A) | (Part(color.G * color.A) << 8) | (Part(color.B * color.A) << 16) | (Part(color.A) << 24));
    }
}
