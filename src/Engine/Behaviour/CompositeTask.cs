namespace Engine.Behaviour;

/// <summary>Runs children one at a time; the derived class says which one, and when it has had enough.</summary>
public abstract class CompositeTask : BehaviourTask
{
    public IReadOnlyList<BehaviourTask> Children { get; init; } = [];

    internal sealed override IEnumerable<BehaviourTask> Nodes => Children.SelectMany(static child => child.Nodes).Prepend(this);

    /// <summary>Index of the child to run now; asked only while <see cref="CanRun"/>.</summary>
    protected abstract int CurrentChild { get; }

    protected abstract bool CanRun { get; }

    protected abstract void OnChildDone(BehaviourStatus status);

    /// <summary>What the composite answers once no further child may run.</summary>
    protected abstract BehaviourStatus Result { get; }

    protected internal sealed override BehaviourStatus OnTick()
    {
        // At most one round of children a frame, or a loop of instant tasks would never return.
        for (int left = Children.Count; left > 0 && CanRun; left--)
        {
            var status = Children[CurrentChild].Run();
            if (status == BehaviourStatus.Running)
                return BehaviourStatus.Running;
            OnChildDone(status);
        }
        return CanRun ? BehaviourStatus.Running : Result;
    }

    internal sealed override void Abort()
    {
        foreach (var child in Children)
            child.Abort();
        base.Abort();
    }
}

/// <summary>Children in order until one fails.</summary>
public sealed class Sequence : CompositeTask
{
    private int _index;
    private BehaviourStatus _last;

    protected override int CurrentChild => _index;
    protected override bool CanRun => _index < Children.Count && _last != BehaviourStatus.Failure;
    protected override BehaviourStatus Result => _last == BehaviourStatus.Failure ? BehaviourStatus.Failure : BehaviourStatus.Success;

    protected internal override void OnStart() => (_index, _last) = (0, BehaviourStatus.Inactive);

    protected override void OnChildDone(BehaviourStatus status)
    {
        _last = status;
        _index++;
    }
}
