/*
 * Fetches a baked picture for each glyph of a label's layout and hands it to the QuadBatch, which
 * must already have the label's placement. Draw works out the colours and the start of the text,
 * then calls DrawAll for each layer from back to front.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Canvas.Text;
using Engine.Maths;

namespace Engine.Rendering.Painting;

/// <summary>Draws texts letter by letter: first all outlines, then all faces, so that no outline covers its neighbour.</summary>
internal sealed class TextPainter(Baker baker, QuadBatch batch)
{
    /// <summary>Height of a capital letter in parts of the font size.</summary>
    private const float Capital = 0.7f;

    public void Draw(Label label, float scale, Color color)
    {
        var layout = label.Layout;
        if (layout.Glyphs.Count == 0)
            return;
        var rect = label.Rect().Rect;
        var origin = label.TextOrigin;
        // The layout's y runs up, the batch's down, hence the distance from the rectangle's top.
        float left = (origin.X - rect.X) * scale, top = (rect.Top - origin.Y) * scale;

        if (label.OutlineWidth > 0f && label.Outline.A > 0f)
        {
            var outline = Painted(label.Outline, label, color.A);
            float stroke = label.OutlineWidth * scale;
            float drop = MathF.Round(label.OutlineDrop * scale);
            // A second outline lower down thickens the underside; a drop that rounds to 0 would
            // only repeat the first.
            if (drop > 0f)
                DrawAll(layout, left, top + drop, scale, stroke, outline, outline, false);
            DrawAll(layout, left, top, scale, stroke, outline, outline, false);
        }
        var bottom = label.BottomColor is { } shaded ? Painted(shaded, label, color.A) : color;
        DrawAll(layout, left, top, scale, 0f, color, bottom, true);
    }

    private static Color Painted(Color color, Label label, float alpha) => color.ToGray(label.GrayScale) with { A = color.A * alpha };

    private void DrawAll(TextLayout layout, float left, float top, float scale, float stroke, Color color, Color bottom, bool marked)
    {
        foreach (var (glyph, place, size, own) in layout.Glyphs)
        {
            float x = left + (place.X * scale);
            // Letters sit on whole pixels to stay sharp. The rest of x goes to the baker instead:
            // 10.3 gives the place 10 and a glyph baked for 0.3.
            float baseLine = MathF.Round(top - (place.Y * scale));
            float whole = MathF.Floor(x);
            if (baker.Glyph(glyph, size * scale, stroke, x - whole) is not { } baked)
                continue;
            var part = baked.Part;
            var to = new Rect(whole - baked.OriginX, baseLine - baked.OriginY, part.Width, part.Height);
            var (upper, lower) = (color, bottom);
            if (marked && own is { } set)
            {
                // A glyph's own colour replaces the shading but still fades with the label.
                upper = lower = set with { A = set.A * color.A };
            }
            else if (color != bottom)
            {
                // Shading runs from capital height to base line, whatever the glyph's height. At
                // size 20 and scale 1 that is 14 pixels, so an edge 7 above the base line gets the
                // middle colour.
                float high = size * scale * Capital;
                (upper, lower) = (Color.Lerp(color, bottom, 1f - ((baseLine - to.Y) / high)), Color.Lerp(color, bottom, 1f - ((baseLine - to.Top) / high)));
            }
            batch.Draw(part, new(0f, 0f, part.Width, part.Height), to, upper, lower);
        }
    }
}
