using Fernhoof.Client;

namespace Fernhoof.Unused;

/// <summary>The interface is seen another way, where a screen has more than one.</summary>
public class FarmUiCameraChangeProjection : Msg
{
    public override void action() => UIScene.instance<IFarmScreen>()?.setUiCameraProjection();
}
