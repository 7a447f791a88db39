/*
 * Fills the list with one row for each id that getSortIds gives, in that order, passing the mare
 * and the callback to each.
 */
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

/// <summary>All studs that can be hired.</summary>
public class UIStudBuyScrollView : UIStudScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        // Comes before the rows are added, as the window initializes this same view again for
        // another mare.
        Dispose(true);
        initItems((baseData as Data)?.selectCallback, (baseData as Data)?.mare);
    }

    public void initItems(Action<LocalMyHorse, eStudHorse, int>? selectCallback, LocalMyHorse? mare)
    {
        foreach (int id in GameTableHelper.instance.getTable<MatingHorseTable>(eTable.MatingHorse).getSortIds())
            addItem<UIStudBuyScrollItem>(new UIStudBuyScrollItem.BuyData { matingHorseId = id, mare = mare, selectCallback = selectCallback });
    }
}
