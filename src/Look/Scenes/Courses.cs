using System.Globalization;
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Races;
using Fernhoof.Scenery;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The race courses of all countries side by side, in the order of their table. The state names a place (home, back, turn,
/// crowd), a weather, and the number of a course to see it alone: "back rain" or "crowd 5". "600m" is what a rider sees
/// who has so far to go.
/// </summary>
public static class Courses
{
    private const int Columns = 5;

    private static readonly Dictionary<string, (Vector3 Eye, Vector3 Towards)> s_places = new()
    {
        ["home"] = (new(40f, 3.4f, -108f), new(236f, 9f, -112f)),
        ["back"] = (new(60f, 2.8f, 109f), new(-60f, 4.5f, 121f)),
        ["far"] = (new(-60f, 3f, 109f), new(-250f, 12f, 100f)),
        ["turn"] = (new(-330f, 3f, 62f), new(-370f, 9f, -40f)),
        ["crowd"] = (new(216.7f, 1.6f, -115.9f), new(200f, 2.6f, -131f)),
        ["stand"] = (new(196f, 15f, -70f), new(240f, 6f, -146f)),
        ["sky"] = (new(60f, 70f, -260f), new(-60f, 0f, 60f)),
    };

    /// <summary>What stands on one course. Snow lies on it when the state asks for that.</summary>
    public static SceneObject Scenery(int stadium) => StadiumScenery.build(Row(stadium), isSnowing: Weather() == eWeatherStatus.Snow);

    [SceneSource("courses")]
    public static IEnumerable<SceneObject> Build()
    {
        string[] words = LookOptions.Current.State.Split(' ');
        var (eye, towards) = words.Select(BehindRider).FirstOrDefault(static view => view is not null) ?? s_places[words.FirstOrDefault(s_places.ContainsKey, "home")];
        int[] courses = words.Select(static word => int.TryParse(word, out int number) ? number : 0).Where(static number => number > 0).ToArray();
        if (courses.Length == 0)
            courses = [.. Enumerable.Range(1, 15)];
        int columns = Math.Min(Columns, courses.Length), rows = (courses.Length + columns - 1) / columns;
        var sky = WeatherLooks.of(Weather());
        yield return new SceneObject("Sun", new Transform { LocalEuler = new Vector3(42f, 165f, 0f) }) { Components = [new Light { Color = sky.lightColor, Intensity = sky.intensity }] };
        yield return new SceneObject("Grading") { Components = [new PostVolume { Profile = sky.profile }] };
        for (int i = 0; i < courses.Length; i++)
        {
            SceneObject course = Scenery(courses[i]);
            AddRunners(course, eye, towards);
            yield return course;
            var weather = StadiumLight.weathers(Row(courses[i]))[(int)Weather() - 1];
            foreach (string lamps in weather.nightObjects)
                course.Find(lamps)?.SetActive(true);
            SceneObject view = Meadow.Eye(eye, towards, 48f);
            Camera camera = view.GetComponent<Camera>()!;
            camera.Far = 1400f;
            camera.Subject = course;
            camera.HasStudioLight = false;
            camera.Look = weather.toLook();
            camera.Viewport = new Vector4(i % columns / (float)columns, 1f - (((i / columns) + 1f) / rows), 0.995f / columns, 0.99f / rows);
            yield return view;
        }
    }

    // At the inner rail, from the camera that follows the player's horse.
    private static (Vector3 Eye, Vector3 Towards)? BehindRider(string word)
    {
        const float Lane = 102f;
        if (!word.EndsWith('m') || !float.TryParse(word[..^1], CultureInfo.InvariantCulture, out float toGo))
            return null;

        float beforeTurn = toGo - Stadium.GoalX - CourseShape.HalfStraight;
        var (sin, cos) = MathF.SinCos(Math.Clamp(beforeTurn / Lane, 0f, MathF.PI));
        float past = MathF.Max(-beforeTurn, 0f) - MathF.Max(beforeTurn - (MathF.PI * Lane), 0f);
        var ahead = new Vector3(cos, 0f, -sin);
        Vector3 rider = new Vector3(-CourseShape.HalfStraight, 0f, 0f) + (new Vector3(-sin, 0f, -cos) * Lane) + (ahead * past);
        Vector3 eye = rider - (ahead * 5.4f) + (Vector3.UnitY * 3.35f);
        return (eye, eye + (ahead * 10f) - (Vector3.UnitY * 1.94f));
    }

    private static StadiumRow Row(int stadium) => ShownTables.Read().getRow<StadiumRow>(eTable.Stadium, stadium)!;

    private static eWeatherStatus Weather() => Enum.GetValues<eWeatherStatus>()
        .FirstOrDefault(static weather => weather != eWeatherStatus.None && LookOptions.Current.State.Split(' ').Contains(weather.ToString(), StringComparer.OrdinalIgnoreCase), eWeatherStatus.Clear);

    // A few of the field in front of the eye, or one alone where the winner stands.
    private static void AddRunners(SceneObject course, Vector3 eye, Vector3 towards)
    {
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        Vector3 ahead = Vector3.Normalize((towards - eye) with { Y = 0f });
        float heading = float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z));
        for (int i = 0; i < 3 && eye.Y < 4f; i++)
        {
            var place = (eye with { Y = 0f }) + (ahead * (9f + (i * 4f))) + (new Vector3(ahead.Z, 0f, -ahead.X) * ((i * 2.2f) - 2.4f));
            Meadow.Horse(model, model.Looks[i * 4].Name, place, heading, "RaceFastRun", "saddle", "head", "jockey").SetParent(course, keepWorld: false);
        }
    }
}
