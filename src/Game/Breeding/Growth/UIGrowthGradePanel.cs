/*
 * Gives the shared panel its cells for grades, one per place.
 */
namespace Fernhoof.Breeding;

public class UIGrowthGradePanel : UIGrowthPanel
{
    protected override UIGrowthProbability? loadProbability() => load<UIGrowthGradeProbability>(eResource.UIGrowthGradeProbability);
}
