/*
 * Builds a shoe whose root carries the pick collider and the animator, with a body for the model
 * and six nail holes beside it. The clips move only the body, so root and holes stay where they
 * are while the shoe drops.
 */
using System.Numerics;
using Engine.Physics;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class HorseShoe
{
    // Degrees from the toe; the holes in the model are in the same places.
    private static readonly float[] s_holes = [-108f, -76f, -44f, 44f, 76f, 108f];

    [Template("Model/HorseShoe")]
    internal static SceneObject build()
    {
        var model = new SceneObject("Model", new Transform { LocalEuler = new Vector3(0f, 180f, 0f) });
        var body = new SceneObject("Body") { Children = [model] };
        // In the Drop clip the height is 0.5v - 11v², with v running from 0 to 1: -2.5 half way
        // and -10.5 at the end. Along z the shoe comes 1.4 forward within the first third.
        var shoe = new HorseShoe
        {
            m_pickCollider = new BoxCollider { Size = new Vector3(4.2f, 4.2f, 0.6f) },
            m_modelParent = model,
            m_nailHoles = [.. s_holes.Select(static turn => new NailHole { gameObject = hole(turn) })],
            m_animator = new StateAnimator
            {
                States =
                {
                    [nameof(eMotion.Idle)] = new Clip(0f).Track(_ => body.Transform.ResetLocal()),
                    [nameof(eMotion.Drop)] = new Clip(0.9f)
                        .Track(value => body.Transform.LocalPosition = new Vector3(0.4f * value, (0.5f * value) - (11f * value * value), -1.4f * MathF.Min(value * 3f, 1f)), 0f, 1f, Ease.Linear)
                        .Track(value => body.Transform.LocalEuler = new Vector3(35f * value, 0f, -50f * value), 0f, 1f, Ease.Linear)
                        .At(0.75f, static () => GameSoundHelper.post(eSfxId.Job_Shoe_drop)),
                },
            },
        };
        return new SceneObject("HorseShoe")
        {
            Components = [shoe, shoe.m_pickCollider, shoe.m_animator],
            Children = [body, .. shoe.m_nailHoles.Select(static hole => hole.gameObject)],
        };
    }

    private static SceneObject hole(float turn)
    {
        // Angle 0 is the toe, at the bottom. For 44 degrees the hole lies at x = 1.18, y = -1.28;
        // for -44 it is mirrored to x = -1.18.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        return new SceneObject("Hole", new Transform { LocalPosition = new Vector3(1.7f * sin, -1.78f * cos, -0.12f) });
    }
}
