namespace MurvexHelper;

/// <summary>A loaded table, whatever its rows are.</summary>
public interface ITable
{
    int rowCount { get; }

    void load(string filename, Crypto crypto);

    void loadText(string text);

    TableRow? getRow(int row);

    bool existRow(int row);

    int[] getSortIds();

    /// <summary>The rows with this id.</summary>
    List<TableRow> getRowList(int type);
}
