using System.Globalization;
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// Single rules and movements, to try them out. Others have scenes of their own: clips ("walk"), a quick race ("race"),
/// horses in pictures ("portraits"), farm work ("job/..."), and horses that play by themselves ("farm").
/// </summary>
public static class Trials
{
    /// <summary>A level bar that rises from level 1 with 50 points to the level and points of the state, such as "4,90".</summary>
    [SceneSource("trial/level")]
    public static IEnumerable<SceneObject> Level()
    {
        ShownTables.Read();
        var level = new UIHorseLevelExp { m_levelText = Ui.bold("Level", RectTransform.At(Anchor.Left, -30f, 0f, 76f, 76f), "", 40f) };
        UIGauge exp = Ui.valueGauge("Exp", new RectTransform { SizeDelta = new(640f, 52f) }, Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        level.m_exp = [exp];
        level.levelTextObject!.SetParent(exp.Owner, keepWorld: false);
        exp.Owner.Add(level);
        exp.Owner.Add(new RiseLevel());
        yield return Ui.canvas("MainCanvas", 0, Ui.box("Ground", RectTransform.Fill(), Theme.Sky, exp.Owner));
    }

    /// <summary>How the chances of a foal move with each thing that is used for it: its grade above, the ground it likes below.</summary>
    [SceneSource("trial/growth")]
    public static IEnumerable<SceneObject> Growth()
    {
        var grade = new LocalGrowthProbabilityItem(eGrowth.Grade);
        foreach (var (i, weight) in new[] { 60f, 25f, 10f, 5f, 0f }.Index())
            grade.addData(i + 1, eBuff.GradeUp, weight);
        var track = new LocalGrowthProbabilityItem(eGrowth.Track);
        foreach (var (i, weight) in new[] { 40f, 35f, 25f }.Index())
            track.addData(i, eBuff.GrassTrackUp + i, weight);

        yield return Ui.canvas("MainCanvas", 0, Ui.box("Ground", RectTransform.Fill(), Theme.Sky,
            Chances("Grade", 60f, grade, static item => item.useGradeOrQuality(2.5f)),
            Chances("Ground", 390f, track, static item => item.useTrack(eBuff.SandTrackUp, 10f))));
    }

    /// <summary>A horse walks to the places of the state one after the other, in metres to the right and ahead, such as "4,2 -3,6".</summary>
    [SceneSource("trial/way")]
    public static IEnumerable<SceneObject> Way()
    {
        yield return Meadow.Eye(new Vector3(0f, 9f, -15f), new Vector3(0f, 0f, 2f), 48f);
        foreach (SceneObject each in Meadow.Surroundings())
            yield return each;
        string[] words = LookOptions.Current.State.Length > 0 ? LookOptions.Current.State.Split(' ') : ["5,1", "0,7", "-5,1"];
        Vector3[] places = [.. words.Select(static word => Numbers(word) is [var x, var z] ? new Vector3(x, 0f, z) : Vector3.Zero)];
        foreach (Vector3 place in places)
            yield return SceneryPiece.place("flag-red", place.X, place.Z);
        SceneObject horse = Meadow.Horse(ResourceStore.Load<ModelFile>("models/horse")!, "coat/bay", Vector3.Zero, 0f, "SlowWalk");
        horse.Add(new WalkWay(places));
        yield return horse;
    }

    private static float[] Numbers(string text) =>
        [.. text.Split(',').Select(static number => float.TryParse(number, CultureInfo.InvariantCulture, out float value) ? value : 0f)];

    /// <summary>A column for each use, with a part for each outcome that is as high as its chance.</summary>
    private static SceneObject Chances(string name, float top, LocalGrowthProbabilityItem item, Action<LocalGrowthProbabilityItem> use)
    {
        const int Uses = 40;
        const float Wide = 26f, High = 2.6f;
        Color[] colours = [Theme.Off, Theme.Go, Theme.Calm, Theme.Magic, Theme.Warm];
        var parts = new List<SceneObject>();
        for (int i = 0; i < Uses; i++)
        {
            float above = 0f;
            for (int outcome = 0; outcome < item.dataCount; outcome++)
            {
                float chance = item.getProbability(outcome) * High;
                if (chance > 0f)
                    parts.Add(Ui.box($"{i} {outcome}", RectTransform.At(Anchor.TopLeft, i * Wide, -above, Wide - 3f, chance), new BoxStyle { Top = colours[outcome] }).Owner);
                above += chance;
            }

            use(item);
        }

        return Ui.group(name, RectTransform.TopBar(280f, 110f, 110f, top), parts);
    }

    private sealed class RiseLevel : Component
    {
        protected override void OnStart()
        {
            UIHorseLevelExp bar = GetComponent<UIHorseLevelExp>()!;
            bar.set(new LevelExp(1, 50), isImmediately: true);
            float[] target = Numbers(LookOptions.Current.State);
            bar.set(target is [var level, var exp] ? new LevelExp((int)level, (long)exp) : new LevelExp(4, 90), isImmediately: false);
        }
    }

    /// <summary>Turns towards a place while it walks there.</summary>
    private sealed class WalkWay(Vector3[] places) : Component
    {
        private const float Speed = 1.4f;
        private const float Turn = 3f;
        private const float Near = 0.5f;

        private int m_next;

        protected override void OnUpdate()
        {
            if (m_next >= places.Length)
                return;

            Vector3 way = places[m_next] - Transform.Position;
            if (way.Length() <= Near)
            {
                if (++m_next == places.Length)
                    GetComponent<ModelAnimator>()!.Play("Idle");
                return;
            }

            Vector3 heading = Vector3.Normalize(Vector3.Lerp(Transform.Forward, Vector3.Normalize(way), Math.Clamp(Time.Delta * Turn, 0f, 1f)));
            Transform.Position += heading * Speed * Time.Delta;
            Transform.LookAt(Transform.Position + heading);
        }
    }
}
