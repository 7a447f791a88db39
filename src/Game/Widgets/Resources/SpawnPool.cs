namespace MurvexHelper;

/// <summary>
/// Gives out objects built from templates, and takes them back. Each one is built anew, so it never carries anything of
/// its last use; meshes, textures and sounds are shared and make that cheap.
/// </summary>
public sealed class SpawnPool(string name) : Component
{
    private static readonly Dictionary<string, SpawnPool> m_pools = [];

    public string name { get; } = name;

    /// <summary>Null when no pool of that name is in the world.</summary>
    public static SpawnPool? find(string name) => m_pools.GetValueOrDefault(name).OrNull();

    /// <summary>Null when there is no template at that path.</summary>
    public SceneObject? spawn(string resPath)
    {
        SceneObject? spawned = Templates.Build(resPath);
        spawned?.SetParent(Owner, keepWorld: false);
        return spawned;
    }

    /// <summary>Takes an object out of its place at once; it is gone at the end of the frame.</summary>
    public void despawn(SceneObject spawned)
    {
        spawned.SetActive(false);
        spawned.SetParent(Owner, keepWorld: false);
        spawned.Destroy();
    }

    protected override void OnWake() => m_pools[name] = this;
}
