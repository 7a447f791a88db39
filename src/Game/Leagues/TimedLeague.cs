/*
 * Reacts to the timer of items whose parent type is League. When an opening timer starts, it is
 * counted down and the league window is told. When one ends, the league login is renewed first,
 * and an open window then has the league time requested again through a routine.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Leagues;

/// <summary>A season of a league.</summary>
public class TimedLeague : TimedThing
{
    private const float LeagueCountDown = 3f;

    protected override bool isFor(LocalBaseItem item) => item.parentsType == (int)eItem.League;

    public override void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
        if (timer.type != (int)eItemEvent.Opening)
            return;

        countDown(timer);
        tell(eMessageUI.HorseStatus, timer.id, eResource.UILeagueWindow);
    }

    /// <summary>Its prize can be had from now on.</summary>
    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer) => server.renewLeagueLogin(() =>
    {
        // Asked only after the renewal has come back, so a window closed in the meantime causes no
        // request.
        if (windows.isExistWindow(eResource.UILeagueWindow))
            FarmHorseController.getInstance().StartRoutine(delayPlayFabTimeLoad((eLeague)item.childType));
    });

    private static IEnumerator delayPlayFabTimeLoad(eLeague league)
    {
        // Puts the request off to the routine's next step.
        yield return null;
        FarmHorseController farm = FarmHorseController.getInstance();
        farm.requestLeagueTime(farm, league, LeagueCountDown, static (_, uuid) =>
        {
            // An open window shows what comes now, and waits for that itself.
            GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
            tell(eMessageUI.HorseStatus, uuid, eResource.UILeagueWindow);
        });
    }
}
