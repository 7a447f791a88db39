/*
 * Provides the building blocks of the horse scenes: camera, light and weather, landscape and
 * dressed horses. Surroundings reads the weather from the state and yields the objects for it, the
 * last of which applies the weather profile when it starts. That step looks for the main camera,
 * so a scene using Surroundings also needs an Eye.
 */
using System.Numerics;
using Engine.Maths;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Scenery;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>Ground, weather and eye that the horse scenes share. The weather is the state that was asked for.</summary>
internal static class Meadow
{
    public static SceneObject Eye(Vector3 at, Vector3 towards, float fieldOfView)
    {
        // The tag makes this the camera that Camera.Main finds, on which ApplyWeather depends.
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag, Components = [new Camera { FieldOfView = fieldOfView }] };
        eye.Transform.LocalPosition = at;
        eye.Transform.LookAt(towards);
        return eye;
    }

    public static IEnumerable<SceneObject> Surroundings(float sunHeight = 50f, float sunHeading = -35f)
    {
        // Letter case is ignored, and a state that is no weather falls back to Clear.
        var weather = Enum.TryParse<eWeatherStatus>(LookOptions.Current.State, ignoreCase: true, out var asked) ? asked : eWeatherStatus.Clear;
        var sun = new SceneObject("Sun") { Components = [new Light()] };
        // Sunset keeps the sun at 20 degrees whatever height the caller asked for; the heading
        // stays the caller's.
        sun.Transform.LocalEuler = new Vector3(weather == eWeatherStatus.Sunset ? 20f : sunHeight, sunHeading, 0f);
        yield return sun;
        yield return new SceneObject("Grading") { Components = [new PostVolume()] };
        yield return new SceneObject("Mist") { ActiveSelf = false, Components = [new GroundFog()] };
        var ground = new ModelRenderer(SimpleShapes.Ground(900f, weather == eWeatherStatus.Snow ? Color.Hex(0xF0F4F8) : Color.Hex(0x86AD5E))) { CastsShadow = false };
        ground.Materials[0].Grain = weather == eWeatherStatus.Snow ? 0.15f : 0.6f;
        yield return new SceneObject("Ground") { Components = [ground] };

        // Rain and snow start inactive. The helper holds references to them, and they are yielded
        // as well because they must be in the scene to be seen.
        var profiles = new ProfileHelper
        {
            profiles = WeatherLooks.all(),
            rain = new SceneObject("Rain") { ActiveSelf = false, Components = [new Precipitation { Kind = PrecipitationKind.Rain }] },
            snow = new SceneObject("Snow") { ActiveSelf = false, Components = [new Precipitation { Kind = PrecipitationKind.Snow, Amount = 0.8f }] },
        };
        yield return profiles.rain;
        yield return profiles.snow;
        // Profiles are counted one lower than the weather values, hence the minus 1. Both
        // components sit on one object, as ApplyWeather looks for the helper on its own.
        yield return new SceneObject("Weather") { Components = [profiles, new ApplyWeather((int)weather - 1)] };
    }

    /// <summary>Grass and flowers close by, woods behind, hills on the horizon.</summary>
    public static SceneObject Landscape()
    {
        var land = new SceneObject("Landscape");
        void Add(SceneObject piece) => piece.SetParent(land, keepWorld: false);
        for (int x = -3; x <= 3; x++)
        {
            // Seven by six tiles, 7 units apart. The quarter turns vary from tile to tile, so the
            // repetition shows less: x = 1, z = 0 gives 270 degrees, and z = 1 gives 360.
            for (int z = -1; z <= 4; z++)
                Add(SceneryPiece.placeFlat("meadow", x * 7f, z * 7f, ((x * 3) + z) * 90f, fineUpTo: 40f));
        }
        for (int i = -4; i <= 4; i++)
        {
            // The offset of 20 makes the argument run from 16 to 24, never negative.
            var (yaw, size) = SceneryPiece.vary(i + 20);
            // The remainder keeps the sign of i, so the groves lie both before and behind 48: i =
            // -2 gives 36 and i = 2 gives 60.
            Add(SceneryPiece.place("grove", i * 17f, 48f + (i * 7 % 3 * 6f), yaw, size));
            // The hills stand on an arc of radius 200. A step of 0.35 radians is about 20 degrees,
            // so the yaw of i * 20 + 180 turns each towards the middle. Math.Abs keeps the size at
            // 1, 1.2 or 1.4.
            Add(SceneryPiece.placeFlat("hills", MathF.Sin(i * 0.35f) * 200f, MathF.Cos(i * 0.35f) * 200f, (i * 20f) + 180f, 1f + (Math.Abs(i) * 7 % 3 * 0.2f)));
        }
        return land;
    }

    /// <summary>
    /// Body and hair are always shown; any other part of the model is hidden unless named in parts,
    /// so a bare call gives a horse without tack or rider.
    /// </summary>
    public static SceneObject Horse(ModelFile model, string coat, Vector3 at, float heading, string clip = "Idle", params string[] parts)
    {
        var look = new ModelRenderer(model);
        look.Wear(coat);
        foreach (var part in model.Parts)
            look.ShowPart(part.Name, part.Name is "body" or "hair" || parts.Contains(part.Name));
        var animator = new ModelAnimator(model);
        animator.Play(clip);
        var horse = new SceneObject(coat) { Components = [look, animator] };
        horse.Transform.LocalPosition = at;
        horse.Transform.LocalEuler = new Vector3(0f, heading, 0f);
        return horse;
    }

    private sealed class ApplyWeather(int profile) : Component
    {
        protected override void OnStart()
        {
            // The profile is chosen first, and then the helper is handed the camera's object as
            // its parent.
            var profiles = GetComponent<ProfileHelper>()!;
            profiles.initialize(profile);
            profiles.swtichParent(Camera.Main!.Owner);
        }
    }
}
