/*
 * Runs the check of saved ids on a small table in a temporary folder and compares its faults word
 * for word. Each case pairs the ids that saved farms hold with the ids the table has now. A second
 * test asks for a build step whose input does not exist.
 */
using Fernhoof.Content;
using Fernhoof.Content.Tables;

namespace Fernhoof.Tests.Content.Tables;

public class SavedIdsTests
{
    [TestCase("1-3,7", "1 2 3 7")]
    [TestCase("1-3", "1 2 3 4 5",
        "Pets.tsv(5,1): error: The id 4 is new: write ,4 at the end of line 3 of saved-ids.tsv, too.",
        "Pets.tsv(6,1): error: The id 5 is new: write ,5 at the end of line 3 of saved-ids.tsv, too.")]
    [TestCase("1-3", "1 20 3", "Pets.tsv(3,1): error: The id 20 is new, and 2 is gone, which saved farms hold. Give the row its old id back.")]
    [TestCase("1-3", "1 3", "saved-ids.tsv(3,3): error: Pets has no id 2 any more, but saved farms hold it. Put the row back.")]
    [TestCase("1-3,", "1 2 3", "saved-ids.tsv(3,3): error: '1-3,' is no list of ids such as 1-3,7.")]
    public void whoChangesIdsIsToldWhatToDo(string saved, string ids, params string[] faults)
    {
        string folder = Directory.CreateTempSubdirectory("ids").FullName;
        try
        {
            File.WriteAllText(Path.Combine(folder, SavedIds.FileName), $"table\tcolumn\tids\n# a remark\nPets\tid\t{saved}\n");
            File.WriteAllText(Path.Combine(folder, "Pets.tsv"), "id\n" + ids.Replace(' ', '\n'));
            var build = new AssetBuild(folder, folder);
            TsvFile pets = TsvFile.Read(build.ContentPath("Pets.tsv"), build);

            SavedIds.Check([new TableSource("Pets", pets.Header, [.. pets.Lines.Select(line => new SourceRow(pets, line, line.Cells))])], build);

            // GetFileName cuts the temporary folder off the front of the fault's text. This works
            // as long as no message holds a slash, because it keeps what follows the last one.
            Assert.That(build.Faults.Select(static fault => Path.GetFileName(fault.ToString())), Is.EqualTo(faults));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Test]
    public void aMissingFileIsNamed()
    {
        var build = new AssetBuild("nowhere", "nowhere");
        // The step's action fails the test if it runs, so a missing input must be reported before
        // anything is made.
        build.Step("tables", [build.ContentPath(SavedIds.FileName)], static () => Assert.Fail("There is nothing to make."));
        Assert.That(build.Faults.Single().ToString(), Is.EqualTo($"{build.ContentPath(SavedIds.FileName)}: error: The build needs this file. Put it back."));
    }
}
