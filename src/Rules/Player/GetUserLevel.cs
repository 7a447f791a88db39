/*
 * Tells the player's level and experience without adding any. Both fields of the answer hold the
 * same object, so comparing them shows no gain.
 */
namespace Fernhoof;

public class C2S_GetUserLevel : C2S
{
    public C2S_GetUserLevel() => m_pid = (int)eProtocol.GetUserLevel;
}

public class S2C_GetUserLevel : S2C
{
    public LevelExp prevUserLevel = null!;
    public LevelExp nowUserLevel = null!;
}

public class ProtocolGetUserLevel : GameProtocol<C2S_GetUserLevel, S2C_GetUserLevel>
{
    protected override S2C_GetUserLevel answer(C2S_GetUserLevel request)
    {
        var level = getDB<UserDB>(eDB.User).userLevel;
        return new S2C_GetUserLevel { prevUserLevel = level, nowUserLevel = level };
    }
}
