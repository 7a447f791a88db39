/*
 * Passes the call to feed on to the receivers of IFarmHorses, together with the callback, which
 * may be null.
 */
using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The horse comes to be fed.</summary>
public class MoveHorseToFeedPositionMsg(Action? arriveCallback) : Msg
{
    public Action? m_arriveCallback = arriveCallback;

    public override void action() => Receivers.tell<IFarmHorses>(horses => horses.moveHorseToFeedPosition(m_arriveCallback));
}
