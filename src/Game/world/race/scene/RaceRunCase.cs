/*
 * Drives the runners through three phases of a race: the run, the finish and the slow replay. Run
 * and finish raise the scene's isRun on entry and clear it on exit, and while it is up each fixed
 * step moves the runners first and the race camera second. Replay leaves that flag alone and steps
 * the runners by runSlow instead. The runners belong to the shared RaceHorseHelper, so the cases
 * hold no state of their own.
 */
namespace Fernhoof;

/// <summary>From the opening of the gates to the deciding runner at the goal.</summary>
public class RaceRunCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.isRun = true;
        RaceHorseHelper.instance.beginRunCase();
        ui?.beginRunCase(scene.horseCount, scene.raceId, scene.realTrackLength);
    }

    public override void fixed_update()
    {
        base.fixed_update();
        if (scene.isRun)
        {
            RaceHorseHelper.instance.run();
            RaceHorseHelper.instance.fixedUpdateRunRaceCamera();
        }

        // Outside of the isRun check, so the speed text is set on fixed steps without movement
        // too.
        ui?.setSpeedText();
    }

    public override void end()
    {
        base.end();
        GameMsgHelper.post(new setDisableRaceUIAfterEndline());
        scene.isRun = false;
        ui?.endRunCase();
    }
}

/// <summary>The race is decided; the others still come in.</summary>
public class RaceFinishCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        // RaceRunCase.end has cleared the flag; unless it is raised again, the runners still on
        // the track would stop.
        scene.isRun = true;
    }

    public override void fixed_update()
    {
        base.fixed_update();
        if (scene.isRun)
        {
            RaceHorseHelper.instance.run();
            RaceHorseHelper.instance.fixedUpdateRunRaceCamera();
        }

        ui?.setSpeedText();
    }

    public override void end()
    {
        base.end();
        scene.isRun = false;
    }
}

/// <summary>The finish once more, slowly.</summary>
public class RaceReplayCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        RaceHorseHelper.instance.startSlowMotionRecoring();
    }

    public override void fixed_update()
    {
        base.fixed_update();
        RaceHorseHelper.instance.runSlow();
    }
}
