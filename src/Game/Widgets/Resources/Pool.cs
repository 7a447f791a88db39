using System.Collections;

namespace MurvexHelper;

/// <summary>
/// Keeps instances of one template ready. What it has given out comes back with <see cref="push"/>, or by disposing the
/// instance; instances that were destroyed meanwhile make room for new ones.
/// </summary>
public class Pool : Disposable
{
    private readonly Stack<PoolObject> m_instances = [];
    private readonly Dictionary<long, PoolObject> m_pops = [];
    private readonly UUID m_uuid = new();

    // Never wakes. It shows how an instance looks that nobody has used.
    private SceneObject? m_object;
    private string m_resPath = "";
    private string m_poolName = "";
    private int m_maxCount = -1;
    private int m_reallocateCount = 2;
    private Routine? m_resourceRequest;

    /// <summary>The template is still on its way: nothing can be given out.</summary>
    public bool isAsyncLoading => m_resourceRequest is { IsRunning: true };

    /// <summary>The instances are parts of the interface.</summary>
    public bool isUi { get; private set; }

    /// <param name="resPath">Path of the template; its last part is the pool's name.</param>
    /// <param name="initCount">Number of instances to begin with.</param>
    /// <param name="maxCount">The most that there may ever be; negative for no limit.</param>
    /// <param name="isUi">See <see cref="isUi"/>.</param>
    /// <param name="isAsync">Fills itself from the next frame on.</param>
    /// <param name="reallocateCount">How many are added when the last one was given out.</param>
    public virtual void initialize(string resPath, int initCount, int maxCount, bool isUi, bool isAsync, int reallocateCount)
    {
        if (Logx.isActive)
        {
            Logx.assert(!string.IsNullOrEmpty(resPath), "resPath is null or empty");
            Logx.assert(initCount >= 0, "Invalid initCount {0}", initCount);
        }

        m_resPath = resPath;
        m_poolName = Path.GetFileName(resPath);
        m_maxCount = maxCount;
        this.isUi = isUi;
        m_reallocateCount = reallocateCount;
        if (isAsync)
        {
            m_resourceRequest = StartRoutine(coLoad(initCount));
            return;
        }

        load();
        instantiatePool(initCount);
    }

    /// <summary>A free instance, switched on; null when there is none, or when it is no T.</summary>
    public T? pop<T>()
        where T : class
    {
        if (isAsyncLoading)
        {
            if (Logx.isActive)
                Logx.warn("failed pop, isAsyncLoading");
            return null;
        }

        if (m_instances.Count == 0)
            instantiatePool(m_reallocateCount);
        if (!m_instances.TryPop(out PoolObject? instance))
            return null;

        m_pops.Add(instance.poolUuid, instance);
        instance.Owner.SetActive(true);
        return instance.GetComponent<T>();
    }

    /// <summary>Takes an instance back. Nothing for one that is free already.</summary>
    public void push(PoolObject? poolObject)
    {
        if (Logx.isActive)
            Logx.assert(poolObject is not null, "poolObject is null");
        if (!poolObject.IsAlive() || m_instances.Contains(poolObject))
            return;

        m_pops.Remove(poolObject.poolUuid);
        GraphicHelper.setParent(Owner, poolObject.Owner, resetLocalRotation: false);
        poolObject.pushRestore();
        poolObject.Owner.SetActive(false);
        if (m_object is not null)
            poolObject.Transform.LocalScale = m_object.Transform.LocalScale;
        m_instances.Push(poolObject);
    }

    public bool isMaxCount() =>
        m_maxCount >= 0 && m_instances.Count + m_pops.Values.Count(static instance => instance.IsAlive()) >= m_maxCount;

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        foreach (PoolObject instance in m_pops.Values.ToArray())
            push(instance);
        if (Logx.isActive)
            Logx.assert(m_pops.Values.All(static instance => !instance.IsAlive()), "Invalid last pool count is {0}", m_pops.Count);
    }

    protected override void OnDestroyed() => m_object?.Destroy();

    private IEnumerator coLoad(int initCount)
    {
        yield return null;
        load();
        m_resourceRequest = null;
        instantiatePool(initCount);
    }

    private void load()
    {
        m_object = Templates.Build(m_resPath);
        if (m_object is null && Logx.isActive)
            Logx.error("Failed load resource {0}", m_resPath);
    }

    private void instantiatePool(int count)
    {
        if (m_object is null)
        {
            if (Logx.isActive)
                Logx.warn("failed instantiatePool, m_object is null");
            return;
        }

        for (int i = 0; i < count; i++)
        {
            if (isMaxCount())
            {
                if (Logx.isActive)
                    Logx.warn("pool is maxcount, pool name {0}, max count {1}", m_poolName, m_maxCount);
                return;
            }

            if (!tryInstantiate())
                return;
        }
    }

    private bool tryInstantiate()
    {
        SceneObject copy = Templates.Build(m_resPath)!;
        copy.Name = m_poolName;
        if (copy.GetComponent<PoolObject>() is not { } instance)
        {
            if (Logx.isActive)
                Logx.error("Failed find PoolObject Component in {0}", m_poolName);
            copy.Destroy();
            return false;
        }

        copy.SetParent(Owner, keepWorld: false);
        instance.pool = this;
        instance.poolUuid = m_uuid.get();
        instance.initializePool(instance.poolUuid, m_poolName);
        push(instance);
        return true;
    }
}
