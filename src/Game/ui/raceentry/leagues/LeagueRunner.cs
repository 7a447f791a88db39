namespace Fernhoof;

/// <summary>In a league people race each other: the player's runner starts in his name.</summary>
public static class LeagueRunner
{
    public static void signIn(RaceSceneData.AiHorseData mine)
    {
        PlayFabHelper player = PlayFabHelper.Instance;
        mine.horseName = player.FacebookUserName;
        mine.avatarUrl = player.myAvatarUrl;
        mine.country = player.myLocation.ToLowerInvariant();
    }

    public static void logFirebaseLeagueEvent(eLeague league)
    {
        if (league is >= eLeague.League1 and <= eLeague.League3)
            FirebaseAnalytics.logEvent(eAnalystics.Play_League_01 + ((int)league - (int)eLeague.League1));
    }
}
