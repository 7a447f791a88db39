namespace Fernhoof.Rewards;

/// <summary>The rewards along the bar of crowns, each at its place.</summary>
public class UICrownRewardItems
{
    public List<UICrownRewardItem> m_items = [];

    private int m_crown;

    public void initialize(LocalCrownRewards crownRewards)
    {
        m_crown = crownRewards.crown;
        int index = 0;
        for (var rewards = crownRewards.getEnumerator(); rewards.MoveNext() && index < m_items.Count; index++)
            m_items[index].initialize(index, crownRewards.lastReceiveIndex, rewards.Current);
    }

    public SceneObject getIcon(int index) => m_items[Math.Clamp(index, 0, m_items.Count - 1)].icon;

    /// <summary>The bar ends at a reward exactly when there are crowns enough for it.</summary>
    public float getFillAmount()
    {
        int before = 0;
        for (int i = 0; i < m_items.Count; i++)
        {
            int needed = m_items[i].crownCount;
            if (m_crown <= needed)
                return (i + ((m_crown - before) / (float)Math.Max(1, needed - before))) / m_items.Count;
            before = needed;
        }

        return 1f;
    }
}
