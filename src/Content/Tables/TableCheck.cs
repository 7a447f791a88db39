using Fernhoof.Base;
using Fernhoof.Content.Tables.Rules;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Content.Tables;

/// <summary>
/// The rules between tables that the game relies on. A breach would show only in play, mostly as a screen that never
/// answers, so the build looks for them all and names the line.
/// </summary>
public sealed class TableCheck
{
    private readonly AssetBuild _build;
    private readonly Dictionary<eTable, TableSource> _sources = [];
    private readonly Dictionary<TableRow, (eTable Table, int Index)> _places = new(ReferenceEqualityComparer.Instance);

    private TableCheck(IEnumerable<TableSource> sources, AssetBuild build)
    {
        _build = build;
        Dictionary<string, eTable> keys = GameTables.all.ToDictionary(table => table.name, table => table.key);
        foreach (TableSource source in sources)
            _sources[keys[source.Name]] = source;
    }

    public static void Run(IEnumerable<TableSource> sources, AssetBuild build)
    {
        TableCheck check = new(sources, build);
        ReferenceRules.Check(check);
        ItemRules.Check(check);
        ShopRules.Check(check);
        HorseRules.Check(check);
        RaceRules.Check(check);
        FarmRules.Check(check);
        MissionRules.Check(check);
        RewardRules.Check(check);
        ColumnRules.Check(check);
    }

    /// <summary>The cells as they go into the game.</summary>
    public IReadOnlyDictionary<eTable, TableSource> Sources => _sources;

    /// <summary>Reports a cell.</summary>
    public void Report(SourceRow row, int cell, string message) => _build.Fault(row.Fault(cell, message));

    public T Table<T>(eTable key) where T : class => GameTableHelper.instance.getTable<T>(key);

    public IReadOnlyList<T> Rows<T>(eTable key) where T : TableRow, new()
    {
        IReadOnlyList<T> rows = GameTableHelper.instance.getRowList<T>(key);
        for (int i = 0; i < rows.Count; i++)
            _places.TryAdd(rows[i], (key, i));

        return rows;
    }

    public T? Find<T>(eTable key, int id) where T : TableRow => GameTableHelper.instance.getRow<T>(key, id);

    /// <summary>The one row of a settings table; missing ones are reported.</summary>
    public T? Single<T>(eTable key) where T : TableRow, new()
    {
        T? row = Rows<T>(key).FirstOrDefault(row => row.id == 1);
        Require(row != null, key, "Row 1 is missing.");
        return row;
    }

    public bool HasItem(eItem kind, int childType = 0, int id = 0) => Rows<ItemRow>(eTable.Item).Any(item =>
        item.parentsType == (int)kind
        && (childType == 0 || item.childType == childType)
        && (id == 0 || item.id == id));

    /// <summary>Reports a row, at the cell of a column when one is named.</summary>
    public void Require(bool holds, TableRow row, string message, string column = "")
    {
        if (holds)
            return;

        (eTable key, int index) = _places[row];
        TableSource source = _sources[key];
        int cell = source.Header.ToList().FindIndex(name => name.Equals(column, StringComparison.OrdinalIgnoreCase));
        _build.Fault(source.Rows[index].Fault(Math.Max(cell, 0), message));
    }

    /// <summary>The name of the first column that holds this text, alone or in a list.</summary>
    public string FindColumn(TableRow row, string text)
    {
        (eTable key, int index) = _places[row];
        TableSource source = _sources[key];
        return source.Header.Zip(source.Rows[index].Cells).FirstOrDefault(cell => cell.Second.Split(',').Contains(text)).First ?? "";
    }

    /// <summary>Reports a table as a whole.</summary>
    public void Require(bool holds, eTable key, string message)
    {
        if (!holds)
            _build.Fault(new(_build.ContentPath($"tables/{_sources[key].Name}.tsv"), 0, 0, message));
    }
}
