using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>A horse of the player that would do better in a race than the one that runs.</summary>
public static class StrongerHorse
{
    // Who wins so many times as often is worth a change of horses.
    private const float WorthAChange = 2f;

    /// <summary>
    /// The one that would win most often, when both are rested. One that is free comes first, and last whoever is away for hours: the
    /// player can't ride it soon.
    /// </summary>
    /// <param name="runner">Who runs.</param>
    /// <param name="race">The race.</param>
    /// <param name="riding">How well the player rides; see <see cref="LocalRiding.share"/>.</param>
    public static LocalMyHorse? find(LocalMyHorse runner, RaceRow race, float riding)
    {
        // A runner that isn't admitted is worse than any that is.
        float enough = race.isSatisfiedNeedHorseGrade(runner.grade) ? findStrength(runner) * WinChances.findLead(WorthAChange) : 0f;
        return ItemHelper.instance.findHorsesAllAdultByGender(eGender.Both)
            .Where(horse => horse.uuid != runner.uuid && race.isSatisfiedNeedHorseGrade(horse.grade))
            .Select(horse => (horse, strength: findStrength(horse)))
            .Where(other => other.strength > enough)
            .OrderByDescending(static other => other.horse.isIdle)
            .ThenByDescending(static other => other.horse.isAtHand)
            .ThenByDescending(static other => other.strength)
            .FirstOrDefault().horse;

        float findStrength(LocalMyHorse horse) => WinChances.ride(RaceSetup.findRestedStat(asFetched(horse), race), race.trackLength, riding);
    }

    /// <summary>What a horse has learnt is added to its abilities only once the player has fetched it from the ring.</summary>
    private static LocalMyHorse asFetched(LocalMyHorse horse)
    {
        if (horse.itemEvent != eItemEvent.TrainingDone || GameTableHelper.instance.findAbilityScale() is not { } scale)
            return horse;

        var fetched = new LocalMyHorse(horse);
        fetched.setTraining(horse.training);
        fetched.learn(scale);
        return fetched;
    }
}
