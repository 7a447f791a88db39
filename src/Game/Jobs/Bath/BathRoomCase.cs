/*
 * Cases of the bath's state machine, which leave the work to BathRoomScene and the words to
 * UIBathRoomScene. In Rub and Washing, begin sets the step up and end clears it away. Both are
 * over when the last bubble posts the next case; Success moves on to Reward by itself, and Reward
 * opens the reward window.
 */
namespace Fernhoof.Jobs;

/// <summary>What the steps of washing have in common.</summary>
public abstract class BathRoomCase : StateMachineCase
{
    private const int Steps = 2;

    /// <summary>
    /// Looked up at each use and taken as present, so a case may run only while the bath scene
    /// exists.
    /// </summary>
    protected static BathRoomScene scene => WorldScene.instance<BathRoomScene>()!;

    protected static UIBathRoomScene ui => UIScene.instance<UIBathRoomScene>()!;

    /// <summary>Tells the player what to do now.</summary>
    protected static void explain(string code, eBathRoomCase step) => ui.showStep(code, (int)step + 1, Steps);
}

internal sealed class BathRoomRubCase : BathRoomCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginRubCase();
        explain("job_soap_horse", eBathRoomCase.Rub);
    }

    public override void end()
    {
        base.end();
        scene.endRubCase();
    }
}

internal sealed class BathRoomWashingCase : BathRoomCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginWashingCase();
        explain("job_rinse_horse", eBathRoomCase.Washing);
    }

    public override void end()
    {
        base.end();
        scene.endWashingCase();
    }
}

internal sealed class BathRoomSuccessCase : BathRoomCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        setCase((int)eBathRoomCase.Reward);
    }
}

internal sealed class BathRoomRewardCase : BathRoomCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        ui.openPartTimeJobRewardWindow();
    }
}
