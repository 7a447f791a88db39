/*
 * Checks that missions can be fulfilled and that the links between main missions and between
 * tutorial steps lead on without a break. Check first tests the mission rows themselves, then the
 * chapters and daily missions that refer to them, then the tutorials. Chapters and Daily both hand
 * their goals to Goal, which looks up the mission and reports problems on the row that set the
 * goal.
 */
using Fernhoof.Base;
using Fernhoof.Missions;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>Missions that can be done, one after the other to the last chapter, and tutorials.</summary>
internal static class MissionRules
{
    /// <summary>
    /// Divides two meanings of a goal: below it a number of times, from it upwards an amount. It is
    /// taken from LocalMission, so these rules follow if the limit there changes.
    /// </summary>
    private const int AmountGoal = LocalMission.FirstAmountGoal;

    /// <summary>
    /// Missions that report no amount, so a goal in the range of amounts could not be met. Their
    /// first value must be 0.
    /// </summary>
    private static readonly eMission[] s_withoutAmount =
        [eMission.AnyRace, eMission.OpenBox, eMission.FarmIncome, eMission.SellHorse, eMission.Potential];

    /// <summary>
    /// The opposite case: without a named kind, these need a goal in the range of amounts.
    /// </summary>
    private static readonly eMission[] s_amountOnly = [eMission.RaceLength, eMission.GetRaceReward];

    /// <summary>
    /// Missions whose first value must name a kind. None of them is in s_withoutAmount, which
    /// demands 0 there.
    /// </summary>
    private static readonly eMission[] s_named = [eMission.BuildUpgarde, eMission.BuildExpansion, eMission.GetHorse];

    public static void Check(TableCheck check)
    {
        foreach (MissionRow mission in check.Rows<MissionRow>(eTable.Mission))
        {
            check.Require(
                !s_named.Contains(mission.missionType) || mission.missionValue[0] > 0,
                mission, $"{mission.missionType} must name what counts: with 0 it would go on by itself.", "value1");
            check.Require(
                !s_withoutAmount.Contains(mission.missionType) || mission.missionValue[0] == 0,
                mission, $"{mission.missionType} knows no kinds: only 0 counts.", "value1");
        }

        Chapters(check);
        Daily(check);
        Tutorials(check);
    }

    /// <summary>
    /// The caller passes its own row and column because the same mission may get a different goal
    /// elsewhere: the error lies in the row that sets the count, not in the mission.
    /// </summary>
    private static void Goal(TableCheck check, MurvexHelper.TableRow row, int missionId, int count, string column)
    {
        MissionRow? mission = check.Find<MissionRow>(eTable.Mission, missionId);
        check.Require(count > 0, row, $"Mission {missionId} needs a goal.", column);
        // A mission that was not found, or one that names a kind, gets only the test for a goal
        // above 0. The split into times and amounts concerns missions with first value 0.
        if (mission == null || mission.missionValue[0] != 0)
            return;

        // The limit itself already counts as an amount: AmountGoal - 1 is the highest goal allowed
        // here and AmountGoal the lowest allowed by the next rule.
        check.Require(
            count < AmountGoal || !s_withoutAmount.Contains(mission.missionType),
            row, $"{mission.missionType} gives no amount: its goal must be below {AmountGoal}.", column);
        check.Require(
            count >= AmountGoal || !s_amountOnly.Contains(mission.missionType),
            row, $"{mission.missionType} counts an amount: its goal must be {AmountGoal} or more.", column);
    }

    /// <summary>
    /// Checks each row with its neighbours and links, then each chapter as a whole, and last the
    /// boxes and the level of chapter 2.
    /// </summary>
    private static void Chapters(TableCheck check)
    {
        MainMissionTable table = check.Table<MainMissionTable>(eTable.MainMission);
        IReadOnlyList<MainMissionRow> rows = check.Rows<MainMissionRow>(eTable.MainMission);
        for (int i = 0; i < rows.Count; i++)
        {
            MainMissionRow row = rows[i];
            // Equal chapters may follow each other, since a chapter can have several rows; only a
            // step back fails.
            check.Require(i == 0 || row.chapter >= rows[i - 1].chapter, row, "Chapters must stand in order.", "chapter");
            // No neighbour is written as a 0 in the list, not as an empty list. The loops below
            // skip that 0.
            check.Require(
                row.beforeMissionIds.Count > 0 && row.nextMissionIds.Count > 0,
                row, "A mission without others before or after it has a 0.", "beforeMissionIds");
            // Ids and counts are parallel lists, so each id needs a count at the same index.
            // Columns are numbered from 1: index 0 is reported as count1.
            for (int mission = 0; mission < row.missionIds.Count; mission++)
                Goal(check, row, row.missionIds[mission], row.missionCounts[mission], $"count{mission + 1}");

            foreach (int next in row.nextMissionIds.Where(next => next != 0))
            {
                // Comparing with "!= false" lets null through: a next mission that is not found
                // passes, and only one that was found without this id in its list fails.
                check.Require(check.Find<MainMissionRow>(eTable.MainMission, next)?.beforeMissionIds.Contains(row.id) != false,
                    row, $"Mission {next} does not name this one as before it, so it would never open.", "nextMissionIds");
            }

            // The same test in the other direction, so a link entered on one side only is reported
            // whichever side has it.
            foreach (int before in row.beforeMissionIds.Where(before => before != 0))
            {
                check.Require(check.Find<MainMissionRow>(eTable.MainMission, before)?.nextMissionIds.Contains(row.id) != false,
                    row, $"Mission {before} does not name this one as its next.", "beforeMissionIds");
            }
        }

        // Takes the number of rows as the highest level, which rests on the player table having
        // one row for each level.
        int lastLevel = check.Rows<PlayerRow>(eTable.PlayerTable).Count;
        // The row count caps the loop: if a mistyped last chapter of 1000 stood in a table of 40
        // rows, 40 chapters would be checked.
        for (int chapter = 1; chapter <= Math.Min(table.getLastChapter(), table.rowCount); chapter++)
        {
            check.Require(
                table.findRowsListByChapter(chapter, true).Count > 0,
                eTable.MainMission, $"Chapter {chapter} has no mission to begin with.");
            check.Require(
                table.getChapterPlayerLevel(chapter) <= lastLevel,
                eTable.MainMission, $"Nobody reaches the player level of chapter {chapter}.");
            check.Require(
                check.Table<MissionBoxTable>(eTable.MissionBoxTable).findRowId(chapter) != 0,
                eTable.MissionBoxTable, $"Chapter {chapter} has no box.");
        }

        // At level 1 the first login would begin with the second chapter.
        check.Require(table.getChapterPlayerLevel(2) >= 2, eTable.MainMission, "Chapter 2 needs player level 2 or more.");
        // With an empty table LastOrDefault gives null, which is not -1, so that fails too.
        check.Require(
            check.Rows<MissionBoxRow>(eTable.MissionBoxTable).LastOrDefault()?.chapterMax == -1,
            eTable.MissionBoxTable, "The last box is for all further chapters (-1).");
    }

    /// <summary>
    /// Each daily row needs a goal that fits its mission, and the rows open to a beginner must
    /// offer enough variety.
    /// </summary>
    private static void Daily(TableCheck check)
    {
        IReadOnlyList<DailyMissionRow> rows = check.Rows<DailyMissionRow>(eTable.DailyMissionTable);
        foreach (DailyMissionRow row in rows)
            Goal(check, row, row.missionId, row.missionCount, "missionCount");

        // Counts missions, not rows: two active rows for the same mission, open at level 1, add
        // only one.
        int first = rows.Where(row => row.isActive && row.playerLevelMin <= 1).Select(row => row.missionId).Distinct().Count();
        check.Require(
            first >= 6,
            eTable.DailyMissionTable, $"A new player has {first} different missions to draw from, 6 are needed.");
    }

    /// <summary>
    /// Follows the chain of each tutorial from its first step to its last, then asks for single
    /// steps by id.
    /// </summary>
    private static void Tutorials(TableCheck check)
    {
        IReadOnlyList<TutorialRow> rows = check.Rows<TutorialRow>(eTable.Tutorial);
        // None and Complete have no steps. Any other new member of eTutorialType needs a chain in
        // the table.
        foreach (eTutorialType type in Enum.GetValues<eTutorialType>().Where(type => type is not (eTutorialType.None or eTutorialType.Complete)))
        {
            // The links below are sought in this list only, so a chain cannot run on into the
            // steps of another tutorial.
            List<TutorialRow> steps = [.. rows.Where(row => row.tutorialType == type)];
            check.Require(
                steps.Count(row => row.prevId == 0) == 1 && steps.Count(row => row.nextId == 0) == 1,
                eTable.Tutorial, $"{type} needs one first and one last step.");

            // Steps beside the chain may lead back into it; the chain itself must be walked both ways.
            TutorialRow? step = steps.Find(row => row.prevId == 0);
            // The walk ends at nextId 0 or at the first broken link. A step names only one
            // predecessor and the first names 0, so with unique ids other than 0 the walk cannot
            // circle back.
            while (step != null && step.nextId != 0)
            {
                TutorialRow? next = steps.Find(row => row.id == step.nextId);
                // A next step that is missing gives null and fails here as well. The report goes
                // to the step whose nextId is wrong.
                check.Require(next?.prevId == step.id, step, "The next step does not name this one as before it.", "nextId");
                step = next?.prevId == step.id ? next : null;
            }
        }

        // The screens wait at these steps.
        foreach (int id in new[] { 114, 115, 118, 119, 150, 200, 300, 500, 501, 700, 701, 702, 703, 704 })
            check.Require(check.Find<TutorialRow>(eTable.Tutorial, id) != null, eTable.Tutorial, $"The game needs a step {id}.");
    }
}
