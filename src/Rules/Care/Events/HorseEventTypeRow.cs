/*
 * Reads the columns with which every horse event row begins. Derived rows call this parse first
 * and then read their own cells from where the column index stands.
 */
using Fernhoof.Horses;

namespace Fernhoof.Care;

/// <summary>What all kinds of horse events have in common.</summary>
public class HorseEventTypeRow : TableRow
{
    public int iconId { get; private set; }
    public eItemEvent horseEvent { get; private set; }
    public eItemEventStatusReward statusRewardType { get; private set; }
    /// <summary>
    /// Added as it is to condition, but taken as a percentage of the level's maxExp for experience.
    /// </summary>
    public int statusRewardValue { get; private set; }
    /// <summary>
    /// A value above None names the table that pays an item.
    /// </summary>
    public eTable itemRewardTableId { get; private set; }
    public int msgId { get; private set; }
    public IReadOnlyList<int> horseAnimationIds { get; private set; } = [];

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        iconId = toInt(cells, ref column);
        horseEvent = toEnum<eItemEvent>(cells, ref column);
        statusRewardType = toEnum<eItemEventStatusReward>(cells, ref column);
        statusRewardValue = toInt(cells, ref column);
        itemRewardTableId = toEnum<eTable>(cells, ref column);
        msgId = toInt(cells, ref column);
        // An empty list replaces null, so getHorseAnimationId can count without a check.
        horseAnimationIds = toList<int>(cells, ',', ref column) ?? [];
    }

    /// <summary>One of the animations; None when the event has none.</summary>
    public eHorseAnimation getHorseAnimationId() =>
        horseAnimationIds.Count == 0 ? eHorseAnimation.None : (eHorseAnimation)ProbabilityHelper.getRand(horseAnimationIds);
}
