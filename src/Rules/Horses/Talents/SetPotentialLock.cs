/*
 * Sets the lock state of one potential slot, which is found by its uuid within the horse.
 */
namespace Fernhoof.Horses;

public class C2S_SetPotentialLock : C2S
{
    public string horseUuid = "";
    public string slotUuid = "";
    public eItemEvent eEvent;

    public C2S_SetPotentialLock() => m_pid = (int)eProtocol.SetPotentialLock;
}

public class S2C_SetPotentialLock : S2C
{
    public string horseUuid = "";
}

/// <summary>Keeps a bonus from being drawn anew, or lets it go again.</summary>
public class ProtocolSetPotentialLock : GameProtocol<C2S_SetPotentialLock, S2C_SetPotentialLock>
{
    protected override S2C_SetPotentialLock answer(C2S_SetPotentialLock request)
    {
        var horse = getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid);
        // A missing horse and a missing slot both end up as null here and share one refusal.
        if (horse?.potenSlot.Find(slot => slot.uuid == request.slotUuid) is not { } slot)
            return refuse(eProtocolError.NotEnoughItem);

        // PotentialSlots.findOpen accepts a slot only at UnLock, so any other value shields the
        // bonus from a draw.
        slot.itemEvent = request.eEvent;
        return new S2C_SetPotentialLock { horseUuid = request.horseUuid };
    }
}
