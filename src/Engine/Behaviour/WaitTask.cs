using Engine.Maths;

namespace Engine.Behaviour;

/// <summary>Succeeds after some seconds of game time; with a longest time, after a random one in between.</summary>
public sealed class WaitTask : ActionTask
{
    private double _end;

    public SharedValue<float> Seconds { get; init; } = new(1f);

    /// <summary>0: exactly <see cref="Seconds"/>.</summary>
    public float AtMost { get; init; }

    /// <summary>Ends the wait in the next tick.</summary>
    public void Finish() => _end = double.NegativeInfinity;

    protected internal override void OnStart() =>
        _end = Tree.Time.Elapsed + (AtMost > Seconds.Value ? RandomSource.Current.Range(Seconds.Value, AtMost) : Seconds.Value);

    protected internal override BehaviourStatus OnTick() => Tree.Time.Elapsed >= _end ? BehaviourStatus.Success : BehaviourStatus.Running;
}
