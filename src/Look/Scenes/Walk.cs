using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>A mare and her foal walking, from the side, in eight moments. The state names another move, such as "RaceRun".</summary>
public static class Walk
{
    [SceneSource("walk")]
    public static IEnumerable<SceneObject> build()
    {
        yield return Meadow.Eye(new Vector3(1.2f, 7f, -31f), new Vector3(1.2f, 1.7f, 0f), 23.5f);
        foreach (var each in Meadow.Surroundings())
            yield return each;
        yield return Meadow.Landscape();
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        string clip = LookOptions.Current.State.Length > 0 ? LookOptions.Current.State : "SlowWalk";
        for (int i = 0; i < 8; i++)
        {
            var place = new Vector3(((i % 4) - 1.5f) * 4.9f, 0f, i < 4 ? 5.5f : -4.5f);
            var mare = Meadow.Horse(model, "coat/bay", place, 90f, clip);
            var foal = Meadow.Horse(model, "coat/chestnut", place + new Vector3(2.25f, 0f, -0.5f), 90f, clip);
            foal.GetComponent<ModelAnimator>()!.Pose.Shape = model.FindShape("foal")!;
            foreach (var horse in (SceneObject[])[mare, foal])
            {
                var animator = horse.GetComponent<ModelAnimator>()!;
                animator.Speed = 0f;
                animator.Pose.Current!.Phase = i / 8f;
                yield return horse;
            }
        }
    }
}
