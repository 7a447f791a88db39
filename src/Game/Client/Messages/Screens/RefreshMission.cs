/*
 * Refreshes the farm's middle first, then the windows that list missions, inactive ones included.
 */
namespace Fernhoof.Client;

/// <summary>Missions have moved on.</summary>
public class RefreshMission : Msg
{
    public override void action()
    {
        Receivers.tell<IFarmMiddle>(middle => middle.refreshMission());
        Receivers.tell<IMissionList>(missions => missions.refresh());
    }
}
