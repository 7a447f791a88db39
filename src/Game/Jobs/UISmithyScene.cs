/*
 * Sets the shared job screen to HorseHoofChange, the id its reward window claims.
 */
using Fernhoof.Farm;

namespace Fernhoof.Jobs;

/// <summary>Shoeing.</summary>
public class UISmithyScene : UIPartTimeJobScene
{
    public override ePartTimeJobId partTimeJobId => ePartTimeJobId.HorseHoofChange;
}
