using System.Numerics;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>Floodlights of a race at night: masts whose lamps glow, and light that they throw on the track.</summary>
public static class RaceNightLights
{
    private static readonly ParticleEffect s_glow = new()
    {
        Picture = ParticlePicture.Dot,
        Burst = 1,
        Life = new Vector2(100000f, 100000f),
        Speed = Vector2.Zero,
        Size = new Vector2(2.6f, 2.6f),
        Colors = [Color.Hex(0xFFE9B8, 0.8f)],
        FadeIn = 0f,
        FadeOut = 0f,
        Glows = true,
    };

    /// <summary>Off until a profile lights it.</summary>
    /// <param name="lit">Great buildings, which are lit too.</param>
    public static SceneObject build(params IEnumerable<SceneObject> lit) =>
        new("NightLights") { ActiveSelf = false, Components = [new Brightness([.. lit])], Children = [.. masts()] };

    private static IEnumerable<SceneObject> masts()
    {
        for (int i = 0; i < 8; i++)
        {
            float x = -240f + (i * 68f);
            yield return mast(x, -134f);
            yield return mast(x, 134f);
        }
    }

    private static SceneObject mast(float x, float z)
    {
        var mast = SceneryPiece.place("lamp", x, z, z < 0f ? 0f : 180f, 3f);
        new SceneObject("Glow", new Transform { LocalPosition = new Vector3(0f, 2.6f, 0f) }) { Components = [new ParticleSystem(s_glow)] }
            .SetParent(mast, keepWorld: false);
        return mast;
    }

    /// <summary>Lamps on all sides leave no dark side on a horse.</summary>
    private sealed class Brightness(SceneObject[] lit) : Component
    {
        protected override void OnEnabled()
        {
            SceneLook look = SceneLook.Current;
            look.AmbientSky = Color.Lerp(look.AmbientSky, Color.Hex(0xD8D2C4), 0.3f);
            look.AmbientEquator = Color.Lerp(look.AmbientEquator, Color.Hex(0xE0D6C0), 0.4f);
            foreach (SceneObject building in lit)
            {
                Material walls = building.GetComponent<ModelRenderer>()!.Materials[0];
                (walls.Glow, walls.Color) = (0.75f, Color.Hex(0xFFE2B0));
            }
        }
    }
}
