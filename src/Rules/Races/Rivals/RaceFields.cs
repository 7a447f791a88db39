using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>
/// The fields of computer-driven horses. A field is kept under the key of its race until the race's result is taken,
/// so that a player who looks in again meets the same horses.
/// </summary>
public static class RaceFields
{
    public const int SpinKey = 10000;
    public const int LeagueCheerKey = 20000;

    /// <summary>What is left of the differences between the horses of a bet.</summary>
    private const float SpinSpread = 0.15f;

    /// <summary>How good the weakest horse of a league race is beside those of other players.</summary>
    private const float LeastLeagueShare = 0.95f;

    public static LocalAiHorses getAiHorsesNew(RaceDB raceDB, RaceRow row, float advantagePoint) =>
        raceDB.findAiHorses(row.id)
        ?? RaceFieldBuilder.build(raceDB, row.id, row.ai, row.trackType, row.horseCount, advantagePoint, []);

    public static LocalAiHorses getSpinAiHorsesNew(RaceDB raceDB, SpinRaceRow row)
    {
        if (raceDB.findAiHorses(row.id + SpinKey) is { } known)
            return known;

        LocalAiHorses field = RaceFieldBuilder.build(raceDB, row.id + SpinKey, row.ai, row.trackType, row.horseCount, 0f, []);
        evenOut(field);
        return field;
    }

    /// <summary>
    /// Brings the abilities of a field closer together. A bet would be no game if everybody could see who wins: the best
    /// horse must not earn its stake back on average.
    /// </summary>
    public static void evenOut(LocalAiHorses field)
    {
        RaceHorseStat mean = findMean(field, field.horseCount);
        for (int i = 0; i < field.horseCount; i++)
        {
            RaceHorseStat stat = field.getHorse(i)!.stat;
            foreach (eTraining ability in RaceHorseStat.Abilities)
                stat.setStat(ability, mean.getStat(ability) + ((stat.getStat(ability) - mean.getStat(ability)) * SpinSpread));
        }
    }

    public static LocalAiHorses getAiHorsesLeague(RaceDB raceDB, RaceRow row) => fill(raceDB, row.id, row);

    public static LocalAiHorses getAiHorsesLeagueCheer(RaceDB raceDB, RaceRow row) =>
        fill(raceDB, row.id + LeagueCheerKey, row);

    /// <summary>What a horse gains on the ground it likes.</summary>
    public static float findTrackBonus(ePreferenceTrack raceTrack, ePreferenceTrack horseTrack)
    {
        var row = GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1);
        bool isSpeedBonus = row is not null && (eBuff)row.trackBonus_StatusType == eBuff.StatusSpeed;
        return isSpeedBonus && raceTrack == horseTrack ? row!.trackBonus_Value : 0f;
    }

    /// <summary>League fields start with other players' horses; our own fill the empty places beside the player.</summary>
    private static LocalAiHorses fill(RaceDB raceDB, int key, RaceRow row)
    {
        var field = raceDB.findAiHorses(key) ?? new LocalAiHorses { raceId = key };
        int others = field.horseCount;
        int missing = row.horseCount - 1 - others;
        if (missing > 0)
        {
            RaceFieldBuilder.createRaceHorse(field, row.ai, row.trackType, missing, 0f, row.botGradePick);
            catchUp(field, others);
        }

        if (!raceDB.existAiHorses(key))
            raceDB.addAiHorseDatas(field);

        return field;
    }

    /// <summary>
    /// Brings the horses behind the first ones of a field near to those. They are of one grade only, and the others may be
    /// champions: they would come in when everybody has gone home. Who is better than those on average is no better any more: a
    /// horse that has just risen into its league should beat some.
    /// </summary>
    private static void catchUp(LocalAiHorses field, int others)
    {
        // Near nobody there is nothing to come: they stay as good as their grade.
        if (others == 0)
            return;

        RaceHorseStat mean = findMean(field, others);
        for (int i = others; i < field.horseCount; i++)
        {
            RaceHorseStat stat = field.getHorse(i)!.stat;
            float missing = (mean.totalAiStat * LeastLeagueShare) - stat.totalAiStat;
            bool isBetter = stat.calcOdds() > mean.calcOdds();
            if (missing <= 0f && !isBetter)
                continue;

            float way = isBetter ? 1f : missing / (mean.totalAiStat - stat.totalAiStat);
            foreach (eTraining ability in RaceHorseStat.Abilities)
                stat.setStat(ability, float.Lerp(stat.getStat(ability), mean.getStat(ability), way));
        }
    }

    /// <summary>Of the first horses of a field.</summary>
    private static RaceHorseStat findMean(LocalAiHorses field, int count)
    {
        var mean = new RaceHorseStat();
        for (int i = 0; i < count; i++)
            mean += field.getHorse(i)!.stat * (1f / count);
        return mean;
    }
}
