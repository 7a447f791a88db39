/*
 * Totals the payouts by buffId, with one Stat for each, and counts them.
 */
namespace Fernhoof.Items;

/// <summary>The bonuses that collections have paid so far.</summary>
public class LocalItemCollectionStat
{
    public class Stat
    {
        public int buffId;
        public float value;
    }

    [Serialized] private int m_addCount;
    [Serialized] private List<Stat> m_stats = [];

    public int addCount => m_addCount;

    public Stat addStat(int buffId, float value)
    {
        m_addCount++;
        Stat? stat = findStat(buffId);
        if (stat == null)
        {
            stat = new Stat { buffId = buffId };
            m_stats.Add(stat);
        }
        // Payouts for one buffId add up: 0.5 and then 0.25 leave a value of 0.75, with addCount at
        // 2. The Stat returned is the stored one.
        stat.value += value;
        return stat;
    }

    public Stat? findStat(int buffId) => m_stats.Find(stat => stat.buffId == buffId);

    public float getStatValue(int buffId) => findStat(buffId)?.value ?? 0f;
}
