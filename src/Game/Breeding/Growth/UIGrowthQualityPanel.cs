namespace Fernhoof;

public class UIGrowthQualityPanel : UIGrowthPanel
{
    protected override UIGrowthProbability? loadProbability() => load<UIGrowthQualityProbability>(eResource.UIGrowthQualityProbability);
}
