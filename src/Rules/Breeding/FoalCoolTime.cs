using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Breeding;

/// <summary>What a mare and her foal do together: they also finish together.</summary>
public abstract class FoalCoolTime(eItemEvent activity, eItemEvent next) : HorseCoolTime(activity)
{
    /// <summary>It began with the mating; only its time starts later.</summary>
    protected override bool canStart(LocalMyHorse horse) => horse.itemEvent == activity;

    protected override void endHorse(LocalMyHorse horse, S2C_EndCoolTime answer) => finish(horse, activity, next);

    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        finish(horse, activity, next);
        if (horse.haveFoal && horseDB.findHorse(horse.foalId) is { } foal)
        {
            finish(foal, activity, next);
            answer.npcUuid = tellNpc(foal);
        }

        if (!string.IsNullOrEmpty(horse.parentId) && horseDB.findHorse(horse.parentId) is { } mare)
            finish(mare, activity, next);

        return eProtocolError.None;
    }
}
