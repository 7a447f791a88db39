namespace Fernhoof.Base;

/// <summary>
/// Anything the player owns: money, equipment, feed, boxes, buildings, staff, horses.
/// <see cref="parentsType"/> and <see cref="childType"/> name its kind, <see cref="id"/> its row in the item table.
/// </summary>
public class LocalBaseItem
{
    [Serialized] private int m_parentsType;
    [Serialized] private int m_childType;
    [Serialized] private int m_id;
    [Serialized] private long m_count;
    [Serialized] private string m_uuid = "";
    [Serialized] private int m_level;
    [Serialized] private eItemEvent m_itemEvent;
    [Serialized] private string m_own = "";

    /// <summary>An <see cref="eItem"/> value; 0 is no item.</summary>
    public int parentsType { get => m_parentsType; set => m_parentsType = value; }
    public int childType { get => m_childType; set => m_childType = value; }
    public int id { get => m_id; set => m_id = value; }
    public long count { get => m_count; set => m_count = value; }
    public string uuid { get => m_uuid; set => m_uuid = value; }
    public int level { get => m_level; set => m_level = value; }
    public eItemEvent itemEvent { get => m_itemEvent; set => m_itemEvent = value; }

    /// <summary>Uuid of the farm, building or horse it belongs to; empty when it is the player's own.</summary>
    public string own { get => m_own; set => m_own = value; }

    public static string newUuid() => Guid.NewGuid().ToString();

    /// <summary>A new record with a uuid of its own; this one does not change.</summary>
    public LocalBaseItem create(int parentsType, int childType, int id, long count, int level)
    {
        if (Logx.isActive)
        {
            Logx.assert(parentsType > 0, "Invalid item parentsType {0}", parentsType);
            Logx.assert(childType > 0, "invalid item _childType {0}", childType);
            Logx.assert(id > 0, "invalid item _id {0}", id);
            Logx.assert(count >= 0, "invalid count {0}", count);
            Logx.assert(level >= 0, "invalid level {0}", level);
        }
        return new LocalBaseItem
        {
            parentsType = parentsType,
            childType = childType,
            id = id,
            count = count,
            uuid = newUuid(),
            level = level,
        };
    }

    /// <summary>Makes this the record of that item, held once and at level 0.</summary>
    protected void takeIdentity(LocalBaseItem item)
    {
        m_parentsType = item.m_parentsType;
        m_childType = item.m_childType;
        m_id = item.m_id;
        m_count = 1;
        m_uuid = item.m_uuid;
        m_level = 0;
        m_itemEvent = item.m_itemEvent;
        m_own = item.m_own;
    }

    public virtual bool setCount(long count)
    {
        if (count < 0)
            return false;
        m_count = count;
        return true;
    }

    public virtual bool setLevel(int level)
    {
        if (level < 0)
            return false;
        m_level = level;
        return true;
    }

    /// <summary>Takes the amount when it is held; otherwise, and for a negative amount, changes nothing.</summary>
    public virtual bool use(long count)
    {
        if (!enough(count))
            return false;
        m_count -= count;
        return true;
    }

    public virtual bool enough(long count)
    {
        if (Logx.isActive)
            Logx.assert(count >= 0, "invalid count {0}", count);
        return count >= 0 && m_count >= count;
    }

    /// <summary>Whether adding the amount would pass the item's limit. An item without a table row has none.</summary>
    public virtual bool isMax(long count)
    {
        if (Logx.isActive)
            Logx.assert(count >= 0, "invalid count {0}", count);
        ItemRow? row = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, m_id);
        return row != null && row.max < m_count + count;
    }

    public virtual bool isEmpty() => m_parentsType == 0;
}
