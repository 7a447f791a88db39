using Fernhoof.Missions;

namespace Fernhoof.Races;

public static class MissionRaces
{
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
