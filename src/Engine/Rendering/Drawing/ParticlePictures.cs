/*
 * Paints a sheet of small pictures with Skia and tells where each one lies on it. Make walks
 * through the values of ParticlePicture, sets up the canvas so that each cell spans about -1 to 1,
 * and lets Draw paint the shape there. It then divides the colour by alpha, and hands the pixels
 * over as a texture. PlaceOf finds a cell by the same arithmetic from the enum's number, so both
 * must agree on Cell and Columns.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Rendering.Drawing;

/// <summary>All pictures of particles on one sheet, white, so that each effect can give them its colour.</summary>
public static class ParticlePictures
{
    private const int Cell = 64;
    /// <summary>
    /// Used for rows as well, so the sheet has 16 places and the numbers of ParticlePicture must
    /// stay from 0 to 15.
    /// </summary>
    private const int Columns = 4;

    /// <summary>Left, top, width and height on the sheet, each from 0 to 1.</summary>
    public static Vector4 PlaceOf(ParticlePicture picture)
    {
        int index = (int)picture;
        // Half a pixel inside, or the neighbours would shine through.
        const float inset = 0.5f / (Cell * Columns);
        // Picture 6 is in column 2 and row 1: left 0.5 and top 0.25, each plus the inset of about
        // 0.002. The size loses the inset twice, once for each side.
        return new Vector4(
            (index % Columns / (float)Columns) + inset, (index / Columns / (float)Columns) + inset,
            (1f / Columns) - (2f * inset), (1f / Columns) - (2f * inset));
    }

    public static Texture Make()
    {
        const int size = Cell * Columns;
        using var sheet = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Clear(SKColors.Transparent);
            foreach (var picture in Enum.GetValues<ParticlePicture>())
            {
                canvas.Save();
                // Goes to the middle of the cell before scaling, so the shift is in pixels. One
                // unit is then 64 * 0.46 = 29.44 pixels, which leaves a rim of about 2.5 pixels
                // round a shape that reaches from -1 to 1.
                canvas.Translate((((int)picture % Columns) + 0.5f) * Cell, (((int)picture / Columns) + 0.5f) * Cell);
                canvas.Scale(Cell * 0.46f);
                Draw(canvas, picture);
                // Without this, the shift and scale of one picture would carry over to the next.
                canvas.Restore();
            }
        }
        byte[] pixels = sheet.Bytes;
        for (int i = 0; i < pixels.Length; i += 4)
        {
            // Textures hold their colour apart from alpha, and here that is always white or a shade of it.
            int alpha = Math.Max((int)pixels[i + 3], 1);
            // Half-clear white is stored by Skia as 128 in all four parts and becomes 255 with
            // alpha 128. Where alpha is 0 the colour is 0 too, and the lower limit of 1 only
            // avoids dividing by zero.
            for (int part = 0; part < 3; part++)
                pixels[i + part] = (byte)Math.Min(255, pixels[i + part] * 255 / alpha);
        }
        return new Texture(size, size, pixels) { Name = "particles" };
    }

    // In a square from -1 to 1, y down.
    private static void Draw(SKCanvas canvas, ParticlePicture picture)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        switch (picture)
        {
            case ParticlePicture.Dot:
                // Solid up to 0.55 of the radius, alpha 200 at (1 + 0.55) / 2 * 0.8 = 0.62, and
                // clear at the edge.
                Soften(paint, 0.55f);
                canvas.DrawCircle(0f, 0f, 1f, paint);
                break;
            case ParticlePicture.Halo:
                // Falls steeply near the middle and slowly outside, so a small bright core has a
                // wide faint glow.
                paint.Shader = SKShader.CreateRadialGradient(default, 1f,
                    [SKColors.White, SKColors.White.WithAlpha(120), SKColors.White.WithAlpha(45), SKColors.White.WithAlpha(12), SKColors.White.WithAlpha(0)],
                    [0f, 0.22f, 0.46f, 0.72f, 1f], SKShaderTileMode.Clamp);
                canvas.DrawCircle(0f, 0f, 1f, paint);
                break;
            case ParticlePicture.Puff:
                Soften(paint, 0f);
                // Five overlapping soft balls, none of which reaches beyond the square. The
                // gradient is made for radius 1, so the canvas is moved and scaled for each ball
                // instead of the circle; otherwise the fade would not fit it.
                foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[(-0.3f, 0.3f, 0.6f), (0.35f, 0.3f, 0.55f), (-0.5f, -0.15f, 0.4f), (0.1f, -0.3f, 0.62f), (0.58f, -0.1f, 0.36f)])
                {
                    canvas.Save();
                    canvas.Translate(x, y);
                    canvas.Scale(radius);
                    canvas.DrawCircle(0f, 0f, 1f, paint);
                    canvas.Restore();
                }
                break;
            case ParticlePicture.Star:
                canvas.DrawPath(Path("M0 -1 L0.26 -0.34 L0.95 -0.31 L0.41 0.13 L0.59 0.81 L0 0.42 L-0.59 0.81 L-0.41 0.13 L-0.95 -0.31 L-0.26 -0.34 Z"), paint);
                break;
            case ParticlePicture.Heart:
                canvas.DrawPath(Path("M0 0.9 C-0.5 0.45 -1 0.1 -0.95 -0.4 C-0.9 -0.85 -0.25 -0.95 0 -0.42 C0.25 -0.95 0.9 -0.85 0.95 -0.4 C1 0.1 0.5 0.45 0 0.9 Z"), paint);
                break;
            case ParticlePicture.Spark:
                canvas.DrawPath(Path("M0 -1 Q0.09 -0.09 1 0 Q0.09 0.09 0 1 Q-0.09 0.09 -1 0 Q-0.09 -0.09 0 -1 Z"), paint);
                break;
            case ParticlePicture.Leaf:
                canvas.DrawPath(Path("M0 -0.95 C0.7 -0.5 0.6 0.4 0 0.95 C-0.6 0.4 -0.7 -0.5 0 -0.95 Z"), paint);
                break;
            case ParticlePicture.Ring:
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = 0.14f;
                // Half the line lies outside the radius: 0.88 + 0.07 = 0.95, still inside the
                // cell.
                canvas.DrawCircle(0f, 0f, 0.88f, paint);
                break;
            case ParticlePicture.Confetti:
                canvas.DrawRoundRect(-0.8f, -0.45f, 1.6f, 0.9f, 0.12f, 0.12f, paint);
                break;
            case ParticlePicture.Drop:
                canvas.DrawPath(Path("M0 -0.95 C0.2 -0.4 0.6 0 0.6 0.38 A0.6 0.57 0 0 1 -0.6 0.38 C-0.6 0 -0.2 -0.4 0 -0.95 Z"), paint);
                break;
            case ParticlePicture.Note:
                canvas.DrawPath(Path("M0.05 -0.95 L0.22 -0.95 C0.3 -0.5 0.75 -0.45 0.6 0.05 C0.55 -0.2 0.35 -0.3 0.22 -0.32 L0.22 0.55 A0.42 0.32 0 1 1 0.05 0.3 Z"), paint);
                break;
            case ParticlePicture.Bubble:
                // One paint serves three layers, so their order matters: a faint filling, a solid
                // highlight, and last the rim, because the paint draws only outlines once its
                // style is Stroke.
                paint.Color = SKColors.White.WithAlpha(70);
                canvas.DrawCircle(0f, 0f, 0.92f, paint);
                paint.Color = SKColors.White;
                canvas.DrawOval(-0.35f, -0.42f, 0.22f, 0.15f, paint);
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = 0.09f;
                canvas.DrawCircle(0f, 0f, 0.9f, paint);
                break;
            case ParticlePicture.Clod:
                canvas.DrawPath(Path("M-0.85 -0.1 L-0.45 -0.7 L0.1 -0.5 L0.5 -0.85 L0.9 -0.05 L0.6 0.2 L0.55 0.7 L-0.15 0.85 L-0.6 0.5 Z"), paint);
                // Grey over the lower part gives the clod a dark side. The outer points are those
                // of the white shape, so nothing sticks out.
                paint.Color = new SKColor(150, 150, 150);
                canvas.DrawPath(Path("M-0.85 -0.1 L-0.2 0.1 L0.1 -0.1 L0.6 0.2 L0.55 0.7 L-0.15 0.85 L-0.6 0.5 Z"), paint);
                break;
            default:
                // A thin bar, which is also what a value without a case of its own gets.
                canvas.DrawRoundRect(-0.95f, -0.08f, 1.9f, 0.16f, 0.08f, 0.08f, paint);
                break;
        }
    }

    /// <param name="paint">Of a circle of radius 1.</param>
    /// <param name="full">Share of the radius that stays solid.</param>
    private static void Soften(SKPaint paint, float full) => paint.Shader = SKShader.CreateRadialGradient(
        default, 1f, [SKColors.White, SKColors.White.WithAlpha(200), SKColors.White.WithAlpha(0)], [full, (1f + full) / 2f * 0.8f, 1f], SKShaderTileMode.Clamp);

    private static SKPath Path(string outline) => SKPath.ParseSvgPathData(outline);
}
