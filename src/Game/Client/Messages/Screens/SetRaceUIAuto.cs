/*
 * Hands world, tour and race to the farm screen; LoadFarmSceneMsg posts it on arrival, with 0 for
 * ids it lacks.
 */
namespace Fernhoof.Client;

/// <summary>Opens the map on a race.</summary>
public class SetRaceUIAuto(int worldId, int tourId, int raceId) : Msg
{
    public int m_worldId = worldId;
    public int m_tourId = tourId;
    public int m_raceId = raceId;

    public override void action() => UIScene.instance<IFarmScreen>()?.setRaceAuto(m_worldId, m_tourId, m_raceId);
}
