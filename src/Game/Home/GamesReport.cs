using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Home;

/// <summary>Tells the games service how far the player has come.</summary>
public static class GamesReport
{
    /// <summary>Each main mission is an achievement, by its number. Nothing happens before the player has signed in.</summary>
    public static void send(RaceRecord? races)
    {
        if (SocialHelper.isNullInstance() || SocialHelper.instance.getMedia(eSocialMedia.Google) is not { isLoggedIn: true } service)
            return;

        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is { isSuccess: true } missions)
        {
            foreach (int id in missions.clearMainMissions)
                report(id, 1f);
            foreach (LocalMainMission mission in missions.mainMissions)
                report(mission.id, mission.getShare());
        }

        service.setLeaderboard(races?.countPrizeMoney() ?? 0, LeagueRivals.BestPlayers, static _ => { });

        void report(int id, float share) => service.setAchievement(id.ToString(CultureInfo.InvariantCulture), share * 100f, static _ => { });
    }
}
