namespace Fernhoof.Base;

/// <summary>The currencies; also the item ids and child types of the currency items.</summary>
public enum eCurrency
{
    None = 0,
    Gold = 1,
    Gem = 2,
}
