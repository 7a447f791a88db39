/*
 * Pays the extra gems and experience that a race lists for a finishing place. The race row gives
 * both amounts, the experience goes to the player first, and any level rewards are paid before the
 * answer collects the gold and gem items.
 */
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;

namespace Fernhoof.Races;

public class C2S_ReceiveRaceResultAdsReward : C2S
{
    public int raceId;
    public int ranking;

    public C2S_ReceiveRaceResultAdsReward() => m_pid = (int)eProtocol.ReceiveRaceResultAdsReward;
}

public class S2C_ReceiveRaceResultAdsReward : S2C
{
    public int addGem;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public LocalBaseItem? farmHorse;
    public LevelExp prevUserLevel = null!;
    public LevelExp nowUserLevel = null!;
}

/// <summary>The bonus after a watched advert.</summary>
public class ProtocolReceiveRaceResultAdsReward : GameProtocol<C2S_ReceiveRaceResultAdsReward, S2C_ReceiveRaceResultAdsReward>
{
    protected override S2C_ReceiveRaceResultAdsReward answer(C2S_ReceiveRaceResultAdsReward request)
    {
        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row)
            return refuse(eProtocolError.NotHaveRace);

        // A place outside the lists, such as 0 or one past their end, yields 0 for both, and the
        // request still succeeds.
        row.getAdsReward(request.ranking, out int gem, out int exp);
        var itemDB = getDB<ItemDB>(eDB.Item);
        var userDB = getDB<UserDB>(eDB.User);
        // The level from before the gain is kept, since both the level reward and the answer need
        // it beside the new one.
        var before = userDB.gainExp(exp);
        LevelReward.pay(itemDB, before, userDB.userLevel);
        return new S2C_ReceiveRaceResultAdsReward
        {
            addGem = gem,
            gold = itemDB.findCurrency(eCurrency.Gold),
            gem = itemDB.addCurrency(eCurrency.Gem, gem),
            farmHorse = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground),
            prevUserLevel = before,
            nowUserLevel = userDB.userLevel,
        };
    }
}
