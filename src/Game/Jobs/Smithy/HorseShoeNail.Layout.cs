/*
 * Builds a nail whose root, with tag and collider, stays in the hole while the clips move the body
 * inside it. The nail's four motions are all defined here and played by name.
 */
using System.Numerics;
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

public partial class HorseShoeNail
{
    /// <summary>
    /// How far a new nail stands out along -z before it is driven in.
    /// </summary>
    private const float SticksOut = 0.8f;

    [Template("Model/HorseShoeNail")]
    internal static SceneObject build()
    {
        var model = new SceneObject("Model", new Transform { LocalEuler = new Vector3(0f, 180f, 0f) });
        var body = new SceneObject("Body") { Children = [model] };
        // Sets place and turn together, so nothing of an earlier motion is left over.
        void move(Vector3 place, Vector3 turn) => (body.Transform.LocalPosition, body.Transform.LocalEuler) = (place, turn);

        // PulledOut lifts the nail by about 0.23 at most, then lets it fall to -7.8 and hides the
        // body. Push goes from -0.8 to 0 along z; BackOut overshoots its end, so the nail sinks a
        // little too deep and comes back.
        var nail = new HorseShoeNail
        {
            m_model = model,
            m_animator = new StateAnimator
            {
                States =
                {
                    [nameof(eMotion.Idle)] = new Clip(0f).Track(_ => move(Vector3.Zero, Vector3.Zero)),

                    // Out with a jerk, then down in a bow.
                    [nameof(eMotion.PulledOut)] = new Clip(0.9f)
                        .Track(value => move(new Vector3(1.4f * value, (3.2f * value) - (11f * value * value), -1.5f * MathF.Min(value * 6f, 1f)), new Vector3(520f * value, 90f * value, 0f)), 0f, 1f, Ease.Linear)
                        .AtEnd(() => body.SetActive(false)),
                    [nameof(eMotion.PushIdle)] = new Clip(0f).Track(_ => move(new Vector3(0f, 0f, -SticksOut), new Vector3(14f, -16f, 0f))),
                    [nameof(eMotion.Push)] = new Clip(0.16f)
                        .Track(value => move(new Vector3(0f, 0f, -SticksOut * (1f - value)), new Vector3(14f, -16f, 0f) * (1f - value)), 0f, 1f, Ease.BackOut),
                },
            },
        };
        return new SceneObject("HorseShoeNail")
        {
            Tag = nameof(eTag.HorseShoeNail),
            Components = [nail, nail.m_animator, new BoxCollider { Size = new Vector3(0.36f, 0.36f, 2.4f) }],
            Children = [body],
        };
    }
}
