namespace Fernhoof.Farm;

/// <summary>The photo camera leaves the horse.</summary>
public class DetachFrontHorseCameraMsg : Msg
{
    public override void action() => WorldScene.instance<IFarmWorld>()?.detachFrontHorseCamera();
}
