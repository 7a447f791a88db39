namespace Fernhoof.Farm;

/// <summary>The farm camera stands still.</summary>
public class SetFarmTrackingTargetStopMsg : Msg
{
    public override void action() => WorldScene.instance<IFarmWorld>()?.setTrackingTargetStop();
}
