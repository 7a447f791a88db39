/*
 * Request for a horse picked by uuid; the reply has the shape of S2C_GetCurrentHorse, with a foal
 * that may be null.
 */
namespace Fernhoof;

public class C2S_GetSelectHorse : C2S
{
    public string horseUuid = "";

    public C2S_GetSelectHorse() => m_pid = (int)eProtocol.GetSelectHorse;
}

public class S2C_GetSelectHorse : S2C
{
    public LocalMyHorse horse = null!;
    public LocalMyHorse? foal;
}
