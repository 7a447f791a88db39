using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>The windows of items that several screens open.</summary>
public static class ItemWindows
{
    extension(GameUIHelper windows)
    {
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
    }
}
