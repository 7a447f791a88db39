using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>Makes the set-up of a race out of the player's horse and its rivals.</summary>
public static class RaceSetup
{
    private const int SpinStadiums = 4;

    // Its going is that of all races to bet on.
    private const int SpinWorld = 5;

    private static GameTableHelper tables => GameTableHelper.instance;

    private static Dictionary<eBuff, float> wornBuffs => FarmHorseController.getInstance().requestGetCurItemBuff(eRaceMode.Normal) ?? [];

    /// <summary>Track, weather and going of a race of the road or of a league, with everybody in a stall. The player's is drawn.</summary>
    /// <param name="row">The race.</param>
    /// <param name="mine">The player's horse; see <see cref="describe"/>.</param>
    /// <param name="rivals">At least one fewer than the race has runners.</param>
    /// <param name="controlMode">Whether the player rides.</param>
    public static RaceSceneData create(RaceRow row, RaceSceneData.AiHorseData mine, LocalAiHorses rivals, eGameWatchType controlMode)
    {
        TournamentRow tournament = tables.getRow<TournamentRow>(eTable.Tournament, row.tournamentId)!;
        RaceSceneData data = prepare(tournament.stadiumId, tournament.worldId, row.trackLength, row.weather);
        data.raceId = row.id;
        data.raceMode = row.mode;
        data.controlMode = controlMode;
        data.leagueCheerMode = eRaceMode.League;
        data.myHorseNumber = row.getRandMyHorseNumber();

        int rival = 0;
        for (int number = 1; number <= row.horseCount; number++)
        {
            RaceSceneData.AiHorseData horse = number == data.myHorseNumber ? mine : describeRival(rivals.getHorse(rival++)!, data.raceMode);
            horse.horseNumber = number;
            data.horseDatas.Add(horse);
        }

        return data;
    }

    /// <summary>A race to bet on: the player's horse is one of the field.</summary>
    /// <param name="row">The race.</param>
    /// <param name="field">As many as the race has runners.</param>
    /// <param name="betNumber">The horse of the bet, from 1.</param>
    /// <param name="buffs">What the player gave it to eat, as shares of the abilities.</param>
    /// <param name="controlMode">Whether the player rides it.</param>
    public static RaceSceneData createSpin(SpinRaceRow row, LocalAiHorses field, int betNumber, Dictionary<eBuff, float> buffs,
        eGameWatchType controlMode)
    {
        RaceSceneData data = prepare(RandomSource.Current.Range(1, SpinStadiums + 1), SpinWorld, row.trackLength, row.weather);
        data.raceId = row.id;
        data.raceMode = eRaceMode.Spin;
        data.controlMode = controlMode;
        data.myHorseNumber = betNumber;
        for (int number = 1; number <= row.horseCount; number++)
        {
            RaceSceneData.AiHorseData horse = describeRival(field.getHorse(number - 1)!, eRaceMode.Spin);
            horse.horseNumber = number;
            horse.isMyHorse = number == betNumber;
            if (horse.isMyHorse)
                horse.aiHorse.stat = RunnerAbilities.addBuffs(horse.aiHorse.stat, buffs);
            data.horseDatas.Add(horse);
        }

        return data;
    }

    /// <summary>The player's horse as it goes into a race.</summary>
    /// <param name="horse">The horse; nothing of it is changed.</param>
    /// <param name="stat">Its abilities in this race; see <see cref="RunnerAbilities"/>.</param>
    /// <param name="equips">What it wears.</param>
    /// <param name="controlMode">A horse that is only watched taps for itself.</param>
    public static RaceSceneData.AiHorseData describe(LocalMyHorse horse, RaceHorseStat stat, List<LocalBaseItem> equips, eGameWatchType controlMode)
    {
        return new RaceSceneData.AiHorseData
        {
            isMyHorse = true,
            horseName = horse.name,
            horseLevel = horse.levelExp.level,
            iconId = horse.iconId,
            horseUuid = horse.uuid,
            preferenceTrack = horse.preferTrack,
            aiHorse = new LocalAiHorse
            {
                trackType = horse.preferTrack,
                horseId = horse.id,
                equipItems = equips,
                stat = stat,
                perfections = controlMode == eGameWatchType.Auto
                    ? tables.getRow<RaceSettingRow>(eTable.RaceSettings, 1)!.copyMyHorseAutoRacePerfections()
                    : [],
            },
        };
    }

    /// <summary>The abilities with which the player's horse would run now: in its gear, and with the weight of earlier wins.</summary>
    public static RaceHorseStat findStat(LocalMyHorse horse, RaceRow row) =>
        RunnerAbilities.calcStat(horse, row, wornBuffs, GameServer.getInstance().requestGetPenaltyPoint(horse.uuid, row.id));

    /// <summary>As above, if the horse were in its best form.</summary>
    public static RaceHorseStat findRestedStat(LocalMyHorse horse, RaceRow row) =>
        RunnerAbilities.calcRestedStat(horse, row, wornBuffs, GameServer.getInstance().requestGetPenaltyPoint(horse.uuid, row.id));

    private static RaceSceneData prepare(int stadiumId, int worldId, eTrackLength trackLength, eWeatherStatus weather)
    {
        int trackStatus = tables.getTable<WorldTable>(eTable.WorldTable).setTrackStatus(worldId);
        return new RaceSceneData
        {
            sceneName = $"Race_{stadiumId:D2}",
            sceneName_Add = "Race_UI",
            tourId = stadiumId,
            trackLength = trackLength,
            realTrackLength = GameHelper.getRealTrackLength(trackLength),
            trackStatus = (eTrackStatus)trackStatus,
            weatherStatus = weather,
            trackCondition = drawTrackCondition(trackStatus, weather),
        };
    }

    private static RaceSceneData.AiHorseData describeRival(LocalAiHorse rival, eRaceMode raceMode)
    {
        // A copy: the rival stays in the player's save as it is, however often the race is tried.
        RaceHorseStat stat = rival.stat.copy();
        stat.condition = RandomSource.Current.Range(50f, 100f);
        bool isPerson = raceMode is eRaceMode.League or eRaceMode.LeagueCheer;
        return new RaceSceneData.AiHorseData
        {
            horseName = isPerson ? rival.horseName : findName(rival.namePoolId),
            horseUuid = rival.uuid,
            preferenceTrack = rival.trackType,
            avatarUrl = isPerson ? rival.avatarUrl : "",
            country = isPerson ? rival.country : "",
            aiHorse = rival.copyWith(stat),
        };
    }

    /// <summary>Empty for a rival who goes by a name of his own.</summary>
    internal static string findName(int namePoolId) =>
        namePoolId > 0 ? tables.getRow<HorseNamePoolRow>(eTable.HorseNamePoolTable, namePoolId)?.name ?? "" : "";

    /// <summary>How dangerous the ground is today.</summary>
    private static float drawTrackCondition(int trackStatus, eWeatherStatus weather)
    {
        return tables.getTable<RaceStatusTable>(eTable.RaceStatusTable).findRaceStatusRows(trackStatus, (int)weather) is { } row
            ? RandomSource.Current.Range(Math.Max(row.injuryPercent - 0.1f, 0f), row.injuryPercent)
            : RandomSource.Current.Range(0f, 0.3f);
    }
}
