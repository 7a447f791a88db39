namespace Fernhoof;

/// <summary>Badges are worked out on the screen's side; the answer has stayed for screens that still ask.</summary>
public class ProtocolGetUINotification : GameProtocol<C2S_GetUINotification, S2C_GetUINotification>
{
    protected override S2C_GetUINotification answer(C2S_GetUINotification request) => new();
}
