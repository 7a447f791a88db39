/*
 * Reports the player's level and newcomer status from UserDB without changing them. Previous and
 * current level are both filled from the same userLevel, so they are equal in this answer.
 */
namespace Fernhoof.Missions;

public class C2S_GetUserLevel : C2S
{
    public C2S_GetUserLevel() => m_pid = (int)eProtocol.GetUserLevel;
}

public class S2C_GetUserLevel : S2C
{
    public LevelExp prevUserLevel = null!;
    public LevelExp nowUserLevel = null!;

    /// <inheritdoc cref="UserDB.isNewcomer"/>
    public bool isNewcomer;
}

public class ProtocolGetUserLevel : GameProtocol<C2S_GetUserLevel, S2C_GetUserLevel>
{
    protected override S2C_GetUserLevel answer(C2S_GetUserLevel request)
    {
        var userDB = getDB<UserDB>(eDB.User);
        return new S2C_GetUserLevel { prevUserLevel = userDB.userLevel, nowUserLevel = userDB.userLevel, isNewcomer = userDB.isNewcomer };
    }
}
