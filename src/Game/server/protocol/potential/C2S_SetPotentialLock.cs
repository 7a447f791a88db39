/*
 * Addresses one potential slot by horse and slot uuid, with an event; the reply names only a
 * horse.
 */
namespace Fernhoof;

public class C2S_SetPotentialLock : C2S
{
    public string horseUuid = "";
    public string slotUuid = "";
    public eItemEvent eEvent;

    public C2S_SetPotentialLock() => m_pid = (int)eProtocol.SetPotentialLock;
}

public class S2C_SetPotentialLock : S2C
{
    public string horseUuid = "";
}
