/*
 * Request without parameters for the current horse; the horse must be set, while foal may be null.
 */
namespace Fernhoof;

public class C2S_GetCurrentHorse : C2S
{
    public C2S_GetCurrentHorse() => m_pid = (int)eProtocol.GetCurrentHorse;
}

public class S2C_GetCurrentHorse : S2C
{
    public LocalMyHorse horse = null!;
    public LocalMyHorse? foal;
}
