/*
 * Lets server code reach the windows through IServerScreen, forwarding each call to the helper's
 * own methods.
 */
namespace Fernhoof.Widgets;

// What the server asks of the windows.
public partial class GameUIHelper : IServerScreen
{
    /// <summary>
    /// The plain name finds the class's own method, so this doesn't call itself.
    /// </summary>
    void IServerScreen.sendMessageUI(eResource window, eMessageUI message, object? data) => sendMessageUI(window, message, data);

    void IServerScreen.sendMessageUIAll(eMessageUI message, object? data) => sendMessageUIAll(message, data);

    void IServerScreen.refreshNotification(eNotification notification)
    {
        // Without a notification helper the request is dropped.
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)notification);
    }
}
