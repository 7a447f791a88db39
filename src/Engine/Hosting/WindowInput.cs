/*
 * Turns what the window's library and WaitingClicks gathered in one poll into calls on an
 * InputState. Read takes the found clicks first, then pointer, buttons, wheel, keys and text. The
 * fields remember what was told last, so that an unchanged pointer or button isn't told twice.
 * WindowHost calls it after each poll, unless a script plays or the game is paused.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Input;
using Raylib_cs;

namespace Engine.Hosting;

/// <summary>Carries what the window noticed of mouse and keyboard over to the game's input.</summary>
internal sealed class WindowInput
{
    private static readonly (MouseButton, PointerButton)[] s_buttons =
    [
        (MouseButton.Left, PointerButton.Primary),
        (MouseButton.Right, PointerButton.Secondary),
        (MouseButton.Middle, PointerButton.Middle),
    ];

    /// <summary>Held while a letter is pressed that means a command. Macs have a key of their own for it.</summary>
    private static readonly (KeyboardKey Left, KeyboardKey Right) s_command = OperatingSystem.IsMacOS()
        ? (KeyboardKey.LeftSuper, KeyboardKey.RightSuper)
        : (KeyboardKey.LeftControl, KeyboardKey.RightControl);

    /// <summary>
    /// Must stay below s_command: static fields are filled from top to bottom, and above it both
    /// command keys would be Null. Letters and function keys are counted up from the first, so both
    /// enums must number them without gaps.
    /// </summary>
    private static readonly (KeyboardKey, Key)[] s_keys =
    [
        (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Enter, Key.Enter),
        (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace),
        (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Left, Key.Left),
        (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up),
        (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home),
        (KeyboardKey.End, Key.End),
        (KeyboardKey.PageUp, Key.PageUp),
        (KeyboardKey.PageDown, Key.PageDown),
        (KeyboardKey.Space, Key.Space),
        (KeyboardKey.LeftShift, Key.Shift),
        (KeyboardKey.RightShift, Key.Shift),
        (s_command.Left, Key.Control),
        (s_command.Right, Key.Control),
        (KeyboardKey.LeftAlt, Key.Alt),
        .. Enumerable.Range(0, 26).Select(static i => (KeyboardKey.A + i, Key.A + i)),
        .. Enumerable.Range(0, 12).Select(static i => (KeyboardKey.F1 + i, Key.F1 + i)),
    ];

    private readonly HashSet<PointerButton> _buttons = [];
    private readonly HashSet<Key> _held = [];
    /// <summary>
    /// NaN equals nothing, so the first place is told wherever it is.
    /// </summary>
    private Vector2 _place = new(float.NaN);
    private bool _isInside = true;

    /// <summary>
    /// Call it once for each poll: Found and Turned stay until the next Find, so a second call
    /// would replay the clicks and scroll again.
    /// </summary>
    public void Read(InputState input)
    {
        // Each where it was made: the pointer may be elsewhere by now.
        foreach (var (button, isDown, place) in WaitingClicks.Found)
        {
            MoveTo(input, place);
            Switch(input, Array.Find(s_buttons, pair => pair.Item1 == button).Item2, isDown);
        }
        ReadPointer(input);
        ReadButtons(input);
        ReadKeys(input);
        ReadText(input);
    }

    private void ReadPointer(InputState input)
    {
        MoveTo(input, Raylib.GetMousePosition());
        // On coming back the place is told even if it is the old one, which MoveTo leaves out.
        bool inside = Raylib.IsCursorOnScreen();
        if (_isInside && !inside)
            input.Leave();
        else if (inside && !_isInside)
            input.MoveTo(_place);
        _isInside = inside;
    }

    private void MoveTo(InputState input, Vector2 fromUpperLeft)
    {
        var pixels = fromUpperLeft * WindowHost.PixelsPerPoint();
        // The game counts upwards from the lower edge: at a height of 720, a pointer 100 below the
        // top is at 620.
        var place = pixels with { Y = Screen.Height - pixels.Y };
        if (place != _place)
            input.MoveTo(_place = place);
    }

    private void ReadButtons(InputState input)
    {
        // Nothing is left to do here where their messages were found.
        foreach (var (from, to) in s_buttons)
            Switch(input, to, Raylib.IsMouseButtonDown(from));
        var wheel = WaitingClicks.Turned ?? Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero)
            input.Scroll(wheel);
    }

    private void Switch(InputState input, PointerButton button, bool isDown)
    {
        // Add and Remove are true only for a change, so a press already found among the messages
        // isn't told again by ReadButtons.
        if (isDown && _buttons.Add(button))
            input.Press(button);
        else if (!isDown && _buttons.Remove(button))
            input.Release(button);
    }

    private void ReadKeys(InputState input)
    {
        foreach (var (from, to) in s_keys)
        {
            if (Raylib.IsKeyPressed(from) || Raylib.IsKeyPressedRepeat(from))
                input.Press(to);
        }
        // These are all that went down since the last look, also those that are up again.
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            var key = (KeyboardKey)code;
            // Passes over keys still down, those the last loop releases, and unknown ones, for
            // which Find gives Null. The rest went down and up between two looks.
            if (!Raylib.IsKeyUp(key) || Raylib.IsKeyReleased(key) || Array.Find(s_keys, pair => pair.Item1 == key) is not (not KeyboardKey.Null, var to))
                continue;
            input.Press(to);
            // Ctrl and C tapped between two looks give: press Ctrl, press C, release C, and only
            // in the last loop release Ctrl.
            if (to is Key.Shift or Key.Control or Key.Alt)
                _held.Add(to);
            else
                input.Release(to);
        }
        // Last of all: they may have been held for a letter that was pressed meanwhile.
        foreach (var (from, to) in s_keys)
        {
            if (Raylib.IsKeyReleased(from) || _held.Remove(to))
                input.Release(to);
        }
    }

    private static void ReadText(InputState input)
    {
        string typed = "";
        // A code above 0xFFFF, such as 0x1F600, becomes two chars.
        for (int code = Raylib.GetCharPressed(); code != 0; code = Raylib.GetCharPressed())
            typed += char.ConvertFromUtf32(code);
        if (typed.Length > 0)
            input.Type(typed);
    }
}
