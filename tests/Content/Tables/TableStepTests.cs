/*
 * Puts mistakes into a throwaway copy of the game's content and checks which faults the build
 * steps report, and at which place. The setup makes a fresh copy for each test, ChangeCell edits
 * one cell of it and returns the place as a fault would name it, and the step under test fills the
 * build's list of faults. Several tests compare that whole list, so one mistake must not draw a
 * second message. The tests for Thai line ends and for fonts leave the copy alone.
 */
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Content;
using Fernhoof.Content.Settings;
using Fernhoof.Content.Tables;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests.Content.Tables;

public class TableStepTests
{
    /// <summary>
    /// Root of the copy, new for each test and deleted after it, so a test may overwrite files here
    /// without touching the real content.
    /// </summary>
    private string _folder = "";

    [SetUp]
    public void CopyContent()
    {
        _folder = Directory.CreateTempSubdirectory("content").FullName;
        // GetFiles does not look into subfolders, so strings/languages has to be listed beside
        // strings. A new subfolder that the steps read must be added here, too.
        foreach (string folder in new[] { "tables", "strings", "strings/languages", "settings" })
        {
            Directory.CreateDirectory(Path.Combine(_folder, folder));
            foreach (string file in Directory.GetFiles(Path.Combine(SourceTree.Root, "content", folder)))
                File.Copy(file, Path.Combine(_folder, folder, Path.GetFileName(file)));
        }

        // This file lies in the content folder itself, which the loop above does not copy. The
        // case with a lost Daily_MissionTable id depends on it.
        File.Copy(Path.Combine(SourceTree.Root, "content", SavedIds.FileName), Path.Combine(_folder, SavedIds.FileName));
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
        // Row -1 is the last row of the table, so these cases do not depend on how many races
        // there are.
        string place = ChangeCell("RaceTable", -1, column, value);

        AssetBuild build = new(_folder, Path.Combine(_folder, "assets"));
        TableStep.Run(build);

        Assert.That(build.Faults.Select(fault => fault.ToString()), Is.EqualTo(new[] { $"{place}: error: {message}" }));
    }

    /// <summary>
    /// The English text is '{0}/{1}'. A translation may change the order of the placeholders, as
    /// '{1} ({0})' does, but may neither drop one nor repeat one. A choice such as {1:a|b|c} is
    /// judged by its number of forms and by whether the English text has that placeholder, so it
    /// gets a message of its own.
    /// </summary>
    [TestCase("nobody\tHallo", "There is no text 'nobody'.")]
    [TestCase("label_mission_count\t{0}", "The text '{0}' and the English one '{0}/{1}' fill in different things.")]
    [TestCase("label_mission_count\t{0}/{1}/{1}", "The text '{0}/{1}/{1}' and the English one '{0}/{1}' fill in different things.")]
    [TestCase("label_mission_count\t{0}/{1} {1:a|b|c}", "'a|b|c' has 3 forms; De needs 2.")]
    [TestCase("label_mission_count\t{0}/{1} {2:a|b}", "The English text has no {2} that could choose between 'a|b'.")]
    [TestCase("label_mission_count\t{1} ({0})", null)]
    public void WrongTranslationsAreNamedWithTheirPlace(string line, string? message)
    {
        string file = Path.Combine(_folder, "strings/languages/De.tsv");
        // The German file is replaced by a header and the lines of the case, so a fault can only
        // come from these lines or from the English texts.
        File.WriteAllText(file, $"code\ttext\n{line}\n");
        AssetBuild build = new(_folder, Path.Combine(_folder, "assets"));

        // Only the German file is passed on, which leaves the other languages without any text.
        // That must show up in Untranslated and not as a fault, as the last assertion checks.
        TextSource texts = TextSource.Read(build.ContentFiles("strings", "*.tsv"), [file], build);

        Assert.That(build.Faults.Select(fault => fault.Message), message is null ? Is.Empty : Is.EqualTo(new[] { message }));
        Assert.That(texts.Untranslated, Does.Contain("Jp label_none"), "The other languages are missing.");
    }

    /// <summary>The game can be built and tried in English before; "tools/untranslated" lists what is to do with its notes.</summary>
    [Test]
    public void AllTextsAreTranslated()
    {
        AssetBuild build = new(_folder, "");
        TextSource texts = TextSource.Read(build.ContentFiles("strings", "*.tsv"), build.ContentFiles("strings/languages", "*.tsv"), build);

        Assert.That(texts.Untranslated, Is.Empty);
    }

    /// <summary>
    /// A text can name another text by its code in braces. The first case leaves {label_start} out
    /// and is refused. In the second the German label is 'Hüh', so 'Klick auf {label_start}!' must
    /// come out as 'Klick auf Hüh!'.
    /// </summary>
    [TestCase("tutorial_103\tKlick auf Start", "The text 'Klick auf Start' and the English one 'Your horse is in good shape. Press {label_start} when you are ready.' fill in different things.")]
    [TestCase("tutorial_103\tKlick auf {label_start}!\nlabel_start\tHüh", null)]
    public void ATextThatNamesAButtonHoldsItsText(string lines, string? message)
    {
        string file = Path.Combine(_folder, "strings/languages/De.tsv");
        File.WriteAllText(file, $"code\ttext\n{lines}\n");
        AssetBuild build = new(_folder, Path.Combine(_folder, "assets"));

        // The names in braces are looked up in the finished table, so the test goes on to ToTable
        // before it looks at faults or rows.
        TableSource texts = TextSource.Read(build.ContentFiles("strings", "*.tsv"), [file], build).ToTable();

        Assert.That(build.Faults.Select(fault => fault.Message), message is null ? Is.Empty : Is.EqualTo(new[] { message }));
        // Cell 1 of a row holds the code of the text. Single also fails the test if the code came
        // up twice.
        if (message is null)
            Assert.That(texts.Rows.Single(row => row.Cells[1] == "tutorial_103").Cells, Does.Contain("Klick auf Hüh!"));
    }

    /// <summary>
    /// Mark puts a zero-width space where a line may break, and splitting at it shows the pieces.
    /// 'คุณ {0} พร้อม' stays in one piece, so no mark is put next to the ordinary spaces or into
    /// the placeholder.
    /// </summary>
    [Test]
    public void ThaiLinesMayEndBetweenWords() =>
        Assert.That(ThaiWords.Mark("ม้าของคุณ {0} พร้อมแข่งแล้ว!").Split('\u200B'), Is.EqualTo(new[] { "ม้า", "ของ", "คุณ {0} พร้อม", "แข่ง", "แล้ว!" }));

    /// <summary>
    /// The last argument holds just the characters that no font for the language has, and is empty
    /// if all are there. The same 们 is missing for Jp and present for Cn, so the answer depends on
    /// the language and not only on the character.
    /// </summary>
    [TestCase(eLanguage.Kr, "말 ♥ 龘", "龘")]
    [TestCase(eLanguage.Jp, "直線の馬 🐴 们", "们", Description = "Chinese has it, Japanese does not")]
    [TestCase(eLanguage.Cn, "马们直", "")]
    [TestCase(eLanguage.Vn, "Ngựa đẹp nhất!", "")]
    [TestCase(eLanguage.Hi, "घोड़ा ₹5", "")]
    public void CharactersWithoutAFontAreFound(eLanguage language, string text, string missing) =>
        Assert.That(new TextFonts(new AssetBuild(Path.Combine(SourceTree.Root, "content"), "")).FindMissing(language, text), Is.EqualTo(missing));

    /// <summary>
    /// The table that is changed and the one that gets the blame can differ: a penaltySpeed of 2 in
    /// RaceAdvantageTable is reported in RaceTable, and an itemRandGroup of 99 in BoxGradeTable is
    /// reported in Item_BoxTable.
    /// </summary>
    [TestCase("PlayWithTable", 1, "coolTimeResetCurrencyValue", "-5", "PlayWithTable", "not between 0 and 1000000")]
    [TestCase("Item_BoxTable", 1, "openTime", "99999999", "Item_BoxTable", "not between 0 and 604800")]
    [TestCase("HorseFeedEventTable", 1, "iconId", "98765", "HorseFeedEventTable", "not in the Resource table")]
    [TestCase("RaceAdvantageTable", 1, "penaltySpeed", "2", "RaceTable", "negative penaltySpeed")]
    [TestCase("Item_EquipTable", 1, "isDefault", "0", "Item_EquipTable", "exactly one default Head")]
    [TestCase("BoxGradeTable", 1, "itemRandGroup", "99", "Item_BoxTable", "pool 99")]
    [TestCase("Daily_MissionTable", 3, "id", "99", "Daily_MissionTable", "Give the row its old id back", Description = "Only saved farms hold this id")]
    [TestCase("HorseNamePoolTable", 5, "id", "5000", "HorseNamePoolTable", "without a gap")]
    public void BrokenRulesBetweenTablesAreFound(string table, int row, string column, string value, string reportedIn, string message)
    {
        ChangeCell(table, row, column, value);
        // The restoring stands in a finally block because the registry is shared by the whole test
        // run: a failed assertion must not leave the changed tables to later tests.
        try
        {
            AssetBuild build = new(_folder, Path.Combine(_folder, "assets"));
            SettingsStep.Run(build);
            TableStep.Run(build);

            // One wrong cell may draw several faults here, but they must all lie in the same file.
            // Only the first message is compared, and only in part.
            Assert.That(build.Faults.Select(fault => Path.GetFileNameWithoutExtension(fault.File)).Distinct(), Is.EqualTo(new[] { reportedIn }));
            Assert.That(build.Faults[0].Message, Does.Contain(message));
        }
        finally
        {
            // The check leaves its tables behind in the game's registry.
            ResourceStore.Folder = Path.Combine(SourceTree.Root, "artifacts", "assets");
            GameTableHelper.instance.initialize(GameTables.all);
        }
    }

    [TestCase("PathTable", 2, "path", "UI/Icons", "Nothing is in a folder 'UI/Icons' (path).")]
    [TestCase("ResourceTable", 2, "filename", "UIFarmMian", "There is no 'UI/Prefab/UIFarmMian' (filename).")]
    [TestCase("HorseAnimationTable", 3, "clipName", "LookRigth", "The horse model has no clip 'LookRigth' (clipName).")]
    [TestCase("MultiBotProfileTable", 1, "avatarName", "avatar_99", "There is no icon 'avatar_99' (avatarName).")]
    public void NamesOfNothingAreFound(string table, int row, string column, string value, string message)
    {
        string place = ChangeCell(table, row, column, value);

        // The output folder is the one the resource store reads from, not an empty one inside the
        // copy as in the tests above.
        AssetBuild build = new(_folder, ResourceStore.Folder);
        ResourceStep.Run(build, Path.Combine(SourceTree.Root, "src"));

        Assert.That(build.Faults.Select(fault => fault.ToString()), Is.EqualTo(new[] { $"{place}: error: {message}" }));
    }

    /// <summary>Rows count from 1, -1 is the last one. Gives the place as faults name it.</summary>
    private string ChangeCell(string table, int row, string column, string value)
    {
        string file = Path.Combine(_folder, "tables", table + ".tsv");
        string[] lines = File.ReadAllLines(file);
        // Lines above the header are skipped by looking for the one that starts with the id
        // column. Lines starting with # below it are no rows either, but an empty line would count
        // as one.
        int header = Array.FindIndex(lines, line => line.StartsWith("id\t", StringComparison.Ordinal));
        int[] rows = [.. Enumerable.Range(0, lines.Length).Where(line => line > header && !lines[line].StartsWith('#'))];
        // Row 1 becomes index 0 and row -1 becomes ^1, the last. Row 0 is not allowed: it would
        // ask for index -1 and throw.
        int changed = row < 0 ? rows[^-row] : rows[row - 1];
        // An unknown column gives -1, and the assignment below then throws, so a misspelled case
        // cannot pass unnoticed.
        int cell = Array.IndexOf(lines[header].Split('\t'), column);
        string[] cells = lines[changed].Split('\t');
        cells[cell] = value;
        lines[changed] = string.Join('\t', cells);
        File.WriteAllLines(file, lines);
        return $"{file}({changed + 1},{cell + 1})";
    }
}
