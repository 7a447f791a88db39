/*
 * Handles the request that turns a foal into an adult horse. answer checks the pair, and growUp
 * draws the foal's traits and writes them. Then the links between foal and mare are cut, both
 * timers are stopped, and freeNpc releases the NPC that held the foal. A refusal comes before any
 * of these changes.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

public class C2S_GrownUpFoal : C2S
{
    public string foalUuid = "";

    public C2S_GrownUpFoal() => m_pid = (int)eProtocol.GrownUpFoal;
}

public class S2C_GrownUpFoal : S2C
{
    public string momUuid = "";
    public string foalUuid = "";
    public string npcUuid = "";
}

/// <summary>Makes a foal a grown horse: only now are its grade, its quality and its stats drawn.</summary>
public class ProtocolGrownUpFoalNew : GameProtocol<C2S_GrownUpFoal, S2C_GrownUpFoal>
{
    protected override S2C_GrownUpFoal answer(C2S_GrownUpFoal request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        // The mare is found through the foal's parentId, so a foal whose mare cannot be found is
        // refused too.
        if (horseDB.findHorse(request.foalUuid) is not { } foal || foal.isAdult() || horseDB.findHorse(foal.parentId) is not { } mare)
            return refuse(eProtocolError.NotEnoughItem);
        if (!growUp(foal))
            return refuse(eProtocolError.FailedFindRow);

        foal.parentId = "";
        mare.foalId = "";
        foreach (var horse in new[] { foal, mare })
        {
            // The timer is looked up by the horse's present event, so this must run before
            // itemEvent is cleared.
            TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, horse.itemEvent);
            horse.itemEvent = eItemEvent.None;
            horse.restWhenTired();
        }

        return new S2C_GrownUpFoal { momUuid = mare.uuid, foalUuid = foal.uuid, npcUuid = freeNpc(foal) };
    }

    private static bool growUp(LocalMyHorse foal)
    {
        // The draws stay in local variables until both table rows are found; a missing row returns
        // false with the foal's fields still unwritten.
        var grade = (eHorseGrade)foal.growthProbability.drawGrade();
        var track = (ePreferenceTrack)foal.growthProbability.drawTrack();
        var quality = (eHorseQuality)foal.growthProbability.drawQuality();
        var birthTable = getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus);
        if (GameTableHelper.instance.findHorseGradeRow(grade, quality) is not { } gradeRow
            || birthTable.findRow(grade, foal.preferencePosition) is not { } birthRow)
        {
            return false;
        }

        birthTable.calcStat(gradeRow.statusMin, birthRow, grade, quality, out var stat, out var maxStat);
        foal.grade = grade;
        foal.preferTrack = track;
        foal.quality = quality;
        // Each mating takes one from this number, and a horse with none left is refused as a
        // parent.
        foal.mateChance = gradeRow.randMateCount;
        foal.stat = stat.copy();
        foal.statSave = stat.copy();
        foal.statMaxSave = maxStat.copy();
        foal.horseBio = eHorseBio.Adult;
        GameEvents.born?.Invoke(grade, quality);
        return true;
    }

    private static string freeNpc(LocalMyHorse foal)
    {
        // A foal that no NPC holds is no error; the answer then carries an empty npcUuid.
        if (getDB<FarmDB>(eDB.Farm).farms.findNpcWithHorseId(foal.uuid) is not { } npc)
            return "";

        npc.itemEvent = eItemEvent.None;
        npc.horseuuid = "";
        return npc.uuid;
    }
}
