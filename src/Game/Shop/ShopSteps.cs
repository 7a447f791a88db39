/*
 * Sends the player's purchases to the server and carries the answers into the local items, timers,
 * messages and statistics. The farm methods that return an answer hand it back even when it is
 * null or failed, so callers must check isSuccess before they use it. On success the goods are
 * added first and the windows are told afterwards, so that whatever redraws finds them there. The
 * methods on the server ask about the horse shop: which level it was set up for, and whether it
 * has a horse fine enough.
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

namespace Fernhoof.Shop;

/// <summary>What the player buys.</summary>
public static class ShopSteps
{
    extension(FarmHorseController farm)
    {
        // Only a success adds the item, posts the toast and is logged. The cost is left to the
        // caller: the chest and currency cards post answer.costItem themselves.
        public S2C_BuyShopItem requestBuyShopItem(int shopId)
        {
            var answer = server.request<S2C_BuyShopItem>(new C2S_BuyShopItem { shopRowId = shopId });
            if (answer is not { isSuccess: true })
                return answer;

            showPurchase(answer.addItem, shopId, answer.buyCount);
            logFirebaseEvent(shopId);
            return answer;
        }

        // Goes the same way as a paid purchase, but nothing is logged.
        public S2C_BuyFreeItem requestBuyFreeShopItem(int shopId)
        {
            var answer = server.request<S2C_BuyFreeItem>(new C2S_BuyFreeItem { rowId = shopId });
            if (answer is { isSuccess: true })
                showPurchase(answer.item, shopId, answer.buyCount);
            return answer;
        }

        // Applies only answer.currencyItem; a caller that needs more must take it from the answer.
        public S2C_BuyItem requestBuyItem(int itemId, int count)
        {
            var answer = server.request<S2C_BuyItem>(new C2S_BuyItem { itemId = itemId, count = count });
            if (answer is { isSuccess: true })
                showInShop(answer.currencyItem);
            return answer;
        }

        /// <summary>Other horses for sale.</summary>
        public void requestResetShopHorses(bool isFree)
        {
            if (ask<S2C_ResetShopHorse>(new C2S_ResetShopHorse { isFree = isFree }) is not { } answer)
                return;

            // The old horses go before the new ones come, so that both are not for sale side by
            // side when the window is told.
            foreach (LocalMyHorse horse in answer.beforeHorses)
                ItemHelper.instance.remove(horse.uuid);
            ItemHelper.instance.addRange(answer.newHorses);
            if (answer.cb is { } timer)
            {
                // The listener under this id and type is dropped before the timer is started, so
                // that the two do not run together.
                GameCoolTimeHelper.getInstance().delListener(timer.id, timer.type);
                GameCoolTimeHelper.getInstance().setHorseEventStart(timer);
            }

            tell(eMessageUI.ResetHorseShop, null, eResource.UIShopWindow);
            showCurrency(eCurrencyValueId.MainGem, answer.currencyItem);
        }

        /// <summary>A horse, or a bundle without one.</summary>
        public S2C_BuyHorse requestBuyShopHorse(int rowId, string horseUuid, string bundleUuid)
        {
            var answer = server.request<S2C_BuyHorse>(new C2S_BuyHorse { rowId = rowId, horseUuid = horseUuid, bundleUuid = bundleUuid });
            if (answer is not { isSuccess: true })
                return answer;

            // An answer with a horse is finished inside this branch; the bundle part below is
            // reached only without one.
            if (answer.buyHorse is { } horse)
            {
                server.requestProgressMission(eMission.BuyHorse);
                // While the player holds the bundle that the answer names, the horse is not added
                // here. The missions, the cut scene and the log entry follow either way.
                if (!ItemHelper.instance.isExist(answer.bundleUuid))
                {
                    ItemHelper.instance.add(horse);
                    if (horse.itemEvent == eItemEvent.Condition)
                        server.startEvent(horse);
                }

                server.requestProgressMission(eMission.GetHorse, (int)horse.grade);
                farm.setCutScene(horse.uuid, eCutScene.Cut_CreateHorse);
                FirebaseAnalytics.logIdEvent(eAnalystics.Buy_horse_grade_Id, (int)horse.grade);
                return answer;
            }

            clearTimers(answer.bundleUuid, eItemEvent.Opening);
            // The contents are in place before the message goes out with the bundle's uuid.
            foreach (LocalBaseItem item in answer.addItems)
                addOnce(item);
            tell(eMessageUI.ResetHorseShop, answer.bundleUuid, eResource.UIFarmMainMiddle);
            return answer;
        }

        public S2C_AddBundle requestBundle(int bundleId)
        {
            var answer = server.request<S2C_AddBundle>(new C2S_AddBundle { bundleId = bundleId });
            if (answer is not { isSuccess: true })
                return answer;

            // A success may bring a bundle, a horse, both or neither. The timer is started only
            // along with a bundle.
            if (answer.bundleItem is { } bundle)
            {
                addOnce(bundle);
                if (answer.cb is { } timer)
                    GameCoolTimeHelper.getInstance().setHorseEventStart(timer);
            }

            if (answer.bundleHorse is { } horse)
                addOnce(horse);
            return answer;
        }
    }

    extension(GameServer server)
    {
        /// <summary>The player can buy a horse of this grade now, or a finer one.</summary>
        public bool isHorseForSale(int grade)
        {
            // Two levels are at work: the one the server gives for the shop chooses the row, and
            // the player's present one decides which places in that row are locked.
            int level = FarmHorseController.getInstance().getUserLevel();
            int offered = server.request<S2C_GetHorseShopResetUserLevel>(new C2S_GetHorseShopResetUserLevel()).userLevel;
            ShopHorseRow? row = GameTableHelper.instance.getTable<ShopHorseTable>(eTable.ShopHorse).getShopHorseRowData(offered);
            // The place is counted in the whole list, because one filter holds all three
            // conditions; taking out sold horses earlier would shift the places that isLocked
            // checks. Asked for grade 2, a horse of grade 3 in an open place counts, one of grade
            // 1 does not. Without a row the answer is false.
            return row is not null && ItemHelper.instance.getNormalShopHorseByEvent(eItemEvent.Shop)
                .Where((horse, place) => (int)horse.grade >= grade && horse.subEvent != eItemEvent.ShopSoldOut && !row.isLocked(place, level)).Any();
        }

        public void requestGetHorseShopResetUserLevel(Action<int> callback) =>
            server.requestCallback<S2C_GetHorseShopResetUserLevel>(new C2S_GetHorseShopResetUserLevel(), s2c => callback(s2c.userLevel));
    }

    /// <summary>
    /// Shared by paid and free purchases. The buyCount goes only into the toast; the item is added
    /// as the server sent it.
    /// </summary>
    private static void showPurchase(LocalBaseItem item, int shopId, int buyCount)
    {
        addOnce(item);
        GameMsgHelper.post(new ShopToastMsg(shopId, buyCount));
        tell(eMessageUI.Refresh, null, eResource.UIRaceSelectWindow, eResource.UIMateChanceInitWindow);
    }

    private static void logFirebaseEvent(int shopId)
    {
        if (GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, shopId) is not { } row)
            return;

        var item = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.itemId);
        // Growth and ticket goods need the item row to choose further: a growth item with
        // childType 2 gives Buy_Item_track_Id. Null means that nothing is logged, whereas None is
        // a value and still reaches logIdEvent.
        eAnalystics? bought = row.category switch
        {
            eShopCategory.Box => eAnalystics.Buy_Chest_Id,
            eShopCategory.Feed => eAnalystics.Buy_Feed_Id,
            eShopCategory.HorseShoe => eAnalystics.Buy_Shoe_Id,
            eShopCategory.Growth => item?.childType switch
            {
                1 => eAnalystics.Buy_Item_grade_Id,
                2 => eAnalystics.Buy_Item_track_Id,
                3 => eAnalystics.Buy_Item_quality_Id,
                _ => eAnalystics.None,
            },
            eShopCategory.Ticket => (eItem?)item?.parentsType switch
            {
                eItem.LeagueTicket => eAnalystics.Buy_LeagueTicekt_Id,
                eItem.RaceViewTicket => eAnalystics.Buy_Race_Watching_Ticket_Id,
                eItem.InitMateChanceTicket => eAnalystics.Buy_Breed_Reset_Ticket_Id,
                _ => null,
            },
            _ => null,
        };
        if (bought is { } what)
            FirebaseAnalytics.logIdEvent(what, row.itemId);
    }
}
