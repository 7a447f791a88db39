/*
 * Chooses at random what a horse does next, with weights that depend on what it does now. The
 * table finds the row of the current group, and the row passes its weights to a selector that
 * draws the next group.
 */
namespace Fernhoof.Horses;

/// <summary>What a horse left alone may do next. The row id is what it does now.</summary>
public class HorseSelfPlayAnimationGroupRow : TableRow
{
    private readonly List<(eHorseSelfPlayAnimationGroup group, float weight)> m_groupProbabilities = [];


    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Each group from Idle up to, but not including, Count has one percent column in enum
        // order, so a change to the enum needs the same change in the table's columns.
        for (eHorseSelfPlayAnimationGroup group = eHorseSelfPlayAnimationGroup.Idle; group < eHorseSelfPlayAnimationGroup.Count; group++)
        {
            int percent = toInt(cells, ref column);
            // A group with 0 percent is left out only after its cell was read, so the later
            // columns stay aligned. 25 percent is stored as 0.25.
            if (percent > 0)
                m_groupProbabilities.Add((group, percent / 100f));
        }
    }

    /// <summary>0 when nothing may follow.</summary>
    public eHorseSelfPlayAnimationGroup getNextGroupId()
    {
        ProbabilityHelper.Selector selector = new();
        foreach ((eHorseSelfPlayAnimationGroup group, float weight) in m_groupProbabilities)
            selector.add((int)group, weight);

        return (eHorseSelfPlayAnimationGroup)selector.selectId();
    }
}

public class HorseSelfPlayAnimationGroupTable : Table<HorseSelfPlayAnimationGroupRow>
{
    /// <summary>
    /// Idle is the fallback only when the current group has no row. A row without successors
    /// returns its own result, which is not null and so is not replaced.
    /// </summary>
    public eHorseSelfPlayAnimationGroup getNextGroupId(eHorseSelfPlayAnimationGroup groupId) =>
        rows.FirstOrDefault(row => row.id == (int)groupId)?.getNextGroupId() ?? eHorseSelfPlayAnimationGroup.Idle;
}
