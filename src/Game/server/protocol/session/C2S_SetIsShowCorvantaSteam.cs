/*
 * Sends no flag of its own; the protocol id alone states the request.
 */
namespace Fernhoof;

public class C2S_SetIsShowCorvantaSteam : C2S
{
    public C2S_SetIsShowCorvantaSteam() => m_pid = (int)eProtocol.SetIsShowCorvantaSteam;
}

public class S2C_SetIsShowCorvantaSteam : S2C;
