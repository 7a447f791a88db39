using System.Numerics;
using Engine.Canvas;
using Engine.Maths;
using Raylib_cs;
using Color = Engine.Maths.Color;

namespace Engine.Rendering.Painting;

/// <summary>Sends textured areas to the graphics card, many at once, cut off at the clip of the graphic they belong to.</summary>
internal sealed class QuadBatch
{
    private const int Quads = 7;

    private Placement _placement;
    private Rect _clip;
    private bool _clips;
    private uint _texture;

    /// <summary>Between these two calls nothing else may draw.</summary>
    public void Begin()
    {
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        _texture = 0;
    }

    public void End()
    {
        Close();
        Raylib.EndBlendMode();
    }

    /// <param name="placement">Of what follows.</param>
    /// <param name="clip">In pixels from the upper left of the screen.</param>
    public void Place(in Placement placement, Rect clip)
    {
        _placement = placement;
        _clip = clip;
        _clips = clip.X > 0f || clip.Y > 0f || clip.Right < Screen.Width || clip.Top < Screen.Height;
    }

    /// <summary>Draws a part of a texture into a rectangle, shaded from a colour at its top to one at its bottom.</summary>
    public void Draw(in AtlasPart part, Rect from, Rect to, Color top, Color bottom)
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
        Open(part.Texture);
        Corner(corner, part.At(from.X, from.Y), top);
        Corner(new(corner.X, opposite.Y), part.At(from.X, from.Top), bottom);
        Corner(opposite, part.At(from.Right, from.Top), bottom);
        Corner(new(opposite.X, corner.Y), part.At(from.Right, from.Y), top);
    }

    /// <summary>Draws a triangle; places in pixels of the placement.</summary>
    public void Draw(in AtlasPart part, (Vector2 Place, Vector2 Source, Color Color) a, (Vector2 Place, Vector2 Source, Color Color) b, (Vector2 Place, Vector2 Source, Color Color) c)
    {
        var (first, second, third) = (_placement.ToScreen(a.Place.X, a.Place.Y), _placement.ToScreen(b.Place.X, b.Place.Y), _placement.ToScreen(c.Place.X, c.Place.Y));
        // The card leaves out what runs clockwise.
        if (((second.X - first.X) * (third.Y - first.Y)) - ((second.Y - first.Y) * (third.X - first.X)) > 0f)
            ((second, third), (b, c)) = ((third, second), (c, b));
        bool cut = BeginCut(first, second, third, third);
        Open(part.Texture);
        Corner(first, part.At(a.Source.X, a.Source.Y), a.Color);
        Corner(second, part.At(b.Source.X, b.Source.Y), b.Color);
        Corner(third, part.At(c.Source.X, c.Source.Y), c.Color);
        Corner(third, part.At(c.Source.X, c.Source.Y), c.Color);
        EndCut(cut);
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

    /// <summary>Turned areas are rare at the edge of a clip, so there the card may cut them, which costs a batch.</summary>
    private bool BeginCut(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        if (!_clips)
            return false;
        var area = Rect.Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        if (area.Intersect(_clip) == area)
            return false;
        Close();
        Raylib.BeginScissorMode((int)_clip.X, (int)_clip.Y, (int)MathF.Ceiling(_clip.Width), (int)MathF.Ceiling(_clip.Height));
        return true;
    }

    private void EndCut(bool cut)
    {
        if (!cut)
            return;
        Close();
        Raylib.EndScissorMode();
    }

    private void Open(uint texture)
    {
        bool full = Rlgl.CheckRenderBatchLimit(4);
        if (texture == _texture && !full)
            return;
        Close();
        Rlgl.SetTexture(texture);
        Rlgl.Begin(Quads);
        _texture = texture;
    }

    private void Close()
    {
        if (_texture == 0)
            return;
        Rlgl.End();
        Rlgl.SetTexture(0);
        _texture = 0;
    }

    private static void Corner(Vector2 place, Vector2 source, Color color)
    {
        static byte Part(float value) => (byte)((Math.Clamp(value, 0f, 1f) * 255f) + 0.5f);
        Rlgl.Color4ub(Part(color.R * color.A), Part(color.G * color.A), Part(color.B * color.A), Part(color.A));
        Rlgl.TexCoord2f(source.X, source.Y);
        Rlgl.Vertex2f(place.X, place.Y);
    }
}
