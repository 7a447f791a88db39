/*
 * Answers with the farm's buildings and the player's NPCs, boxes and bundles, and restarts timers
 * that have gone missing. Lost timers are first collected in a list and written only at the end,
 * so a refusal over a missing table row starts none of them. On the way, a player without a farm
 * gets the first one.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

public class C2S_GetFarmList : C2S
{
    public C2S_GetFarmList() => m_pid = (int)eProtocol.GetFarmList;
}

public class S2C_GetFarmList : S2C
{
    public int playFarmId;
    public List<LocalBaseItem> items = [];
}

/// <summary>Lists what stands and waits on the farm, and gives lost timers a fresh start.</summary>
public class ProtocolGetFarmListNew : GameProtocol<C2S_GetFarmList, S2C_GetFarmList>
{
    protected override S2C_GetFarmList answer(C2S_GetFarmList request)
    {
        var farmDB = getDB<FarmDB>(eDB.Farm);
        var itemDB = getDB<ItemDB>(eDB.Item);
        var items = itemDB.items.FindAll(item => (eItem)item.parentsType is eItem.Npc or eItem.Box or eItem.Bundle);

        var lostTimers = new List<(LocalBaseItem item, int second)>();
        foreach (var item in items.Where(isTimerLost))
        {
            if (findOpenTime(item) is not { } second)
                return refuse(eProtocolError.FailedFindRow);

            lostTimers.Add((item, second));
        }

        // Must come before the buildings are read, or a new player's first list would lack them.
        if (farmDB.farms.getFarms().Count == 0)
            farmDB.initLocalFarms();

        var buildings = farmDB.farms.getBuildings().FindAll(building => itemDB.find(building.uuid) is not null);
        foreach (var ground in buildings.Where(building => building.childType == (int)eFarmHouse.Ground && isTimerLost(building)))
        {
            // A ground without an opening time is passed over, while an item without one refuses
            // the whole request.
            if (findOpenTime(ground) is { } second)
                lostTimers.Add((ground, second));
        }

        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        foreach (var (item, second) in lostTimers)
            coolTimeDB.addCoolTimeFromNow(item.uuid, (int)eItemEvent.Opening, second);

        return new S2C_GetFarmList { playFarmId = farmDB.playId, items = [.. buildings, .. items] };
    }

    /// <summary>
    /// Lost means that the item says it is opening but no timer is stored for it.
    /// </summary>
    private static bool isTimerLost(LocalBaseItem item) =>
        item.itemEvent == eItemEvent.Opening
        && !getDB<CoolTimeDB>(eDB.CoolTime).existCoolTime(item.uuid, (int)eItemEvent.Opening);

    /// <summary>
    /// An item that no rule covers gets 0 seconds; null means that a rule exists but found no time.
    /// </summary>
    private static int? findOpenTime(LocalBaseItem item) =>
        CoolTimeRule.find(item, eItemEvent.Opening) is { } rule ? rule.findSecond(item) : 0;
}
