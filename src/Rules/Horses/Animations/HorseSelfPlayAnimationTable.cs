namespace Fernhoof.Horses;

/// <summary>An animation of a self-play group.</summary>
public class HorseSelfPlayAnimationRow : TableRow
{
    public eHorseSelfPlayAnimationGroup groupId { get; private set; }
    public eHorseAnimation animationId { get; private set; }

    /// <summary>Weight within the group; in percent in the file.</summary>
    public float probability { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        groupId = toEnum<eHorseSelfPlayAnimationGroup>(cells, ref column);
        animationId = toEnum<eHorseAnimation>(cells, ref column);
        probability = toFloat(cells, ref column) * 0.01f;
    }
}

public class HorseSelfPlayAnimationTable : Table<HorseSelfPlayAnimationRow>
{
    /// <summary>Idle when the group has no animation.</summary>
    public eHorseAnimation getAnimationId(eHorseSelfPlayAnimationGroup groupId) =>
        rows.Where(row => row.groupId == groupId).ToList().draw(row => row.probability)?.animationId ?? eHorseAnimation.Idle;
}
