using System.Numerics;
using Engine.Maths;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

internal sealed class SkyPainter
{
    private readonly ShaderProgram m_program = new("screen.vert", ["sky.frag"]);

    public void Draw(FullScreen screen, SceneLook look, SunLight sun, Viewpoint view, float seconds)
    {
        var sky = look.Sky;
        m_program.Use();
        m_program.Set("ahead", view.Ahead);
        m_program.Set("across", view.Across * view.HalfHeight * view.Aspect);
        m_program.Set("up", view.Up * view.HalfHeight);
        m_program.Set("sunDirection", sun.Towards);
        m_program.Set("top", sky.Top.ToRgb());
        m_program.Set("horizon", sky.Horizon.ToRgb());
        m_program.Set("ground", sky.Ground.ToRgb());
        m_program.Set("sunDisc", sky.SunColor.ToRgb());
        m_program.Set("cloudColor", sky.CloudColor.ToRgb());
        m_program.Set("sky", new Vector3(sky.SunGlow, sky.Clouds, sky.Stars));
        m_program.Set("exposure", look.SkyExposure);
        m_program.Set("fogColor", look.FogColor.WithAlpha(look.FogOn ? 1f : 0f).ToVector());
        m_program.Set("seconds", seconds);
        m_program.Set("noise", 0, CardTexture.Of(NoisePicture.Shared).Id);
        Rlgl.DisableColorBlend();
        screen.Draw();
        Rlgl.EnableColorBlend();
    }
}
