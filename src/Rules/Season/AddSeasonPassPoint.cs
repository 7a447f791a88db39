/*
 * Adds the experience of one player action to the season pass. The client names only the kind of
 * action, and the amount comes from PassGetPointTable. The reply is read from SeasonPassDB after
 * addExp, so it shows the level with the gain included.
 */
namespace Fernhoof.Season;

public class C2S_AddSeasonPassPoint : C2S
{
    public eSeasonPassPoint pointType;

    public C2S_AddSeasonPassPoint() => m_pid = (int)eProtocol.AddSeasonPassPoint;
}

public class S2C_AddSeasonPassPoint : S2C
{
    public LevelExp passLevelExp = null!;
    public bool isUpgraded;
    public int seasonId;
    public int passId;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
}

/// <summary>Turns what the player did into pass experience.</summary>
public class ProtocolAddSeasonPassPoint : GameProtocol<C2S_AddSeasonPassPoint, S2C_AddSeasonPassPoint>
{
    protected override S2C_AddSeasonPassPoint answer(C2S_AddSeasonPassPoint request)
    {
        var passDB = getDB<SeasonPassDB>(eDB.SeasonPass);

        // The login that opened the season has shown the new pass already.
        bool isAllowed = request.pointType != eSeasonPassPoint.LoginGame || !passDB.isCreateSeasonDay();
        // Without a running season, or with a point type that has no row, nothing is added. The
        // client still gets the current state and no error.
        if (passDB.seasonId > 0 && isAllowed
            && getTable<PassGetPointTable>(eTable.PassGetPoint).findRow(request.pointType) is { } row)
        {
            passDB.addExp(row.passExp);
        }

        return new S2C_AddSeasonPassPoint
        {
            passLevelExp = passDB.levelExp,
            isUpgraded = passDB.isUpgraded,
            seasonId = passDB.seasonId,
            passId = passDB.passId,
            localSeasonPassRewards = passDB.rewards,
        };
    }
}
