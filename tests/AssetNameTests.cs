using System.Text.RegularExpressions;

namespace Fernhoof.Tests;

/// <summary>
/// Names of assets have a "/" on every system. Windows puts a "\" between the parts of a path: whoever joins a name like a
/// path finds nothing there, and everything here.
/// </summary>
public partial class AssetNameTests
{
    [Test]
    public void onlyWhoHandlesFilesJoinsPaths() => Assert.That(
        from file in Directory.EnumerateFiles(Path.Combine(SourceTree.Root, "src"), "*.cs", SearchOption.AllDirectories)
        let code = File.ReadAllText(file)
        where joining().IsMatch(code) && !handling().IsMatch(code)
        select Path.GetFileName(file), Is.Empty, "Names of assets are joined with \"/\".");

    [GeneratedRegex(@"\b(Path\.(Combine|Join)|FileHelper\.combine)\(|DirectorySeparatorChar")]
    private static partial Regex joining();

    [GeneratedRegex(@"\b(File|Directory|AppInfo|FileStream|Path\.GetFullPath)\b")]
    private static partial Regex handling();
}
