namespace Fernhoof;

public class UIGrowthQualityPanel : UIGrowthPanel
{
    /// <summary>Begins with the lowest quality that is still possible, and ends at most with the best.</summary>
    public override void setProbabilities(LocalGrowthProbabilityItem? item, bool isProbabilityEffect)
    {
        int start = Enumerable.Range(0, item?.dataCount ?? 0).FirstOrDefault(i => item!.getProbability(i) > 0f);
        int latest = Math.Max(0, (item?.dataCount ?? 0) - probabilityCount);
        setProbabilities(item, isProbabilityEffect, Math.Min(start, latest));
    }

    protected override UIGrowthProbability? loadProbability() => load<UIGrowthQualityProbability>(eResource.UIGrowthQualityProbability);
}
