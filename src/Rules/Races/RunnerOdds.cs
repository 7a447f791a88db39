using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

/// <summary>How likely the runner looks to a better: a weighted sum of its abilities, higher for a stronger horse.</summary>
public static class RunnerOdds
{
    extension(RaceHorseStat stat)
    {
        public float calcOdds()
        {
            GameSettings.Race.OddsFormula formula = GameSettings.instance.race.oddsFormula;
            return (stat.speed * formula.speedPercentage)
                + (stat.gallop * formula.gallopPercentage)
                + (stat.acceleration * formula.accelerationPercentage)
                + (stat.endurance * formula.endurancePercentage)
                + (stat.balance * formula.balancePercentage);
        }

        /// <summary>
        /// The odds of the player's horse in a race, with all that helps and hinders it there. The flag becomes true when the
        /// horse is out of form, and else stays as it is.
        /// </summary>
        public float calcOddsWithEffect(List<LocalBaseItem>? myEquips, float trackTypeBonus, List<LocalSlot>? potenSlot,
            int raceId, string myHorseUuid, ref bool isMyHorseConditionPenalty, eRaceMode eMode)
        {
            int racePenaltyId = raceId < 1 ? 0 : GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)?.racePenaltyId ?? 0;
            float penaltyPoint = racePenaltyId < 1 ? 0f : findPenaltyPoint(myHorseUuid, raceId);
            return stat.calcOddsWithEffect(myEquips, trackTypeBonus, potenSlot, ref isMyHorseConditionPenalty, penaltyPoint, racePenaltyId, eMode);
        }

        /// <summary>As above, for a penalty that is known.</summary>
        public float calcOddsWithEffect(List<LocalBaseItem>? myEquips, float trackTypeBonus, List<LocalSlot>? potenSlot,
            ref bool isMyHorseConditionPenalty, float penaltyPoint, int racePenaltyId, eRaceMode eMode)
        {
            var work = new RaceHorseStat(stat.speed + trackTypeBonus, stat.gallop, stat.acceleration, stat.endurance, stat.balance, 0f, ePreferencePosition.One);
            foreach (LocalSlot slot in potenSlot ?? [])
                work.add(slot);

            if (penaltyPoint > 0f)
                GameTableHelper.instance.getRow<RacePenaltyRow>(eTable.RacePenalty, racePenaltyId)?.applyPenalty(work, penaltyPoint);

            if (myEquips != null)
            {
                var share = new RaceHorseStat();
                share.setBuff(findEquipBuffs(eMode));
                work += work * share;
            }

            ConditionRow? condition = GameTableHelper.instance.getTable<ConditionTable>(eTable.ConditionTable).findConditionRow((int)stat.condition);
            if (condition != null)
            {
                work -= work * condition.statusMinus;
                if (stat.condition < GameSettings.instance.farm.showConditionToastNoticeBound)
                    isMyHorseConditionPenalty = true;
            }
            return work.calcOdds();
        }
    }

    private static float findPenaltyPoint(string horseUuid, int raceId)
    {
        if (LocalServer.isNullInstance())
            return 0f;

        var request = new C2S_GetPenaltyPoint { horseUuid = horseUuid, raceId = raceId };
        return LocalServer.instance.request<S2C_GetPenaltyPoint>(request) is { isSuccess: true } s2c ? s2c.penaltyPoint : 0f;
    }

    /// <summary>What the equipment of that race mode adds, as shares of the abilities.</summary>
    private static Dictionary<eBuff, float> findEquipBuffs(eRaceMode eMode) =>
        LocalServer.isNullInstance() ? [] : LocalServer.instance.request<S2C_GetCurItemEffect>(new C2S_GetCurItemEffect { eMode = eMode })?.buffDictionary ?? [];
}
