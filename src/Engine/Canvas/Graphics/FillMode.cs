namespace Engine.Canvas.Graphics;

/// <summary>From where a partly filled image fills up.</summary>
public enum FillMode
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>Like the hand of a clock, from twelve.</summary>
    Clockwise,
    CounterClockwise,
}
