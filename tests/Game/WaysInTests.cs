using System.Reflection;
using System.Text.RegularExpressions;
using Engine.Objects;
using Engine.Resources;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Missions;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Whatever is built for the player, a way leads there.</summary>
public partial class WaysInTests
{
    /// <summary>Only ./look shows this one so: the game shows it without any template, when it can't start.</summary>
    private const string StopNotice = "UI/Prefab/StopNotice";

    /// <summary>Ready for templates that take long to build; there is none.</summary>
    private const string ReadyPool = nameof(Pool);

    [Test]
    public void everyWindowIsOpenedAndEveryMessageSent()
    {
        GameTableHelper tables = ShippedTables.load();
        Assembly game = typeof(GameUIHelper).Assembly, rules = typeof(C2S).Assembly;
        Dictionary<string, MethodInfo> templates = findTemplates(game);
        var missing = new HashSet<string>();
        var live = new LiveCode([game, rules], leadsTo);
        // Models, shows and what a lesson points at are asked for by tables.
        HashSet<string?> lessons = [.. tables.getTable<TutorialTable>(eTable.Tutorial).rows.Select(row => tables.getResourcePath(row.exResId))];
        live.follow([game.EntryPoint!, .. findScenes(game), .. templates.Where(template => !isScreen(template.Key) || lessons.Contains(template.Key)).Select(static template => template.Value)]);

        IEnumerable<string> screens = templates.Where(template => isScreen(template.Key) && !live.isCalled(template.Value)).Select(static template => template.Key);
        IEnumerable<string> messages = ((Assembly[])[game, rules]).SelectMany(static assembly => assembly.GetTypes())
            .Where(type => !type.IsAbstract && (type.IsSubclassOf(typeof(C2S)) || type.IsSubclassOf(typeof(Msg))) && !live.isMade(type)).Select(static type => type.Name);
        Assert.That(string.Join('\n', screens.Except([StopNotice]).Concat(messages).Order()), Is.Empty, "Nothing leads to these: they stand in src/Unused.");
        Assert.That(string.Join('\n', missing.Order()), Is.Empty, "These are opened, but nothing in the game builds them.");

        IEnumerable<string> idle = game.GetTypes().Where(type => !type.IsAbstract && !type.IsGenericType && type.IsSubclassOf(typeof(Component)) && !live.isMade(type)).Select(static type => type.Name);
        Assert.That(string.Join('\n', idle.Except([ReadyPool]).Order()), Is.Empty, "Nobody makes these: they stand in src/Unused.");

        IEnumerable<MethodBase> leadsTo(string code)
        {
            if (code.StartsWith('"'))
                return templates.TryGetValue(code.Trim('"'), out MethodInfo? named) ? [named] : [];

            // Those that are told something must be open already.
            if (code.Contains("eMessageUI.", StringComparison.Ordinal))
                return [];

            string[] paths = [.. Used().Matches(code).Select(name => tables.getResourcePath((int)Enum.Parse<eResource>(name.Groups[1].Value)) ?? "")];
            missing.UnionWith(paths.Where(path => path.StartsWith("UI/Prefab/", StringComparison.Ordinal) && !templates.ContainsKey(path)));
            return paths.Where(templates.ContainsKey).Select(path => templates[path]);
        }
    }

    private static bool isScreen(string path) => path.StartsWith("UI/", StringComparison.Ordinal);

    private static Dictionary<string, MethodInfo> findTemplates(Assembly assembly) => findFunctions(assembly)
        .SelectMany(static method => method.GetCustomAttributes<TemplateAttribute>().Select(mark => (mark.Path, method)))
        .ToDictionary(static template => template.Path, static template => template.method);

    private static IEnumerable<MethodInfo> findScenes(Assembly assembly) =>
        findFunctions(assembly).Where(static method => method.GetCustomAttributes<SceneSourceAttribute>().Any());

    private static IEnumerable<MethodInfo> findFunctions(Assembly assembly) =>
        assembly.GetTypes().SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));

    /// <summary>Not where somebody only asks whether a window is there.</summary>
    [GeneratedRegex(@"(?<!nameof\(|exists\(|isExistWindow\()eResource\.(\w+)")]
    private static partial Regex Used();
}
