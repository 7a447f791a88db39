using System.Globalization;

namespace MurvexHelper;

/// <summary>
/// Runs the rules of the game behind requests and answers, all on the caller's stack, and owns the save databases.
/// The game's subclass registers databases and handlers and shows the error box.
/// </summary>
public class LocalServer : MonoSingleton<LocalServer>
{
    /// <summary>Seconds between two saves: all that a power cut can take.</summary>
    private const float SaveInterval = 60f;

    /// <summary>After something that nobody wants to do again. Several requests belong to a race: they are saved together.</summary>
    private const float SoonInterval = 1f;

    private readonly Dictionary<int, LocalProtocol> m_protocols = [];
    private LocalDBStore m_dbs = new(Crypto.empty());
    private Crypto m_crypto;
    private double m_nextSave;

    public virtual void initialize(Crypto crypto)
    {
        m_crypto = crypto;
        loadDBs();
        initProtocols();
    }

    public virtual void initDBs() => m_dbs = new LocalDBStore(m_crypto);

    public virtual void initProtocols() => m_protocols.Clear();

    public void addDB<T>(string dbName)
        where T : LocalDB, new() => m_dbs.add(typeof(T), dbName);

    public void addProtocol<T>(int pid)
        where T : LocalProtocol, new()
    {
        if (m_protocols.ContainsKey(pid))
        {
            if (Logx.isActive)
                Logx.error("Duplicated protocol id {0}", pidToStr(pid));
            return;
        }

        m_protocols.Add(pid, new T());
    }

    /// <summary>The database, which the next save will write. Null only for a name or type that nobody registered.</summary>
    public T getDB<T>(string dbName)
        where T : LocalDB
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(dbName), "dbName is null or empty");

        LocalDB? db = m_dbs.find(dbName);
        if (db is null)
        {
            if (Logx.isActive)
                Logx.error("Failed getDB(), dbName is {0}", dbName);
            return null!;
        }

        db.isUsed = true;
        return (db as T)!;
    }

    /// <summary>
    /// Handles the request now. A refusal is shown to the player and still returned: ask its isSuccess. Null only when
    /// nobody handles requests of this kind.
    /// </summary>
    public virtual T request<T>(C2S c2s)
        where T : S2C
    {
        traceRequest(c2s);
        if (!m_protocols.TryGetValue(c2s.pid, out LocalProtocol? protocol))
        {
            if (Logx.isActive)
                Logx.error("Failed find protocol {0}", pidToStr(c2s.pid));
            return null!;
        }

        var s2c = protocol.process(c2s) as T;
        traceResponse(c2s, s2c);
        if (s2c is null)
            return null!;

        if (s2c.isSuccess)
            keep(c2s);
        else
            openErrorMsgBox(s2c.error, errorToText(s2c.error));

        return s2c;
    }

    /// <summary>Handles a request that may be answered in a later frame. A refusal is shown and does not call back.</summary>
    public virtual void requestCallback<T>(C2S c2s, Action<T>? Callback)
        where T : S2C
    {
        traceRequest(c2s);
        if (m_protocols.TryGetValue(c2s.pid, out LocalProtocol? protocol))
            protocol.processCallback<T>(c2s, successCallback, Callback);
    }

    public virtual string errorToText(int error) => "";

    public virtual void openErrorMsgBox(int error, string errorText)
    {
    }

    /// <summary>A screen may have covered itself while it waited for an answer that is a refusal.</summary>
    protected virtual void endWait()
    {
    }

    /// <summary>Whether what such a request has changed is saved at once.</summary>
    protected virtual bool isWorthSaving(int pid) => false;

    /// <summary>
    /// No picture may take long now, as it would while a slow disk writes. What is due meanwhile is saved right afterwards.
    /// </summary>
    protected virtual bool isHurried => false;

    public virtual string pidToStr(int pid) => pid.ToString(CultureInfo.InvariantCulture);

    /// <summary>Writes every database that was handed out since the last save, in one piece.</summary>
    public bool saveUsedDBs() => m_dbs.saveUsed();

    /// <summary>Whether the registered databases could be loaded from an earlier state of the store.</summary>
    public bool isReadable(KeptCopy copy) => m_dbs.isReadable(copy);

    /// <summary>All databases as they are in memory, for a copy outside this computer.</summary>
    public string getCloudData(Crypto crypto)
    {
        var nodes = new PlayerPrefsNodes();
        foreach (LocalDB db in m_dbs.dbs)
            nodes.add(db.name, db);
        return JsonHelper.toJson(nodes, crypto);
    }

    /// <summary>Whether every entry of a copy reads as one of the registered databases. The empty text holds none.</summary>
    public bool isCloudData(string? data, Crypto crypto) =>
        string.IsNullOrEmpty(data)
        || (JsonHelper.fromJson<PlayerPrefsNodes>(data, crypto) is { } copy && copy.nodes.TrueForAll(m_dbs.isReadable));

    /// <summary>
    /// Puts a copy in the place of the stored databases, writes all preferences, and loads the databases again. False, with
    /// nothing changed, when the copy is not sound or could not be stored.
    /// </summary>
    /// <param name="data">What <see cref="getCloudData"/> gave.</param>
    /// <param name="crypto">The pair that it was given.</param>
    /// <param name="savedAt">When the copy was made; null when it doesn't tell.</param>
    public bool setCloudData(string? data, Crypto crypto, DateTimeOffset? savedAt = null)
    {
        if (string.IsNullOrEmpty(data))
            return m_dbs.replace([], null);
        if (!isCloudData(data, crypto) || !m_dbs.replace(JsonHelper.fromJson<PlayerPrefsNodes>(data, crypto)!.nodes, savedAt))
            return false;

        loadDBs();
        return true;
    }

    protected override void OnUpdate()
    {
        if (Time.UnscaledElapsed < m_nextSave || isHurried)
            return;

        m_nextSave = Time.UnscaledElapsed + SaveInterval;
        saveUsedDBs();
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused)
            saveUsedDBs();
    }

    protected override void OnApplicationLeft() => saveUsedDBs();

    protected override void OnApplicationQuit()
    {
        base.OnApplicationQuit();
        saveUsedDBs();
    }

    private void loadDBs()
    {
        initDBs();
        m_dbs.finishLoading();
    }

    private void successCallback<T>(C2S c2s, S2C s2c, Action<T>? Callback)
        where T : S2C
    {
        traceResponse(c2s, s2c);
        if (s2c.isSuccess)
        {
            keep(c2s);
            Callback?.Invoke((T)s2c);
            return;
        }

        endWait();
        openErrorMsgBox(s2c.error, errorToText(s2c.error));
        if (Logx.isActive)
            Logx.error("protocol error : id {0}, code {1}", pidToStr(c2s.pid), s2c.error);
    }

    private void keep(C2S done)
    {
        if (Debugx.isActive)
            saveUsedDBs();
        else if (isWorthSaving(done.pid))
            m_nextSave = Math.Min(m_nextSave, Time.UnscaledElapsed + SoonInterval);
    }

    private void traceRequest(C2S c2s)
    {
        if (!Logx.isActive)
            return;

        Logx.assert(c2s is not null, "c2s is null");
        if (c2s is not null)
            Logx.trace("<color=#FF3232>Request -> {0} : {1}</color>", pidToStr(c2s.pid), JsonHelper.toJson(c2s));
    }

    private void traceResponse(C2S c2s, S2C? s2c)
    {
        if (Logx.isActive)
            Logx.trace("<color=#10A4BC>Response -> {0} : {1}</color>", pidToStr(c2s.pid), JsonHelper.toJson(s2c));
    }
}
