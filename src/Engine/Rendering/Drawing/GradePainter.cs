/*
 * Draws the scene's picture over the caller's target with one full-screen triangle, using a
 * program picked by three switches. When the picture glows, DrawGlow first puts the bright places
 * into a quarter-size target and blurs them, and the grading program then gets both pictures. The
 * two glow targets are kept from one call to the next and are made anew when the size changes.
 */
using System.Numerics;
using Engine.Maths;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>Brings the finished 3D picture to the screen: grading, and in high quality the glow of bright places.</summary>
internal sealed class GradePainter : IDisposable
{
    /// <summary>
    /// One program for each mix of smooths, isExact and glows, built when first needed, so there
    /// are at most eight.
    /// </summary>
    private readonly Dictionary<(bool, bool, bool), ShaderProgram> _grades = [];
    private readonly ShaderProgram _bright = new("screen.vert", ["bright.frag"]);
    private readonly ShaderProgram _blur = new("screen.vert", ["blur.frag"]);
    private SceneTarget? _one;
    private SceneTarget? _two;

    /// <summary>The target of the caller must be bound when the action runs.</summary>
    public void Draw(FullScreen screen, SceneTarget source, PostProfile look, Action bindScreen)
    {
        bool glows = look.Bloom > 0f && RenderSettings.Quality == RenderQuality.High;
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        // Has to come before bindScreen, because DrawGlow leaves one of its own targets in use.
        uint glow = glows ? DrawGlow(screen, source) : 0;
        bindScreen();
        // Edges are smoothed here only if the source has a single sample for each pixel, and
        // isExact holds only if both width and height equal those of the screen.
        var program = FindGrade(
            smooths: source.Samples == 1 && RenderSettings.SmoothsEdges,
            isExact: source.Width == Raylib.GetRenderWidth() && source.Height == Raylib.GetRenderHeight(),
            glows);
        program.Use();
        program.Set("texel", new Vector2(1f / source.Width, 1f / source.Height));
        program.Set("picture", 0, source.Picture.Id);
        if (glows)
            program.Set("glow", 1, glow);
        program.Set("tint", new Vector4(look.Tint.ToRgb(), look.Exposure));
        program.Set("grade", new Vector4(look.Contrast, look.Saturation, glows ? look.Bloom : 0f, look.Vignette));
        screen.Draw();
        Rlgl.EnableColorBlend();
    }

    public void Dispose()
    {
        _one?.Dispose();
        _two?.Dispose();
    }

    private ShaderProgram FindGrade(bool smooths, bool isExact, bool glows)
    {
        if (!_grades.TryGetValue((smooths, isExact, glows), out var program))
        {
            (bool, string)[] defines = [(smooths, "SMOOTH"), (isExact, "EXACT"), (glows, "GLOWS")];
            // Only switches that are on become defines: true, false, true gives SMOOTH and GLOWS.
            program = new ShaderProgram("screen.vert", ["grade.frag"], [.. defines.Where(static each => each.Item1).Select(static each => each.Item2)]);
            _grades[(smooths, isExact, glows)] = program;
        }
        return program;
    }

    private uint DrawGlow(FullScreen screen, SceneTarget source)
    {
        // A source of 1920 by 1080 gives 480 by 270. The lower limit of 1 keeps a source under
        // four pixels wide or high from asking for an empty target.
        int width = Math.Max(source.Width / 4, 1), height = Math.Max(source.Height / 4, 1);
        if (_one is null || _one.Width != width || _one.Height != height)
        {
            Dispose();
            _one = new SceneTarget(width, height, 1);
            _two = new SceneTarget(width, height, 1);
        }
        _one.Begin();
        _bright.Use();
        _bright.Set("picture", 0, source.Picture.Id);
        _bright.Set("texel", new Vector2(1f / source.Width, 1f / source.Height));
        screen.Draw();
        _blur.Use();
        // Each round blurs sideways into _two and then upright back into _one, so the result
        // always ends in _one. The step is 1.5 glow pixels in the first round and 3 in the second,
        // which widens the blur without more reads.
        for (int round = 1; round <= 2; round++)
        {
            Blur(screen, _one, _two!, new Vector2(round * 1.5f / width, 0f));
            Blur(screen, _two!, _one, new Vector2(0f, round * 1.5f / height));
        }
        return _one.Picture.Id;
    }

    private void Blur(FullScreen screen, SceneTarget from, SceneTarget to, Vector2 step)
    {
        to.Begin();
        _blur.Set("picture", 0, from.Picture.Id);
        _blur.Set("step", step);
        screen.Draw();
    }
}
