/*
 * Builds simple outdoor scenes in code. The method build yields its objects one by one as the
 * caller enumerates, so a second enumeration makes a second set. The weather object comes last,
 * and its ProfileHelper finds the light, the volume and the mist by component type, not by name.
 * The methods thing and horse each make one model at height 0, which the caller adds to a scene.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>Sun, sky, grass and what stands on it, for scenes that need no ground of their own.</summary>
public static class OpenCountry
{
    public static IEnumerable<SceneObject> build(eWeatherStatus weather, float sunHeight = 48f, float sunHeading = -35f)
    {
        var sun = new SceneObject("Sun") { Components = [new Light()] };
        sun.Transform.LocalEuler = new Vector3(sunHeight, sunHeading, 0f);
        yield return sun;

        yield return new SceneObject("Grading") { Components = [new PostVolume()] };
        // Starts inactive. ProfileHelper searches inactive objects for it too, and its
        // fogCoroutine switches it on unless the graphic quality is low.
        yield return new SceneObject("Mist") { ActiveSelf = false, Components = [new GroundFog()] };

        var ground = new ModelRenderer(SimpleShapes.Ground(900f, Color.Hex(0x86AD5E))) { CastsShadow = false };
        ground.Materials[0].Grain = 0.6f;
        yield return new SceneObject("Ground") { Components = [ground] };
        // The profiles are found by index, but loadFloader takes the name of the enum member, such
        // as "Rain".
        yield return new SceneObject("Weather")
        {
            Components = [new ProfileHelper { profiles = WeatherLooks.all() }, new ChangeLightingOnEnable { loadFloader = weather.ToString() }],
        };
    }

    /// <summary>A thing by the name of its model.</summary>
    public static SceneObject thing(string model, float x, float z, float heading = 0f, float scale = 1f)
    {
        var thing = new SceneObject(model) { Components = [new ModelRenderer($"models/{model}")] };
        thing.Transform.LocalPosition = new Vector3(x, 0f, z);
        thing.Transform.LocalEuler = new Vector3(0f, heading, 0f);
        thing.Transform.LocalScale = new Vector3(scale);
        return thing;
    }

    /// <summary>A horse without tack.</summary>
    public static SceneObject horse(string coat, float x, float z, float heading, string clip, bool isFoal = false)
    {
        var file = ResourceStore.Load<ModelFile>("models/horse")!;
        var look = new ModelRenderer(file);
        look.Wear($"coat/{coat}");
        // Sets each part of the file, so a part added to the model later stays hidden until it is
        // named here.
        foreach (var part in file.Parts)
            look.ShowPart(part.Name, part.Name is "body" or "hair");
        var moves = new ModelAnimator(file);
        if (isFoal)
            moves.Pose.Shape = file.FindShape("foal")!;
        moves.Play(clip);
        var horse = new SceneObject(coat) { Components = [look, moves] };
        horse.Transform.LocalPosition = new Vector3(x, 0f, z);
        horse.Transform.LocalEuler = new Vector3(0f, heading, 0f);
        return horse;
    }
}
