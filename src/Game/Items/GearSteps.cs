/*
 * Asks the server about equipment and items and works with the answer it returns. An upgrade that
 * succeeds is followed by a refresh message, the currency display, mission progress, a sound,
 * badges and at last the caller's callback. The two queries just turn an answer into a plain
 * value.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Items;

/// <summary>Better equipment, and what the player has of it.</summary>
public static class GearSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>Improves a piece of equipment.</summary>
        public S2C_UpgradeEquipItem requestUpgrade(int rowId, Action? successCallback)
        {
            var answer = server.request<S2C_UpgradeEquipItem>(new C2S_UpgradeEquipItem { shopRowId = rowId });
            // A missing or failed answer goes back as it is, and the callback does not run.
            if (answer is not { isSuccess: true })
                return answer;

            tellAll(eMessageUI.Refresh, answer.rowId);
            // A cost in anything but gold or gems leaves the currency display alone.
            if (answer.costItem is { id: (int)eCurrency.Gold or (int)eCurrency.Gem } cost)
                showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)cost.id), cost);
            server.requestProgressMission(eMission.ItemUpgarde);
            GameSoundHelper.post(eSfxId.SF_Item_upgarde);
            refreshBadges(eNotification.ItemUpgrade, eNotification.ItemCollection);
            successCallback?.Invoke();
            return answer;
        }
    }

    extension(GameServer server)
    {
        // False also when the request fails, so it does not prove a shortage.
        public bool requestIsEnough(eItem itemType, int itemId, int itemCount) =>
            server.request<S2C_IsEnoughItem>(new C2S_IsEnoughItem { itemType = itemType, itemId = itemId, itemCount = itemCount })
                is { isSuccess: true, isEnough: true };

        public LocalItemCollection? requestGetItemCollection() =>
            server.request<S2C_GetItemCollection>(new C2S_GetItemCollection()) is { isSuccess: true } s2c ? s2c.itemCollection : null;
    }
}
