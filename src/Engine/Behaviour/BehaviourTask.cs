using Engine.Objects;

namespace Engine.Behaviour;

/// <summary>One node of a behaviour tree. Order of the hooks: wake once with the tree, then start, tick until it answers, end.</summary>
public abstract class BehaviourTask
{
    public string Name { get; set; } = "";

    public BehaviourTree Tree { get; private set; } = null!;

    public SceneObject Owner => Tree.Owner;

    public BehaviourStatus Status { get; private set; }

    protected internal virtual void OnWake() { }
    protected internal virtual void OnStart() { }

    /// <summary>Success or failure ends the task; running has it ticked again in the next frame.</summary>
    protected internal abstract BehaviourStatus OnTick();

    /// <summary>Also comes when the task was broken off.</summary>
    protected internal virtual void OnEnd() { }

    /// <summary>The whole tree came to its end.</summary>
    protected internal virtual void OnTreeComplete() { }

    internal virtual IEnumerable<BehaviourTask> Nodes => [this];

    internal void Attach(BehaviourTree tree) => Tree = tree;

    internal BehaviourStatus Run()
    {
        if (Status != BehaviourStatus.Running)
        {
            Status = BehaviourStatus.Running;
            OnStart();
        }
        var answer = OnTick();
        if (answer != BehaviourStatus.Running)
        {
            OnEnd();
            Status = answer;
        }
        return answer;
    }

    /// <summary>Ends it, and what runs below it, without an answer.</summary>
    internal virtual void Abort()
    {
        if (Status == BehaviourStatus.Running)
            OnEnd();
        Status = BehaviourStatus.Inactive;
    }
}

/// <summary>Does something. The usual base of a game's own tasks.</summary>
public abstract class ActionTask : BehaviourTask;
