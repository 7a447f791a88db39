namespace MurvexHelper;

/// <summary>
/// All tables of the game by key. Missing rows are an answer (null); a key under which nothing was loaded is a fault of
/// the program and raises <see cref="KeyNotFoundException"/>.
/// </summary>
public abstract class TableHelper<T> : NonMonoSingleton<T>
    where T : class, new()
{
    private readonly Dictionary<int, ITable> m_tables = [];

    public int tableCount => m_tables.Count;

    public virtual void initialize() => load();

    public V getTable<V>(int key)
        where V : class
    {
        if (Logx.isActive)
            Logx.assert(key > 0, "Invalid key {0}", key);
        return m_tables.TryGetValue(key, out ITable? table)
            ? (table as V)!
            : throw new KeyNotFoundException($"Failed getTable(), {key} is not found");
    }

    public V? getRow<V>(int key, int row)
        where V : TableRow
    {
        assertKeyAndRow(key, row);
        return getTable<ITable>(key).getRow(row) as V;
    }

    public bool existRow(int key, int row)
    {
        assertKeyAndRow(key, row);
        return getTable<ITable>(key).existRow(row);
    }

    public int getRowCount(int key) => getTable<ITable>(key).rowCount;

    public V? getRowList<V>(int key, int type)
        where V : class
    {
        assertKeyAndRow(key, type);
        return getTable<ITable>(key).getRowList(type) as V;
    }

    /// <summary>The game's registry loads its tables here.</summary>
    protected virtual void load()
    {
    }

    protected void load<V>(int key, string filename, Crypto crypto)
        where V : ITable, new()
    {
        var table = new V();
        table.load(filename, crypto);
        m_tables.Add(key, table);
    }

    /// <summary>Puts in a table that was filled by other means.</summary>
    public void add(int key, ITable table) => m_tables[key] = table;

    private static void assertKeyAndRow(int key, int row)
    {
        if (Logx.isActive)
        {
            Logx.assert(key > 0, "invalid key {0}", key);
            Logx.assert(row > 0, "invalid row {0}", row);
        }
    }
}
