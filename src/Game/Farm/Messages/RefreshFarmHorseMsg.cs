/*
 * Refreshes the current horse on the farm screen, if there is one, then restarts the horse events.
 */
using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>Another horse was chosen.</summary>
public class RefreshFarmHorseMsg : Msg
{
    public override void action()
    {
        UIScene.instance<IFarmScreen>()?.refreshCurrentHorse();
        Receivers.tell<IHorseEvents>(events => events.run());
    }
}
