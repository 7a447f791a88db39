using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>Shows or hides the buttons of the camera, which goes back to following.</summary>
public class setRaceCameraUIEnable(bool isEnabled) : Msg
{
    public bool enable = isEnabled;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>()?.getCurState() != (int)eRaceCase.Run || UIScene.instance<IRaceHud>() is not { } hud)
            return;

        hud.setRaceCameraUIEnable(enable);
        GameMsgHelper.post(new setRaceCameraChange(eMode.FollowHorse, null));
    }
}
