using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Season;
using Fernhoof.Shop;

namespace Fernhoof.Simulation;

/// <summary>
/// Plays day after day as a thinking person does, through requests alone. The other parts of this class look after the
/// horses and the farm.
/// </summary>
public sealed partial class DayPlayer : IDisposable
{
    // What a person needs beside the race itself: choosing, the stalls, the goal photo, the results.
    private const double SecondsAroundRace = 35;
    private const int LastCountry = 15;
    private const int RacesToBearLosing = 10;
    private const float GoodCondition = 75f;
    private const float LeastCondition = 45f;

    private static readonly DateTime FirstMorning = new(2026, 5, 4, 8, 0, 0, DateTimeKind.Local);

    private readonly ManualClock m_clock = new(FirstMorning);
    private readonly DayServer m_server = new();
    private readonly Func<RaceSceneData, float[], RaceReport.Runner> m_run;
    private readonly RandomSource m_random;
    private readonly double m_minutes;
    private readonly float[] m_skill;
    private readonly HashSet<string> m_firstHorses;
    private int m_bestFirst;
    private int m_raceId = 101;
    private double m_secondsLeft;

    /// <param name="minutes">How long the player plays each day.</param>
    /// <param name="skill">How often his taps are perfect, good and missed, as weights; empty for none at all.</param>
    /// <param name="run">Tells how the player's horse comes in.</param>
    /// <param name="seed">Of everything that chance decides.</param>
    public DayPlayer(double minutes, float[] skill, Func<RaceSceneData, float[], RaceReport.Runner> run, int seed)
    {
        (m_minutes, m_skill, m_run) = (minutes, skill, run);
        Clock.Current = m_clock;
        PreferenceStore.Current = new MemoryPreferenceStore();
        RandomSource.Current = m_random = new RandomSource(seed);
        // In the world of the races: waits go by the clock of the current one, so a second world would stop the player's taps.
        World.Current.Add(new SceneObject("Server") { Components = [m_server] });
        m_server.initialize(Crypto.empty());
        m_server.ask<S2C_FirstBorn>(new C2S_FirstBorn());
        m_firstHorses = [.. adults.Select(static horse => horse.uuid)];
    }

    public DayDiary diary { get; } = new();

    private static GameTableHelper tables => GameTableHelper.instance;

    private ItemDB items => db<ItemDB>(eDB.Item);

    private HorseDB horses => db<HorseDB>(eDB.Horse);

    private LocalFarms farms => db<FarmDB>(eDB.Farm).farms;

    private int level => db<UserDB>(eDB.User).userLevel.level;

    private long gold => items.findCurrency(eCurrency.Gold)?.count ?? 0;

    private long gems => items.findCurrency(eCurrency.Gem)?.count ?? 0;

    private RaceRow nextRace => tables.getRow<RaceRow>(eTable.Race, m_raceId)!;

    /// <summary>The day on which the last race of the road was won.</summary>
    public int? championDay { get; private set; }

    public void play(int days)
    {
        for (int day = 1; day <= days; day++)
        {
            diary.beginDay(day);
            m_clock.Set(FirstMorning.AddDays(day - 1));
            if (ask<S2C_Login>(new C2S_Login()) is { isNextDayLogin: true })
                ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.LoginGame });

            // Short days have two visits to the farm, long ones four.
            int visits = m_minutes <= 20 ? 2 : m_minutes < 90 ? 3 : 4;
            for (int i = 0; i < visits; i++)
            {
                m_clock.Set(FirstMorning.AddDays(day - 1).AddHours(i * 14.0 / visits));
                m_secondsLeft = m_minutes * 60 / visits;
                visit();
            }

            adults.ForEach(horse => diary.noteHorse(horse.grade));
            compareFoals();
            diary.endDay(m_raceId, gold, gems, level, describeBest(), findWishes());
        }

        diary.noteMove(m_raceId);
    }

    public void Dispose()
    {
        m_server.Owner.Destroy();
        World.Current.Step(0f);
    }

    private void visit()
    {
        collectRewards();
        while (m_secondsLeft > 0)
        {
            ask<S2C_GetHorseList>(new C2S_GetHorseList());
            lookAfterFarm();
            lookAfterHorses(isLeaving: false);
            if (race())
                continue;

            // Everybody is tired or busy.
            spend(60);
            diary.noteIdle(1);
        }

        collectRewards();
        lookAfterHorses(isLeaving: true);
    }

    private bool race()
    {
        RaceRow row = chooseRace();
        LocalMyHorse? horse = findRunner(row);
        if (horse is null || gold < row.fee)
            return false;

        string uuid = horse.uuid;
        if (horse.condition < GoodCondition)
            feed(horse);
        if (ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = row.id, eMode = eRaceMode.Normal }) is not { } entered
            || ask<S2C_RaceStart>(new C2S_RaceStart { raceId = row.id, myHorseUuid = uuid, eMode = eRaceMode.Normal }) is not { exhaustHorseShoeId: 0 })
        {
            return false;
        }

        RaceReport.Runner mine = run(row, horse, entered.aiHorses);
        spend(Math.Min(mine.time, 200f) + SecondsAroundRace);
        settle(row, uuid, mine);
        return true;
    }

    /// <summary>The next one of the road. Who has lost ten times there runs an easy race in between, to win something.</summary>
    private RaceRow chooseRace()
    {
        bool isTiredOfLosing = diary.drought >= RacesToBearLosing && diary.drought % 2 == 0;
        return isTiredOfLosing ? findLightRaces(1, nextRace.tournamentId - 1).FirstOrDefault(nextRace) : nextRace;
    }

    private RaceReport.Runner run(RaceRow row, LocalMyHorse horse, LocalAiHorses rivals)
    {
        var buffs = m_server.ask<S2C_GetCurItemEffect>(new C2S_GetCurItemEffect { eMode = eRaceMode.Normal })!.buffDictionary;
        float penalty = db<RaceRankingRecordDB>(eDB.RaceRankingRecord).findPenaltyPoint(horse.uuid, row.id);
        RaceSceneData.AiHorseData mine = RaceSetup.describe(horse, row, farms.getCurItem(), buffs, penalty, eGameWatchType.Manual);
        RaceSceneData data = RaceSetup.create(row, mine, rivals, eGameWatchType.Manual);
        RaceReport.Runner result = m_run(data, m_skill);
        RandomSource.Current = m_random;
        return result;
    }

    /// <summary>All that the results bring.</summary>
    private void settle(RaceRow row, string uuid, RaceReport.Runner mine)
    {
        diary.noteRace(row.id, mine.place);
        ask<S2C_ReceiveRaceResultBox>(new C2S_ReceiveRaceResultBox { raceId = row.id, myHorseRanking = mine.place, horseUuid = uuid });
        var result = ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward
        {
            raceId = row.id,
            myHorseRanking = mine.place,
            horseUuid = uuid,
            eMode = eRaceMode.Normal,
            eInjury = mine.isInjured ? eItemEvent.RaceInjury : eItemEvent.None,
        });
        ask<S2C_ReceiveRaceResultCrown>(new C2S_ReceiveRaceResultCrown { ranking = mine.place });
        gainExp(row.rewardExp);
        ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.SingleRace });
        int prize = tables.getTable<RaceRewardTable>(eTable.RaceRewardTable).find(row.horseCount, mine.place)?.parseGold(row.rewardGold) ?? 0;
        progress(eMission.AnyRace);
        progress(eMission.SingleRace, row.id);
        progress(eMission.RaceLength, GameHelper.getRealTrackLength(row.trackLength));
        progress(eMission.GetRaceReward, prize);
        progress(eMission.SingleRaceRank, row.id, mine.place);
        if (mine.isInjured)
            ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = uuid, eEvent = eItemEvent.RaceInjury });

        int neededPlace = tables.getRow<RaceRow>(eTable.Race, row.nextRaceId)?.needRanking ?? 0;
        bool isLast = neededPlace == 0;
        if ((row == nextRace && mine.place <= Math.Max(neededPlace, 1)) || championDay is not null)
            diary.noteMove(row.id);
        if (isLast && mine.place == 1)
            championDay ??= diary.days.Count;
        if (championDay is not null)
        {
            // A champion runs where his horse carries the least weight.
            m_raceId = findLightRaces(LastCountry - 3, LastCountry).ThenBy(_ => m_random.Value).First().id;
            return;
        }

        if (result?.newOpenRaceId is not > 0)
            return;

        m_raceId = result.newOpenRaceId;
        if (tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(row.clearRewardBundleId) is [{ itemId: var id }, ..]
            && (tables.getRow<ItemRow>(eTable.Item, id)?.parentsType != (int)eItem.Horse || makeRoom()))
        {
            ask<S2C_ReceiveResultRewardItem>(new C2S_ReceiveResultRewardItem { raceId = row.id });
        }
    }

    /// <summary>Races that the best horse may run, those first in which it carries the least weight.</summary>
    private IOrderedEnumerable<RaceRow> findLightRaces(int firstCountry, int lastCountry)
    {
        var records = db<RaceRankingRecordDB>(eDB.RaceRankingRecord);
        LocalMyHorse best = adults.MaxBy(static horse => horse.stat.totalStat)!;
        return tables.getRowList<RaceRow>(eTable.Race)
            .Where(row => row.raceType == (int)eRaceMode.Normal && row.tournamentId >= firstCountry && row.tournamentId <= lastCountry && row.isSatisfiedNeedHorseGrade(best.grade))
            .OrderBy(row => (int)(records.findPenaltyPoint(best.uuid, row.id) / tables.getRow<RacePenaltyRow>(eTable.RacePenalty, row.racePenaltyId)!.penaltyPoint));
    }

    private void spend(double seconds)
    {
        m_clock.Advance(TimeSpan.FromSeconds(seconds));
        m_secondsLeft -= seconds;
    }

    private T db<T>(eDB key)
        where T : LocalDB => m_server.getDB<T>(key.ToString());

    /// <summary>Asks, and writes down what it cost or brought.</summary>
    private T? ask<T>(C2S request)
        where T : S2C
    {
        (long goldBefore, long gemsBefore) = (gold, gems);
        T? answer = m_server.ask<T>(request);
        if (gold != goldBefore || gems != gemsBefore)
            diary.noteMoney(((eProtocol)request.pid).ToString(), gold - goldBefore, gems - gemsBefore);
        return answer;
    }

    private void progress(eMission mission, int value1 = 0, int value2 = 0) =>
        ask<S2C_ProgressMission>(new C2S_ProgressMission { missionType = mission, value1 = value1, value2 = value2 });

    private void gainExp(int exp) => ask<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new LevelExp(0, exp) });
}
