/*
 * Moves a potential slot from Disable to UnLock. An unknown horse, an unknown slot or a slot in
 * another state is refused, so repeating the request fails.
 */
namespace Fernhoof;

public class ProtocolEnablePotential : GameProtocol<C2S_SetEnablePotential, S2C_EnablePotential>
{
    protected override S2C_EnablePotential answer(C2S_SetEnablePotential request)
    {
        var horse = getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid);
        if (horse?.potenSlot.Find(slot => slot.uuid == request.slotUuid) is not { itemEvent: eItemEvent.Disable } slot)
            return refuse(eProtocolError.NotEnoughItem);

        slot.itemEvent = eItemEvent.UnLock;
        return new S2C_EnablePotential { horseUuid = request.horseUuid };
    }
}
