/*
 * Compares the packages named in the project and props files, and the font files, with the
 * third-party notice, so a new dependency fails the test until it is named there.
 */
using System.Text.RegularExpressions;

namespace Fernhoof.Tests;

public class ThirdPartyTests
{
    [Test]
    public void everyLibraryAndFontIsNamedWithItsLicence()
    {
        string root = SourceTree.Root;
        var projects = Directory.GetFiles(root, "*.props").Concat(new[] { "src", "tests" }
            .SelectMany(folder => Directory.GetFiles(Path.Combine(root, folder), "*.csproj", SearchOption.AllDirectories)));
        // The name stops before a NativeAssets part, so Lib.NativeAssets.Linux is looked up as
        // Lib.
        var packages = projects.SelectMany(file => Regex.Matches(File.ReadAllText(file), "PackageReference Include=\"(\\w+(\\.(?!NativeAssets)[\\w-]+)*)").Select(found => found.Groups[1].Value));
        // Styles share one entry and licence: Name-Bold.ttf and Name-Regular.ttf both become Name.
        var fonts = Directory.GetFiles(Path.Combine(root, "content/fonts"), "*.ttf").Select(file => Path.GetFileName(file).Split('-')[0]).ToList();
        string notice = File.ReadAllText(Path.Combine(root, "THIRD-PARTY.md"));

        Assert.That(packages.Concat(fonts).Where(name => !Regex.IsMatch(notice, $@"\b{Regex.Escape(name)}\b")), Is.Empty);
        Assert.That(fonts.Where(name => !File.Exists(Path.Combine(root, $"content/fonts/{name}-LICENSE.txt"))), Is.Empty, "fonts without their licence");
    }
}
