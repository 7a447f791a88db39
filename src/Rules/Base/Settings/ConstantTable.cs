using System.Globalization;

namespace Fernhoof.Base;

/// <summary>A single value of the game. The row id is the eConstantId value.</summary>
public class ConstantRow : TableRow
{
    public string value { get; private set; } = "";

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        value = toString(cells, ref column, false);
    }

    /// <summary>The value as a T; the default of T when it is none.</summary>
    public T? getValue<T>() where T : IParsable<T> =>
        T.TryParse(value, CultureInfo.InvariantCulture, out T? result) ? result : default;
}

public class ConstantTable : Table<ConstantRow>;
