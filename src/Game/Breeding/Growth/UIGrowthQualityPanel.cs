/*
 * Gives the shared panel its cells for qualities, one per place.
 */
namespace Fernhoof.Breeding;

public class UIGrowthQualityPanel : UIGrowthPanel
{
    protected override UIGrowthProbability? loadProbability() => load<UIGrowthQualityProbability>(eResource.UIGrowthQualityProbability);
}
