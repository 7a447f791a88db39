using System.Globalization;

namespace MurvexHelper;

/// <summary>
/// The save databases, in memory and in the preference store. They refer to each other, so they are written in one
/// piece, and one that cannot be read takes all of them back to the copy before.
/// </summary>
internal sealed class LocalDBStore(Crypto crypto)
{
    /// <summary>When the databases were saved: the times in them are those of that clock.</summary>
    private const string MomentKey = "FarmMoment";

    private readonly Dictionary<string, Type> m_types = [];
    private readonly Dictionary<string, LocalDB> m_dbs = [];
    private readonly PreferenceStore m_store = PreferenceStore.Current;
    private bool m_hasNew;

    /// <summary>In the order in which they were registered.</summary>
    public IEnumerable<LocalDB> dbs => m_types.Keys.Select(name => m_dbs[name]);

    public LocalDB? find(string dbName) => m_dbs.GetValueOrDefault(dbName);

    /// <summary>Loads the database, or makes a new one when there is no entry under its name.</summary>
    public void add(Type type, string dbName)
    {
        m_types[dbName] = type;
        if (tryLoad(dbName) || (m_store.RestorePrevious() && tryLoadAll()))
            return;

        m_store.StartNew();
        tryLoadAll();
    }

    /// <summary>
    /// After the last <see cref="add"/>: moves all saved times to the present clock, and stores what is new, in one piece.
    /// </summary>
    public void finishLoading()
    {
        var shift = new TimeShift(findMoment(), Clock.Current.Moment);
        if (!shift.isNone)
        {
            foreach (LocalDB db in m_dbs.Values)
            {
                db.shiftTimes(shift);
                setPlayerPrefsDB(db);
            }

            m_hasNew = true;
        }

        setMoment(Clock.Current.Moment);
        if (m_hasNew)
            m_hasNew = !m_store.Flush();
    }

    /// <summary>Writes every database that was handed out, and whatever else has changed. False when that failed; it all stays due for the next save.</summary>
    public bool saveUsed()
    {
        LocalDB[] used = [.. dbs.Where(db => db.isUsed)];
        if (used.Length == 0)
            return !(m_store.IsFailing || m_store.IsChanged) || m_store.Flush();

        foreach (LocalDB db in used)
            setPlayerPrefsDB(db);
        setMoment(Clock.Current.Moment);
        if (m_store.Flush())
            return true;

        foreach (LocalDB db in used)
            db.isUsed = true;
        return false;
    }

    /// <summary>The text reads as the database of that name.</summary>
    public bool isReadable(PlayerPrefsNode node) =>
        m_types.TryGetValue(node.key, out Type? type) && read(type, node.key, node.value, Crypto.empty()) is not null;

    /// <summary>Every database that the copy holds can be read.</summary>
    public bool isReadable(KeptCopy copy) =>
        m_types.All(db => !copy.HasText(db.Key) || read(db.Value, db.Key, copy.GetString(db.Key, ""), crypto) is not null);

    /// <summary>Replaces stored entries, all or none. The databases in memory stay until they are registered again.</summary>
    /// <param name="nodes">A name and the plain text of each database.</param>
    /// <param name="savedAt">When they were saved; null when that is not known.</param>
    public bool replace(List<PlayerPrefsNode> nodes, DateTimeOffset? savedAt)
    {
        DateTimeOffset oldMoment = findMoment();
        string?[] olds = [.. nodes.Select(node => m_store.HasKey(node.key) ? m_store.GetString(node.key, "") : null)];
        foreach (PlayerPrefsNode node in nodes)
            m_store.SetString(node.key, crypto.isEmpty() ? node.value : AES.Encode(node.value, crypto));
        if (nodes.Count > 0)
            setMoment(savedAt ?? Clock.Current.Moment);
        if (m_store.Flush())
            return true;

        setMoment(oldMoment);
        for (int i = 0; i < olds.Length; i++)
        {
            if (olds[i] is { } old)
                m_store.SetString(nodes[i].key, old);
            else
                m_store.DeleteKey(nodes[i].key);
        }

        return false;
    }

    private DateTimeOffset findMoment() =>
        DateTimeOffset.TryParse(m_store.GetString(MomentKey, ""), CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment)
            ? moment
            : Clock.Current.LastRun ?? Clock.Current.Moment;

    private void setMoment(DateTimeOffset moment) => m_store.SetString(MomentKey, moment.ToString("O", CultureInfo.InvariantCulture));

    private bool tryLoadAll() => m_types.Keys.All(tryLoad);

    private bool tryLoad(string dbName)
    {
        Type type = m_types[dbName];
        if (m_store.HasKey(dbName))
        {
            if (getPlayerPrefDB(type, dbName) is not { } loaded)
                return false;

            loaded.checkValid();
            m_dbs[dbName] = loaded;
            return true;
        }

        var created = (LocalDB)Activator.CreateInstance(type)!;
        created.initialize(dbName);
        m_dbs[dbName] = created;
        setPlayerPrefsDB(created);
        m_hasNew = true;
        return true;
    }

    /// <summary>Null when the entry is unreadable.</summary>
    private LocalDB? getPlayerPrefDB(Type type, string dbName) => read(type, dbName, m_store.GetString(dbName, ""), crypto);

    /// <summary>A database of another name would be saved in another place, and its changes lost.</summary>
    private static LocalDB? read(Type type, string dbName, string text, Crypto crypto) =>
        JsonHelper.fromJson(type, text, crypto) is LocalDB db && db.name == dbName ? db : null;

    private void setPlayerPrefsDB(LocalDB db)
    {
        db.isUsed = false;
        m_store.SetString(db.name, JsonHelper.toJson(db, crypto));
    }
}
