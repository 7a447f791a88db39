using System.Numerics;

namespace MurvexHelper;

/// <summary>
/// Pools that keep instances ready, by the names of their templates. For what is built anew each time see
/// <see cref="SpawnPool"/>.
/// </summary>
public class PoolHelper : MonoSingleton<PoolHelper>
{
    private readonly Dictionary<string, Pool> m_pools = [];

    public virtual void initialize()
    {
    }

    public void createPool(CreatePoolData? data)
    {
        if (Logx.isActive)
            Logx.assert(data is not null, "create pool data is null");
        if (data is not null)
            createPool(data.resPath, data.initCount, data.maxCount, data.isUi, data.isAsync, data.reallocateCount);
    }

    /// <summary>Nothing when there is a pool of that name already.</summary>
    /// <inheritdoc cref="Pool.initialize"/>
    public void createPool(string resPath, int initCount, int maxCount, bool isUi, bool isAsync, int reallocateCount)
    {
        if (Logx.isActive)
        {
            Logx.assert(!string.IsNullOrEmpty(resPath), "resPath is null or empty");
            Logx.assert(initCount > 0, "Invalid create pool initCount {0}", initCount);
        }

        if (string.IsNullOrEmpty(resPath) || existPool(Path.GetFileName(resPath)))
            return;

        var home = new SceneObject(resPath);
        home.SetParent(Owner, keepWorld: false);
        home.Transform.LocalPosition = Vector3.Zero;
        var pool = home.AddComponent<Pool>();
        pool.initialize(resPath, initCount, maxCount, isUi, isAsync, reallocateCount);
        m_pools.Add(Path.GetFileName(resPath), pool);
    }

    public Pool? getPool(string poolName)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(poolName), "pool name is null or empty");
        return m_pools.GetValueOrDefault(poolName ?? "");
    }

    public bool existPool(string poolName) => getPool(poolName) is not null;

    public bool isAsyncLoading(string poolName) => getPool(poolName) is { isAsyncLoading: true };

    /// <summary>Also true when there is no such pool: it gives nothing more.</summary>
    public bool isMaxCount(string poolName) => getPool(poolName)?.isMaxCount() ?? true;

    /// <inheritdoc cref="Pool.pop"/>
    public T? pop<T>(string poolName)
        where T : class => getPool(poolName)?.pop<T>();

    /// <summary>Gives an instance back to the pool that made it.</summary>
    public void push(PoolObject? poolObject)
    {
        if (Logx.isActive)
            Logx.assert(poolObject is not null, "poolObject is null");
        poolObject?.pool.OrNull()?.push(poolObject);
    }

    public virtual void Dispose() => Dispose(true);

    /// <summary>All pools take back what they have given out.</summary>
    public virtual void Dispose(bool disposing)
    {
        if (!disposing)
            return;

        foreach (Pool pool in m_pools.Values)
            pool.Dispose();
    }
}
