/*
 * Gathers look, sun, mist, eye and shadows for the drawing of one camera. The properties are
 * worked out once on construction and let painters pick a shader variant or tint small things,
 * while ApplyTo hands the full set to a shader program. Mist and shadows may be null, and then get
 * neutral values.
 */
using System.Numerics;
using Engine.Maths;

namespace Engine.Rendering.Drawing;

/// <summary>Everything that lights and hazes one picture, in the form that the shaders take.</summary>
internal sealed class SceneLight(SceneLook look, SunLight sun, GroundFog? mist, Viewpoint view, ShadowMap? shadows, float seconds)
{
    /// <summary>What all models in this light need of their shaders.</summary>
    public ModelVariant Variant { get; } =
        (shadows is null ? 0 : ModelVariant.Shadows) | (mist is { Profile.Density: > 0f } ? ModelVariant.Mist : 0)
        | (RenderSettings.Quality == RenderQuality.High ? ModelVariant.Soft : 0);

    /// <summary>
    /// Direction of length 1 in the first two numbers, then strength, then the time.
    /// </summary>
    public Vector4 Wind { get; } = new(0.8f, 0.6f, look.Wind, seconds);

    /// <summary>Light on something small and round that lies open.</summary>
    public Vector3 Brightness { get; } = (look.AmbientSky.ToRgb() * 0.5f) + (look.AmbientEquator.ToRgb() * 0.5f) + (sun.Color * 0.7f);

    public void ApplyTo(ShaderProgram program)
    {
        program.Set("eyePlace", view.Eye);
        program.Set("sunDirection", sun.Towards);
        program.Set("sunColor", sun.Color);
        program.Set("ambientSky", look.AmbientSky.ToRgb());
        program.Set("ambientSide", look.AmbientEquator.ToRgb());
        program.Set("ambientGround", look.AmbientGround.ToRgb());
        // Alpha carries the switch: 0 when fog is off.
        program.Set("fogColor", look.FogColor.WithAlpha(look.FogOn ? 1f : 0f).ToVector());
        program.Set("fogRange", new Vector2(look.FogStart, look.FogEnd));
        program.Set("mistColor", mist is null ? Vector4.Zero : mist.Profile.Color.WithAlpha(mist.Profile.Density).ToVector());
        program.Set("mistHeight", mist is null ? Vector2.UnitY : new Vector2(mist.Transform.Position.Y, mist.Profile.Height));
        program.Set("lightSpace", sun.Biased);
        program.Set("wind", Wind);
        program.Set("shadowStrength", shadows is null ? 0f : sun.ShadowStrength);
        // With no map the strength set above is 0, and the map's own values are left alone.
        if (shadows is null)
            return;
        program.Set("shadowSize", (float)shadows.Size);
        // Grows with the size of a shadow pixel: a Reach of 20 on 2048 pixels gives about 0.024.
        program.Set("shadowGap", 2.5f * sun.Reach / shadows.Size);
        program.Set("shadowMap", 0, shadows.Texture);
    }
}
