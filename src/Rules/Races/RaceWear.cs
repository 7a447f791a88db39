/*
 * Applies the lasting effects of a finished race to the horse and the equipped shoes. The entry
 * point is apply, which lowers the condition, counts the race, lets advancePotential open a slot,
 * settles the horse's event and finally has wearShoe use up one race of the shoes.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

/// <summary>What a race takes out of a horse and its shoes, and what the horse learns from it.</summary>
public static class RaceWear
{
    public static void apply(ItemDB itemDB, FarmDB farmDB, RaceRow row, LocalMyHorse horse, eItemEvent injury,
        out int exhaustHorseShoeId)
    {
        horse.condition -= row.minusCondition;
        horse.enterRaceCount++;
        advancePotential(horse);
        // The race mark is cleared before isFree is asked, so that it can't stand in the way of an
        // injury. Other events stay as they are.
        if (horse.itemEvent == eItemEvent.Race)
            horse.itemEvent = eItemEvent.None;
        if (injury == eItemEvent.RaceInjury && horse.isFree)
            horse.itemEvent = injury;

        exhaustHorseShoeId = wearShoe(itemDB, farmDB);
    }

    /// <summary>Enough races open the horse's next potential slot, one at a time.</summary>
    private static void advancePotential(LocalMyHorse horse)
    {
        // While a slot waits in ReadyPotential, or the grade's limit is reached, races are not
        // counted towards the next one.
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } gradeRow
            || GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1) is not { } setting
            || (int)horse.potential >= gradeRow.potentialCount
            || horse.subEvent == eItemEvent.ReadyPotential)
        {
            return;
        }

        horse.enterPotenCount++;
        int needed = horse.potential switch
        {
            ePotential.None => setting.race_Potential1,
            ePotential.First => setting.race_Potential2,
            ePotential.Second => setting.race_Potential3,
            ePotential.Third => setting.race_Potential4,
            _ => int.MaxValue,
        };
        // With race_Potential1 at 3, a horse without potential returns here at counts 1 and 2, and
        // opens its first slot at 3. The count isn't reset here.
        if (horse.enterPotenCount < needed)
            return;

        horse.potential++;
        horse.subEvent = eItemEvent.ReadyPotential;
        // The search uses the potential just raised, so it finds the newly opened slot and not the
        // previous one.
        if (horse.potenSlot.Find(slot => slot.slot == (int)horse.potential) is { } opened)
            opened.itemEvent = eItemEvent.UnLock;
    }

    /// <returns>The id of shoes that have just run their last race, otherwise 0.</returns>
    private static int wearShoe(ItemDB itemDB, FarmDB farmDB)
    {
        var shoe = farmDB.farms.findCurItem((int)eItem.Equip, (int)eEquip.Shoes, farmDB.getFarmUuid());
        if (shoe is null || HorseShoeRules.findDefault() is not { } defaultShoe || shoe.id == defaultShoe.id)
            return 0;

        // A null result is taken to mean that the shoes are used up.
        return itemDB.useByItemUuid(shoe.uuid, 1) is null ? shoe.id : 0;
    }
}
