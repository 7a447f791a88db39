/*
 * Asks for notification flags; the reply maps numbers to whether each is active.
 */
namespace Fernhoof;

public class C2S_GetUINotification : C2S
{
    /// <summary>
    /// An enumerator keeps its position, so reading it once advances it for the next reader.
    /// </summary>
    public IEnumerator<int>? e_types;

    public C2S_GetUINotification() => m_pid = (int)eProtocol.GetUINotification;
}

public class S2C_GetUINotification : S2C
{
    public Dictionary<int, bool> isActives = [];
}
