/*
 * Plays a run of days against an in-process server, with a manual clock in place of real time. For
 * each visit, play sets the clock and adds to the time budget, then visit looks after farm and
 * horses and races until that budget is gone. The ask method sends a request, charges its seconds
 * to clock and budget together and notes changes of gold and gems in the diary. A race goes from
 * findRunner through prepare and run to settle, which also picks the next m_raceId. Dispose comes
 * last, as it saves the data and removes the server.
 */
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Season;

namespace Fernhoof.Simulation;

/// <summary>
/// Plays day after day as a thinking person does, through requests alone. The other parts of this class look after the
/// horses and the farm.
/// </summary>
public sealed partial class DayPlayer : IDisposable
{
    private const int FirstLateCountry = 12;
    private const int ChampionRace = 1505;
    private const int MiddleRace = 3;
    private const int TrialsEach = 6;
    private const float GoodCondition = 75f;
    private const float LeastCondition = 45f;

    private static readonly DateTime FirstMorning = new(2026, 5, 4, 8, 0, 0, DateTimeKind.Local);

    private readonly ManualClock m_clock = new(FirstMorning);
    private readonly DayServer m_server = new();
    private readonly Func<RaceSceneData, int, RaceReport.Runner> m_run;
    private readonly RandomSource m_random;
    private readonly DayHabits m_habits;
    private readonly HashSet<string> m_firstHorses;
    /// <summary>
    /// Highest total stat seen so far among the horses in m_firstHorses. It only rises, so selling
    /// the best of them does not lower the mark that a foal has to beat.
    /// </summary>
    private int m_bestFirst;
    private int m_raceId = 101;
    /// <summary>
    /// Budget of the visit. A race that has begun is paid in full, so this can fall below zero, and
    /// the debt shortens the next visit because play adds to the value instead of resetting it.
    /// </summary>
    private double m_secondsLeft;
    /// <summary>
    /// Training, breeding and lending are measured against this time, so it has to be set before
    /// each visit begins.
    /// </summary>
    private DateTime m_nextVisit;

    /// <param name="habits">How he plays.</param>
    /// <param name="seed">Of everything that chance decides.</param>
    /// <param name="run">Tells how the player's horse comes in. The number is the race's own luck.</param>
    /// <param name="store">Where the farm is kept.</param>
    public DayPlayer(DayHabits habits, int seed, Func<RaceSceneData, int, RaceReport.Runner> run, PreferenceStore store)
    {
        (m_habits, m_run) = (habits, run);
        Clock.Current = m_clock;
        PreferenceStore.Current = store;
        RandomSource.Current = m_random = new RandomSource(seed);
        // In the world of the races: waits go by the clock of the current one, so a second world would stop the player's taps.
        World.Current.Add(new SceneObject("Server") { Components = [m_server] });
        m_server.initialize(AESSettings.instance.db);
        // Both requests go straight to the server and not through ask, so the setup takes no time
        // and leaves no money notes in the diary. The first horses can be listed only afterwards.
        m_server.ask<S2C_FirstBorn>(new C2S_FirstBorn());
        m_server.ask<S2C_BeginTutorial>(new C2S_BeginTutorial { tutorialType = eTutorialType.Complete });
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

    public void play(int days)
    {
        for (int day = 1; day <= days; day++)
        {
            diary.beginDay(day);
            m_clock.Set(FirstMorning.AddDays(day - 1));
            if (ask<S2C_Login>(new C2S_Login()) is { isNextDayLogin: true })
                ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.LoginGame });

            for (int i = 0; i < m_habits.visits; i++)
            {
                m_clock.Set(findVisit(day, i));
                m_nextVisit = i + 1 < m_habits.visits ? findVisit(day, i + 1) : findVisit(day + 1, 0);
                // The minutes of a day are shared evenly: 30 minutes over 3 visits add 600 seconds
                // each. The login above has already been charged by then.
                m_secondsLeft += m_habits.minutes * 60 / m_habits.visits;
                visit();
            }

            endDay(diary.days[^1]);
        }
    }

    public void Dispose()
    {
        // Saving comes first, while the server object is still in the world.
        m_server.saveUsedDBs();
        m_server.Owner.Destroy();
        World.Current.Step(0f);
    }

    private void endDay(DayDiary.Day day)
    {
        // TryAdd keeps the first day on which a grade was owned, and later days do not overwrite
        // it. The same holds for betterFoalDay through ??=.
        adults.ForEach(horse => diary.grades.TryAdd(horse.grade, day.number));
        if (isFoalBetter())
            diary.betterFoalDay ??= day.number;
        (day.raceId, day.gold, day.gems, day.level, day.bestHorse) = (m_raceId, gold, gems, level, describeBest());
        day.passLevel = db<SeasonPassDB>(eDB.SeasonPass).levelExp.level;
        day.wishes = findWishes();
    }

    /// <summary>
    /// Visits are spread from 8:00 over 14 hours, and the end itself is never reached: 2 visits
    /// fall at 8:00 and 15:00. The day counts from 1, the number from 0.
    /// </summary>
    private DateTime findVisit(int day, int number) => FirstMorning.AddDays(day - 1).AddHours(number * 14.0 / m_habits.visits);

    private void visit()
    {
        collectRewards();
        work();
        while (m_secondsLeft > 0)
        {
            ask<S2C_GetHorseList>(new C2S_GetHorseList());
            lookAfterFarm();
            lookAfterHorses(isLeaving: false);
            if (race())
                continue;

            // Everybody is tired or busy.
            spend(60);
            // Reached only when no race was run. The minute charged above lets horses recover or
            // come back, and brings the loop to its end even if nothing else took time.
            diary.days[^1].idleMinutes++;
        }

        collectRewards();
        ask<S2C_GetHorseList>(new C2S_GetHorseList());
        // Once the budget is spent, even the next runner may be trained, bred or lent, provided
        // that he is ready again by m_nextVisit. What this costs still counts, and so shortens the
        // next visit.
        lookAfterHorses(isLeaving: true);
    }

    private bool race()
    {
        RaceRow row = nextRace;
        LocalMyHorse? horse = findRunner(row);
        if (horse is null || gold < row.fee)
            return false;

        string uuid = horse.uuid;
        // Ability and penalty are worked out again after each meal, so feeding stops as soon as
        // the horse no longer needs it, or when feed fails.
        while (WinChances.needsFeed(findStat(horse, row, findPenalty(horse, row)), row.trackLength) && feed(horse))
            continue;
        // The runner may have been chosen below this condition because feed was at hand, so it is
        // checked again after the meals.
        if (horse.condition < LeastCondition)
            return false;
        // The entry supplies the rivals, and the start has to succeed too. An answer that names an
        // exhausted horseshoe counts as no race, and visit then lets a minute pass.
        if (ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = row.id, eMode = eRaceMode.Normal }) is not { } entered
            || ask<S2C_RaceStart>(new C2S_RaceStart { raceId = row.id, myHorseUuid = uuid, eMode = eRaceMode.Normal }) is not { exhaustHorseShoeId: 0 })
        {
            return false;
        }

        RaceSceneData race = prepare(row, horse, entered.aiHorses, findPenalty(horse, row));
        // The chance is taken before the race is run, so the diary can compare forecast and place.
        // Horse numbers start at 1, the list at 0.
        float chance = ShownChances.find(race, entered.riding)[race.myHorseNumber - 1];
        RaceReport.Runner mine = run(race);
        diary.noteRace(row.id, mine.place, chance);
        // The player watches for 200 seconds at most: a race of 230 seconds costs 200, plus the
        // time around it.
        spend(Math.Min(mine.time, 200f) + m_habits.secondsAroundRace);
        settle(row, uuid, mine);
        return true;
    }

    private RaceSceneData prepare(RaceRow row, LocalMyHorse horse, LocalAiHorses rivals, float penalty)
    {
        RaceSceneData.AiHorseData mine = RaceSetup.describe(horse, findStat(horse, row, penalty), farms.getCurItem(), eGameWatchType.Manual);
        return RaceSetup.create(row, mine, rivals, eGameWatchType.Manual);
    }

    /// <summary>
    /// Asks the server directly, because findRunner calls this for one horse after another and
    /// comparing them must not use up the player's time.
    /// </summary>
    private RaceHorseStat findStat(LocalMyHorse horse, RaceRow row, float penalty) => RunnerAbilities.calcStat(
        horse, row, m_server.ask<S2C_GetCurItemEffect>(new C2S_GetCurItemEffect { eMode = eRaceMode.Normal })!.buffDictionary, penalty);

    private RaceReport.Runner run(RaceSceneData race)
    {
        RaceReport.Runner result = m_run(race, m_random.Range(0, int.MaxValue));
        // Whatever source the run left as the current one, the player's own is put back, so that
        // later draws go on in the sequence of his seed.
        RandomSource.Current = m_random;
        return result;
    }

    private float findPenalty(LocalMyHorse horse, RaceRow row) => db<RaceRankingRecordDB>(eDB.RaceRankingRecord).findPenaltyPoint(horse.uuid, row.id);

    /// <summary>Tells what the weight of earlier wins costs the best horse. None of these races happened.</summary>
    private void tryWeights(RaceRow row)
    {
        LocalMyHorse best = adults.Where(horse => row.isSatisfiedNeedHorseGrade(horse.grade)).MaxBy(static horse => horse.stat.totalStat)!;
        float point = tables.getRow<RaceSettingRow>(eTable.RaceSettings, 1)!.getPenaltyPoint(1);
        // Makes 18 trials, six each with the weight of 0, 1 and 2 wins. With a point of 1.5 the
        // penalties are 0, 1.5 and 3. Rivals are drawn anew each time, and no time is charged.
        for (int i = 0; i < 3 * TrialsEach; i++)
        {
            var rivals = new LocalAiHorses();
            RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount, 0f, []);
            diary.trials.Add(new() { wins = i % 3, isWon = run(prepare(row, best, rivals, i % 3 * point)).place == 1 });
        }
    }

    /// <summary>All that the results bring.</summary>
    private void settle(RaceRow row, string uuid, RaceReport.Runner mine)
    {
        ask<S2C_ReceiveRaceResultBox>(new C2S_ReceiveRaceResultBox { raceId = row.id, myHorseRanking = mine.place, horseUuid = uuid });
        var result = ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward
        {
            raceId = row.id,
            myHorseRanking = mine.place,
            horseUuid = uuid,
            eMode = eRaceMode.Normal,
            eInjury = mine.isInjured ? eItemEvent.RaceInjury : eItemEvent.None,
            riding = mine.riding,
        });
        ask<S2C_ReceiveRaceResultCrown>(new C2S_ReceiveRaceResultCrown { ranking = mine.place });
        gainExp(row.rewardExp);
        ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.SingleRace });
        foreach ((eMission mission, int value1, int value2) in MissionRaces.findDeeds(row, mine.place, row.findPrize(mine.place)))
            progress(mission, value1, value2);
        if (mine.isInjured)
            ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = uuid, eEvent = eItemEvent.RaceInjury });

        if (row.tourNameNum == MiddleRace && result?.newOpenRaceId > 0)
            tryWeights(row);
        // True when there is no next race at all, or when the next row only marks the end of the
        // road.
        bool isLast = tables.getRow<RaceRow>(eTable.Race, row.nextRaceId) is not { isEndOfRoad: false };
        if (isLast && mine.place == 1)
            diary.championDay ??= diary.days.Count;
        // From the first title on the two kinds of race alternate: after the last race comes a
        // light one, drawn by chance among equals, and after any other the ChampionRace.
        if (diary.championDay is not null)
        {
            // A champion defends his title, and in between runs where his horse carries the least weight.
            m_raceId = isLast ? findLightRaces().ThenBy(_ => m_random.Value).First().id : ChampionRace;
            return;
        }

        // Without a newly opened race m_raceId stays as it is, and the same race is tried again.
        if (result?.newOpenRaceId is not > 0)
            return;

        m_raceId = result.newOpenRaceId;
        // Only the first item of the bundle is looked at. If it is a horse, the stable needs room
        // first, and without room the reward is not asked for.
        if (tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(row.clearRewardBundleId) is [{ itemId: var id }, ..]
            && (tables.getRow<ItemRow>(eTable.Item, id)?.parentsType != (int)eItem.Horse || makeRoom()))
        {
            ask<S2C_ReceiveResultRewardItem>(new C2S_ReceiveResultRewardItem { raceId = row.id });
        }
    }

    /// <summary>Races of the last countries that the best horse may run, those first in which it carries the least weight.</summary>
    private IOrderedEnumerable<RaceRow> findLightRaces()
    {
        LocalMyHorse best = adults.MaxBy(static horse => horse.stat.totalStat)!;
        return tables.getRowList<RaceRow>(eTable.Race)
            .Where(row => row.mode == eRaceMode.Normal && row.tournamentId >= FirstLateCountry && row.id < ChampionRace && row.isSatisfiedNeedHorseGrade(best.grade))
            .OrderBy(row => (int)(findPenalty(best, row) / tables.getRow<RacePenaltyRow>(eTable.RacePenalty, row.racePenaltyId)!.penaltyPoint));
    }

    private void spend(double seconds)
    {
        m_clock.Advance(TimeSpan.FromSeconds(seconds));
        m_secondsLeft -= seconds;
    }

    private T db<T>(eDB key)
        where T : LocalDB => m_server.getDB<T>(key.ToString());

    /// <summary>Asks, takes a person's time for it, and writes down what it cost or brought.</summary>
    private T? ask<T>(C2S request)
        where T : S2C
    {
        (long goldBefore, long gemsBefore) = (gold, gems);
        T? answer = m_server.ask<T>(request);
        // Compared before the check for a refusal, so any change of money is noted. A refused
        // request takes no time.
        if (gold != goldBefore || gems != gemsBefore)
            diary.noteMoney(((eProtocol)request.pid).ToString(), gold - goldBefore, gems - gemsBefore);
        if (answer is null)
            return null;

        spend(DayPace.find(request));
        // The point is sent through ask as well and so comes back here. This ends only because
        // findPoint gives nothing for that request.
        if (SeasonSteps.findPoint(request, answer) is { } point)
            ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = point });
        return answer;
    }

    private void progress(eMission mission, int value1 = 0, int value2 = 0) =>
        ask<S2C_ProgressMission>(new C2S_ProgressMission { missionType = mission, value1 = value1, value2 = value2 });

    private void gainExp(int exp) => ask<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new LevelExp(0, exp) });
}
