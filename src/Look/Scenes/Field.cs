using System.Numerics;
using Engine.Maths;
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
        var eye = Meadow.Eye(new Vector3(-3.4f, 1.75f, -9.2f), new Vector3(0.4f, 1.25f, 0f), 40f);
        eye.SetParent(runners, keepWorld: false);
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        string[] coats = [.. Names(model, "coat/")], silks = [.. Names(model, "silks/")];
        for (int i = 0; i < 12; i++)
        {
            var place = new Vector3(((i * 5 % 12) - 5.2f) * 1.35f, 0f, (i % 6 * 1.35f) - 2.2f);
            var horse = Meadow.Horse(model, coats[i * 5 % coats.Length], place, 90f, "RaceFastRun", "head", "saddle", "jockey");
            var look = horse.GetComponent<ModelRenderer>()!;
            look.Wear(silks[i % silks.Length]);
            look.SetPaint("Number", new Vector4(0.1f, 0.1f, 0.14f, i + 1));
            horse.GetComponent<ModelAnimator>()!.Pose.Current!.Phase = i * 0.37f % 1f;
            horse.SetParent(runners, keepWorld: false);
        }
        yield return runners;
        foreach (var each in Meadow.Surroundings())
            yield return each;
        yield return Rail(-4.2f);
        yield return Rail(8f);
    }

    private static IEnumerable<string> Names(ModelFile model, string kind) =>
        model.Looks.Select(static look => look.Name).Where(name => name.StartsWith(kind, StringComparison.Ordinal));

    private static SceneObject Rail(float z)
    {
        var shape = new ShapeBuilder();
        var white = Color.Hex(0xF6F4EE);
        for (int i = -40; i < 120; i++)
        {
            shape.AddBox(new Vector3((i * 2.5f) + 1.25f, 1.05f, 0f), new Vector3(2.5f, 0.1f, 0.1f), white);
            shape.AddBox(new Vector3(i * 2.5f, 0.5f, 0f), new Vector3(0.07f, 1f, 0.07f), white);
        }
        var rail = new SceneObject("Rail") { Components = [new ModelRenderer(shape.ToModel("rail"))] };
        rail.Transform.LocalPosition = new Vector3(0f, 0f, z);
        return rail;
    }

    private sealed class Runs : Component
    {
        protected override void OnUpdate() => Transform.LocalPosition += new Vector3(15f * Time.Delta, 0f, 0f);
    }
}
