namespace Fernhoof.Farm;

public class FarmDB : LocalDB
{
    /// <summary>Item id of the farm that every player starts on.</summary>
    public const int FirstFarmId = Define.FARM_ITEM_ID;

    [Serialized] private int m_playId = 1;
    [Serialized] private LocalFarms m_farms = new();
    [Serialized] private List<LocalPartTimeJob> m_partTimeJobs = [];

    /// <summary>The farm being played, as its child type.</summary>
    public int playId { get => m_playId; set => m_playId = value; }
    public LocalFarms farms => m_farms;

    /// <summary>Numbers of a building that come from outside the game could leave the farm without a scene.</summary>
    public override void checkValid()
    {
        ItemBuildingTable table = GameTableHelper.instance.getItemBuildingTable();
        foreach (LocalBuilding building in m_farms.getBuildings())
        {
            building.childType = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, building.id)?.childType ?? building.childType;
            building.slot = building.slotList.Count;
            if (table.findItemRow(building.childType, building.level) is null)
                building.level = Math.Clamp(building.level, 1, Math.Max(1, table.findMaxLevel(building.childType)));
        }
    }

    public void checkLogin(bool isNextDayLogin)
    {
        if (!isNextDayLogin)
            return;

        foreach (LocalPartTimeJob job in m_partTimeJobs)
            job.resetDailyValues();
    }

    /// <summary>What was done of a kind of work today. It is remembered by <see cref="keepPartTimeJob"/>.</summary>
    public LocalPartTimeJob getPartTimeJob(ePartTimeJobId id) => m_partTimeJobs.Find(job => job.id == id) ?? new LocalPartTimeJob(id);

    public void keepPartTimeJob(LocalPartTimeJob job)
    {
        if (!m_partTimeJobs.Contains(job))
            m_partTimeJobs.Add(job);
    }

    public void initLocalFarms()
    {
        m_farms.add(FirstFarmId);
        m_farms.findBuildingWithType((int)eFarmHouse.HorseHouse)?.addSlot(2);
    }

    public LocalFarm? findFarm(int farmId) => m_farms.findByType(farmId);

    /// <summary>Uuid of the farm being played: the owner of new horses, buildings and items in use.</summary>
    public string getFarmUuid() => findFarm(m_playId)?.uuid ?? "";
}
