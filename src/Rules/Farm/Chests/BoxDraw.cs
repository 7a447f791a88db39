namespace Fernhoof.Farm;

/// <summary>Draws the contents of a box: which items, and how the box's total is split among them.</summary>
public static class BoxDraw
{
    private const int FirstGrade = (int)eItemGrade.Grade1;
    private const int LastGrade = (int)eItemGrade.Grade4;

    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>In the order drawn. None when the tables give the box nothing.</summary>
    public static List<ProtocolGetBoxItem.Data>? draw(ItemBoxRow box)
    {
        var grades = Tables.getTable<ItemBoxGradeTable>(eTable.ItemBoxGrade).findItemBoxGradeRows(box.id);
        var picks = drawGrades(grades, box.getItem);
        var entries = new List<ProtocolGetBoxItem.Data>();
        foreach (var pick in picks)
        {
            int itemId = drawItem(pick, entries);
            if (Tables.getRow<ItemRow>(eTable.Item, itemId) is null)
                return null;

            entries.Add(new ProtocolGetBoxItem.Data { itemId = itemId, itemGrade = pick.itemGrade, itemCountRate = pick.itemTotalRate });
        }

        if (entries.Count == 0)
            return null;

        splitTotal(entries, findSpareRate(grades, entries), box.itemTotal);
        return entries;
    }

    /// <summary>
    /// Each grade has a share of the total, divided among its entries. The share of grades that were not drawn goes to
    /// those that were. Rounding is made good by one more or less for the first entries.
    /// </summary>
    public static void splitTotal(List<ProtocolGetBoxItem.Data> entries, float spareRate, int total)
    {
        int drawnGrades = entries.Select(entry => entry.itemGrade).Distinct().Count();
        foreach (var entry in entries)
        {
            float spare = drawnGrades < 2 || spareRate <= 0f
                ? spareRate / drawnGrades
                : spareRate * (entry.itemCountRate / (100f - spareRate));
            int sharing = entries.Count(other => other.itemGrade == entry.itemGrade);
            float count = (spare + entry.itemCountRate) * 0.01f * total / sharing;
            entry.itemCount = Math.Max((int)MathF.Round(count), 1);
        }

        int missing = total - entries.Sum(entry => entry.itemCount);
        foreach (var entry in entries)
        {
            if (missing > 0)
            {
                entry.itemCount++;
                missing--;
            }
            else if (missing < 0 && entry.itemCount > 1)
            {
                entry.itemCount--;
                missing++;
            }
        }
    }

    private static List<ItemBoxGradeRow> drawGrades(List<ItemBoxGradeRow> grades, int count)
    {
        var picks = new List<ItemBoxGradeRow>();
        if (!grades.Exists(row => row.gradeRand > 0f))
            return picks;

        var selector = new ProbabilityHelper.Selector();
        foreach (var row in grades.Where(row => row.gradeRand > 0f))
            selector.add(row.itemGrade, row.gradeRand);

        for (int i = 0; i < count; i++)
        {
            int grade = selector.selectId();
            picks.Add(grades.Find(row => row.itemGrade == grade)!);
        }

        return picks;
    }

    /// <summary>An item that is not in the box yet, as long as the group has one.</summary>
    private static int drawItem(ItemBoxGradeRow pick, List<ProtocolGetBoxItem.Data> drawn)
    {
        var candidates = Tables.getTable<ItemRandTable>(eTable.ItemRand).findItemRandRows(pick.itemRandGroup, pick.itemGrade)
            .FindAll(row => row.itemRand > 0f);
        var fresh = candidates.FindAll(row => !drawn.Exists(entry => entry.itemId == row.itemId));
        var selector = new ProbabilityHelper.Selector();
        foreach (var row in fresh.Count > 0 ? fresh : candidates)
            selector.add(row.itemId, row.itemRand);

        return candidates.Count == 0 ? 0 : selector.selectId();
    }

    private static float findSpareRate(List<ItemBoxGradeRow> grades, List<ProtocolGetBoxItem.Data> entries)
    {
        float spare = 0f;
        for (int grade = FirstGrade; grade <= LastGrade; grade++)
        {
            var row = grades.Find(row => row.itemGrade == grade);
            if (row is { gradeRand: > 0f } && !entries.Exists(entry => entry.itemGrade == grade))
                spare += row.itemTotalRate;
        }

        return spare;
    }
}
