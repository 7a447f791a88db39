/*
 * Shortens the cooldown of a horse's event; the reply starts with cbReduce1 created and cbReduce2
 * null, so the second needs a null check.
 */
namespace Fernhoof;

public class C2S_ReduceCoolTime : C2S
{
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_ReduceCoolTime() => m_pid = (int)eProtocol.ReduceCoolTime;
}

public class S2C_ReduceCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbReduce1 = new();
    public CoolTimeListener.RegistCallback? cbReduce2;
}
