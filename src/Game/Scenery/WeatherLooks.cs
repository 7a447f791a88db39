/*
 * Holds the sky, fog, light and grading values of each weather and hands them out as render
 * settings. Both all and of end in one private method per weather, which builds a new object at
 * each call, so a caller may change its copy without touching another's. ProfileHelper applies a
 * setting: toLook carries sky, fog and ambient colours to the scene, while light, grading, mist
 * and night objects are set one after another. Values that a look leaves out keep the defaults of
 * their types, such as fogOn true and skyExposure 1.
 */
using Engine.Rendering;
using Setting = MurvexHelper.ProfileHelper.RenderSettingInfo;

namespace Fernhoof.Scenery;

/// <summary>How the world looks in each weather.</summary>
public static class WeatherLooks
{
    /// <summary>The look at index i belongs to weather i + 1, as render profiles need it.</summary>
    public static List<Setting> all() => [.. Enum.GetValues<eWeatherStatus>().Where(static weather => weather != eWeatherStatus.None).Select(of)];

    /// <summary>None looks like a clear day.</summary>
    public static Setting of(eWeatherStatus weather)
    {
        // A weather added to the enum needs an arm here, or all throws too, since it calls this
        // for each member but None. The new member's value matters as well: GetValues sorts by
        // value, and ProfileHelper expects rain at index 3 and snow at index 4.
        Setting look = weather switch
        {
            eWeatherStatus.None or eWeatherStatus.Clear => clear(),
            eWeatherStatus.Sunset => sunset(),
            eWeatherStatus.Night => night(),
            eWeatherStatus.Rain => rain(),
            eWeatherStatus.Snow => snow(),
            eWeatherStatus.Violet => violet(),
            eWeatherStatus.Clear2 => clear2(),
            _ => throw new ArgumentOutOfRangeException(nameof(weather), weather, "This weather has no look."),
        };
        // Set here once for all looks, from the argument and not from the look chosen: None gets
        // the colours of clear, yet its lightMap stays None.
        look.lightMap = weather;
        return look;
    }

    /// <summary>
    /// As in the other looks, fogColor lies close to the sky's Horizon (0xD2E8EE beside 0xCFE9F5).
    /// Ground at fogDistance takes on the fog colour, so if the two drift apart, a visible edge
    /// appears where land meets sky. Change them together.
    /// </summary>
    private static Setting clear() => new()
    {
        sky = new SkyLook
        {
            Name = "clear",
            Top = Color.Hex(0x4E9FE0),
            Horizon = Color.Hex(0xCFE9F5),
            Clouds = 0.42f,
        },
        fogColor = Color.Hex(0xD2E8EE),
        fogDistance = 340f,
        fogProfile = mist(0xE2EEF0, 0f),
        lightColor = Color.Hex(0xFFEFD0),
        intensity = 0.6f,
        ambientSkyColor = Color.Hex(0x7C899C),
        ambientEquatorColor = Color.Hex(0x74787C),
        ambientGroundColor = Color.Hex(0x5E624A),
        profile = new PostProfile { Name = "clear", Contrast = 1.04f, Saturation = 1.08f, Bloom = 0.25f, Vignette = 0.12f },
    };

    /// <summary>
    /// The light is stronger than on a clear day, 0.74 against 0.6, but orange, and Tint warms the
    /// whole picture on top of it. Judge a change to either with both in place.
    /// </summary>
    private static Setting sunset() => new()
    {
        sky = new SkyLook
        {
            Name = "sunset",
            Top = Color.Hex(0x5A6FB0),
            Horizon = Color.Hex(0xFFBE84),
            Ground = Color.Hex(0xA88A62),
            SunColor = Color.Hex(0xFFE2A8),
            SunGlow = 0.9f,
            CloudColor = Color.Hex(0xFFCFB0),
            Clouds = 0.5f,
        },
        fogColor = Color.Hex(0xF3BE92),
        fogProfile = mist(0xF6CDA4, 0.06f),
        fogDistance = 300f,
        lightColor = Color.Hex(0xFFB668),
        intensity = 0.74f,
        ambientSkyColor = Color.Hex(0x8A7E9E),
        ambientEquatorColor = Color.Hex(0x8C7068),
        ambientGroundColor = Color.Hex(0x6A5648),
        profile = new PostProfile
        {
            Name = "sunset",
            Tint = Color.Hex(0xFFF4E8),
            Contrast = 1.05f,
            Saturation = 1.1f,
            Bloom = 0.45f,
            Vignette = 0.2f,
        },
    };

    /// <summary>
    /// The only look with nightObjects. ProfileHelper searches for "NightLights" below "BackGround"
    /// and switches it on; a scene without that object is passed over silently, so a renamed one
    /// simply stays dark. SunColor and lightColor are pale and bluish here, as the one light of the
    /// scene serves at night too.
    /// </summary>
    private static Setting night() => new()
    {
        sky = new SkyLook
        {
            Name = "night",
            Top = Color.Hex(0x0F1B45),
            Horizon = Color.Hex(0x3D5590),
            Ground = Color.Hex(0x1E2C40),
            SunColor = Color.Hex(0xF2F4FF),
            SunGlow = 0.3f,
            CloudColor = Color.Hex(0x4A5C92),
            Clouds = 0.25f,
            Stars = 1f,
        },
        fogColor = Color.Hex(0x33497E),
        fogProfile = mist(0x5068A0, 0.08f),
        fogDistance = 280f,
        lightColor = Color.Hex(0xAFC4FF),
        intensity = 0.42f,
        ambientSkyColor = Color.Hex(0x4A5C92),
        ambientEquatorColor = Color.Hex(0x45527E),
        ambientGroundColor = Color.Hex(0x2E3C54),
        nightObjects = ["NightLights"],
        profile = new PostProfile { Name = "night", Contrast = 1.02f, Saturation = 1.05f, Bloom = 0.6f, Vignette = 0.25f },
    };

    /// <summary>
    /// Has the shortest view (190 metres), the densest mist (0.12), the most cloud (0.85) and the
    /// weakest light (0.28) of the looks. The ambient sky colour is the lightest of them, which
    /// keeps objects readable under so little direct light. Bloom is not set and keeps the default
    /// of PostProfile.
    /// </summary>
    private static Setting rain() => new()
    {
        sky = new SkyLook
        {
            Name = "rain",
            Top = Color.Hex(0x76889A),
            Horizon = Color.Hex(0xB4C0C6),
            Ground = Color.Hex(0x7E8E78),
            SunGlow = 0f,
            CloudColor = Color.Hex(0x9AA8B2),
            Clouds = 0.85f,
        },
        fogColor = Color.Hex(0xAEBCC2),
        fogDistance = 190f,
        fogProfile = mist(0xC2CED2, 0.12f),
        lightColor = Color.Hex(0xDCE6F0),
        intensity = 0.28f,
        ambientSkyColor = Color.Hex(0xA0AEBA),
        ambientEquatorColor = Color.Hex(0x88949C),
        ambientGroundColor = Color.Hex(0x646E66),
        profile = new PostProfile { Name = "rain", Contrast = 1.02f, Saturation = 0.9f, Vignette = 0.2f },
    };

    /// <summary>
    /// Nearly as short a view as in rain, 200 metres, but in a fog that is almost white. Ground is
    /// pale as well, so that the lower half of the sky matches snow and not grass.
    /// </summary>
    private static Setting snow() => new()
    {
        sky = new SkyLook
        {
            Name = "snow",
            Top = Color.Hex(0xA4BCD6),
            Horizon = Color.Hex(0xE6EEF4),
            Ground = Color.Hex(0xE2EAF0),
            SunGlow = 0.1f,
            CloudColor = Color.Hex(0xDCE6EE),
            Clouds = 0.75f,
        },
        fogColor = Color.Hex(0xE0EAF2),
        fogProfile = mist(0xEEF4F8, 0.08f),
        fogDistance = 200f,
        lightColor = Color.Hex(0xFFF4E6),
        intensity = 0.34f,
        ambientSkyColor = Color.Hex(0x96A6BC),
        ambientEquatorColor = Color.Hex(0x8C98AA),
        ambientGroundColor = Color.Hex(0x8A94A4),
        profile = new PostProfile { Name = "snow", Contrast = 1.02f, Saturation = 0.98f, Bloom = 0.2f, Vignette = 0.1f },
    };

    /// <summary>
    /// Besides night the only look that sets Stars, at 0.35 in place of 1, so they go with a sky
    /// that is still fairly light.
    /// </summary>
    private static Setting violet() => new()
    {
        sky = new SkyLook
        {
            Name = "violet",
            Top = Color.Hex(0x5C4FA8),
            Horizon = Color.Hex(0xF0B4DA),
            Ground = Color.Hex(0x8C7AA0),
            SunColor = Color.Hex(0xFFE0F0),
            SunGlow = 0.6f,
            CloudColor = Color.Hex(0xE8B8E4),
            Clouds = 0.45f,
            Stars = 0.35f,
        },
        fogColor = Color.Hex(0xD8AED6),
        fogProfile = mist(0xE8C4E4, 0.08f),
        fogDistance = 290f,
        lightColor = Color.Hex(0xFFD0E4),
        intensity = 0.56f,
        ambientSkyColor = Color.Hex(0x8C7CB8),
        ambientEquatorColor = Color.Hex(0x8874A0),
        ambientGroundColor = Color.Hex(0x645878),
        profile = new PostProfile { Name = "violet", Contrast = 1.04f, Saturation = 1.06f, Bloom = 0.45f, Vignette = 0.2f },
    };

    /// <summary>
    /// A warmer clear day with the longest view, 380 metres against 340, and less cloud, 0.25
    /// against 0.42. Like clear it passes a mist density of 0.
    /// </summary>
    private static Setting clear2() => new()
    {
        sky = new SkyLook
        {
            Name = "clear2",
            Top = Color.Hex(0x3C8FD8),
            Horizon = Color.Hex(0xFCEFD2),
            SunGlow = 0.5f,
            Clouds = 0.25f,
        },
        fogColor = Color.Hex(0xF2ECD8),
        fogProfile = mist(0xF6F0DE, 0f),
        fogDistance = 380f,
        lightColor = Color.Hex(0xFFE6B4),
        intensity = 0.74f,
        ambientSkyColor = Color.Hex(0x8C9CB4),
        ambientEquatorColor = Color.Hex(0x827E7A),
        ambientGroundColor = Color.Hex(0x6C664A),
        profile = new PostProfile { Name = "clear2", Tint = Color.Hex(0xFFFBF2), Contrast = 1.05f, Saturation = 1.1f, Bloom = 0.3f, Vignette = 0.12f },
    };

    /// <summary>
    /// Takes the colour as 0xRRGGBB. Density 0 still returns a profile, not null: fogCoroutine
    /// replaces the mist's profile only when it gets one, so null would leave the former mist in
    /// place.
    /// </summary>
    private static GroundFogProfile mist(int color, float density) =>
        new() { Color = Color.Hex(color), Density = density, Height = 2.5f };
}
