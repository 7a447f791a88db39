namespace Fernhoof.Races;

/// <summary>Switches the cut-scenes along the track on or off.</summary>
public class SetCutSceneEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => WorldScene.instance<RaceScene>()?.setCutSceneEnable(m_enable);
}
