/*
 * Shows one part of a mission as text, with a mark and another colour once it is done. set looks
 * up the part's row, stores what the go button needs and builds the text through getText.
 * getArguments picks the values for that text by the kind of mission.
 */
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>One thing that a mission asks for.</summary>
public class UIMissionProgress : Component
{
    public Label m_textMission = null!;
    public SceneObject m_completeEffect = null!;
    public Color m_completeTextColor = Theme.Go;

    /// <summary>
    /// White only until OnWake takes over the colour that the label was built with; an unfinished
    /// part returns to that colour.
    /// </summary>
    private Color m_oriTextColor = Color.White;

    public bool isComplete { get; private set; }
    public eMission missionType { get; private set; }
    public int missionId { get; private set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    public void set(int missionId, int progress, int max)
    {
        if (tables.getRow<MissionRow>(eTable.Mission, missionId) is not { } row)
            return;

        this.missionId = missionId;
        missionType = row.missionType;
        isComplete = progress >= max;
        m_textMission.Text = getText(row, progress, max);
        m_completeEffect.SetActive(isComplete);
        setTextColor(isComplete);
    }

    public void setTextColor(bool isComplete) => m_textMission.Color = isComplete ? m_completeTextColor : m_oriTextColor;

    protected override void OnWake()
    {
        base.OnWake();
        m_oriTextColor = m_textMission.Color;
    }

    /// <summary>A level or a number of stalls is named in the text; everything else is counted behind it.</summary>
    private static string getText(MissionRow row, int progress, int max)
    {
        string text = StringHelper.get(row.missionStringId, getArguments(row, max));
        // For buildings max is already among the arguments of the text. Otherwise the count is
        // capped, so 12 of 10 is shown as 10 of 10.
        return row.missionType is eMission.BuildUpgarde or eMission.BuildExpansion
            ? text
            : StringHelper.get("mission_progress", text, StringHelper.getCommaInt(Math.Min(progress, max)), StringHelper.getCommaInt(max));
    }

    private static object?[] getArguments(MissionRow row, int max)
    {
        // Read for every kind of mission, so missionValue needs at least one entry, and two for
        // SingleRaceRank.
        int target = row.missionValue[0];
        // Training with a target names the status to be trained; with target 0 it falls through to
        // the last case and passes max. GetHorse and SingleRace pass no max here, since getText
        // adds the count behind.
        return row.missionType switch
        {
            eMission.Training when target != 0 => [StringHelper.get(tables.getRow<StatusTypeRow>(eTable.StatusTypeTable, target)?.nameId ?? 0)],
            eMission.BuildUpgarde or eMission.BuildExpansion => [getBuildingName(target), max],
            eMission.GetHorse => [target],
            eMission.GetRaceReward or eMission.RaceLength => [max],
            eMission.SingleRace => [getRaceName(target)],
            eMission.SingleRaceRank => [getRaceName(target), row.missionValue[1]],
            _ => [max],
        };
    }

    /// <summary>
    /// The first item of that kind gives the name; if there is none the name is empty.
    /// </summary>
    private static string getBuildingName(int kind) =>
        tables.getTable<ItemTable>(eTable.Item).getItemKind((int)eItem.Building, kind) is [var building, ..] ? StringHelper.get(building.nameId) : "";

    private static string getRaceName(int raceId) =>
        tables.getRow<RaceRow>(eTable.Race, raceId) is { } race ? StringHelper.get(race.nameId, race.tourNameNum) : "";
}
