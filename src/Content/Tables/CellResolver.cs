/*
 * Replaces names in table cells by numbers: Resolve walks the lines of a file, the pattern picks
 * the names out of each cell, and Find looks them up among the texts or the public enumerations of
 * the game. A name that is not found becomes a fault of the build and a 0 in the cell.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Fernhoof.Base;

namespace Fernhoof.Content.Tables;

/// <summary>Turns the names that people write in cells into the numbers that the game reads.</summary>
public sealed partial class CellResolver(TextSource texts, AssetBuild build)
{
    /// <summary>
    /// Keyed by the bare type name, so two public enumerations of the same name in different
    /// namespaces would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<string, Type> s_enumerations = typeof(GameTableHelper).Assembly.GetTypes()
        .Where(type => type.IsEnum && type.IsPublic)
        .ToDictionary(type => type.Name);

    public TableSource Resolve(string name, TsvFile file) =>
        new(name, file.Header, [.. file.Lines.Select(line => new SourceRow(file, line, Resolve(file, line)))]);

    private List<string> Resolve(TsvFile file, TsvLine line)
    {
        List<string> cells = [];
        for (int cell = 0; cell < line.Cells.Count; cell++)
        {
            string text = line.Cells[cell];
            cells.Add(NamePattern().Replace(text, name => Find(name.Value) ?? Report(name.Value, cell)));
        }

        return cells;

        // Returning a number instead of throwing lets the remaining names be resolved and reported
        // in the same run.
        string Report(string name, int cell)
        {
            build.Fault(file.Fault(line, cell, $"There is no {(name[0] == '@' ? "text" : "member")} '{name}'."));
            return "0";
        }
    }

    private string? Find(string name)
    {
        if (name[0] == '@')
            return texts.TryGetId(name[1..], out int id) ? id.ToString(CultureInfo.InvariantCulture) : null;

        // The pattern lets through just one dot, so there are exactly two parts.
        string[] parts = name.Split('.');
        return s_enumerations.TryGetValue(parts[0], out Type? type) && Enum.TryParse(type, parts[1], out object? value)
            ? ((Enum)value).ToString("D")
            : null;
    }

    // A whole cell, or a piece of a list: @code or eEnumeration.Member.
    [GeneratedRegex(@"(?<=^|,)(@\w+|e[A-Z]\w*\.[A-Za-z_]\w*)(?=,|$)")]
    private static partial Regex NamePattern();
}
