/*
 * Sends the player's dealings with horses to the server and carries the answers into the game. A
 * method typically asks through askLater, and its callback then updates the item list and the
 * countdowns, tells the open windows and counts missions. The callbacks work with the uuids in the
 * answer and look the horses up again, giving up quietly where one is missing. Order matters in
 * them: items and timers are settled before windows hear of the change, and a cut scene comes last
 * because it loads the farm anew.
 */
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// What the player does with horses: train, feed, sell, choose, breed.
public partial class FarmHorseController
{
    /// <summary>Applies a training that has ended.</summary>
    public void requestChangeAbility(string horseUuid, Action<eItemEvent, object?>? cbReturn = null) =>
        askLater<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = horseUuid }, answer =>
        {
            // The caller and the training windows, for the horse and for its trainer, hear of the
            // result before setCutScene starts to load the farm again.
            LocalMyHorse horse = answer.localHorse;
            cbReturn?.Invoke(horse.itemEvent, horse.uuid);
            tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIHorseProfileScrollWindow, eResource.UITrainingSelectWindow);
            tell(eMessageUI.HorseStatus, answer.npcUuid, eResource.UITrainingSelectWindow);
            setCutScene(horse.uuid, eCutScene.Cut_TrainDone, null, answer.localTraining);
        });

    /// <summary>
    /// Adds to a horse's condition and reports the horse's present event to the callback. If the
    /// horse is no longer in the item list, neither windows nor callback hear of it.
    /// </summary>
    public void requestAddHorseCondition(string horseUuid, float value, Action<eItemEvent, object?>? callback) =>
        askLater<S2C_AddHorseCondition>(
            new C2S_AddHorseCondition { horseUuid = horseUuid, eEvent = eItemEvent.Condition, value = value },
            answer =>
            {
                if (ItemHelper.instance.findItem(answer.horseUuid) is not { } horse)
                    return;

                // At 100 the condition is full and its countdown has nothing left to do. At 99.5,
                // say, the timer goes on and the windows are told just when there is a callback.
                if (answer.value >= 100f)
                {
                    clearTimers(horse.uuid, eItemEvent.Condition);
                    tellAll(eMessageUI.HorseStatus, horse.uuid);
                }

                if (callback is null)
                    return;

                // The windows are told after the callback, so they read the state that it leaves
                // behind.
                callback(horse.itemEvent, horse.uuid);
                tellAll(eMessageUI.HorseStatus, horse.uuid);
            });

    /// <summary>The last horse is not for sale.</summary>
    public void requestSellHorse(string horseUuid, Action? cbReturn)
    {
        // Checked before the request, so a player with one horse gets the notice and nothing is
        // sent.
        if (ItemHelper.instance.getHorseCount() <= 1)
        {
            windows.openCenterMsgBoxFromCode("common_notice", "sell_only_horse");
            return;
        }

        askLater<S2C_SellHorse>(new C2S_SellHorse { horseUuid = horseUuid }, answer =>
        {
            // Timers go first, so no countdown is left for a horse that is removed two steps
            // later. Windows hear of the uuid after the removal and must cope with a horse that is
            // gone.
            clearTimers(answer.horseUuid, answer.horseEvent);
            showInShop(answer.currencyItem);
            ItemHelper.instance.remove(answer.horseUuid);
            tellAll(eMessageUI.HorseStatus, answer.horseUuid);
            progress(eMission.SellHorse);
            cbReturn?.Invoke();
        });
    }

    /// <summary>
    /// Tells the race start window which horse was chosen, going by the uuid in the answer; if
    /// findHorse does not know it, the window hears nothing.
    /// </summary>
    public void requestSelectHorse(string horseUuid, Action<eItemEvent, object?>? cbReturn = null) =>
        askLater<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = horseUuid }, answer =>
        {
            if (findHorse(answer.horseUuid) is { } horse)
                tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIRaceStartWindow);
        });

    /// <summary>Calls back whether a foal is on its way.</summary>
    public void requestMating(string maleUuid, string femaleUuid, string npcUuid, int exp, Action<eItemEvent, object?>? cbReturn, int studHorseId = 0) =>
        askLater<S2C_Mating>(new C2S_Mating { maleUuid = maleUuid, femaleUuid = femaleUuid, npcUuid = npcUuid, exp = exp, studHorseId = studHorseId }, answer =>
        {
            // The new gold, and gems if the answer has any, are shown before success is checked,
            // so a failed mating updates the display too.
            showCurrency(eCurrencyValueId.MainGold, answer.currencyItem);
            if (answer.gem is not null)
                showCurrency(eCurrencyValueId.MainGem, answer.gem);
            // A failed mating and an answer without a foal are treated alike: the callback gets
            // false, and no timers or missions are touched.
            if (answer.mateFail || answer.newHorse is not { } foal)
            {
                cbReturn?.Invoke(eItemEvent.None, false);
                return;
            }

            // The foal joins the items before the mare is looked up. Should she be missing, it
            // stays there, but the steps below and the callback are left out.
            ItemHelper.instance.add(foal);
            if (findHorse(answer.femaleUuid) is not { } mare)
                return;

            // Mare and foal both drop the condition countdown before startEvent begins the one for
            // their present event.
            clearTimers(mare.uuid, eItemEvent.Condition);
            clearTimers(foal.uuid, eItemEvent.Condition);
            startEvent(mare, answer.npcUuid);
            startEvent(foal, answer.npcUuid);
            tellAll(eMessageUI.FoalCreate, foal.uuid);
            requestSetUserLevel(answer.exp);
            progress(eMission.MatingHorse);
            progress(eMission.GetHorse, (int)foal.grade);
            FirebaseAnalytics.logEvent(eAnalystics.Mate_horse);
            server.requestAddSeasonPassPoint(eSeasonPassPoint.MateHorse, null);
            cbReturn?.Invoke(eItemEvent.None, true);
        });

    /// <summary>
    /// Sees to it that mare and foal both have a countdown running; both must be known, or nothing
    /// happens.
    /// </summary>
    public void requestMatingBorn(string momUuid, string babyUuid, Action<eItemEvent, object?>? cbReturn = null) =>
        askLater<S2C_MatingBorn>(new C2S_MatingBorn { momUuid = momUuid, babyUuid = babyUuid }, answer =>
        {
            if (findHorse(answer.mommyUuid) is not { } mare || findHorse(answer.babyUuid) is not { } foal)
                return;

            // An empty uuid is passed on when no keeper is found for the foal.
            string npcUuid = ItemHelper.instance.findNpcByHorseUuid(foal.uuid)?.uuid ?? "";
            foreach (LocalMyHorse horse in (LocalMyHorse[])[mare, foal])
            {
                // Starts an event just where no countdown for it exists. If the mare's still runs
                // and the foal's does not, the foal alone gets one, so asking again does not
                // restart a running timer.
                if (GameCoolTimeHelper.getInstance().findCoolTime(horse.uuid, (int)horse.itemEvent) is null)
                    startEvent(horse, npcUuid);
            }
        });

    /// <summary>A foal is grown: it moves to the horses, and the player sees it.</summary>
    public void requestGrowUpDone(string babyUuid, Action<eItemEvent, object?>? cbReturn = null) =>
        askLater<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = babyUuid }, answer =>
        {
            if (findHorse(answer.momUuid) is not { } mare || findHorse(answer.foalUuid) is not { } foal)
                return;

            // Both lose the growing countdown, but a new event starts just for one whose present
            // event is the condition.
            foreach (LocalMyHorse horse in (LocalMyHorse[])[mare, foal])
            {
                clearTimers(horse.uuid, eItemEvent.GrowUp);
                if (horse.itemEvent == eItemEvent.Condition)
                    startEvent(horse);
            }

            // The keeper is optional: without one the foal still moves.
            if (ItemHelper.instance.findNpcByUuid(answer.npcUuid) is { } npc)
                tellAll(eMessageUI.HorseStatus, npc.uuid);
            // The same uuid is announced as a new horse and as a deleted foal, which moves it from
            // one list to the other.
            tellAll(eMessageUI.HorseCreate, foal.uuid);
            tellAll(eMessageUI.FoalDelete, foal.uuid);
            setCutScene(foal.uuid, eCutScene.Cut_CreateHorse, isNamed: true);
        });

    /// <summary>The list of horses, for what the caller has in mind with one of them.</summary>
    public void openHorseManage(eProfileMode mode = eProfileMode.Race, string slotUuid = "") =>
        open(eResource.UIHorseProfileScrollWindow, new UIHorseProfileScrollWindowData { eProfileMode = mode, slotUuid = slotUuid }, isInactiveCurrent: false);
}
