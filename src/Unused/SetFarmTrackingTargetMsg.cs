/*
 * Hands the farm world the object to follow; without a farm world the message does nothing.
 */
using Fernhoof.Farm;

namespace Fernhoof.Unused;

/// <summary>The farm camera follows an object.</summary>
public class SetFarmTrackingTargetMsg(SceneObject target) : Msg
{
    public SceneObject m_goTrackingTarget = target;

    public override void action() => WorldScene.instance<IFarmWorld>()?.setTrackingTarget(m_goTrackingTarget);
}
