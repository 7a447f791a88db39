using Fernhoof.Widgets;

namespace Fernhoof.Player;

public class UILevelUpWindowData : UIGameWindowData
{
    // What the player has now, with the reward.
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;

    /// <summary>The new level.</summary>
    public int userLevel;

    public LocalBaseItem? farmGround;
}
