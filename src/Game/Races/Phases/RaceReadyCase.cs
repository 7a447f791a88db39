/*
 * Waits one second, counted in fixed steps, and then posts the change to CountDown. Entering the
 * phase resets the timer, tells the interface and reports the race to analytics.
 */
using Fernhoof.Client;
using Fernhoof.Services;

namespace Fernhoof.Races;

/// <summary>A breath before the count-down.</summary>
public class RaceReadyCase : RaceCase
{
    private float delay;
    private float delay_max = 1f;
    /// <summary>
    /// True once the change is posted. Steps that still come before the message is handled then
    /// return early, so it is not posted twice.
    /// </summary>
    private bool delay_start;

    public override void begin(object?[]? args)
    {
        base.begin(args);
        delay = 0f;
        delay_start = false;
        ui?.beginReadyCase();
        report();
    }

    public override void fixed_update()
    {
        base.fixed_update();
        if (delay_start)
            return;

        delay += TimeHelper.fixedDeltaTime;
        if (delay < delay_max)
            return;

        delay_start = true;
        delay = 0f;
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.CountDown));
    }

    private static void report()
    {
        RaceHorseHelper race = RaceHorseHelper.instance;
        bool isSpin = race.raceMode == eRaceMode.Spin, isAuto = race.raceControlMode == eGameWatchType.Auto;
        // Whatever is not Spin counts as a single race: a League race under manual control logs
        // SingleRace_Playing_Num.
        FirebaseAnalytics.logEvent((isSpin, isAuto) switch
        {
            (false, true) => eAnalystics.SingleRace_Watching_Num,
            (false, false) => eAnalystics.SingleRace_Playing_Num,
            (true, true) => eAnalystics.SpinRace_Watching_Num,
            (true, false) => eAnalystics.SpinRace_Playing_Num,
        });
        if (race.raceMode == eRaceMode.Normal)
            FirebaseAnalytics.logIdEvent(eAnalystics.Race_Id_progress, scene.raceId);
    }
}
