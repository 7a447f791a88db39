/*
 * Carries race results to the league service and answers questions about schedules and time
 * through PlayFabHelper. A league result goes out as a statistic named after the league, followed
 * by the horse that ran it. publishLeagueResult calls done in each outcome, so the caller can go
 * on without a connection; publishWorldResult reports nothing back.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>Lets the rules of races and leagues reach the league service.</summary>
public sealed class OnlineLeagueService : ILeagueService
{
    private static PlayFabHelper Online => PlayFabHelper.Instance;

    public LeagueData? findLeagueData(eLeague league) => Online.findLeagueData(league);

    public DateTime convertTime(long milliseconds) => Online.convertTimeForMurvex(milliseconds);

    public void publishLeagueResult(eLeague league, int gold, LocalMyHorse horse, Action done)
    {
        if (!Online.IsLoggedOnPlayFab)
        {
            Log.Warning($"Not signed in: the result in {league} stays unpublished.");
            done();
            return;
        }

        // Raised only after the sign-in check, because finish is what lowers it again, on success
        // and on failure.
        GameServer.getInstance().setWait(true);
        Online.UpdateStat(league.ToString(), gold, () =>
        {
            // Comes first, so that the player doesn't wait while the horse is sent.
            finish();
            publishHorse(league, horse);
        }, _ => finish());

        void finish()
        {
            GameServer.getInstance().setWait(false);
            done();
        }
    }

    public void publishWorldResult(eContinental continent, int gold)
    {
        if (Online.isPlayFab)
            Online.UpdateStat(continent.ToString(), gold, null, null);
    }

    /// <summary>Other players race against the horse that ran last; it is sent again only when it is another one.</summary>
    private static void publishHorse(eLeague league, LocalMyHorse horse)
    {
        string key = league.ToString();
        if (PreferenceStore.Current.GetString(key, "") == horse.uuid)
            return;

        Online.SetPlayerData(league, horse);
        // PublishedHorses.findRaced reads the same key to find the horse again, so both must
        // change together.
        PreferenceStore.Current.SetString(key, horse.uuid);
    }
}
