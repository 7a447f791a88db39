/*
 * Lets a skip request end an injury or illness at the price of the horse's grade. All checks come
 * before the payment, so a refusal costs nothing and leaves the horse hurt.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Care;

/// <summary>A horse that is hurt or ill stays so until the player pays for the cure.</summary>
public class CureCoolTime() : HorseCoolTime(eItemEvent.RaceInjury, eItemEvent.SelfPlayInjury, eItemEvent.Disease)
{
    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        if (!horse.isHurt)
            return eProtocolError.InvalidRequest;
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return eProtocolError.FailedFindRow;

        var itemDB = getDB<ItemDB>(eDB.Item);
        // The price is tested first because pay comes straight before the horse is healed, with no
        // check between them.
        var shortage = itemDB.checkPrice(eCurrency.Gold, row.curePrice);
        if (shortage != eProtocolError.None)
            return shortage;

        answer.gold = itemDB.pay(eCurrency.Gold, row.curePrice);
        horse.setCoolTime(eItemEvent.None);
        progress(answer, eMission.CureHorse, 0);
        return eProtocolError.None;
    }
}
