/*
 * Skips the cooldown of a horse's event, with a flag for showing an ad; the reply adds mission and
 * daily mission events to an NPC uuid and nullable gem and gold.
 */
namespace Fernhoof;

public class C2S_SkipCoolTime : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_SkipCoolTime() => m_pid = (int)eProtocol.SkipCoolTime;
}

public class S2C_SkipCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbDelete = new();
    public LocalBaseItem? gem;
    public LocalBaseItem? gold;
    public eMissionEvent missionEvent;
    public eMissionEvent dailyMissionEvent;
}
