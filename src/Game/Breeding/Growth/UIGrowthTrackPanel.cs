/*
 * Shows a foal's track odds with the track kind of probability widget.
 */
namespace Fernhoof.Breeding;

public class UIGrowthTrackPanel : UIGrowthPanel
{
    protected override UIGrowthProbability? loadProbability() => load<UIGrowthTrackProbability>(eResource.UIGrowthTrackProbability);
}
