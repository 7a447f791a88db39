/*
 * Maps each horse animation to a state name, a clip name, a movement speed and a fade-in time,
 * read from the cells in that order.
 */
namespace Fernhoof.Horses;

/// <summary>The row id is the eHorseAnimation value.</summary>
public class HorseAnimationRow : TableRow
{
    public string stateName { get; private set; } = "";
    public string clipName { get; private set; } = "";
    public float moveSpeed { get; private set; }

    /// <summary>Seconds.</summary>
    public float fadeInTime { get; private set; }

    /// <summary>
    /// Derived from the speed, so the table needs no separate flag; a speed of 0 means that the
    /// horse stays in place.
    /// </summary>
    public bool isMove => moveSpeed > 0;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        stateName = toString(cells, ref column, false);
        clipName = toString(cells, ref column, false);
        moveSpeed = toFloat(cells, ref column);
        fadeInTime = toFloat(cells, ref column);
    }
}

public class HorseAnimationTable : Table<HorseAnimationRow>;
