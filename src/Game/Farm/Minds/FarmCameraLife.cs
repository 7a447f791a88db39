/*
 * Builds the behaviour tree of the farm camera, which is steered through two tree variables, Horse
 * and CameraStatus. On Photo the selector runs the sequence that goes to the horse; on Cancel it
 * runs ReturnCamera, which glides back to the pose noted on waking and then sets CameraStatus to
 * 0. Both reach the status by its name, so the spelling must stay the same in both places.
 */
using System.Numerics;
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>What the farm's camera does by itself: it goes to a horse for photos, and back.</summary>
public static class FarmCameraLife
{
    public static void plan(BehaviourTree tree)
    {
        var horse = tree.Variable<SceneObject?>("Horse");
        tree.Root = new CameraStatusSelector
        {
            cameraStatus = tree.Variable<int>("CameraStatus"),
            Children =
            [
                new Sequence { Children = [new MoveTowardsToHorse { target = horse }, new SetPositionCamera { target = horse }] },
                new ReturnCamera(),
            ],
        };
    }

    /// <summary>The first child films, the second one returns; without an order none runs.</summary>
    private sealed class CameraStatusSelector : StackSelector
    {
        public SharedValue<int> cameraStatus { get; init; } = new();

        protected override void choose()
        {
            // The pushed numbers are indexes into Children in plan, so the order there must not
            // change alone.
            if (cameraStatus.Value == (int)FarmHorse.HorseCameraStatus.Photo)
                m_childrenExecutionOrder.Push(0);
            else if (cameraStatus.Value == (int)FarmHorse.HorseCameraStatus.Cancel)
                m_childrenExecutionOrder.Push(1);
        }
    }

    /// <summary>Back to where the camera stood when the farm opened.</summary>
    private sealed class ReturnCamera : ActionTask
    {
        private Vector3 m_place;
        private Quaternion m_turn;

        /// <summary>
        /// This has to run before the camera is first moved, or it would return to the wrong pose.
        /// </summary>
        protected override void OnWake() => (m_place, m_turn) = (Owner.Transform.LocalPosition, Owner.Transform.LocalRotation);

        protected override BehaviourStatus OnTick()
        {
            // The share grows with the time passed, so the glide doesn't depend on the frame rate:
            // 0.1 seconds cover about 39% of the way that is left.
            float share = 1f - MathF.Exp(-5f * Tree.Time.Delta);
            var place = Owner.Transform;
            place.LocalPosition = Vector3.Lerp(place.LocalPosition, m_place, share);
            place.LocalRotation = Quaternion.Slerp(place.LocalRotation, m_turn, share);
            // Easing only comes ever closer, so the last 0.02 and the rest of the turn are closed
            // in one step.
            if (Vector3.Distance(place.LocalPosition, m_place) > 0.02f)
                return BehaviourStatus.Running;

            (place.LocalPosition, place.LocalRotation) = (m_place, m_turn);
            // While the status is Cancel the selector keeps choosing this task; the reset ends the
            // order.
            Tree.Variable<int>("CameraStatus").Value = 0;
            return BehaviourStatus.Success;
        }
    }
}
