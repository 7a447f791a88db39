/*
 * Opens the game's windows for any screen that needs them. Nearly every method packs its arguments
 * into a UIGameWindowData, or a class derived from it, names the resource and passes it to
 * openGameWindow. The same few fields steer how a window appears: posLayer for the layer, isQueue
 * for waiting behind others, isInactiveCurrent for the window below, and destroyCallback for its
 * end. A field that isn't set keeps the default of its data class, so leaving one out is not the
 * same as passing false. Some methods first check whether there is anything to open.
 */
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Leagues;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Shop;

namespace Fernhoof.Widgets;

// The windows that several screens open.
public partial class GameUIHelper
{
    /// <summary>
    /// No horse is passed along; the window gets only its resource and the flag.
    /// </summary>
    public void openMatingWindow() => openGameWindow<UIWindow>(new UIMatingWindowData
    {
        resourceId = eResource.UIMatingWindow,
        isInactiveCurrent = false,
    });

    /// <summary>All horses, with one that something has happened to.</summary>
    public void openSelectHorseWindow(UISelectHorseWindow.eAlaram alarm, string horseUuid) => openGameWindow<UIWindow>(new UISelectHorseWindowData
    {
        resourceId = eResource.UISelectHorseWindow,
        alarmType = alarm,
        alaramHorseUuid = horseUuid,
    });

    /// <summary>
    /// Nothing is looked up or worked out here, so the caller must bring levelExp ready to show.
    /// </summary>
    public void openPartTimeJobRewardWindow(UIHorseLevelExp levelExp, ePartTimeJobId partTimeJobId) => openGameWindow<UIWindow>(new UIPartTimeJobRewardData
    {
        resourceId = eResource.UIPartTimeJobRewardWindow,
        levelExp = levelExp,
        partTimeJobId = partTimeJobId,
    });

    /// <summary>Shows a mission first; 0 for none.</summary>
    public void openMissionWindow(int missionId) => openGameWindow<UIWindow>(new UIMissionWindowData
    {
        resourceId = eResource.UIMissionWindow,
        isInactiveCurrent = false,
        missionId = missionId,
    });

    /// <summary>The farm and its income; before the first upgrade, the way to it.</summary>
    public void openFarmStatusWindow(Action? collectCallback)
    {
        // True both when no ground building is found and when its level is 0; from level 1 on, the
        // status window opens.
        bool isFirstUpgrade = ItemHelper.instance.findBuildingByType(eFarmHouse.Ground) is not { level: > 0 };
        // The callback lands in different places. The status window gets it as collectCallback,
        // while the first upgrade window has no such field and gets it as destroyCallback, tied to
        // the window's end and not to collecting.
        UIGameWindowData data = isFirstUpgrade
            ? new UIGameWindowData { resourceId = eResource.UIFarmFirstUpgradeWindow, destroyCallback = collectCallback }
            : new UIFarmStatusWindowData { resourceId = eResource.UIFarmStatusWindow, collectCallback = collectCallback };
        // Set on either kind of data, so both windows lie in the same layer and treat the current
        // window alike.
        data.posLayer = eUIPos.MiddleTop;
        data.isInactiveCurrent = false;
        openGameWindow<UIWindow>(data);
    }

    /// <summary>False when it could not be opened.</summary>
    public bool openLevelUpWindow(LocalBaseItem? gold, LocalBaseItem? gem, int userLevel, LocalBaseItem? farmGround, Action? closed = null) => openGameWindow<UIWindow>(new UILevelUpWindowData
    {
        resourceId = eResource.UILevelUpWindow,
        isInactiveCurrent = false,
        gold = gold,
        gem = gem,
        userLevel = userLevel,
        farmGround = farmGround,
        destroyCallback = closed,
    }) is not null;

    /// <summary>
    /// Goes to the Top layer, unlike the farm windows in MiddleTop. The item's uuid, the box id and
    /// the open type are passed on unchecked, so the caller must make sure that they belong
    /// together.
    /// </summary>
    public void openChestWindow(string itemUuid, int boxId, eBoxOpenType openType) => openGameWindow<UIWindow>(new UIOpenChestWindowData
    {
        resourceId = eResource.UIOpenChestWindow,
        posLayer = eUIPos.Top,
        itemUuid = itemUuid,
        boxId = boxId,
        openType = openType,
    });

    /// <summary>Shows an item that the player got just now.</summary>
    public void openItemWindow(LocalBaseItem item, int count, bool isNew) => openItemWindow(new UICard.Data
    {
        itemUuid = item.uuid,
        itemId = item.id,
        itemCount = count,
        oldItemCount = (int)item.count - count,
        isNew = isNew,
    });

    /// <summary>
    /// The overload that takes an item ends here too. It works out oldItemCount as the item's
    /// present count less the count gained, so the gain must already be booked: 5 gained and 12
    /// held now gives 7 before. Whoever builds the data directly has to fill in that field too.
    /// </summary>
    public void openItemWindow(UICard.Data cardData) => openGameWindow<UIWindow>(new UIOpenItemWindowData
    {
        resourceId = eResource.UIOpenItemWindow,
        cardData = cardData,
    });

    /// <summary>
    /// The horse is named by its uuid, and horseName is the name handed to the window. The callback
    /// takes a string and may be null when the caller has no use for the answer.
    /// </summary>
    public void openHorseNamingWindow(string horseUuid, string horseName, Action<string>? callback) => openGameWindow<UIWindow>(new UIGameNamingWindowData
    {
        resourceId = eResource.UIHorseNamingWindow,
        isInactiveCurrent = false,
        horse_uuid = horseUuid,
        horseName = horseName,
        cbReturn = callback,
    });

    /// <summary>
    /// Sets only the resource, so the layer, the queue and the current window follow the defaults
    /// of UIGameWindowData.
    /// </summary>
    public void openPlayerInfoWindow() => openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UIPlayerInfoWindow,
    });

    /// <summary>
    /// The id of the horseshoe travels as itemId, the name that the window's data uses.
    /// </summary>
    public void openExhaustHorseShoeWindow(bool isChangeEquip, int exhaustHorseShoeId) => openGameWindow<UIWindow>(new UIExhaustHorseShoeWindowData
    {
        resourceId = eResource.UIExhaustHorseShoeWindow,
        isInactiveCurrent = false,
        itemId = exhaustHorseShoeId,
        isChangeEquip = isChangeEquip,
    });

    /// <summary>Whether there is a page about another edition of the game.</summary>
    public static bool isOtherEdition => GameTableHelper.instance.getRow<CorvantaSteamRow>(eTable.CorvantaSteam, 1) is { steamUrl.Length: > 0 };

    /// <summary>Tells of the game's other edition, when there is a page about it.</summary>
    public void openCorvantaSteamWindow()
    {
        // Does nothing when row 1 of the table is missing or its address is null or empty, so
        // callers needn't check first.
        if (isOtherEdition)
        {
            openGameWindow<UIWindow>(new UIGameWindowData
            {
                resourceId = eResource.UICorvantaSteamWindow,
                isInactiveCurrent = false,
                isQueue = true,
            });
        }
    }

    /// <summary>
    /// Two callbacks with separate jobs: cb receives item events with their data, destroyCallback
    /// belongs to the end of the window. Either may be null.
    /// </summary>
    public void openBundleItemWindow(string itemUuid, bool isQueue, Action<eItemEvent, object?>? cb, Action? destroyCallback) => openGameWindow<UIWindow>(new UIItemBundleProfileWindowData
    {
        resourceId = eResource.UIItemBundleProfileWindow,
        isQueue = isQueue,
        bundleUuid = itemUuid,
        cbReturnItemEvent = cb,
        destroyCallback = destroyCallback,
    });

    /// <summary>A window before all bars of the farm.</summary>
    public void openOverFarm(eResource resourceId) =>
        openGameWindow<UIWindow>(new UIGameWindowData { resourceId = resourceId, posLayer = eUIPos.MiddleTop, isInactiveCurrent = false });

    public void openQuestWindow(bool isQueue)
    {
        // A quest window that exists already is kept, and the new request is dropped, whatever
        // isQueue says. Without this check, repeated requests could stack the same window.
        if (isExistWindow(eResource.UIQuestWindow))
            return;

        openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UIQuestWindow,
            isQueue = isQueue,
        });
    }

    /// <summary>
    /// The closed callback is passed as destroyCallback, so it belongs to the window's end, not to
    /// a present being taken.
    /// </summary>
    public void openPresentWindow(bool isQueue, Action? closed = null) => openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UIPresentWindow,
        isInactiveCurrent = false,
        isQueue = isQueue,
        destroyCallback = closed,
    });

    /// <summary>
    /// With isQueue true it waits its turn among other queued windows, which suits windows opened
    /// one after another.
    /// </summary>
    public void openLoginRewardWindow(bool isQueue) => openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UILoginRewardWindow,
        isQueue = isQueue,
    });

    /// <summary>Asks whether the player rides or looks on. A rank of -1 is not known yet.</summary>
    public void openRaceSelectWindow(int raceId, int myRank, int totalRank, Action<eGameWatchType> callback) => openGameWindow<UIWindow>(new UIRaceSelectWindowData
    {
        resourceId = eResource.UIRaceSelectWindow,
        isInactiveCurrent = false,
        raceId = raceId,
        myRank = myRank,
        totalRank = totalRank,
        cbReturnEvent = callback,
    });

    /// <summary>Leads to what ends the horse's present occupation. The profile must show that horse.</summary>
    public void openTimeReduceStartFromOtherPosition(string horseUuid, UIHorseProfile profileWindow)
    {
        // The event is read from the horse as it is now, so the profile is led to its present
        // occupation. If no horse has this uuid, nothing happens.
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse)
            profileWindow.setHorseSkipEvent(horse.itemEvent, horseUuid);
    }

    /// <summary>Pointing at the saving of the game waits for other windows that queue.</summary>
    public void openOptionWindow(bool isHighlightCloud) => openGameWindow<UIWindow>(new UIOptionWindowData
    {
        resourceId = eResource.UIOptionWindow,
        isInactiveCurrent = false,
        isQueue = isHighlightCloud,
        isHighlightCloud = isHighlightCloud,
    });

    /// <summary>Asks whether to get more of an item, and shows where.</summary>
    public void openItemBuyWindow(string uuid, Action<eItemEvent, object?>? cb) =>
        openCommonMsgBox("common_info", StringHelper.get("system_item_exhaust03"), () =>
        {
            // Looked up only once the player says OK, since the item may have gone while the
            // question was open. In that case no window follows and cb is not called; the same
            // holds for Cancel.
            if (ItemHelper.instance.findItem(uuid) is not { } item)
                return;

            openGameWindow<UIWindow>(new UIItemBuyWindowWindowData
            {
                resourceId = eResource.UIItemBuyWindow,
                isInactiveCurrent = false,
                uuid = item.uuid,
                cbReturn = cb,
            });
        });
}
