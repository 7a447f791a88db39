/*
 * Searches the C# sources under src/Game for text codes written as literals and checks that the
 * shipped string table has an entry for each, so that a mistyped code fails here.
 */
using System.Text.RegularExpressions;
using Fernhoof.Base;

namespace Fernhoof.Tests;

public partial class TextCodesTests
{
    [Test]
    public void everyTextThatTheCodeAsksForExists()
    {
        StringTable texts = ShippedTables.load().getTable<StringTable>(eTable.String);
        string[] missing =
        [
            .. Directory.GetFiles(Path.Combine(SourceTree.Root, "src", "Game"), "*.cs", SearchOption.AllDirectories)
                .SelectMany(file => CodePattern().Matches(File.ReadAllText(file)).Select(match => match.Groups[1].Value))
                .Distinct()
                .Where(code => texts.findString(code) == null),
        ];
        Assert.That(missing, Is.Empty);
    }

    /// <summary>
    /// A comma or closing bracket must follow the literal, so a code joined from pieces, such as
    /// "a_" + id, is not collected.
    /// </summary>
    [GeneratedRegex("""\b(?:StringHelper\.get|getString)\("(\w+)"[,)]""")]
    private static partial Regex CodePattern();
}
