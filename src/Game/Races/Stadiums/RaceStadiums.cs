using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>The stadiums of the race road. They differ in what is seen, which their rows tell; the track is the same, for all lengths.</summary>
public static class RaceStadiums
{
    private const float GoalX = Stadium.GoalX;

    [SceneSource("Race_01")]
    public static IEnumerable<SceneObject> buildCanada() => build(1);

    [SceneSource("Race_02")]
    public static IEnumerable<SceneObject> buildMexico() => build(2);

    [SceneSource("Race_03")]
    public static IEnumerable<SceneObject> buildUnitedStates() => build(3);

    [SceneSource("Race_04")]
    public static IEnumerable<SceneObject> buildChile() => build(4);

    [SceneSource("Race_05")]
    public static IEnumerable<SceneObject> buildBrazil() => build(5);

    [SceneSource("Race_06")]
    public static IEnumerable<SceneObject> buildArgentina() => build(6);

    [SceneSource("Race_07")]
    public static IEnumerable<SceneObject> buildFrance() => build(7);

    [SceneSource("Race_08")]
    public static IEnumerable<SceneObject> buildGermany() => build(8);

    [SceneSource("Race_09")]
    public static IEnumerable<SceneObject> buildEngland() => build(9);

    [SceneSource("Race_10")]
    public static IEnumerable<SceneObject> buildKorea() => build(10);

    [SceneSource("Race_11")]
    public static IEnumerable<SceneObject> buildJapan() => build(11);

    [SceneSource("Race_12")]
    public static IEnumerable<SceneObject> buildHongKong() => build(12);

    [SceneSource("Race_13")]
    public static IEnumerable<SceneObject> buildNewZealand() => build(13);

    [SceneSource("Race_14")]
    public static IEnumerable<SceneObject> buildAustralia() => build(14);

    [SceneSource("Race_15")]
    public static IEnumerable<SceneObject> buildKenya() => build(15);

    private static IEnumerable<SceneObject> build(int stadium)
    {
        StadiumRow look = GameTableHelper.instance.getRow<StadiumRow>(eTable.Stadium, stadium)!;
        // What the race is loaded with; a scene that is only looked at has none.
        var race = SceneHelper.isNullInstance() ? null : SceneHelper.instance.loadData as RaceSceneData;
        bool hasChute = race?.trackLength == eTrackLength.TL_1400;
        var camera = new SceneObject("MainCamera", new Transform { LocalPosition = new Vector3(180f, 12f, -60f), LocalEuler = new Vector3(8f, 120f, 0f) })
        {
            Tag = Camera.MainTag,
            Components = [new Camera { FieldOfView = 48f, Far = 1400f }],
        };
        yield return camera;
        // Over the back straight: it lights the stands, the finish and the winner, and leaves nobody wholly in the shade.
        yield return new SceneObject("Sun", new Transform { LocalEuler = new Vector3(look.sunHeight, 165f, 0f) }) { Components = [new Light()] };
        yield return new SceneObject("Grading") { Components = [new PostVolume()] };
        yield return new SceneObject("Mist") { ActiveSelf = false, Components = [new GroundFog()] };

        var weather = new ProfileHelper
        {
            profiles = StadiumLight.weathers(look),
            rain = new SceneObject("Rain") { ActiveSelf = false, Components = [new Precipitation { Kind = PrecipitationKind.Rain }] },
            snow = new SceneObject("Snow") { ActiveSelf = false, Components = [new Precipitation { Kind = PrecipitationKind.Snow, Amount = 0.8f }] },
            camera = camera,
        };
        yield return weather.rain;
        yield return weather.snow;
        yield return new SceneObject("Profiles") { Components = [weather] };
        yield return new SceneObject("Pool") { Components = [new SpawnPool(nameof(eSceneStatus.Race))] };
        yield return new SceneObject("Director") { Components = [new RaceHorseHelper { m_isDontDestroyOnLoad = false }] };
        SceneObject scenery = StadiumScenery.build(look, race?.weatherStatus == eWeatherStatus.Snow, hasChute);
        weather.profiles[(int)eWeatherStatus.Rain - 1].switchMats.Add(wetLawn(scenery));
        yield return scenery;
        yield return HoofDust.build();
        yield return RaceAnnouncer.build();
        yield return new SceneObject("Scene")
        {
            Components = [new RaceScene()],
            Children = [TrackSurface.build(hasChute), new SceneObject("Horses"), finishLights(), marker("GoalFirecrackerDummy", GoalX - 12f, 6f, -101f), resultPosition()],
        };
    }

    /// <summary>Rain darkens the lawn, as it does the track.</summary>
    private static ProfileHelper.MaterialSwitch wetLawn(SceneObject scenery)
    {
        Material dry = scenery.Find(StadiumScenery.Lawn)!.GetComponent<ModelRenderer>()!.Materials[0];
        Material wet = dry.Clone();
        wet.Name = "wet lawn";
        wet.Color = Color.Hex(0xB4B4AC);
        return new ProfileHelper.MaterialSwitch { switchMat = wet, originalName = dry.Name, switchName = StadiumScenery.Lawn };
    }

    private static SceneObject finishLights()
    {
        var lamps = new SceneObject("PointLights");
        foreach (var (x, z, yaw) in StadiumScenery.FinishMasts)
        {
            // Before the lamps, so that neither they nor their mast cut through the glow.
            var glow = new SceneObject("Lamp", new Transform { LocalPosition = new Vector3(1.2f, 6.7f, 0f) }) { Components = [new ParticleSystem(s_lamp)] };
            new SceneObject("Mast", new Transform { LocalPosition = new Vector3(x, 0f, z), LocalEuler = new Vector3(0f, yaw, 0f) }) { Children = [glow] }.SetParent(lamps, keepWorld: false);
        }

        return new SceneObject("FinishLights") { Components = [new FinishLights { m_pointLights = lamps }], Children = [lamps] };
    }

    // One glow that is there at once and stays as long as its object.
    private static readonly ParticleEffect s_lamp = new()
    {
        Picture = ParticlePicture.Dot,
        Burst = 2,
        Life = new Vector2(5f, 5f),
        Speed = Vector2.Zero,
        Size = new Vector2(1.8f, 2.6f),
        Colors = [Color.Hex(0xFFF3C4)],
        FadeIn = 0f,
        FadeOut = 0f,
        Glows = true,
    };

    /// <summary>In front of the stands, which fill the picture behind the winner.</summary>
    private static SceneObject resultPosition()
    {
        var horse = marker("HorsePosition", 214f, 0f, -121f);
        horse.Transform.LocalEuler = new Vector3(0f, 62f, 0f);
        var camera = marker("CameraPosition", 216.7f, 1.6f, -115.9f);
        // The horse stands to the left and low: the results lie over the right half, its name and time over its rider.
        camera.Transform.LocalEuler = new Vector3(1.2f, 227f, 0f);
        return new SceneObject("RaceResultPosition")
        {
            Components = [new RaceResultPosition { m_horsePosition = horse, m_cameraPosition = camera }],
            Children = [horse, camera],
        };
    }

    private static SceneObject marker(string name, float x, float y, float z) =>
        new(name, new Transform { LocalPosition = new Vector3(x, y, z) });
}
