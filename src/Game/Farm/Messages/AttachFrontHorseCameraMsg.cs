namespace Fernhoof.Farm;

/// <summary>The photo camera looks the horse in the face.</summary>
public class AttachFrontHorseCameraMsg : Msg
{
    public override void action() => WorldScene.instance<IFarmWorld>()?.attachFrontHorseCamera();
}
