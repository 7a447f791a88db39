/*
 * Leads the player from a full building to more room or a higher level. The boxes form a chain:
 * the notice opens the expansion box, that calls setBuildingExpansion, and this sends
 * requestAddBuildingSlot, with onBuilt handed along until the answer has come. Upgrades go through
 * requestUpgradeBuilding, which compares the table rows of the old and new level to decide whether
 * the model must change. The building is looked up by uuid again at each step, and a step that
 * does not find it stops there.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Farm;

/// <summary>Room and levels of the farm's buildings, and the boxes that ask for them.</summary>
public static class HouseSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>The list of horses, for what the caller has in mind with one of them.</summary>
        public void openHorseManage(eProfileMode mode = eProfileMode.Race, string slotUuid = "") =>
            windows.openOnTop<UIWindow>(new UIHorseProfileScrollWindowData
            {
                resourceId = eResource.UIHorseProfileScrollWindow,
                posLayer = eUIPos.MiddleTop,
                isInactiveCurrent = false,
                eProfileMode = mode,
                slotUuid = slotUuid,
            });

        /// <summary>The stable is full: sell, or build. Foals can't be sold: their barn is built on, or they grow up.</summary>
        /// <param name="uuid">Of the building.</param>
        /// <param name="textCode">What the player is told of the stable.</param>
        /// <param name="onBuilt">What he wanted the room for.</param>
        public void openHorseMsgBox(string uuid, string textCode = "system_horse_slotmax", Action? onBuilt = null)
        {
            if (ItemHelper.instance.findBuildingWithId(uuid) is not { } building)
                return;

            bool isFoals = building.childType == (int)eFarmHouse.FoalHouse;
            // The last stalls may be free yet, and wait for foals that grow up.
            if (!isFoals && isBuiltOut(building) && !ItemHelper.instance.checkHorseHouseAvailable())
                textCode = "system_horse_no_more";
            // The right button leads to the expansion box and takes onBuilt along; it is disabled
            // once the slots reach the limit. The left button opens the horse list for a stable,
            // but has no callback for foals.
            openBuildingBox(eResource.UIMsgBoxCommonWithClose, new UIMsgBoxData
            {
                name = nameof(eResource.UIMsgBoxCommon),
                title = StringHelper.get("common_notice"),
                body = StringHelper.get(isFoals ? "system_foal_slotmax" : textCode),
                left = StringHelper.get(isFoals ? "common_cancel" : "common_manage"),
                right = StringHelper.get("common_expansion"),
                okExpandCallback = (house, _) => farm.openHorseHouseExpansionMsgBox(house, onBuilt),
                cancelCallback = isFoals ? null : () => farm.openHorseManage(),
                type = UIMsgBox.eType.OkCancel,
                isOkEnabled = !isBuiltOut(building),
                uuid = uuid,
            });
        }

        // Unlike openHorseMsgBox, this offers no purchase: confirming it only switches the farm
        // interface to the foal tab.
        public void openHorseMsgBoxCenter(string uuid)
        {
            if (ItemHelper.instance.findBuildingWithId(uuid) is not { } building)
                return;

            bool isFoals = building.childType == (int)eFarmHouse.FoalHouse;
            openBuildingBox(eResource.UIMsgBoxCommon, new UIMsgBoxData
            {
                name = nameof(eResource.UIMsgBoxCommon),
                title = StringHelper.get("common_notice"),
                body = StringHelper.get(isFoals ? "system_foal_slotmax" : "system_horse_slotmax"),
                okExpandCallback = farm.gotoFoalHouse,
                type = UIMsgBox.eType.Center,
                uuid = uuid,
            });
        }

        public void openHorseHouseExpansionMsgBox(string uuid, Action? onBuilt = null)
        {
            if (ItemHelper.instance.findBuildingWithId(uuid) is not { } building)
                return;

            // The currency is chosen in this box and comes back through the callback. For a ring
            // the text names the place to be added: with 2 slots it says 3.
            openBuildingBox(eResource.UIMsgBoxExpansion, new UIMsgBoxData
            {
                name = nameof(eResource.UIMsgBox),
                title = StringHelper.get(isRing(building) ? "training_build" : "common_expansion"),
                body = isRing(building) ? StringHelper.get("common_training_room", building.slot + 1) : StringHelper.get("system_slot_expansion"),
                okExpandCallback = (house, currency) => farm.setBuildingExpansion(house, currency, onBuilt),
                type = UIMsgBox.eType.OkCancel,
                uuid = uuid,
            });
        }

        // Both parameters are there to fit okExpandCallback and are not used.
        public void gotoFoalHouse(string uuid, int type) => GameMsgHelper.post(new changeFarmUiHorseHouseTab(eHorseHouseTab.FoalHouse, ""));

        // One place is bought at a time. The lookup is repeated because the box may have stood
        // open for a while, and nothing is sent for a building that is gone.
        public void setBuildingExpansion(string uuid, int type, Action? onBuilt = null)
        {
            if (ItemHelper.instance.findBuildingWithId(uuid) is not null)
                farm.requestAddBuildingSlot(uuid, 1, type, onBuilt);
        }

        public void openUpgradeBuildingWindow(eFarmHouse farmHouseType) =>
            open(eResource.UIUpgradeBuildingWindow, new UIUpgradeBuildingWindowData { farmHouseType = farmHouseType }, isInactiveCurrent: false);

        public UIWindow? openUpgradeWindow(SceneObject? parents, int row) =>
            open(eResource.UIItemUpgrade, new UIItemUpgradeData { parent = parents, rowId = row }, isInactiveCurrent: false);

        /// <summary>The farm itself looks different: it has to be entered anew.</summary>
        public void openCompleteFarmUpgradeMsgBox() => windows.openCenterMsgBoxFromCode(
            "common_information", "system_complete_upgrade_farm", eResource.UIMsgBoxCommon,
            static () => GameSceneHelper.getInstance().loadStartScene(isStartApp: false));

        public void openCompleteUpgradeMsgBox() => windows.openCenterMsgBoxFromCode(
            "common_information", "system_complete_upgrade", eResource.UIMsgBoxCommon, null);

        /// <summary>Adds room to a building, paid with the given currency.</summary>
        public void requestAddBuildingSlot(string uuid, int value, int type, Action? onBuilt = null) =>
            farm.askLater<S2C_AddBuildingSlot>(new C2S_AddBuildingSlot { buildingUuid = uuid, value = value, type = type }, answer =>
            {
                // Either currency may have paid, so both displays get their item from the answer.
                showCurrency(eCurrencyValueId.MainGold, answer.goldItem);
                showCurrency(eCurrencyValueId.MainGem, answer.gemItem);
                tellAll(eMessageUI.Expansion, uuid);
                // The mission counts by kind of building; an item that is not found is reported as
                // kind 0.
                server.requestProgressMission(eMission.BuildExpansion, ItemHelper.instance.findItem(uuid)?.childType ?? 0);
                GameSoundHelper.post(eSfxId.SF_Build_expansion);
                // Messages, mission and sound above do not need the building. The toast, the
                // analytics and onBuilt do, so onBuilt does not run when it is missing.
                if (ItemHelper.instance.findBuildingWithId(answer.buildingUuid) is not { } building)
                    return;

                var table = GameTableHelper.instance.getItemBuildingTable();
                // At the highest level the row one below is used: with a maximum of 5, level 5
                // reads row 4, while level 3 reads row 3. The row gives only the name for the
                // toast, and without it the toast is left out but onBuilt still runs.
                int level = building.level < table.findMaxLevel(building.childType) ? building.level : building.level - 1;
                if (table.findItemRow(building.childType, level) is { } row)
                    GameMsgHelper.post(new ToastMsg(isRing(building) ? StringHelper.get("system_complete_upgrade") : StringHelper.get("system_slot_open", StringHelper.get(row.nameId)), true));
                FirebaseAnalytics.logExpansionBuildingSlot(building.childType, answer.value);
                onBuilt?.Invoke();
            });

        public void requestUpgradeBuilding(string uuid, int value) =>
            farm.askLater<S2C_UpgradeItem>(new C2S_UpgradeItem { buildingUuid = uuid, value = value }, answer =>
            {
                // Whatever is not gold, a missing item included, goes to the gem display.
                bool isGold = answer.currencyItem?.childType == (int)eCurrency.Gold;
                showCurrency(isGold ? eCurrencyValueId.MainGold : eCurrencyValueId.MainGem, answer.currencyItem);

                var table = GameTableHelper.instance.getItemBuildingTable();
                // The level must be at least 1 because the row below it is read too: level 3 is
                // compared with row 2, and level 1 with row 0. If the building or a row is
                // missing, the rest is skipped, including the Upgrade message and the mission.
                if (ItemHelper.instance.findBuildingWithId(answer.buildingUuid) is not { level: >= 1 } building
                    || table.findItemRow(building.childType, building.level) is not { } now
                    || table.findItemRow(building.childType, building.level - 1) is not { } before)
                {
                    return;
                }

                // Many levels can share one model, so the scene is rebuilt only when the resource
                // differs between the two rows.
                if (now.resourceId != before.resourceId)
                    farm.rebuild(building, now.resourceId);
                // Reaching level 1 is what sets the pasture earning, so the first timer starts
                // here; higher levels leave the timer as it is.
                if (building is { childType: (int)eFarmHouse.Ground, level: 1 })
                    startIncome(building);

                tellAll(eMessageUI.Upgrade, uuid);
                server.requestProgressMission(eMission.BuildUpgarde, building.childType);
                toast("system_upgrade_complete");
            });

        private void rebuild(LocalBuilding building, int resourceId)
        {
            // The ground cannot be swapped in place, so its box reloads the scene. For the other
            // two, the routine from createBuilding waits before it clears anything, so the cut
            // scene is set while the old house still stands. Kinds without a case, such as the
            // foal house, keep their model.
            switch ((eFarmHouse)building.childType)
            {
                case eFarmHouse.Ground:
                    farm.openCompleteFarmUpgradeMsgBox();
                    break;
                case eFarmHouse.Trainning:
                    farm.createBuilding(eFarmHouse.Trainning, resourceId);
                    farm.setCutScene(building.uuid, eCutScene.Cut_UpgradeBuildingTrain);
                    break;
                case eFarmHouse.HorseHouse:
                    farm.createBuilding(eFarmHouse.HorseHouse, resourceId);
                    farm.setCutScene(building.uuid, eCutScene.Cut_UpgradeBuilding);
                    break;
            }
        }
    }

    /// <summary>
    /// Fills in what these boxes have in common and overwrites whatever the caller set in those
    /// fields. The path is empty when the table has none for the resource.
    /// </summary>
    public static void openBuildingBox(eResource resource, UIMsgBoxData data)
    {
        data.resPath = GameTableHelper.instance.getResourcePath((int)resource) ?? "";
        data.isInactiveCurrent = false;
        data.isMsgBox = true;
        data.posLayer = windows.raise(eUIPos.MiddleTop);
        windows.openMsgBoxWithData<UIMsgBox>(data);
    }

    /// <summary>
    /// Here farm is the ground building, not the controller. UIFarmIncomeTimer looks for a timer
    /// under this uuid and eItemEvent.Opening, so the event the item carries at this moment
    /// matters.
    /// </summary>
    private static void startIncome(LocalBuilding farm)
    {
        // Without the settings row the time is 0 and the timer is due at once.
        int seconds = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.incomeTime ?? 0;
        // The cool time is the moment of the end in ticks, not a length: an incomeTime of 3600
        // gives a point one hour from now.
        GameCoolTimeHelper.getInstance().setHorseEventStart(new CoolTimeListener.RegistCallback
        {
            id = farm.uuid,
            type = (int)farm.itemEvent,
            cooltime = Clock.Current.Now.AddSeconds(seconds).Ticks,
        });
    }

    /// <summary>Its places are rings, not stalls.</summary>
    private static bool isRing(LocalBuilding building) => building.childType == (int)eFarmHouse.Trainning;

    /// <summary>It has all the places that it can get.</summary>
    private static bool isBuiltOut(LocalBuilding building) =>
        building.slot >= GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findLimit(building.childType);
}
