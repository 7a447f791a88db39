namespace Fernhoof.Farm;

public partial class ProtocolGetBoxItem
{
    /// <summary>One thing that came out of a box.</summary>
    public class Data
    {
        /// <summary>The record that holds it now.</summary>
        public string itemUuid = "";

        public int itemId;
        public int itemGrade;
        public int itemCount;

        /// <summary>How many the player held before.</summary>
        public int oldItemCount;

        public float itemCountRate;

        /// <summary>The player held none before.</summary>
        public bool isNew;
    }
}
