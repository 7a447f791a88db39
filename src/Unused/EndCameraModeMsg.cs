/*
 * Ends camera mode in the farm world and then its screen, skipping whichever is absent, and posts
 * SetHorseSelfPlayMsg(false) either way.
 */
using Fernhoof.Client;
using Fernhoof.Farm;

namespace Fernhoof.Unused;

/// <summary>The player puts the camera away.</summary>
public class EndCameraModeMsg : Msg
{
    public override void action()
    {
        WorldScene.instance<IFarmWorld>()?.endCameraMove();
        UIScene.instance<IFarmScreen>()?.endCameraMode();
        GameMsgHelper.post(new SetHorseSelfPlayMsg(false));
    }
}
