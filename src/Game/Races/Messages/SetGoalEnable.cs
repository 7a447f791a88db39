namespace Fernhoof.Races;

/// <summary>Shows or hides the finish.</summary>
public class SetGoalEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => WorldScene.instance<RaceScene>()?.setGoalEnable(m_enable);
}
