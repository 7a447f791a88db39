/*
 * Paints a box in layers onto a Skia canvas, from the back to the front: shadow, lip, border, face
 * with its hollow, rays and gloss. Draw holds one rectangle and one corner radius, which the lip
 * and the border make smaller, so each later layer lies within what is left. A single paint is
 * lent from step to step, so a step that sets a filter or shader must take it off again. Margin
 * and Corner compute from the same style how much space the drawing needs and where its columns
 * become alike, so they must change together with Draw.
 */
using Engine.Canvas.Graphics;
using Engine.Maths;
using SkiaSharp;

namespace Engine.Rendering.Painting;

/// <summary>Draws boxes by their style.</summary>
internal static class BoxArt
{
    private const int RayCount = 14;

    /// <summary>Pixels round the box that its shadow may darken.</summary>
    public static int Margin(BoxStyle style, float scale) =>
        style.ShadowSize <= 0f || style.Shadow.A <= 0f ? 1 : (int)MathF.Ceiling(((style.ShadowSize * 1.1f) + MathF.Abs(style.ShadowDrop)) * scale) + 1;

    /// <summary>Pixels from the side after which every column looks the same.</summary>
    public static int Corner(BoxStyle style, int height, float scale) =>
        (int)MathF.Ceiling(MathF.Max(MathF.Min(style.Radius * scale, height * 0.5f) * 1.2f, style.BorderWidth * scale) + (style.ShadowSize * scale * 1.1f)) + 3;

    /// <summary>
    /// Expects the box's upper left corner at the canvas's zero point, with Margin pixels free
    /// round it for the shadow. Style lengths are multiplied by scale to get pixels; width and
    /// height are pixels already.
    /// </summary>
    public static void Draw(SKCanvas canvas, BoxStyle style, int width, int height, float scale)
    {
        var whole = new SKRect(0f, 0f, width, height);
        // Corners can't be rounder than half the shorter side: a radius of 40 pixels in a box of
        // 100 by 30 becomes 15.
        float radius = MathF.Min(style.Radius * scale, MathF.Min(width, height) * 0.5f);
        using var paint = new SKPaint { IsAntialias = true };

        if (style.Shadow.A > 0f && style.ShadowSize > 0f)
        {
            paint.Color = Skia(style.Shadow);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, style.ShadowSize * scale * 0.5f);
            paint.MaskFilter = blur;
            var shadow = whole;
            shadow.Offset(0f, style.ShadowDrop * scale);
            canvas.DrawRoundRect(shadow, radius, radius, paint);
            // The same paint draws the layers that follow, which would be blurred too.
            paint.MaskFilter = null;
        }
        if (style.LipHeight > 0f)
        {
            paint.Color = Skia(style.Lip);
            canvas.DrawRoundRect(whole, radius, radius, paint);
            // The lip was filled over the full height; the face now ends higher, so only a strip
            // of the lip stays in sight at the bottom.
            whole.Bottom -= style.LipHeight * scale;
            radius = MathF.Min(radius, whole.Height * 0.5f);
        }
        if (style.BorderWidth > 0f)
        {
            paint.Color = Skia(style.Border);
            using var outside = new SKRoundRect(whole, radius);
            // The outer shape has to be built before this shrinks the rectangle, which from here
            // on is the face's area.
            whole.Inflate(-style.BorderWidth * scale, -style.BorderWidth * scale);
            // Taking off the border's width keeps both curves round one centre, so the border is
            // as wide in the corners: 12 outside with a border of 3 gives 9 inside.
            radius = MathF.Max(0f, radius - (style.BorderWidth * scale));
            // Under an opaque face the border goes on, so that no seam is seen; through a clear one it would shine.
            using var inside = new SKRoundRect(whole, radius);
            if (style.Top.A < 1f && whole is { Width: > 0f, Height: > 0f })
                canvas.DrawRoundRectDifference(outside, inside, paint);
            else
                canvas.DrawRoundRect(outside, paint);
        }
        // A high lip or a wide border can use up the whole box, and then there is no face to
        // paint.
        if (whole.Width <= 0f || whole.Height <= 0f)
            return;

        Face(canvas, style, whole, radius, paint);
        if (style.Rays > 0f)
            Rays(canvas, style, whole, radius);
        if (style.Gloss > 0f)
        {
            // Grows with the face up to 5 units: at scale 1 a face 40 high gets 3.6 pixels, one
            // 100 high gets 5 instead of 9. The latter's gloss then runs from row 5 to row 44.
            float inset = MathF.Min(whole.Height * 0.09f, 5f * scale);
            var gloss = new SKRect(whole.Left + (inset * 1.4f), whole.Top + inset, whole.Right - (inset * 1.4f), whole.Top + (whole.Height * 0.44f));
            float round = MathF.Min(MathF.Max(radius - inset, 2f), gloss.Height * 0.5f);
            paint.Color = SKColors.White.WithAlpha((byte)(style.Gloss * 255f));
            canvas.DrawRoundRect(gloss, round, round, paint);
        }
    }

    /// <summary>A colour matrix that takes a part of the colour out.</summary>
    public static float[] Grays(float amount)
    {
        // The weights of the Rec. 709 luminance add up to 1, so greys and white stay as they are.
        // An amount of 0 gives the identity; 1 makes the three colour rows equal. At 0.5 the red
        // row is 0.6063, 0.3576, 0.0361. The last row leaves alpha alone.
        const float red = 0.2126f, green = 0.7152f, blue = 0.0722f;
        float keep = 1f - amount;
        return
        [
            (red * amount) + keep, green * amount, blue * amount, 0f, 0f,
            red * amount, (green * amount) + keep, blue * amount, 0f, 0f,
            red * amount, green * amount, (blue * amount) + keep, 0f, 0f,
            0f, 0f, 0f, 1f, 0f,
        ];
    }

    /// <summary>
    /// Fills the area with one colour or, when the style has a Bottom, with a gradient from Top
    /// down to it. The caller's paint comes back without a shader, as the gloss is drawn with it
    /// afterwards.
    /// </summary>
    private static void Face(SKCanvas canvas, BoxStyle style, SKRect area, float radius, SKPaint paint)
    {
        if (style.Bottom is { } bottom)
        {
            // Skia multiplies a shader by the paint's alpha, so a colour left over from the border
            // or shadow could make the gradient fainter.
            paint.Color = SKColors.White;
            using var shade = SKShader.CreateLinearGradient(new(0f, area.Top), new(0f, area.Bottom), [Skia(style.Top), Skia(bottom)], null, SKShaderTileMode.Clamp);
            paint.Shader = shade;
            canvas.DrawRoundRect(area, radius, radius, paint);
            paint.Shader = null;
        }
        else
        {
            paint.Color = Skia(style.Top);
            canvas.DrawRoundRect(area, radius, radius, paint);
        }
        if (style.Hollow <= 0f)
            return;

        // The shadow that the edge throws into the hollow: everything but the area itself, blurred and moved down.
        canvas.Save();
        using var clip = new SKRoundRect(area, radius);
        canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        float depth = MathF.Min(area.Height * 0.3f, 8f);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, depth * 0.5f);
        using var ring = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = depth * 2f,
            Color = SKColors.Black.WithAlpha((byte)(style.Hollow * 255f)),
            MaskFilter = blur,
        };
        // The stroke is twice depth wide and its middle line lies depth outside, so its inner edge
        // just meets the area's. Moving it down by half of depth lets it in at the top and draws
        // it back at the bottom. With an area 20 high, depth is 6 and the ring covers the top 3
        // rows before the blur.
        var outside = area;
        outside.Inflate(depth, depth);
        outside.Offset(0f, depth * 0.5f);
        canvas.DrawRoundRect(outside, radius + depth, radius + depth, ring);
        canvas.Restore();
    }

    private static void Rays(SKCanvas canvas, BoxStyle style, SKRect area, float radius)
    {
        canvas.Save();
        using var clip = new SKRoundRect(area, radius);
        canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        var middle = new SKPoint(area.MidX, area.MidY);
        // No corner is farther from the middle than 0.71 times the longer side, so the triangles
        // run past the area at any angle and the clip trims them.
        float reach = MathF.Max(area.Width, area.Height);

        using var paint = new SKPaint { IsAntialias = true };
        // The glow in the middle is four times as strong as the rays; White limits it, so Rays of
        // 0.3 gives full white rather than 1.2.
        using var glow = SKShader.CreateRadialGradient(middle, reach * 0.42f, [White(style.Rays * 4f), White(0f)], null, SKShaderTileMode.Clamp);
        paint.Shader = glow;
        canvas.DrawRect(area, paint);
        paint.Shader = null;
        paint.Color = White(style.Rays);
        using var path = new SKPathBuilder();
        for (int i = 0; i < RayCount; i++)
        {
            // Each ray fills 45% of its share of the circle: about 11.6 of 25.7 degrees. The 0.1
            // turns them all a little, so that none starts exactly level.
            float from = (i * MathF.Tau / RayCount) + 0.1f, to = from + (MathF.Tau / RayCount * 0.45f);
            path.MoveTo(middle);
            path.LineTo(middle.X + (reach * MathF.Cos(from)), middle.Y + (reach * MathF.Sin(from)));
            path.LineTo(middle.X + (reach * MathF.Cos(to)), middle.Y + (reach * MathF.Sin(to)));
            path.Close();
        }
        using var rays = path.Detach();
        canvas.DrawPath(rays, paint);
        canvas.Restore();
    }

    private static SKColor White(float alpha) => SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0f, 1f) * 255f));

    private static SKColor Skia(Color color)
    {
        // The packed value has red in its highest byte and alpha in its lowest, which is the order
        // in which SKColor takes them.
        uint value = color.ToRgba();
        return new((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }
}
