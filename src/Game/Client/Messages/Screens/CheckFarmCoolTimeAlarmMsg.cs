namespace Fernhoof.Client;

/// <summary>A timer of the farm started or was emptied.</summary>
public class CheckFarmCoolTimeAlarmMsg : Msg
{
    public override void action() => Receivers.tell<IFarmMiddle>(middle => middle.checkCoolTimeAlarm());
}
