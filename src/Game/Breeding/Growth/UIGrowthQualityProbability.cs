/*
 * Sets the cell's icon from the quality row of the id; without a row, the icon stays as it was.
 */
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

public class UIGrowthQualityProbability : UIGrowthProbability
{
    public override void initialize(int id, float probability, bool isUpgraded)
    {
        base.initialize(id, probability, isUpgraded);
        if (GameTableHelper.instance.getRow<HorseQualityRow>(eTable.HorseQuality, id) is { } row)
            setIcon(row.iconSpriteId);
    }
}
