using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>Another horse was chosen.</summary>
public class RefreshFarmHorseMsg : Msg
{
    public override void action()
    {
        Receivers.tell<IFarmController>(farm => farm.FarmHorseRefresh());
        UIScene.instance<IFarmScreen>()?.refreshCurrentHorse();
        Receivers.tell<IHorseEvents>(events => events.run());
    }
}
