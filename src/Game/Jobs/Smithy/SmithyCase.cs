/*
 * Runs the steps of shoeing a hoof as states of the smithy's state machine. On begin, a work step
 * has the scene or its tools set the work up and then shows its numbered text; on end, the same
 * object clears it away. The two last states do no work: success passes straight on to reward,
 * which opens the reward window. No class here decides that a work step is over, so a step lasts
 * until the state is changed from elsewhere.
 */
namespace Fernhoof.Jobs;

/// <summary>What the steps of shoeing have in common.</summary>
public abstract class SmithyCase : StateMachineCase
{
    /// <summary>
    /// Counts the steps that show a text, enum values 0 to 4, which the player sees as 1 to 5. A
    /// new work step needs this number and the enum changed together.
    /// </summary>
    private const int Steps = 5;

    /// <summary>
    /// Looked up at every use and not checked, so a case can only run while a SmithyScene is there.
    /// </summary>
    protected static SmithyScene scene => WorldScene.instance<SmithyScene>()!;

    protected static UISmithyScene ui => UIScene.instance<UISmithyScene>()!;

    /// <summary>Tells the player what to do now.</summary>
    protected static void explain(string code, eSmithyCase step) => ui.showStep(code, (int)step + 1, Steps);
}

internal sealed class SmithyRemoveHorseShoeCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginRemoveHorseShoeCase();
        explain("job_pull_nails", eSmithyCase.RemoveHorseShoe);
    }

    public override void end()
    {
        base.end();
        scene.endRemoveHorseShoeCase();
    }
}

internal sealed class SmithyRemoveSoilCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.m_tools.beginRemoveSoilCase();
        explain("job_scrape_soil", eSmithyCase.RemoveSoil);
    }

    public override void end()
    {
        base.end();
        scene.m_tools.endRemoveSoilCase();
    }
}

internal sealed class SmithyTrimCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.m_tools.beginTrimCase();
        explain("job_rasp_horn", eSmithyCase.Trim);
    }

    public override void end()
    {
        base.end();
        scene.m_tools.endTrimCase();
    }
}

internal sealed class SmithyAddHorseShoeCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginAddHorseShoeCase();
        explain("job_put_shoe", eSmithyCase.AddHorseShoe);
    }

    public override void end()
    {
        base.end();
        scene.endAddHorseShoeCase();
    }
}

internal sealed class SmithyHammeringCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.m_tools.beginHammeringCase();
        explain("job_drive_nails", eSmithyCase.Hammering);
    }

    public override void end()
    {
        base.end();
        scene.m_tools.endHammeringCase();
    }
}

internal sealed class SmithySuccessCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        // Asks for the next state from within begin, so nothing is awaited here.
        setCase((int)eSmithyCase.Reward);
    }
}

internal sealed class SmithyRewardCase : SmithyCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        ui.openPartTimeJobRewardWindow();
    }
}
