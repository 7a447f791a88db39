using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Scenes;

namespace Fernhoof.Races;

/// <summary>The way from the last screen before a race to the course.</summary>
public static class RaceDeparture
{
    /// <summary>Off to the course, with the field that the player was shown.</summary>
    /// <param name="row">The race.</param>
    /// <param name="horse">The player's runner.</param>
    /// <param name="equips">What it wears.</param>
    /// <param name="rivals">The rest of the field.</param>
    /// <param name="controlMode">Whether the player rides. Looking on takes a ticket.</param>
    /// <param name="raceMode">A league race is run in the player's name.</param>
    /// <param name="league">Which league, for a league race.</param>
    public static void race(RaceRow row, LocalMyHorse horse, List<LocalBaseItem> equips, LocalAiHorses rivals,
        eGameWatchType controlMode, eRaceMode raceMode, eLeague league)
    {
        if (controlMode == eGameWatchType.Auto)
            UIRaceSelectWindow.useRaceViewTicket();
        RaceSceneData.AiHorseData mine = RaceSetup.describe(horse, RaceSetup.findStat(horse, row), equips, controlMode);
        if (raceMode is eRaceMode.League or eRaceMode.LeagueCheer)
        {
            LeagueRunner.signIn(mine);
            LeagueRunner.logFirebaseLeagueEvent(league);
        }

        RaceSceneData data = RaceSetup.create(row, mine, rivals, controlMode);
        data.leagueKind = league;
        if (raceMode == eRaceMode.LeagueCheer)
            data.leagueCheerMode = raceMode;
        ResourceHelper.instance.ClearChildren();
        GameSceneHelper.getInstance().runRaceLoader(data);
    }
}
