/*
 * Keeps a saved list of counters by item id, where an item without an entry counts as 0.
 */
namespace Fernhoof.Horses;

/// <summary>How often each growth item was used on a foal.</summary>
public class LocalGrowItemUsageStatus
{
    public class Status
    {
        public int itemId;
        public int useCount;
    }

    [Serialized] private List<Status> m_status = [];

    public Status? findStatus(int itemId) => m_status.Find(status => status.itemId == itemId);

    public Status addStatus(int itemId)
    {
        var status = new Status { itemId = itemId };
        m_status.Add(status);
        return status;
    }

    public int getUseCount(int itemId) => findStatus(itemId)?.useCount ?? 0;

    /// <summary>
    /// Answers the count after this use: a first use adds an entry at 0 and returns 1.
    /// </summary>
    public int incUseCount(int itemId) => ++(findStatus(itemId) ?? addStatus(itemId)).useCount;
}
