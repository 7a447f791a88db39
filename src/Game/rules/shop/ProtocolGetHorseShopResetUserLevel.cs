/*
 * Reads the user level stored for the horse shop's reset, separate from the current level.
 */
namespace Fernhoof;

public class ProtocolGetHorseShopResetUserLevel : GameProtocol<C2S_GetHorseShopResetUserLevel, S2C_GetHorseShopResetUserLevel>
{
    protected override S2C_GetHorseShopResetUserLevel answer(C2S_GetHorseShopResetUserLevel request) =>
        new() { userLevel = getDB<UserDB>(eDB.User).horseShopResetUserLevel };
}
