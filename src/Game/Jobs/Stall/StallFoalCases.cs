/*
 * Runs the care of a newborn foal as states: naming, standing, feeding, sleep, stroking and
 * growing up. The cases hold no data and hand their begin and end to StallScene, to the user
 * interface, or to both. None of them sets the next case, so the order of the steps is decided
 * elsewhere.
 */
namespace Fernhoof.Jobs;

internal sealed class StallFoalNamingCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        ui.beginFoalNamingCase();
    }
}

internal sealed class StallFoalStandingCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginFoalStandingCase();
    }
}

internal sealed class StallFoalFeedingCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginFoalFeedingCase();
        ui.beginFoalFeedingCase();
    }

    public override void update()
    {
        base.update();
        // Feeding has to be asked for frame by frame: the scene passes this on to the bottle,
        // which feeds while the pointer is held down on it.
        scene.updateFoalFeedingCase();
    }

    public override void end()
    {
        base.end();
        scene.endFoalFeedingCase();
    }
}

internal sealed class StallFoalSleepCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginFoalSleepCase();
    }
}

internal sealed class StallFoalStrokeCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginFoalStrokeCase();
        ui.showStep("foal_stroke", 2, 2);
    }

    public override void end()
    {
        base.end();
        scene.endFoalStrokeCase();
    }
}

internal sealed class StallFoalLevelUpCase : StallCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        ui.endFoalCare();
        scene.beginFoalLevelUpCase();
    }
}
