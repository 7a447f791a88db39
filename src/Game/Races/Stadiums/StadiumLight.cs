using Fernhoof.Scenery;
using Setting = MurvexHelper.ProfileHelper.RenderSettingInfo;

namespace Fernhoof.Races;

/// <summary>The weathers as they are over one race course: its own air and sun, and a view as far as the mountains.</summary>
public static class StadiumLight
{
    public static List<Setting> weathers(StadiumRow row)
    {
        List<Setting> weathers = WeatherLooks.all();
        foreach (Setting weather in weathers)
        {
            bool isOvercast = weather.lightMap is eWeatherStatus.Rain or eWeatherStatus.Snow;
            float own = weather.lightMap switch
            {
                eWeatherStatus.Clear or eWeatherStatus.Clear2 => 0.7f,
                eWeatherStatus.Sunset or eWeatherStatus.Violet => 0.2f,
                _ => 0f,
            };
            weather.fogColor = Color.Lerp(weather.fogColor, row.air, own);
            weather.lightColor = Color.Lerp(weather.lightColor, row.sun, own);
            weather.sky = weather.sky with { Horizon = Color.Lerp(weather.sky.Horizon, row.air, own) };
            weather.fogDistance *= isOvercast ? 4.5f : 3f;
            // Land in the haze stays darker than the clouds behind it, or its gaps would look like teeth hanging from the sky.
            if (isOvercast)
                weather.fogColor = Color.Lerp(weather.fogColor, weather.sky.Top, 0.5f) * Color.Hex(0xE2E6EA);
            // Of the same colour as the night sky, rock would vanish in it and leave its snow floating.
            if (weather.lightMap == eWeatherStatus.Night)
                weather.fogColor *= Color.Hex(0xC6CCD8);
        }

        return weathers;
    }
}
