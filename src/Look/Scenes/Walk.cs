using System.Globalization;
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// A mare and her foal walking, in eight moments. The state names another move, and how far they are turned out of the side view:
/// "RaceRun 90" is seen from in front, "RaceRun -50" slantwise from behind.
/// </summary>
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
        string[] words = LookOptions.Current.State.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string clip = words.FirstOrDefault(static word => char.IsLetter(word[0])) ?? "SlowWalk";
        float heading = 90f + words.Where(static word => !char.IsLetter(word[0])).Sum(static word => float.Parse(word, CultureInfo.InvariantCulture));
        for (int i = 0; i < 8; i++)
        {
            var place = new Vector3(((i % 4) - 1.5f) * 4.9f, 0f, i < 4 ? 5.5f : -4.5f);
            var mare = Meadow.Horse(model, "coat/bay", place, heading, clip);
            var foal = Meadow.Horse(model, "coat/chestnut", place + new Vector3(2.25f, 0f, -0.5f), heading, clip);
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
