/*
 * Sends the requests of breeding to the server and carries out the answers: mating, birth and the
 * end of growing up. Each of these works in the callback given to askLater, where it looks up mare
 * and foal by the uuids in the answer and stops when one is missing. It then clears or starts
 * their timers, and after mating and growing up it tells the rest of the game. The check before
 * mating takes its answer directly instead, since its caller needs a yes or no at once.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Services;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Breeding;

/// <summary>From the mating to the grown foal.</summary>
public static class BreedingSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>Calls back whether a foal is on its way.</summary>
        public void requestMating(string maleUuid, string femaleUuid, string npcUuid, int exp, Action<eItemEvent, object?>? cbReturn, int studHorseId = 0)
        {
            var request = new C2S_Mating { maleUuid = maleUuid, femaleUuid = femaleUuid, npcUuid = npcUuid, exp = exp, studHorseId = studHorseId };
            farm.askLater<S2C_Mating>(request, answer =>
            {
                // The currency comes before the test for failure, so the display is right after a
                // failed mating too.
                showCurrency(eCurrencyValueId.MainGold, answer.currencyItem);
                if (answer.gem is not null)
                    showCurrency(eCurrencyValueId.MainGem, answer.gem);
                // Either sign of failure is enough: the flag, or an answer without a foal.
                if (answer.mateFail || answer.newHorse is not { } foal)
                {
                    cbReturn?.Invoke(eItemEvent.None, false);
                    return;
                }

                ItemHelper.instance.add(foal);
                if (ItemHelper.instance.findSelectHorseByUuid(answer.femaleUuid) is not { } mare)
                    return;

                // Old Condition timers go first, so that the events started below don't run beside
                // them.
                clearTimers(mare.uuid, eItemEvent.Condition);
                clearTimers(foal.uuid, eItemEvent.Condition);
                server.startEvent(mare, answer.npcUuid);
                server.startEvent(foal, answer.npcUuid);
                tellAll(eMessageUI.FoalCreate, foal.uuid);
                server.countDeed(request, answer);
                server.requestProgressMission(eMission.MatingHorse);
                // This mission also gets the grade of the foal, as a number.
                server.requestProgressMission(eMission.GetHorse, (int)foal.grade);
                FirebaseAnalytics.logEvent(eAnalystics.Mate_horse);
                cbReturn?.Invoke(eItemEvent.None, true);
            });
        }

        public void requestMatingBorn(string momUuid, string babyUuid) =>
            farm.askLater<S2C_MatingBorn>(new C2S_MatingBorn { momUuid = momUuid, babyUuid = babyUuid }, answer =>
            {
                if (ItemHelper.instance.findSelectHorseByUuid(answer.mommyUuid) is not { } mare || ItemHelper.instance.findSelectHorseByUuid(answer.babyUuid) is not { } foal)
                    return;

                // Looked up by the foal but used for the mare as well; empty when no one keeps the
                // foal.
                string npcUuid = ItemHelper.instance.findNpcByHorseUuid(foal.uuid)?.uuid ?? "";
                foreach (LocalMyHorse horse in (LocalMyHorse[])[mare, foal])
                {
                    // A horse that already has a cool time for GrowUp is left alone, so a repeated
                    // answer doesn't start it again.
                    if (horse.itemEvent == eItemEvent.GrowUp && GameCoolTimeHelper.getInstance().findCoolTime(horse.uuid, (int)horse.itemEvent) is null)
                        server.startEvent(horse, npcUuid);
                }
            });

        /// <summary>A foal is grown: it moves to the horses, and the player sees it.</summary>
        public void requestGrowUpDone(string babyUuid) =>
            farm.askLater<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = babyUuid }, answer =>
            {
                if (ItemHelper.instance.findSelectHorseByUuid(answer.momUuid) is not { } mare || ItemHelper.instance.findSelectHorseByUuid(answer.foalUuid) is not { } foal)
                    return;

                // Mare and foal both carry a GrowUp timer from the birth, so both are cleared.
                foreach (LocalMyHorse horse in (LocalMyHorse[])[mare, foal])
                {
                    clearTimers(horse.uuid, eItemEvent.GrowUp);
                    // Read after the clearing: a horse whose event is Condition by now gets that
                    // event started, while one in another event is left as it is.
                    if (horse.itemEvent == eItemEvent.Condition)
                        server.startEvent(horse);
                }

                if (ItemHelper.instance.findNpcByUuid(answer.npcUuid) is { } npc)
                    tellAll(eMessageUI.HorseStatus, npc.uuid);
                // The same uuid is announced twice, as a new horse and as a foal that is gone, so
                // that lists of either kind can follow.
                tellAll(eMessageUI.HorseCreate, foal.uuid);
                tellAll(eMessageUI.FoalDelete, foal.uuid);
                farm.setCutScene(foal.uuid, eCutScene.Cut_CreateHorse, isNamed: true);
            });
    }

    extension(GameServer server)
    {
        /// <inheritdoc cref="MatingCost.calc"/>
        public static void calcMatingCost(LocalMyHorse myHorse, LocalMyHorse studHorse, eStudHorse studHorseType, int studHorseId,
            out int gold, out int gem) => MatingCost.calc(myHorse, studHorse, studHorseType, studHorseId, out gold, out gem);

        /// <summary>Whether the current horse is fit enough to be mated; tells the player what it lacks.</summary>
        public bool isEnableMating()
        {
            // Without a successful answer the result is false and no box is shown, as there is no
            // horse to judge.
            if (server.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { isSuccess: true } s2c)
                return false;
            LocalMyHorse horse = s2c.horse;
            // The need depends on kind and grade. No row in the table counts as 0, so such a horse
            // isn't held back.
            int needed = GameTableHelper.instance.getTable<MatingConditionTable>(eTable.MatingCondition).find(horse.kindId, horse.grade)?.condition ?? 0;
            // Reaching the need is enough: where 60 is asked, 60 passes and 59 brings up the box.
            if (horse.stat.condition >= needed)
                return true;
            showBox(StringHelper.get("common_information"), StringHelper.get("mating_needs_condition", needed), null);
            return false;
        }
    }
}
