namespace Fernhoof.Widgets;

/// <summary>A request to open a window.</summary>
public class UIWindowData : UIWidgetData
{
    public eAddPosition addPosition;

    /// <summary>Hides the window that is on top now.</summary>
    public bool isInactiveCurrent = true;

    /// <summary>Any number of boxes may lie over each other; they hear no messages.</summary>
    public bool isMsgBox;

    /// <summary>Closing only hides it, and the next opening shows it again.</summary>
    public bool isDontDestroy;

    /// <summary>Waits until no other window that queued is shown.</summary>
    public bool isQueue;

    /// <summary>On top of the stack, or at its bottom.</summary>
    public enum eAddPosition
    {
        First,
        Last,
    }
}
