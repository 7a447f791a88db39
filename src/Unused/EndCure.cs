/*
 * Cures the current horse by clearing its itemEvent. The horse must exist and its event must be an
 * injury or a disease. With isUseItem set, the price in the event's table row is checked and paid
 * first; without it the event is cleared at no cost.
 */
using Fernhoof.Care;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Unused;

public class C2S_EndCure : C2S
{
    public bool isUseItem;

    public C2S_EndCure() => m_pid = (int)eProtocol.EndCure;
}

public class S2C_EndCure : S2C
{
    public LocalMyHorse horse = null!;
    public LocalBaseItem? usedItem;
}

/// <summary>Makes the current horse well again, for its price or for free.</summary>
public class ProtocolEndCure : GameProtocol<C2S_EndCure, S2C_EndCure>
{
    protected override S2C_EndCure answer(C2S_EndCure request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);
        if (!HorseEvents.isInjuryOrDiseaseEvent(horse.itemEvent))
            return refuse(eProtocolError.InvalidRequest);

        var s2c = new S2C_EndCure { horse = horse };
        if (request.isUseItem)
        {
            // The type test fails for a missing row as well as for a row of another kind, so a
            // cure without a known price is refused.
            if (GameTableHelper.instance.getHorseEventTypeRow(horse.itemEvent) is not HorseEventInjuryDiseaseRow row)
                return refuse(eProtocolError.FailedFindRow);

            var itemDB = getDB<ItemDB>(eDB.Item);
            var shortage = itemDB.checkPrice(row.cureCurrencyType, row.cureCurrencyValue);
            if (shortage != eProtocolError.None)
                return refuse(shortage);

            s2c.usedItem = itemDB.pay(row.cureCurrencyType, row.cureCurrencyValue);
        }

        // Cleared last, so each refusal above leaves the event in place. The answer refers to this
        // same horse object and therefore shows it cured.
        horse.itemEvent = eItemEvent.None;
        return s2c;
    }
}
