namespace Fernhoof;

public class UIShopWindowData : UIGameWindowData
{
    public eShopCategory eCategory = eShopCategory.Currency;
    public eItemShopTab itemShopTab;
}
