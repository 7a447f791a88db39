/*
 * Runs the season timer of league items. Start puts the player's league entry into Opening and
 * sets its timer to the scheduled season end; end closes the opening through finishOpening.
 */
using Fernhoof.Items;

namespace Fernhoof.Leagues;

/// <summary>A league's season ends when the league service says so.</summary>
public class LeagueCoolTime : CoolTimeRule
{
    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => item.parentsType == (int)eItem.League;

    public override eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer)
    {
        if (findLeague(item) is not { } league)
            return eProtocolError.FailedFindItem;
        // Without a schedule there is no end time, so the start is refused before the entry
        // changes.
        if (LeagueService.current.findLeagueData((eLeague)item.childType) is not { } data)
            return eProtocolError.FailedFindRow;

        league.itemEvent = eItemEvent.Opening;
        answer.cb = TimerRules.restartUntil(getDB<CoolTimeDB>(eDB.CoolTime), league, eItemEvent.Opening, LeagueRules.findSeasonEnd(data));
        return eProtocolError.None;
    }

    public override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer)
    {
        // Ending another event succeeds and changes nothing.
        if (request.eEvent != eItemEvent.Opening)
            return eProtocolError.None;

        return findLeague(item) is { } league ? finishOpening(league) : eProtocolError.FailedFindItem;
    }

    /// <summary>
    /// The item's childType holds the league kind; start and end work on the entry found by it, not
    /// on the item passed in.
    /// </summary>
    private static LocalLeague? findLeague(LocalBaseItem item) =>
        getDB<LeagueDB>(eDB.League).leagues.find((eLeague)item.childType);
}
