/*
 * Carries a player from the choice of a race to its reward by asking the server and acting on the
 * answers. requestRaceEnter opens a start window, requestRaceStart tells that window to go on, and
 * after the race the result requests show gold, box and items. ask hands its answer straight back,
 * while askLater takes a handler, so what depends on such an answer must stand inside it. The
 * rivals of a bet and the race record are kept in the farm's RaceMemory between these calls.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Scenery;
using Fernhoof.Shop;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Races;

/// <summary>The way into a race and the reward for it.</summary>
public static class RaceSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>The runners of the last race that the player only bets on.</summary>
        public LocalAiHorses? aiHorses
        {
            // Written only for league cheering and spin races. Entering a race that the player
            // runs in leaves the older field here.
            get => farm.remember<RaceMemory>().aiHorses;
            private set => farm.remember<RaceMemory>().aiHorses = value;
        }

        /// <summary>Where the player has got to in the world of races; null until the farm has been entered.</summary>
        public RaceRecord? raceRecord
        {
            get => farm.remember<RaceMemory>().raceRecord;
            set => farm.remember<RaceMemory>().raceRecord = value;
        }

        /// <summary>Opens the race's start window.</summary>
        public void requestRaceEnter(int raceId, eRaceMode mode, eLeague leagueKind)
        {
            // Without an answer no window opens.
            if (ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = raceId, eMode = mode }) is not { } answer)
                return;

            // The mode in the answer decides which window opens, not the one that was asked for.
            switch (answer.eMode)
            {
                case eRaceMode.LeagueCheer:
                    farm.aiHorses = answer.aiHorses;
                    open(eResource.UIRaceLeagueStartWindow, new UIRaceLeagueStartWindowData { raceId = raceId, aiHorses = farm.aiHorses, leagueKind = leagueKind });
                    break;
                case eRaceMode.Spin:
                    farm.aiHorses = answer.aiHorses;
                    open(eResource.UIRaceSpinStartWindow, new UIRaceSpinStartWindowData { raceId = raceId, aiHorses = farm.aiHorses });
                    break;
                default:
                    // These rivals go to the window alone and are not remembered, so
                    // findSelectAiHorseByUuid does not find them.
                    open(eResource.UIRaceStartWindow, new UIRaceStartWindowData
                    {
                        raceId = raceId,
                        currentHorseUuid = answer.currencHorseUuid,
                        leagueKind = leagueKind,
                        aiHorses = answer.aiHorses,
                        riding = answer.riding,
                    });
                    break;
            }
        }

        /// <summary>Pays the fee. The start window goes on when it hears of it; with a worn horseshoe there is no start.</summary>
        public void requestRaceStart(string horseUuid, int raceId, eRaceMode mode)
        {
            if (ask<S2C_RaceStart>(new C2S_RaceStart { myHorseUuid = horseUuid, raceId = raceId, eMode = mode }) is not { } answer)
                return;

            // Checked before everything else, so that with a worn horseshoe neither the gold is
            // updated nor the start window told to go on.
            if (answer.exhaustHorseShoeId > 0)
            {
                windows.openExhaustHorseShoeWindow(isChangeEquip: true, answer.exhaustHorseShoeId);
                return;
            }

            switch (answer.eMode)
            {
                case eRaceMode.LeagueCheer:
                    tell(eMessageUI.HorseStatus, answer.myHorseUuid, eResource.UIRaceLeagueStartWindow);
                    break;
                case eRaceMode.Spin:
                    // A spin race has no horse of the player's, so the window is told without one.
                    tell(eMessageUI.HorseStatus, null, eResource.UIRaceSpinStartWindow);
                    break;
                default:
                    showCurrency(eCurrencyValueId.MainGold, answer.gold);
                    // The gold is shown in any case, but the window hears nothing if the player
                    // has no horse with this id.
                    if (ItemHelper.instance.findSelectHorseByUuid(answer.myHorseUuid) is { } horse)
                        tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIRaceStartWindow);
                    break;
            }
        }

        // First the box, then the gold: the second request is sent from the handler of the first,
        // also when there was no box. It goes out as a normal race with a bet of 0.
        public void requestRewardBoxAuto(int raceId, int rank, string horseUuid, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_ReceiveRaceResultBox>(new C2S_ReceiveRaceResultBox { raceId = raceId, myHorseRanking = rank, horseUuid = horseUuid }, answer =>
            {
                if (answer.box is { } box)
                    ItemHelper.instance.add(box);
                farm.requestReceiveRaceResultAuto(raceId, rank, horseUuid, eRaceMode.Normal, 0, cbReturn);
            });

        public void requestReceiveRaceResultAuto(
            int raceId, int rank, string horseUuid, eRaceMode mode, int betting, Action<eItemEvent, object?>? cbReturn)
        {
            var request = new C2S_ReceiveRaceResultReward { raceId = raceId, myHorseRanking = rank, horseUuid = horseUuid, eMode = mode, betGold = betting };
            farm.askLater<S2C_ReceiveRaceResultReward>(request, answer =>
            {
                // A spin race pays in gems or gold, and an answer without a currency counts as
                // gold. Modes other than Spin and Normal show nothing here and only call back. A
                // normal race without a reward for the rank does not call back at all.
                if (answer.eMode == eRaceMode.Spin)
                    showCurrency(answer.gold?.id == (int)eCurrency.Gem ? eCurrencyValueId.ResultGem : eCurrencyValueId.ResultGold, answer.gold);
                else if (answer.eMode == eRaceMode.Normal && !farm.showResult(raceId, rank, answer))
                    return;

                cbReturn?.Invoke(eItemEvent.None, raceId);
            });
        }

        /// <summary>Hands over what a race gives besides gold.</summary>
        public void requestGetRaceRewardItem(int raceId, SceneObject itemIcon, Action<eItemEvent, object?>? cbReturn) =>
            farm.askLater<S2C_ReceiveResultRewardItem>(new C2S_ReceiveResultRewardItem { raceId = raceId }, answer =>
            {
                var tables = GameTableHelper.instance;
                // The first bundle of the race supplies the count that is shown. Without a race
                // row or a bundle the method ends before it adds an item or calls back.
                if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race
                    || tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(race.clearRewardBundleId) is not [var bundle, ..])
                {
                    return;
                }

                foreach (LocalBaseItem item in answer.rewards)
                {
                    // Each item is shown with the same count and calls back for itself, so two
                    // rewards mean two calls.
                    farm.showRaceReward(item, bundle.itemCount, itemIcon);
                    cbReturn?.Invoke(eItemEvent.None, item.uuid);
                }
            });

        /// <summary>Some races open an offer in the shop.</summary>
        public void requestCheckBundleItem(int raceId)
        {
            // 0 stands for no race, and a race without a row in the shop has no offer.
            if (raceId == 0 || GameTableHelper.instance.getTable<ShopTable>(eTable.Shop)?.findByRaceId(raceId) is not { } row)
                return;

            // The bundle is asked for first, as its id comes with the answer. The window opens
            // only if the player's items then hold the bundle and the row can be paid for.
            if (farm.requestBundle(row.itemId) is { isSuccess: true, bundleItem: { } bundle } && ItemHelper.instance.isExist(bundle.uuid) && PaidGoods.canPay(row.id))
                windows.openBundleItemWindow(bundle.uuid, isQueue: false, null, null);
        }

        /// <summary>False for a place without a reward.</summary>
        private bool showResult(int raceId, int rank, S2C_ReceiveRaceResultReward answer)
        {
            var tables = GameTableHelper.instance;
            // Both checks come before anything is shown or reported, so a place without a reward
            // changes nothing here.
            if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race
                || race.findReward(rank) is null)
            {
                return false;
            }

            // One race can count for several missions, and each deed is reported to the server by
            // itself.
            foreach ((eMission mission, int value1, int value2) in MissionRaces.findDeeds(race, rank, race.findPrize(rank)))
                server.requestProgressMission(mission, value1, value2);
            showCurrency(eCurrencyValueId.ResultGold, answer.gold);
            farm.requestCheckBundleItem(raceId);
            farm.requestSetUserLevel(race.rewardExp);
            tell(eMessageUI.Refresh, raceId, eResource.UIRaceCountryMapWindow);
            if (answer.newOpenWorldId is 2 or 3)
                PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud, true);
            return true;
        }

        private void showRaceReward(LocalBaseItem item, int count, SceneObject icon)
        {
            // Has to be asked before addOnce, as afterwards the item would be found and count as
            // an old one.
            bool isNew = !ItemHelper.instance.isExist(item.uuid);
            addOnce(item);
            switch ((eItem)item.parentsType)
            {
                case eItem.Horse when isNew:
                    server.requestProgressMission(eMission.GetHorse, (int)((LocalMyHorse)item).grade);
                    farm.setCutScene(item.uuid, eCutScene.Cut_CreateHorse);
                    break;
                case eItem.Currency:
                    showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)item.id), item, icon);
                    GameMsgHelper.post(new CurrencyToastMsg((eCurrency)item.childType, count));
                    break;
                case eItem.Box when isNew:
                    windows.openChestWindow(item.uuid, item.id, eBoxOpenType.ShopOpen);
                    break;
                // Horses and boxes that the player already had come here too, so they get the
                // small pick-up display instead of a cut scene or a chest window.
                default:
                    UIGetUpItemEventObject.create(icon.Transform.Position, item.id, count);
                    break;
            }
        }

        // Looks only among the rivals of the last bet; null if there has been none.
        public LocalAiHorse? findSelectAiHorseByUuid(string uuid) => farm.aiHorses?.getHorse(uuid);
    }

    extension(GameServer server)
    {
        // A failed or missing answer gives 0, which the caller can't tell from a horse without a
        // penalty.
        public float requestGetPenaltyPoint(string horseUuid, int raceId) =>
            server.request<S2C_GetPenaltyPoint>(new C2S_GetPenaltyPoint { horseUuid = horseUuid, raceId = raceId })
                is { isSuccess: true } s2c
                ? s2c.penaltyPoint
                : 0f;
    }
}
