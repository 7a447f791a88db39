using System.Numerics;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>Floodlights of a race at night: masts whose lamps glow, and light that they throw on the track.</summary>
public static class RaceNightLights
{
    private const string Lamp = "lamp";

    private static readonly ParticleEffect s_glow = new()
    {
        Picture = ParticlePicture.Halo,
        Burst = 1,
        Life = new Vector2(100000f, 100000f),
        Speed = Vector2.Zero,
        Size = new Vector2(3.4f, 3.4f),
        Colors = [Color.Hex(0xFFD998, 0.8f)],
        FadeIn = 0f,
        FadeOut = 0f,
        Glows = true,
    };

    /// <summary>Off until a profile lights it.</summary>
    /// <param name="landmarks">Great buildings, which are lit too.</param>
    /// <param name="houses">In their windows there is light.</param>
    public static SceneObject build(IEnumerable<SceneObject> landmarks, IEnumerable<SceneObject> houses) =>
        new("NightLights") { ActiveSelf = false, Components = [new Brightness([.. landmarks], [.. houses])], Children = [.. masts()] };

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
        var mast = SceneryPiece.place(Lamp, x, z, z < 0f ? 0f : 180f, 3f);
        new SceneObject("Glow", new Transform { LocalPosition = new Vector3(0f, 2.85f, 0f) }) { Components = [new ParticleSystem(s_glow)] }
            .SetParent(mast, keepWorld: false);
        return mast;
    }

    /// <summary>Lamps on all sides leave no dark side on a horse.</summary>
    private sealed class Brightness(SceneObject[] landmarks, SceneObject[] houses) : Component
    {
        private readonly Dictionary<ModelFile, ModelFile?> m_panes = [];

        protected override void OnEnabled()
        {
            SceneLook look = SceneLook.Current;
            look.AmbientSky = Color.Lerp(look.AmbientSky, Color.Hex(0xD8D2C4), 0.3f);
            look.AmbientEquator = Color.Lerp(look.AmbientEquator, Color.Hex(0xE0D6C0), 0.4f);
            foreach (SceneObject building in landmarks)
                light(building);
            foreach (SceneObject house in houses)
                lightPanes(house, new Vector3(1.004f));
            foreach (SceneObject lamp in Owner.Tree().Where(static part => part.Name == Lamp).ToArray())
                lightPanes(lamp, new Vector3(1.4f, 1f, 1.4f));
        }

        /// <summary>Towers show their windows; what has none stands in the light of lamps.</summary>
        private static void light(SceneObject building)
        {
            ModelRenderer day = building.GetComponent<ModelRenderer>()!;
            if (LitWindows.darken(day.Model) is not { } night)
            {
                (day.Materials[0].Glow, day.Materials[0].Color) = (0.75f, Color.Hex(0xFFE2B0));
                return;
            }

            day.Enabled = false;
            hang(building, night, 0.95f).AlwaysFinest = true;
        }

        /// <summary>Somebody is at home. The light lies a little before the dark panes.</summary>
        private void lightPanes(SceneObject house, Vector3 size)
        {
            ModelFile day = house.GetComponent<ModelRenderer>()!.Model;
            if (!m_panes.TryGetValue(day, out ModelFile? panes))
                m_panes[day] = panes = LitWindows.findPanes(day);
            if (panes is not null)
                hang(house, panes, 1f).Transform.LocalScale = size;
        }

        private static ModelRenderer hang(SceneObject building, ModelFile windows, float glow)
        {
            var renderer = new ModelRenderer(windows) { CastsShadow = false };
            renderer.Materials[0].Glow = glow;
            new SceneObject("Windows") { Components = [renderer] }.SetParent(building, keepWorld: false);
            return renderer;
        }
    }
}
