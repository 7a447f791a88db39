namespace Fernhoof.Items;

public partial class UICard
{
    /// <summary>What a card shows: an item, and how many of it came.</summary>
    public class Data
    {
        public string itemUuid = "";
        public int itemId;
        public int itemCount;

        /// <summary>How many the player had before.</summary>
        public int oldItemCount;

        /// <summary>The player had none ever.</summary>
        public bool isNew;
    }
}
