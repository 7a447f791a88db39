/*
 * Lists the achievements handed over in the window data, one row for each that has a mission in
 * the tables. build makes the window with an empty list, and initialize then fills it through
 * buildRow. Rows are only added, so initialize counts on a list that is still empty. A record
 * below Done gets a gauge, one at or above it a check mark.
 */
using System.Globalization;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>All that the player has done, and what he is about to do.</summary>
public class UIAchievementsWindow : UIGameWindow
{
    private const double Done = 100d;

    private ScrollRect m_list = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Data of another kind leaves the window open with an empty list.
        if (data is not UIAchievementsWindowData service)
            return;

        // What goes on comes first, then the latest.
        foreach (GamesRecords.Achievement achievement in service.achievements.AsEnumerable().Reverse().OrderBy(static achievement => achievement.progress >= Done))
        {
            // The sort is stable and puts false before true, so progress 100, 40, 100, 70 is
            // reversed and then read as 70, 40, 100, 100. The id comes as text; one that is no
            // number, or has no mission row, is passed over.
            if (int.TryParse(achievement.id, CultureInfo.InvariantCulture, out int id) && GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, id) is { } mission)
                buildRow(mission, achievement.progress).SetParent(m_list.Content.Owner, keepWorld: false);
        }
    }

    [Template("UI/Prefab/UIAchievementsWindow")]
    private static SceneObject build()
    {
        var window = new UIAchievementsWindow { m_list = Ui.list("Achievements", RectTransform.Fill(28f, 56f, 18f, 24f), 8f) };
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIAchievementsWindow", 680f, 580f, StringHelper.get("service_achievements"), window.onClose, window.m_list)));
    }

    private static SceneObject buildRow(MainMissionRow mission, double progress)
    {
        bool isDone = progress >= Done;
        Image person = Ui.icon("Person", RectTransform.At(Anchor.Left, 12f, 0f, 64f, 64f), null);
        person.Sprite = GameResourceHelper.getInstance().getSprite(mission.characterSpriteId);
        // The gauge takes a fraction: progress 45 fills it to 0.45.
        SceneObject end = isDone
            ? Ui.icon("Done", RectTransform.At(Anchor.Right, -78f, 0f, 44f, 44f), "mark_done")
            : Ui.gauge("Progress", RectTransform.At(Anchor.Right, -18f, 0f, 164f, 28f), Theme.Star, (float)(progress / Done), out _);
        return Ui.box("Achievement", new RectTransform { SizeDelta = new(0f, 80f) }, Theme.Row,
            person, Ui.label("Name", RectTransform.Fill(90f, 6f, 200f, 6f), StringHelper.get(mission.nameId), 23f, isDone ? Theme.Ink : Theme.InkSoft, Anchor.Left), end);
    }
}

public class UIAchievementsWindowData : UIGameWindowData
{
    public IReadOnlyList<GamesRecords.Achievement> achievements = [];
}
