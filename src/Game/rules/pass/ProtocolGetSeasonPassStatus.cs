/*
 * Gathers the season pass state for one answer: level, upgrade, ids and rewards come from
 * SeasonPassDB, while the time comes from CoolTimeDB. Nothing is changed here.
 */
namespace Fernhoof;

public class ProtocolGetSeasonPassStatus : GameProtocol<C2S_GetSeasonPassStatus, S2C_GetSeasonPassStatus>
{
    protected override S2C_GetSeasonPassStatus answer(C2S_GetSeasonPassStatus request)
    {
        var passDB = getDB<SeasonPassDB>(eDB.SeasonPass);
        return new S2C_GetSeasonPassStatus
        {
            levelExp = passDB.levelExp,
            isUpgraded = passDB.isUpgraded,
            seasonId = passDB.seasonId,
            passId = passDB.passId,
            localSeasonPassRewards = passDB.rewards,
            coolTime = getDB<CoolTimeDB>(eDB.CoolTime).getSeasonPassTick(),
        };
    }
}
