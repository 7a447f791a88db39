/*
 * Handles the use of a growth item on a foal. answer checks the stock, the foal, the item's two
 * table rows and the limit on uses, in that order. Only then does it take one item, shift the
 * foal's growth odds and count the use.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Breeding;

public class C2S_UseGrowthItem : C2S
{
    public string horseUuid = "";
    public int itemId;

    public C2S_UseGrowthItem() => m_pid = (int)eProtocol.UseGrowthItem;
}

public class S2C_UseGrowthItem : S2C
{
    public LocalBaseItem useItem = null!;
    public LocalGrowthProbabilityItem? growthProbabilityItem;
    public int growItemUseCount;
}

/// <summary>Shifts the odds of what a foal becomes.</summary>
public class ProtocolUseGrowthItem : GameProtocol<C2S_UseGrowthItem, S2C_UseGrowthItem>
{
    protected override S2C_UseGrowthItem answer(C2S_UseGrowthItem request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (!itemDB.enough(request.itemId, 1))
            return refuse(eProtocolError.NotEnoughItem);
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } foal || foal.isAdult())
            return refuse(eProtocolError.FailedFindHorse);
        // The growth row names the buff row, and both are needed: one gives the child type and the
        // value, the other the effect type.
        if (getRow<ItemGrowthRow>(eTable.ItemGrowth, request.itemId) is not { } row
            || getRow<BuffRow>(eTable.Buff, row.effectTypeId) is not { } buff)
        {
            return refuse(eProtocolError.FailedFindRow);
        }

        // A limit of 0, which is also the result when no row fits, means no limit. With a limit of
        // 3, a stored count of 2 still passes and 3 is refused.
        int limit = getTable<GrowItemTable>(eTable.GrowItem).findUseLimitCount(foal.matingHighestHorseGrade, request.itemId);
        if (limit > 0 && foal.growItemUsageStatus.getUseCount(request.itemId) >= limit)
            return refuse(eProtocolError.DontUseItemAnymore);

        // Nothing has been changed up to here, so no refusal costs an item. Uses without a limit
        // are not counted and are reported as 0.
        return new S2C_UseGrowthItem
        {
            useItem = itemDB.useByItemId(request.itemId, 1)!,
            growthProbabilityItem = foal.growthProbability.use(row.childType, buff.effectType, row.value),
            growItemUseCount = limit > 0 ? foal.growItemUsageStatus.incUseCount(request.itemId) : 0,
        };
    }
}
