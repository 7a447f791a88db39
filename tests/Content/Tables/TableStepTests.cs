using Fernhoof.Content;
using Fernhoof.Content.Tables;

namespace Fernhoof.Tests.Content.Tables;

public class TableStepTests
{
    private string _folder = "";

    [SetUp]
    public void CopyContent()
    {
        _folder = Directory.CreateTempSubdirectory("content").FullName;
        foreach (string folder in new[] { "tables", "strings", "settings" })
        {
            Directory.CreateDirectory(Path.Combine(_folder, folder));
            foreach (string file in Directory.GetFiles(Path.Combine(SourceTree.Root, "content", folder)))
                File.Copy(file, Path.Combine(_folder, folder, Path.GetFileName(file)));
        }
    }

    [TearDown]
    public void RemoveContent() => Directory.Delete(_folder, true);

    [TestCase("fee", "12O", "'12O' is no whole number (fee).")]
    [TestCase("needHorseGrades", "1,", "'1,' is no list of Int32 (needHorseGrades).")]
    [TestCase("trackType", "9", "'9' is no ePreferenceTrack (trackType).")]
    [TestCase("nameId", "@no_such_text", "There is no text '@no_such_text'.")]
    [TestCase("trackType", "ePreferenceTrack.Gras", "There is no member 'ePreferenceTrack.Gras'.")]
    public void OneWrongCellIsNamedWithItsPlace(string column, string value, string message)
    {
        string file = Path.Combine(_folder, "tables", "RaceTable.tsv");
        string[] lines = File.ReadAllLines(file);
        int header = Array.FindIndex(lines, line => line.StartsWith("id\t", StringComparison.Ordinal));
        int cell = Array.IndexOf(lines[header].Split('\t'), column);
        string[] cells = lines[^1].Split('\t');
        cells[cell] = value;
        lines[^1] = string.Join('\t', cells);
        File.WriteAllLines(file, lines);

        AssetBuild build = new(_folder, Path.Combine(_folder, "assets"));
        TableStep.Run(build);

        Assert.That(build.Faults.Select(fault => fault.ToString()), Is.EqualTo(new[] { $"{file}({lines.Length},{cell + 1}): error: {message}" }));
        Assert.That(build.Report(), Is.EqualTo(1));
    }
}
