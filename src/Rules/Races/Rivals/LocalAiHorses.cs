/*
 * Keeps one race's runners in the order they were added; RaceDB finds the field by its raceId.
 */
namespace Fernhoof.Races;

/// <summary>The opponents in one race.</summary>
public class LocalAiHorses
{
    [Serialized] private int m_raceId;
    [Serialized] private List<LocalAiHorse> m_horses = [];

    /// <summary>
    /// Not always a plain row id: spin race 7 is kept under 7 + RaceFields.SpinKey = 10007.
    /// </summary>
    public int raceId { get => m_raceId; set => m_raceId = value; }
    public int horseCount => m_horses.Count;

    /// <summary>
    /// Gives the horse a new uuid in place of any it had; look it up by this one.
    /// </summary>
    public void addHorse(LocalAiHorse horse)
    {
        horse.uuid = LocalBaseItem.newUuid();
        m_horses.Add(horse);
    }

    public void checkValid() => m_horses.ForEach(static horse => horse.checkValid());

    public void delAllHorses() => m_horses.Clear();

    public IEnumerator<LocalAiHorse> getHorseEnumerator() => m_horses.GetEnumerator();

    public LocalAiHorse? getHorse(int index)
    {
        bool isInside = index >= 0 && index < m_horses.Count;
        if (Logx.isActive)
            Logx.assert(isInside, "Invalid index {0}", index);
        return isInside ? m_horses[index] : null;
    }

    public LocalAiHorse? getHorse(string uuid) => m_horses.Find(horse => horse.uuid == uuid);
}
