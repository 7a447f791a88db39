/*
 * Keeps the player's current season, level, experience and reward states, and moves them along
 * with the schedule. checkLogin runs checkSeason, which compares today's scheduled id with the
 * stored one and then clears the season, creates a new one or just puts back a missing timer.
 * Clearing and creating both begin by sweeping earned but untaken rewards into the presents list,
 * because the sweep reads the season id, level and reward states that are about to change. The
 * level and m_passId describe the same table row, so they have to change together.
 */
namespace Fernhoof.Season;

/// <summary>The season that is being played and how far the player's pass has come in it.</summary>
public class SeasonPassDB : LocalDB
{
    [Serialized] private LevelExp m_levelExp = new(0, 0);
    [Serialized] private bool m_isUpgraded;
    [Serialized] private int m_seasonId;
    [Serialized] private int m_passId;
    /// <summary>
    /// Ticks of midnight on the day createSeason ran for this player, not the scheduled start:
    /// whoever first logs in on the third day gets the third day. 0 between seasons.
    /// </summary>
    [Serialized] private long m_createSeasonDate;
    [Serialized] private LocalSeasonPassRewards m_rewards = new();
    [Serialized] private List<LocalSeasonPresent> m_presents = [];

    public LevelExp levelExp => m_levelExp;

    /// <summary>The premium pass was bought. It stays for later seasons.</summary>
    public bool isUpgraded { get => m_isUpgraded; set => m_isUpgraded = value; }

    /// <summary>0 between seasons.</summary>
    public int seasonId => m_seasonId;

    /// <summary>Table row of the current level.</summary>
    public int passId => m_passId;
    public LocalSeasonPassRewards rewards => m_rewards;

    /// <summary>Rewards of earlier seasons that were earned and not taken.</summary>
    public List<LocalSeasonPresent> presents => m_presents;

    public override void shiftTimes(TimeShift shift) => m_createSeasonDate = shift.moveDay(m_createSeasonDate);

    public void checkLogin(CoolTimeDB coolTimeDB) => checkSeason(coolTimeDB);

    /// <summary>Starts, keeps or ends a season as the schedule says for today.</summary>
    public void checkSeason(CoolTimeDB coolTimeDB)
    {
        int todayId = GameTableHelper.instance.getTable<SeasonPassScheduleTable>(eTable.SeasonPassSchedule).findTodaySeasonId();
        // Repeated seasons have ids that count on, so a new round differs from the stored id and
        // starts afresh: with 4 rows, row 2 comes back as id 6.
        if (todayId <= 0)
            clearSeason(coolTimeDB);
        else if (todayId != m_seasonId)
            createSeason(coolTimeDB, todayId);
        else if (string.IsNullOrEmpty(coolTimeDB.seasonPassUuid))
            addSeasonPassCoolTime(coolTimeDB);
    }

    public void createSeason(CoolTimeDB coolTimeDB, int seasonId)
    {
        keepUnfetchedRewards();
        // Set before initLevelExp and addSeasonPassCoolTime, which both look up their rows by it.
        m_seasonId = seasonId;
        m_createSeasonDate = Clock.Current.Now.Date.Ticks;
        initLevelExp(1);
        m_rewards.initialize(seasonId);
        addSeasonPassCoolTime(coolTimeDB);
    }

    public void clearSeason(CoolTimeDB coolTimeDB)
    {
        keepUnfetchedRewards();
        m_seasonId = 0;
        m_passId = 0;
        m_createSeasonDate = 0;
        coolTimeDB.delSeasonPassCoolTime();
    }

    /// <summary>
    /// Without a schedule row no timer is added; checkSeason tries again on a later call as long as
    /// the timer's uuid is empty.
    /// </summary>
    public void addSeasonPassCoolTime(CoolTimeDB coolTimeDB)
    {
        if (GameTableHelper.instance.getRow<SeasonPassScheduleRow>(eTable.SeasonPassSchedule, m_seasonId) is { } row)
            coolTimeDB.addSeasonPassCoolTime(row.endTick);
    }

    public void initLevelExp(int level)
    {
        m_levelExp = new LevelExp(level, 0);
        m_passId = getRewardTable().findRowId(m_seasonId, level);
    }

    /// <summary>Whether the season started today.</summary>
    public bool isCreateSeasonDay() => m_createSeasonDate != 0 && m_createSeasonDate == Clock.Current.Now.Date.Ticks;

    /// <summary>May climb several levels; at the last one the experience stops at its maximum.</summary>
    public void addExp(int exp)
    {
        PassRewardTable table = getRewardTable();
        PassRewardRow? row = table.getRow<PassRewardRow>(m_passId);
        // Without a row for m_passId, or at the season's top level, the experience is dropped.
        if (row == null || table.isMaxLevel(m_seasonId, m_levelExp.level))
            return;

        m_levelExp.exp += exp;
        while (m_levelExp.exp >= row.needPassExp)
        {
            PassRewardRow? next = row.nextId == 0 ? null : table.getRow<PassRewardRow>(row.nextId);
            if (next == null)
            {
                // There is no next row to climb to, so the surplus is cut off and the bar stays
                // full.
                m_levelExp.exp = row.needPassExp;
                return;
            }
            // The need of the level being left is subtracted, and the rest counts towards the
            // next. With needs of 100 and 150, 270 points at level 1 leave 170 at level 2, then 20
            // at level 3.
            m_levelExp.level = next.passLevel;
            m_levelExp.exp -= row.needPassExp;
            m_passId = next.id;
            row = next;
        }
    }

    private void keepUnfetchedRewards()
    {
        // The current level counts as earned, so at level 5 the rows of levels 1 to 5 are swept.
        foreach (PassRewardRow row in getRewardTable().findRowsBySeasonId(m_seasonId).Where(row => row.passLevel <= m_levelExp.level))
        {
            keep(row, isPremium: false);
            if (m_isUpgraded)
                keep(row, isPremium: true);
        }
    }

    private void keep(PassRewardRow row, bool isPremium)
    {
        // A reward that m_rewards does not know gives null, which also differs from NotReceived,
        // and is skipped.
        if (m_rewards.findReward(row.id)?.getStatus(isPremium) != LocalSeasonPassReward.eStatus.NotReceived)
            return;

        // Marking it received keeps a later sweep, or the pass itself, from giving the same reward
        // again.
        m_rewards.setReceived(row.id, isPremium);
        int itemId = row.getRewardId(isPremium), count = row.getRewardCount(isPremium);
        bool isStacked = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, itemId) is { state: not 0 };
        // Stacked items share one entry: 50 and then 30 of the same item become 80. Others, and
        // items without a row, get an entry per reward.
        if (isStacked && m_presents.Find(present => present.itemId == itemId) is { } same)
            same.count += count;
        else
            m_presents.Add(new LocalSeasonPresent(itemId, count));
    }

    private static PassRewardTable getRewardTable() => GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward);
}
