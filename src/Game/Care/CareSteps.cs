/*
 * Sends the requests for horse care and applies their answers to items, timers and screens.
 * requestUseItem uses an item and, when that raises a horse's condition, passes its callback on to
 * requestAddHorseCondition. requestReceiveItemEventReward claims what a farm event promised: it
 * asks the IHorseEventReward receivers for the reward row, sends it to the server, shows the gain
 * in a box and ends the event.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Care;

/// <summary>Feeds and cures horses, and pays for what befalls them.</summary>
public static class CareSteps
{
    extension(FarmHorseController farm)
    {
        public void requestAddHorseCondition(string horseUuid, float value, Action<eItemEvent, object?>? callback) =>
            farm.askLater<S2C_AddHorseCondition>(
                new C2S_AddHorseCondition { horseUuid = horseUuid, eEvent = eItemEvent.Condition, value = value },
                answer =>
                {
                    // The horse may be gone from the items when the answer arrives; the callback
                    // is then not run.
                    if (ItemHelper.instance.findItem(answer.horseUuid) is not { } horse)
                        return;

                    if (answer.value >= 100f)
                    {
                        clearTimers(horse.uuid, eItemEvent.Condition);
                        tellAll(eMessageUI.HorseStatus, horse.uuid);
                    }

                    // Without a callback the screens hear of the change only at 100 or more. With
                    // one they are told after it has run, so they show what it changed.
                    if (callback is null)
                        return;

                    callback(horse.itemEvent, horse.uuid);
                    tellAll(eMessageUI.HorseStatus, horse.uuid);
                });

        public void requestUseItem(int itemId, string horseUuid, int count, Action<eItemEvent, object?>? cbReturn)
        {
            var request = new C2S_UseItem { itemId = itemId, horseUuid = horseUuid, count = count };
            farm.askLater<S2C_UseItem>(request, answer =>
            {
                var horse = ItemHelper.instance.findSelectHorseByUuid(answer.horseUuid);
                // The second request takes over cbReturn, and the return at the end of this branch
                // keeps it from also being called with Use.
                if (horse is not null && answer.addCondition > 0)
                {
                    farm.requestAddHorseCondition(horse.uuid, answer.addCondition, cbReturn);
                    server.requestProgressMission(eMission.Condition);
                    tell(eMessageUI.ChangeCondition, horse.uuid, eResource.UIRaceStartWindow);
                    toast("system_condition_restore");
                    server.countDeed(request, answer);
                    return;
                }

                // Only gold or gems used without a matching horse are shown in the shop.
                if (horse is null && answer.useItem is { id: (int)eCurrency.Gold or (int)eCurrency.Gem })
                    showInShop(answer.useItem);
                cbReturn?.Invoke(eItemEvent.Use, answer.useItem);
            });
        }
    }

    extension(GameServer server)
    {
        /// <summary>Pays an event of the farm, and tells the player what for. False when there is nothing to pay.</summary>
        public bool requestReceiveItemEventReward(eItemEvent horseEvent, Action<S2C_ReceiveItemEventReward>? callback)
        {
            // Stays 0 if no receiver answers; with several, the last one counts. It must be read
            // before endEvent, which sets the handler's eventItemRewardId back to 0.
            int rewardId = 0;
            Receivers.tell<IHorseEventReward>(handler => rewardId = handler.eventItemRewardId);
            var receive = new C2S_ReceiveItemEventReward { horseEvent = horseEvent, eventItemRewardId = rewardId };
            // A refusal leaves the event running, since endEvent is not reached.
            if (server.request<S2C_ReceiveItemEventReward>(receive) is not { isSuccess: true } s2c)
                return false;

            // An item whose uuid is already held is not added a second time.
            if (s2c.rewardItem is { } item && !ItemHelper.instance.isExist(item.uuid))
                ItemHelper.instance.add(item);
            showBox(StringHelper.get("event_reward_title"), describe(horseEvent, s2c), () =>
            {
                if (s2c.rewardItem is { parentsType: (int)eItem.Currency } currency)
                    showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)currency.id), currency, isPlaySfx: true);
                // Condition goes before experience: an answer with both posts only the condition
                // message.
                if (s2c.addCondition > 0f)
                    GameMsgHelper.post(new SetConditionMsg(s2c.condition, s2c.horseUuid));
                else if (s2c.addExp > 0)
                    GameMsgHelper.post(new SetHorseLevelExp(s2c.levelExp));

                callback?.Invoke(s2c);
            });
            // Stands outside the box's callback, so the event ends even if the player leaves the
            // box open.
            Receivers.tell<IHorseEventReward>(handler => handler.endEvent());
            return true;
        }
    }

    /// <summary>
    /// Names the status gain alone or, with a reward item, joins it with the item's name and count
    /// through reward_two.
    /// </summary>
    private static string describe(eItemEvent horseEvent, S2C_ReceiveItemEventReward s2c)
    {
        string gain = StringHelper.getGain(GameTableHelper.instance.getHorseEventTypeRow(horseEvent)!);
        if (s2c.rewardItem is { } item)
            gain = StringHelper.get("reward_two", gain, StringHelper.get("item_count", StringHelper.get((eItem)item.parentsType, item.id), s2c.addItemCount));
        return StringHelper.get("event_reward_header", gain);
    }
}
