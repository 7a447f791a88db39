namespace Fernhoof.Online;

/// <summary>Messages from the league service to the player's device.</summary>
public partial class PlayFabHelper
{
    private const string PushConfirmation = "Push notifications registered successfully";

    private string pushToken = "";

    /// <summary>Needs both the device's token and the player's account. They come in any order, so each one tries.</summary>
    public void RegisterForPush()
    {
        if (pushToken.Length == 0 || PlayFabUserId.Length == 0)
            return;

        call(reply => backend.registerForPush(pushToken, PushConfirmation, reply), () => Log.Trace("PlayFab: Push Registration Successful"));
    }

    private void OnTokenReceived(string token)
    {
        Log.Trace("PlayFab: Received a registration token.");
        pushToken = token;
        RegisterForPush();
    }

    private static void OnMessageReceived(PushMessage message)
    {
        Log.Trace($"PlayFab: Received a new message from: {message.From}");
        if (message.Data.Count > 0)
            Log.Trace("PlayFab: Received a message with data:");
        foreach (var (key, value) in message.Data)
            Log.Trace($"PlayFab data element: {key},{value}");
        if (message.HasNotification)
            Log.Trace("PlayFab: Received a notification:");
    }
}
