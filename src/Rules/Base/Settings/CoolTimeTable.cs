/*
 * Reads timers from a table, each a length in seconds with a loop flag, and can find one by its
 * length instead of its row id.
 */
using System.Globalization;

namespace Fernhoof.Base;

public class CoolTimeRow : TableRow
{
    /// <summary>Seconds.</summary>
    public int coolTime { get; private set; }

    /// <summary>Starts again when it has ended.</summary>
    public bool isLoop { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        coolTime = toInt(cells, ref column);
        isLoop = toBool(cells, ref column);
    }
}

/// <summary>
/// The lookup takes the length as text: "60" gives the first row whose coolTime is 60, and text
/// that is no whole number gives null.
/// </summary>
public class CoolTimeTable : Table<CoolTimeRow>
{
    /// <summary>The first timer of that many seconds.</summary>
    public CoolTimeRow? findCoolTimeRow(string coolTime) =>
        int.TryParse(coolTime, CultureInfo.InvariantCulture, out int seconds)
            ? rows.FirstOrDefault(row => row.coolTime == seconds)
            : null;
}
