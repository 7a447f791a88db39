/*
 * Adds to the farm controller the requests to sell and to select a horse, the remembered sorting,
 * and the level check for mating. A request changes nothing by itself: the items and screens are
 * updated in the callback, from the uuid that the answer carries.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Missions;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Horses;

/// <summary>What the player does with horses: choose and sell.</summary>
public static class HorseSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>How the lists of horses are sorted.</summary>
        public LocalMyHorses.eSorting sortingType
        {
            // An extension can hold no state, so the choice lives in a HorseOrder component, which
            // starts with Grade.
            get => farm.remember<HorseOrder>().sortingType;
            set => farm.remember<HorseOrder>().sortingType = value;
        }

        /// <summary>The last horse is not for sale.</summary>
        public void requestSellHorse(string horseUuid, Action? cbReturn)
        {
            // Horses offered by the shop are not counted. With one owned horse only the message
            // opens, and cbReturn is not called.
            if (ItemHelper.instance.getHorseCount() <= 1)
            {
                windows.openCenterMsgBoxFromCode("common_notice", "sell_only_horse");
                return;
            }

            farm.askLater<S2C_SellHorse>(new C2S_SellHorse { horseUuid = horseUuid }, answer =>
            {
                clearTimers(answer.horseUuid, answer.horseEvent);
                showInShop(answer.currencyItem);
                // Removed before the pasture and the screens are told, so that they no longer find
                // the horse when they refresh.
                ItemHelper.instance.remove(answer.horseUuid);
                FarmHorseController.refreshPasture();
                if (answer.horseUuid == farm.curHorseUuid)
                    GameMsgHelper.post(new RefreshFarmHorseMsg());
                tellAll(eMessageUI.HorseStatus, answer.horseUuid);
                server.requestProgressMission(eMission.SellHorse);
                cbReturn?.Invoke();
            });
        }

        public void requestSelectHorse(string horseUuid) =>
            farm.askLater<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = horseUuid }, answer =>
            {
                if (ItemHelper.instance.findSelectHorseByUuid(answer.horseUuid) is { } horse)
                    tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIRaceStartWindow);
            });

        public bool isEnoughMatingLevel() => farm.getUserLevel() >= GameTableHelper.instance.getMateOpenPlayerLevel();
    }
}
