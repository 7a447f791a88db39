/*
 * Works out a duration in seconds from table values in minutes. Growing up takes its time from the
 * mating row, the other timed events from the row for the horse's grade and quality.
 */
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Training;

namespace Fernhoof.Horses;

/// <summary>How long the things take that a horse does.</summary>
public static class HorseTimes
{
    private const int Minute = 60;

    /// <summary>Seconds; 0 for what takes no time. None when the tables do not know this horse.</summary>
    public static int? find(HorseDB horseDB, FarmDB farmDB, LocalMyHorse horse, eItemEvent itemEvent, LocalTraining? training = null)
    {
        if (itemEvent == eItemEvent.GrowUp)
            return MateScore.findRow(horseDB, horse) is { } mating ? reduce(eFarmHouse.FoalHouse, mating.horseGrowTime) : null;
        // Checked before the grade lookup, so an event without a duration gives 0 even for a horse
        // without a grade row.
        if (itemEvent is not (eItemEvent.Training or eItemEvent.Pragnant or eItemEvent.Rent or eItemEvent.Condition))
            return 0;
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return null;

        return itemEvent switch
        {
            eItemEvent.Training => reduce(eFarmHouse.Trainning, (training ?? horse.training).getTotalStat() * row.trainingTime),
            eItemEvent.Pragnant => row.mateTime * Minute,
            eItemEvent.Rent => row.rentTime * Minute,
            _ => reduce(eFarmHouse.HorseHouse, row.conditionTime),
        };

        // Converts to seconds before the building of that kind is applied: 3 points at 10 minutes
        // each go in as 1800.
        int reduce(eFarmHouse kind, int minute) =>
            TimerRules.reduce(farmDB.farms.findBuildingWithType((int)kind), minute * Minute);
    }
}
