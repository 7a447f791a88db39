/*
 * Gives each mission to the place at the same position, together with that index, and stops when
 * either missions or places run out.
 */
using Fernhoof.Missions;

namespace Fernhoof.Rewards;

/// <summary>The places for missions of the day.</summary>
public class UIQuestDailyMissions : Component
{
    public List<UIQuestDailyMission> m_missions = [];

    public void initialize(LocalDailyMissions dailyMissions)
    {
        int index = 0;
        for (var places = dailyMissions.getEnumerator(); places.MoveNext() && index < m_missions.Count; index++)
            m_missions[index].initialize(places.Current, index);
    }
}
