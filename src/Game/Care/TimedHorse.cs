/*
 * Carries out what follows when a horse's timed event starts, runs on, ends or is skipped. Each
 * step updates what depends on the event, such as missions, badges, the pasture or the next rest,
 * and then tells the windows to redraw, close or reset their buttons. The horse's own itemEvent
 * decides what comes next, whereas the event passed in names the one that is running or was
 * skipped.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Training;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Care;

/// <summary>Horses train, grow, carry foals, go on loan and rest.</summary>
public class TimedHorse : TimedThing
{
    /// <summary>
    /// The casts to LocalMyHorse below rely on this test.
    /// </summary>
    protected override bool isFor(LocalBaseItem item) => item is LocalMyHorse;

    public override void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
        var horse = (LocalMyHorse)item;
        // Any other event takes the place of the rest, so the rest's timer is cleared before the
        // new countdown begins.
        if (horse.itemEvent != eItemEvent.Condition && !CoolTimeHelper.isNullInstance())
            clearTimers(horse.uuid, eItemEvent.Condition);

        if (horse.itemEvent == eItemEvent.Training)
        {
            // Every active type counts by itself: a horse that trains two types sends two
            // requests.
            foreach (var type in horse.training.getActiveTrainingTypes())
                server.requestProgressMission(eMission.Training, (int)type);
        }

        countDown(timer);
        // Who chose this is done with the choice. Rest begins by itself.
        if (horse.itemEvent != eItemEvent.Condition)
            tell(eMessageUI.Close, horse.uuid, eResource.UIFoalProfileWindow, eResource.UITrainingStartWindow, eResource.UIHorseProfileScrollWindow);
        // From a window over this one a horse may be lent, or sent to the vet.
        if (horse.itemEvent == eItemEvent.Training)
            tell(eMessageUI.Close, horse.uuid, eResource.UITrainingSelectWindow);

        tellAll(eMessageUI.HorseStatus, horse.uuid);
    }

    /// <summary>A horse that the player watches recovers second by second.</summary>
    public override void passed(LocalBaseItem item, eItemEvent itemEvent)
    {
        // A period that is missing, zero or negative means no recovery, and nothing is requested.
        // Otherwise the gain is reckoned for one second.
        if (itemEvent == eItemEvent.Condition
            && ConditionRules.findPeriod(ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse), (LocalMyHorse)item) is > 0 and { } period)
        {
            FarmHorseController.getInstance().requestAddHorseCondition(item.uuid, ConditionRules.findGain(1d, period), null);
        }
    }

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer)
    {
        showInShop(answer.gold);
        // What ended is read from the answer, while the checks on item.itemEvent below ask what
        // the horse is doing now.
        if (answer.cbDelete.type == (int)eItemEvent.Rent)
            FarmHorseController.refreshPasture();
        if (ItemHelper.instance.findNpcByUuid(answer.npcUuid) is { } npc)
            tellAll(eMessageUI.HorseStatus, npc.uuid);
        // Rest needs no choice by the player, so it is started from here.
        if (item.itemEvent == eItemEvent.TrainingDone)
            refreshBadges(eNotification.TrainingDone);
        else if (item.itemEvent == eItemEvent.Child)
            refreshBadges(eNotification.GrownUp);
        else if (item.itemEvent == eItemEvent.Condition)
            server.startEvent(item);

        tellAll(eMessageUI.HorseStatus, item.uuid);
        tell(eMessageUI.Close, item.uuid, eResource.UITrainEndProfileWindow);
        tell(eMessageUI.ResetButton, item.uuid, eResource.UITrainingWindow);
    }

    public override void skipped(LocalBaseItem item, eItemEvent itemEvent, S2C_SkipCoolTime answer, Action<eItemEvent, object?>? cbReturn)
    {
        var horse = (LocalMyHorse)item;
        FarmHorseController farm = FarmHorseController.getInstance();
        if (ItemHelper.instance.findNpcByUuid(answer.npcUuid) is { } npc)
            tellAll(eMessageUI.HorseStatus, npc.uuid);
        if (itemEvent == eItemEvent.Rent)
            FarmHorseController.refreshPasture();
        // This asks which event was skipped, and only a skipped TrainingDone requests the change
        // of ability. The switch further down asks where the horse stands after the skip.
        if (itemEvent == eItemEvent.TrainingDone)
        {
            farm.requestChangeAbility(horse.uuid);
            refreshBadges(eNotification.TrainingDone);
        }

        // The notice and the running event belong to the chosen horse, so curing another one must
        // leave them alone.
        if (GameHelper.isInjuryOrDiseaseEvent(itemEvent) && horse.uuid == farm.curHorseUuid)
        {
            GameMsgHelper.post(new SetHorseInjuryOrDiseaseEventMsg(false));
            Receivers.tell<IHorseEventReward>(static events => events.endEvent());
        }

        switch (horse.itemEvent)
        {
            case eItemEvent.Child:
                refreshBadges(eNotification.GrownUp);
                tellAll(eMessageUI.SkipChild, horse.uuid);
                break;
            case eItemEvent.TrainingDone:
                refreshBadges(eNotification.TrainingDone);
                tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIFarmMainMiddle);
                break;
            case eItemEvent.Condition:
                server.startEvent(horse);
                break;
        }

        // The caller learns the horse's present event, not the one that was skipped.
        cbReturn?.Invoke(horse.itemEvent, horse.uuid);
        tellAll(eMessageUI.HorseStatus, horse.uuid);

        // Mare and foal wait for the same thing.
        foreach (string relative in (string[])[horse.foalId, horse.parentId])
        {
            // A horse without a foal or parent among those found has nothing to update here.
            if (ItemHelper.instance.findSelectHorseByUuid(relative) is not { } other)
                continue;

            // The relative loses only its timer for the skipped event; its other timers run on.
            clearTimers(other.uuid, itemEvent);
            tellAll(eMessageUI.HorseStatus, other.uuid);
        }

        tell(eMessageUI.Close, horse.uuid, eResource.UIFoalProfileWindow, eResource.UITrainEndProfileWindow);
        tell(eMessageUI.ResetButton, horse.uuid, eResource.UITrainingWindow);
    }
}
