/*
 * Builds a line-up of twelve galloping horses with jockeys and a camera, all children of one
 * moving object, so the view keeps pace while the scenery slides past. Everything is placed
 * relative to that parent, and only the parent is moved each frame.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>Twelve jockeys at full gallop, seen from the rail.</summary>
public static class Field
{
    [SceneSource("field")]
    public static IEnumerable<SceneObject> build()
    {
        var runners = new SceneObject("Runners") { Components = [new Runs()] };
        var eye = Meadow.Eye(new Vector3(4.5f, 2f, 12.5f), new Vector3(-0.6f, 1.7f, 0f), 36f);
        eye.SetParent(runners, keepWorld: false);
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        string[] coats = [.. Names(model, "coat/")], silks = [.. Names(model, "silks/")];
        for (int i = 0; i < 12; i++)
        {
            // Since 5 and 12 share no factor, i * 5 % 12 gives each runner its own column. The six
            // rows are used twice: runners 0 and 6 share one but stand six columns, 8.1 units,
            // apart.
            var place = new Vector3(((i * 5 % 12) - 5.2f) * 1.35f, 0f, (i % 6 * 1.35f) - 2.2f);
            var horse = Meadow.Horse(model, coats[i * 5 % coats.Length], place, 90f, "RaceFastRun", "head", "saddle", "jockey");
            var look = horse.GetComponent<ModelRenderer>()!;
            look.Wear(silks[i % silks.Length]);
            look.SetPaint("Number", new Vector4(0.1f, 0.1f, 0.14f, i + 1));
            // Spreads the starting phases so that the horses do not gallop in step.
            horse.GetComponent<ModelAnimator>()!.Pose.Current!.Phase = i * 0.37f % 1f;
            horse.SetParent(runners, keepWorld: false);
        }
        runners.Transform.LocalPosition = new Vector3(205f, 0f, -106f);
        yield return runners;
        foreach (var each in Meadow.Surroundings(42f, 150f).Where(static each => each.Name != "Ground"))
            yield return each;
        yield return Courses.Scenery(1);
    }

    private static IEnumerable<string> Names(ModelFile model, string kind) =>
        model.Looks.Select(static look => look.Name).Where(name => name.StartsWith(kind, StringComparison.Ordinal));

    private sealed class Runs : Component
    {
        protected override void OnUpdate() => Transform.LocalPosition += new Vector3(15f * Time.Delta, 0f, 0f);
    }
}
