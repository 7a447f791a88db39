/*
 * Brings the player's stored league entries up to date with the league service's schedule and
 * returns them. Open state and race are copied over, and an existing Opening timer is moved to the
 * scheduled season end.
 */
namespace Fernhoof.Leagues;

public class C2S_GetLeagueList : C2S
{
    public C2S_GetLeagueList() => m_pid = (int)eProtocol.GetLeagueList;
}

public class S2C_GetLeagueList : S2C
{
    public List<LocalLeague> leagueList = [];
}

public class ProtocolGetLeagueList : GameProtocol<C2S_GetLeagueList, S2C_GetLeagueList>
{
    protected override S2C_GetLeagueList answer(C2S_GetLeagueList request)
    {
        var leagues = getDB<LeagueDB>(eDB.League).leagues.leagues;
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        foreach (var league in leagues)
        {
            // Entries without a schedule, or without a timer for their current event, keep their
            // old values but still go out in the list.
            if (LeagueService.current.findLeagueData((eLeague)league.leagueType) is not { } data
                || !coolTimeDB.existCoolTime(league.uuid, (int)league.itemEvent))
            {
                continue;
            }

            league.open = data.o;
            league.raceId = data.r;
            // The check above used the entry's own event, which may not be Opening; a missing
            // Opening timer is not created here.
            if (coolTimeDB.existCoolTime(league.uuid, (int)eItemEvent.Opening))
                coolTimeDB.setCoolTime(league.uuid, (int)eItemEvent.Opening, LeagueRules.findSeasonEnd(data));
        }

        return new S2C_GetLeagueList { leagueList = leagues };
    }
}
