namespace Fernhoof;

/// <summary>The phases of a race.</summary>
public class RaceStateMachine : StateMachine
{
    public override void initialize()
    {
        base.initialize();
        addCase<RaceRunCase>((int)eRaceCase.Run);
        addCase<RaceFinishCase>((int)eRaceCase.Finish);
        addCase<RaceReplayCase>((int)eRaceCase.Replay);
    }
}

/// <summary>What the phases have in common.</summary>
public abstract class RaceCase : StateMachineCase
{
    protected static RaceScene scene => WorldScene.instance<RaceScene>()!;

    /// <summary>Null in a race without interface.</summary>
    protected static IRaceHud? ui => UIScene.instance<IRaceHud>();
}
