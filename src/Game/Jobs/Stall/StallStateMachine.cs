namespace Fernhoof.Jobs;

/// <summary>What happens in the stall: the first hours of a foal, or the change of its straw.</summary>
public class StallStateMachine : StateMachine
{
    public override void initialize()
    {
        base.initialize();
        addCase<StallFoalNamingCase>((int)eStallCase.FoalNaming);
        addCase<StallFoalStandingCase>((int)eStallCase.FoalStanding);
        addCase<StallFoalFeedingCase>((int)eStallCase.FoalFeeding);
        addCase<StallFoalSleepCase>((int)eStallCase.FoalSleep);
        addCase<StallFoalStrokeCase>((int)eStallCase.FoalStroke);
        addCase<StallFoalLevelUpCase>((int)eStallCase.FoalLevelUp);
        addCase<StallHayReadyCase>((int)eStallCase.HayReady);
        addCase<StallHayScratchCase>((int)eStallCase.HayScratch);
        addCase<StallHaySuccessCase>((int)eStallCase.HaySuccess);
        addCase<StallHayRewardCase>((int)eStallCase.HayReward);
    }
}
