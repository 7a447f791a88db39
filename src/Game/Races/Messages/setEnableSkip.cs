namespace Fernhoof.Races;

/// <summary>Skips the opening of the race.</summary>
public class setEnableSkip(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IRaceHud>()?.onSkip();
}
