using Engine.Canvas;
using Engine.Diagnostics;
using Engine.Routines;
using Engine.Scenes;
using Engine.Timing;

namespace Engine.Objects;

/// <summary>
/// Everything that exists, and the one place where a frame happens. It knows no window: a host calls <see cref="Step"/>
/// with the time that passed, and draws what it finds afterwards.
/// </summary>
public sealed class World : IDisposable
{
    private static World? s_current;

    private readonly List<(SceneObject Object, double At)> _toDestroy = [];
    private readonly Queue<Action> _nextFrame = new();
    private readonly Dictionary<Type, object> _services = [];

    public World()
    {
        Routines = new RoutineRunner(this);
        Scenes = new SceneManager(this);
        Canvases = new CanvasSystem(this);
        s_current = this;
    }

    /// <summary>The world of the running host; the newest one wins.</summary>
    public static World Current => s_current ??= new World();

    public FrameTime Time { get; } = new();
    public SceneManager Scenes { get; }
    public CanvasSystem Canvases { get; }

    /// <summary>Top-level objects, in order.</summary>
    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>Objects in the world, switched off or not. A test that comes and goes compares it.</summary>
    public int ObjectCount { get; private set; }

    public int RoutineCount => Routines.Count;

    /// <summary>Before the first hook of a frame: input is read here.</summary>
    public event Action? FrameBegan;

    /// <summary>After each fixed step: triggers and other contacts.</summary>
    public event Action? FixedStepped;

    /// <summary>After all frame hooks and routines, before end-of-frame waits go on: layouts settle here.</summary>
    public event Action? FrameSettling;

    /// <summary>After everything else: what was destroyed in this frame is gone.</summary>
    public event Action? FrameEnded;

    /// <summary>The player closed the window, or <see cref="Quit"/> was called; saving happens in the hooks before it.</summary>
    public bool HasQuit { get; private set; }

    internal List<SceneObject> RootList { get; } = [];
    internal FrameHooks Hooks { get; } = new();
    internal RoutineRunner Routines { get; }

    /// <summary>
    /// Puts a built tree into the world, which wakes it. Without a scene it belongs to the active one and leaves with it.
    /// </summary>
    public SceneObject Add(SceneObject root, LoadedScene? scene = null)
    {
        if (root.Parent is not null)
            throw new InvalidOperationException($"'{root.Path}' is part of a tree; add its top instead.");
        if (root.World is not null)
            return root;
        root.RootScene = scene ?? Scenes.Active;
        RootList.Add(root);
        root.EnterWorld(this);
        root.RefreshTree();
        return root;
    }

    /// <summary>Takes a top-level object out of its scene, so that it outlives scene changes.</summary>
    public static void KeepOnSceneChange(SceneObject root)
    {
        if (root.Parent is not null)
            root.SetParent(null);
        root.RootScene = null;
    }

    /// <summary>The one <typeparamref name="T"/> of this world, made when first asked for: contacts, paths, pointers.</summary>
    public T Service<T>(Func<World, T> create) where T : class
    {
        if (!_services.TryGetValue(typeof(T), out object? service))
            _services[typeof(T)] = service = create(this);
        return (T)service;
    }

    /// <summary>Runs an action at the start of the next frame; answers of outside services come this way.</summary>
    public void NextFrame(Action action) => _nextFrame.Enqueue(action);

    /// <summary>First active object of that name anywhere.</summary>
    public SceneObject? Find(string name) => ActiveObjects().FirstOrDefault(each => each.Name == name);

    public SceneObject? FindByTag(string tag) => ActiveObjects().FirstOrDefault(each => each.Tag == tag);

    public T? FindComponent<T>(bool includeInactive = false) where T : class => FindComponents<T>(includeInactive).FirstOrDefault();

    public IEnumerable<T> FindComponents<T>(bool includeInactive = false) where T : class =>
        RootList.ToArray().SelectMany(root => root.GetComponentsInChildren<T>(includeInactive));

    private IEnumerable<SceneObject> ActiveObjects() => RootList.ToArray().SelectMany(static root => root.Tree(false));

    /// <summary>One frame.</summary>
    public void Step(float realSeconds)
    {
        Time.BeginFrame(realSeconds);
        for (int due = _nextFrame.Count; due > 0; due--)
            Guard(this, _nextFrame.Dequeue());
        Scenes.Advance();
        Raise(FrameBegan);

        Hooks.StartNewOnes();
        while (Time.TakeFixedStep())
        {
            Hooks.FixedUpdate();
            Routines.Advance(RoutinePhase.FixedStep);
            Raise(FixedStepped);
        }
        Hooks.StartNewOnes();
        Hooks.Update();
        Routines.Advance(RoutinePhase.Frame);
        Hooks.LateUpdate();
        Raise(FrameSettling);
        Routines.Advance(RoutinePhase.EndOfFrame);
        DestroyDue();
        Raise(FrameEnded);
    }

    /// <summary>Tells every component that the window was minimised or came back.</summary>
    public void Pause(bool paused) => TellAll(component => component.OnApplicationPause(paused));

    /// <summary>Another program has the keyboard.</summary>
    public bool IsAway { get; private set; }

    /// <summary>Tells every component that the player turned to another program.</summary>
    public void Leave()
    {
        IsAway = true;
        TellAll(static component => component.OnApplicationLeft());
    }

    /// <summary>The player is back from the other program.</summary>
    public void Return() => IsAway = false;

    /// <summary>Asked when the player closes the window. True keeps it open, because there is something he must know first.</summary>
    public Func<bool>? ClosingAsked { get; set; }

    /// <summary>The player wants to close the window.</summary>
    public void Close()
    {
        bool isHeld = false;
        // A question that breaks is no reason to stay open.
        Guard(this, () => isHeld = ClosingAsked?.Invoke() ?? false);
        if (!isHeld)
            Quit();
    }

    /// <summary>Tells every component once; the host ends after this frame.</summary>
    public void Quit()
    {
        if (HasQuit)
            return;
        HasQuit = true;
        TellAll(static component => component.OnApplicationQuit());
    }

    /// <summary>Ends everything that lives in this world.</summary>
    public void Dispose()
    {
        foreach (var root in RootList.ToArray())
            root.DestroyNow();
        Routines.StopAll();
        if (ReferenceEquals(s_current, this))
            s_current = null;
    }

    internal void CountObjects(int by) => ObjectCount += by;

    internal void DestroyLater(SceneObject target, float afterSeconds = 0f) => _toDestroy.Add((target, Time.Elapsed + afterSeconds));

    internal void DestroyDue()
    {
        // By index: an OnDestroyed may send further objects after it, and those go in the same frame.
        for (int i = 0; i < _toDestroy.Count; i++)
        {
            if (_toDestroy[i].At <= Time.Elapsed)
                _toDestroy[i].Object.DestroyNow();
        }
        _toDestroy.RemoveAll(static due => due.Object.IsDestroyed);
    }

    private void TellAll(Action<Component> hook)
    {
        foreach (var component in FindComponents<Component>().ToArray())
            Guard(component, hook);
    }

    private void Raise(Action? handlers)
    {
        if (handlers is null)
            return;
        foreach (var handler in handlers.GetInvocationList())
            Guard(this, (Action)handler);
    }

    /// <summary>Runs a hook; its error is reported and ends with it, not with the frame.</summary>
    internal static void Guard<T>(T target, Action<T> hook) where T : notnull
    {
        try
        {
            hook(target);
        }
        catch (Exception error)
        {
            Log.Error(target.ToString() ?? "", error);
        }
    }

    internal static void Guard(object source, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(source.ToString() ?? "", error);
        }
    }
}
