namespace MurvexHelper;

/// <summary>The listeners of all timers, by id and type. What is asked of one that does not exist does nothing.</summary>
public class CoolTimeHelper : MonoSingleton<CoolTimeHelper>
{
    private readonly List<CoolTimeListener> m_listenersNew = [];

    /// <summary>Removes every listener.</summary>
    public virtual void initialize()
    {
        foreach (CoolTimeListener listener in m_listenersNew)
        {
            if (listener.IsAlive())
                listener.Owner.Destroy();
        }

        m_listenersNew.Clear();
    }

    /// <summary>
    /// A new listener, at rest. When there is one already it comes back unchanged, or null when it is no T.
    /// </summary>
    public T? addListener<T>(string id, int type, long coolTime, int interval, bool isLoop)
        where T : CoolTimeListener, new()
    {
        if (find(id, type) is { } existing)
            return existing as T;

        var home = new SceneObject(typeof(T).Name + id);
        var listener = home.AddComponent<T>();
        home.SetParent(Owner, keepWorld: false);
        listener.initialize(id, type, coolTime, interval, isLoop);
        m_listenersNew.Add(listener);
        return listener;
    }

    public bool isExistListner(string id, int type) => find(id, type) is not null;

    public void delListener(string id, int type)
    {
        if (find(id, type) is not { } listener)
            return;

        Disposable.destroy(listener);
        m_listenersNew.Remove(listener);
    }

    public void restart(string id, int type, long coolTime) => find(id, type)?.restart(coolTime);

    public void modify(string id, int type, long coolTime) => find(id, type)?.modify(coolTime);

    public void stop(string id, int type) => find(id, type)?.stop();

    public void regist(CoolTimeListener.RegistCallback callback) => find(callback.id, callback.type)?.regist(callback);

    public void unregist(CoolTimeListener.RegistCallback callback) => find(callback.id, callback.type)?.unregist(callback);

    /// <summary>Tick count of the end; 0 for none.</summary>
    public long getCoolTime(string id, int type) => find(id, type)?.coolTime ?? 0;

    public bool isCoolTime(string id, int type) => TimeHelper.isCoolTime(getCoolTime(id, type));

    public void startAll()
    {
        foreach (CoolTimeListener listener in m_listenersNew.ToArray())
            listener.start();
    }

    public void start(string id, int type) => find(id, type)?.start();

    private CoolTimeListener? find(string id, int type) =>
        m_listenersNew.Find(listener => listener.type == type && listener.id == id).OrNull();
}
