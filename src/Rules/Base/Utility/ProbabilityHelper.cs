namespace MurvexHelper;

/// <summary>Chance: a single throw, a pick, and the weighted draw behind every random reward.</summary>
public static class ProbabilityHelper
{
    /// <summary>True with the given probability, 0 to 1.</summary>
    public static bool isIn(float p) => p >= RandomSource.Current.Range(0f, 1f);

    /// <summary>Any element, each equally likely; the default value for an empty list.</summary>
    public static T? getRand<T>(IReadOnlyList<T>? list)
    {
        if (list is { Count: > 0 })
            return list[RandomSource.Current.Range(0, list.Count)];

        if (Logx.isActive)
            Logx.warn("list is null or empty");
        return default;
    }

    /// <summary>Picks one of several ids, each as often as its weight says.</summary>
    public class Selector
    {
        private readonly List<Data> m_datas = [];

        /// <summary>Weights need no common total. Equal ids are not merged.</summary>
        public void add(int id, float probability) => m_datas.Add(new Data(id, probability));

        public void clear() => m_datas.Clear();

        /// <summary>
        /// Never an entry without weight while another has one. When none has any, one of them; 0 when there are none.
        /// </summary>
        public int selectId()
        {
            float total = m_datas.Sum(data => Math.Max(data.probability, 0f));
            float draw = RandomSource.Current.Range(0f, total);
            SystemHelper.shuffle1(m_datas);
            if (total <= 0f)
                return m_datas.Count > 0 ? m_datas[0].id : 0;

            // The weights are added in another order than for the total, so a draw near it may exceed the last sum:
            // then the last entry that has a weight is the one.
            int selected = 0;
            float sum = 0f;
            foreach (Data data in m_datas)
            {
                if (data.probability <= 0f)
                    continue;

                selected = data.id;
                sum += data.probability;
                if (draw <= sum)
                    break;
            }

            return selected;
        }

        private readonly record struct Data(int id, float probability);
    }
}
