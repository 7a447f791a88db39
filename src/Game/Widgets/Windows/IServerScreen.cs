namespace Fernhoof.Widgets;

/// <summary>What the server asks of the windows after an answer. Without anybody who can, as in tests, nothing is shown.</summary>
public interface IServerScreen
{
    void openCenterMsgBox(string title, string body, Action? okCallback);

    /// <summary>Tells one window; does nothing while it is not open.</summary>
    void sendMessageUI(eResource window, eMessageUI message, object? data);

    void sendMessageUIAll(eMessageUI message, object? data);

    void closePanel(string name);

    /// <summary>Looks anew whether badges of a kind have something to tell.</summary>
    void refreshNotification(eNotification notification);
}
