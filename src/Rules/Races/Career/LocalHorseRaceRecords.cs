/*
 * Finds a horse's record by uuid and leaves the race to LocalHorseRaceRecord. Reading an unknown
 * horse gives 0 and stores nothing, while adding points creates its record first.
 */
namespace Fernhoof.Races;

public class LocalHorseRaceRecords
{
    [Serialized] private List<LocalHorseRaceRecord> m_records = [];

    public LocalHorseRaceRecord? find(string horseUuid) => m_records.Find(record => record.horseUuid == horseUuid);

    public float findPenaltyPoint(string horseUuid, int raceId) => find(horseUuid)?.findPenaltyPoint(raceId) ?? 0f;

    public void addPenaltyPoint(string horseUuid, int raceId, float penaltyPoint)
    {
        LocalHorseRaceRecord? record = find(horseUuid);
        if (record == null)
        {
            record = new LocalHorseRaceRecord(horseUuid);
            m_records.Add(record);
        }
        record.addPenaltyPoint(raceId, penaltyPoint);
    }
}
