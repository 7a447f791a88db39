namespace Fernhoof.Races;

/// <summary>Shows or hides the starting gate.</summary>
public class SetGateEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => WorldScene.instance<RaceScene>()?.setGateEnable(m_enable);
}
