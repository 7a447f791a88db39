namespace Fernhoof;

/// <summary>Keeps a bonus from being drawn anew, or lets it go again.</summary>
public class ProtocolSetPotentialLock : GameProtocol<C2S_SetPotentialLock, S2C_SetPotentialLock>
{
    protected override S2C_SetPotentialLock answer(C2S_SetPotentialLock request)
    {
        var horse = getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid);
        if (horse?.potenSlot.Find(slot => slot.uuid == request.slotUuid) is not { } slot)
            return refuse(eProtocolError.NotEnoughItem);

        slot.itemEvent = request.eEvent;
        return new S2C_SetPotentialLock { horseUuid = request.horseUuid };
    }
}
