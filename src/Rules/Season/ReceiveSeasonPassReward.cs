/*
 * Pays the free or premium reward of one pass level. The claim must name the current season, come
 * while that season runs, and be for a level already reached and not yet taken on that side.
 * SeasonGifts hands out the item or horse, and only after its success is the claim recorded.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Season;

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
    /// <summary>
    /// Filled only when the reward is a horse; it is then the same object as receiveItem.
    /// </summary>
    public LocalMyHorse? horse;
}

public class ProtocolReceiveSeasonPassReward : GameProtocol<C2S_ReceiveSeasonPassReward, S2C_ReceivePassReward>
{
    protected override S2C_ReceivePassReward answer(C2S_ReceiveSeasonPassReward request)
    {
        var passDB = getDB<SeasonPassDB>(eDB.SeasonPass);
        if (request.seasonId != passDB.seasonId || passDB.seasonId <= 0)
            return refuse(eProtocolError.InvalidSeasonId);
        // Here the cooldown has to be running, unlike in the daily reward protocols: it is the
        // time the season has left.
        if (!TimeHelper.isCoolTime(getDB<CoolTimeDB>(eDB.CoolTime).getSeasonPassTick()))
            return refuse(eProtocolError.IsCoolTime);
        if (passDB.rewards.isReceived(request.passId, request.isPremium))
            return refuse(eProtocolError.AlreadyReceiveReward);
        if (getRow<PassRewardRow>(eTable.PassReward, request.passId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);
        // Reaching the level is enough: a row of level 5 is refused at level 4 and paid at 5.
        if (passDB.levelExp.level < row.passLevel)
            return refuse(eProtocolError.NotEnoughLevel);

        int rewardId = row.getRewardId(request.isPremium);
        int rewardCount = row.getRewardCount(request.isPremium);
        if (rewardId == 0 || rewardCount == 0)
            return refuse(eProtocolError.InvalidRewardItemId);

        // Read before the gift, which would make the item known.
        bool isNew = getDB<ItemDB>(eDB.Item).findById(rewardId) is null;
        var error = SeasonGifts.give(rewardId, rewardCount, out var item);
        if (error != eProtocolError.None)
            return refuse(error);

        // Comes after give, so a horse refused for lack of a stall can be claimed again later.
        passDB.rewards.setReceived(request.passId, request.isPremium);
        return new S2C_ReceivePassReward
        {
            passId = request.passId,
            isPremium = request.isPremium,
            receiveItem = item,
            receiveItemCount = rewardCount,
            isNew = isNew,
            horse = item as LocalMyHorse,
        };
    }
}
