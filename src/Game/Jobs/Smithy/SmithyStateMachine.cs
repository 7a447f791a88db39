/*
 * Ties each value of eSmithyCase to the class that runs it, so that the number given to setCase or
 * initStateMachine finds its step; a new value needs a line here before anything switches to it.
 */
namespace Fernhoof.Jobs;

/// <summary>Each step brings its own tool; what is worked on ends it.</summary>
public class SmithyStateMachine : StateMachine
{
    public override void initialize()
    {
        base.initialize();
        addCase<SmithyRemoveHorseShoeCase>((int)eSmithyCase.RemoveHorseShoe);
        addCase<SmithyRemoveSoilCase>((int)eSmithyCase.RemoveSoil);
        addCase<SmithyTrimCase>((int)eSmithyCase.Trim);
        addCase<SmithyAddHorseShoeCase>((int)eSmithyCase.AddHorseShoe);
        addCase<SmithyHammeringCase>((int)eSmithyCase.Hammering);
        addCase<SmithySuccessCase>((int)eSmithyCase.Success);
        addCase<SmithyRewardCase>((int)eSmithyCase.Reward);
    }
}
