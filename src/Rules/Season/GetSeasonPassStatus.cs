/*
 * Hands the client the whole state of the season pass in one reply. It only reads, and it has no
 * refusal: without a running season the stored values go out as they are.
 */
namespace Fernhoof.Season;

public class C2S_GetSeasonPassStatus : C2S
{
    public C2S_GetSeasonPassStatus() => m_pid = (int)eProtocol.GetSeasonPassStatus;
}

public class S2C_GetSeasonPassStatus : S2C
{
    public LevelExp levelExp = null!;
    public bool isUpgraded;
    public int seasonId;
    public int passId;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
    /// <summary>
    /// The season's tick; ProtocolReceiveSeasonPassReward pays rewards only while it is still
    /// running.
    /// </summary>
    public long coolTime;
}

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
