namespace Fernhoof;

public class UIAddHorseSlotWindowData : UIGameWindowData
{
    public int horseCount;
    public int slotCount;

    /// <summary>Told the new number of slots.</summary>
    public Action<int>? setSlotCountCallback;
}
