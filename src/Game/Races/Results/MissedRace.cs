using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Who leaves right after the finish misses what the race brought, and the country that it won. The farm tells him.</summary>
public static class MissedRace
{
    private static RaceDB saved => LocalServer.instance.getDB<RaceDB>(nameof(eDB.Race));

    /// <summary>Keeps a won country until it is celebrated.</summary>
    public static void keepCountry(S2C_ReceiveRaceResultReward answer)
    {
        if (answer.wonTournamentId > 0)
            (saved.news.wonTournamentId, saved.news.isWorldWon, saved.news.horseUuid) = (answer.wonTournamentId, answer.isWorldWon, answer.horse.uuid);
    }

    /// <summary>Keeps the result of a race that was settled without the player.</summary>
    public static void keepResult(int ranking, int gold) => (saved.news.ranking, saved.news.gold) = (ranking, gold);

    public static void forget() => saved.news = new LocalRaceNews();

    public static void tell()
    {
        LocalRaceNews news = saved.news;
        forget();
        if (news.ranking > 0)
            GameMsgHelper.post(new ToastMsg(StringHelper.get("race_counted", news.ranking, news.gold), true));
        if (news.wonTournamentId > 0)
        {
            GameUIHelper.getInstance().openGameWindow<UIWindow>(new UICountryWonWindowData
            {
                resourceId = eResource.UICountryWonWindow,
                isInactiveCurrent = false,
                isQueue = true,
                tournamentId = news.wonTournamentId,
                isWorldWon = news.isWorldWon,
                horseUuid = news.horseUuid,
                horseName = ItemHelper.instance.findSelectHorseByUuid(news.horseUuid)?.name ?? "",
            });
        }
    }
}
