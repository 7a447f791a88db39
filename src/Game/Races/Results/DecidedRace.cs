namespace Fernhoof.Races;

/// <summary>
/// From the finish to the result the others come in, and the end is shown once more. Who leaves meanwhile gets what his horse
/// has won all the same; who ends the game, at the next start.
/// </summary>
public static class DecidedRace
{
    private static RaceDB saved => LocalServer.instance.getDB<RaceDB>(nameof(eDB.Race));

    /// <summary>Writes down the place of the player's horse; false as long as it has none.</summary>
    public static bool keep()
    {
        // Whoever is on his way out has given it up.
        if (UISceneLoader.IsLoading)
            return false;

        RaceHorseHelper race = RaceHorseHelper.instance;
        int ranking = race.getFinalRanking().FindIndex(entry => entry.horseNumber == race.myHorseNumber) + 1;
        if (ranking == 0 || LocalServer.isNullInstance())
            return false;

        if (RaceCourse.isSpin)
        {
            // The farm pays it.
            SpinBet.place = ranking;
            return true;
        }

        if (RaceCourse.raceRow is not { } row || RaceCourse.isLeagueCheer || race.getMyHorse() is not { } horse)
            return false;

        saved.decided = new LocalDecidedRace { raceId = row.id, ranking = ranking, horseUuid = horse.horseUuid, raceMode = race.raceMode };
        return true;
    }

    /// <summary>The player goes home without the result. What his horse has won by now is his; a race that it has not ended is given up.</summary>
    public static void leave()
    {
        if (keep())
            settle();
        else
            forget();
    }

    /// <summary>Settles a race whose result was never shown.</summary>
    public static void settle()
    {
        LocalDecidedRace decided = saved.decided;
        if (decided.isEmpty)
            return;

        forget();
        if (GameTableHelper.instance.getRow<RaceRow>(eTable.Race, decided.raceId) is not { } race)
            return;

        MissedRace.keepResult(decided.ranking, race.findPrize(decided.ranking));
        new RaceSettlement(race, decided.ranking, decided.horseUuid, new UIRaceResult2WindowData())
        {
            mode = decided.raceMode,
            boxCame = static _ => { },
            rewardCame = MissedRace.keepCountry,
            levelCame = static _ => { },
            crownsCame = static _ => { },
        }.begin(race.findPrize(decided.ranking));
    }

    private static void forget() => saved.decided = new LocalDecidedRace();
}
