namespace Fernhoof.Base;

/// <summary>Draws of table rows.</summary>
internal static class RowDraws
{
    /// <summary>Any row, each as likely as the others; null when there is none.</summary>
    public static T? draw<T>(this IReadOnlyList<T> rows) where T : TableRow =>
        rows.Count == 0 ? null : rows[RandomSource.Current.Range(0, rows.Count)];

    /// <summary>A row by its weight; null when there is none.</summary>
    public static T? draw<T>(this IReadOnlyList<T> rows, Func<T, float> weight) where T : TableRow
    {
        // The selector answers 0 for "nothing", so the places count from 1.
        ProbabilityHelper.Selector selector = new();
        for (int row = 0; row < rows.Count; row++)
            selector.add(row + 1, weight(rows[row]));

        return rows.ElementAtOrDefault(selector.selectId() - 1);
    }
}
