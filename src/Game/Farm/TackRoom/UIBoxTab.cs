using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The sides of the tack room. It begins with the gear.</summary>
public class UIBoxTab : UITab
{
    public override void initialize()
    {
        base.initialize();
        setTab((int)eBoxTab.Equip);
    }
}
