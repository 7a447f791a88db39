using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The horse is hurt or ill, or well again.</summary>
public class SetHorseInjuryOrDiseaseEventMsg(bool isActive) : Msg
{
    public bool m_isActive = isActive;

    public override void action()
    {
        Receivers.tell<IFarmHorses>(horses => horses.setActivePlayHorse(!m_isActive, isSelfPlay: false));
        UIScene.instance<IFarmScreen>()?.pauseScreenModeChecker(m_isActive);
    }
}
