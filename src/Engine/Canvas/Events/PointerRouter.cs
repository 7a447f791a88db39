using System.Numerics;
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Objects;

namespace Engine.Canvas.Events;

/// <summary>Brings what the pointer does to the objects under it.</summary>
public sealed class PointerRouter
{
    /// <summary>A press that moves further than this many canvas units is a drag, and no click.</summary>
    public const float DragDistance = 8f;

    private const double DoubleClickTime = 0.4;

    private readonly CanvasSystem _canvases;
    private readonly World _world;
    private readonly List<VisibleGraphic> _visible = [];
    private readonly Dictionary<PointerButton, Press> _presses = [];
    private readonly List<IPointerHover> _hovered = [];
    private IFocusable? _focused;
    private (SceneObject? Target, Vector2 Place, double Time) _lastClick;
    private Vector2 _position;

    internal PointerRouter(CanvasSystem canvases, World world) => (_canvases, _world) = (canvases, world);

    /// <summary>What the pointer rests on, as of the last few frames; null over nothing.</summary>
    public SceneObject? Hovered { get; private set; }

    /// <summary>True while a press would be meant for the interface, and for nothing in the world behind it.</summary>
    public bool IsOverInterface => FindTarget(InputState.Current.Pointer) is not null || IsSecondHalf();

    private static float UnitsPerPixel => CanvasRoot.SizeFor(Screen.Size).X / Screen.Width;

    /// <summary>What has the keyboard.</summary>
    public IFocusable? Focused
    {
        get => _focused is Component component && component.IsAlive() && component.IsActiveAndEnabled ? _focused : null;
        set
        {
            var old = Focused;
            if (ReferenceEquals(old, value))
                return;
            _focused = value;
            Tell(old, static (IFocusable f) => f.OnFocusChanged(false));
            Tell(value, static (IFocusable f) => f.OnFocusChanged(true));
        }
    }

    /// <summary>The topmost object that stops the pointer at a screen position.</summary>
    public SceneObject? FindTarget(Vector2 screen)
    {
        var world = CanvasRoot.ScreenToWorld(screen);
        var point = new Vector2(world.X, world.Y);
        _canvases.Collect(_visible);
        for (int i = _visible.Count - 1; i >= 0; i--)
        {
            var (graphic, _, clip, bounds, stops) = _visible[i];
            if (stops && graphic.IsTarget && clip.Contains(point) && bounds.Contains(point) && IsInside(graphic, world))
                return graphic.Owner;
        }
        return null;
    }

    internal void Update()
    {
        var input = InputState.Current;
        bool moved = input.Pointer != _position;
        _position = input.Pointer;
        Forget();
        if (moved)
            MoveDrags();
        foreach (var button in Enum.GetValues<PointerButton>())
        {
            if (input.WasPressed(button))
                Begin(button);
            if (input.WasReleased(button))
                End(button);
        }
        if (input.Wheel != Vector2.Zero)
            Wheel(input.Wheel.Y);
        // Also without moving: things come and go under a resting pointer. Every few frames is soon enough.
        if (moved || _world.Time.FrameCount % 6 == 0)
            Hover();
    }

    private void Begin(PointerButton button)
    {
        var target = FindTarget(_position);
        var down = Handler<IPointerDown>(target);
        var press = new Press
        {
            Down = down,
            Click = IsSecondHalf() ? null : Handler<IPointerClick>(target),
            Up = Handler<IPointerUp>(target),
            Drag = Handler<IDraggable>(target),
            Event = new() { Button = button, Position = _position, PressPosition = _position, Target = target },
        };
        _presses[button] = press;
        if (button == PointerButton.Primary)
            Focused = Handler<IFocusable>(target)?.GetComponent<IFocusable>();
        Tell<IPointerDown>(down, h => h.OnPointerDown(press.Event));
    }

    /// <summary>
    /// A double click is meant for what its first half hit. When that has closed or gone, the second half must not press what
    /// has come into view there.
    /// </summary>
    private bool IsSecondHalf() =>
        _lastClick.Target is { } target && !(target.IsAlive() && target.ActiveInHierarchy)
        && Vector2.Distance(_position, _lastClick.Place) * UnitsPerPixel <= DragDistance;

    /// <summary>Whatever is remembered here stays in memory with all of its scene, and who plays by keys may not click for long.</summary>
    private void Forget()
    {
        if (_world.Time.UnscaledElapsed - _lastClick.Time >= DoubleClickTime)
            _lastClick = default;
        if (_focused is Component component && !component.IsAlive())
            _focused = null;
    }

    private void MoveDrags()
    {
        foreach (var press in _presses.Values)
        {
            var pointer = press.Event;
            if (!press.IsDragging)
            {
                if (press.Drag is null || Vector2.Distance(_position, pointer.PressPosition) * UnitsPerPixel <= DragDistance)
                    continue;
                press.IsDragging = true;
                Tell<IDraggable>(press.Drag, h => h.OnDragBegin(pointer));
                // What is dragged is no longer about to be clicked; if another object was pressed, it is let go of now.
                press.Click = null;
                if (!ReferenceEquals(press.Up, press.Drag))
                {
                    Tell<IPointerUp>(press.Up, h => h.OnPointerUp(pointer));
                    press.Up = null;
                }
            }
            pointer.Delta = (_position - pointer.Position) * UnitsPerPixel;
            pointer.Position = _position;
            Tell<IDraggable>(press.Drag, h => h.OnDrag(pointer));
        }
    }

    private void End(PointerButton button)
    {
        if (!_presses.Remove(button, out var press))
            return;
        var pointer = press.Event;
        pointer.Position = _position;
        Tell<IPointerUp>(press.Up, h => h.OnPointerUp(pointer));
        if (press.Click is not null && pointer.IsClick && ReferenceEquals(Handler<IPointerClick>(FindTarget(_position)), press.Click))
        {
            _lastClick = (press.Click, _position, _world.Time.UnscaledElapsed);
            Tell<IPointerClick>(press.Click, h => h.OnPointerClick(pointer));
        }
        if (press.IsDragging)
            Tell<IDraggable>(press.Drag, h => h.OnDragEnd(pointer));
    }

    private void Wheel(float notches)
    {
        var target = FindTarget(_position);
        Tell<IWheelTarget>(Handler<IWheelTarget>(target), h => h.OnWheel(new() { Position = _position, Wheel = notches, Target = target }));
    }

    private void Hover()
    {
        var target = FindTarget(_position);
        Hovered = target;
        var now = new List<IPointerHover>();
        for (var each = target; each is not null; each = each.Parent)
        {
            foreach (var component in each.Components)
            {
                if (component is IPointerHover hover && component.IsActiveAndEnabled)
                    now.Add(hover);
            }
        }
        var pointer = new PointerEvent { Position = _position, Target = target };
        foreach (var left in _hovered.Except(now).ToArray())
            Tell(left, h => h.OnPointerExit(pointer));
        foreach (var entered in now.Except(_hovered).ToArray())
            Tell(entered, h => h.OnPointerEnter(pointer));
        _hovered.Clear();
        _hovered.AddRange(now);
    }

    private static bool IsInside(Graphic graphic, Vector3 world)
    {
        var rect = graphic.Rect();
        var local = rect.InverseTransformPoint(world);
        return rect.Rect.Contains(new(local.X, local.Y));
    }

    /// <summary>The first object that answers, from this one upwards.</summary>
    internal static SceneObject? Handler<T>(SceneObject? from) where T : class
    {
        for (var each = from; each is not null; each = each.Parent)
        {
            foreach (var component in each.Components)
            {
                if (component is T && component.IsActiveAndEnabled)
                    return each;
            }
        }
        return null;
    }

    /// <summary>Tells every component of the object that answers.</summary>
    private static void Tell<T>(SceneObject? target, Action<T> call) where T : class
    {
        if (!target.IsAlive())
            return;
        foreach (var component in target.Components.ToArray())
            Tell(component as T, call);
    }

    private static void Tell<T>(T? handler, Action<T> call) where T : class
    {
        if (handler is Component component && component.IsAlive() && component.Enabled)
            World.Guard(component, _ => call(handler));
    }

    private sealed class Press
    {
        public SceneObject? Down;
        public SceneObject? Up;
        public SceneObject? Click;
        public SceneObject? Drag;
        public bool IsDragging;
        public required PointerEvent Event;
    }
}
