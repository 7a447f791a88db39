/*
 * Names a horse, a slot and an event; the protocol member is SetPotentialEnable and the reply
 * S2C_EnablePotential, so search for those names too.
 */
namespace Fernhoof;

public class C2S_SetEnablePotential : C2S
{
    public string horseUuid = "";
    public string slotUuid = "";
    public eItemEvent eEvent;

    public C2S_SetEnablePotential() => m_pid = (int)eProtocol.SetPotentialEnable;
}

public class S2C_EnablePotential : S2C
{
    public string horseUuid = "";
}
