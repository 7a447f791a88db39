using Fernhoof.Client;
using Fernhoof.Shop;

namespace Fernhoof.Widgets;

// What rules and messages ask of the windows.
public partial class GameUIHelper : IServerScreen, IShopOpener, ICurrencyCounters
{
    public void openShop(eShopCategory category, eItemShopTab itemShopTab) => openGameWindow<UIWindow>(new UIShopWindowData
    {
        resourceId = eResource.UIShopWindow,
        isInactiveCurrent = false,
        eCategory = category,
        itemShopTab = itemShopTab,
    });

    void IServerScreen.sendMessageUI(eResource window, eMessageUI message, object? data) => sendMessageUI(window, message, data);

    void IServerScreen.sendMessageUIAll(eMessageUI message, object? data) => sendMessageUIAll(message, data);

    void IServerScreen.refreshNotification(eNotification notification)
    {
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)notification);
    }

    void ICurrencyCounters.startEvent(eCurrencyValueId valueId, LocalBaseItem item, SceneObject? eventStartObject, bool isPlaySfx) =>
        CurrencyValueBroadcaster.instance.startEvent(valueId, item, eventStartObject, isPlaySfx);
}
