using System.Text;

namespace MurvexHelper;

/// <summary>
/// The rows of one data file, in its order. Filled once at the start of the game and never changed. Where two rows
/// have one id, lookups find the first.
/// </summary>
public class Table<T> : ITable
    where T : TableRow, new()
{
    private static readonly string[] m_lineEnds = ["\r\n", "\r", "\n"];

    private readonly List<T> m_rows = [];
    private readonly Dictionary<int, T> m_firstRows = [];

    /// <summary>In the order of the file.</summary>
    public IReadOnlyList<T> rows => m_rows;

    public virtual int rowCount => m_rows.Count;

    /// <summary>Reads the asset at a path such as "Table/PathTable"; one that is missing leaves the table empty.</summary>
    public virtual void load(string filename, Crypto crypto)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(filename), "filename is null or empty");

        if (ResourceStore.ReadBytes(filename + ".txt") is { } bytes)
        {
            string text = Encoding.UTF8.GetString(bytes);
            readRows(filename, crypto.isEmpty() ? text : AES.Decode(text, crypto));
        }
        else
        {
            Log.Error($"text is null, not found {filename}");
        }

        loadDone();
    }

    /// <summary>Fills the table from plain text: a header line, then one row a line, cells separated by tabs.</summary>
    public void loadText(string text)
    {
        readRows(GetType().Name, text);
        loadDone();
    }

    public virtual T? getRow(int row)
    {
        if (Logx.isActive)
            Logx.assert(row > 0, "Invalid row {0}", row);
        return m_firstRows.GetValueOrDefault(row);
    }

    TableRow? ITable.getRow(int row) => getRow(row);

    public V? getRow<V>(int row)
        where V : TableRow => getRow(row) as V;

    public virtual bool existRow(int row) => getRow(row) is not null;

    /// <summary>In the order of the file.</summary>
    public int[] getIds() => [.. m_rows.Select(row => row.id)];

    public virtual int[] getSortIds()
    {
        int[] ids = getIds();
        Array.Sort(ids);
        return ids;
    }

    public int[] getReverseIds()
    {
        int[] ids = getIds();
        Array.Reverse(ids);
        return ids;
    }

    public int[] getRandIds()
    {
        int[] ids = getIds();
        SystemHelper.shuffle2(ids);
        return ids;
    }

    /// <summary>The id of any row; 0 when there are none.</summary>
    public int getRandId() => ProbabilityHelper.getRand(m_rows)?.id ?? 0;

    /// <summary>The rows with this id.</summary>
    public virtual List<TableRow> getRowList(int type)
    {
        assertType(type);
        return [.. m_rows.Where(row => row.id == type)];
    }

    public List<V> getRowList<V>()
        where V : TableRow => [.. m_rows.Cast<V>()];

    /// <summary>All rows: the type does not choose among them, callers do.</summary>
    public List<V> getRowList<V>(int type)
        where V : TableRow
    {
        assertType(type);
        return getRowList<V>();
    }

    public V? findFirstRow<V>(Predicate<V> predicate)
        where V : TableRow => m_rows.Cast<V>().FirstOrDefault(row => predicate(row));

    public List<V> findRowList<V>(Predicate<V> predicate)
        where V : TableRow => [.. m_rows.Cast<V>().Where(row => predicate(row))];

    public void forEach<V>(Action<int, V> callback)
        where V : TableRow
    {
        if (Logx.isActive)
            Logx.assert(callback is not null, "callback is null");
        foreach (TableRow row in m_rows)
            callback?.Invoke(row.id, (V)row);
    }

    /// <summary>Null when there are none.</summary>
    public V? getLastRow<V>()
        where V : TableRow => m_rows.Count > 0 ? m_rows[^1] as V : null;

    public IEnumerator<T> getEnumerator() => m_rows.GetEnumerator();

    /// <summary>Runs once after loading, for what a table prepares from its rows.</summary>
    protected virtual void loadDone()
    {
    }

    private void readRows(string filename, string text)
    {
        List<string> lines = SystemHelper.fsplit(text, m_lineEnds);
        for (int i = 1; i < lines.Count; i++)
        {
            if (lines[i].Length == 0)
                continue;

            List<string> cells = SystemHelper.fsplit(lines[i], '\t');
            if (cells.Count < 2)
                continue;

            var row = new T();
            int column = 0;
            row.parse(cells, ref column);
            m_rows.Add(row);
            if (!m_firstRows.TryAdd(row.id, row) && Debugx.isActive)
                Logx.error("{0} duplicated id {1}", filename, row.id);
        }
    }

    private static void assertType(int type)
    {
        if (Logx.isActive)
            Logx.assert(type > 0, "Invalid type {0}", type);
    }
}
