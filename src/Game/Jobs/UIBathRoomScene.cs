/*
 * Sets the shared job screen to Washing, the id its reward window claims.
 */
using Fernhoof.Farm;

namespace Fernhoof.Jobs;

/// <summary>Washing.</summary>
public class UIBathRoomScene : UIPartTimeJobScene
{
    public override ePartTimeJobId partTimeJobId => ePartTimeJobId.Washing;
}
