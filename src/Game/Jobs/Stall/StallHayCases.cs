namespace Fernhoof.Jobs;

internal sealed class StallHayReadyCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginHayReadyCase();
        ui.showStep("job_rake_straw", 1, 1);
    }
}

/// <summary>Raking goes on in the case before; this one is kept for its number.</summary>
internal sealed class StallHayScratchCase : StallCase;

internal sealed class StallHaySuccessCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        setCase((int)eStallCase.HayReward);
    }
}

internal sealed class StallHayRewardCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        ui.openPartTimeJobRewardWindow();
    }
}
