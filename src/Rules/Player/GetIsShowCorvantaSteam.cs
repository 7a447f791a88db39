/*
 * Reads one flag from the user database and changes nothing. ProtocolSetIsShowCorvantaSteam sets
 * the same flag to true, so a request sent after that one finds it set.
 */
using Fernhoof.Missions;

namespace Fernhoof.Player;

public class C2S_GetIsShowCorvantaSteam : C2S
{
    public C2S_GetIsShowCorvantaSteam() => m_pid = (int)eProtocol.GetIsShowCorvantaSteam;
}

public class S2C_GetIsShowCorvantaSteam : S2C
{
    public bool isShowCorvantaSteam;
}

/// <summary>Whether today's window about the desktop edition was shown already.</summary>
public class ProtocolGetIsShowCorvantaSteam : GameProtocol<C2S_GetIsShowCorvantaSteam, S2C_GetIsShowCorvantaSteam>
{
    protected override S2C_GetIsShowCorvantaSteam answer(C2S_GetIsShowCorvantaSteam request) =>
        new() { isShowCorvantaSteam = getDB<UserDB>(eDB.User).isShowCorvantaSteam };
}
