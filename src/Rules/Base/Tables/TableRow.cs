using System.Globalization;

namespace MurvexHelper;

/// <summary>
/// One line of a table. A row class reads its fields in the order of the columns, one reader call for each. A bad cell
/// gives 0, false or no list, is reported, and never shifts the columns behind it.
/// </summary>
public abstract class TableRow
{
    private static readonly CultureInfo m_culture = CultureInfo.InvariantCulture;

    private int m_id;

    /// <summary>Raised for each cell that does not read as its column wants: the cell's column, counted from 0, and why.</summary>
    public static event Action<int, string>? badCell;

    public int id => m_id;

    /// <summary>Overrides call the base first: it reads the id.</summary>
    public virtual void parse(List<string> cells, ref int column)
    {
        if (Logx.isActive)
            Logx.assert(cells is not null, "cells is null");
        m_id = toInt(cells!, ref column);
    }

    /// <summary>The same line under another id.</summary>
    protected TableRow copy(int id)
    {
        var copy = (TableRow)MemberwiseClone();
        copy.m_id = id;
        return copy;
    }

    protected int toInt(List<string> cells, ref int column)
    {
        string cell = take(cells, ref column);
        if (!int.TryParse(cell, NumberStyles.Integer, m_culture, out int value))
            report(cell, column, "no whole number");
        return value;
    }

    protected long toLong(List<string> cells, ref int column)
    {
        string cell = take(cells, ref column);
        if (!long.TryParse(cell, NumberStyles.Integer, m_culture, out long value))
            report(cell, column, "no whole number");
        return value;
    }

    protected float toFloat(List<string> cells, ref int column)
    {
        string cell = take(cells, ref column);
        if (tryFloat(cell, out float value))
            return value;

        report(cell, column, "no number");
        return 0f;
    }

    protected bool toBool(List<string> cells, ref int column) => toInt(cells, ref column) != 0;

    /// <summary>A number that stands for a member; others are reported, but kept.</summary>
    protected E toEnum<E>(List<string> cells, ref int column)
        where E : struct, Enum
    {
        var value = (E)Enum.ToObject(typeof(E), toInt(cells, ref column));
        if (!Enum.IsDefined(value))
            report(cells.ElementAtOrDefault(column - 1) ?? "", column, $"no {typeof(E).Name}");
        return value;
    }

    /// <summary>The text as it stands; with checkNewLine a written \n becomes a line break.</summary>
    protected string toString(List<string> cells, ref int column, bool checkNewLine = false)
    {
        string cell = take(cells, ref column);
        return checkNewLine ? cell.Replace("\\n", "\n", StringComparison.Ordinal) : cell;
    }

    /// <summary>Null, not an empty list, when the cell is empty or any piece is bad.</summary>
    protected List<V>? toList<V>(List<string> cells, char seperator, ref int column)
    {
        string cell = take(cells, ref column);
        var values = new List<V>();
        foreach (string piece in cell.Split(seperator))
        {
            if (!tryConvert(piece, out V? value))
            {
                report(cell, column, $"no list of {typeof(V).Name}");
                return null;
            }

            values.Add(value!);
        }

        return values;
    }

    protected V? toType<V>(List<string> cells, ref int column)
    {
        string cell = take(cells, ref column);
        if (!tryConvert(cell, out V? value))
            report(cell, column, $"no {typeof(V).Name}");
        return value;
    }

    /// <summary>The earliest date there is when the cell has another form.</summary>
    protected DateTime toDate(List<string> cells, ref int column, string format)
    {
        string cell = take(cells, ref column);
        if (!DateTimeHelper.tryParseExact(cell, format, out DateTime date))
            report(cell, column, $"no date ({format})");
        return date;
    }

    /// <summary>An HTML colour; white when the cell is none.</summary>
    protected Color toColor(List<string> cells, ref int column)
    {
        string cell = take(cells, ref column);
        if (!Color.TryParse(cell, out Color color))
            report(cell, column, "no colour");
        return color;
    }

    private static bool tryConvert<V>(string text, out V? value)
    {
        value = default;
        object? result = null;
        if (typeof(V) == typeof(float))
            result = tryFloat(text, out float number) ? number : null;
        else if (typeof(V) == typeof(int) || typeof(V).IsEnum)
            result = int.TryParse(text, NumberStyles.Integer, m_culture, out int number) ? number : null;
        else if (typeof(V) == typeof(long))
            result = long.TryParse(text, NumberStyles.Integer, m_culture, out long number) ? number : null;
        else if (typeof(V) == typeof(string))
            result = text;

        if (result is null)
            return false;

        value = typeof(V).IsEnum ? (V)Enum.ToObject(typeof(V), result) : (V)result;
        return true;
    }

    private static bool tryFloat(string cell, out float value) =>
        float.TryParse(cell, NumberStyles.Float | NumberStyles.AllowThousands, m_culture, out value)
        && float.IsFinite(value);

    /// <summary>A line may be shorter than its row class: what is missing reads as an empty cell.</summary>
    private static string take(List<string> cells, ref int column)
    {
        int at = column++;
        return at < cells.Count ? cells[at] : "";
    }

    private void report(string cell, int nextColumn, string fault)
    {
        badCell?.Invoke(nextColumn - 1, fault);
        if (Logx.isActive)
            Logx.error("id {0}, value : {1}, column {2}, {3}", m_id, cell, nextColumn - 1, fault);
    }
}
