namespace Fernhoof.Races;

/// <summary>Shows or hides clock, distance and map.</summary>
public class SetActiveRaceInfoMsg(bool isActive) : Msg
{
    public bool m_isActive = isActive;

    public override void action() => UIScene.instance<IRaceHud>()?.setActiveRaceInfo(m_isActive);
}
