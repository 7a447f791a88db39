/*
 * Reads the main mission table and answers questions about its rows. parse turns the cells of one
 * line into a MainMissionRow, and loadDone then works out the last chapter once, so getLastChapter
 * needs no search. LocalMainMission takes its missions and goals from a row, while LocalMissions
 * uses the before and next lists to decide what opens.
 */
namespace Fernhoof.Missions;

public class MainMissionRow : TableRow
{
    /// <summary>
    /// Grows only together with m_missionCounts, in addMission, so one index fits both lists.
    /// </summary>
    private readonly List<int> m_missionIds = [];
    private readonly List<int> m_missionCounts = [];

    public int chapter { get; private set; }

    /// <summary>Player level that the chapter needs.</summary>
    public int playerLevel { get; private set; }

    public int tutorialEventId { get; private set; }
    public int nameId { get; private set; }
    public int desStartId { get; private set; }
    public int desEndId { get; private set; }
    public int characterSpriteId { get; private set; }
    public int getExp { get; private set; }
    public int rewardBundleId { get; private set; }

    /// <summary>Rows of this table that must be done first; 0: none.</summary>
    public IReadOnlyList<int> beforeMissionIds { get; private set; } = [];

    /// <summary>Rows of this table that open next.</summary>
    public IReadOnlyList<int> nextMissionIds { get; private set; } = [];

    public IReadOnlyList<int> missionIds => m_missionIds;

    /// <summary>The goals, place by place with the missions.</summary>
    public IReadOnlyList<int> missionCounts => m_missionCounts;

    /// <summary>
    /// Each read moves column on, so the order of these statements must match the order of the
    /// table's columns; a column added in the middle needs its read at the same place.
    /// </summary>
    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        chapter = toInt(cells, ref column);
        playerLevel = toInt(cells, ref column);
        // C# evaluates arguments from left to right, so the id is read before the count. The three
        // pairs are read even when unused, which keeps column right for what follows.
        addMission(toInt(cells, ref column), toInt(cells, ref column));
        addMission(toInt(cells, ref column), toInt(cells, ref column));
        addMission(toInt(cells, ref column), toInt(cells, ref column));
        tutorialEventId = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
        desStartId = toInt(cells, ref column);
        desEndId = toInt(cells, ref column);
        characterSpriteId = toInt(cells, ref column);
        getExp = toInt(cells, ref column);
        rewardBundleId = toInt(cells, ref column);
        beforeMissionIds = toList<int>(cells, ',', ref column) ?? [];
        nextMissionIds = toList<int>(cells, ',', ref column) ?? [];
    }

    /// <summary>
    /// Gives the goal of the first place that holds this mission, or 0 when the row does not have
    /// it.
    /// </summary>
    public int findMissionCount(int missionId)
    {
        int index = m_missionIds.IndexOf(missionId);
        return index < 0 ? 0 : m_missionCounts[index];
    }

    // The first mission always counts; an unused further one is written as 0, 0.
    private void addMission(int id, int count)
    {
        if (m_missionIds.Count > 0 && id == 0)
            return;

        m_missionIds.Add(id);
        m_missionCounts.Add(count);
    }
}

public class MainMissionTable : Table<MainMissionRow>
{
    private int m_lastChapter;

    /// <summary>
    /// With the flag set, rows that wait for another mission are left out, judged by the first
    /// entry alone: an empty list or [0] stays, [12] goes. Without it, all rows of the chapter are
    /// returned.
    /// </summary>
    public List<MainMissionRow> findRowsListByChapter(int chapter, bool isRemoveNeedBeforeMission) => [.. rows.Where(row =>
        row.chapter == chapter && !(isRemoveNeedBeforeMission && row.beforeMissionIds.FirstOrDefault() != 0))];

    public int getLastChapter() => m_lastChapter;

    /// <summary>0 for a chapter that does not exist.</summary>
    public int getChapterPlayerLevel(int chapter) => rows.FirstOrDefault(row => row.chapter == chapter)?.playerLevel ?? 0;

    protected override void loadDone()
    {
        base.loadDone();

        // Max throws on an empty sequence of int; DefaultIfEmpty supplies a 0, so an empty table
        // has last chapter 0.
        m_lastChapter = rows.Select(row => row.chapter).DefaultIfEmpty().Max();
    }
}
