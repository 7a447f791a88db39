using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Services;

namespace Fernhoof.Leagues;

/// <summary>In a league people race each other: the player's runner starts in his name.</summary>
public static class LeagueRunner
{
    /// <summary>A race of a league names it by its ticket. Null for other races.</summary>
    public static eLeague? findLeague(int raceId)
    {
        var tables = GameTableHelper.instance;
        return tables.getRow<RaceRow>(eTable.Race, raceId) is { } race && tables.getRow<ItemRow>(eTable.Item, race.ticketId) is { } ticket
            ? (eLeague)ticket.childType
            : null;
    }

    /// <summary>The first league that takes a horse of the farm, so that nobody with grown-up horses lands among the beginners.</summary>
    public static eLeague findOwn()
    {
        RaceRow? race = GameTableHelper.instance.getRowList<RaceRow>(eTable.Race)
            .FirstOrDefault(static race => race.mode == eRaceMode.League && ItemHelper.instance.checkRaceAvailableHorses(race.needHorseGrades));
        return race is not null && findLeague(race.id) is { } league ? league : eLeague.League1;
    }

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
