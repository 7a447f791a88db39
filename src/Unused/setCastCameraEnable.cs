using Fernhoof.Races;

namespace Fernhoof.Unused;

/// <summary>Shows or hides the rail of the cameras beside the track.</summary>
public class setCastCameraEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => WorldScene.instance<RaceScene>()?.setCastRailEnable(m_enable);
}
