using System.Globalization;
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Input;
using Engine.Objects;
using Engine.Scenes;
using Engine.Timing;

namespace Engine.Hosting;

/// <summary>
/// Plays the game from a text, one command a line, in a window or without one. Empty lines and lines starting with # are
/// skipped; names with spaces stand in quotes.
/// <code>
/// scene NAME              load a scene and wait for it
/// wait SECONDS            let the game run
/// wait NAME [SECONDS]     until an interface element of that name can be touched (at most 30 s, or the given time)
/// settle                  until the picture stands still (at most 4 s)
/// later HOURS             the clock jumps ahead, as if the player had been away
/// click NAME              or: click X Y, in pixels from the upper left
/// try NAME                click it if it can be touched now, such as a hint that is not always shown
/// move NAME   press   release
/// drag NAME NAME          from one element to the other, in half a second
/// scroll NOTCHES          down is negative
/// key Escape              type "some text"
/// resize 1024 768         minimise   restore   close
/// shot FILE               save a picture
/// quit
/// </code>
/// </summary>
public sealed class ScriptPlayer(IEnumerable<string> lines)
{
    private const int FramesPerSecond = 60;
    private const int DragFrames = 30;
    private const int Patience = 30 * FramesPerSecond;

    private readonly Queue<string> _lines = new(lines.Select(static line => line.Trim()).Where(static line => line.Length > 0 && line[0] != '#'));
    private readonly Queue<Vector2> _way = new();
    private int _wait;
    private int _searched;
    private string? _shot;
    private (int, int)? _size;
    private SceneLoad? _load;
    private StillWatch? _watch;

    public bool IsDone { get; private set; }
    public bool IsMinimised { get; private set; }

    /// <summary>A picture of this frame will be taken.</summary>
    public bool WantsPicture => _shot is not null;

    /// <summary>Why the script could not go on; null while all is well.</summary>
    public string? Failure { get; private set; }

    /// <summary>Feeds the input of one frame.</summary>
    public void BeforeFrame(World world, InputState input)
    {
        if (_way.TryDequeue(out var place))
        {
            input.MoveTo(place);
            if (_way.Count == 0)
                input.Release();
            return;
        }
        if (_wait > 0)
        {
            _wait--;
            return;
        }
        // While minimised nothing takes effect, and the script must still get to restore.
        if (_shot is not null || (!input.IsSettled && !IsMinimised) || _load is { IsDone: false })
            return;
        if (!_lines.TryPeek(out string? line))
        {
            IsDone = true;
            return;
        }
        try
        {
            if (Do(Split(line), world, input))
            {
                _lines.Dequeue();
                _searched = 0;
            }
            else if (++_searched > PatienceFor(line))
            {
                Fail(line, Split(line)[0] == "wait" ? "it did not come in time" : "no such element can be touched");
            }
        }
        catch (Exception error) when (error is FormatException or ArgumentException)
        {
            Fail(line, error.Message);
        }
    }

    /// <summary>The file that the picture of this frame is wanted in, or null.</summary>
    public string? TakeShot()
    {
        string? file = _shot;
        _shot = null;
        return file;
    }

    public (int Width, int Height)? TakeResize()
    {
        var size = _size;
        _size = null;
        return size;
    }

    /// <summary>False when the element that the command names is not there yet.</summary>
    private bool Do(string[] words, World world, InputState input)
    {
        string command = words[0];
        switch (command)
        {
            case "scene":
                _load = world.Scenes.Load(Word(words, 1));
                return true;
            case "wait" when TryNumber(Word(words, 1), out float seconds):
                _wait = (int)MathF.Round(seconds * FramesPerSecond);
                return true;
            case "wait":
                return Locate(world, words[1]) is not null;
            case "settle":
                _watch ??= new StillWatch();
                if (!_watch.IsStill())
                    return false;
                _watch = null;
                return true;
            case "later":
                if (Clock.Current is not ManualClock clock)
                    throw new FormatException("the real clock can't jump");
                clock.Advance(TimeSpan.FromHours(Number(words, 1)));
                return true;
            case "click" or "move":
                if (PlaceOf(words, world) is not { } place)
                    return false;
                if (command == "click")
                    input.Click(place);
                else
                    input.MoveTo(place);
                return true;
            case "try":
                if (Locate(world, Word(words, 1)) is { } chance)
                    input.Click(chance);
                return true;
            case "press":
                input.Press();
                return true;
            case "release":
                input.Release();
                return true;
            case "drag":
                if (Locate(world, Word(words, 1)) is not { } from || Locate(world, Word(words, 2)) is not { } to)
                    return false;
                input.MoveTo(from);
                input.Press();
                for (int i = 1; i <= DragFrames; i++)
                    _way.Enqueue(Vector2.Lerp(from, to, i / (float)DragFrames));
                return true;
            case "scroll":
                input.Scroll(new Vector2(0f, Number(words, 1)));
                return true;
            case "key":
                var key = Enum.Parse<Key>(Word(words, 1), ignoreCase: true);
                input.Press(key);
                input.Release(key);
                return true;
            case "type":
                input.Type(Word(words, 1));
                return true;
            case "resize":
                _size = ((int)Number(words, 1), (int)Number(words, 2));
                _wait = 2;
                return true;
            case "minimise" or "restore":
                IsMinimised = command == "minimise";
                return true;
            case "shot":
                _shot = Word(words, 1);
                return true;
            case "close" or "quit":
                IsDone = true;
                return true;
            default:
                throw new FormatException($"'{command}' is no command");
        }
    }

    /// <summary>Frames that a command may wait for its element: only "wait" names its own time.</summary>
    private static int PatienceFor(string line) =>
        Split(line) is ["wait", _, var seconds, ..] && TryNumber(seconds, out float time) ? (int)(time * FramesPerSecond) : Patience;

    private static Vector2? PlaceOf(string[] words, World world) =>
        words.Length > 2 ? new Vector2(Number(words, 1), Screen.Height - Number(words, 2)) : Locate(world, Word(words, 1));

    /// <summary>A grey button does not count yet: a player would wait for it, too.</summary>
    private static Vector2? Locate(World world, string name) =>
        new TouchFinder(world).TryFind(name) is { } target && target.GetComponent<Button>() is not { Interactable: false }
            ? TouchFinder.PointOn(target)
            : null;

    private void Fail(string line, string reason)
    {
        Failure = $"'{line}': {reason}.";
        IsDone = true;
    }

    private static string Word(string[] words, int index) =>
        index < words.Length ? words[index] : throw new FormatException("something is missing");

    private static float Number(string[] words, int index) =>
        TryNumber(Word(words, index), out float value) ? value : throw new FormatException($"'{words[index]}' is no number");

    private static bool TryNumber(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value);

    private static string[] Split(string line) =>
        [.. line.Split('"').SelectMany(static (part, i) => i % 2 == 1 ? [part] : part.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
}
