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
        yield return Meadow.Eye(new Vector3(-0.3f, 6f, -34f), new Vector3(-0.3f, 1.55f, 0f), 18f);
        foreach (var each in Meadow.Surroundings())
            yield return each;
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        string clip = LookOptions.Current.State.Length > 0 ? LookOptions.Current.State : "SlowWalk";
        for (int i = 0; i < 8; i++)
        {
            var place = new Vector3(((i % 4) - 1.5f) * 4.4f, 0f, i < 4 ? 4.5f : -4.5f);
            var mare = Meadow.Horse(model, "coat/bay", place, 90f, clip);
            var foal = Meadow.Horse(model, "coat/chestnut", place + new Vector3(-0.5f, 0f, -1.7f), 90f, clip);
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
