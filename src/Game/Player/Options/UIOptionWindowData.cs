using Fernhoof.Widgets;

namespace Fernhoof.Player;

public class UIOptionWindowData : UIGameWindowData
{
    /// <summary>Points at the saving of the game.</summary>
    public bool isHighlightCloud;
}
