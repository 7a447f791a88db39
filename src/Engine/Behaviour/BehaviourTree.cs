using Engine.Objects;

namespace Engine.Behaviour;

/// <summary>Runs a tree of tasks on its object, one tick a frame, and begins again when it is through.</summary>
public sealed class BehaviourTree : Component
{
    private readonly Dictionary<string, object> _values = new(StringComparer.Ordinal);
    private BehaviourTask? _root;
    private bool _restart;

    /// <summary>Whether the tree starts over after its end.</summary>
    public bool Repeats { get; set; } = true;

    public bool HasEnded { get; private set; }

    public BehaviourTask? Root
    {
        get => _root;
        set
        {
            _root?.Abort();
            _root = value;
            HasEnded = false;
            foreach (var task in Tasks)
                task.Attach(this);
            if (IsWoken)
                WakeTasks();
        }
    }

    public IEnumerable<BehaviourTask> Tasks => _root?.Nodes ?? [];

    /// <summary>The shared value of that name, made on first use; tasks and others get the same one.</summary>
    public SharedValue<T> Variable<T>(string name, T initial = default!)
    {
        if (!_values.TryGetValue(name, out object? value))
            _values[name] = value = new SharedValue<T>(initial);
        return value as SharedValue<T> ?? throw new InvalidOperationException($"'{name}' of the tree on '{Owner.Path}' is no {typeof(T).Name}.");
    }

    public T? FindTask<T>() where T : BehaviourTask => Tasks.OfType<T>().FirstOrDefault();

    /// <summary>Breaks off what runs and chooses anew in the next tick; call it after writing a variable that decides.</summary>
    public void Restart() => _restart = true;

    protected internal override void OnWake() => WakeTasks();

    protected internal override void OnDisabled() => _root?.Abort();

    protected internal override void OnUpdate()
    {
        if (_root is null)
            return;
        if (_restart)
        {
            _restart = false;
            HasEnded = false;
            _root.Abort();
        }
        if (HasEnded || _root.Run() == BehaviourStatus.Running)
            return;
        HasEnded = !Repeats;
        foreach (var task in Tasks.ToArray())
            task.OnTreeComplete();
    }

    private void WakeTasks()
    {
        foreach (var task in Tasks.ToArray())
            World.Guard(task, static each => each.OnWake());
    }
}
