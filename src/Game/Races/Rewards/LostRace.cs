using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What a lost race teaches: the thing that decided it, and what helps against it.</summary>
public static class LostRace
{
    // Who rides as most people do gets seven tenths of all that perfect taps would earn, a newcomer half.
    private const float GoodRiding = 0.5f;
    private const float BestRiding = 0.85f;

    // A gauge that is still as full as this was forgotten.
    private const float UnusedGauge = 50f;

    // So many times as strong must another horse become to be worth its training.
    private const float Clearly = 1.05f;

    // So far behind the winner does the second come in, on average.
    private const float CloseSecondsPerKilometre = 0.7f;

    public enum eRiding
    {
        Good,
        Best,
        NoTaps,
        LateTaps,
        TooLittleGallop,
        Jockey,
    }

    /// <param name="run">How the player's horse ran.</param>
    /// <param name="winner">The horse that won.</param>
    /// <param name="learner">The player's horse, if training can still make it a match for the winner.</param>
    public static string explain(Run run, RaceHorseStat winner, LocalMyHorse? learner)
    {
        if (run.isHurt)
            return StringHelper.get("race_lesson_hurt");
        if (run.riding == eRiding.NoTaps)
            return StringHelper.get("race_target_guide");

        // The best rider can't make good all that a hungry horse lacks.
        bool isHungry = WinChances.needsFeed(run.stat, run.length);
        if (run.riding is not (eRiding.Good or eRiding.Best) && isMatch(isHungry ? run.stat : run.rested, winner, run.length))
        {
            return StringHelper.get(run.riding switch
            {
                eRiding.LateTaps => "race_lesson_riding",
                eRiding.Jockey => "race_lesson_jockey",
                _ => "race_lesson_gallop",
            });
        }

        if (run.betterHorse is { isAtHand: true } better)
            return advise(better, better.isHurt ? "race_lesson_treat" : "race_lesson_other");

        bool isGoodEnough = isMatch(run.rested, winner, run.length);
        if (isGoodEnough && isHungry)
            return StringHelper.get("race_lesson_tired");
        if (learner is null && run.horseToTrain is { isAtHand: true } pupil)
            return advise(pupil, "race_lesson_train");
        if (isGoodEnough && (learner is null || run.rested.calcOdds() >= winner.calcOdds()))
            return explainBetweenEquals(run);
        // Who only waits for a good horse of his own needn't buy one.
        if (learner is null)
            return run.isPlaceEnough || run.hasWinner || run.betterHorse is not null || run.horseToTrain is not null ? "" : StringHelper.get("race_lesson_breed");

        eTraining weakest = RaceHorseStat.Abilities.MaxBy(findGain);
        // It may be behind only in what it knows already.
        return findGain(weakest) > 0f ? StringHelper.get("race_lesson_ability", StringHelper.get(weakest)) : StringHelper.get("race_lesson_train", learner.name);

        // So much of the winner's lead can be learnt.
        float findGain(eTraining ability) => only(ability, Math.Min(winner.getStat(ability) - run.rested.getStat(ability), learner.countUntrained(ability))).calcOdds();
    }

    /// <param name="horse">The player's, after the race.</param>
    /// <param name="secondsBehind">The winner.</param>
    /// <param name="race">The race.</param>
    public static Run look(RaceHorse horse, float secondsBehind, RaceSceneData race)
    {
        RaceMyHorseStat stat = horse.getMyHorseStat();
        return new Run(stat, race.trackLength)
        {
            isHurt = horse.horseRaceEvent == eItemEvent.RaceInjury,
            riding = judge(horse, race.controlMode),
            secondsBehind = secondsBehind,
        };
    }

    /// <summary>It is good enough here, or would be as strong as the winner with all that it can still learn, and well ridden.</summary>
    public static bool canCatchUp(LocalMyHorse horse, Run run, RaceHorseStat winner)
    {
        float growth = HorseStats.getCeiling(horse).calcOdds() / HorseStats.getCurrent(horse).calcOdds();
        return horse.canLearn && (run.isPlaceEnough || isMatch(run.rested * growth, winner, run.length));
    }

    /// <summary>A horse of the player that would be clearly stronger than this one, once both are fully trained. Who is away comes last.</summary>
    public static LocalMyHorse? findHorseToTrain(LocalMyHorse runner, RaceRow race)
    {
        float enough = HorseStats.getCeiling(runner).calcOdds() * Clearly;
        return ItemHelper.instance.findHorsesAllAdultByGender(eGender.Both)
            .Where(horse => horse.canLearn && race.isSatisfiedNeedHorseGrade(horse.grade) && HorseStats.getCeiling(horse).calcOdds() > enough)
            .OrderByDescending(static horse => horse.isAtHand)
            .ThenByDescending(static horse => HorseStats.getCeiling(horse).calcOdds())
            .FirstOrDefault();
    }

    /// <summary>A horse of the player has won this race before: it carries weight there since.</summary>
    public static bool hasWinner(RaceRow race) => ItemHelper.instance.findHorsesAllAdultByGender(eGender.Both)
        .Exists(horse => GameServer.getInstance().requestGetPenaltyPoint(horse.uuid, race.id) > 0f);

    /// <summary>Who was far behind lacked more than luck: with better taps the same race is won as often as not.</summary>
    private static string explainBetweenEquals(Run run)
    {
        if (run.secondsBehind <= CloseSecondsPerKilometre * RaceRules.getRealTrackLength(run.length) / 1000f)
            return StringHelper.get("race_lesson_luck");
        return run.riding is eRiding.Best or eRiding.Jockey ? "" : StringHelper.get("race_lesson_riding");
    }

    /// <summary>With a good rider it is as strong as the winner, by the measure of the chances before the start.</summary>
    private static bool isMatch(RaceHorseStat horse, RaceHorseStat winner, eTrackLength length) =>
        WinChances.ride(horse, length, BestRiding) >= WinChances.rival(winner, length);

    private static string advise(LocalMyHorse horse, string text) =>
        StringHelper.get(horse.itemEvent == eItemEvent.TrainingDone ? "mating_trained" : text, horse.name);

    /// <summary>How well the player rode. The jockey wins one race where an average player wins three.</summary>
    private static eRiding judge(RaceHorse horse, eGameWatchType control)
    {
        if (control != eGameWatchType.Manual)
            return eRiding.Jockey;
        if (horse.getMyHorseStat().gallopGauge >= UnusedGauge)
            return eRiding.TooLittleGallop;
        if (horse.earnedCharge <= 0f)
            return eRiding.NoTaps;
        return horse.findRiding() switch
        {
            >= BestRiding => eRiding.Best,
            >= GoodRiding => eRiding.Good,
            _ => eRiding.LateTaps,
        };
    }

    /// <summary>One ability alone, so that it can be weighed as it counts in a race.</summary>
    private static RaceHorseStat only(eTraining ability, float value)
    {
        var stat = new RaceHorseStat();
        stat.setStat(ability, value);
        return stat;
    }

    /// <summary>How the player's horse came to its place.</summary>
    public sealed record Run(RaceHorseStat stat, eTrackLength length)
    {
        /// <summary>What the horse can do in its best form.</summary>
        public RaceHorseStat rested => RunnerAbilities.rest(stat);

        public bool isHurt { get; init; }

        public eRiding riding { get; init; }

        public LocalMyHorse? betterHorse { get; init; }

        public LocalMyHorse? horseToTrain { get; init; }

        /// <summary>The horse is good enough here: its place counts for the next race, or it ran in a league, where rivals are about as good.</summary>
        public bool isPlaceEnough { get; init; }

        /// <summary>See <see cref="LostRace.hasWinner"/>. It may be this one, which lost for that weight.</summary>
        public bool hasWinner { get; init; }

        /// <summary>Behind the winner.</summary>
        public float secondsBehind { get; init; } = float.PositiveInfinity;
    }
}
