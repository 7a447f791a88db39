/*
 * Redraws the bonus of one open potential slot for a price. The row of the horse's grade gives
 * both the cost and the potential type to draw from. Price and slot are checked first, then the
 * slot is drawn and the cost paid, so a refusal neither charges nor changes anything.
 */
using Fernhoof.Items;

namespace Fernhoof.Horses;

public class C2S_SetPotentialReset : C2S
{
    public string horseUuid = "";
    public ePotential ePotential;

    public C2S_SetPotentialReset() => m_pid = (int)eProtocol.SetPotentialReset;
}

public class S2C_SetPotentialReset : S2C
{
    public string horseUuid = "";
    public ePotential ePotential;
    public LocalBaseItem? currency;
}

/// <summary>Draws another bonus in the place of one that the player does not like.</summary>
public class ProtocolSetPotentialReset : GameProtocol<C2S_SetPotentialReset, S2C_SetPotentialReset>
{
    protected override S2C_SetPotentialReset answer(C2S_SetPotentialReset request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotEnoughItem);
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        // None means that the price can be paid; any other value is handed on as the reason for
        // the refusal.
        var shortage = itemDB.checkPrice(row.potential_GenerateCostType, row.potential_GenerateCost);
        if (shortage != eProtocolError.None)
            return refuse(shortage);
        // A locked slot is not found either, so it is refused before any payment.
        if (PotentialSlots.findOpen(horse, request.ePotential) is not { } slot)
            return refuse(eProtocolError.FailedFindHorse);

        PotentialSlots.setLocalSlot(row.potentialType, slot);
        return new S2C_SetPotentialReset
        {
            horseUuid = horse.uuid,
            ePotential = request.ePotential,
            currency = itemDB.pay(row.potential_GenerateCostType, row.potential_GenerateCost),
        };
    }
}
