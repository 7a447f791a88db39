namespace Fernhoof.Items;

/// <summary>A numbered place: in a building for a horse or box, in a world for a horse, or on a horse for a potential.</summary>
public class LocalSlot : LocalBaseItem
{
    [Serialized] private int m_slot;
    [Serialized] private string m_horseUuid = "";
    // Only set in early saved games; see statToBuff.
    [Serialized] private int m_type = 0;
    [Serialized] private int m_stat;
    [Serialized] private eBuff m_buffType;

    /// <summary>Number of a building slot (from 1) or potential, or the id of the world.</summary>
    public int slot { get => m_slot; set => m_slot = value; }

    /// <summary>The horse or box in the slot; empty when it is free.</summary>
    public string horseUuid { get => m_horseUuid; set => m_horseUuid = value; }

    public int stat { get => m_stat; set => m_stat = value; }
    public eBuff buffType { get => m_buffType; set => m_buffType = value; }
    public bool isClose => m_buffType == eBuff.None;
    public bool isOpen => m_buffType != eBuff.None;
    public bool isFree => string.IsNullOrEmpty(m_horseUuid);

    public static LocalSlot create(int slot, eItemEvent itemEvent, string horseUuid = "") =>
        new() { uuid = newUuid(), m_slot = slot, itemEvent = itemEvent, m_horseUuid = horseUuid };

    public bool isBuffType(eBuff buffType) => m_buffType == buffType;

    /// <summary>Early saved games kept a potential as a stat number only; gives it the bonus kind it stands for.</summary>
    public void statToBuff()
    {
        if (m_slot == 0 || m_buffType != eBuff.None)
            return;
        m_buffType = ((eTraining)m_type).potentialBuff;
    }

    public LocalSlot copy() => (LocalSlot)MemberwiseClone();
}
