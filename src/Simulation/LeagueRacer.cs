using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Start;

namespace Fernhoof.Simulation;

/// <summary>Rides the best horse of a farm through seasons of a league, by the requests that the game's windows send, in full races.</summary>
public sealed class LeagueRacer : IDisposable
{
    /// <summary>Between two races of a visit.</summary>
    private const double MinutesEach = 3;

    /// <summary>Who rides a league race looks after the horse before.</summary>
    private const float Condition = 85f;

    private const int Neighbours = 5;
    private const float Patience = 20f;

    /// <summary>After every farm that "days" has kept.</summary>
    private static readonly DateTime s_firstMorning = new(2028, 1, 3, 0, 0, 0, DateTimeKind.Local);

    private static readonly double[] s_visits = [9, 14, 19];

    private readonly ManualClock m_clock = new(s_firstMorning);
    private readonly QuietServer m_server = new();
    private readonly RaceSimulator m_simulator;
    private readonly eLeague m_league;
    private readonly RaceRow m_row;
    private readonly bool m_isNewcomer;
    private int m_luck;

    /// <param name="simulator">Runs the races.</param>
    /// <param name="store">With the farm; without one the player begins anew.</param>
    /// <param name="league">That he enters.</param>
    /// <param name="seed">Of everything that chance decides.</param>
    public LeagueRacer(RaceSimulator simulator, PreferenceStore store, eLeague league, int seed)
    {
        (m_simulator, m_league, m_luck) = (simulator, league, seed * 100_000);
        m_row = LeagueSeasons.findRace(league)!;
        Clock.Current = m_clock;
        PreferenceStore.Current = store;
        RandomSource.Current = new RandomSource(m_luck);
        World.Current.Add(new SceneObject("Server") { Components = [m_server] });
        m_server.initialize(AESSettings.instance.db);
        m_isNewcomer = m_server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse() is null;
        if (m_isNewcomer)
            ask<S2C_FirstBorn>(new C2S_FirstBorn());

        horse = m_server.getDB<HorseDB>(nameof(eDB.Horse)).find(eHorseBio.Adult)
            .Where(horse => m_row.isSatisfiedNeedHorseGrade(horse.grade))
            .MaxBy(static horse => HorseStats.getCurrent(horse).calcOdds());
    }

    /// <summary>None when no horse of the farm may run in this league.</summary>
    public LocalMyHorse? horse { get; }

    public List<Start> starts { get; } = [];

    /// <summary>The player's places at the end of the seasons.</summary>
    public List<int> places { get; } = [];

    public void play(int seasons, int racesADay)
    {
        string board = m_league.ToString();
        int days = LeagueSeasons.getDays(board);
        while (LeagueSeasons.getProgress(board, LeagueSeasons.getCurrent(board)) > 0.5f / days)
            m_clock.Advance(TimeSpan.FromDays(1));

        DateTime firstDay = m_clock.Now;
        for (int day = 0; day <= seasons * days; day++)
        {
            m_clock.Set(firstDay.AddDays(day));
            if (day % days == 0)
                beginSeason(isFirst: day == 0);
            for (int i = 0; i < racesADay && day < seasons * days; i++)
            {
                int visit = i * s_visits.Length / racesADay;
                m_clock.Set(firstDay.AddDays(day).AddHours(s_visits[visit]).AddMinutes(i * MinutesEach));
                race();
            }
        }
    }

    public void Dispose()
    {
        m_server.Owner.Destroy();
        World.Current.Step(0f);
    }

    private void beginSeason(bool isFirst)
    {
        ask<S2C_LeagueLogin>(new C2S_LeagueLogin { mediaType = eSocialMedia.Google });
        LocalLeague league = ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.LastResult, 1)).league!;
        if (isFirst)
            return;

        places.Add(league.ranking + 1);
        ask<S2C_GetLeagueReward>(new C2S_GetLeagueReward { leagueType = m_league, currency = eCurrency.Gem });
    }

    private void race()
    {
        RandomSource.Current = new RandomSource(++m_luck);
        S2C_GetLeaderBoard page = ask<S2C_GetLeaderBoard>(board(eLeaderBoardMode.RaceField, Neighbours));
        LocalAiHorses rivals = ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = m_row.id, eMode = eRaceMode.League }).aiHorses;
        var buffs = ask<S2C_GetCurItemEffect>(new C2S_GetCurItemEffect { eMode = eRaceMode.League }).buffDictionary;
        List<LocalBaseItem> equips = m_server.getDB<FarmDB>(nameof(eDB.Farm)).farms.getCurItem();
        horse!.stat.condition = Condition;
        RaceSceneData race = RaceSetup.create(m_row, RaceSetup.describe(horse, RunnerAbilities.calcStat(horse, m_row, buffs, 0f), equips, eGameWatchType.Manual), rivals, eGameWatchType.Manual);
        RaceReport report = m_simulator.run(race, m_luck, m_isNewcomer ? RaceTapper.beginner() : RaceTapper.average());
        RaceReport.Runner mine = report.mine!;
        starts.Add(new Start
        {
            rank = page.leaderboardAroundResult!.Leaderboard.Find(static entry => entry.PlayFabId == LocalLeagueBackend.PlayerId)!.Position + 1,
            place = mine.place,
            lead = report.runners.Where(static runner => !runner.isMyHorse).Min(static runner => runner.time) - mine.time,
            length = report.runners[^1].time - report.winner.time,
        });
        ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward { raceId = m_row.id, myHorseRanking = mine.place, horseUuid = horse.uuid, eMode = eRaceMode.League });
    }

    private C2S_GetLeaderBoard board(eLeaderBoardMode mode, int count) =>
        new() { eLeagueType = m_league, maxResultsCount = count, version = (int)mode };

    /// <summary>The league service answers in a later frame.</summary>
    private T ask<T>(C2S request)
        where T : S2C
    {
        T? answer = null;
        m_server.requestCallback<T>(request, s2c => answer = s2c);
        for (float waited = 0f; answer is null && waited < Patience; waited += RaceSimulator.StepSeconds)
            World.Current.Step(RaceSimulator.StepSeconds);
        return answer ?? throw new InvalidOperationException($"{request.GetType().Name} was refused: {m_server.refusal}.");
    }

    public sealed class Start
    {
        /// <summary>On the board, before the race.</summary>
        public int rank { get; init; }

        public int place { get; init; }

        /// <summary>In seconds before the best rival; below 0 behind the winner.</summary>
        public float lead { get; init; }

        /// <summary>Of the field at the finish: seconds between the winner and the last.</summary>
        public float length { get; init; }
    }

    private sealed class QuietServer : WholeServer
    {
        public eProtocolError refusal { get; private set; }

        public override void openErrorMsgBox(int error, string errorText) => refusal = (eProtocolError)error;
    }
}
