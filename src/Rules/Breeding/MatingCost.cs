using Fernhoof.Horses;

namespace Fernhoof.Breeding;

public static class MatingCost
{
    /// <summary>What a mating of these two costs; a stud that is not the player's own has a price beside.</summary>
    public static void calc(LocalMyHorse myHorse, LocalMyHorse studHorse, eStudHorse studHorseType, int studHorseId,
        out int gold, out int gem)
    {
        var conditions = GameTableHelper.instance.getTable<MatingConditionTable>(eTable.MatingCondition);
        var mine = conditions.find(myHorse.kindId, myHorse.grade);
        var studs = conditions.find(studHorse.kindId, studHorse.grade);
        gold = (mine?.gold ?? 0) + (studs?.gold ?? 0);
        gem = (mine?.gem ?? 0) + (studs?.gem ?? 0);
        if (studHorseType != eStudHorse.Buy || GameTableHelper.instance.getRow<MatingHorseRow>(eTable.MatingHorse, studHorseId) is not { } row)
            return;
        if (row.buyType == eCurrency.Gem)
            gem += row.buyValue;
        else if (row.buyType == eCurrency.Gold)
            gold += row.buyValue;
    }
}
