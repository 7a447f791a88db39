using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The horse goes back to where it was.</summary>
public class ComebackHorsePositionMsg(Action? arriveCallback) : Msg
{
    public Action? m_arriveCallback = arriveCallback;

    public override void action()
    {
        if (!FarmHorseController.isNullInstance())
            FarmHorseController.getInstance().comebackHorsePosition(m_arriveCallback);
    }
}
