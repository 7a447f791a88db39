using System.Numerics;
using Engine.Canvas.Layout;
using Engine.Canvas.Text;
using Engine.Maths;

namespace Engine.Canvas.Graphics;

/// <summary>
/// A text. It may hold nested <c>&lt;size=n&gt;</c> and <c>&lt;color=#rrggbb&gt;</c>. A text that does not fit its
/// rectangle is drawn smaller, down to <see cref="SmallestSize"/>, so that nothing is cut. Where a single line would
/// have to be much smaller than two, it becomes two.
/// </summary>
public sealed class Label : Graphic, ISized
{
    /// <summary>How far a line shrinks before it is broken in two.</summary>
    private const float Readable = 0.8f;

    private string _text = "";
    private float _size = 24f;
    private FontWeight _weight = FontWeight.Bold;
    private bool _wraps;
    private bool _isOneLine;
    private float _lineSpacing = 1f;
    private Anchor _align = Anchor.Center;
    private float _smallestSize = 11f;
    private bool _hasMarkup = true;
    private TextLayout? _layout;
    private Vector2 _laidOutFor;
    private string? _laidOutIn;
    private bool _isBroken;

    public Label() => IsTarget = false;

    public string? Text
    {
        get => _text;
        set => Change(ref _text, value ?? "");
    }

    public float Size
    {
        get => _size;
        set => Change(ref _size, value);
    }

    public FontWeight Weight
    {
        get => _weight;
        set => Change(ref _weight, value);
    }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wraps
    {
        get => _wraps;
        set => Change(ref _wraps, value);
    }

    /// <summary>Never goes on to a second line, however small it gets: for a title that has room for one only.</summary>
    public bool IsOneLine
    {
        get => _isOneLine;
        set => Change(ref _isOneLine, value);
    }

    public float LineSpacing
    {
        get => _lineSpacing;
        set => Change(ref _lineSpacing, value);
    }

    public Anchor Align
    {
        get => _align;
        set => Change(ref _align, value);
    }

    /// <summary>The same as <see cref="Size"/> or more: never shrinks.</summary>
    public float SmallestSize
    {
        get => _smallestSize;
        set => Change(ref _smallestSize, value);
    }

    /// <summary>Colour at the feet of the letters, for headings that shade from one colour to another.</summary>
    public Color? BottomColor { get; set; }

    public Color Outline { get; set; }
    public float OutlineWidth { get; set; }

    /// <summary>The outline once more, this much lower: gives letters weight.</summary>
    public float OutlineDrop { get; set; }

    /// <summary>False shows angle brackets as they are, for what players typed.</summary>
    public bool HasMarkup
    {
        get => _hasMarkup;
        set => Change(ref _hasMarkup, value);
    }

    public Vector2 PreferredSize
    {
        get
        {
            var natural = MeasureText(_text);
            return _wraps ? new(natural.X, MeasureText(_text, this.Rect().Width).Y) : natural;
        }
    }

    /// <summary>Where the characters stand, from the upper left corner of the rectangle.</summary>
    public TextLayout Layout
    {
        get
        {
            var room = this.Rect().Size;
            if (_layout is null || _laidOutFor != room || _laidOutIn != Fonts.Language)
            {
                _layout = Fit(room);
                (_laidOutFor, _laidOutIn) = (room, Fonts.Language);
            }
            return _layout;
        }
    }

    /// <summary>Upper left corner of the laid out text in the rectangle's own space.</summary>
    public Vector2 TextOrigin
    {
        get
        {
            var rect = this.Rect().Rect;
            var align = Align.Point();
            var spare = rect.Size - Layout.Size;
            return new(rect.X + (_isBroken ? 0f : spare.X * align.X), rect.Top - (spare.Y * (1f - align.Y)));
        }
    }

    /// <summary>The room that a text would take with this label's look; on one line, but for its own line ends, if no width is given.</summary>
    public Vector2 MeasureText(string text, float width = float.PositiveInfinity) =>
        TextLayout.Create(text, _weight, _size, width, 0f, LineSpacing, 1f, HasMarkup).Size;

    private TextLayout Fit(Vector2 room)
    {
        var (layout, scale) = Fit(room, _wraps);
        _isBroken = _wraps;
        // What players type stays on its line.
        if (!_wraps && !_isOneLine && scale < Readable && HasMarkup && room.X > 0f)
        {
            var (broken, larger) = Fit(room, wraps: true);
            if (larger > scale && !broken.CutsWords)
                (layout, _isBroken) = (broken, true);
        }
        return layout;
    }

    private (TextLayout Layout, float Scale) Fit(Vector2 room, bool wraps)
    {
        float width = wraps ? room.X : float.PositiveInfinity;
        float smallest = MathF.Min(SmallestSize, _size) / _size;
        for (float scale = 1f; ; scale = MathF.Max(scale * 0.94f, smallest))
        {
            var layout = TextLayout.Create(_text, _weight, _size, width, Align.Point().X, LineSpacing, scale, HasMarkup);
            bool fits = !layout.CutsWords && layout.Size.X <= room.X + 0.5f && layout.Size.Y <= room.Y + (_size * 0.3f);
            if (fits || scale <= smallest || room.X <= 0f)
                return (layout, scale);
            // One line needs no search: its width goes with its size.
            if (!wraps && layout.Size.X > room.X)
                scale = MathF.Max(scale * room.X / layout.Size.X / 0.94f, smallest);
        }
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _layout = null;
        MarkLayout();
    }
}
