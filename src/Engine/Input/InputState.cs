using System.Numerics;

namespace Engine.Input;

/// <summary>
/// What the player does with pointer and keys, as it stands in this frame. A window, a script or a test feeds it with
/// <see cref="MoveTo"/>, <see cref="Press(PointerButton)"/> and the like; these take effect with the next frame, in order.
/// A press and a release of the same button never fall into one frame, so a quick click is never missed.
/// </summary>
public sealed class InputState
{
    private readonly Queue<Change> _changes = new();
    private readonly HashSet<int> _down = [];
    private readonly HashSet<int> _pressed = [];
    private readonly HashSet<int> _repeated = [];
    private readonly HashSet<int> _released = [];

    private enum Kind
    {
        Move,
        Down,
        Up,
        Wheel,
        Text,
        Leave,
    }

    private const int FirstKey = 16;

    /// <summary>The input of the running host.</summary>
    public static InputState Current { get; set; } = new();

    /// <summary>In pixels from the lower left corner of the screen.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>How far the pointer went in this frame.</summary>
    public Vector2 PointerMove { get; private set; }

    /// <summary>False while the pointer is outside the window.</summary>
    public bool HasPointer { get; private set; } = true;

    /// <summary>Notches of the wheel in this frame; positive is away from the player, which scrolls up.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Letters and signs typed in this frame, in order.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Gives the text that was copied last, in any program. Only the host knows it.</summary>
    public Func<string> CopiedText { get; set; } = static () => "";

    public bool IsDown(PointerButton button = PointerButton.Primary) => _down.Contains((int)button);
    public bool WasPressed(PointerButton button = PointerButton.Primary) => _pressed.Contains((int)button);
    public bool WasReleased(PointerButton button = PointerButton.Primary) => _released.Contains((int)button);

    public bool IsDown(Key key) => _down.Contains(FirstKey + (int)key);

    /// <summary>Once, however long it is held.</summary>
    public bool WasPressed(Key key) => _pressed.Contains(FirstKey + (int)key);

    /// <summary>Also true again and again while the key is held and repeats, as whoever edits a text expects.</summary>
    public bool WasTyped(Key key) => WasPressed(key) || _repeated.Contains(FirstKey + (int)key);

    public bool WasReleased(Key key) => _released.Contains(FirstKey + (int)key);

    /// <summary>The player did more in this frame than move the pointer.</summary>
    public bool WasTouched => _pressed.Count > 0 || _repeated.Count > 0 || _released.Count > 0 || Wheel != default || Typed.Length > 0;

    /// <summary>Finds the letter on a key of the player's keyboard; a window knows it.</summary>
    public Func<Key, char?>? Layout { get; set; }

    /// <summary>What is printed on the key that an American keyboard has at this place: it is by their place that keys are told.</summary>
    public string NameOf(Key key) => Layout?.Invoke(key)?.ToString() ?? key.ToString();

    /// <summary>Nothing is waiting to take effect.</summary>
    public bool IsSettled => _changes.Count == 0;

    public void MoveTo(Vector2 pixels) => _changes.Enqueue(new Change(Kind.Move, 0, pixels, ""));
    public void Press(PointerButton button = PointerButton.Primary) => Switch(Kind.Down, (int)button);
    public void Release(PointerButton button = PointerButton.Primary) => Switch(Kind.Up, (int)button);
    public void Press(Key key) => Switch(Kind.Down, FirstKey + (int)key);
    public void Release(Key key) => Switch(Kind.Up, FirstKey + (int)key);
    public void Scroll(Vector2 notches) => _changes.Enqueue(new Change(Kind.Wheel, 0, notches, ""));
    public void Type(string text) => _changes.Enqueue(new Change(Kind.Text, 0, default, text));

    /// <summary>The pointer left the window; it is back with the next move.</summary>
    public void Leave() => _changes.Enqueue(new Change(Kind.Leave, 0, default, ""));

    /// <summary>Moves to a place and clicks there; takes three frames.</summary>
    public void Click(Vector2 pixels, PointerButton button = PointerButton.Primary)
    {
        MoveTo(pixels);
        Press(button);
        Release(button);
    }

    /// <summary>Lets go of everything that is held, as when the window loses the keyboard.</summary>
    public void ReleaseAll()
    {
        foreach (int code in _down)
            Switch(Kind.Up, code);
    }

    /// <summary>Takes over what was fed since the last frame. The host calls it before the world steps.</summary>
    public void BeginFrame()
    {
        var before = Pointer;
        _pressed.Clear();
        _repeated.Clear();
        _released.Clear();
        Wheel = default;
        Typed = "";
        while (_changes.TryPeek(out var change) && Apply(change))
            _changes.Dequeue();
        PointerMove = Pointer - before;
    }

    /// <summary>False when the change has to wait for the next frame.</summary>
    private bool Apply(Change change)
    {
        switch (change.Kind)
        {
            case Kind.Move:
                // What was pressed or let go here must not be seen as if it happened at the next place.
                if (HasButtonChange())
                    return false;
                Pointer = change.Place;
                HasPointer = true;
                return true;
            case Kind.Leave:
                HasPointer = false;
                return true;
            case Kind.Wheel:
                Wheel += change.Place;
                return true;
            case Kind.Text:
                Typed += change.Text;
                return true;
            case Kind.Down:
                if (_pressed.Contains(change.Code) || _repeated.Contains(change.Code) || _released.Contains(change.Code))
                    return false;
                (_down.Add(change.Code) ? _pressed : _repeated).Add(change.Code);
                return true;
            default:
                if (_pressed.Contains(change.Code))
                    return false;
                if (_down.Remove(change.Code))
                    _released.Add(change.Code);
                return true;
        }
    }

    private bool HasButtonChange()
    {
        for (int button = 0; button < FirstKey; button++)
        {
            if (_pressed.Contains(button) || _released.Contains(button))
                return true;
        }
        return false;
    }

    private void Switch(Kind kind, int code) => _changes.Enqueue(new Change(kind, code, default, ""));

    private readonly record struct Change(Kind Kind, int Code, Vector2 Place, string Text);
}
