namespace Fernhoof.Widgets;

/// <summary>A request to open a window of the game by its resource.</summary>
public class UIGameWindowData : UIWindowData
{
    public eResource resourceId;
}
