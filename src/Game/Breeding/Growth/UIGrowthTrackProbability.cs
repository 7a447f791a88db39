/*
 * Adds the track type's icon to the base display of one probability; an id without a row in
 * TrackTypeTable sets no icon.
 */
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

public class UIGrowthTrackProbability : UIGrowthProbability
{
    public override void initialize(int id, float probability, bool isUpgraded)
    {
        base.initialize(id, probability, isUpgraded);
        if (GameTableHelper.instance.getRow<TrackTypeRow>(eTable.TrackTypeTable, id) is { } row)
            setIcon(row.iconId);
    }
}
