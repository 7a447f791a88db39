/*
 * Turns an Image or RawImage into textured areas for the QuadBatch, in pixels from the graphic's
 * upper left corner, so the batch must have been given that graphic's placement first. An Image
 * takes one of three ways: a plain white area, nine slices, or one picture that may be fitted to
 * its aspect. PartOf finds the pixels for a sprite, and Fill then cuts picture and area alike to
 * the filled share, handing partly filled round modes to FillRound.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;

namespace Engine.Rendering.Painting;

/// <summary>Draws icons, pictures and plain areas, whole or partly filled.</summary>
internal sealed class ImagePainter(Baker baker, QuadBatch batch)
{
    public void Draw(Image image, float scale, Color color)
    {
        var size = image.Rect().Size * scale;
        var area = new Rect(0f, 0f, size.X, size.Y);
        if (area.IsEmpty || image.FillAmount <= 0f)
            return;
        if (image.Sprite is not { } sprite)
        {
            if (!image.IsPlain)
                return;
            var white = baker.White;
            Fill(image, white, new(1f, 1f, 2f, 2f), area, color);
            return;
        }
        if (image.IsSliced)
        {
            DrawSliced(sprite, area, scale, color, image.GrayScale);
            return;
        }
        if (image.KeepsAspect)
        {
            // The smaller ratio makes the whole sprite fit, centred. A 50 x 50 sprite in 200 x 100
            // gets the factor 2, so it becomes 100 x 100 at x = 50, y = 0.
            var fitted = sprite.Size * MathF.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            area = new(MathF.Round((size.X - fitted.X) * 0.5f), MathF.Round((size.Y - fitted.Y) * 0.5f), fitted.X, fitted.Y);
        }
        // A drawing is baked at this size, so it must be whole and at least 1; equal sizes also
        // let the batch draw pixel for pixel.
        area = area with { Width = MathF.Max(1f, MathF.Round(area.Width)), Height = MathF.Max(1f, MathF.Round(area.Height)) };
        if (PartOf(sprite, (int)area.Width, (int)area.Height, image.GrayScale) is { } part)
            Fill(image, part, new(0f, 0f, part.Width, part.Height), area, color);
    }

    public void Draw(RawImage image, float scale, Color color)
    {
        if (image.Texture is not { IsDisposed: false } texture)
            return;
        var part = AtlasPart.Of(texture);
        var size = image.Rect().Size * scale;
        var seen = image.Part;
        // The image's part counts from below, the texture's pixels from above. A part with Y 0 and
        // height 0.5 has Top 0.5 and so starts halfway down.
        var from = new Rect(seen.X * part.Width, (1f - seen.Top) * part.Height, seen.Width * part.Width, seen.Height * part.Height);
        batch.Draw(part, from, new(0f, 0f, size.X, size.Y), color, color);
    }

    private AtlasPart? PartOf(Sprite sprite, int width, int height, float gray)
    {
        // Only a drawing is made to the wanted size; a texture keeps its own, so callers must
        // measure by the part they get.
        if (sprite.Drawing is not null)
            return baker.Icon(sprite, width, height, gray)?.Part;
        return sprite.Texture is { IsDisposed: false } texture ? AtlasPart.Of(texture) : null;
    }

    private void DrawSliced(Sprite sprite, Rect area, float scale, Color color, float gray)
    {
        if (PartOf(sprite, (int)MathF.Round(sprite.Size.X * scale), (int)MathF.Round(sprite.Size.Y * scale), gray) is not { } part)
            return;
        var edges = sprite.Border;
        // Pixels of the part for one unit of the sprite. With a sprite 40 wide, a part of 80 and a
        // left border of 10, the first cut lies at pixel 20.
        var unit = new Vector2(part.Width, part.Height) / sprite.Size;
        float[] fromX = [0f, edges.Left * unit.X, part.Width - (edges.Right * unit.X), part.Width];
        float[] fromY = [0f, edges.Top * unit.Y, part.Height - (edges.Bottom * unit.Y), part.Height];
        // Borders keep their scaled size and the middle takes up the rest.
        float[] toX = [0f, edges.Left * scale, area.Width - (edges.Right * scale), area.Width];
        float[] toY = [0f, edges.Top * scale, area.Height - (edges.Bottom * scale), area.Height];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                var to = Rect.Between(new(toX[column], toY[row]), new(toX[column + 1], toY[row + 1]));
                if (!to.IsEmpty)
                    batch.Draw(part, Rect.Between(new(fromX[column], fromY[row]), new(fromX[column + 1], fromY[row + 1])), to, color, color);
            }
        }
    }

    private void Fill(Image image, in AtlasPart part, Rect from, Rect area, Color color)
    {
        float amount = Math.Clamp(image.FillAmount, 0f, 1f);
        if (amount < 1f && image.FillMode is FillMode.Clockwise or FillMode.CounterClockwise)
        {
            FillRound(part, from, area, color, amount, image.FillMode == FillMode.Clockwise);
            return;
        }
        // Shares of the whole, applied to source and target alike, so the picture is uncovered and
        // not squeezed. FromRight at 0.25 starts at 0.75: of 200 pixels, 150 to 200 are drawn.
        var (start, end) = image.FillMode switch
        {
            FillMode.FromRight => (new Vector2(1f - amount, 0f), Vector2.One),
            FillMode.FromBottom => (new Vector2(0f, 1f - amount), Vector2.One),
            FillMode.FromTop => (Vector2.Zero, new Vector2(1f, amount)),
            FillMode.FromLeft => (Vector2.Zero, new Vector2(amount, 1f)),
            _ => (Vector2.Zero, Vector2.One),
        };
        batch.Draw(part,
            Rect.Between(from.Min + (start * from.Size), from.Min + (end * from.Size)),
            Rect.Between(area.Min + (start * area.Size), area.Min + (end * area.Size)), color, color);
    }

    /// <summary>A fan from the middle; its corners lie where the hand meets the sides.</summary>
    private void FillRound(in AtlasPart part, Rect from, Rect area, Color color, float amount, bool clockwise)
    {
        const int pieces = 32;
        Vector2 Edge(float turn)
        {
            // Turn 0 points up, as y runs down. Dividing by the longer component pushes the point
            // out to the side of the unit square: turn 0.125 gives (1, 0), the upper right corner.
            float angle = (clockwise ? turn : -turn) * MathF.Tau;
            var way = new Vector2(MathF.Sin(angle), -MathF.Cos(angle));
            return new Vector2(0.5f) + (way * (0.5f / MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y))));
        }
        (Vector2, Vector2, Color) Point(Vector2 at) => (area.Min + (at * area.Size), from.Min + (at * from.Size), color);
        // The corners lie at eighths of a turn, so the number of pieces must stay a multiple of 8
        // or they are cut off. At 0.3 ten pieces are drawn, the last ending at 0.3.
        for (int i = 0; i < pieces && i / (float)pieces < amount; i++)
        {
            float to = MathF.Min((i + 1f) / pieces, amount);
            batch.Draw(part, Point(new(0.5f)), Point(Edge(i / (float)pieces)), Point(Edge(to)));
        }
    }
}
