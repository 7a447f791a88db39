namespace Fernhoof.Season;

/// <summary>A reward of a season that ended before the player took it.</summary>
public class LocalSeasonPresent
{
    [Serialized] private int m_itemId;
    [Serialized] private int m_count;

    public LocalSeasonPresent()
    {
    }

    public LocalSeasonPresent(int itemId, int count) => (m_itemId, m_count) = (itemId, count);

    public int itemId => m_itemId;
    public int count { get => m_count; set => m_count = value; }

    public bool isChest => GameTableHelper.instance.getRow<ItemRow>(eTable.Item, m_itemId)?.parentsType == (int)eItem.Box;
}
