/*
 * Resets one kind of potential on a horse; the reply has both fields again and a currency item
 * that may be null.
 */
namespace Fernhoof;

public class C2S_SetPotentialReset : C2S
{
    public string horseUuid = "";
    public ePotential ePotential;

    public C2S_SetPotentialReset() => m_pid = (int)eProtocol.SetPotentialReset;
}

public class S2C_SetPotentialReset : S2C
{
    public string horseUuid = "";
    public ePotential ePotential;
    public LocalBaseItem? currency;
}
