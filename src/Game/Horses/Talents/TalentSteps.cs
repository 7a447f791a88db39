using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Services;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Horses;

/// <summary>The hidden gifts of horses, and whether there is anything left to gain.</summary>
public static class TalentSteps
{
    extension(FarmHorseController farm)
    {
        public void requestSetPotentialLock(string uuid, string slotUuid, eItemEvent itemEvent, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_SetPotentialLock>(new C2S_SetPotentialLock { horseUuid = uuid, slotUuid = slotUuid, eEvent = itemEvent },
                answer => cbReturn?.Invoke(eItemEvent.Lock, answer.horseUuid));

        public void requestSetPotentialAwake(string uuid, int index, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_SetPotentialAwake>(new C2S_SetPotentialAwake { horseUuid = uuid }, answer =>
            {
                FirebaseAnalytics.logIdEvent(eAnalystics.Potential_Id, index + 1);
                cbReturn?.Invoke(eItemEvent.Lock, answer.horseUuid);
                server.requestProgressMission(eMission.Potential);
            });

        public void requestSetPotentialReset(string uuid, ePotential potential, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_SetPotentialReset>(new C2S_SetPotentialReset { horseUuid = uuid, ePotential = potential }, answer =>
            {
                showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)(answer.currency?.id ?? 0)), answer.currency);
                cbReturn?.Invoke(eItemEvent.Lock, answer.horseUuid);
            });

        public void requestSetReadyPotential(string uuid) =>
            farm.askLater<S2C_SetReadyPotential>(new C2S_SetReadyPotential { horseUuid = uuid, eEvent = eItemEvent.ReadyPotential }, static _ => { });

        /// <summary>Another draw of this gift could make the horse better than it is.</summary>
        public bool checkPotentialResetOne(string uuid, ePotential potential) =>
            findGifted(uuid) is { } horse
            && horse.potenSlot.Find(slot => slot.itemEvent == eItemEvent.UnLock && slot.slot == (int)potential) is { isClose: false } slot
            && findGap(horse, slot) is null or > 0f;

        /// <summary>The same for all gifts at once: none of them may be at its limit.</summary>
        public bool checkPotentialReset(string uuid) =>
            findGifted(uuid) is { } horse
            && horse.potenSlot.Exists(slot => slot.itemEvent == eItemEvent.UnLock)
            && horse.potenSlot.TrueForAll(slot => slot.isClose || findGap(horse, slot) is null or > 0f);

        /// <summary>At least one of these trainings can still make the horse better.</summary>
        public bool checkTrainAvailable(string horseUuid, IReadOnlyList<eTraining> trainTypes) =>
            ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse
            && trainTypes.Any(training => RaceHorseStat.Abilities.Contains(training) && horse.countUntrained(training) > 0);
    }

    private static LocalMyHorse? findGifted(string uuid) =>
        ItemHelper.instance.findSelectHorseByUuid(uuid) is { potential: not ePotential.None, potenSlot: [{ stat: not 0 }, ..] } horse ? horse : null;

    /// <summary>What the horse lacks to the most that training and this gift can give; null when the gift is no stat.</summary>
    private static float? findGap(LocalMyHorse horse, LocalSlot slot) => AbilityBonus.findByPotential(slot.buffType) is { } ability
        ? horse.statMaxSave.getStat(ability) + (int)horse.statSave.getStat(ability) + slot.stat - horse.stat.getStat(ability)
        : null;
}
