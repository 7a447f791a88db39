namespace Fernhoof.Horses;

/// <summary>How good a horse is: the one place that all screens and races ask. Every answer is a new record.</summary>
public static class HorseStats
{
    /// <summary>What the horse can do now, with its awakened potentials.</summary>
    public static RaceHorseStat getCurrent(LocalMyHorse horse) => addPotentials(horse.stat.copy(), horse);

    /// <summary>The most that training can make of it, with its awakened potentials.</summary>
    public static RaceHorseStat getCeiling(LocalMyHorse horse) => addPotentials(horse.trainingLimit, horse);

    private static RaceHorseStat addPotentials(RaceHorseStat stat, LocalMyHorse horse)
    {
        horse.potenSlot.ForEach(stat.add);
        return stat;
    }
}
