using Fernhoof.Races;

namespace Fernhoof.Unused;

/// <summary>Shows or hides the banner of the race.</summary>
public class SetEnableTournamentInfo(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IRaceHud>()?.setEnableTournamentInfo(m_enable);
}
