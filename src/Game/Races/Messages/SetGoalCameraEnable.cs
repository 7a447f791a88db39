namespace Fernhoof.Races;

/// <summary>Shows or hides the small picture of the finish.</summary>
public class SetGoalCameraEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not { } race)
            return;

        race.setGoalCamerEnable(m_enable);
        UIScene.instance<IRaceHud>()?.setGoalCamerEnable(m_enable);
    }
}
