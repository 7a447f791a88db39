/*
 * Opens the gates, lets the race run, and closes up when the phase is left. Each fixed step moves
 * the runners and the camera first and updates the interface after. The change to Finish comes
 * from RaceHorseHelper, which posts it when the deciding runner crosses the line.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>From the opening of the gates to the deciding runner at the goal.</summary>
public class RaceRunCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.Gate?.OnGateOpenAll();
        // Without this the shared run() does nothing, and the runners stand still.
        scene.isRun = true;
        // Sets the race clock to 0 before the interface begins its own run phase.
        RaceHorseHelper.instance.beginRunCase();
        ui?.beginRunCase(scene.horseCount, scene.raceId, scene.realTrackLength);
        if (DebugSettings.instance.isDebug)
            TimeHelper.setTimeScale(DebugSettings.instance.race.raceTimeScale);
    }

    public override void fixed_update()
    {
        base.fixed_update();
        run();
        if (scene.isRun && RaceHorseHelper.instance.raceMode == eRaceMode.League)
        {
            if (RaceHorseHelper.instance.raceControlMode == eGameWatchType.Auto)
                ui?.SortHudChildrenZ();
            else
                ui?.SortHudChildren();
        }

        ui?.setSpeedText();
    }

    public override void end()
    {
        base.end();
        GameMsgHelper.post(new setDisableRaceUIAfterEndline());
        scene.Gate?.OnGateCloseAll();
        // RaceFinishCase sets it again when it begins, so the remaining runners still come in.
        scene.isRun = false;
        closeOptions();
        ui?.endRunCase();
        // Ends the time scale set in begin, so that it does not last into the finish.
        if (DebugSettings.instance.isDebug)
            TimeHelper.restoreTimeScale();
    }

    /// <summary>The finish must not pass behind an open window.</summary>
    private static void closeOptions()
    {
        // With whatever was opened over them.
        if (!UIHelper.isNullInstance() && GameUIHelper.getInstance().isExistWindow(eResource.UIOptionWindow))
            UIHelper.instance.closeAllWindow();
    }
}
