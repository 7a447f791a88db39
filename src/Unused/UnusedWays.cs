/*
 * Adds operations to the server, the farm controller, the window helper and the farm's screens as
 * C# extension members, so that they are called like methods of those classes. Questions to the
 * server go out in two ways: request hands its answer back to the same method, which checks it,
 * while requestCallback takes a function for the answer, or null. Results then reach the screens
 * as messages posted through GameMsgHelper, as calls through Receivers, or as windows. An upgrade
 * runs in two steps: openItemUpgradeMsgBox gives the box setItemUpgrade as its callback, and that
 * sends the request.
 */
using System.Collections;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Unused;

/// <summary>Operations of the game's own classes that nobody calls, as each leads to something unused.</summary>
public static class UnusedWays
{
    // Row of the string table with the title of the upgrade box.
    private const int UpgradeTitle = 150;

    extension(GameServer server)
    {
        /// <summary>Makes the current horse well again; that is an event with a reward.</summary>
        public void requestEndCure(eItemEvent horseEvent, bool isUseItem, Action? callback)
        {
            // No answer and an unsuccessful one both end here, so neither the callback nor the
            // request for the reward follows a failed cure.
            if (server.request<S2C_EndCure>(new C2S_EndCure { isUseItem = isUseItem }) is not { isSuccess: true } s2c)
                return;

            // It feels better, and says so.
            GameSoundHelper.post(eSfxId.Horse_Idle_02);
            // An item is shown only when the answer names one; a cure without usedItem skips this.
            if (s2c.usedItem is not null)
                showCurrency(eCurrencyValueId.None, s2c.usedItem, isPlaySfx: true);

            // Posted only after the server has agreed, so the screens do not show a well horse
            // that the server still holds to be ill.
            GameMsgHelper.post(new SetHorseInjuryOrDiseaseEventMsg(false));
            Receivers.tell<IServerScreen>(screen =>
            {
                screen.closePanel("UIHorseEventIcon");
                screen.closePanel("UIHorseCureCoolTime");
            });
            callback?.Invoke();
            // Comes last and does not depend on the callback being given. If the callback throws,
            // the reward is not asked for.
            server.requestReceiveItemEventReward(horseEvent, null);
        }

        // No callback is passed on, so the caller learns nothing here of whether the value was
        // taken.
        public void requestSetGameSettingValue(GameSettingDB.eGameSetting valueType, string value) =>
            server.requestCallback<S2C_SetGameSettingValue>(new C2S_SetGameSettingValue { valueType = valueType, value = value }, null);

        public void requestResetGameSettingValue(GameSettingDB.eGameSetting valueType) =>
            server.requestCallback<S2C_ResetGameSettingValue>(new C2S_ResetGameSettingValue { valueType = valueType }, null);
    }

    extension(FarmHorseController farm)
    {
        // The caller's callback gets eItemEvent.Lock, not the itemEvent that was sent, and as its
        // object the horseUuid from the answer, not the uuid passed in.
        public void requestSetPotentialEnable(string uuid, string slotUuid, eItemEvent itemEvent, Action<eItemEvent, object?>? cbReturn) =>
            GameServer.getInstance().requestCallback<S2C_EnablePotential>(new C2S_SetEnablePotential { horseUuid = uuid, slotUuid = slotUuid, eEvent = itemEvent },
                answer => cbReturn?.Invoke(eItemEvent.Lock, answer.horseUuid));

        public void openItemUpgradeMsgBox(string uuid)
        {
            // A uuid without a building opens no box at all.
            if (ItemHelper.instance.findBuildingWithId(uuid) is not { } building)
                return;

            // The text depends on the building's childType: three kinds have their own, and any
            // other gets the text for a stall. The uuid travels with the box, because
            // okExpandCallback needs it to find the building again.
            HouseSteps.openBuildingBox(eResource.UIGameMsgBoxUpgrade, new UIMsgBoxData
            {
                name = nameof(eResource.UIGameMsgBoxUpgrade),
                title = StringHelper.get(UpgradeTitle),
                body = StringHelper.get((eFarmHouse)building.childType switch
                {
                    eFarmHouse.Trainning => "system_upgrade_training",
                    eFarmHouse.FoalHouse => "system_upgrade_foal",
                    eFarmHouse.Ground => "system_upgrade_farm",
                    _ => "system_upgrdae_stall",
                }),
                okExpandCallback = farm.setItemUpgrade,
                type = UIMsgBox.eType.OkCancel,
                uuid = uuid,
            });
        }

        // Takes a type only to fit okExpandCallback; the value is not read.
        public void setItemUpgrade(string uuid, int type)
        {
            // The building is looked up again, since the box may have stood open for a while and
            // the building may be gone by then.
            if (ItemHelper.instance.findBuildingWithId(uuid) is not null)
                farm.requestUpgradeBuilding(uuid, 1);
        }

        /// <summary>Takes the horse out of a bundle.</summary>
        public void requestAddHorse(string bundleUuid)
        {
            // The scene plays only if the answer succeeded and ItemHelper knows the bundle that
            // the answer names. It shows the new horse, whose uuid comes from the answer too.
            if (GameServer.getInstance().request<S2C_AddShopHorse>(new C2S_AddShopHorse { bundleUuid = bundleUuid }) is { isSuccess: true } answer
                && ItemHelper.instance.isExist(answer.bundleUuid))
                farm.setCutScene(answer.newHorseUuid, eCutScene.Cut_CreateHorse);
        }
    }

    extension(GameUIHelper windows)
    {
        // The player's horse is read from the answer itself, the stud and the cool time from its
        // mating, which therefore has to be set.
        public void openMatingResultWindow(S2C_MatingStatus s2c) => windows.openGameWindow<UIWindow>(new UIMatingResultWindowData
        {
            resourceId = eResource.UIMatingResultWindow,
            myHorseUuid = s2c.myHorseUuid,
            myHorseKindId = s2c.myHorseKindId,
            myHorseGrade = s2c.myHorseGrade,
            studHorseKindId = s2c.mating.studHorseKindId,
            studHorseGrade = s2c.mating.studHorseGrade,
            coolTime = s2c.mating.coolTime,
        });
    }

    extension(UIFarmMainLeft left)
    {
        /// <summary>Chooses a tab of the lower bar.</summary>
        public void onButtonSelect(int menu) => GameMsgHelper.post(new FarmMenuBottomTabChange((eMainMenu)menu));
    }

    extension(UIFarmMainRight right)
    {
        public void onSelectFarm() => GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UISelectFarmWindow);
    }

    extension(UIFarmScene farm)
    {
        /// <summary>Back to the farm's own tab, once whatever asks for it is done.</summary>
        public IEnumerator coGotoFarmTab()
        {
            // Calling the method posts nothing yet: the enumerator stops here the first time it is
            // advanced, and the message goes out the next time.
            yield return null;
            GameMsgHelper.post(new FarmMenuBottomTabChange(eMainMenu.Farm));
        }
    }

    extension(UIHorseQuality)
    {
        public static UIHorseQuality? create(SceneObject? parent, eHorseQuality quality)
        {
            // The parent is checked before anything is spawned; otherwise a dead parent would
            // leave a badge that belongs to nobody.
            if (!parent.IsAlive() || GameResourceHelper.spawn<UIHorseQuality>(eResource.UIHorseQuality) is not { } badge)
                return null;

            UIHelper.setParent(parent, badge, SetParentOption.notFullAndReset());
            badge.setQuality(quality);
            return badge;
        }

        // Finds the quality by the horse's uuid and leaves the rest to the other overload. An
        // unknown horse gives null, as a dead parent does.
        public static UIHorseQuality? create(SceneObject? parent, string horseUuid) =>
            ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse ? UIHorseQuality.create(parent, horse.quality) : null;
    }

    [Template("UI/Prefab/UIHorseQuality")]
    private static SceneObject buildQuality() => Ui.quality("UIHorseQuality", new RectTransform { SizeDelta = new(64f) });
}
