/*
 * Fetches the user level tied to the horse shop's reset.
 */
namespace Fernhoof;

public class C2S_GetHorseShopResetUserLevel : C2S
{
    public C2S_GetHorseShopResetUserLevel() => m_pid = (int)eProtocol.GetHorseShopResetUserLevel;
}

public class S2C_GetHorseShopResetUserLevel : S2C
{
    public int userLevel;
}
