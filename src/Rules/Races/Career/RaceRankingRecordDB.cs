/*
 * Keeps the player's saved racing state: the career record, the penalty points by horse and race,
 * and the riding record. The penalty methods only hand on to the horse records, while checkLogin
 * brings the career up to date by adding missing worlds and then renewing the passed race.
 */
namespace Fernhoof.Races;

public class RaceRankingRecordDB : LocalDB
{
    [Serialized] private LocalRaceRankingRecord m_raceRankingRecord = new();
    [Serialized] private LocalHorseRaceRecords m_horseRaceRecords = new();
    [Serialized] private LocalRiding m_riding = new();

    public LocalRaceRankingRecord raceRankingRecord => m_raceRankingRecord;
    public LocalHorseRaceRecords horseRaceRecords => m_horseRaceRecords;
    public LocalRiding riding => m_riding;

    public override void checkValid() => m_riding.checkValid();

    public void checkLogin()
    {
        checkWorldOpen();
        m_raceRankingRecord.curRaceRecord.renewPassed();
    }

    /// <summary>Adds every open world that the player's record lacks.</summary>
    public void checkWorldOpen()
    {
        foreach (WorldRow row in GameTableHelper.instance.getTable<WorldTable>(eTable.WorldTable).findActiveRows())
        {
            // Only missing worlds are added, so a world already in the record keeps its run count
            // and the method can be called repeatedly.
            if (m_raceRankingRecord.getWorld(row.id) == null)
                m_raceRankingRecord.addWorld(row.id);
        }
    }

    public float findPenaltyPoint(string horseUuid, int raceId) => m_horseRaceRecords.findPenaltyPoint(horseUuid, raceId);

    public void addPenaltyPoint(string horseUuid, int raceId, float penaltyPoint) =>
        m_horseRaceRecords.addPenaltyPoint(horseUuid, raceId, penaltyPoint);
}
