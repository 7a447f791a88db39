/*
 * Switches the farm world and then its screen to camera mode, skipping whichever is absent, and
 * posts SetHorseSelfPlayMsg(true) either way.
 */
using Fernhoof.Client;
using Fernhoof.Farm;

namespace Fernhoof.Unused;

/// <summary>The player takes photos.</summary>
public class BeginCameraModeMsg : Msg
{
    public override void action()
    {
        WorldScene.instance<IFarmWorld>()?.beginCameraMode();
        UIScene.instance<IFarmScreen>()?.beginCameraMode();
        GameMsgHelper.post(new SetHorseSelfPlayMsg(true));
    }
}
