/*
 * Fills the potential slot of the stage a horse has reached, once its sub event is ReadyPotential.
 * All checks stand before the first change, so a refusal leaves the horse as it was.
 */
namespace Fernhoof.Horses;

public class C2S_SetPotentialAwake : C2S
{
    public string horseUuid = "";

    public C2S_SetPotentialAwake() => m_pid = (int)eProtocol.SetPotentialAwake;
}

public class S2C_SetPotentialAwake : S2C
{
    public string horseUuid = "";
}

/// <summary>Draws the bonus that a horse has earned with its races.</summary>
public class ProtocolSetPotentialAwake : GameProtocol<C2S_SetPotentialAwake, S2C_SetPotentialAwake>
{
    protected override S2C_SetPotentialAwake answer(C2S_SetPotentialAwake request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.FailedFindHorse);
        if (horse.subEvent != eItemEvent.ReadyPotential)
            return refuse(eProtocolError.InvalidRequest);
        // The slot number must equal the horse's stage and the slot must be at UnLock: at stage
        // Second, slot 2 is looked for.
        if (PotentialSlots.findOpen(horse, horse.potential) is not { } slot)
            return refuse(eProtocolError.FailedFindHorse);
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        PotentialSlots.setLocalSlot(row.potentialType, slot);
        // Uses up the readiness: a repeated request is refused above until the sub event is
        // ReadyPotential again.
        horse.subEvent = eItemEvent.None;
        horse.enterPotenCount = 0;
        return new S2C_SetPotentialAwake { horseUuid = horse.uuid };
    }
}
