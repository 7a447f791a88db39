using Fernhoof.Horses;

namespace Fernhoof.Breeding;

/// <summary>What the grades and prizes of two parents are worth together; it decides what their foal may become.</summary>
public static class MateScore
{
    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>
    /// The mating that a growing foal, or a mare with one, comes from. A parent that has left the farm counts like the
    /// one that is still there.
    /// </summary>
    public static MatingRow? findRow(HorseDB horseDB, LocalMyHorse horse)
    {
        var mare = findParent(horseDB, horse.parentId);
        var stallion = findParent(horseDB, horse.fatherId);
        return findRow(mare ?? (horse.isAdult() ? horse : stallion) ?? horse, stallion ?? mare ?? horse);
    }

    public static MatingRow? findRow(LocalMyHorse mare, LocalMyHorse stallion) =>
        find(mare) is { } first && find(stallion) is { } second
            ? Tables.getTable<MatingTable>(eTable.Mating).findMatingRow(first + second)
            : null;

    /// <summary>What one parent brings in; null when the tables don't know its grade.</summary>
    private static int? find(LocalMyHorse horse)
    {
        if (Tables.findHorseGradeRow(horse) is not { } gradeRow)
            return null;

        var prize = Tables.getRow<PrizeRow>(eTable.Prize, 1);
        long forPrizes = prize is { getPrize: > 0 } ? prize.mateScore * (horse.totalReward / prize.getPrize) : 0;
        return gradeRow.mateScore + (int)Math.Min(forPrizes, prize?.mateScoreMax ?? 0);
    }

    private static LocalMyHorse? findParent(HorseDB horseDB, string uuid) =>
        string.IsNullOrEmpty(uuid) ? null : horseDB.findHorse(uuid);
}
