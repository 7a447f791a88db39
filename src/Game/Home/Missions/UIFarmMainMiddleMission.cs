/*
 * Keeps a small panel in step with the server's list of main missions. Each update runs through
 * requestGetMainMission, which hides the mission lines, the level notice and the league link, asks
 * the server and then shows at most one of them. initializePart and recvMessage start such an
 * update, and isInit tells it whether changes may be announced with a sound or a new mark. The
 * panel's own lines and label are its memory of the last answer, so they are compared before they
 * are overwritten.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The open missions in short, over the pasture. A click shows one in full.</summary>
public class UIFarmMainMiddleMission : Component, IFarmOverlayPart
{
    /// <summary>
    /// setDetails walks over the lines and not the missions, so from the fourth mission on nothing
    /// is shown.
    /// </summary>
    private const int LineCount = 3;
    private const float LineHeight = 44f;
    private const float NoneHeight = 54f;

    private List<UIMainMissionTabItemDetail> m_detailes = [];
    private SceneObject m_detailsObj = null!;

    // Seen while there is no mission until a level is reached.
    private SceneObject m_noneObj = null!;
    private Label m_lockNextLevel = null!;

    // The way on at the end of the story.
    private SceneObject m_leagueObj = null!;

    public void initializePart() => requestGetMainMission(isInit: true);

    public void recvMessage(eMessageUI message, object? data)
    {
        // ResetButton counts as a fresh start: no sound and no new marks. Refresh announces what
        // has changed.
        if (message is eMessageUI.Refresh or eMessageUI.ResetButton)
            requestGetMainMission(isInit: message == eMessageUI.ResetButton);
    }

    public void onClick(int index) => GameUIHelper.getInstance().openMissionWindow(m_detailes[index].missionId);

    internal static UIFarmMainMiddleMission build(RectTransform rect)
    {
        var panel = new UIFarmMainMiddleMission();
        // Each line hands over its own index, and onClick looks up the mission id at the time of
        // the click. So a line can be filled with another mission without being wired again.
        panel.m_detailes = [.. Enumerable.Range(0, LineCount).Select(index => buildLine(index, () => panel.onClick(index)))];
        panel.m_detailsObj = Ui.column("Lines", RectTransform.Fill(), 5f, fits: false, panel.m_detailes.Select(static line => (SceneObject)line));
        panel.m_lockNextLevel = Ui.bold("Text", RectTransform.Fill(16f, 2f, 16f, 2f), "", 16f, align: Anchor.Left);
        panel.m_noneObj = Ui.box("None", RectTransform.TopBar(NoneHeight), Theme.Toast with { Radius = 20f }, panel.m_lockNextLevel);
        Box league = Ui.box("ToLeague", RectTransform.TopBar(NoneHeight), Theme.Toast with { Radius = 20f },
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 40f, 40f), "icon_league_3"),
            Ui.bold("Text", RectTransform.Fill(54f, 2f, 14f, 2f), StringHelper.get("system_mission_nextupdate"), 16f, align: Anchor.Left));
        Ui.pressable(league, onLeague);
        panel.m_leagueObj = league.Owner;
        return Ui.group("Missions", rect, panel.m_detailsObj, panel.m_noneObj, panel.m_leagueObj).Add(panel);
    }

    private static void onLeague() => GameMsgHelper.post(new GotoLeague(0, (int)eLeague.League3));

    private void requestGetMainMission(bool isInit)
    {
        // Everything is hidden before the request, so an answer that is missing or not successful
        // leaves the panel blank.
        m_detailsObj.SetActive(false);
        m_noneObj.SetActive(false);
        m_leagueObj.SetActive(false);
        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is not { isSuccess: true } s2c)
            return;

        // The open missions are shown only while the story is not all clear; with isAllClear set,
        // the league link wins even if the list still holds missions.
        if (!s2c.isAllClear && s2c.mainMissions.Count > 0)
        {
            setDetails(s2c.mainMissions, isInit);
            return;
        }

        if (s2c.isAllClear)
        {
            m_leagueObj.SetActive(true);
            return;
        }

        // The label holds the text of the last notice, so the comparison must come before the new
        // text is set. If level 5 is named twice the second refresh is silent; a change to level 8
        // is heard.
        string text = StringHelper.get("system_mission_nextlevel", s2c.lockNextLevel);
        // A new player's first missions come a moment after the farm. Later the farm is refreshed all the time: only news are heard.
        if (!isInit && text != m_lockNextLevel.Text)
            GameSoundHelper.post(eSfxId.SF_Message_fail);
        // With a level of 0 the box stays hidden, but the text is kept for the next comparison.
        m_noneObj.SetActive(s2c.lockNextLevel > 0);
        m_lockNextLevel.Text = text;
    }

    /// <summary>Missions that are done come first; among the others the order stays.</summary>
    private void setDetails(List<LocalMainMission> missions, bool isInit)
    {
        // The ids must be read before setData overwrites the lines. Lines keep their missions
        // while the panel shows the notice or the league link, so the comparison is with the
        // missions last listed. An empty set means that nothing was listed yet, and then no line
        // is marked.
        HashSet<int> shown = [.. m_detailes.Where(static line => line.haveMission).Select(static line => line.missionId)];
        // The sort is stable: of A, B and C with only B done, the order becomes B, A, C.
        LocalMainMission[] sorted = [.. missions.OrderByDescending(static mission => mission.CheckPossibleComplete())];
        m_detailsObj.SetActive(true);
        for (int i = 0; i < m_detailes.Count; i++)
        {
            if (i < sorted.Length)
                m_detailes[i].setData(sorted[i].id, sorted[i].CheckPossibleComplete(), !isInit && shown.Count > 0 && !shown.Contains(sorted[i].id));
            else
                m_detailes[i].setObject(false);
        }
    }

    private static UIMainMissionTabItemDetail buildLine(int index, Action clicked)
    {
        Image done = Ui.icon("Done", RectTransform.At(Anchor.Right, -8f, 0f, 32f, 32f), "mark_done");
        Box isNew = Ui.flag("New", RectTransform.At(Anchor.TopRight, 10f, 8f, 56f, 26f), StringHelper.get("label_new"), out _);
        Label text = Ui.bold("Text", RectTransform.Fill(50f, 2f, 46f, 2f), "", 18f, align: Anchor.Left);
        Box line = Ui.box($"Mission{index + 1}", new RectTransform { SizeDelta = new(0f, LineHeight) }, Theme.Toast with { Radius = 20f },
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 36f, 36f), "ribbon"), text, done, isNew);
        Ui.pressable(line, clicked);
        // The component sits on the box itself, so switching its owner off hides the whole line
        // with its icon and marks.
        return line.Owner.Add(new UIMainMissionTabItemDetail { m_textMission = text, m_completeCheck = done, m_new = isNew });
    }
}
