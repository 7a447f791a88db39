using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The horse follows the player, or has lost interest.</summary>
public class SetHorseFollowEventMsg(bool isActive) : Msg
{
    public bool m_isActive = isActive;

    public override void action()
    {
        Receivers.tell<IFarmHorses>(horses => horses.setActivePlayHorse(!m_isActive, isSelfPlay: true));
        UIScene.instance<IFarmScreen>()?.pauseScreenModeChecker(m_isActive);
    }
}
