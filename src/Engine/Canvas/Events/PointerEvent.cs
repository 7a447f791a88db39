using System.Numerics;
using Engine.Input;
using Engine.Objects;

namespace Engine.Canvas.Events;

/// <summary>What the pointer does to an interface object.</summary>
public sealed class PointerEvent
{
    public PointerButton Button { get; internal set; }

    /// <summary>Pixels from the lower left of the picture.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Way since the last event, in canvas units.</summary>
    public Vector2 Delta { get; internal set; }

    public float Wheel { get; internal set; }

    /// <summary>Whether letting go counts as a click. Who did something while he was held takes it away.</summary>
    public bool IsClick { get; set; } = true;

    /// <summary>The object that was met, perhaps far below the one that answers.</summary>
    public SceneObject? Target { get; internal set; }

    /// <summary>The pointer in world units of the interface.</summary>
    public Vector3 WorldPosition => CanvasRoot.ScreenToWorld(Position);
}
