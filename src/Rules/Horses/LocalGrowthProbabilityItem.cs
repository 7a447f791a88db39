namespace Fernhoof.Horses;

/// <summary>
/// The odds of one thing that is decided when a foal grows up. Outcomes stand in rising order; their weights are
/// percentages, but need not add up to 100.
/// </summary>
public class LocalGrowthProbabilityItem
{
    public class Data
    {
        [Serialized] private int m_id;
        [Serialized] private eBuff m_buffType;
        [Serialized] private float m_probability;
        [Serialized] private float m_oriProbability;

        /// <summary>The grade, track type or quality that this outcome gives.</summary>
        public int id => m_id;

        /// <summary>The kind of growth item that moves it.</summary>
        public eBuff buffType => m_buffType;
        public float probability { get => m_probability; set => m_probability = Math.Clamp(value, 0f, 100f); }

        /// <summary>The weight at conception.</summary>
        public float oriProbability { get => m_oriProbability; set => m_oriProbability = value; }
        public bool isUpgraded => m_probability > m_oriProbability;

        public Data()
        {
        }

        public Data(int id, eBuff buffType, float probability)
        {
            m_id = id;
            m_buffType = buffType;
            this.probability = probability;
            m_oriProbability = probability;
        }
    }

    [Serialized] private List<Data> m_datas = [];
    [Serialized] private eGrowth m_growthType;

    public int dataCount => m_datas.Count;
    public eGrowth growthType => m_growthType;

    public LocalGrowthProbabilityItem()
    {
    }

    public LocalGrowthProbabilityItem(eGrowth growthType)
    {
        m_growthType = growthType;
    }

    public void addData(int id, eBuff buffType, float probability) => m_datas.Add(new Data(id, buffType, probability));

    public Data? getData(int index) => index >= 0 && index < m_datas.Count ? m_datas[index] : null;

    public Data? findData(int id) => m_datas.Find(data => data.id == id);

    /// <summary>Index of the lowest outcome that is still possible, -1 when none is.</summary>
    public int findFirstIndex()
    {
        int index = m_datas.FindIndex(data => data.probability > 0f);
        if (index < 0 && Logx.isActive)
            Logx.error("Failed findFirstIndex()");
        return index;
    }

    public bool isEnough(int index, float probability) => m_datas[index].probability >= probability;

    public void use(int index, float probability) => m_datas[index].probability -= probability;

    public void addProbability(int index, float probability) => m_datas[index].probability += probability;

    public float getProbability(int index) => m_datas[index].probability;

    public float getProbability(eBuff buffType) => m_datas.Find(data => data.buffType == buffType)?.probability ?? 0f;

    /// <summary>Moves weight from the lowest possible outcome to each of the one or two above it.</summary>
    public void useGradeOrQuality(float probability)
    {
        int first = findFirstIndex();
        if (first < 0)
            return;

        for (int target = first + 1; target < m_datas.Count && target - first <= 2; target++)
        {
            float give = probability;
            if (!isEnough(first, give))
            {
                // The lowest outcome gives its last weight and drops out; the next one pays the rest.
                float have = getProbability(first);
                use(first, have);
                addProbability(target, have);
                first++;
                if (first >= m_datas.Count - 1)
                    return;
                give -= have;
            }
            use(first, give);
            addProbability(target, give);
        }
    }

    /// <summary>Raises one surface. The others pay for it: each up to half, the likeliest all that is left.</summary>
    public void useTrack(eBuff buffType, float probability)
    {
        foreach (Data data in m_datas.Where(data => data.buffType == buffType))
            data.probability += probability;

        List<Data> others = [.. m_datas.Where(data => data.buffType != buffType).OrderBy(data => data.probability)];
        float remaining = probability;
        float half = probability * 0.5f;
        foreach (Data data in others.Where(data => data.probability > 0f))
        {
            float share = data == others[^1] ? remaining : Math.Min(half, data.probability);
            data.probability -= share;
            remaining -= share;
        }
    }

    /// <summary>Whether a growth item can still change anything.</summary>
    public bool isEnableUse() => m_growthType == eGrowth.Track || m_datas.TrueForAll(data => data.probability < 100f);

    /// <summary>Null only when there are no outcomes.</summary>
    public Data? draw()
    {
        if (m_datas.Count == 0)
            return null;

        if (Logx.isActive)
            Logx.trace("growth draw {0}", m_growthType);
        var selector = new ProbabilityHelper.Selector();
        for (int i = 0; i < m_datas.Count; i++)
        {
            if (Logx.isActive)
                Logx.trace("growth draw id {0}, probability {1}", m_datas[i].id, m_datas[i].probability);
            selector.add(i, m_datas[i].probability);
        }

        Data selected = m_datas[selector.selectId()];
        if (Logx.isActive)
            Logx.trace("growth draw select {0}, buffType {1}, probability {2}", selected.id, selected.buffType, selected.probability);
        return selected;
    }
}
