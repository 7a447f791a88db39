using System.Numerics;
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>Sets a place that is only known once the farm stands. A walk forgets its target, so each one is set anew.</summary>
public sealed class FixedTarget(Func<Vector3> place) : ActionTask
{
    public SharedValue<Vector3> target { get; init; } = new();

    protected override BehaviourStatus OnTick()
    {
        target.Value = place();
        return BehaviourStatus.Success;
    }
}
