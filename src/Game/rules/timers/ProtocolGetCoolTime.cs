/*
 * Returns the end time of a timer, or 0 when none is found.
 */
namespace Fernhoof;

public class ProtocolGetCoolTime : GameProtocol<C2S_GetCoolTime, S2C_GetCoolTime>
{
    protected override S2C_GetCoolTime answer(C2S_GetCoolTime request) =>
        new() { coolTime = getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(request.id, request.type)?.coolTime ?? 0 };
}
