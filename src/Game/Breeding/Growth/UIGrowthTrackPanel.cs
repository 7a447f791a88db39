namespace Fernhoof;

public class UIGrowthTrackPanel : UIGrowthPanel
{
    protected override UIGrowthProbability? loadProbability() => load<UIGrowthTrackProbability>(eResource.UIGrowthTrackProbability);
}
