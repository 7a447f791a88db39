/*
 * Answers mission questions about buildings, horses and past races by looking up the database at
 * each call, so it follows a change of server. Without a server the lookups give null, which
 * becomes null, false or no action.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Races;

namespace Fernhoof.Start;

/// <summary>Answers the missions from the databases of the running server; without one the player owns nothing.</summary>
public class PlayerPossessions : MissionFacts
{
    public override int? findBuildingLevel(int childType) => findBuilding(childType)?.level;

    /// <summary>
    /// Null means that there is no such building, while 0 is a building without slots.
    /// </summary>
    public override int? findBuildingSlots(int childType) => findBuilding(childType)?.slotList.Count;

    /// <summary>
    /// Grades compare by their enum values, so a higher one also fulfils a demand for a lower.
    /// </summary>
    public override bool hasGrownHorse(eHorseGrade grade) =>
        getDB<HorseDB>(eDB.Horse)?.horses.getHorses().Exists(horse => horse.isAdult() && horse.grade >= grade) ?? false;

    public override void creditRaces(LocalMission mission, MainMissionRow mainMissionRow)
    {
        if (getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord) is { } recordDB)
            mission.checkPreviousRaceRecord(recordDB, mainMissionRow);
    }

    private static LocalBuilding? findBuilding(int childType) => getDB<FarmDB>(eDB.Farm)?.farms.findBuildingWithType(childType);

    /// <summary>
    /// The instance is touched only after the check that there is one.
    /// </summary>
    private static T? getDB<T>(eDB db) where T : LocalDB =>
        LocalServer.isNullInstance() ? null : LocalServer.instance.getDB<T>(db.ToString());
}
