using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The horses play on their own, or wait for the player.</summary>
public class SetHorseSelfPlayMsg(bool isHorseSelfPlay) : Msg
{
    public bool m_isHorseSelfPlay = isHorseSelfPlay;

    public override void action()
    {
        Receivers.tell<IFarmHorses>(horses => horses.playHorse(m_isHorseSelfPlay));
        UIScene.instance<IFarmScreen>()?.setHorseSelfPlay(m_isHorseSelfPlay);
        if (m_isHorseSelfPlay)
            Receivers.tell<IHorseEvents>(events => events.checkFollowEvent());
    }
}
