namespace Fernhoof.Races;

/// <summary>Shows or hides the hint how to tap; the race info makes room for it if asked to.</summary>
public class SetActiveRaceTargetGuideMsg(bool isActive, bool isToggleRaceInfo) : Msg
{
    public bool m_isActive = isActive;
    public bool m_isToggleRaceInfo = isToggleRaceInfo;

    public override void action() => UIScene.instance<IRaceHud>()?.setActiveRaceTargetGuide(m_isActive, m_isToggleRaceInfo);
}
