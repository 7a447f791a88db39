/*
 * Sends purchases, item use, upgrades and mission rewards to the server and, once an answer has
 * succeeded, brings the item list, currency counters, windows, missions and badges into step with
 * it. The buying and upgrade methods hand their answer back even when it failed, so the caller has
 * to check isSuccess. Shop purchases meet in showPurchase and mission rewards in showReward, and
 * both go through addOnce, so that an item already held is not listed twice. Using an item is
 * answered later, through askLater, which drops the answer once the farm is gone.
 */
using System.Numerics;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// What the player buys, uses and is given.
public partial class FarmHorseController
{
    /// <summary>
    /// A null or refused answer goes back as it came, with nothing shown or logged.
    /// </summary>
    public S2C_BuyShopItem requestBuyShopItem(int shopId)
    {
        var answer = server.request<S2C_BuyShopItem>(new C2S_BuyShopItem { shopRowId = shopId });
        if (answer is not { isSuccess: true })
            return answer;

        showPurchase(answer.addItem, shopId, answer.buyCount);
        logFirebaseEvent(shopId);
        return answer;
    }

    /// <summary>
    /// Works like requestBuyShopItem with the free request, but logs no analytics event.
    /// </summary>
    public S2C_BuyFreeItem requestBuyFreeShopItem(int shopId)
    {
        var answer = server.request<S2C_BuyFreeItem>(new C2S_BuyFreeItem { rowId = shopId });
        if (answer is { isSuccess: true })
            showPurchase(answer.item, shopId, answer.buyCount);
        return answer;
    }

    /// <summary>
    /// Only the currency item of the answer is handled here, as a shop counter; nothing is added to
    /// the item list.
    /// </summary>
    public S2C_BuyItem requestBuyItem(int itemId, int count)
    {
        var answer = server.request<S2C_BuyItem>(new C2S_BuyItem { itemId = itemId, count = count });
        if (answer is { isSuccess: true })
            showInShop(answer.currencyItem);
        return answer;
    }

    /// <summary>
    /// The answer decides between two ways. If it names a known horse and addCondition is above
    /// zero, the gain goes on to requestAddHorseCondition; otherwise the callback gets
    /// eItemEvent.Use with the used item. A known horse with addCondition 20 takes the first way,
    /// the same horse with 0 the second.
    /// </summary>
    public void requestUseItem(int itemId, string horseUuid, int count, Action<eItemEvent, object?>? cbReturn) =>
        askLater<S2C_UseItem>(new C2S_UseItem { itemId = itemId, horseUuid = horseUuid, count = count }, answer =>
        {
            var horse = findHorse(answer.horseUuid);
            if (horse is not null && answer.addCondition > 0)
            {
                // cbReturn is handed on here, and the return below keeps it from being called with
                // eItemEvent.Use as well.
                requestAddHorseCondition(horse.uuid, answer.addCondition, cbReturn);
                progress(eMission.Condition);
                tell(eMessageUI.ChangeCondition, horse.uuid, eResource.UIRaceStartWindow);
                toast("system_condition_restore");
                server.requestAddSeasonPassPoint(eSeasonPassPoint.ConditionItem, null);
                return;
            }

            // The gold or gem counter moves only when no horse was found; an item used on a known
            // horse with addCondition 0 goes straight to the callback.
            if (horse is null && answer.useItem is { id: (int)eCurrency.Gold or (int)eCurrency.Gem })
                showInShop(answer.useItem);
            cbReturn?.Invoke(eItemEvent.Use, answer.useItem);
        });

    /// <summary>Other horses for sale.</summary>
    public void requestResetShopHorses(bool isFree)
    {
        if (ask<S2C_ResetShopHorse>(new C2S_ResetShopHorse { isFree = isFree }) is not { } answer)
            return;

        // The old offers leave before the new ones are added, so that the two sets do not mix in
        // the item list.
        foreach (LocalMyHorse horse in answer.beforeHorses)
            ItemHelper.instance.remove(horse.uuid);
        ItemHelper.instance.addRange(answer.newHorses);
        if (answer.cb is { } timer)
        {
            // The listener under this id and type has to go before the timer is set up again, so
            // that an earlier one does not stay beside it.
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

        // With a buyHorse in the answer the horse's steps run and addItems is not read; without
        // one, the bundle's contents are taken from addItems after this block.
        if (answer.buyHorse is { } horse)
        {
            progress(eMission.BuyHorse);
            // While the bundle is still in the item list, the horse is neither added nor its
            // condition timer started here. Missions, cut scene and analytics follow in both
            // cases.
            if (!ItemHelper.instance.isExist(answer.bundleUuid))
            {
                ItemHelper.instance.add(horse);
                if (horse.itemEvent == eItemEvent.Condition)
                    startEvent(horse);
            }

            // The grade goes along as value1, unlike the GetHorse progress after a mission reward,
            // which sends 0.
            progress(eMission.GetHorse, (int)horse.grade);
            setCutScene(horse.uuid, eCutScene.Cut_CreateHorse);
            FirebaseAnalytics.logIdEvent(eAnalystics.Buy_horse_grade_Id, (int)horse.grade);
            return answer;
        }

        // The bundle's Opening timers go before its items are added and the farm window is told to
        // reset.
        clearTimers(answer.bundleUuid, eItemEvent.Opening);
        foreach (LocalBaseItem item in answer.addItems)
            addOnce(item);
        tell(eMessageUI.ResetHorseShop, answer.bundleUuid, eResource.UIFarmMainMiddle);
        return answer;
    }

    /// <summary>Improves a piece of equipment.</summary>
    public S2C_UpgradeEquipItem requestUpgrade(int rowId, Action? successCallback)
    {
        var answer = server.request<S2C_UpgradeEquipItem>(new C2S_UpgradeEquipItem { shopRowId = rowId });
        if (answer is not { isSuccess: true })
            return answer;

        tellAll(eMessageUI.Refresh, answer.rowId);
        // A missing cost item, or a cost in anything but gold or gems, moves no counter here.
        if (answer.costItem is { id: (int)eCurrency.Gold or (int)eCurrency.Gem } cost)
            showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)cost.id), cost);
        progress(eMission.ItemUpgarde);
        GameSoundHelper.post(eSfxId.SF_Item_upgarde);
        refreshBadges(eNotification.ItemUpgrade, eNotification.ItemCollection);
        // Runs last and only on success; a caller that must react to a refusal has to look at the
        // returned answer.
        successCallback?.Invoke();
        return answer;
    }

    /// <summary>Pays a mission; each reward comes out of its icon.</summary>
    public void requestCompleteMainMission(int missionId, IReadOnlyList<SceneObject> iconObjects)
    {
        if (ask<S2C_CompleteMainMission>(new C2S_CompleteMainMission { missionId = missionId }) is not { } answer)
            return;

        // Rewards, counts and icons are matched by position, and the last two lists may be
        // shorter. With three rewards and two icons, index 2 gives a null icon; a missing count
        // becomes 0.
        for (int i = 0; i < answer.rewardItems.Count; i++)
            showReward(answer.rewardItems[i], answer.rewardItemGetCounts.ElementAtOrDefault(i), iconObjects.ElementAtOrDefault(i));

        // The experience comes from the mission table, not from the answer. An unknown mission
        // gives 0, and the request is still sent. Its answer may come in a later frame, so the
        // steps below must not count on the new level.
        requestSetUserLevel(GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, missionId)?.getExp ?? 0);
        if (answer.missionEvent == eMissionEvent.New)
            GameSoundHelper.post(eSfxId.SF_Mission_new);
        else if (answer.missionEvent == eMissionEvent.PossibleComplete)
            toast("system_mission_end");

        tell(eMessageUI.Refresh, null, eResource.UIMissionWindow);
        GameMsgHelper.post(new RefreshMission());
        refreshBadges(eNotification.Mission, eNotification.Quest);
        progress(eMission.BuildUpgarde);
        progress(eMission.BuildExpansion);
        progress(eMission.GetHorse);
        server.requestAddSeasonPassPoint(
            eSeasonPassPoint.CompleteMission, static pass => tell(eMessageUI.AddSeasonPassPoint, pass, eResource.UISeasonPassWindow));
        FirebaseAnalytics.logIdEvent(eAnalystics.Mission_Id_complete, missionId);
        GameHelper.checkShowReview(missionId);
    }

    /// <summary>Keeps a reward, and shows it where it came from.</summary>
    private static void showReward(LocalBaseItem item, int count, SceneObject? icon)
    {
        addOnce(item);
        // Gold and gems go to their main counter together with the icon. A reward of another kind
        // is shown as an object at the icon's position, or at the origin when there is no icon.
        if (item.parentsType == (int)eItem.Currency && item.childType is (int)eCurrency.Gold or (int)eCurrency.Gem)
            showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)item.childType), item, icon);
        else
            UIGetUpItemEventObject.create(icon?.Transform.Position ?? Vector3.Zero, item.id, count);
    }

    /// <summary>
    /// Common end of paid and free shop purchases. The item is added first, so that a window
    /// refreshed by the last step finds it in the list.
    /// </summary>
    private static void showPurchase(LocalBaseItem item, int shopId, int buyCount)
    {
        addOnce(item);
        GameMsgHelper.post(new ShopToastMsg(shopId, buyCount));
        tell(eMessageUI.Refresh, null, eResource.UIRaceSelectWindow, eResource.UIMateChanceInitWindow);
    }

    /// <summary>
    /// Picks the event by the shop row's category, and for growth items and tickets also by the
    /// item row's type. A Ticket row whose item has parentsType LeagueTicket, for instance, logs
    /// Buy_LeagueTicekt_Id with the row's itemId.
    /// </summary>
    private static void logFirebaseEvent(int shopId)
    {
        if (GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, shopId) is not { } row)
            return;

        // May be null; the inner switches then fall to their default arms.
        var item = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.itemId);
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
        // Null stands for a purchase that logs nothing, such as one in a category that the switch
        // does not list.
        if (bought is { } what)
            FirebaseAnalytics.logIdEvent(what, row.itemId);
    }
}
