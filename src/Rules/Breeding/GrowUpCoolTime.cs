/*
 * Gives the growing-up timer that a foal and its mare share its length, its payment and its link.
 * The length comes from the mating row that MateScore finds for either horse, and a skip ends in
 * FoalCoolTime, which finishes both. findLinked leads from one horse's timer to the other's.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Breeding;

/// <summary>A foal grows up beside its mare.</summary>
public class GrowUpCoolTime() : FoalCoolTime(eItemEvent.GrowUp, eItemEvent.Child)
{
    protected override int? findHorseSecond(LocalMyHorse horse) => MateScore.findRow(getDB<HorseDB>(eDB.Horse), horse) is { } row
        ? reduceTime(eFarmHouse.FoalHouse, row.horseGrowTime * Minute)
        : null;

    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        // Payment comes first: if it fails, its error is returned and neither horse is finished.
        var error = payForTimer(request, answer);
        return error == eProtocolError.None ? base.skipHorse(request, horse, answer) : error;
    }

    public override eProtocolError findLinked(LocalBaseItem item, out LocalCoolTime? linked)
    {
        linked = null;
        if (findHorse(item) is not { } horse)
            return eProtocolError.None;

        // A mare leads to her foal and a foal to its mare; an adult without a foal has no partner,
        // which is not an error.
        string uuid = horse.haveFoal ? horse.foalId : horse.isAdult() ? "" : horse.parentId;
        if (string.IsNullOrEmpty(uuid))
            return eProtocolError.None;
        if (getDB<HorseDB>(eDB.Horse).findHorse(uuid) is null)
            return eProtocolError.NotHaveHorse;

        linked = getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(uuid, (int)eItemEvent.GrowUp);
        return linked is null ? eProtocolError.InvalidRequest : eProtocolError.None;
    }
}
