using System.Text.RegularExpressions;

namespace Fernhoof.Tests;

/// <summary>Rooms are the folders of the rules and the game. Each leans only on those before it; then whoever changes one knows whom it concerns.</summary>
public partial class RoomOrderTests
{
    /// <summary>The one namespace that is no room. Every file sees it, so its types count for the room whose folder they lie in.</summary>
    private const string Shared = "MurvexHelper";

    private static readonly string[] s_order =
    [
        "Base", "Widgets", "Services", "Scenery", "Scenes", "Client",
        "Missions", "Items", "Horses", "Farm", "Training", "Care", "Shop",
        "Breeding", "Online", "Leagues", "Rewards", "Season", "Player",
        "Races", "Jobs", "Home", "Start",
    ];

    /// <summary>"Room leans on a later one", and why. The list only shrinks.</summary>
    private static readonly Dictionary<string, string> s_exceptions = new()
    {
        ["Widgets > Scenes"] = "windows, the back key and pools belong to the scene that is there, and rest while another one loads",
        ["Widgets > Client"] = "nothing vibrates when the options say so",
        ["Scenery > Client"] = "the look of a weather goes by the quality that the options ask for",
        ["Missions > Items"] = "missions pay in items",
        ["Missions > Shop"] = "a lesson opens the special offer",
        ["Missions > Rewards"] = "a lesson opens the first login reward",
        ["Items > Leagues"] = "the list of all possessions has the league tickets",
        ["Horses > Farm"] = "a horse is shown with its stall, and gear with the house that it hangs in",
        ["Horses > Breeding"] = "a horse's profile fetches its foal",
        ["Horses > Races"] = "the bars of a horse show what a race takes and gives",
        ["Farm > Care"] = "the list of horses tells who needs care",
        ["Farm > Shop"] = "the stable sells horses for its empty places",
        ["Farm > Breeding"] = "the stable shows what a foal may become, and leads to breeding",
        ["Shop > Leagues"] = "league tickets are sold like anything else",
        ["Shop > Season"] = "the store hands over a paid season pass",
        ["Leagues > Races"] = "a league race is a race",
        ["Player > Races"] = "a new player has a record of races, which each login looks after",
    };

    private static readonly Source[] s_sources =
    [
        .. from house in (string[])["Rules", "Game"]
           let root = Path.Combine(SourceTree.Root, "src", house)
           from file in Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories)
           let folders = Path.GetRelativePath(root, file).Split(Path.DirectorySeparatorChar)
           where folders.Length > 1
           select new Source(Path.GetFileName(file), folders[0], File.ReadAllText(file)),
    ];

    /// <summary>The files that declare a type of that name.</summary>
    private static readonly ILookup<string, Source> s_types = s_sources
        .SelectMany(static source => Declared().Matches(source.code).Select(type => (name: type.Groups[1].Value, source)))
        .ToLookup(static type => type.name, static type => type.source);

    [Test]
    public void everyFileHasItsRoom() => Assert.Multiple(() =>
    {
        Assert.That(s_sources.Select(static source => source.room).Except(s_order), Is.Empty, "A new room has its place in the order.");
        Assert.That(s_sources.Where(static source => source.home != $"Fernhoof.{source.room}" && source.home != Shared).Select(static source => source.file),
            Is.Empty, "The namespace of a file is its room.");
    });

    [Test]
    public void roomsLeanOnlyOnThoseBeforeThem()
    {
        ILookup<string, string> leans = s_sources
            .SelectMany(static source => findLaterRooms(source).Select(room => (arrow: $"{source.room} > {room}", source.file)))
            .ToLookup(static lean => lean.arrow, static lean => lean.file);

        Assert.Multiple(() =>
        {
            Assert.That(leans.Where(static lean => !s_exceptions.ContainsKey(lean.Key)).Select(static lean => $"{lean.Key}: {string.Join(", ", lean)}"), Is.Empty, "These lean on a later room.");
            Assert.That(s_exceptions.Keys.Where(arrow => !leans.Contains(arrow)), Is.Empty, "These no longer do: they leave the list.");
        });
    }

    [TestCase("using Fernhoof.Races;", "Races")]
    [TestCase("Races.RaceHorse horse;", "Races")]
    [TestCase("var scene = WorldScene.instance();", "Scenes")]
    [TestCase("var scene = MurvexHelper.WorldScene.instance();", "Scenes")]
    [TestCase("eResource.WorldScene, \"WorldScene\" // WorldScene", "")]
    public void aWidgetIsFoundOutHoweverItNamesALaterRoom(string code, string room) =>
        Assert.That(string.Concat(findLaterRooms(new Source("Widget.cs", "Widgets", code))), Is.EqualTo(room));

    private static IEnumerable<string> findLaterRooms(Source source) =>
        Named().Matches(source.code).Where(name => !source.inner.Contains(name.Value))
            .SelectMany(static name => findRooms(name.Groups["before"].Value, name.Groups["name"].Value))
            .Where(room => Array.IndexOf(s_order, room) > Array.IndexOf(s_order, source.room)).Distinct();

    /// <summary>A room is named itself, or by a type that it declares: after its namespace, or alone when that is the shared one.</summary>
    private static IEnumerable<string> findRooms(string before, string name) => before == "Fernhoof"
        ? [name]
        : s_types[name].Where(type => type.home == Shared ? before is "" or Shared : before == type.room).Select(static type => type.room);

    [GeneratedRegex(@"^namespace ([\w.]+);", RegexOptions.Multiline)]
    private static partial Regex Home();

    /// <summary>At the beginning of a line: types within others go with those.</summary>
    [GeneratedRegex(@"^(?:[a-z]+ )*(?:class|struct|interface|enum|record) ([A-Ze]\w*)", RegexOptions.Multiline)]
    private static partial Regex Declared();

    [GeneratedRegex(@"^ +(?:[a-z]+ )+(?:class|struct|interface|enum|record) ([A-Ze]\w*)", RegexOptions.Multiline)]
    private static partial Regex Inner();

    /// <summary>Each name, with what stands before its dot.</summary>
    [GeneratedRegex(@"(?:(?<=(?<before>\w+|\W)\.)|(?<![\w.]))(?<name>[A-Za-z]\w*)")]
    private static partial Regex Named();

    /// <summary>Comments, and texts into which no code is filled.</summary>
    [GeneratedRegex(@"//.*|(?<code>\$""(?:\\.|[^""\\\n])*"")|""(?:\\.|[^""\\\n])*""")]
    private static partial Regex Prose();

    private sealed record Source(string file, string room, string text)
    {
        public string code { get; } = Prose().Replace(text, "${code}");

        /// <summary>Types within its own: they hide others of the same name.</summary>
        public HashSet<string> inner { get; } = [.. Inner().Matches(text).Select(static type => type.Groups[1].Value)];

        public string home { get; } = Home().Match(text).Groups[1].Value;
    }
}
