/*
 * Ends the cooldown of a horse's event, with a flag for showing an ad; the gem and gold in the
 * reply may each be null.
 */
namespace Fernhoof;

public class C2S_EndCoolTime : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_EndCoolTime() => m_pid = (int)eProtocol.EndCoolTime;
}

public class S2C_EndCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbDelete = new();
    public LocalBaseItem? gem;
    public LocalBaseItem? gold;
}
