/*
 * Asks for a single show flag, which is false until the reply is filled.
 */
namespace Fernhoof;

public class C2S_GetIsShowCorvantaSteam : C2S
{
    public C2S_GetIsShowCorvantaSteam() => m_pid = (int)eProtocol.GetIsShowCorvantaSteam;
}

public class S2C_GetIsShowCorvantaSteam : S2C
{
    public bool isShowCorvantaSteam;
}
