using Fernhoof.Farm;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>The windows of items that several screens open.</summary>
public static class ItemWindows
{
    extension(GameUIHelper windows)
    {
        public void openChestWindow(string itemUuid, int boxId, eBoxOpenType openType) => windows.openGameWindow<UIWindow>(new UIOpenChestWindowData
        {
            resourceId = eResource.UIOpenChestWindow,
            posLayer = eUIPos.Top,
            itemUuid = itemUuid,
            boxId = boxId,
            openType = openType,
        });

        /// <summary>Shows an item that the player got just now.</summary>
        public void openItemWindow(LocalBaseItem item, int count, bool isNew) => windows.openItemWindow(new UICard.Data
        {
            itemUuid = item.uuid,
            itemId = item.id,
            itemCount = count,
            oldItemCount = (int)item.count - count,
            isNew = isNew,
        });

        public void openItemWindow(UICard.Data cardData) => windows.openGameWindow<UIWindow>(new UIOpenItemWindowData
        {
            resourceId = eResource.UIOpenItemWindow,
            cardData = cardData,
        });

        public void openExhaustHorseShoeWindow(bool isChangeEquip, int exhaustHorseShoeId) => windows.openGameWindow<UIWindow>(new UIExhaustHorseShoeWindowData
        {
            resourceId = eResource.UIExhaustHorseShoeWindow,
            isInactiveCurrent = false,
            itemId = exhaustHorseShoeId,
            isChangeEquip = isChangeEquip,
        });
    }
}
