/*
 * Sets a cooldown under an id and type; the reply has the same three fields.
 */
namespace Fernhoof;

public class C2S_SetCoolTime : C2S
{
    public string id = "";
    public int type;
    public long coolTime;

    public C2S_SetCoolTime() => m_pid = (int)eProtocol.SetCoolTime;
}

public class S2C_SetCoolTime : S2C
{
    public string id = "";
    public int type;
    public long coolTime;
}
