/*
 * Fills the screen with sky, sun, clouds and stars through one full-screen draw. Two programs come
 * from the same shader files, and the look's star value picks the one with STARS defined. The
 * chosen program must be in use before its values are set.
 */
using System.Numerics;
using Engine.Maths;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

internal sealed class SkyPainter
{
    private readonly ShaderProgram _day = new("screen.vert", ["sky.frag"]);
    private readonly ShaderProgram _night = new("screen.vert", ["sky.frag"], ["STARS"]);

    public void Draw(FullScreen screen, SceneLook look, SunLight sun, Viewpoint view, float seconds)
    {
        var sky = look.Sky;
        var program = sky.Stars > 0f ? _night : _day;
        program.Use();
        program.Set("ahead", view.Ahead);
        // Scaled to the picture's edge at distance one: half height 0.5 and aspect 2 give a length
        // of 1.
        program.Set("across", view.Across * view.HalfHeight * view.Aspect);
        program.Set("up", view.Up * view.HalfHeight);
        program.Set("sunDirection", sun.Towards);
        program.Set("top", sky.Top.ToRgb());
        program.Set("horizon", sky.Horizon.ToRgb());
        program.Set("ground", sky.Ground.ToRgb());
        program.Set("sunDisc", sky.SunColor.ToRgb());
        program.Set("cloudColor", sky.CloudColor.ToRgb());
        program.Set("sky", new Vector3(sky.SunGlow, sky.Clouds, sky.Stars));
        program.Set("exposure", look.SkyExposure);
        program.Set("fogColor", look.FogColor.WithAlpha(look.FogOn ? 1f : 0f).ToVector());
        program.Set("seconds", seconds);
        program.Set("noise", 0, CardTexture.Of(NoisePicture.Shared).Id);
        // The sky replaces the pixels below it; blending goes back on for later drawing.
        Rlgl.DisableColorBlend();
        screen.Draw();
        Rlgl.EnableColorBlend();
    }
}
