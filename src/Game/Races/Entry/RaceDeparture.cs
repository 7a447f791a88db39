using Fernhoof.Client;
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
    /// <param name="equips">What it wears. In a race of honour that helps nobody; it is only for show.</param>
    /// <param name="rivals">The rest of the field.</param>
    /// <param name="controlMode">Whether the player rides. Looking on takes a ticket.</param>
    /// <param name="raceMode">A league race is run in the player's name.</param>
    /// <param name="league">Which league, for a league race.</param>
    public static void race(RaceRow row, LocalMyHorse horse, List<LocalBaseItem> equips, LocalAiHorses rivals,
        eGameWatchType controlMode, eRaceMode raceMode, eLeague league)
    {
        if (controlMode == eGameWatchType.Auto)
            UIRaceSelectWindow.useRaceViewTicket();
        float penaltyPoint = row.racePenaltyId > 0 ? GameServer.getInstance().requestGetPenaltyPoint(horse.uuid, row.id) : 0f;
        List<LocalBaseItem> help = raceMode == eRaceMode.LeagueCheer ? [] : equips;
        Dictionary<eBuff, float> buffs = FarmHorseController.getInstance().getBuffList(0, null, help, eRaceMode.Normal) ?? [];
        RaceSceneData.AiHorseData mine = RaceSetup.describe(horse, row, equips, buffs, penaltyPoint, controlMode);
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
