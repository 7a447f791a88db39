namespace Fernhoof.Online;

/// <summary>Something that was sent to the player's device.</summary>
public sealed record PushMessage(string From, IReadOnlyDictionary<string, string> Data, bool HasNotification);

/// <summary>Brings messages to the device while the game runs. A desktop has no such service.</summary>
public interface IPushMessages
{
    /// <summary>The name under which this device can be reached, now and whenever it changes.</summary>
    event Action<string>? TokenReceived;

    event Action<PushMessage>? MessageReceived;
}
