using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Home;

/// <summary>What greets the player on the farm.</summary>
public static class FarmGreeting
{
    extension(FarmHorseController farm)
    {
        public IEnumerator coCheckLobby()
        {
            yield return null;
            yield return null;
            // They were there before the horses and houses.
            UINotificationHelper.instance.refreshAll();
            farm.checkSpecialForBeforeUsers(farm.checkSpecialPopUp());
            yield return null;
            if (GameSceneHelper.getInstance().subScene == eScene.Farm)
            {
                MissedRace.tell();
                farm.checkRewardWindows();
            }

            farm.checkOptionWindowWithHightlight();
            GamesReport.send(farm.raceRecord);
            tell(eMessageUI.ResetButton, null, eResource.UIFarmMainMiddle);
        }

        /// <summary>Offers the best horse that is sold for a short time only: after a race once, at the start of the game each time.</summary>
        public bool checkSpecialPopUp()
        {
            eSceneStatus before = SceneHelper.instance.beforeStatus;
            if (GameSceneHelper.getInstance().isCutScene || before is not (eSceneStatus.Race or eSceneStatus.Intro) || findBestOffer() is not { } uuid)
                return false;

            bool isStart = before == eSceneStatus.Intro;
            if (!isStart && PlayerPrefsHelper.instance.hasKey(uuid))
                return false;

            windows.openBundleItemWindow(uuid, isStart, null, null);
            if (!isStart)
                PlayerPrefsHelper.instance.setInt(uuid, 1);
            return true;
        }

        /// <summary>Makes offers that the player's races have opened meanwhile.</summary>
        public void checkSpecialForBeforeUsers(bool isOfferShown)
        {
            if (GameTableHelper.instance.getTable<ShopTable>(eTable.Shop) is not { } shop)
                return;

            bool isAnyNew = false;
            foreach (ShopRow row in shop.findAllExistRaceId())
            {
                if (ItemHelper.instance.getItem(row.itemId) is null && farm.raceRecord?.IsPlay(row.openRaceId) == true)
                    isAnyNew |= farm.requestBundle(row.itemId) is { isSuccess: true };
            }

            if (isAnyNew && !isOfferShown)
                farm.checkSpecialPopUp();
        }

        /// <summary>Gifts of the day, when the game has just been started; after the first race in any case.</summary>
        public void checkRewardWindows()
        {
            if (UITutorialManager.orNull is { } tutorial)
            {
                // The first lesson goes on in the race. Who let the jockey ride it has yet to learn that.
                bool isLearning = tutorial.isCurTutorialStatus(eTutorialType.Farm);
                if (isLearning && farm.raceRecord is not { raceList.Count: > 0 })
                    return;

                if (isLearning || tutorial.isNeedOpenLoginRewardWindow)
                {
                    tutorial.isNeedOpenLoginRewardWindow = false;
                    farm.openLoginGift();
                    showPromotion();
                    return;
                }
            }

            if (SceneHelper.instance.beforeStatus == eSceneStatus.Intro)
                farm.openGifts();
        }

        /// <summary>What the new day has for the player, one window after the other.</summary>
        public void openGifts()
        {
            server.checkExistQuestReward((_, isAny) =>
            {
                if (isAny)
                    windows.openQuestWindow(isQueue: true);
            });
            farm.openLoginGift();
            farm.askLater<S2C_GetSeasonPresents>(new C2S_GetSeasonPresents(), static answer =>
            {
                if (answer.presents.Count > 0)
                    windows.openPresentWindow(isQueue: true);
            });
            showPromotion();
        }

        private void openLoginGift() => farm.askLater<S2C_GetLoginRewardStatus>(new C2S_GetLoginRewardStatus(), static answer =>
        {
            if (answer.loginRewards.isEnableReceive())
                windows.openLoginRewardWindow(isQueue: true);
        });

        /// <summary>Once the player has much to lose, points at the saving of the game.</summary>
        public void checkOptionWindowWithHightlight()
        {
            // A scene, or the map of races, would cover it before he has seen it.
            if (GameSceneHelper.getInstance() is not { subScene: eScene.Farm, isCutScene: false })
                return;

            if (!PlayerPrefsHelper.instance.getBool(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud) || !UIWayToWindow.exists(eResource.UICloudWindow))
                return;

            PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud, false);
            windows.openOptionWindow(isHighlightCloud: true);
        }
    }

    /// <summary>Tells once a day of the game's other edition.</summary>
    private static void showPromotion()
    {
        server.requestGetIsShowCorvantaSteam(isShown =>
        {
            if (!isShown)
                windows.openCorvantaSteamWindow();
        });
    }

    private static string? findBestOffer()
    {
        var items = ItemHelper.instance;
        return items.getItemAllByEvent(eItem.Bundle, eItemEvent.Opening)
            .Where(static bundle => PaidGoods.canPay(bundle.id))
            .Select(bundle => items.findSelectHorseByParentUuid(bundle.uuid))
            .OfType<LocalMyHorse>()
            .OrderByDescending(horse => horse.grade)
            .FirstOrDefault()?.parentId;
    }
}
