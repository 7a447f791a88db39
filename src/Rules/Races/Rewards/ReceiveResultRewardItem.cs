/*
 * Gives out a race's clear reward and records that it was taken. The answer method needs a race
 * with a bundle and a recorded finish whose reward is still open, then passes the bundle's first
 * entry to giveHorse or giveItem. The isReceive flag on the record is what stops a second payment.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_ReceiveResultRewardItem : C2S
{
    public int raceId;

    public C2S_ReceiveResultRewardItem() => m_pid = (int)eProtocol.ReceiveResultRewardItem;
}

public class S2C_ReceiveResultRewardItem : S2C
{
    public List<LocalBaseItem> rewards = [];
}

/// <summary>Pays the reward for the first good finish in a race, once per race.</summary>
public class ProtocolReceiveResultRewardItem : GameProtocol<C2S_ReceiveResultRewardItem, S2C_ReceiveResultRewardItem>
{
    protected override S2C_ReceiveResultRewardItem answer(C2S_ReceiveResultRewardItem request)
    {
        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row || row.clearRewardBundleId == 0)
            return refuse(eProtocolError.NotHaveRace);

        // Without a recorded finish there would be nothing to mark the reward as taken on.
        var record = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord.findRace(request.raceId);
        if (record is null || record.isReceive)
            return refuse(eProtocolError.InvalidRequest);
        // An empty bundle still counts as taken, and the player gets an empty list instead of an
        // error.
        if (getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(row.clearRewardBundleId) is [])
        {
            record.isReceive = true;
            return new S2C_ReceiveResultRewardItem();
        }

        if (BundleRules.findFirst(row.clearRewardBundleId) is not { } reward)
            return refuse(eProtocolError.FailedFindRow);

        var item = reward.row.parentsType == (int)eItem.Horse ? giveHorse(reward.row) : giveItem(reward.row, reward.count);
        // Only giveHorse can return null. The record is still unmarked at this point, so the
        // reward can be asked for again.
        if (item is null)
            return refuse(eProtocolError.FailedFindRow);

        record.isReceive = true;
        return new S2C_ReceiveResultRewardItem { rewards = [item] };
    }

    private static LocalBaseItem giveItem(ItemRow row, int count)
    {
        var item = getDB<ItemDB>(eDB.Item).grant(row, count);
        // A box from here is marked OpenDone at once and starts no opening timer.
        if (row.parentsType == (int)eItem.Box)
            item.itemEvent = eItemEvent.OpenDone;

        return item;
    }

    private static LocalMyHorse? giveHorse(ItemRow row)
    {
        var table = getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus);
        // Nothing has been stored yet when no horse can be created, so returning null leaves no
        // trace.
        if (table.createLocalHorse(row.id, eHorseQuality.D) is not { } horse)
            return null;

        horse.makeGiftHorse(getDB<FarmDB>(eDB.Farm).getFarmUuid());
        horse.quality = eHorseQuality.D;
        // The horse gets its farm and quality before it is handed to the horse database.
        getDB<HorseDB>(eDB.Horse).own(getDB<ItemDB>(eDB.Item), horse);
        return horse;
    }
}
