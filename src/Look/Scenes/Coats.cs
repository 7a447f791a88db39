using System.Numerics;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

public static class Coats
{
    [SceneSource("coats")]
    public static IEnumerable<SceneObject> build()
    {
        yield return Meadow.Eye(new Vector3(0f, 6.2f, -13f), new Vector3(0f, 0.9f, 0f), 34f);
        yield return Meadow.Sun();
        yield return Meadow.Ground();
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        string[] coats = [.. model.Looks.Select(static look => look.Name).Where(static name => name.StartsWith("coat", StringComparison.Ordinal)).Take(12)];
        for (int i = 0; i < coats.Length; i++)
            yield return Meadow.Horse(model, coats[i], new Vector3(((i % 4) - 1.5f) * 3.1f, 0f, ((i / 4) - 1) * 3.2f), 90f);
    }
}
