/*
 * Fetches the user's level as a previous and current pair, with no request fields.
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
