using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>The odds of one side of a growing foal: its grade, the ground it will like, or its quality.</summary>
public abstract class UIGrowthPanel : Component
{
    public eGrowth m_growthType = eGrowth.Grade;

    /// <summary>A place for each of the odds, in their order.</summary>
    public List<SceneObject> m_probabilitiesParents = [];

    private readonly List<UIGrowthProbability> m_probabilities = [];
    private string m_horseUuid = "";

    public eGrowth growthType => m_growthType;

    public string horseUuid => m_horseUuid;

    /// <summary>Without a foal there is no panel.</summary>
    public virtual void initialize(LocalMyHorse? horse, bool runPoundingScaleEffect)
    {
        m_horseUuid = horse?.uuid ?? "";
        Owner.SetActive(horse is not null);
        if (horse is null)
            return;

        if (m_probabilities.Count == 0)
            loadProbabilities();
        setProbabilities(horse.growthProbability.findItem(m_growthType), isProbabilityEffect: false);
        if (runPoundingScaleEffect)
            this.runPoundingScaleEffect();
    }

    public void setProbabilities(LocalGrowthProbabilityItem? item, bool isProbabilityEffect)
    {
        // The best come last: where there is no room for all, those are seen.
        int first = Math.Max(0, (item?.dataCount ?? 0) - m_probabilities.Count);
        for (int i = 0; i < m_probabilities.Count; i++)
        {
            LocalGrowthProbabilityItem.Data? data = item?.getData(first + i);
            m_probabilities[i].initialize(data?.id ?? 0, data?.probability ?? 0f, data is { isUpgraded: true });
            if (isProbabilityEffect && data is not null)
                m_probabilities[i].runProbabilityEffect();
        }
    }

    public virtual void runPoundingScaleEffect() => GetComponent<UIPoundingScaleEffect>()?.run();

    protected abstract UIGrowthProbability? loadProbability();

    protected static T? load<T>(eResource resource)
        where T : UIGrowthProbability => GameResourceHelper.getInstance().instantateNotPool<T>((int)resource);

    private void loadProbabilities()
    {
        foreach (SceneObject place in m_probabilitiesParents)
        {
            if (loadProbability() is not { } probability)
                continue;

            UIHelper.setParent(place, probability.Owner, SetParentOption.notFullAndReset());
            m_probabilities.Add(probability);
        }
    }
}
