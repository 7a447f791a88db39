/*
 * The picker's collider passes scraping on to the lump of soil it touches.
 */
using Engine.Physics;

namespace Fernhoof.Jobs;

/// <summary>Scrapes soil out of a hoof.</summary>
public class HorseHoofPicker : PickingObject;

internal sealed class HorseHoofPickerScratchCollider : ScratchCollider
{
    /// <summary>
    /// The pattern fails on null too, so things without soil and falling lumps are refused.
    /// </summary>
    public override bool isEnableScratching(Collider other) => other.GetComponent<HorseHoofSoil>() is { isDropping: false };

    public override void scratching(Collider other, float scratchValue)
    {
        show(scratchValue);
        other.GetComponent<HorseHoofSoil>()?.scratch(scratchValue);
    }
}
