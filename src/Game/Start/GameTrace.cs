using System.Text.RegularExpressions;

namespace Fernhoof.Start;

/// <summary>
/// Prints what the game asks of its rules, what they answer, and which messages follow, while it runs: the quickest way to
/// find out why something happens, or does not.
/// </summary>
public static partial class GameTrace
{
    private static bool s_isOn;

    /// <param name="part">Only lines that hold this text are printed, such as the name of a request; all when it is empty.</param>
    public static void begin(string part)
    {
        s_isOn = true;
        Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Trace && entry.Text.Contains(part, StringComparison.OrdinalIgnoreCase))
                Console.WriteLine(Colours().Replace(entry.Text, ""));
        };
    }

    /// <summary>After the debug settings, which silence the trace in what players get.</summary>
    public static void apply()
    {
        if (!s_isOn)
            return;

        Logx.isActive = true;
        Logx.setLevel(Logx.eLevel.All);
    }

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex Colours();
}
