namespace Fernhoof.Base;

/// <summary>A text of the game in the language that was chosen when the table was loaded.</summary>
public class StringRow : TableRow
{
    public string code { get; private set; } = "";
    public string text { get; private set; } = "";

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        code = toString(cells, ref column, false);
        column += (int)LanguageHelper.language;
        if (column < cells.Count)
            text = toString(cells, ref column, true);
        else if (Logx.isActive)
            Logx.error("Failed parse string table, id {0}, code {1}", id, code);
    }
}

public class StringTable : Table<StringRow>
{
    private readonly Dictionary<string, StringRow> m_rowsByCode = new(StringComparer.Ordinal);

    /// <summary>Each language has a file of its own, so that the game reads no other.</summary>
    public override void load(string filename, Crypto crypto) => base.load(filename + LanguageHelper.language, crypto);

    public StringRow? findString(string code) => m_rowsByCode.GetValueOrDefault(code);

    protected override void loadDone()
    {
        base.loadDone();

        foreach (StringRow row in rows)
            m_rowsByCode.TryAdd(row.code, row);
    }
}
