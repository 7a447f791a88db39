using Fernhoof.Client;
using Fernhoof.Scenery;
using Setting = MurvexHelper.ProfileHelper.RenderSettingInfo;

namespace Fernhoof.Home;

/// <summary>Light and colours of the farm: a clear day, and a tone of its own for each room, in the order of <see cref="VolumePosition"/>.</summary>
public class FarmLooks : Component
{
    public static List<Setting> all() => [tone(0xFFFFFF, 0f), tone(0xFFF3E0, 0.1f), tone(0xFFF0F4, 0.08f), tone(0xFFEFF2, 0.12f), tone(0xFFFAF0, 0.1f)];

    protected override void OnStart() => ProfileHelper.instance.initialize((int)VolumePosition.Farm);

    private static Setting tone(int tint, float vignette)
    {
        Setting look = WeatherLooks.of(eWeatherStatus.Clear);
        look.fogProfile = null;
        look.profile = look.profile with { Tint = Color.Hex(tint), Vignette = look.profile.Vignette + vignette };
        return look;
    }
}
