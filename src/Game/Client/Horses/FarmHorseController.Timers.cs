/*
 * Handles a wait that runs out, is skipped or is shortened, and passes the result on to timers,
 * item list and windows. The three requests go through askLater and work from the timer records in
 * the answer, not from the uuid that was sent. End and skip branch on the item's kind: horses go
 * on to endOfHorse or skipOfHorse, makers of tickets or races to endOfMaker. Throughout, the
 * timer's type says which wait is over, while the item's itemEvent says what it is doing now, and
 * the two can differ.
 */
using System.Collections;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// Whatever takes time: its end, an early end, and a shorter wait.
public partial class FarmHorseController
{
    private const float LeagueCountDown = 3f;

    public void requestEndHorseEvent(string uuid, eItemEvent itemEvent, Action<eItemEvent, object?>? callback) =>
        askLater<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = uuid, eEvent = itemEvent }, answer =>
        {
            string id = answer.cbDelete.id;
            // For an item that is no longer listed the answer is dropped whole, so its timer is
            // not touched here either.
            if (ItemHelper.instance.findItem(id) is not { } item)
                return;

            GameCoolTimeHelper.getInstance().delCoolTime(id, answer.cbDelete.type);
            // What matches no case only loses its timer: a building other than Ground, for
            // example, gets no message and no badge refresh.
            switch ((eItem)item.parentsType)
            {
                case eItem.Horse:
                    endOfHorse(id, answer);
                    break;
                case eItem.Building when ItemHelper.instance.findBuildingWithId(id) is { childType: (int)eFarmHouse.Ground }:
                    tell(eMessageUI.HorseStatus, id, eResource.UIFarmStatusWindow);
                    refreshBadges(eNotification.FarmIncome);
                    break;
                case eItem.Box:
                    showInShop(answer.gold);
                    tellAll(eMessageUI.HorseStatus, id);
                    GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
                    break;
                case eItem.Free:
                    endOfMaker(item);
                    break;
                case eItem.Bundle:
                    // The offered horse has the bundle's uuid as its parent. It leaves the list
                    // before the window is told to reset, so that the reset no longer finds it.
                    if (ItemHelper.instance.findSelectHorseByParentUuid(id) is { } offered)
                        ItemHelper.instance.remove(offered);
                    tell(eMessageUI.ResetHorseShop, id, eResource.UIFarmMainMiddle);
                    break;
                // The league's time is asked for only while its window is open; otherwise removing
                // the timer is all that happens.
                case eItem.League when windows.isExistWindow(eResource.UILeagueWindow):
                    StartRoutine(delayPlayFabTimeLoad((eLeague)item.childType));
                    break;
            }
        });

    /// <summary>Ends a timer at once, for gems or after a break.</summary>
    public void requestSkipHorseEvent(bool isAd, string horseUuid, eItemEvent itemEvent, Action<eItemEvent, object?>? cbReturn) =>
        askLater<S2C_SkipCoolTime>(new C2S_SkipCoolTime { isShowAd = isAd, horseUuid = horseUuid, eEvent = itemEvent }, answer =>
        {
            string id = answer.cbDelete.id;
            var type = (eItemEvent)answer.cbDelete.type;
            // Gold and gems are shown before the item is looked up, so the counters follow even
            // when the item is gone and the handler stops below.
            showInShop(answer.gold);
            showInShop(answer.gem);
            if (ItemHelper.instance.findItem(id) is not { } item)
                return;

            // The old timers have to go first, because the cases below may start a new one for the
            // same id through startEvent, and clearing afterwards could take that one away.
            clearTimers(id, type);
            switch ((eItem)item.parentsType)
            {
                case eItem.Box:
                    tellAll(eMessageUI.HorseStatus, id);
                    break;
                case eItem.Building:
                    // Ground starts its next timer at once, after its window has been told of the
                    // new status and the gold. Another building does nothing more here.
                    if (ItemHelper.instance.findBuildingWithId(id) is { childType: (int)eFarmHouse.Ground } farm)
                    {
                        tell(eMessageUI.HorseStatus, id, eResource.UIFarmStatusWindow);
                        tell(eMessageUI.CurrencyAdd, answer.gold, eResource.UIFarmStatusWindow);
                        startEvent(farm);
                        refreshBadges(eNotification.FarmIncome);
                    }

                    break;
                case eItem.Free:
                    endOfMaker(item);
                    break;
                // A horse that is not found matches no case, but the mission check and badge
                // refresh after the switch still run.
                case eItem.Horse when findHorse(id) is { } horse:
                    skipOfHorse(horse, type, answer.npcUuid, cbReturn);
                    break;
            }

            if (answer.missionEvent == eMissionEvent.PossibleComplete)
                toast("system_mission_end");
            refreshBadges(eNotification.Mission, eNotification.Quest);
            GameMsgHelper.post(new RefreshMission());
        });

    /// <summary>Takes a part of the wait away.</summary>
    public void requestReduceHorseEvent(string horseUuid, eItemEvent itemEvent, Action<eItemEvent, object?>? cbReturn) =>
        askLater<S2C_ReduceCoolTime>(new C2S_ReduceCoolTime { horseUuid = horseUuid, eEvent = itemEvent }, answer =>
        {
            // Looked up once, since the reduction, the toast and the callback all depend on it. If
            // it is gone, the second timer may still be reduced, but the caller is not called
            // back.
            var first = ItemHelper.instance.findItem(answer.cbReduce1.id);
            if (first is not null)
            {
                reduce(answer.cbReduce1);
                // The toast is left out when the new cooltime no longer counts as a running wait.
                if (TimeHelper.isCoolTime(answer.cbReduce1.cooltime))
                    toast("system_reduce_cooltime");
            }

            // The second timer is optional and does not depend on the first; it is reduced only if
            // its own item is still listed.
            if (answer.cbReduce2 is { } second && ItemHelper.instance.isExist(second.id))
                reduce(second);
            if (first is not null)
                cbReturn?.Invoke(first.itemEvent, first.uuid);
        });

    /// <summary>
    /// The cooltime is taken from the server's answer as it stands; nothing is worked out here.
    /// </summary>
    private static void reduce(CoolTimeListener.RegistCallback timer) =>
        GameCoolTimeHelper.getInstance().reduceItemEventCoolTime(timer.id, timer.type, timer.cooltime);

    /// <summary>
    /// Here cbDelete.type is the wait that ran out and horse.itemEvent the state after it. With
    /// type Rent and itemEvent Condition, the pasture is refreshed and then the condition timer
    /// started.
    /// </summary>
    private static void endOfHorse(string id, S2C_EndCoolTime answer)
    {
        showInShop(answer.gold);
        if (findHorse(id) is not { } horse)
            return;

        if (answer.cbDelete.type == (int)eItemEvent.Rent)
            refreshPasture();
        // An npcUuid that matches no NPC skips this step, so it need not be checked before.
        if (ItemHelper.instance.findNpcByUuid(answer.npcUuid) is { } npc)
            tellAll(eMessageUI.HorseStatus, npc.uuid);
        if (horse.itemEvent == eItemEvent.TrainingDone)
            refreshBadges(eNotification.TrainingDone);
        else if (horse.itemEvent == eItemEvent.Condition)
            startEvent(horse);

        tellAll(eMessageUI.HorseStatus, id);
        tell(eMessageUI.Close, id, eResource.UITrainEndProfileWindow);
        tell(eMessageUI.ResetButton, id, eResource.UITrainingWindow);
    }

    /// <summary>Something that makes tickets or races as time goes by.</summary>
    private static void endOfMaker(LocalBaseItem item)
    {
        // This message does not depend on isMaker, so it has to come before the check that ends
        // the method for other items.
        if (item.id == (int)eFreeItem.SpinModeGenerator)
            GameMsgHelper.post(new sendMsgToBottom(eMessageUI.HorseStatus, item.uuid));
        if (!LeagueTicketRules.isMaker(item))
            return;

        // An item that is at Opening again has its next wait started, and the league window is not
        // told here. In any other state no timer is started. The buy window is told in both cases.
        if (item.itemEvent == eItemEvent.Opening)
            startEvent(item);
        else
            tell(eMessageUI.HorseStatus, item.uuid, eResource.UILeagueWindow);
        tell(eMessageUI.HorseStatus, item.uuid, eResource.UIItemBuyWindow);
    }

    /// <summary>
    /// Expects the horse's own timers to be cleared already, as requestSkipHorseEvent does. The
    /// checks on type deal with the skipped wait, the switch on horse.itemEvent with what follows.
    /// Skipping TrainingDone with the horse now at Condition first calls requestChangeAbility and
    /// later starts the condition timer.
    /// </summary>
    private void skipOfHorse(LocalMyHorse horse, eItemEvent type, string npcUuid, Action<eItemEvent, object?>? cbReturn)
    {
        if (ItemHelper.instance.findNpcByUuid(npcUuid) is { } npc)
            tellAll(eMessageUI.HorseStatus, npc.uuid);
        if (type == eItemEvent.Rent)
            refreshPasture();
        if (type == eItemEvent.TrainingDone)
        {
            requestChangeAbility(horse.uuid);
            refreshBadges(eNotification.TrainingDone);
        }

        // The injury event on the farm is ended only for the chosen horse; skipping the injury of
        // another one leaves it alone.
        if (GameHelper.isInjuryOrDiseaseEvent(type) && horse.uuid == curHorseUuid)
        {
            GameMsgHelper.post(new SetHorseInjuryOrDiseaseEventMsg(false));
            Receivers.tell<IHorseEventReward>(static events => events.endEvent());
        }

        switch (horse.itemEvent)
        {
            case eItemEvent.Child:
                tellAll(eMessageUI.SkipChild, horse.uuid);
                break;
            case eItemEvent.TrainingDone:
                refreshBadges(eNotification.TrainingDone);
                tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIFarmMainMiddle);
                break;
            case eItemEvent.Condition:
                startEvent(horse);
                break;
        }

        // The caller gets the horse's present state, not the skipped type, and gets it before the
        // windows are told.
        cbReturn?.Invoke(horse.itemEvent, horse.uuid);
        tellAll(eMessageUI.HorseStatus, horse.uuid);

        // Mare and foal wait for the same thing.
        foreach (string relative in (string[])[horse.foalId, horse.parentId])
        {
            // A horse without a foal or parent in the list has nothing to clear for that relative.
            if (findHorse(relative) is not { } other)
                continue;

            // The skipped type is used for the relative too. Without this, the foal's timer would
            // run on after its mare's wait was skipped, and the other way round.
            clearTimers(other.uuid, type);
            tellAll(eMessageUI.HorseStatus, other.uuid);
        }

        tell(eMessageUI.Close, horse.uuid, eResource.UIFoalProfileWindow, eResource.UITrainEndProfileWindow);
        tell(eMessageUI.ResetButton, horse.uuid, eResource.UITrainingWindow);
    }

    /// <summary>
    /// Started when a league's timer ends with its window open; lets one frame pass before it asks
    /// for the new time.
    /// </summary>
    private IEnumerator delayPlayFabTimeLoad(eLeague league)
    {
        yield return null;
        requestLeagueTime(league, LeagueCountDown, static (_, uuid) =>
        {
            // An open window shows what comes now, and waits for that itself.
            GameMsgHelper.post(new SetActiveSceneWaitMsg(false, ""));
            // The uuid comes from the callback, so the window learns which league item to update.
            tell(eMessageUI.HorseStatus, uuid, eResource.UILeagueWindow);
        });
    }
}
