/*
 * Passes category and tab to every IShopOpener in the world, inactive ones included; with none
 * there, nothing opens.
 */
namespace Fernhoof.Client;

/// <summary>Opens the shop on a page.</summary>
public class GotoShop(eShopCategory category, eItemShopTab itemShopTab) : Msg
{
    public eShopCategory m_eShopCategory = category;
    public eItemShopTab m_itemShopTab = itemShopTab;

    public override void action() => Receivers.tell<IShopOpener>(shop => shop.openShop(m_eShopCategory, m_itemShopTab));
}
