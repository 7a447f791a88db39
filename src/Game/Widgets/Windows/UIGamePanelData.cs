namespace Fernhoof.Widgets;

/// <summary>A request to open a panel of the game by its resource.</summary>
public class UIGamePanelData : UIPanelData
{
    public eResource resourceId;
}
