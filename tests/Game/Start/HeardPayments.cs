using System.Text.RegularExpressions;
using Engine.Canvas.Graphics;
using Engine.Diagnostics;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Items;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>
/// While it exists, it hears every request, and finds those that take gold or gems and give nothing, or take what no price on
/// the screen has told.
/// </summary>
internal sealed partial class HeardPayments : IDisposable
{
    // Missions and records also count what was paid: that is nothing that the player gets.
    private static readonly string[] s_records = [nameof(eDB.User), nameof(eDB.Quest), nameof(eDB.GameSetting)];

    private readonly Action<string> m_tell;
    private (string Name, Purse Before)? m_running;

    /// <param name="tell">Hears the name of each request that changes something.</param>
    public HeardPayments(Action<string> tell)
    {
        m_tell = tell;
        Log.Written += hear;
    }

    public List<string> faults { get; } = [];

    /// <summary>Nothing is heard when requests are traced in other words than those it knows.</summary>
    public bool hasHeardAny { get; private set; }

    /// <summary>Each start of the game makes it silent again.</summary>
    public static void listen()
    {
        Logx.isActive = true;
        Logx.setLevel(Logx.eLevel.All);
    }

    public void Dispose()
    {
        Log.Written -= hear;
        Logx.isActive = false;
    }

    private void hear(LogEntry entry)
    {
        if (entry.Level != LogLevel.Trace || Exchange().Match(entry.Text) is not { Success: true } exchange)
            return;

        // Most questions only look, a stake on the wheel buys nothing but its turn, and another draw of a talent can come out the same.
        string name = exchange.Groups["name"].Value;
        if (name is nameof(eProtocol.UseItem) or nameof(eProtocol.SetPotentialReset) || (name.StartsWith("Get", StringComparison.Ordinal) && name is not (nameof(eProtocol.GetBoxItem) or nameof(eProtocol.GetPresent))))
            return;

        if (exchange.Groups["kind"].Value == "Request")
        {
            hasHeardAny = true;
            m_tell(name);
            m_running = (name, Purse.look());
            return;
        }

        // An answer that came later than the next request tells nothing of this one alone.
        if (m_running is { } running && running.Name == name)
            check(name, running.Before, Purse.look());
        m_running = null;
    }

    private void check(string name, Purse before, Purse after)
    {
        foreach (long paid in (long[])[before.Gold - after.Gold, before.Gems - after.Gems])
        {
            // What is left of a wait becomes cheaper each minute.
            if (paid > 0 && name != nameof(eProtocol.SkipCoolTime) && !isSeen(paid))
                faults.Add($"{name} took {paid}, and no price has told that");
        }

        if (after.Gold <= before.Gold && after.Gems <= before.Gems && (after.Gold, after.Gems) != (before.Gold, before.Gems) && thingsIn(before) == thingsIn(after))
            faults.Add($"{name} took {before.Gold - after.Gold} gold and {before.Gems - after.Gems} gems, and gave nothing");
    }

    private static bool isSeen(long price) => World.Current.FindComponents<Label>()
        .Any(label => label.Owner.ActiveInHierarchy && Number().Matches(label.Text ?? "").Any(number => string.Concat(number.Value.Where(char.IsAsciiDigit)) == $"{price}"));

    /// <summary>All that the player has, but for money.</summary>
    private static string thingsIn(Purse purse) => string.Concat(JsonHelper.fromJson<PlayerPrefsNodes>(purse.Farm, Crypto.empty())!.nodes
        .Where(static node => !s_records.Contains(node.key))
        .Select(static node => Money().Replace(node.value, "")));

    [GeneratedRegex(@"(?<kind>Request|Response) -> (?<name>\w+) :")]
    private static partial Regex Exchange();

    /// <summary>With whatever parts its thousands in some language.</summary>
    [GeneratedRegex(@"\d([.,' \u00a0\u202f\u2019]?\d)*")]
    private static partial Regex Number();

    [GeneratedRegex(@"""m_(isUsed|progress)"":\w+|\{""m_parentsType"":5,[^{}]*\}")]
    private static partial Regex Money();

    private readonly record struct Purse(long Gold, long Gems, string Farm)
    {
        public static Purse look()
        {
            ItemDB items = LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item));
            return new(items.findCurrency(eCurrency.Gold)?.count ?? 0, items.findCurrency(eCurrency.Gem)?.count ?? 0, LocalServer.instance.getCloudData(Crypto.empty()));
        }
    }
}
