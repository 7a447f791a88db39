/*
 * Hands over a sponsor's gift, chosen by the row id in the request. Experience goes to the current
 * horse, while currency and feed become items in the answer.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_ReceiveRaceSponsorReward : C2S
{
    public int sponsorRewardId;

    public C2S_ReceiveRaceSponsorReward() => m_pid = (int)eProtocol.ReceiveRaceSponsorReward;
}

public class S2C_ReceiveRaceSponsorReward : S2C
{
    public LocalBaseItem? item;
}

public class ProtocolReceiveRaceSponsorReward : GameProtocol<C2S_ReceiveRaceSponsorReward, S2C_ReceiveRaceSponsorReward>
{
    protected override S2C_ReceiveRaceSponsorReward answer(C2S_ReceiveRaceSponsorReward request)
    {
        if (getRow<RaceSponsorRewardRow>(eTable.RaceSponsorRewardTable, request.sponsorRewardId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        // For this type itemCount is the amount of experience. Without a current horse nothing is
        // gained, yet the request succeeds.
        if (row.rewardType == eSponsorReward.Exp)
            getDB<HorseDB>(eDB.Horse).getCurHorse()?.addExp(row.itemCount);

        var itemDB = getDB<ItemDB>(eDB.Item);
        // Types other than currency and feed leave item null, so an experience gift is answered
        // without one.
        return new S2C_ReceiveRaceSponsorReward
        {
            item = row.rewardType switch
            {
                eSponsorReward.Currency => itemDB.add((int)eItem.Currency, row.itemId, row.itemCount, 0),
                eSponsorReward.Feed => itemDB.add((int)eItem.Feed, row.itemId, row.itemCount, 0),
                _ => null,
            },
        };
    }
}
