/*
 * Shows one country's races on a page of the map. initialize looks up the races by m_eCountry,
 * which must be set by then, and hands them to the items; select moves the mark among them.
 */
namespace Fernhoof;

/// <summary>A country with its races.</summary>
public partial class UIRaceCountryMap : UIScrollItem
{
    /// <summary>The row of the tournament table.</summary>
    public int m_eCountry;

    private List<UIRaceCountryItem> m_raceItem = [];

    public int eCountry => m_eCountry;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        List<int> races = GameTableHelper.instance.getTable<RaceTable>(eTable.Race).getRowsByTournamant(m_eCountry);
        for (int i = 0; i < m_raceItem.Count; i++)
        {
            // Race i goes to item i. With 5 items and 3 races, items 0 to 2 are filled and the
            // last two are hidden.
            m_raceItem[i].Owner.SetActive(i < races.Count);
            if (i < races.Count)
                m_raceItem[i].initRace(new() { raceId = races[i], hightestOpenRaceId = data.hightestOpenRaceId, cbReturnItemEvent = data.cbReturnItemEvent });
        }
    }

    /// <summary>Marks a race; in other countries none.</summary>
    public void select(int raceId)
    {
        // Goes through all items, so the mark of the former race is taken away too.
        foreach (UIRaceCountryItem item in m_raceItem)
            item.setSelectEnable(item.raceId == raceId);
    }

    public sealed class Data : BaseData
    {
        public required int hightestOpenRaceId { get; init; }
        public required Action<eItemEvent, object?> cbReturnItemEvent { get; init; }
    }
}
