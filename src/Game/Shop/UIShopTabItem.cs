using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>An upper tab of the shop.</summary>
public class UIShopTabItem : UITabItem
{
    /// <summary>Shows the player's own horses over the shop.</summary>
    public void openItemTab()
    {
        onClick();
        FarmHorseController.getInstance().openHorseManage();
    }
}
