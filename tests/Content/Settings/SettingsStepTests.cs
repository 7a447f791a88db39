/*
 * Checks the settings files of the game against the types that read them, and that a mistake is
 * reported with its file, line and column. Files for services are checked directly; a type of null
 * there means the non-public Catalog inside LocalLeagueBackend, which typeof cannot reach from
 * here. Mistakes are made in a temporary copy, on which the whole settings step is run.
 */
using System.Reflection;
using Fernhoof.Content;
using Fernhoof.Content.Settings;
using Fernhoof.Leagues;
using Fernhoof.Services;

namespace Fernhoof.Tests.Content.Settings;

public class SettingsStepTests
{
    private static string Folder => Path.Combine(SourceTree.Root, "content", "settings");

    /// <summary>The build knows only the settings of the rules.</summary>
    [TestCase("AdSettings", typeof(AdSettings))]
    [TestCase("MoreGames", typeof(AppData))]
    [TestCase("OnlineCatalog", null)]
    public void ServicesFindTheirSettings(string name, Type? type) => Assert.That(
        SettingsStep.Check(Path.Combine(Folder, name + ".json"), type ?? typeof(LocalLeagueBackend).GetNestedType("Catalog", BindingFlags.NonPublic)!),
        Is.Empty);

    /// <summary>
    /// The pairs in brackets are line and column in the real file, so adding or removing lines
    /// above these settings means changing the numbers here.
    /// </summary>
    [TestCase("GameSettings", "\"timeRate\"", "\"timeRat\"", "(25,7): error: There is no such setting (m_race.raceValue.timeRat).")]
    [TestCase("GameSettings", "\"speedSeed\": 136", "\"speedSeed\": -136", "(15,7): error: -136 is not between 0 and 1000 (m_race.raceValue.speedSeed).")]
    [TestCase("GameSettings", "\"timeRate\": 1", "\"timeRate\": \"fast\"", "(25,19): error: A number is expected.")]
    [TestCase("GameSettings", "[0, 0.25,", "[0, -0.25,", "(34,7): error: -0.25 is not between 0 and 1000", Description = "One of a list")]
    [TestCase("AESSettings", "Hpus6N", "Hpus6M", ": error: The keys of 'db' have changed")]
    public void ChangedSettingsAreNamedWithTheirPlace(string name, string old, string changed, string fault)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("settings");
        try
        {
            string file = Path.Combine(folder.CreateSubdirectory("settings").FullName, name + ".json");
            // If the old text is no longer in the file, Replace changes nothing and the expected
            // fault does not appear.
            File.WriteAllText(file, File.ReadAllText(Path.Combine(Folder, name + ".json")).Replace(old, changed, StringComparison.Ordinal));
            AssetBuild build = new(folder.FullName, Path.Combine(folder.FullName, "assets"));

            SettingsStep.Run(build);

            // Exactly one fault must begin like this. It may go on after that, and other faults
            // may stand beside it.
            Assert.That(build.Faults.Select(found => found.ToString()), Has.One.StartsWith(file + fault));
        }
        finally
        {
            // Runs after a failed check too, so no copies are left behind.
            folder.Delete(recursive: true);
        }
    }
}
