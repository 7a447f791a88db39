using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The farm does not count as left alone for now.</summary>
public class PauseScreenModeCheckerMsg(bool isPause) : Msg
{
    public bool m_isPause = isPause;

    public override void action() => UIScene.instance<IFarmScreen>()?.pauseScreenModeChecker(m_isPause);
}
