namespace Fernhoof;

/// <summary>Whether today's window about the desktop edition was shown already.</summary>
public class ProtocolGetIsShowCorvantaSteam : GameProtocol<C2S_GetIsShowCorvantaSteam, S2C_GetIsShowCorvantaSteam>
{
    protected override S2C_GetIsShowCorvantaSteam answer(C2S_GetIsShowCorvantaSteam request) =>
        new() { isShowCorvantaSteam = getDB<UserDB>(eDB.User).isShowCorvantaSteam };
}
