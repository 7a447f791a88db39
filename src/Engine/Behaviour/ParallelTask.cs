/*
 * Ticks its children in order within one frame and tells by their Status which have already
 * succeeded, so those rest until the next start; with no children it succeeds at once.
 */
namespace Engine.Behaviour;

/// <summary>All children at once; ends when all have ended, and fails as soon as one fails.</summary>
public sealed class ParallelTask : BehaviourTask
{
    public IReadOnlyList<BehaviourTask> Children { get; init; } = [];

    internal override IEnumerable<BehaviourTask> Nodes => Children.SelectMany(static child => child.Nodes).Prepend(this);

    protected internal override void OnStart()
    {
        // A child left at Success by the last run would be skipped in OnTick, so each is set back
        // to Inactive first.
        foreach (var child in Children)
            child.Abort();
    }

    protected internal override BehaviourStatus OnTick()
    {
        bool running = false;
        foreach (var child in Children)
        {
            if (child.Status is BehaviourStatus.Success)
                continue;
            switch (child.Run())
            {
                case BehaviourStatus.Failure:
                    // Children further down aren't ticked in this frame; Run then calls OnEnd,
                    // which breaks off those still running.
                    return BehaviourStatus.Failure;
                case BehaviourStatus.Running:
                    running = true;
                    break;
                default:
                    break;
            }
        }
        return running ? BehaviourStatus.Running : BehaviourStatus.Success;
    }

    protected internal override void OnEnd()
    {
        foreach (var child in Children.Where(static child => child.Status == BehaviourStatus.Running))
            child.Abort();
    }

    internal override void Abort()
    {
        base.Abort();
        foreach (var child in Children)
            child.Abort();
    }
}
