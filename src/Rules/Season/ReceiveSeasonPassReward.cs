namespace Fernhoof;

public class C2S_ReceiveSeasonPassReward : C2S
{
    public int seasonId;
    public int passId;
    public bool isPremium;

    public C2S_ReceiveSeasonPassReward() => m_pid = (int)eProtocol.ReceiveSeasonPassReward;
}

public class S2C_ReceivePassReward : S2C
{
    public int passId;
    public bool isPremium;
    public LocalBaseItem? receiveItem;
    public int receiveItemCount;
    public bool isNew;
    public LocalMyHorse? horse;
}

public class ProtocolReceiveSeasonPassReward : GameProtocol<C2S_ReceiveSeasonPassReward, S2C_ReceivePassReward>
{
    protected override S2C_ReceivePassReward answer(C2S_ReceiveSeasonPassReward request)
    {
        var passDB = getDB<SeasonPassDB>(eDB.SeasonPass);
        if (request.seasonId != passDB.seasonId || passDB.seasonId <= 0)
            return refuse(eProtocolError.InvalidSeasonId);
        if (!TimeHelper.isCoolTime(getDB<CoolTimeDB>(eDB.CoolTime).getSeasonPassTick()))
            return refuse(eProtocolError.IsCoolTime);
        if (passDB.rewards.isReceived(request.passId, request.isPremium))
            return refuse(eProtocolError.AlreadyReceiveReward);
        if (getRow<PassRewardRow>(eTable.PassReward, request.passId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);
        if (passDB.levelExp.level < row.passLevel)
            return refuse(eProtocolError.NotEnoughLevel);

        int rewardId = row.getRewardId(request.isPremium);
        int rewardCount = row.getRewardCount(request.isPremium);
        if (rewardId == 0 || rewardCount == 0)
            return refuse(eProtocolError.InvalidRewardItemId);
        if (getRow<ItemRow>(eTable.Item, rewardId) is not { } itemRow)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        var s2c = new S2C_ReceivePassReward
        {
            passId = request.passId,
            isPremium = request.isPremium,
            receiveItemCount = rewardCount,
            isNew = itemDB.findById(rewardId) is null,
        };
        if (itemRow.parentsType == (int)eItem.Horse)
        {
            var error = receiveHorse(itemRow, s2c);
            if (error != eProtocolError.None)
                return refuse(error);
        }
        else
        {
            s2c.receiveItem = itemDB.grant(itemRow, rewardCount);
        }

        passDB.rewards.setReceived(request.passId, request.isPremium);
        return s2c;
    }

    private static eProtocolError receiveHorse(ItemRow itemRow, S2C_ReceivePassReward s2c)
    {
        var farmDB = getDB<FarmDB>(eDB.Farm);
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var full = StableRules.checkRoom(horseDB, farmDB);
        if (full != eProtocolError.None)
            return full;

        var row = getRow<PassRewardHorseRow>(eTable.PassRewardHorse, itemRow.id);
        var horse = row is null
            ? null
            : getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorse(itemRow.id, row.horseQuality);
        if (row is null || horse is null)
            return eProtocolError.FailedFindRow;

        horse.makeGiftHorse(farmDB);
        horse.itemEvent = eItemEvent.Condition;
        horse.birthPlace = eHorseBirthPlace.Shop;
        horse.quality = row.horseQuality;
        horse.grade = row.horseGrade;
        horse.mateChance = row.mateCount;
        horse.preferTrack = row.preferenceTrack;
        horseDB.own(getDB<ItemDB>(eDB.Item), horse);
        s2c.horse = horse;
        s2c.receiveItem = horse;
        return eProtocolError.None;
    }
}
