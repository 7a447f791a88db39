using Fernhoof.Items;

namespace Fernhoof.Races;

public partial class RaceRecord
{
    /// <summary>A region of races that the player has reached.</summary>
    public class World
    {
        [Serialized] private int m_worIdid;
        [Serialized] private int m_count;
        [Serialized] private List<LocalSlot> m_slotList = [];

        public int worIdId { get => m_worIdid; set => m_worIdid = value; }

        /// <summary>Races run here.</summary>
        public int count { get => m_count; set => m_count = value; }
        public List<LocalSlot> slotList { get => m_slotList; set => m_slotList = value; }
    }
}
