/*
 * Searches the compiled game for what no player can reach: windows nothing opens, messages nothing
 * sends, components nothing makes and methods nothing calls. findTemplates first maps each
 * template path to the method that builds it. LiveCode then follows calls from the starts it is
 * given and asks leadsTo about links that go through names and tables instead of calls. The walk
 * must be over before isCalled, isMade or m_missing are read, since leadsTo fills m_missing on the
 * way.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Engine.Objects;
using Engine.Resources;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Content;
using Fernhoof.Look.Scenes;
using Fernhoof.Missions;
using Fernhoof.Simulation;
using Fernhoof.Unused;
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

    /// <summary>Methods that stay although nothing calls them, as "Type: method method".</summary>
    private const string Uncalled = "tests/Game/Uncalled.txt";

    /// <summary>
    /// DeclaredOnly lists a method only under the type that declares it, not again under each type
    /// that inherits it.
    /// </summary>
    private const BindingFlags Everything = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Assembly s_game = typeof(GameUIHelper).Assembly, s_rules = typeof(C2S).Assembly;

    private readonly HashSet<string> m_missing = [];
    private GameTableHelper m_tables = null!;
    private Dictionary<string, MethodInfo> m_templates = null!;

    [SetUp]
    public void findTemplates()
    {
        // NUnit by default uses one fixture object for all its tests, so finds of the test before
        // would still be here.
        m_missing.Clear();
        m_tables = ShippedTables.load();
        // A method with several template marks gets an entry for each. Two methods with the same
        // path make ToDictionary throw, which fails the setup.
        m_templates = findFunctions(s_game)
            .SelectMany(static method => method.GetCustomAttributes<TemplateAttribute>().Select(mark => (mark.Path, method)))
            .ToDictionary(static template => template.Path, static template => template.method);
    }

    [Test]
    public void everyWindowIsOpenedAndEveryMessageSent()
    {
        var live = new LiveCode([s_game, s_rules], leadsTo);
        live.follow(findStarts());

        // These queries are lazy and run inside the assertions, when the walk is done.
        IEnumerable<string> screens = m_templates.Where(template => isScreen(template.Key) && !live.isCalled(template.Value)).Select(static template => template.Key);
        IEnumerable<string> messages = ((Assembly[])[s_game, s_rules]).SelectMany(static assembly => assembly.GetTypes())
            .Where(type => !type.IsAbstract && (type.IsSubclassOf(typeof(C2S)) || type.IsSubclassOf(typeof(Msg))) && !live.isMade(type)).Select(static type => type.Name);
        // Joined into one text so that a failure names everything that was found, one to a line.
        Assert.That(string.Join('\n', screens.Except([StopNotice]).Concat(messages).Order()), Is.Empty, "Nothing leads to these: they stand in src/Unused.");
        Assert.That(string.Join('\n', m_missing.Order()), Is.Empty, "These are opened, but nothing in the game builds them.");

        IEnumerable<string> idle = s_game.GetTypes().Where(type => !type.IsAbstract && !type.IsGenericType && type.IsSubclassOf(typeof(Component)) && !live.isMade(type)).Select(static type => type.Name);
        Assert.That(string.Join('\n', idle.Except([ReadyPool]).Order()), Is.Empty, "Nobody makes these: they stand in src/Unused.");
    }

    [Test]
    public void everyMethodIsCalled()
    {
        // Callers as well as the game itself: a method that only one of these assemblies uses
        // counts as called here, though not in the test above.
        Assembly[] tools = [typeof(UnusedRules).Assembly, typeof(Stage).Assembly, typeof(RaceSimulator).Assembly, typeof(AssetBuild).Assembly];
        var live = new LiveCode([s_game, s_rules, .. tools], leadsTo);
        // Overloads share one key, "Type.method". Abstract methods are left out because they have
        // no body of their own, delegates because their methods come from the runtime.
        ILookup<string, MethodInfo> methods = ((Assembly[])[s_game, s_rules]).SelectMany(static assembly => assembly.GetTypes())
            .Where(static type => !type.IsSubclassOf(typeof(Delegate)) && !isMadeByCompiler(type))
            .SelectMany(static type => type.GetMethods(Everything)).Where(static method => !method.IsAbstract && !isMadeByCompiler(method)).ToLookup(getName);
        // Wider starts than above: each template, everything in the tools, and methods with
        // special names. The last are property and event accessors and operators, which are
        // therefore never reported.
        live.follow([.. findStarts(), .. m_templates.Values, .. tools.SelectMany(findAll), .. methods.SelectMany(static named => named).Where(static method => method.IsSpecialName)]);

        // Skips the heading, then splits each line: "Horse: run jump" becomes "Horse.run" and
        // "Horse.jump". A line without ": " makes the slicing throw.
        string[] kept = [.. from line in File.ReadLines(Path.Combine(SourceTree.Root, Uncalled)).Skip(1)
                            let colon = line.IndexOf(": ", StringComparison.Ordinal)
                            from name in line[(colon + 2)..].Split(' ')
                            select $"{line[..colon]}.{name}"];
        // An unknown name gives an empty group, for which All is true, so names that no longer
        // exist are reported too. This has to come before the kept methods are followed, or each
        // of them would look called.
        Assert.That(string.Join('\n', kept.Where(name => methods[name].All(live.isCalled))), Is.Empty, $"Something calls these by now, or they are gone: take them out of {Uncalled}.");

        // What only a kept method calls is in use as well, and need not be listed itself.
        live.follow(kept.SelectMany(name => methods[name]));
        // One uncalled overload is enough to report the name, even if the others are called.
        Assert.That(string.Join('\n', methods.Where(named => named.Any(method => !live.isCalled(method))).Select(static named => named.Key).Order(StringComparer.Ordinal)), Is.Empty,
            $"Nothing calls these: take them away. Only those whose names shall stay are listed in {Uncalled}.");
    }

    /// <summary>Models, shows and what a lesson points at are asked for by tables.</summary>
    private IEnumerable<MethodBase> findStarts()
    {
        // The paths of the resources that lesson rows point at. A screen among them is a start
        // although no code may open it.
        HashSet<string?> lessons = [.. m_tables.getTable<TutorialTable>(eTable.Tutorial).rows.Select(row => m_tables.getResourcePath(row.exResId))];
        return [s_game.EntryPoint!, .. findScenes(s_game), .. m_templates.Where(template => !isScreen(template.Key) || lessons.Contains(template.Key)).Select(static template => template.Value)];
    }

    /// <summary>
    /// Turns a piece of code into the template methods it leads to. A quoted text is taken as a
    /// path itself; otherwise each eResource name is looked up in the tables, so
    /// eResource.UIMsgBoxExpansion leads to the method marked with that resource's path.
    /// </summary>
    private IEnumerable<MethodBase> leadsTo(string code)
    {
        // A text that is no template path leads nowhere and is not noted as missing.
        if (code.StartsWith('"'))
            return m_templates.TryGetValue(code.Trim('"'), out MethodInfo? named) ? [named] : [];

        // Those that are told something must be open already.
        if (code.Contains("eMessageUI.", StringComparison.Ordinal))
            return [];

        // A resource without a path becomes an empty text, which passes neither of the filters
        // below.
        string[] paths = [.. Used().Matches(code).Select(name => m_tables.getResourcePath((int)Enum.Parse<eResource>(name.Groups[1].Value)) ?? "")];
        // Only paths of window prefabs are noted; others may lack a template without failing the
        // test.
        m_missing.UnionWith(paths.Where(path => path.StartsWith("UI/Prefab/", StringComparison.Ordinal) && !m_templates.ContainsKey(path)));
        return paths.Where(m_templates.ContainsKey).Select(path => m_templates[path]);
    }

    /// <summary>
    /// Constructors are included, static ones too, since GetMethods does not return them.
    /// </summary>
    private static IEnumerable<MethodBase> findAll(Assembly assembly) =>
        assembly.GetTypes().SelectMany(static type => type.GetMethods(Everything).Concat<MethodBase>(type.GetConstructors(Everything)));

    /// <summary>
    /// Cuts off the arity of generic types, so "Pool`1" becomes "Pool" as it is written in the
    /// list. A plain and a generic type of one name thus share their entries.
    /// </summary>
    private static string getName(MethodInfo method) => $"{method.DeclaringType!.Name.Split('`')[0]}.{method.Name}";

    /// <summary>Also what it names by an interface.</summary>
    private static bool isMadeByCompiler(MemberInfo member) =>
        member.Name.AsSpan().ContainsAny('<', '.') || member.IsDefined(typeof(CompilerGeneratedAttribute)) || (member.DeclaringType is { } owner && isMadeByCompiler(owner));

    private static bool isScreen(string path) => path.StartsWith("UI/", StringComparison.Ordinal);

    private static IEnumerable<MethodInfo> findScenes(Assembly assembly) =>
        findFunctions(assembly).Where(static method => method.GetCustomAttributes<SceneSourceAttribute>().Any());

    /// <summary>
    /// Only static methods are looked at, so a template or scene mark on an instance method is not
    /// found.
    /// </summary>
    private static IEnumerable<MethodInfo> findFunctions(Assembly assembly) =>
        assembly.GetTypes().SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));

    /// <summary>Not where somebody only asks whether a window is there.</summary>
    [GeneratedRegex(@"(?<!nameof\(|exists\(|isExistWindow\()eResource\.(\w+)")]
    private static partial Regex Used();
}
