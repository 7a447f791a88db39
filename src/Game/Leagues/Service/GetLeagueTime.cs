/*
 * Waits out a countdown, reads one league's schedule anew and takes it into the saved league.
 * isLeagueOpen does the waiting and writes the new values into the LeagueData already held, so
 * refresh has to run in its callback. When the read fails, the request is refused and the league
 * stays as it was.
 */
using Fernhoof.Online;

namespace Fernhoof.Leagues;

public class C2S_GetLeagueTime : C2S
{
    public eLeague leagueType;
    /// <summary>
    /// Counted down in whole seconds: 2.7 shows 2, then 1. Below 1 only a frame passes.
    /// </summary>
    public float waitTime;

    public C2S_GetLeagueTime() => m_pid = (int)eProtocol.GetLeagueTime;
}

public class S2C_GetLeagueTime : S2C
{
    public LocalLeague? league;
}

/// <summary>Asks the league service when a season ends now.</summary>
public class ProtocolGetLeagueTime : GameServiceProtocol<C2S_GetLeagueTime, S2C_GetLeagueTime>
{
    protected override void answer(C2S_GetLeagueTime request, Action<S2C_GetLeagueTime> done)
    {
        if (getDB<LeagueDB>(eDB.League).leagues.find(request.leagueType) is not { } league)
        {
            done(refuse(eProtocolError.FailedFindItem));
            return;
        }

        PlayFabHelper.Instance.isLeagueOpen(request.leagueType, request.waitTime, isRead =>
        {
            if (!isRead)
            {
                done(refuse(eProtocolError.FailedFindItem));
                return;
            }

            if (PlayFabHelper.Instance.findLeagueData(request.leagueType) is { } data)
                refresh(league, data);

            done(new S2C_GetLeagueTime { league = league });
        });
    }

    private static void refresh(LocalLeague league, LeagueData data)
    {
        long seasonEnd = LeagueRules.findSeasonEnd(data);
        // A season that is over closes the league whatever o says, and leaves raceId and the timer
        // alone.
        if (!TimeHelper.isCoolTime(seasonEnd))
        {
            league.open = 0;
            return;
        }

        league.open = data.o;
        league.raceId = data.r;

        // After a season the league stays done until whoever asked has started the timer of the next one.
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        if (coolTimeDB.existCoolTime(league.uuid, (int)eItemEvent.Opening))
        {
            // Only moves a timer that already exists to the new end; it starts none.
            coolTimeDB.setCoolTime(league.uuid, (int)eItemEvent.Opening, seasonEnd);
            league.itemEvent = eItemEvent.Opening;
        }
    }
}
