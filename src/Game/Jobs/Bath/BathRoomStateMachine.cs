/*
 * Registers the four bath cases under their enum numbers, by which BathRoomScene picks the first
 * and setCase each later one.
 */
namespace Fernhoof.Jobs;

/// <summary>First the lather, then the water.</summary>
public class BathRoomStateMachine : StateMachine
{
    public override void initialize()
    {
        base.initialize();
        addCase<BathRoomRubCase>((int)eBathRoomCase.Rub);
        addCase<BathRoomWashingCase>((int)eBathRoomCase.Washing);
        addCase<BathRoomSuccessCase>((int)eBathRoomCase.Success);
        addCase<BathRoomRewardCase>((int)eBathRoomCase.Reward);
    }
}
