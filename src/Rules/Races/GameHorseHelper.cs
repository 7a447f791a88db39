using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>What a horse brings to a race before the race itself counts.</summary>
public class GameHorseHelper : NonMonoSingleton<GameHorseHelper>
{
    /// <summary>The horse's stats with its potentials and the bonus of a track that it likes, in a new record.</summary>
    public RaceHorseStat calcMyHorseBasicStat(LocalMyHorse horse, RaceRow raceRow)
    {
        RaceHorseStat stat = HorseStats.getCurrent(horse);
        stat.speed += RaceFields.findTrackBonus(raceRow.trackType, horse.preferTrack);
        return stat;
    }

    /// <summary>The horse is too strong for this race.</summary>
    public bool isMaxStatPenalty(LocalMyHorse horse, RaceRow raceRow, RacePenaltyRow penaltyRow) =>
        penaltyRow.isMaxStatPenalty(calcMyHorseBasicStat(horse, raceRow));
}
