namespace MurvexHelper;

/// <summary>
/// Objects, pictures and other assets by path. Whatever is missing gives null and one line in the log; callers go on
/// without it.
/// </summary>
public class ResourceHelper : MonoSingleton<ResourceHelper>
{
    private readonly Dictionary<string, object> m_resourcePools = [];

    /// <summary>An asset; loaded once and kept. A path stands for one asset: null when that is no T.</summary>
    public T? load<T>(string resPath)
        where T : class => load<T>(resPath, out _);

    /// <param name="resPath">Path of the asset.</param>
    /// <param name="exist">It had been loaded before.</param>
    public T? load<T>(string resPath, out bool exist)
        where T : class
    {
        exist = m_resourcePools.TryGetValue(resPath, out object? held);
        if (exist)
            return held as T;

        T? asset = ResourceStore.Load<T>(resPath);
        if (asset is null)
            Log.Warning($"Failed loadObject(), {resPath} is not found");
        else
            m_resourcePools.Add(resPath, asset);
        return asset;
    }

    /// <summary>The same for the looks of surfaces.</summary>
    public T? loadMat<T>(string resPath)
        where T : class => load<T>(resPath);

    /// <summary>Calls back at once for what was loaded before, else in a later frame; with null when there is no such asset.</summary>
    public void asyncLoad<T>(string resPath, Action<T?> callback)
        where T : class
    {
        if (m_resourcePools.TryGetValue(resPath, out object? held))
            callback(held as T);
        else
            World.NextFrame(() => callback(load<T>(resPath)));
    }

    /// <summary>A picture of the icon set by its path or name; any other picture by its path.</summary>
    public Sprite? getSprite(string resPath)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(resPath), "resPath is null or empty");
        return getSpriteInAtlas(Path.GetFileName(resPath)) ?? load<Sprite>(resPath);
    }

    public Sprite? getSpriteInAtlas(string spriteName) => Sprites.Exists(spriteName) ? Sprites.Find(spriteName) : null;

    /// <summary>A new object from the template at a path; its component of type T.</summary>
    public T? instantate<T>(string resPath)
        where T : class => spawn<T>(nameof(eSceneStatus.Lobby), resPath);

    public T? instantateWithId<T>(int resourceId)
        where T : class => getResourcePath(resourceId) is { Length: > 0 } path ? instantate<T>(path) : null;

    /// <summary>The same for a part of the interface.</summary>
    public T? instantateUI<T>(string resPath)
        where T : class => instantate<T>(resPath);

    /// <summary>From the pool that the race scene brings; null anywhere else.</summary>
    public T? instantateUI3D<T>(string resPath)
        where T : class => spawn<T>(nameof(eSceneStatus.Race), resPath);

    /// <summary>Calls back in the next frame, with null when there is no such template.</summary>
    public void instantateAsync<T>(string resPath, Action<T?> callback)
        where T : class
    {
        if (Logx.isActive)
            Logx.assert(callback is not null, "callback is null");
        World.NextFrame(() => callback!(instantate<T>(resPath)));
    }

    /// <summary>A new object that belongs to the scene and to no pool.</summary>
    public T? instantateNotPool<T>(string resPath)
        where T : class => build(resPath, Templates.Build) is { } built ? World.Add(built).GetComponent<T>() : null;

    /// <summary>Never gives anything.</summary>
    public T? instantateEnable<T>()
        where T : class => null;

    /// <summary>Gives an object back to its pool. Nothing when there is no pool of that name.</summary>
    public void DestroyObject(SceneObject? myObject, string poolName)
    {
        if (myObject.IsAlive())
            SpawnPool.find(poolName)?.despawn(myObject);
    }

    /// <summary>Destroys every object that was given out and stayed here.</summary>
    public void ClearChildren()
    {
        foreach (SceneObject child in Owner.Children.ToArray())
            child.Destroy();
    }

    protected override void OnWake()
    {
        base.OnWake();
        if (ReferenceEquals(instance, this))
            Owner.Add(new SpawnPool(nameof(eSceneStatus.Lobby)));
    }

    /// <summary>The path of a row of the resource table; the game's subclass knows it.</summary>
    protected virtual string? getResourcePath(int resourceId) => null;

    private static T? spawn<T>(string poolName, string resPath)
        where T : class => SpawnPool.find(poolName) is { } pool ? build(resPath, pool.spawn)?.GetComponent<T>() : null;

    private static SceneObject? build(string resPath, Func<string, SceneObject?> builder)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(resPath), "resPath is null or empty");

        SceneObject? built = builder(resPath);
        if (built is null)
            Log.Warning($"Failed loadObject(), {resPath} is not found");
        return built;
    }
}
