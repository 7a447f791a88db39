namespace Fernhoof.Content.Tables;

/// <summary>
/// A table as people write it: tab separated, the first line names the columns. Lines that start with # and columns
/// whose name does are for people only and are not in here.
/// </summary>
public sealed class TsvFile
{
    private readonly List<int> _columns = [];

    private TsvFile(string path) => Path = path;

    public string Path { get; }
    public IReadOnlyList<string> Header { get; private set; } = [];
    public IReadOnlyList<TsvLine> Lines { get; private set; } = [];

    /// <summary>Reports lines that do not have as many cells as the header.</summary>
    public static TsvFile Read(string path, AssetBuild build)
    {
        TsvFile file = new(path);
        string[] lines = File.ReadAllLines(path);
        int headerLine = Array.FindIndex(lines, IsContent);
        if (headerLine < 0)
        {
            build.Fault(new(path, 0, 0, "The table has no header."));
            return file;
        }

        string[] header = lines[headerLine].Split('\t');
        file._columns.AddRange(Enumerable.Range(0, header.Length).Where(column => !header[column].StartsWith('#')));
        file.Header = file.Pick(header);

        List<TsvLine> content = [];
        for (int line = headerLine + 1; line < lines.Length; line++)
        {
            if (!IsContent(lines[line]))
                continue;

            string[] cells = lines[line].Split('\t');
            if (cells.Length > header.Length || cells.Length <= file._columns[^1])
            {
                build.Fault(new(path, line + 1, 0, $"The line has {cells.Length} cells, the header {header.Length}."));
                continue;
            }

            content.Add(new(line + 1, file.Pick(cells)));
        }

        file.Lines = content;
        return file;
    }

    public ContentFault Fault(TsvLine line, int cell, string message) =>
        new(Path, line.Number, cell < _columns.Count ? _columns[cell] + 1 : 0, message);

    private static bool IsContent(string line) => !string.IsNullOrWhiteSpace(line) && !line.StartsWith('#');

    private List<string> Pick(string[] cells) => [.. _columns.Select(column => cells[column])];
}

/// <summary>A line of a table: where it stands in its file, counted from 1, and its cells.</summary>
public sealed record TsvLine(int Number, List<string> Cells);
