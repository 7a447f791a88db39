/*
 * Adds the crowns for a finishing place to the player's crown rewards. RaceRules turns the place
 * into an amount, which is both added and reported.
 */
using Fernhoof.Rewards;

namespace Fernhoof.Races;

public class C2S_ReceiveRaceResultCrown : C2S
{
    public int ranking;

    public C2S_ReceiveRaceResultCrown() => m_pid = (int)eProtocol.ReceiveRaceResultCrown;
}

public class S2C_ReceiveRaceResultCrown : S2C
{
    public LocalCrownRewards crownRewards = null!;
    public long crownRewardCoolTime;
    public int addCrown;
}

public class ProtocolReceiveRaceResultCrown : GameProtocol<C2S_ReceiveRaceResultCrown, S2C_ReceiveRaceResultCrown>
{
    protected override S2C_ReceiveRaceResultCrown answer(C2S_ReceiveRaceResultCrown request)
    {
        int crown = RaceRules.calcCrownByRanking(request.ranking);
        var rewards = getDB<CrownRewardDB>(eDB.CrownReward).rewards;
        // The crowns are added before the answer is built, and the answer carries this same
        // rewards object with the cool time tick beside it.
        rewards.addCrown(crown);
        return new S2C_ReceiveRaceResultCrown
        {
            crownRewards = rewards,
            crownRewardCoolTime = getDB<CoolTimeDB>(eDB.CoolTime).getCrownRewardTick(),
            addCrown = crown,
        };
    }
}
