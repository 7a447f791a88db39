namespace Fernhoof.Widgets;

/// <summary>The layers of a canvas that windows and panels are opened in, back to front.</summary>
public enum eUIPos
{
    Bottom,
    Middle,
    MiddleTop,
    Top,
    Tutorial,
}
