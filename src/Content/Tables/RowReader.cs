/*
 * Parses each row with the row class of the game itself, so a table is tested by the same code
 * that will load it. While rows are read, a static event of TableRow carries bad cells to the
 * local Report, which turns them into faults at the current row.
 */
using Fernhoof.Base;
using MurvexHelper;

namespace Fernhoof.Content.Tables;

/// <summary>Reads the rows of a table as the game will, and reports what does not read as its column wants.</summary>
public static class RowReader
{
    public static void Check(GameTable table, TableSource source, AssetBuild build)
    {
        Type rowType = FindRowType(table.create().GetType());
        HashSet<int> ids = [];
        SourceRow? current = null;
        // The event is static: without the removal in the finally block, faults of later tables
        // would also be reported against this one.
        TableRow.badCell += Report;
        try
        {
            foreach (SourceRow row in source.Rows)
            {
                // Set before parsing, because Report reads it while parse runs.
                current = row;
                var read = (TableRow)Activator.CreateInstance(rowType)!;
                int column = 0;
                read.parse([.. row.Cells], ref column);

                if (!ids.Add(read.id))
                    build.Fault(row.Fault(0, $"The id {read.id} stands in this table twice."));

                // The loop ends at the first wrong count, as the rows after it would most likely
                // repeat the fault. The String table is exempt.
                if (column != row.Cells.Count && table.key != eTable.String)
                {
                    build.Fault(row.Fault(0, $"The game reads {column} columns of this table, it has {row.Cells.Count}."));
                    break;
                }
            }
        }
        finally
        {
            TableRow.badCell -= Report;
        }

        void Report(int cell, string fault) => build.Fault(current!.Fault(cell,
            $"'{current.Cells.ElementAtOrDefault(cell)}' is {fault} ({source.Header.ElementAtOrDefault(cell)})."));
    }

    private static Type FindRowType(Type table)
    {
        Type type = table;
        // Climbs from the concrete table to its nearest generic base, whose first type argument is
        // the row type.
        while (!type.IsGenericType)
            type = type.BaseType ?? throw new ArgumentException($"{table} is no table.");

        return type.GenericTypeArguments[0];
    }
}
