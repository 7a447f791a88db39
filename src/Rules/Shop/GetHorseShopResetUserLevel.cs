/*
 * Reports the user level stored at the last reset of the horse shop, which may lag behind the
 * current one; BuyHorse looks up its prices by the same value.
 */
using Fernhoof.Missions;

namespace Fernhoof.Shop;

public class C2S_GetHorseShopResetUserLevel : C2S
{
    public C2S_GetHorseShopResetUserLevel() => m_pid = (int)eProtocol.GetHorseShopResetUserLevel;
}

public class S2C_GetHorseShopResetUserLevel : S2C
{
    public int userLevel;
}

public class ProtocolGetHorseShopResetUserLevel : GameProtocol<C2S_GetHorseShopResetUserLevel, S2C_GetHorseShopResetUserLevel>
{
    protected override S2C_GetHorseShopResetUserLevel answer(C2S_GetHorseShopResetUserLevel request) =>
        new() { userLevel = getDB<UserDB>(eDB.User).horseShopResetUserLevel };
}
