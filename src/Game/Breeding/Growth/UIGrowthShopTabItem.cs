using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>A side of a foal's growth; its id is an <see cref="eGrowth"/>.</summary>
public class UIGrowthShopTabItem : UITabItem;
