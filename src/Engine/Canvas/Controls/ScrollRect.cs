using System.Numerics;
using Engine.Canvas.Events;
using Engine.Objects;

namespace Engine.Canvas.Controls;

/// <summary>
/// Moves a content larger than the viewport by drag and wheel. The content glides on when let go of and springs back from
/// beyond its ends. It goes by real time, so that lists scroll while the game is paused.
/// </summary>
public sealed class ScrollRect : Component, IDraggable, IWheelTarget, IPointerDown
{
    private const float SpringTime = 0.1f;
    private const float SlowDown = 0.04f;
    private const float WheelStep = 90f;

    // Canvas units a second.
    private Vector2 _velocity;
    private Vector2 _wheelRest;
    private bool _dragging;

    public required RectTransform Content { get; init; }

    /// <summary>What the content is seen through; the rectangle of this object if not set.</summary>
    public RectTransform? Viewport { get; init; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>The content moved, by whatever cause.</summary>
    public Action? Scrolled { get; set; }

    /// <summary>1 at the top, 0 at the bottom; 1 if all fits.</summary>
    public float VerticalPosition
    {
        get => Hidden.Y <= 0f ? 1f : Math.Clamp(1f - (Passed.Y / Hidden.Y), 0f, 1f);
        set => MoveTo(Passed with { Y = Math.Clamp(1f - value, 0f, 1f) * MathF.Max(Hidden.Y, 0f) });
    }

    /// <summary>0 at the left, 1 at the right; 0 if all fits.</summary>
    public float HorizontalPosition
    {
        get => Hidden.X <= 0f ? 0f : Math.Clamp(Passed.X / Hidden.X, 0f, 1f);
        set => MoveTo(Passed with { X = Math.Clamp(value, 0f, 1f) * MathF.Max(Hidden.X, 0f) });
    }

    public RectTransform View => Viewport ?? this.Rect();

    /// <summary>How much of the content does not fit, across and upright; negative if there is room left.</summary>
    public Vector2 Hidden => Content.Size - View.Size;

    /// <summary>How far the content's upper left corner has gone beyond the viewport's, left and up.</summary>
    private Vector2 Passed
    {
        get
        {
            var corner = InView(new(Content.Rect.X, Content.Rect.Top));
            return new(View.Rect.X - corner.X, corner.Y - View.Rect.Top);
        }
    }

    public void StopMoving() => (_velocity, _wheelRest) = (Vector2.Zero, Vector2.Zero);

    /// <summary>Brings a part of the content into view with the least way.</summary>
    public void Show(RectTransform part)
    {
        World.Canvases.Layout.Settle();
        var low = Vector3.Transform(new(part.Rect.Min, 0f), part.WorldMatrix);
        var high = Vector3.Transform(new(part.Rect.Max, 0f), part.WorldMatrix);
        var min = View.InverseTransformPoint(low);
        var max = View.InverseTransformPoint(high);
        var view = View.Rect;
        var passed = Passed;
        if (Vertical)
            passed.Y += max.Y > view.Top ? view.Top - max.Y : MathF.Max(0f, view.Y - min.Y);
        if (Horizontal)
            passed.X += min.X < view.X ? min.X - view.X : MathF.Max(0f, max.X - view.Right);
        StopMoving();
        MoveTo(Vector2.Clamp(passed, Vector2.Zero, Vector2.Max(Hidden, Vector2.Zero)));
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => StopMoving();

    void IDraggable.OnDragBegin(PointerEvent pointer)
    {
        StopMoving();
        _dragging = true;
    }

    void IDraggable.OnDrag(PointerEvent pointer)
    {
        var way = Allowed(pointer.Delta);
        var beyond = Beyond();
        // The further beyond its end, the harder it pulls.
        way.X *= Slack(beyond.X, View.Size.X);
        way.Y *= Slack(beyond.Y, View.Size.Y);
        MoveBy(way);
        float delta = MathF.Max(Time.UnscaledDelta, 1e-4f);
        _velocity = Vector2.Lerp(_velocity, way / delta, Math.Clamp(delta * 12f, 0f, 1f));
    }

    void IDraggable.OnDragEnd(PointerEvent pointer) => _dragging = false;

    void IWheelTarget.OnWheel(PointerEvent pointer)
    {
        // What can't be dragged is turned by other means.
        if (!Vertical && !Horizontal)
            return;

        var way = Vertical ? new Vector2(0f, -pointer.Wheel) : new Vector2(pointer.Wheel, 0f);
        _velocity = Vector2.Zero;
        _wheelRest += way * WheelStep;
    }

    protected internal override void OnDisabled()
    {
        StopMoving();
        _dragging = false;
    }

    protected internal override void OnLateUpdate()
    {
        if (_dragging)
            return;
        float delta = Time.UnscaledDelta;
        if (_wheelRest != Vector2.Zero)
        {
            var step = _wheelRest * (1f - MathF.Exp(-delta * 16f));
            _wheelRest = _wheelRest.LengthSquared() < 0.5f ? Vector2.Zero : _wheelRest - step;
            MoveBy(step);
            var over = Beyond();
            if (over != Vector2.Zero)
            {
                _wheelRest = Vector2.Zero;
                MoveBy(over);
            }
            return;
        }

        var back = Beyond();
        if (back != Vector2.Zero)
        {
            _velocity = Vector2.Zero;
            MoveBy(back.LengthSquared() < 0.25f ? back : back * (1f - MathF.Exp(-delta / SpringTime)));
        }
        else if (_velocity != Vector2.Zero)
        {
            _velocity *= MathF.Pow(SlowDown, delta);
            if (_velocity.LengthSquared() < 25f)
                _velocity = Vector2.Zero;
            MoveBy(_velocity * delta);
        }
    }

    /// <summary>The way back to the nearest place where the content fills the viewport.</summary>
    private Vector2 Beyond()
    {
        var passed = Passed;
        var hidden = Vector2.Max(Hidden, Vector2.Zero);
        var right = Vector2.Clamp(passed, Vector2.Zero, hidden);
        var back = Allowed(new(passed.X - right.X, right.Y - passed.Y));
        return back.LengthSquared() < 1e-4f ? Vector2.Zero : back;
    }

    private static float Slack(float beyond, float view) => beyond == 0f ? 1f : MathF.Max(0.1f, 0.55f - (MathF.Abs(beyond) / MathF.Max(view, 1f)));

    private Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0f, Vertical ? way.Y : 0f);

    private void MoveTo(Vector2 passed)
    {
        var way = passed - Passed;
        MoveBy(new(-way.X, way.Y));
    }

    private void MoveBy(Vector2 way)
    {
        if (way.LengthSquared() < 1e-10f)
            return;
        Content.AnchoredPosition += way;
        Scrolled?.Invoke();
    }

    private Vector2 InView(Vector2 contentPoint)
    {
        var local = Content.LocalPosition;
        // A content that is a child of the viewport, as is usual, needs no way through the world.
        if (ReferenceEquals(Content.Parent, View) && Content.LocalScale == Vector3.One)
            return new Vector2(local.X, local.Y) + contentPoint;
        var point = View.InverseTransformPoint(Content.TransformPoint(new(contentPoint, 0f)));
        return new(point.X, point.Y);
    }
}
