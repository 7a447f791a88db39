/*
 * Reports the user's level as both previous and present, so this answer never shows a level-up.
 */
namespace Fernhoof;

public class ProtocolGetUserLevel : GameProtocol<C2S_GetUserLevel, S2C_GetUserLevel>
{
    protected override S2C_GetUserLevel answer(C2S_GetUserLevel request)
    {
        var level = getDB<UserDB>(eDB.User).userLevel;
        return new S2C_GetUserLevel { prevUserLevel = level, nowUserLevel = level };
    }
}
