using System.Text.RegularExpressions;

namespace Fernhoof.Tests;

/// <summary>Rooms are the folders of the rules and the game. Each leans only on those before it; then whoever changes one knows whom it concerns.</summary>
public partial class RoomOrderTests
{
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

    [Test]
    public void roomsLeanOnlyOnThoseBeforeThem()
    {
        var leans = new Dictionary<string, SortedSet<string>>();
        foreach (string house in (string[])["Rules", "Game"])
        {
            string root = Path.Combine(SourceTree.Root, "src", house);
            foreach (string file in Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories))
            {
                string[] folders = Path.GetRelativePath(root, file).Split(Path.DirectorySeparatorChar);
                if (folders.Length == 1)
                    continue;
                string text = File.ReadAllText(file), room = folders[0];
                Assert.That(s_order, Does.Contain(room), "A new room has its place in the order.");
                string home = Home().Match(text).Groups[1].Value;
                Assert.That(home, Is.EqualTo($"Fernhoof.{room}").Or.EqualTo("MurvexHelper"), $"The namespace of {file} is its room.");
                foreach (Match named in Named().Matches(text))
                {
                    string other = named.Groups[1].Value;
                    if (Array.IndexOf(s_order, other) > Array.IndexOf(s_order, room))
                        (leans.TryGetValue($"{room} > {other}", out SortedSet<string>? files) ? files : leans[$"{room} > {other}"] = []).Add(Path.GetFileName(file));
                }
            }
        }

        Assert.Multiple(() =>
        {
            Assert.That(leans.Where(static lean => !s_exceptions.ContainsKey(lean.Key)).Select(static lean => $"{lean.Key}: {string.Join(", ", lean.Value)}"), Is.Empty, "These lean on a later room.");
            Assert.That(s_exceptions.Keys.Except(leans.Keys), Is.Empty, "These no longer do: they leave the list.");
        });
    }

    [GeneratedRegex(@"^namespace ([\w.]+);", RegexOptions.Multiline)]
    private static partial Regex Home();

    [GeneratedRegex(@"\bFernhoof\.(\w+)")]
    private static partial Regex Named();
}
