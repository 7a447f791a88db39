/*
 * Notes in the user database that the window was shown. The request carries no value of its own,
 * so it can set the flag but not clear it.
 */
using Fernhoof.Missions;

namespace Fernhoof.Player;

public class C2S_SetIsShowCorvantaSteam : C2S
{
    public C2S_SetIsShowCorvantaSteam() => m_pid = (int)eProtocol.SetIsShowCorvantaSteam;
}

public class S2C_SetIsShowCorvantaSteam : S2C;

public class ProtocolSetIsShowCorvantaSteam : GameProtocol<C2S_SetIsShowCorvantaSteam, S2C_SetIsShowCorvantaSteam>
{
    protected override S2C_SetIsShowCorvantaSteam answer(C2S_SetIsShowCorvantaSteam request)
    {
        getDB<UserDB>(eDB.User).isShowCorvantaSteam = true;
        return new S2C_SetIsShowCorvantaSteam();
    }
}
