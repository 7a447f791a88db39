namespace Fernhoof.Widgets;

/// <summary>Base of the game's panels.</summary>
public class UIGamePanel : UIPanel;

/// <summary>A request to open a panel of the game by its resource.</summary>
public class UIGamePanelData : UIPanelData
{
    public eResource resourceId;
}
