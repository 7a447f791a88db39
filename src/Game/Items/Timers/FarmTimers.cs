/*
 * Asks the server to start, end, skip or shorten a timer and applies the answer to the client. The
 * work happens in the answer's callback, which looks up the item by the id in the answer. After a
 * start, end or skip, the first TimedThing that fits the item reacts. An item that can't be found
 * gets no reaction, so callers can't count on cbReturn.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Items;

/// <summary>Whatever takes time: its start, its end, an early end, and a shorter wait.</summary>
public static class FarmTimers
{
    extension(GameServer server)
    {
        /// <summary>Starts something that takes time, and lets the screens count it down.</summary>
        public void requestStartHorseEvent(string horseUuid, string npcUuid, eItemEvent eEvent,
            Action<eItemEvent, object?>? cbReturn = null, string slotUuid = "", LocalTraining? localTraining = null)
        {
            var start = new C2S_StartCoolTime
            {
                horseUuid = horseUuid,
                npcUuid = npcUuid,
                eEvent = eEvent,
                slotUuid = slotUuid,
                localTraining = localTraining,
            };
            server.requestCallback<S2C_StartCoolTime>(start, s2c =>
            {
                server.countDeed(start, s2c);
                // The gold comes before the lookup, so it shows even when the item is not found.
                if (s2c.gold is not null)
                    showCurrency(GameHelper.getShopCurrencyValueId((eCurrency)s2c.gold.id), s2c.gold, isPlaySfx: true);
                if (ItemHelper.instance.findItemByUuid(s2c.cb.id) is not { } item)
                    return;

                // Does nothing when no topic fits. cbReturn still runs after it, with None as the
                // event whatever was started.
                TimedThing.find(item)?.started(item, s2c.cb);
                cbReturn?.Invoke(eItemEvent.None, s2c.cb.id);
            });
        }

        /// <summary>Starts the timer of what the item is doing now.</summary>
        public void startEvent(LocalBaseItem item, string npcUuid = "") => server.requestStartHorseEvent(item.uuid, npcUuid, item.itemEvent);
    }

    extension(FarmHorseController farm)
    {
        // TimedThing.timeIsUp calls this when the countdown is over; the local timer stays until
        // the server has answered.
        public void requestEndHorseEvent(string uuid, eItemEvent itemEvent) =>
            farm.askLater<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = uuid, eEvent = itemEvent }, answer =>
            {
                string id = answer.cbDelete.id;
                if (ItemHelper.instance.findItem(id) is not { } item)
                    return;

                // Deleted before ended runs: a topic that sets a new timer for the same id and
                // type there would lose it otherwise.
                GameCoolTimeHelper.getInstance().delCoolTime(id, answer.cbDelete.type);
                TimedThing.find(item)?.ended(item, answer);
            });

        /// <summary>Ends a timer at once, for gems or after a break.</summary>
        public void requestSkipHorseEvent(bool isAd, string horseUuid, eItemEvent itemEvent, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_SkipCoolTime>(new C2S_SkipCoolTime { isShowAd = isAd, horseUuid = horseUuid, eEvent = itemEvent }, answer =>
            {
                string id = answer.cbDelete.id;
                // Taken from the answer, not from the argument, so what is cleared is what the
                // server ended.
                var type = (eItemEvent)answer.cbDelete.type;
                showInShop(answer.gold);
                showInShop(answer.gem);
                if (ItemHelper.instance.findItem(id) is not { } item)
                    return;

                clearTimers(id, type);
                TimedThing.find(item)?.skipped(item, type, answer, cbReturn);
                if (answer.missionEvent == eMissionEvent.PossibleComplete)
                    toast("system_mission_end");
                refreshBadges(eNotification.Mission, eNotification.Quest);
                GameMsgHelper.post(new RefreshMission());
            });

        /// <summary>Takes a part of the wait away.</summary>
        public void requestReduceHorseEvent(string horseUuid, eItemEvent itemEvent, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_ReduceCoolTime>(new C2S_ReduceCoolTime { horseUuid = horseUuid, eEvent = itemEvent }, answer =>
            {
                // The answer may carry two timers. The first decides about toast and callback, the
                // second is just reduced. Each is checked on its own, so an unknown item does not
                // hold up the other.
                var first = ItemHelper.instance.findItem(answer.cbReduce1.id);
                if (first is not null)
                {
                    reduce(answer.cbReduce1);
                    if (TimeHelper.isCoolTime(answer.cbReduce1.cooltime))
                        toast("system_reduce_cooltime");
                }

                if (answer.cbReduce2 is { } second && ItemHelper.instance.isExist(second.id))
                    reduce(second);
                // Comes last, so the caller finds both timers reduced. It gets the item's own
                // event, not the one asked for.
                if (first is not null)
                    cbReturn?.Invoke(first.itemEvent, first.uuid);
            });
    }

    private static void reduce(CoolTimeListener.RegistCallback timer) =>
        GameCoolTimeHelper.getInstance().reduceItemEventCoolTime(timer.id, timer.type, timer.cooltime);
}
