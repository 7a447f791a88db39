/*
 * Asks CoolTimeDB whether an item has a cool time for the given event.
 */
namespace Fernhoof;

public class ProtocolIsCoolTime : GameProtocol<C2S_IsCoolTime, S2C_IsCoolTime>
{
    protected override S2C_IsCoolTime answer(C2S_IsCoolTime request) =>
        new() { isCoolTime = getDB<CoolTimeDB>(eDB.CoolTime).isCoolTime(request.uuid, (int)request.itemEvent) };
}
