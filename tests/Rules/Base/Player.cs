/*
 * Holds the databases of a player so that rules can be tested on them directly. A test can run the
 * login checks, fill the databases with varied records, and send them through JSON as a restart
 * would. Horses, buildings and worn items are entered in more than one database as the same
 * object, so after reading back they have to be joined again.
 */
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>All databases of one player, without a server around them.</summary>
internal sealed class Player
{
    public UserDB user { get; private set; } = make<UserDB>();
    public ItemDB item { get; private set; } = make<ItemDB>();
    public FarmDB farm { get; private set; } = make<FarmDB>();
    public HorseDB horse { get; private set; } = make<HorseDB>();
    public CoolTimeDB coolTime { get; private set; } = make<CoolTimeDB>();
    public HorseEventDB horseEvent { get; private set; } = make<HorseEventDB>();
    public PlayWithDB playWith { get; private set; } = make<PlayWithDB>();
    public RaceDB race { get; private set; } = make<RaceDB>();
    public RaceRankingRecordDB ranking { get; private set; } = make<RaceRankingRecordDB>();
    public GameSettingDB setting { get; private set; } = make<GameSettingDB>();
    public DailyRewardDB dailyReward { get; private set; } = make<DailyRewardDB>();
    public DailyMissionDB dailyMission { get; private set; } = make<DailyMissionDB>();
    public QuestDB quest { get; private set; } = make<QuestDB>();
    public CrownRewardDB crownReward { get; private set; } = make<CrownRewardDB>();
    public LeagueDB league { get; private set; } = make<LeagueDB>();
    public SeasonPassDB seasonPass { get; private set; } = make<SeasonPassDB>();

    /// <summary>
    /// Built at each use from the properties, so it shows the databases that a reload has put in
    /// place.
    /// </summary>
    public LocalDB[] all =>
    [
        user, item, farm, horse, coolTime, horseEvent, playWith, race, ranking, setting,
        dailyReward, dailyMission, quest, crownReward, league, seasonPass,
    ];

    /// <summary>The checks of a login, in the order in which it runs them.</summary>
    public bool login()
    {
        // Asked once, before the user's check runs, so that all the checks work from the same
        // answer.
        bool isNextDay = user.isNextDayLogin();
        user.checkLogin(isNextDay);
        horse.checkLogin();
        horseEvent.checkLogin(isNextDay);
        playWith.checkLogin(isNextDay);
        farm.checkLogin(isNextDay);
        ranking.checkLogin();
        coolTime.checkLogin();
        // The timers have had their own check by now, and this one and the crown and season checks
        // work with them.
        dailyReward.checkLogin(coolTime, isNextDay);
        dailyMission.checkLogin(isNextDay, user.userLevel.level);
        quest.checkLogin(user.missions.curMainChapter);
        crownReward.checkLogin(coolTime);
        seasonPass.checkLogin(coolTime);
        return isNextDay;
    }

    /// <summary>Leaves something in every kind of record.</summary>
    public void play()
    {
        // The farms come first, because the stable needs a farm's uuid and the item database takes
        // in the same farm object.
        farm.initLocalFarms();
        item.add(farm.farms.getFarms()[0]);
        LocalBuilding stable = farm.farms.addBuildings(ServerTables.Stable, farm.getFarmUuid(), 1)!;
        item.add(stable);

        // The mare goes into the horse and the item database as one object, and the stable's slot
        // refers to her by uuid only.
        var mare = new LocalMyHorse { name = "Tilda", parentsType = (int)eItem.Horse, childType = 1, id = 4001, growthProbability = new(eHorseGrade.B) };
        horse.createHorse(mare, true);
        mare.initList();
        mare.setPrize(ePrize.Gold, 2);
        mare.setTraining(new LocalTraining([eTraining.Speed, eTraining.Gallop], 3));
        mare.growItemUsageStatus.incUseCount(7);
        item.add(mare);
        stable.findEmptySlot()!.horseUuid = mare.uuid;

        // More than an int can hold (2,147,483,647), so a count cut down to 32 bits on the way
        // through JSON would show.
        item.add((int)eItem.Currency, (int)eCurrency.Gold, 3_000_000_000, 0);
        LocalBaseItem bridle = item.addByItemId((int)eItem.Equip, (int)eEquip.Head, ServerTables.Equip, 0, 1);
        farm.farms.setCurItem(bridle, mare.uuid);
        item.itemCollection.addItem(ServerTables.Equip + 1, 1);
        item.itemCollection.receiveStat(eCollectionCategory.Head, eItemGrade.Grade1, (_, _, _) => { });

        // The main missions are set up before progress is reported to them.
        user.refreshMainMissions();
        user.progressMission(eMission.AnyRace, 0, 0);
        user.progressMission(eMission.Training, 1, 0);
        user.CompleteMainMission(12);
        ranking.raceRankingRecord.incRecord(1, 2, 7, 3);
        ranking.addPenaltyPoint(mare.uuid, 7, 4);
        coolTime.addCoolTimeFromNow(mare.uuid, (int)eItemEvent.Condition, 60);

        // Nested lists and fractions are filled in as well, so that a reload has to carry the
        // inner records and not just the outer ones.
        var field = new LocalAiHorses { raceId = 7 };
        field.addHorse(new LocalAiHorse { horseName = "Quill", perfections = [0.5f, 1f], equipItems = [new() { id = 3 }] });
        race.addAiHorseDatas(field);
        var entry = new LocalLeague { raceId = 7 };
        entry.setItem(new LocalBaseItem().create((int)eItem.League, (int)eLeague.League1, 1, 1, 1));
        league.leagues.Add(entry);
        league.leagues.AddBet(new LocalLeagueBet { leagueKind = 3, betNumber = 2 });
    }

    /// <summary>The same player after the game was closed and started again.</summary>
    public Player reload()
    {
        var player = new Player();
        // Picks the properties by type, so a database added later is reloaded without a change
        // here. The array of all databases is not itself a database and is passed over.
        foreach (var property in typeof(Player).GetProperties().Where(property => property.PropertyType.IsSubclassOf(typeof(LocalDB))))
        {
            // Each database is read back by its own concrete type and then checked, before the
            // player gets it.
            var loaded = (LocalDB)JsonHelper.fromJson(property.PropertyType, JsonHelper.toJson(property.GetValue(this)))!;
            loaded.checkValid();
            property.SetValue(player, loaded);
        }
        // Each database was read by itself, so a record that two of them shared has become two
        // copies. Joining must wait until all are loaded, or changes to a horse or item would
        // reach only one copy.
        SharedRecords.join(player.item, player.farm, player.horse);
        return player;
    }

    /// <summary>
    /// The type's name serves as the database's name. Static, because the property initialisers
    /// call it before the instance is ready.
    /// </summary>
    private static T make<T>() where T : LocalDB, new()
    {
        var db = new T();
        db.initialize(typeof(T).Name);
        return db;
    }
}
