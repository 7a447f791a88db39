namespace Fernhoof.Widgets;

/// <summary>The pictures of what a price is paid in.</summary>
public static class PriceIcons
{
    extension(GameResourceHelper resources)
    {
        public Sprite? getSprite(eShopPrice price) => price switch
        {
            eShopPrice.Gold => resources.getSprite(eResource.Gold),
            eShopPrice.Cash => resources.getSprite(eResource.Cash),
            _ => null,
        };
    }
}
