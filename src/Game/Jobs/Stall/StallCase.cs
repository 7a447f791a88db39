namespace Fernhoof.Jobs;

/// <summary>What the cases of the stall have in common.</summary>
public abstract class StallCase : StateMachineCase
{
    protected static StallScene scene => WorldScene.instance<StallScene>()!;

    protected static UIStallScene ui => UIScene.instance<UIStallScene>()!;
}
