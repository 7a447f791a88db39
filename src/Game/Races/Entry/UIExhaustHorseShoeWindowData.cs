using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIExhaustHorseShoeWindowData : UIGameWindowData
{
    public bool isChangeEquip;

    /// <summary>The horseshoe that is worn out.</summary>
    public int itemId;
}
