/*
 * Keeps a line of text with a caret and an all-or-nothing selection, and edits it from the
 * keyboard while it has the focus. Each frame OnUpdate hands editing keys to Edit, letters held
 * with Control to Obey and typed characters to Insert. Changes to the text go through the Text
 * setter, which cleans, cuts, shows and reports them. Caret and lengths count text elements, while
 * the label's caret stops count runes; CaretX translates between the two.
 */
using System.Globalization;
using System.Text;
using Engine.Canvas.Events;
using Engine.Canvas.Graphics;
using Engine.Canvas.Text;
using Engine.Input;
using Engine.Objects;

namespace Engine.Canvas.Controls;

/// <summary>One line that the player types. It edits whole characters as a person sees them, whatever their length in memory.</summary>
public sealed class InputField : Component, IPointerDown, IFocusable
{
    /// <summary>
    /// Handled in this order within a frame and before typed characters, so Enter submits the text
    /// as it stood before them.
    /// </summary>
    private static readonly Key[] s_keys = [Key.Left, Key.Right, Key.Home, Key.End, Key.Backspace, Key.Delete, Key.Enter];

    private string _text = "";
    /// <summary>
    /// Counted in text elements, from 0 before the first to Length(_text) behind the last.
    /// </summary>
    private int _caret;
    /// <summary>
    /// Start of the current blink; setting it to now makes the caret visible at once.
    /// </summary>
    private double _caretSince;
    private bool _isAllSelected;

    /// <summary>Shows the text; give it left alignment.</summary>
    public required Label Label { get; init; }

    /// <summary>Shown while the field is empty.</summary>
    public Label? Placeholder { get; init; }

    /// <summary>A thin upright bar, a child of the label.</summary>
    public SceneObject? Caret { get; init; }

    /// <summary>Lies behind the text while all of it is selected; a child of the label's parent.</summary>
    public SceneObject? Selection { get; init; }

    /// <summary>In characters; 0 for no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>
    /// Called after the new text is stored and shown, and not when cleaning and cutting leave the
    /// text as it was.
    /// </summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Enter was pressed.</summary>
    public Action<string>? Submitted { get; set; }

    public bool IsFocused => ReferenceEquals(World.Canvases.Pointer.Focused, this);

    /// <summary>Longer texts are cut to the limit.</summary>
    public string Text
    {
        get => _text;
        set
        {
            string text = Cut(Clean(value));
            // The caret must fit the new text before Show places it, as the text may have become
            // shorter.
            _caret = Math.Min(_caret, Length(text));
            _isAllSelected = false;
            if (text == _text)
                return;
            _text = text;
            Show();
            Changed?.Invoke(text);
        }
    }

    public void Focus()
    {
        World.Canvases.Pointer.Focused = this;
        _caret = Length(_text);
    }

    /// <summary>The next character takes the place of the whole text. Any key that moves the caret keeps it.</summary>
    public void SelectAll()
    {
        Focus();
        _isAllSelected = _text.Length > 0;
        PlaceCaret();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        _isAllSelected = false;
        float x = Label.Rect().InverseTransformPoint(pointer.WorldPosition).X - Label.TextOrigin.X;
        _caret = 0;
        // Picks the nearest gap between characters; a tie goes to the later one. With stops at 0,
        // 10 and 20, a click at 15 puts the caret at 2.
        for (int i = 1; i <= Length(_text); i++)
        {
            if (MathF.Abs(CaretX(i) - x) <= MathF.Abs(CaretX(_caret) - x))
                _caret = i;
        }
        _caretSince = Time.UnscaledElapsed;
    }

    void IFocusable.OnFocusChanged(bool focused)
    {
        // Losing the focus drops the selection; gaining it leaves the flag as it is.
        _isAllSelected &= focused;
        Show();
    }

    protected internal override void OnWake()
    {
        Label.HasMarkup = false;
        Show();
    }

    protected internal override void OnUpdate()
    {
        if (IsFocused)
        {
            var input = InputState.Current;
            foreach (var key in s_keys)
            {
                if (input.WasTyped(key))
                    Edit(key);
            }
            for (var key = Key.A; input.IsDown(Key.Control) && key <= Key.Z; key++)
            {
                if (input.WasTyped(key))
                    Obey(input.NameOf(key));
            }
            if (input.Typed.Length > 0)
                Insert(input.Typed);
        }
        // Needed in every frame, since the blinking depends on the time and the caret must vanish
        // when the focus goes.
        PlaceCaret();
    }

    private void Edit(Key key)
    {
        _caretSince = Time.UnscaledElapsed;
        // Remembered because the flag is cleared for every key, while Backspace and Delete still
        // have to know whether to empty the whole field.
        bool wasAllSelected = _isAllSelected;
        _isAllSelected = false;
        switch (key)
        {
            case Key.Backspace or Key.Delete when wasAllSelected:
                Text = "";
                break;
            case Key.Left:
                _caret = Math.Max(0, _caret - 1);
                break;
            case Key.Right:
                _caret = Math.Min(Length(_text), _caret + 1);
                break;
            case Key.Home:
                _caret = 0;
                break;
            case Key.End:
                _caret = Length(_text);
                break;
            case Key.Backspace when _caret > 0:
                // Moved first, then the character now behind the caret is left out: in "abcd" with
                // the caret at 2, it goes to 1 and "a" + "cd" remains.
                _caret--;
                Text = Sub(0, _caret) + Sub(_caret + 1);
                break;
            case Key.Delete when _caret < Length(_text):
                Text = Sub(0, _caret) + Sub(_caret + 1);
                break;
            case Key.Enter:
                Submitted?.Invoke(_text);
                break;
        }
    }

    /// <param name="letter">Was typed along with Control.</param>
    private void Obey(string letter)
    {
        if (letter == "A")
            SelectAll();
        else if (letter == "V")
            Insert(InputState.Current.CopiedText());
    }

    private void Insert(string typed)
    {
        // The selection is replaced only if something is left after cleaning, so unusable input
        // doesn't erase it. Changed then hears of the empty text first and of the new one
        // afterwards.
        if (_isAllSelected && Clean(typed).Length > 0)
            Text = "";
        // With a limit of 5 and 3 characters present, only the first 2 of a longer paste go in.
        int room = MaxLength > 0 ? MaxLength - Length(_text) : int.MaxValue;
        var info = new StringInfo(Clean(typed));
        int taken = Math.Min(room, info.LengthInTextElements);
        if (taken <= 0)
            return;
        string before = Sub(0, _caret) + info.SubstringByTextElements(0, taken);
        string after = Sub(_caret);
        // Measured on the joined text, because a typed accent may merge with the character before
        // it and add no length. Set before Text, whose setter already places the caret.
        _caret = Length(before);
        _caretSince = Time.UnscaledElapsed;
        Text = before + after;
    }

    private void Show()
    {
        Label.Text = _text;
        Placeholder?.Owner.SetActive(_text.Length == 0);
        PlaceCaret();
    }

    private void PlaceCaret()
    {
        Selection?.SetActive(_isAllSelected);
        if (_isAllSelected && Selection is not null)
            Selection.Rect().SizeDelta = Selection.Rect().SizeDelta with { X = CaretX(Length(_text)) };
        if (Caret is null)
            return;
        // Visible for the first 0.55 of each second: 2.3 seconds after the last edit it shows,
        // after 2.7 it doesn't.
        bool shown = IsFocused && (Time.UnscaledElapsed - _caretSince) % 1.0 < 0.55;
        Caret.SetActive(shown);
        if (shown)
            Caret.Transform.LocalPosition = new(Label.TextOrigin.X + CaretX(_caret), Label.Rect().Rect.Center.Y, 0f);
    }

    private float CaretX(int index)
    {
        // A character can consist of several runes: behind an "e" with a separate accent, index 1
        // means the stop at 2. The index is held to the last stop in case the layout has fewer.
        int runes = Sub(0, index).EnumerateRunes().Count();
        var stops = Label.Layout.CaretStops;
        return stops.Count == 0 ? 0f : stops[Math.Min(runes, stops.Count - 1)];
    }

    private string Sub(int start, int length = int.MaxValue)
    {
        // Clamping lets callers pass a start at the end or leave out the length. An empty piece is
        // returned early, since SubstringByTextElements throws for a start at the end of the text.
        int count = Length(_text);
        start = Math.Min(start, count);
        length = Math.Min(length, count - start);
        return length == 0 ? "" : new StringInfo(_text).SubstringByTextElements(start, length);
    }

    private string Cut(string text) =>
        MaxLength > 0 && Length(text) > MaxLength ? new StringInfo(text).SubstringByTextElements(0, MaxLength) : text;

    // Characters that no font has would be boxes wherever the text is shown, and markup would change those places.
    private static string Clean(string? text) => PlainText.Make(string.Concat((text ?? "").EnumerateRunes()
        .Where(static rune => !Rune.IsControl(rune) && Fonts.Current.Has(rune))));

    /// <summary>
    /// A flag made of two runes, four chars in memory, counts as 1.
    /// </summary>
    private static int Length(string text) => new StringInfo(text).LengthInTextElements;
}
