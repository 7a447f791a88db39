namespace Fernhoof.Farm;

/// <summary>The photo camera goes to its next place.</summary>
public class ChangeCameraViewMsg : Msg
{
    public override void action() => WorldScene.instance<IFarmWorld>()?.changeCameraView();
}
