using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A country with its races.</summary>
public partial class UIRaceCountryMap : UIScrollItem
{
    /// <summary>The row of the tournament table.</summary>
    public int m_eCountry;

    private readonly List<UIRaceCountryItem> m_raceItem = [];

    public int eCountry => m_eCountry;

    public IReadOnlyList<UIRaceCountryItem> races => m_raceItem;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        List<int> races = GameTableHelper.instance.getTable<RaceTable>(eTable.Race).getRowsByTournamant(m_eCountry);
        for (int i = 0; i < m_raceItem.Count; i++)
        {
            m_raceItem[i].Owner.SetActive(i < races.Count);
            if (i < races.Count)
                m_raceItem[i].initRace(new() { raceId = races[i], hightestOpenRaceId = data.country.hightestOpenRaceId, cbReturnItemEvent = data.country.cbReturnItemEvent });
        }

        checkSelectTrack(data.country.hightestGradeRaceId);
    }

    /// <summary>Shows the chosen race as it is now.</summary>
    public void initCountryNew(UIRaceCountryMapData data)
    {
        if (findRace(data.hightestGradeRaceId) is not { } item)
            return;

        item.initRace(new() { raceId = item.raceId, hightestOpenRaceId = data.hightestOpenRaceId, cbReturnItemEvent = data.cbReturnItemEvent });
        checkSelectTrack(item.raceId);
    }

    /// <summary>Marks a race of this country. One of another country changes nothing.</summary>
    public void checkSelectTrack(int raceId)
    {
        if (findRace(raceId) is not null)
            setCountryInfo(raceId);
    }

    /// <summary>Marks a race, and no other: in other countries none.</summary>
    public void setCountryInfo(object? raceId)
    {
        foreach (UIRaceCountryItem item in m_raceItem)
            item.setSelectEnable(item.raceId == (int?)raceId);
    }

    public UIRaceCountryItem? findRace(int raceId) => m_raceItem.Find(item => item.raceId == raceId);

    public sealed class Data : BaseData
    {
        public required UIRaceCountryMapData country { get; init; }
    }
}
