/*
 * Reads the kinds of training from the game's tables and tells what a plan costs a horse in
 * condition. Once the rows are loaded, loadDone groups their ids by type for getEnumerator.
 * getDecreaseCondition does not use these groups: it finds a row by its id, which has to equal the
 * number of the type.
 */
namespace Fernhoof.Training;

/// <summary>A kind of training. The row id is the type.</summary>
public class TrainingRow : TableRow
{
    public int nameId { get; private set; }
    public eTraining type { get; private set; }

    /// <summary>Condition that each point costs.</summary>
    public int decreaseCondition { get; private set; }

    public int getExp { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        type = toEnum<eTraining>(cells, ref column);
        decreaseCondition = toInt(cells, ref column);
        getExp = toInt(cells, ref column);
    }
}

public class TrainingTable : Table<TrainingRow>
{
    private readonly Dictionary<eTraining, List<int>> m_idsByTraining = [];

    public void setIdsByTraining()
    {
        // Sorted first, so that each list runs by ascending id. The lists are only added to, so a
        // second call would enter the ids twice.
        foreach (TrainingRow row in rows.OrderBy(row => row.id))
        {
            if (!m_idsByTraining.TryGetValue(row.type, out List<int>? ids))
                m_idsByTraining[row.type] = ids = [];

            ids.Add(row.id);
        }
    }

    public IEnumerator<int> getEnumerator(eTraining trainingType) =>
        (m_idsByTraining.GetValueOrDefault(trainingType) ?? []).GetEnumerator();

    /// <summary>The condition that a whole plan costs.</summary>
    public int getDecreaseCondition(LocalTraining training)
    {
        int condition = 0;
        IEnumerator<LocalTraining.Stat> stats = training.getStatEnumerator();
        while (stats.MoveNext())
        {
            TrainingRow? row = rows.FirstOrDefault(row => row.id == (int)stats.Current.type);
            // A type without a row costs nothing. Three points at a decreaseCondition of 2 add 6.
            if (row != null && stats.Current.value > 0)
                condition += row.decreaseCondition * stats.Current.value;
        }

        return condition;
    }

    protected override void loadDone()
    {
        base.loadDone();

        setIdsByTraining();
    }
}
