using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The horse goes back to where it was.</summary>
public class ComebackHorsePositionMsg(Action? arriveCallback) : Msg
{
    public Action? m_arriveCallback = arriveCallback;

    public override void action() => Receivers.tell<IFarmController>(farm => farm.comebackHorsePosition(m_arriveCallback));
}
