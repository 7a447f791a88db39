/*
 * Keeps a plan as a list of ability and amount pairs that the constructors fill through addStat.
 * Pairs are appended and not merged, so an ability added twice has two entries, and both count in
 * the total.
 */
namespace Fernhoof.Base;

/// <summary>A training plan: which abilities a horse trains, and by how much.</summary>
public class LocalTraining
{
    public class Stat
    {
        public eTraining type;
        public int value;
    }

    [Serialized] private List<Stat> m_stats = [];

    public bool isEmpty => m_stats.Count == 0;

    public LocalTraining()
    {
    }

    public LocalTraining(LocalTraining source)
    {
        foreach (Stat stat in source.m_stats)
            addStat(stat);
    }

    public LocalTraining(eTraining type, int value)
    {
        addStat(type, value);
    }

    public LocalTraining(List<eTraining> types, int value)
    {
        foreach (eTraining type in types)
            addStat(type, value);
    }

    public void addStat(eTraining type, int value) => m_stats.Add(new Stat { type = type, value = value });

    /// <summary>
    /// Makes a new Stat from the two values, so a copied plan shares no entries with its source.
    /// </summary>
    public void addStat(Stat stat) => addStat(stat.type, stat.value);

    public IEnumerator<Stat> getStatEnumerator() => m_stats.GetEnumerator();

    /// <summary>
    /// Amounts of zero or less drop out: Speed 3 with Gallop 0 gives only Speed.
    /// </summary>
    public List<eTraining> getActiveTrainingTypes() => [.. m_stats.Where(stat => stat.value > 0).Select(stat => stat.type)];

    public int getTotalStat() => m_stats.Sum(stat => stat.value);
}
