/*
 * Tells UIShopWindow.initialize which category and which item tab to open first.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public class UIShopWindowData : UIGameWindowData
{
    public eShopCategory eCategory = eShopCategory.Currency;
    public eItemShopTab itemShopTab;
}
