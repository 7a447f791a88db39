/*
 * Keeps horses in one serialized list, in order of arrival, and answers lookups, filters and sorts
 * from it. A horse gets its uuid in create, and find and delete later go by that uuid. Lookups
 * give null, and filters an empty list, when nothing matches; sorts build a new list and leave the
 * stored order alone.
 */
namespace Fernhoof.Horses;

/// <summary>All horses in the order in which they came.</summary>
public class LocalMyHorses
{
    public enum eSorting
    {
        Name = 0,
        Grade = 1,
        Level = 2,
        /// <summary>
        /// An alias of 2, not a fourth order; a new last order has to move it.
        /// </summary>
        End = Level,
    }

    [Serialized] private List<LocalMyHorse> m_horses = [];

    public int count => m_horses.Count;

    public IEnumerator<LocalMyHorse> getEnumerator() => m_horses.GetEnumerator();

    /// <summary>
    /// The stored list itself, not a copy: adding or removing there changes this object too.
    /// </summary>
    public List<LocalMyHorse> getHorses() => m_horses;

    public void create(LocalMyHorse localHorse)
    {
        // Replaces any uuid the horse brought along, so read it only after this call.
        localHorse.uuid = LocalBaseItem.newUuid();
        m_horses.Add(localHorse);
    }

    public LocalMyHorse? find(string uuid)
    {
        assertUuid(uuid);
        return m_horses.Find(horse => horse.uuid == uuid);
    }

    public LocalMyHorse? findHorseByParentsUuid(string uuid)
    {
        assertUuid(uuid);
        return m_horses.Find(horse => horse.parentId == uuid);
    }

    public List<LocalMyHorse> find(eItemEvent itemEvent) => m_horses.FindAll(horse => horse.itemEvent == itemEvent);

    public List<LocalMyHorse> find(eHorseBio horseBio) => m_horses.FindAll(horse => horse.horseBio == horseBio);

    public bool delete(string uuid)
    {
        int index = m_horses.FindIndex(horse => horse.uuid == uuid);
        if (index < 0)
            return false;
        m_horses.RemoveAt(index);
        return true;
    }

    public void checkLogin()
    {
        foreach (LocalMyHorse horse in m_horses)
            horse.checkLogin();
    }

    /// <summary>A new list, highest first; null for an order that does not exist.</summary>
    public List<LocalMyHorse>? sorting(eSorting sorting) => sorting switch
    {
        eSorting.Name => [.. m_horses.OrderByDescending(horse => horse.name, StringComparer.CurrentCulture)],
        eSorting.Grade => this.sorting(horse => horse.grade),
        eSorting.Level => this.sorting(horse => horse.levelExp.level),
        _ => null,
    };

    /// <summary>
    /// OrderByDescending is stable, so horses with equal keys stay in order of arrival.
    /// </summary>
    public List<LocalMyHorse> sorting<TKey>(Func<LocalMyHorse, TKey> keySelector) => [.. m_horses.OrderByDescending(keySelector)];

    private static void assertUuid(string uuid)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(uuid), "Invalid uuid {0}", uuid);
    }
}
