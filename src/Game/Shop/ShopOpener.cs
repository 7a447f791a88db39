/*
 * Wraps the wanted category and item tab in window data and opens the shop on top, without asking
 * for the current window to become inactive.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Opens the shop for whoever sends the player there.</summary>
public sealed class ShopOpener : Component, IShopOpener
{
    public void openShop(eShopCategory category, eItemShopTab itemShopTab) => GameUIHelper.getInstance().openOnTop<UIWindow>(new UIShopWindowData
    {
        resourceId = eResource.UIShopWindow,
        isInactiveCurrent = false,
        eCategory = category,
        itemShopTab = itemShopTab,
    });
}
