using System.Collections;
using Engine.Routines;
using Engine.Timing;

namespace Engine.Objects;

/// <summary>
/// One behaviour that a <see cref="SceneObject"/> wears. Hooks run in this order: OnWake (once, when the object is first
/// active in the world), OnEnabled, OnStart (once, before the first frame), then the frame hooks, OnDisabled, OnDestroyed.
/// An error in a hook is reported and the frame goes on.
/// </summary>
public abstract class Component
{
    private bool _enabled = true;

    /// <summary>The object that wears this; not set until it was added.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    public Transform Transform => Owner.Transform;

    /// <summary>The world that this lives in; an object that is still being built has none yet.</summary>
    public World World => Owner.World ?? World.Current;

    public FrameTime Time => World.Time;

    /// <summary>The component's own switch. Routines go on while only this is off.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            RefreshRunning();
        }
    }

    public bool IsActiveAndEnabled => _enabled && Owner is { ActiveInHierarchy: true, World: not null };

    internal bool IsWoken { get; private set; }
    internal bool IsStarted { get; private set; }
    internal bool IsRunning { get; private set; }
    internal bool IsDestroyed { get; private set; }
    internal List<Routine>? Routines { get; set; }

    protected internal virtual void OnWake() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void OnStart() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnFixedUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    /// <summary>The window was minimised (true) or is back (false).</summary>
    protected internal virtual void OnApplicationPause(bool paused) { }

    /// <summary>The player turned to another program; the game goes on.</summary>
    protected internal virtual void OnApplicationLeft() { }
    protected internal virtual void OnApplicationQuit() { }

    /// <summary>A tree may list a component where it means the component's object.</summary>
    public static implicit operator SceneObject(Component component) => component.Owner;

    public T? GetComponent<T>() where T : class => Owner.GetComponent<T>();

    /// <summary>
    /// Runs a routine on this component. The part up to the first wait runs inside this call. It ends with the component,
    /// or when its object is switched off; on an object that is not active nothing is started.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => World.Routines.Start(this, steps);

    /// <summary>Also legal from inside the routine itself, and for one that has ended.</summary>
    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines()
    {
        if (Routines is not { Count: > 0 } routines)
            return;
        foreach (var routine in routines.ToArray())
            routine.Stop();
    }

    /// <summary>Calls an operation once after some seconds of game time; ends with the component.</summary>
    public Routine After(float seconds, Action action) => StartRoutine(CallAfter(seconds, action));

    private static IEnumerator CallAfter(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    public override string ToString() => Owner is null ? GetType().Name : $"{GetType().Name} on '{Owner.Path}'";

    internal void Wake()
    {
        if (IsWoken || IsDestroyed)
            return;
        IsWoken = true;
        World.Guard(this, static c => c.OnWake());
    }

    internal void Start()
    {
        if (IsStarted || IsDestroyed)
            return;
        IsStarted = true;
        World.Guard(this, static c => c.OnStart());
    }

    /// <summary>Brings the frame hooks in line with the switches of this component and its object.</summary>
    internal void RefreshRunning()
    {
        bool run = IsWoken && !IsDestroyed && IsActiveAndEnabled;
        if (run == IsRunning)
            return;
        IsRunning = run;
        if (run)
        {
            World.Hooks.Add(this);
            World.Guard(this, static c => c.OnEnabled());
        }
        else
        {
            World.Hooks.Remove(this);
            World.Guard(this, static c => c.OnDisabled());
        }
    }

    internal void Destroy()
    {
        if (IsDestroyed)
            return;
        StopAllRoutines();
        if (IsRunning)
        {
            IsRunning = false;
            World.Hooks.Remove(this);
            World.Guard(this, static c => c.OnDisabled());
        }
        IsDestroyed = true;
        // What never woke holds nothing that OnDestroyed would have to give back.
        if (IsWoken)
            World.Guard(this, static c => c.OnDestroyed());
    }
}
