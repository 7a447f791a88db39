/*
 * Keeps the penalty points of one horse, with one entry for each race. Reading a race without an
 * entry gives 0 and adds nothing; only addPenaltyPoint creates entries.
 */
namespace Fernhoof.Races;

public class LocalHorseRaceRecord
{
    [Serialized] private string m_horseUuid = "";
    [Serialized] private List<LocalHorseRaceRankingRecord> m_rankingRecords = [];

    public string horseUuid => m_horseUuid;

    public LocalHorseRaceRecord()
    {
    }

    public LocalHorseRaceRecord(string horseUuid)
    {
        m_horseUuid = horseUuid;
    }

    public LocalHorseRaceRankingRecord? find(int raceId) => m_rankingRecords.Find(record => record.raceId == raceId);

    public float findPenaltyPoint(int raceId) => find(raceId)?.penaltyPoint ?? 0f;

    public void addPenaltyPoint(int raceId, float penaltyPoint)
    {
        LocalHorseRaceRankingRecord? record = find(raceId);
        if (record == null)
        {
            record = new LocalHorseRaceRankingRecord(raceId);
            m_rankingRecords.Add(record);
        }
        // A new entry starts at 0, so 1.5 points and then 0.5 make 2.
        record.penaltyPoint += penaltyPoint;
    }
}
