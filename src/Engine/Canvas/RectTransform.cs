using System.Numerics;
using Engine.Canvas.Layout;
using Engine.Maths;
using Engine.Objects;

namespace Engine.Canvas;

/// <summary>
/// A rectangle placed against its parent's. The anchors are points of the parent (0, 0 lower left to 1, 1 upper right);
/// where they lie apart, the rectangle stretches with the parent. The pivot is the point of the rectangle that is placed,
/// turned and scaled about. One unit is one pixel of the reference size.
/// </summary>
public class RectTransform : Transform
{
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta = new(100f);
    private float _depth;
    private Vector2 _size;
    private bool _sizeStale = true;

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Resize(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Resize(ref _anchorMax, value);
    }

    /// <summary>Both anchors at once.</summary>
    public Vector2 Anchor
    {
        set => (AnchorMin, AnchorMax) = (value, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set => Resize(ref _pivot, value);
    }

    /// <summary>Place of the pivot relative to the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set
        {
            if (_anchoredPosition == value)
                return;
            _anchoredPosition = value;
            MarkMoved();
        }
    }

    /// <summary>How much larger this is than the distance between its anchors: its size where they meet.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Resize(ref _sizeDelta, value);
    }

    /// <summary>Distance of the lower left corner from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - (_sizeDelta * _pivot);
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    /// <summary>Distance of the upper right corner from the upper right anchor; negative lies inside.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + (_sizeDelta * (Vector2.One - _pivot));
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * _pivot;
        }
    }

    /// <summary>Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get
        {
            if (_sizeStale)
            {
                _size = ComputeSize();
                _sizeStale = false;
            }
            return _size;
        }
        set => SizeDelta = value - (ParentSize * (_anchorMax - _anchorMin));
    }

    public float Width
    {
        get => Size.X;
        set => Size = new(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new(Size.X, value);
    }

    /// <summary>The rectangle in its own space: the pivot is at 0, 0.</summary>
    public Rect Rect => new(-_pivot.X * Size.X, -_pivot.Y * Size.Y, Size.X, Size.Y);

    /// <summary>Relative to the parent's pivot; setting it moves the anchored position.</summary>
    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + _anchoredPosition, _depth);
        set
        {
            var place = new Vector2(value.X, value.Y) - AnchorPoint;
            if (place == _anchoredPosition && value.Z == _depth)
                return;
            _anchoredPosition = place;
            _depth = value.Z;
            MarkMoved();
        }
    }

    /// <summary>The group that arranges the children, while it is switched on.</summary>
    internal LayoutGroup? Group { get; set; }

    /// <summary>Gives this rectangle the size of its content, while it is switched on.</summary>
    internal ContentFitter? Fitter { get; set; }

    private Vector2 ParentSize => Owner?.Parent?.Transform is RectTransform parent ? parent.Size : Vector2.Zero;

    private Vector2 AnchorPoint
    {
        get
        {
            if (Owner?.Parent?.Transform is not RectTransform parent)
                return Vector2.Zero;
            return parent.Rect.Min + (parent.Size * (_anchorMin + ((_anchorMax - _anchorMin) * _pivot)));
        }
    }

    /// <summary>Covers the parent, less these margins.</summary>
    public static RectTransform Fill(float left = 0f, float top = 0f, float right = 0f, float bottom = 0f) => new()
    {
        _anchorMin = Vector2.Zero,
        _anchorMax = Vector2.One,
        _sizeDelta = new(-left - right, -top - bottom),
        _anchoredPosition = new((left - right) * 0.5f, (bottom - top) * 0.5f),
    };

    /// <summary>
    /// A fixed size at one of nine points of the parent, held by the same point of its own: <c>At(Anchor.TopRight, -20, -20, 80, 40)</c>
    /// keeps 20 from the upper right corner.
    /// </summary>
    public static RectTransform At(Anchor anchor, float x, float y, float width, float height)
    {
        var point = anchor.Point();
        return new()
        {
            _anchorMin = point,
            _anchorMax = point,
            _pivot = point,
            _anchoredPosition = new(x, y),
            _sizeDelta = new(width, height),
        };
    }

    /// <summary>As wide as the parent less the margins, with a fixed height, held at the parent's top.</summary>
    public static RectTransform TopBar(float height, float left = 0f, float right = 0f, float top = 0f) =>
        Bar(new(0f, 1f), new(1f, 1f), new(0.5f, 1f), new((left - right) * 0.5f, -top), new(-left - right, height));

    /// <summary>As wide as the parent less the margins, with a fixed height, held at the parent's bottom.</summary>
    public static RectTransform BottomBar(float height, float left = 0f, float right = 0f, float bottom = 0f) =>
        Bar(Vector2.Zero, new(1f, 0f), new(0.5f, 0f), new((left - right) * 0.5f, bottom), new(-left - right, height));

    /// <summary>As high as the parent less the margins, with a fixed width, held at the parent's left.</summary>
    public static RectTransform LeftBar(float width, float top = 0f, float bottom = 0f, float left = 0f) =>
        Bar(Vector2.Zero, new(0f, 1f), new(0f, 0.5f), new(left, (bottom - top) * 0.5f), new(width, -top - bottom));

    /// <summary>As high as the parent less the margins, with a fixed width, held at the parent's right.</summary>
    public static RectTransform RightBar(float width, float top = 0f, float bottom = 0f, float right = 0f) =>
        Bar(new(1f, 0f), Vector2.One, new(1f, 0.5f), new(-right, (bottom - top) * 0.5f), new(width, -top - bottom));

    /// <summary>The four corners in world units: lower left, upper left, upper right, lower right.</summary>
    public Vector3[] GetWorldCorners()
    {
        var rect = Rect;
        return
        [
            TransformPoint(new(rect.X, rect.Y, 0f)),
            TransformPoint(new(rect.X, rect.Top, 0f)),
            TransformPoint(new(rect.Right, rect.Top, 0f)),
            TransformPoint(new(rect.Right, rect.Y, 0f)),
        ];
    }

    /// <summary>Arranges the children, and the parent if it arranges this, anew before the frame is drawn.</summary>
    public void MarkLayout() => Owner?.World?.Canvases.Layout.Add(this);

    protected internal override void OnChildrenChanged()
    {
        base.OnChildrenChanged();
        if (Group is not null)
            MarkLayout();
    }

    protected internal override void OnParentChanged()
    {
        base.OnParentChanged();
        _sizeStale = false;
        MarkResized();
    }

    private Vector2 ComputeSize() => Vector2.Max(Vector2.Zero, (ParentSize * (_anchorMax - _anchorMin)) + _sizeDelta);

    /// <summary>The size may be another now: so may those that stretch with it.</summary>
    private void MarkResized()
    {
        if (Owner is null)
            return;
        MarkMoved();
        MarkLayout();
        if (_sizeStale)
            return;
        _sizeStale = true;
        foreach (var child in Owner.Children)
        {
            if (child.Transform is RectTransform rect)
                rect.MarkResized();
        }
    }

    private static RectTransform Bar(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 position, Vector2 size) => new()
    {
        _anchorMin = anchorMin,
        _anchorMax = anchorMax,
        _pivot = pivot,
        _anchoredPosition = position,
        _sizeDelta = size,
    };

    private void Resize(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        MarkResized();
    }
}
