namespace Fernhoof.Client;

/// <summary>A timer of the farm has run out.</summary>
public class ApplyFarmCoolTimeAlarmMsg(string uuid, eFarmCoolTimeAlarm type) : Msg
{
    public string m_uuid = uuid;
    public eFarmCoolTimeAlarm m_type = type;

    public override void action() => Receivers.tell<IFarmMiddle>(middle => middle.applyCoolTimeAlarm(m_uuid, m_type));
}
