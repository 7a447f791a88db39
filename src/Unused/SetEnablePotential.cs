/*
 * Unlocks one potential slot of a horse by moving it from Disable to UnLock.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_SetEnablePotential : C2S
{
    public string horseUuid = "";
    public string slotUuid = "";
    public eItemEvent eEvent;

    public C2S_SetEnablePotential() => m_pid = (int)eProtocol.SetPotentialEnable;
}

public class S2C_EnablePotential : S2C
{
    public string horseUuid = "";
}

public class ProtocolEnablePotential : GameProtocol<C2S_SetEnablePotential, S2C_EnablePotential>
{
    protected override S2C_EnablePotential answer(C2S_SetEnablePotential request)
    {
        var horse = getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid);
        // One pattern covers three cases: no such horse, no slot with that uuid, and a slot in a
        // state other than Disable. Repeating a successful request is therefore refused, as the
        // slot is then at UnLock.
        if (horse?.potenSlot.Find(slot => slot.uuid == request.slotUuid) is not { itemEvent: eItemEvent.Disable } slot)
            return refuse(eProtocolError.NotEnoughItem);

        slot.itemEvent = eItemEvent.UnLock;
        return new S2C_EnablePotential { horseUuid = request.horseUuid };
    }
}
