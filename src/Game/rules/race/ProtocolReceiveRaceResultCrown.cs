/*
 * Turns a race ranking into crowns and adds them to the stored rewards. The answer carries both
 * the crowns just added and the rewards after the addition, with the reward timer.
 */
namespace Fernhoof;

public class ProtocolReceiveRaceResultCrown : GameProtocol<C2S_ReceiveRaceResultCrown, S2C_ReceiveRaceResultCrown>
{
    protected override S2C_ReceiveRaceResultCrown answer(C2S_ReceiveRaceResultCrown request)
    {
        int crown = GameHelper.calcCrownByRanking(request.ranking);
        var rewards = getDB<CrownRewardDB>(eDB.CrownReward).rewards;
        rewards.addCrown(crown);
        return new S2C_ReceiveRaceResultCrown
        {
            crownRewards = rewards,
            crownRewardCoolTime = getDB<CoolTimeDB>(eDB.CoolTime).getCrownRewardTick(),
            addCrown = crown,
        };
    }
}
