using Engine.Diagnostics;
using Engine.Objects;
using Engine.Resources;

namespace Engine.Scenes;

/// <summary>
/// Brings scenes into the world and takes them out, always between two frames. The objects of a scene that leaves are
/// fully destroyed before those of the next one wake.
/// </summary>
public sealed class SceneManager
{
    private readonly World _world;
    private readonly List<LoadedScene> _scenes = [];
    private readonly List<SceneLoad> _loads = [];

    internal SceneManager(World world) => _world = world;

    /// <summary>The scene that new top-level objects belong to: the last one loaded as single.</summary>
    public LoadedScene? Active { get; private set; }

    public IReadOnlyList<LoadedScene> Loaded => _scenes;

    public bool IsLoading => _loads.Count > 0;

    /// <summary>How long a frame may spend on building a scene in the background.</summary>
    public TimeSpan FrameBudget { get; set; } = TimeSpan.FromMilliseconds(8);

    public event Action<LoadedScene>? SceneLoaded;
    public event Action<LoadedScene>? SceneUnloaded;

    /// <summary>Loads at the start of the next frame, in one go.</summary>
    public SceneLoad Load(string name, SceneMode mode = SceneMode.Single) => Begin(name, mode, TimeSpan.MaxValue);

    /// <summary>Loads over several frames, so that a loading screen keeps moving.</summary>
    public SceneLoad LoadInBackground(string name, SceneMode mode = SceneMode.Single) => Begin(name, mode, FrameBudget);

    public bool Exists(string name) => Templates.FindScene(name) is not null;

    private SceneLoad Begin(string name, SceneMode mode, TimeSpan budget)
    {
        var source = Templates.FindScene(name) ?? throw new ArgumentException($"There is no scene named '{name}'.", nameof(name));
        var load = new SceneLoad(name, mode, source(), budget);
        _loads.Add(load);
        return load;
    }

    internal void Advance()
    {
        // In the order asked for: an additive scene waits for the single one before it.
        while (_loads.Count > 0)
        {
            var load = _loads[0];
            bool built;
            try
            {
                built = load.Build();
            }
            catch (Exception error)
            {
                Log.Error(load.ToString(), error);
                _loads.RemoveAt(0);
                load.Finish();
                continue;
            }
            if (!built || !load.AllowActivation)
                return;
            _loads.RemoveAt(0);
            Activate(load);
        }
    }

    private void Activate(SceneLoad load)
    {
        if (load.Mode == SceneMode.Single)
        {
            foreach (var old in _scenes.ToArray())
                Remove(old);
        }
        var scene = new LoadedScene(load.Name) { IsLoaded = true };
        _scenes.Add(scene);
        if (load.Mode == SceneMode.Single || Active is null)
            Active = scene;
        foreach (var root in load.Roots)
            _world.Add(root, scene);
        World.Guard(this, () => SceneLoaded?.Invoke(scene));
        load.Finish();
    }

    private void Remove(LoadedScene scene)
    {
        foreach (var root in _world.RootList.Where(root => ReferenceEquals(root.RootScene, scene)).ToArray())
            root.DestroyNow();
        _scenes.Remove(scene);
        scene.IsLoaded = false;
        if (ReferenceEquals(Active, scene))
            Active = null;
        World.Guard(this, () => SceneUnloaded?.Invoke(scene));
    }
}
