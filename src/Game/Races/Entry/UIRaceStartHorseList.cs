using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// The field of a race, the favourite first. Races that are ridden show the player's runner among its rivals, races to bet
/// on a field of strangers, and leagues other players.
/// </summary>
public partial class UIRaceStartHorseList : Component
{
    /// <summary>The rows come under it.</summary>
    public SceneObject m_listParent = null!;

    private readonly List<UIRaceStartHorse> m_horses = [];
    private readonly List<UIRaceStartHorse.Data> m_horseDatas = [];

    /// <summary>How well the player rides; see <see cref="LocalRiding.share"/>.</summary>
    public float riding { get; set; }

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<UIRaceStartHorse.Data> getHorseData() => m_horseDatas;

    public void initialize(string myHorseUuid, LocalAiHorses aiHorses, int raceId)
    {
        loadHorsePrefabs(aiHorses.horseCount + 1, eResource.UIRaceStartHorse);
        refreshHorse(myHorseUuid, aiHorses, raceId);
    }

    /// <summary>The player's runner, or what it wears, has changed. Its chances are those with which it would run now.</summary>
    public void refreshHorse(string myHorseUuid, LocalAiHorses aiHorses, int raceId)
    {
        if (GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId) is not { } race)
            return;

        m_horseDatas.Clear();
        List<float> strengths = [];
        if (ItemHelper.instance.findSelectHorseByUuid(myHorseUuid) is { } mine)
        {
            RaceHorseStat stat = RaceSetup.findStat(mine, race);
            strengths.Add(WinChances.ride(stat, race.trackLength, riding));
            m_horseDatas.Add(new()
            {
                isMyHorse = true,
                stat = stat,
                name = mine.name,
                isConditionPenalty = WinChances.needsFeed(stat, race.trackLength),
            });
        }

        addAiHorses(aiHorses, markedNumber: 0);
        foreach (LocalAiHorse rival in aiHorses.getHorseEnumerator())
            strengths.Add(WinChances.rival(rival, race.trackLength));
        setOdds(WinChances.estimate(strengths));
        sortHorseByOdds();
        setHorseDatas(static (row, horse) => row.set(horse));
    }

    /// <summary>A field to bet on.</summary>
    /// <param name="betNumber">The horse of the bet, from 1; 0 for none yet.</param>
    /// <param name="aiHorses">The field.</param>
    /// <param name="equips">What the player gave that horse.</param>
    public void initializeSpin(int betNumber, LocalAiHorses aiHorses, List<LocalBaseItem> equips)
    {
        loadHorsePrefabs(aiHorses.horseCount, eResource.UIRaceRouletteHorse);
        refreshSpinHorse(betNumber, betNumber, aiHorses, equips);
    }

    /// <summary>The player looks at a runner, or has bet on another one.</summary>
    public void refreshSpinHorse(int shownNumber, int betNumber, LocalAiHorses aiHorses, List<LocalBaseItem> equips)
    {
        showBets(betNumber, aiHorses, equips);
        markHorse(shownNumber);
    }

    /// <summary>A field to bet on in which nobody is looked at yet.</summary>
    public void initializeRoulette(int betNumber, LocalAiHorses aiHorses, List<LocalBaseItem> equips)
    {
        loadHorsePrefabs(aiHorses.horseCount, eResource.UIRaceRouletteHorse);
        refreshRouletteHorse(betNumber, aiHorses, equips);
    }

    public void refreshRouletteHorse(int betNumber, LocalAiHorses aiHorses, List<LocalBaseItem> equips) => showBets(betNumber, aiHorses, equips);

    /// <summary>Players of a league, of whom one is cheered on. They stay in their order, and nobody bets.</summary>
    public void initializeLeagueCheer(int selectedNumber, LocalAiHorses aiHorses)
    {
        loadHorsePrefabs(aiHorses.horseCount, eResource.UIRaceLeagueHorse);
        m_horseDatas.Clear();
        addAiHorses(aiHorses, selectedNumber);
        setHorseDatas(static (row, horse) => row.setLeagueCheer(horse));
        if (selectedNumber > 0)
            markHorse(selectedNumber);
    }

    /// <summary>From 0; 0 also when none of them is the player's.</summary>
    public int getMyHorseRank() => Math.Max(0, m_horseDatas.FindIndex(static horse => horse.isMyHorse));

    /// <summary>In percent.</summary>
    public float getMyHorseChance() => m_horseDatas.Find(static horse => horse.isMyHorse)?.odds ?? 0f;

    /// <summary>Feed would clearly help it in this race.</summary>
    public bool isMyHorseHungry() => m_horseDatas.Exists(static horse => horse is { isMyHorse: true, isConditionPenalty: true });

    private void setOdds(float[] chances)
    {
        for (int i = 0; i < m_horseDatas.Count; i++)
            m_horseDatas[i].odds = chances[i];
    }

    private void addAiHorses(LocalAiHorses field, int markedNumber)
    {
        int number = 0;
        foreach (LocalAiHorse horse in field.getHorseEnumerator())
        {
            number++;
            string poolName = RaceSetup.findName(horse.namePoolId);
            m_horseDatas.Add(new()
            {
                isMyHorse = number == markedNumber,
                stat = horse.stat,
                name = poolName.Length > 0 ? poolName : horse.horseName,
                horseNumber = number,
                userAvatarUrl = horse.avatarUrl,
                userCountry = horse.country,
                userRank = number,
            });
        }
    }

    private void showBets(int betNumber, LocalAiHorses aiHorses, List<LocalBaseItem> equips)
    {
        m_horseDatas.Clear();
        addAiHorses(aiHorses, betNumber);
        calcSpinOdds(equips);
        sortHorseByOdds();
        setHorseDatas(static (row, horse) => row.setSpin(horse));
    }

    private void calcSpinOdds(List<LocalBaseItem> equips)
    {
        Dictionary<eBuff, float> buffs = FarmHorseController.getInstance().getBuffList(0, null, equips, eRaceMode.Spin) ?? [];
        eTrackLength length = GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, SpinBet.raceId)?.trackLength ?? default;
        setOdds(WinChances.estimate(
            [.. m_horseDatas.Select(horse => horse.isMyHorse ? horse.stat.calcOddsWithEffect(buffs) : horse.stat.calcOdds())],
            RunnerOdds.findPower(length)));
    }

    /// <summary>Horses of equal chances keep their order.</summary>
    private void sortHorseByOdds()
    {
        UIRaceStartHorse.Data[] sorted = [.. m_horseDatas.OrderByDescending(static horse => horse.odds)];
        m_horseDatas.Clear();
        m_horseDatas.AddRange(sorted);
    }

    /// <summary>Rows are made once: a field keeps its size while it is shown.</summary>
    private void loadHorsePrefabs(int count, eResource resource)
    {
        while (m_horses.Count < count && GameResourceHelper.spawn<UIRaceStartHorse>(resource) is { } row)
        {
            UIHelper.setParent(m_listParent, row, SetParentOption.notFullAndReset());
            m_horses.Add(row);
        }
    }

    private void setHorseDatas(Action<UIRaceStartHorse, UIRaceStartHorse.Data> draw)
    {
        for (int i = 0; i < m_horses.Count; i++)
        {
            m_horses[i].Owner.SetActive(i < m_horseDatas.Count);
            if (i < m_horseDatas.Count)
                draw(m_horses[i], m_horseDatas[i]);
        }
    }

    /// <summary>Without a number the first horse is looked at.</summary>
    private void markHorse(int number)
    {
        for (int i = 0; i < Math.Min(m_horses.Count, m_horseDatas.Count); i++)
            m_horses[i].setSelectHorseNumber(m_horseDatas[i].horseNumber == Math.Max(1, number));
    }
}
