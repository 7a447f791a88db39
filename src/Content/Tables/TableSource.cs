using System.Text;

namespace Fernhoof.Content.Tables;

/// <summary>A table on its way into the game: plain cells, and for each row the line that it comes from.</summary>
public sealed record TableSource(string Name, IReadOnlyList<string> Header, IReadOnlyList<SourceRow> Rows)
{
    /// <summary>The form that the game loads.</summary>
    public string ToText()
    {
        StringBuilder text = new();
        text.AppendJoin('\t', Header).Append('\n');
        foreach (SourceRow row in Rows)
            text.AppendJoin('\t', row.Cells).Append('\n');

        return text.ToString();
    }
}

public sealed record SourceRow(TsvFile File, TsvLine Line, IReadOnlyList<string> Cells)
{
    public ContentFault Fault(int cell, string message) => File.Fault(Line, cell, message);
}
