using System.Globalization;
using Engine.Rendering;
using MurvexHelper;

namespace Fernhoof.Look;

/// <summary>What was asked for on the command line.</summary>
public sealed class LookOptions
{
    public static LookOptions Current { get; private set; } = new();

    public string Name { get; private set; } = "";
    public string File { get; private set; } = "";
    public string Script { get; private set; } = "";

    /// <summary>Where a scripted game keeps its progress; null keeps none.</summary>
    public string? SaveFolder { get; private set; }

    /// <summary>Prints what a scripted game asks of its rules, as far as it holds this text; null prints nothing.</summary>
    public string? Trace { get; private set; }

    /// <summary>Chooses among the states of a scene, such as "night"; each scene says which it knows.</summary>
    public string State { get; private set; } = "";

    /// <summary>
    /// What is clicked in it, one after the other: "4 > Photo > Bubble" is the farm of four horses and two clicks.
    /// What has a question mark is only awaited.
    /// </summary>
    public IReadOnlyList<string> Clicks { get; private set; } = [];

    /// <summary>Of all texts.</summary>
    public eLanguage Language { get; private set; } = eLanguage.En;

    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;

    /// <summary>Seconds after which pictures are taken, rising; none waits until the scene has settled.</summary>
    public float[] Times { get; private set; } = [];

    /// <summary>Draws as a player with this setting sees it; null draws as finely as can be.</summary>
    public RenderQuality? Quality { get; private set; }

    /// <summary>Frames to measure instead of taking a picture.</summary>
    public int Benchmark { get; private set; }

    /// <summary>Also draws frames that would look like the one before.</summary>
    public bool DrawsAll { get; private set; }

    /// <summary>Step of the brake for slow machines, see <see cref="RenderSettings.Relief"/>.</summary>
    public int Relief { get; private set; }

    /// <summary>Options of a second variant that is measured in turn with this one; null measures only one.</summary>
    public string[]? Against { get; private set; }

    /// <summary>Another checkout of the game, whose build shows the second variant.</summary>
    public string Build { get; private set; } = "";

    /// <exception cref="FormatException">A word is unknown or lacks its value; the message says which.</exception>
    public static LookOptions Read(string[] words)
    {
        var options = new LookOptions();
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            string Value() => ++i < words.Length ? words[i] : throw new FormatException($"{word} needs a value.");
            switch (word)
            {
                case "--size":
                    string[] sides = Value().Split('x');
                    if (sides.Length != 2)
                        throw new FormatException("--size is written as in 1280x720.");
                    (options.Width, options.Height) = (Whole(sides[0]), Whole(sides[1]));
                    break;
                case "--time":
                    options.Times = [.. Value().Split(',').Select(static time => float.Parse(time, CultureInfo.InvariantCulture))];
                    break;
                case "--state":
                    string[] state = Value().Split('>', StringSplitOptions.TrimEntries);
                    (options.State, options.Clicks) = (state[0], state[1..]);
                    break;
                case "--language":
                    if (!Enum.TryParse(Value(), ignoreCase: true, out eLanguage language))
                        throw new FormatException($"--language is one of {string.Join(", ", Enum.GetValues<eLanguage>())}.");
                    options.Language = language;
                    break;
                case "--script":
                    options.Script = Value();
                    break;
                case "--quality":
                    if (!Enum.TryParse(Value(), ignoreCase: true, out RenderQuality quality))
                        throw new FormatException("--quality is low, medium or high.");
                    options.Quality = quality;
                    break;
                case "--save":
                    options.SaveFolder = Value();
                    break;
                case "--trace":
                    options.Trace = Value();
                    break;
                case "--benchmark":
                    options.Benchmark = Whole(Value());
                    break;
                case "--all":
                    options.DrawsAll = true;
                    break;
                case "--relief":
                    options.Relief = Math.Clamp(Whole(Value()), 0, RenderSettings.MostRelief);
                    break;
                case "--build":
                    options.Build = Value();
                    break;
                case "--against":
                    options.Against = words[(i + 1)..];
                    i = words.Length;
                    break;
                default:
                    if (word.StartsWith("--", StringComparison.Ordinal))
                        throw new FormatException($"{word} is no option.");
                    if (options.Name.Length == 0)
                        options.Name = word;
                    else
                        options.File = word;
                    break;
            }
        }
        return Current = options;
    }

    private static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
