namespace Fernhoof.Online;

/// <summary>Something that the league service sells for its own currencies.</summary>
public class CatalogItem
{
    public string ItemId = "";
    public string ItemClass = "";
    public string DisplayName = "";

    /// <summary>How often it can be used; for presents, how much is in it.</summary>
    public int Uses;

    public string Currency = "";
    public int Price;

    /// <summary>The shops that have it. Without any, all have.</summary>
    public List<string> Stores = [];
}

/// <summary>What the player wants to buy.</summary>
public class PurchaseItem
{
    /// <summary>The catalogue that it comes from.</summary>
    public string storeName = "";

    public string item_id = "";
    public string storeCurrency = "";

    /// <summary>Price of one.</summary>
    public int value;

    public int amount;
}
