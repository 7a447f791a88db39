namespace Fernhoof.Farm;

/// <summary>The farm screen is complete; the farm can begin.</summary>
public class SetFarmInitMsg : Msg
{
    public override void action() => WorldScene.instance<IFarmWorld>()?.FarmSceneInit();
}
