/*
 * Sets three horses side by side in the meadow and makes each collapse by timer. A Falls component
 * holds the horse's RagDoll and turns it limp with a sideways push.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>Horses that go limp one after the other.</summary>
public static class Limp
{
    [SceneSource("limp")]
    public static IEnumerable<SceneObject> build()
    {
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        yield return Meadow.Eye(new Vector3(0f, 2.4f, -8.5f), new Vector3(0f, 0.8f, 0f), 40f);
        foreach (SceneObject each in Meadow.Surroundings(42f, 150f))
            yield return each;
        for (int i = 0; i < 3; i++)
        {
            // The horses stand at x -3.4, 0 and 3.4 and face 60, 110 and 160 degrees; the middle
            // one falls out of a run, the others from standing.
            SceneObject horse = Meadow.Horse(model, "coat/bay", new Vector3((i - 1) * 3.4f, 0f, 0f), 60f + (i * 50f), i == 1 ? "Run" : "Idle");
            RagDoll body = horse.Add(new RagDoll());
            // Delays of 0.5, 0.9 and 1.3 seconds.
            horse.Add(new Falls { m_body = body, m_after = 0.5f + (i * 0.4f) });
            yield return horse;
        }
    }

    private sealed class Falls : Component
    {
        public RagDoll m_body = null!;
        public float m_after;

        protected override void OnStart() => After(m_after, () => m_body.SetLimp(true, new Vector3(1.6f, 0f, 0.6f)));
    }
}
