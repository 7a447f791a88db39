/*
 * Sends the requests that open a box or turn a random card over, and brings the local items in
 * line with each answer. What was won is added before a window hears of it, so windows can look it
 * up by uuid. The opened box itself is put away only after the windows were told.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Farm;

/// <summary>Opens chests and turns random cards over.</summary>
public static class ChestSteps
{
    extension(GameServer server)
    {
        /// <summary>Opens a box and hands what was in it to the windows that show boxes.</summary>
        public void requestGetBoxItem(string uuid, eBoxOpenType eCash, Action<eItemEvent, object?>? cbReturn = null) =>
            server.requestCallback<S2C_GetBoxItem>(new C2S_GetBoxItem { eOpenType = eCash, itemUuid = uuid }, s2c =>
            {
                foreach (var item in s2c.addItems)
                {
                    // An item that is already known by its uuid keeps its local entry and is not
                    // added twice.
                    if (!ItemHelper.instance.isExist(item.uuid))
                        ItemHelper.instance.add(item);
                }

                tell(eMessageUI.GetBoxItems, s2c.boxItems, eResource.UIBoxResultWindow, eResource.UIOpenChestWindow,
                    eResource.UIBoxWindow, eResource.UIRaceStartWindow);
                // When the box is no longer held, gold and badges are left alone, but cbReturn
                // below still runs.
                if (ItemHelper.instance.findItemByUuid(s2c.boxUuid) is { } box)
                {
                    server.putBoxAway(box);
                    if (s2c.gold is not null)
                        showCurrency(eCurrencyValueId.MainGold, s2c.gold, isPlaySfx: false);

                    refreshBadges(eNotification.ItemUpgrade, eNotification.ItemCollection);
                }

                cbReturn?.Invoke(eItemEvent.None, s2c.boxUuid);
            });

        /// <summary>Turns a random card over and shows the item.</summary>
        public void requestPickRandomCardItem(string itemUuid, int addItemCount) =>
            server.requestPickRandomCardItem(itemUuid, addItemCount, s2c =>
                GameUIHelper.orNull?.openItemWindow(s2c.addItem, s2c.addItemCount, s2c.isNew));

        // The won item comes in and the card goes out before the badges look, so they count both
        // changes. The callback runs last, which lets the overload above open its window on an
        // item that is already held.
        public void requestPickRandomCardItem(string randomCardItemUuid, int addItemCount, Action<S2C_PickRandomCardItem>? callback)
        {
            var pick = new C2S_PickRandomCardItem { randomCardItemUuid = randomCardItemUuid, addItemCount = addItemCount };
            server.requestCallback<S2C_PickRandomCardItem>(pick, s2c =>
            {
                ItemHelper.instance.add(s2c.addItem);
                ItemHelper.instance.remove(s2c.randomCardItemUuid);
                refreshBadges(eNotification.ItemUpgrade, eNotification.ItemCollection);
                callback?.Invoke(s2c);
            });
        }

        private void putBoxAway(LocalBaseItem box)
        {
            // A box that is still Opening is never removed here, whatever its count: its event is
            // requested again and the method ends. Any other box goes once its count is 0 or less;
            // with a count of 1 it stays.
            if (box.itemEvent == eItemEvent.Opening)
            {
                server.requestStartHorseEvent(box.uuid, "", eItemEvent.Opening);
                return;
            }

            if (box.count > 0)
                return;

            ItemHelper.instance.remove(box);
            tell(eMessageUI.HorseStatus, box.uuid, eResource.UIFarmMainMiddle);
        }
    }
}
