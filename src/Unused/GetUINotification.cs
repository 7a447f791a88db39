namespace Fernhoof.Unused;

public class C2S_GetUINotification : C2S
{
    public IEnumerator<int>? e_types;

    public C2S_GetUINotification() => m_pid = (int)eProtocol.GetUINotification;
}

public class S2C_GetUINotification : S2C
{
    public Dictionary<int, bool> isActives = [];
}

/// <summary>Badges are worked out on the screen's side; the answer has stayed for screens that still ask.</summary>
public class ProtocolGetUINotification : GameProtocol<C2S_GetUINotification, S2C_GetUINotification>
{
    protected override S2C_GetUINotification answer(C2S_GetUINotification request) => new();
}
