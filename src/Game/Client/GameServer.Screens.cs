/*
 * Sends requests whose answers change several screens, updates ItemHelper and the countdowns, and
 * spreads the news through Receivers.tell and GameMsgHelper. What takes time goes through
 * requestStartHorseEvent, showStart and countDown, which ends in GameCoolTimeHelper. Opening a box
 * may lead back to that path by way of putBoxAway, and ending a cure leads on to
 * requestReceiveItemEventReward. Ways back to the farm go through
 * requestGetPlayFarmAndLoadFarmScene, which hands arriveAtFarm to the scene loader.
 */
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Training;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Requests after which more than the asking screen has to change.</summary>
public partial class GameServer
{
    /// <summary>Tells missions what the player did, and the player when one is done.</summary>
    public void requestProgressMission(eMission missinType, int value1, int value2, bool isShowToast)
    {
        var s2c = request<S2C_ProgressMission>(new C2S_ProgressMission { missionType = missinType, value1 = value1, value2 = value2 });
        if (s2c is not { isSuccess: true })
            return;

        // isShowToast silences only the toast; the badges and the mission screens are refreshed
        // after every accepted step.
        if (isShowToast && s2c.missionEvent == eMissionEvent.PossibleComplete)
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_mission_end"), true));

        refreshNotifications(eNotification.Mission, eNotification.Quest);
        GameMsgHelper.post(new RefreshMission());
    }

    /// <summary>Starts something that takes time, and lets the screens count it down.</summary>
    public void requestStartHorseEvent(string horseUuid, string npcUuid, eItemEvent eEvent,
        Action<eItemEvent, object?>? cbReturn = null, string slotUuid = "", LocalTraining? localTraining = null)
    {
        // horseUuid need not be a horse's: putBoxAway sends the uuid of a box.
        var start = new C2S_StartCoolTime
        {
            horseUuid = horseUuid,
            npcUuid = npcUuid,
            eEvent = eEvent,
            slotUuid = slotUuid,
            localTraining = localTraining,
        };
        requestCallback<S2C_StartCoolTime>(start, s2c =>
        {
            // The points come before the checks below, so a training earns them even when its
            // horse is not found here.
            if (eEvent == eItemEvent.Training)
                requestAddSeasonPassPoint(eSeasonPassPoint.Training, null);
            // gold.id picks the counter in the shop: Gold gives ShopGold, Gem gives ShopGem, and
            // anything else None.
            if (s2c.gold is not null)
                showCurrency(GameHelper.getShopCurrencyValueId((eCurrency)s2c.gold.id), s2c.gold, isPlaySfx: true);
            // The item is found by the id in the answer, not by horseUuid. When it is missing, no
            // countdown starts and cbReturn isn't called.
            if (ItemHelper.instance.findItemByUuid(s2c.cb.id) is not { } item)
                return;
            // showStart relies on this check: it takes the result of the same search as not null.
            if (item.parentsType == (int)eItem.Horse && ItemHelper.instance.findSelectHorseByUuid(item.uuid) is null)
                return;

            // The countdown and the windows come first, so cbReturn finds them up to date. It gets
            // None, not the event that began, and the id.
            showStart(item, s2c.cb);
            cbReturn?.Invoke(eItemEvent.None, s2c.cb.id);
        });
    }

    /// <summary>Opens a box and hands what was in it to the windows that show boxes.</summary>
    public void requestGetBoxItem(string uuid, eBoxOpenType eCash, Action<eItemEvent, object?>? cbReturn = null) =>
        requestCallback<S2C_GetBoxItem>(new C2S_GetBoxItem { eOpenType = eCash, itemUuid = uuid }, s2c =>
        {
            foreach (var item in s2c.addItems)
            {
                if (!ItemHelper.instance.isExist(item.uuid))
                    ItemHelper.instance.add(item);
            }

            // Sent while the box is still in ItemHelper; putBoxAway may remove it below.
            tell(eMessageUI.GetBoxItems, s2c.boxItems, eResource.UIBoxResultWindow, eResource.UIOpenChestWindow,
                eResource.UIBoxWindow, eResource.UIRaceStartWindow);
            // Without the box the counter and the badges are left alone, but cbReturn still runs.
            if (ItemHelper.instance.findItemByUuid(s2c.boxUuid) is { } box)
            {
                putBoxAway(box);
                if (s2c.gold is not null)
                    showCurrency(eCurrencyValueId.MainGold, s2c.gold, isPlaySfx: false);

                refreshNotifications(eNotification.ItemUpgrade, eNotification.ItemCollection);
            }

            cbReturn?.Invoke(eItemEvent.None, s2c.boxUuid);
        });

    /// <summary>Turns a random card over and shows the item.</summary>
    public void requestPickRandomCardItem(string itemUuid, int addItemCount) =>
        requestPickRandomCardItem(itemUuid, addItemCount, s2c =>
            Receivers.tell<IServerScreen>(screen => screen.openItemWindow(s2c.addItem, s2c.addItemCount, s2c.isNew)));

    public void requestPickRandomCardItem(string randomCardItemUuid, int addItemCount, Action<S2C_PickRandomCardItem>? callback)
    {
        var pick = new C2S_PickRandomCardItem { randomCardItemUuid = randomCardItemUuid, addItemCount = addItemCount };
        requestCallback<S2C_PickRandomCardItem>(pick, s2c =>
        {
            // The new item goes in and the card goes out before the callback, which can thus look
            // up the one and no longer finds the other.
            ItemHelper.instance.add(s2c.addItem);
            ItemHelper.instance.remove(s2c.randomCardItemUuid);
            callback?.Invoke(s2c);
        });
    }

    /// <summary>Makes the current horse well again; that is an event with a reward.</summary>
    public void requestEndCure(eItemEvent horseEvent, bool isUseItem, Action? callback)
    {
        if (request<S2C_EndCure>(new C2S_EndCure { isUseItem = isUseItem }) is not { isSuccess: true } s2c)
            return;

        // It feels better, and says so.
        GameSoundHelper.post(eSfxId.Horse_Idle_02);
        if (s2c.usedItem is not null)
            showCurrency(eCurrencyValueId.None, s2c.usedItem, isPlaySfx: true);

        GameMsgHelper.post(new SetHorseInjuryOrDiseaseEventMsg(false));
        Receivers.tell<IServerScreen>(screen =>
        {
            screen.closePanel("UIHorseEventIcon");
            screen.closePanel("UIHorseCureCoolTime");
        });
        // The callback runs before the reward is asked for, so it can't count on it, and it runs
        // even if the reward is then refused.
        callback?.Invoke();
        requestReceiveItemEventReward(horseEvent, null);
    }

    /// <summary>Pays an event of the farm, and tells the player what for. False when there is nothing to pay.</summary>
    public bool requestReceiveItemEventReward(eItemEvent horseEvent, Action<S2C_ReceiveItemEventReward>? callback)
    {
        // Each handler overwrites rewardId, so the last one told decides; with no handler it stays
        // 0. The request can be built only after the handlers have been asked.
        int rewardId = 0;
        Receivers.tell<IHorseEventReward>(handler => rewardId = handler.eventItemRewardId);
        var receive = new C2S_ReceiveItemEventReward { horseEvent = horseEvent, eventItemRewardId = rewardId };
        if (request<S2C_ReceiveItemEventReward>(receive) is not { isSuccess: true } s2c)
            return false;

        // The item is the player's before the box opens; OK only shows what came of it.
        if (s2c.rewardItem is { } item && !ItemHelper.instance.isExist(item.uuid))
            ItemHelper.instance.add(item);
        showBox(StringHelper.get("event_reward_title"), describe(horseEvent, s2c), () =>
        {
            if (s2c.rewardItem is { parentsType: (int)eItem.Currency } currency)
                showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)currency.id), currency, isPlaySfx: true);
            // One message at most: with an addCondition of 5 and an addExp of 10, only the
            // condition is posted.
            if (s2c.addCondition > 0f)
                GameMsgHelper.post(new SetConditionMsg(s2c.condition, s2c.horseUuid));
            else if (s2c.addExp > 0)
                GameMsgHelper.post(new SetHorseLevelExp(s2c.levelExp));

            callback?.Invoke(s2c);
        });
        // The event ends as soon as the box has been asked for, without waiting for OK. So true
        // can be returned before the callback has run.
        Receivers.tell<IHorseEventReward>(handler => handler.endEvent());
        return true;
    }

    /// <summary>Takes the player back to the farm as it stands now, and there to a league, the shop or a window.</summary>
    public void requestGetPlayFarmAndLoadFarmScene(eResource openWindowId = eResource.None, eScene eSubScene = eScene.Farm,
        eShopCategory eCategory = eShopCategory.Currency, GameCutSceneHelper.cutSceneData? cutScenedata = null)
    {
        // On a refusal no scene is loaded, and the player stays where they are.
        if (request<S2C_GetPlayFarm>(new C2S_GetPlayFarm()) is not { isSuccess: true } s2c)
            return;

        // eCategory doesn't go to the loader; it matters in arriveAtFarm, and there only for the
        // Store.
        GameSceneHelper.getInstance().loadFarmdScene(s2c.farmResourceId, openWindowId, false, eSubScene, cutScenedata,
            () => arriveAtFarm(eSubScene, eCategory, cutScenedata));
    }

    /// <summary>To the farm, where the league's window opens again.</summary>
    /// <param name="raceId">The race that the player comes from; 0 for none.</param>
    public void requestLoadLeague(int raceId, eLeague league) => requestGetPlayFarmAndLoadFarmScene(eResource.None, eScene.League, eShopCategory.Horse,
        new GameCutSceneHelper.cutSceneData { m_curCutScene = eCutScene.None, m_raceId = raceId, m_worldId = (int)league });

    private static void arriveAtFarm(eScene subScene, eShopCategory category, GameCutSceneHelper.cutSceneData? cutScene)
    {
        // A league needs cutScene to say which race and league to open; without it the player
        // arrives as on the plain farm. With it, the return skips the option window and the cut
        // scene. After requestLoadLeague with race 7, GotoLeague gets 7 and the league's number as
        // the world.
        if (subScene == eScene.League && cutScene is not null)
        {
            GameMsgHelper.post(new GotoLeague(cutScene.m_raceId, cutScene.m_worldId));
            return;
        }

        if (subScene == eScene.Store)
            GameMsgHelper.post(new GotoShop(category, eItemShopTab.None));
        else
            Receivers.tell<IFarmController>(farm => farm.checkOptionWindowWithHightlight());

        // Comes after the shop or the option window, and needs both the data and a scene helper
        // that reports a cut scene.
        if (cutScene is not null && GameSceneHelper.getInstance().isCutScene)
            Receivers.tell<IFarmController>(farm => farm.checkCutScene());
    }

    private void putBoxAway(LocalBaseItem box)
    {
        // The server has changed the record already, so this is the box's state after the answer:
        // one that is Opening stays and gets its countdown, any other is removed.
        if (box.itemEvent == eItemEvent.Opening)
        {
            requestStartHorseEvent(box.uuid, "", eItemEvent.Opening);
            return;
        }

        // Removed before the message, so that the farm screen no longer finds the box when it is
        // told.
        ItemHelper.instance.remove(box);
        tell(eMessageUI.HorseStatus, box.uuid, eResource.UIFarmMainMiddle);
    }

    private void showStart(LocalBaseItem item, CoolTimeListener.RegistCallback cb)
    {
        bool isOpening = cb.type == (int)eItemEvent.Opening;
        // What matches no case is passed over, with no countdown and no message. The cases start
        // the countdown before they tell of the new status, so a window can look the timer up when
        // it hears.
        switch ((eItem)item.parentsType)
        {
            case eItem.Horse:
                showHorseStart(ItemHelper.instance.findSelectHorseByUuid(item.uuid)!, cb);
                break;
            case eItem.Building:
                countDown(cb);
                tell(eMessageUI.HorseStatus, cb.id, eResource.UIFarmStatusWindow);
                break;
            case eItem.Box:
                countDown(cb);
                tell(eMessageUI.HorseStatus, cb.id, eResource.UIFarmMainMiddle);
                break;
            // Tested before the ticket makers and without asking for Opening, so the generator is
            // handled whatever the event type.
            case eItem.Free when item.id == (int)eFreeItem.SpinModeGenerator:
                countDown(cb);
                GameMsgHelper.post(new sendMsgToBottom(eMessageUI.HorseStatus, cb.id));
                break;
            // This case and the league's need Opening; another event on such an item starts
            // nothing here.
            case eItem.Free when isOpening && LeagueTicketRules.isMaker(item):
                countDown(cb);
                tell(eMessageUI.HorseStatus, cb.id, eResource.UILeagueWindow, eResource.UIItemBuyWindow);
                break;
            case eItem.League when isOpening:
                countDown(cb);
                tell(eMessageUI.HorseStatus, cb.id, eResource.UILeagueWindow);
                break;
        }
    }

    private void showHorseStart(LocalMyHorse horse, CoolTimeListener.RegistCallback cb)
    {
        // itemEvent already holds what has just begun. Unless that is Condition itself, a
        // Condition countdown from before is dropped together with its stored end; an end left
        // behind would make requestGetHorseCoolTime skip a later one.
        if (horse.itemEvent != eItemEvent.Condition && !CoolTimeHelper.isNullInstance())
        {
            var timers = GameCoolTimeHelper.getInstance();
            timers.deleteItemEventCoolTime(horse.uuid, (int)eItemEvent.Condition);
            timers.delCoolTime(horse.uuid, (int)eItemEvent.Condition);
        }

        if (horse.itemEvent == eItemEvent.Training)
        {
            // One request for each course: two active types mean two reports of progress and up to
            // two toasts.
            foreach (var type in horse.training.getActiveTrainingTypes())
                requestProgressMission(eMission.Training, (int)type, 0, true);
        }

        // A time that is already over is ended inside this call, so the windows below hear of the
        // horse after that.
        countDown(cb);
        tell(eMessageUI.Close, horse.uuid, eResource.UIFoalProfileWindow, eResource.UITrainingSelectWindow);
        tell(eMessageUI.Close, null, eResource.UITrainingStartWindow);
        tell(eMessageUI.Close, horse.uuid, eResource.UIHorseProfileScrollWindow);
        Receivers.tell<IServerScreen>(screen => screen.sendMessageUIAll(eMessageUI.HorseStatus, horse.uuid));
    }

    private static string describe(eItemEvent horseEvent, S2C_ReceiveItemEventReward s2c)
    {
        var row = GameTableHelper.instance.getHorseEventTypeRow(horseEvent)!;
        // Built from the inside out: the status gain comes first, reward_two joins it with the
        // item and its count if there is an item, and the header goes round the result. The event
        // must have a row.
        string gain = StringHelper.get("event_reward_status", StringHelper.get(row.statusRewardType), row.statusRewardValue);
        if (s2c.rewardItem is { } item)
            gain = StringHelper.get("reward_two", gain, StringHelper.get("item_count", StringHelper.get((eItem)item.parentsType, item.id), s2c.addItemCount));
        return StringHelper.get("event_reward_header", gain);
    }

    private static void countDown(CoolTimeListener.RegistCallback cb)
    {
        // Without a timer helper nothing is counted, but the callers still go on to tell their
        // windows. The helper fills in update and end where cb leaves them null, and passes over
        // event types that it doesn't count.
        if (!CoolTimeHelper.isNullInstance())
            GameCoolTimeHelper.getInstance().setHorseEventStart(cb);
    }

    /// <summary>
    /// The null means that no coins fly from an object.
    /// </summary>
    private static void showCurrency(eCurrencyValueId counter, LocalBaseItem item, bool isPlaySfx) =>
        GameMsgHelper.post(new SetCurrencyItemMsg(counter, item, null, isPlaySfx));

    private static void tell(eMessageUI message, object? data, params eResource[] windows) => Receivers.tell<IServerScreen>(screen =>
    {
        // Each screen gets one message per window named, in the order given; the window's id says
        // whom it is for.
        foreach (var window in windows)
            screen.sendMessageUI(window, message, data);
    });

    private static void refreshNotifications(params eNotification[] kinds) => Receivers.tell<IServerScreen>(screen =>
    {
        foreach (var kind in kinds)
            screen.refreshNotification(kind);
    });
}
