/*
 * Lines up horses in the first twelve looks whose names begin with "coat/", in three rows of four
 * before one camera.
 */
using System.Numerics;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>Twelve coats on the meadow.</summary>
public static class Coats
{
    [SceneSource("coats")]
    public static IEnumerable<SceneObject> build()
    {
        yield return Meadow.Eye(new Vector3(0.1f, 4.9f, -15f), new Vector3(0.1f, 1.6f, 0f), 33f);
        foreach (var each in Meadow.Surroundings())
            yield return each;
        yield return Meadow.Landscape();
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        string[] coats = [.. model.Looks.Select(static look => look.Name).Where(static name => name.StartsWith("coat/", StringComparison.Ordinal)).Take(12)];
        // Columns stand at x -4.8 to 4.8 and rows at z -3.6, 0 and 3.6. The remainder varies the
        // heading between 78 and 102 degrees: i = 1 gives 90.
        for (int i = 0; i < coats.Length; i++)
            yield return Meadow.Horse(model, coats[i], new Vector3(((i % 4) - 1.5f) * 3.2f, 0f, ((i / 4) - 1) * 3.6f), 78f + (i * 37 % 25));
    }
}
