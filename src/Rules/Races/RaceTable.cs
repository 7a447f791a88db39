namespace Fernhoof.Races;

/// <summary>A race that the player can enter.</summary>
public class RaceRow : TableRow
{
    /// <summary>As the table has it; see <see cref="mode"/>.</summary>
    public int raceType { get; private set; }

    public int nameId { get; private set; }
    public int tournamentId { get; private set; }

    /// <summary>The number in the tournament's name.</summary>
    public int tourNameNum { get; private set; }

    public ePreferenceTrack trackType { get; private set; }
    public eTrackLength trackLength { get; private set; }

    /// <summary>Runners; gates count from 1.</summary>
    public int horseCount { get; private set; }

    public int fee { get; private set; }

    /// <summary>For the winner; the race reward table gives the share of each place.</summary>
    public int rewardGold { get; private set; }

    public int rewardCash { get; private set; }
    public int rewardExp { get; private set; }

    /// <summary>The race whose results open this one; 0: open from the start.</summary>
    public int needRankingRaceId { get; private set; }

    /// <summary>The place that counts there. Of a league race <see cref="ticketId"/>.</summary>
    public int needRanking { get; private set; }

    public int needRankingCount { get; private set; }

    /// <summary>Row of the race horse table; below 1: the runners are drawn by botGradePick.</summary>
    public int ai { get; private set; }

    /// <summary>0: none.</summary>
    public int racePenaltyId { get; private set; }

    public int raceAdvantageId { get; private set; }

    /// <summary>0: none.</summary>
    public int clearRewardBundleId { get; private set; }

    public int rewardBox_Id { get; private set; }
    public int rewardBox_Id2 { get; private set; }
    public int rewardBox_Id3 { get; private set; }

    /// <summary>Condition that the race costs the horse.</summary>
    public int minusCondition { get; private set; }

    public int resourceId { get; private set; }

    /// <summary>0: the road ends here.</summary>
    public int nextRaceId { get; private set; }

    /// <summary>As the table has it; see <see cref="weather"/>.</summary>
    public int profileId { get; private set; }

    /// <summary>Extra gems for an advert, by place.</summary>
    public IReadOnlyList<int> adsRewardCashes { get; private set; } = [];

    /// <summary>Extra experience for an advert, by place.</summary>
    public IReadOnlyList<int> adsRewardExps { get; private set; } = [];

    public IReadOnlyList<int> botGradePick { get; private set; } = [];

    /// <summary>Both grades may enter.</summary>
    public MinMax<eHorseGrade> needHorseGrades { get; private set; } = new();

    public eRaceMode mode => (eRaceMode)raceType;

    public eWeatherStatus weather => (eWeatherStatus)profileId;

    /// <summary>Item id of the ticket that a league race takes.</summary>
    public int ticketId => needRanking;

    /// <summary>Nobody can enter this one. It comes after the last race, and its being open shows that the last race is won.</summary>
    public bool isEndOfRoad => needRankingRaceId != 0 && needRanking == 0;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        raceType = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
        tournamentId = toInt(cells, ref column);
        tourNameNum = toInt(cells, ref column);
        trackType = toEnum<ePreferenceTrack>(cells, ref column);
        trackLength = toEnum<eTrackLength>(cells, ref column);
        horseCount = toInt(cells, ref column);
        fee = toInt(cells, ref column);
        rewardGold = toInt(cells, ref column);
        rewardCash = toInt(cells, ref column);
        rewardExp = toInt(cells, ref column);
        needRankingRaceId = toInt(cells, ref column);
        needRanking = toInt(cells, ref column);
        needRankingCount = toInt(cells, ref column);
        needHorseGrades = toGrades(toList<int>(cells, ',', ref column));
        ai = toInt(cells, ref column);
        racePenaltyId = toInt(cells, ref column);
        raceAdvantageId = toInt(cells, ref column);
        clearRewardBundleId = toInt(cells, ref column);
        rewardBox_Id = toInt(cells, ref column);
        rewardBox_Id2 = toInt(cells, ref column);
        rewardBox_Id3 = toInt(cells, ref column);
        minusCondition = toInt(cells, ref column);
        resourceId = toInt(cells, ref column);
        nextRaceId = toInt(cells, ref column);
        profileId = toInt(cells, ref column);
        adsRewardCashes = toList<int>(cells, ',', ref column) ?? [];
        adsRewardExps = toList<int>(cells, ',', ref column) ?? [];
        botGradePick = toList<int>(cells, ',', ref column) ?? [];
    }

    /// <summary>The gate of the player's horse.</summary>
    public int getRandMyHorseNumber() => RandomSource.Current.Range(1, horseCount + 1);

    public bool isSatisfiedNeedHorseGrade(eHorseGrade grade) =>
        needHorseGrades.min <= grade && grade <= needHorseGrades.max;

    /// <summary>The share of the race's rewards that a place earns.</summary>
    public RaceRewardRow? findReward(int ranking) =>
        GameTableHelper.instance.getTable<RaceRewardTable>(eTable.RaceRewardTable).findByRaceType(raceType, horseCount, ranking);

    /// <summary>The gold that a place earns: what is paid, counted, and told before and after the race.</summary>
    public int findPrize(int ranking) => findReward(ranking)?.parseGold(rewardGold) ?? 0;

    public void getAdsReward(int ranking, out int cash, out int exp)
    {
        cash = adsRewardCashes.ElementAtOrDefault(ranking - 1);
        exp = adsRewardExps.ElementAtOrDefault(ranking - 1);
    }

    private static MinMax<eHorseGrade> toGrades(List<int>? grades) => grades is [var min, ..]
        ? new((eHorseGrade)min, (eHorseGrade)grades[Math.Min(1, grades.Count - 1)])
        : new();
}

public class RaceTable : Table<RaceRow>
{
    /// <summary>The ids of a tournament's races in ascending order.</summary>
    public List<int> getRowsByTournamant(int tournamentId) =>
        [.. rows.Where(row => row.tournamentId == tournamentId).Select(row => row.id).Order()];

    /// <summary>0 when no race has the type.</summary>
    public int getRowRandomByType(int raceType) =>
        rows.Where(row => row.raceType == raceType).OrderBy(row => row.id).ToList().draw()?.id ?? 0;
}
