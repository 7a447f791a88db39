using Fernhoof.Missions;

namespace Fernhoof.Races;

/// <summary>What missions make of races.</summary>
public static class MissionRaces
{
    /// <summary>All that a race run to its end counts as, each with its two values.</summary>
    /// <param name="race">The race.</param>
    /// <param name="ranking">The place of the player's horse, from 1.</param>
    /// <param name="gold">What it earned.</param>
    public static (eMission mission, int value1, int value2)[] findDeeds(RaceRow race, int ranking, int gold) =>
    [
        (eMission.AnyRace, 0, 0),
        (eMission.SingleRace, race.id, 0),
        (eMission.RaceLength, RaceRules.getRealTrackLength(race.trackLength), 0),
        (eMission.GetRaceReward, gold, 0),
        (eMission.SingleRaceRank, race.id, ranking),
    ];

    extension(LocalMission mission)
    {
        /// <summary>Credits races that were run before the mission began.</summary>
        public void checkPreviousRaceRecord(RaceRankingRecordDB recordDB, MainMissionRow mainMissionRow)
        {
            if (GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, mission.id) is not { } row)
                return;

            int raceId = row.missionValue[0];
            int goal = mainMissionRow.findMissionCount(mission.id);
            if (row.missionType == eMission.SingleRaceRank)
            {
                int count = recordDB.raceRankingRecord.findRankingCount(raceId, row.missionValue[1]);
                if (count > 0)
                    mission.credit(Math.Min(count, goal));
            }
            else if (row.missionType == eMission.SingleRace && recordDB.raceRankingRecord.isActuallyRanking(raceId))
            {
                mission.credit(goal);
            }
        }
    }
}
