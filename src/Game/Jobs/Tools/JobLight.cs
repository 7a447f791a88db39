using System.Numerics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Setting = MurvexHelper.ProfileHelper.RenderSettingInfo;

namespace Fernhoof.Jobs;

/// <summary>Light and air of a room in which the player works.</summary>
public class JobLight : Component
{
    /// <param name="tint">Colour that lies over everything.</param>
    /// <param name="height">Degrees at which the light comes in.</param>
    /// <param name="heading">Degrees to the right that it is turned from straight ahead.</param>
    /// <param name="middle">Of what throws shadows.</param>
    /// <param name="reach">How far from there shadows are needed.</param>
    public static IEnumerable<SceneObject> build(int tint, float height, float heading, Vector3 middle, float reach)
    {
        yield return new SceneObject("Sun", new Transform { LocalPosition = middle, LocalEuler = new Vector3(height, heading, 0f) })
        {
            Components = [new Light { ShadowReach = reach }],
        };
        yield return new SceneObject("Grading") { Components = [new PostVolume()] };
        yield return new SceneObject("Look") { Components = [new ProfileHelper { profiles = [look(tint)] }, new JobLight()] };
    }

    protected override void OnStart()
    {
        ProfileHelper.instance.initialize(0);
        GameHelper.setVolumeGraphicQuality(World.FindComponent<PostVolume>(includeInactive: true));
    }

    private static Setting look(int tint)
    {
        Setting look = WeatherLooks.of(eWeatherStatus.Clear);
        look.fogOn = false;
        look.fogProfile = null;
        look.profile = look.profile with { Tint = Color.Hex(tint), Exposure = 1.12f, Vignette = 0.22f, Bloom = 0.3f };
        return look;
    }
}
