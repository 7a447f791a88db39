/*
 * Builds the objects of the mission window and connects them with its components. build makes the
 * rows and the details card first, since the tab column and the window are put together from them.
 * Each helper adds its component to the object it has built, which gives that component the owner
 * it later shows or hides. The numbers of rows, parts and rewards are fixed here, and the code
 * that fills them works with what it finds.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public partial class UIMissionWindow
{
    /// <summary>
    /// UIMainMission fills just these rows, so a sixth mission would not be listed.
    /// </summary>
    private const int MissionCount = 5;
    /// <summary>
    /// Three rows of 48 with two gaps of 8 take 160 of the 164 units that the Parts column is high;
    /// a fourth would not fit.
    /// </summary>
    private const int PartCount = 3;
    private const int RewardCount = 4;

    [Template("UI/Prefab/UIMissionWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIMissionWindow();
        // The tab column is set on the next line, because it is built around these rows.
        var missions = new UIMainMission { m_tapList = [.. Enumerable.Range(1, MissionCount).Select(buildRow)], m_info = buildInfo() };
        missions.m_tab = Ui.tabColumn(new UITab(), "Missions", RectTransform.LeftBar(330f, 62f, 36f, 34f), 84f, missions.m_tapList);
        // The list has no object of its own, so it lives on the details card.
        missions.m_info.Owner.Add(missions);
        window.m_mainMission = missions;
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIMissionWindow", 1080f, 590f, StringHelper.get("label_missions"), window.onClose,
            missions.m_tab, missions.m_info)));
    }

    private static UIMainMissionTabItem buildRow(int id)
    {
        // Made with an empty text: the tab's own label later takes the mission's name through
        // m_detail.
        var row = Ui.tabItem(new UIMainMissionTabItem(), id, "", null, null);
        Label name = row.m_text!;
        (name.Align, name.Wraps) = (Anchor.Left, true);
        (name.Rect().OffsetMin, name.Rect().OffsetMax) = (new(22f, 6f), new(-56f, -6f));
        // The mark reaches 12 + 42 = 54 units in from the right edge, and the name stops at 56, so
        // the two do not touch.
        Image check = Ui.icon("Check", RectTransform.At(Anchor.Right, -12f, 0f, 42f, 42f), "mark_done");
        Box isNew = Ui.flag("New", RectTransform.At(Anchor.TopRight, 8f, 8f, 66f, 30f), StringHelper.get("label_new"), out _);
        check.Owner.SetParent(row.Owner, keepWorld: false);
        isNew.Owner.SetParent(row.Owner, keepWorld: false);
        // Being on the row's own object, the detail hides the whole tab when its owner is switched
        // off.
        row.m_detail = row.Owner.Add(new UIMainMissionTabItemDetail { m_textMission = name, m_completeCheck = check, m_new = isNew });
        return row;
    }

    private static UIMainMissionInfo buildInfo()
    {
        var info = new UIMainMissionInfo
        {
            m_progressList = [.. Enumerable.Range(0, PartCount).Select(buildPart)],
            m_reward = [.. Enumerable.Range(0, RewardCount).Select(buildReward)],
        };
        // Both buttons have the same place, which works because setProgress shows one and hides
        // the other. They are made after info because they call its methods.
        info.missionGoButton = Ui.button("Go", RectTransform.At(Anchor.BottomRight, -22f, 24f, 210f, 76f), StringHelper.get("label_go"), info.clickMissionGo, eButtonLook.Warm);
        info.missionClearButton = Ui.button("Complete", RectTransform.At(Anchor.BottomRight, -22f, 24f, 210f, 76f), StringHelper.get("label_collect"), info.clickComplete);
        SceneObject exp = buildSlot("Exp", Theme.Calm, "IconExp", out _, out info.m_textExp);
        // Several fields of info are assigned within this call while the card is put together. The
        // Add at the end gives info its owner, on which build relies.
        return Ui.card("Mission", RectTransform.Fill(384f, 62f, 34f, 36f),
            Ui.box("Person", RectTransform.At(Anchor.TopLeft, 22f, -22f, 136f, 136f), Theme.slot(Theme.Warm),
                info.m_imgCharacter = Ui.icon("Picture", RectTransform.Fill(6f, 6f, 6f, 6f), null)),
            info.m_chapterName = Ui.label("Name", RectTransform.TopBar(40f, 180f, 24f, 20f), "", 30f, align: Anchor.Left, weight: FontWeight.Black),
            info.m_des = Ui.paragraph("Text", RectTransform.TopBar(96f, 180f, 24f, 64f), "", 21f, Theme.InkSoft),
            Ui.column("Parts", RectTransform.TopBar(164f, 22f, 22f, 176f), 8f, fits: false, info.m_progressList.Select(static part => (SceneObject)part)),
            Ui.row("Rewards", RectTransform.At(Anchor.BottomLeft, 22f, 18f, 392f, 92f), 8f, Anchor.Left, [exp, .. info.m_reward.Select(static reward => (SceneObject)reward)]),
            info.missionGoButton, info.missionClearButton).Owner.Add(info);
    }

    private static UIMissionProgress buildPart(int number)
    {
        Image done = Ui.icon("Done", RectTransform.At(Anchor.Left, 10f, 0f, 32f, 32f), "mark_done");
        Label text = Ui.label("Text", RectTransform.Fill(54f, 2f, 16f, 2f), "", 21f, align: Anchor.Left);
        // The open box spans 12 to 40 and the done mark 10 to 42, so the mark covers it. Switching
        // the mark alone is enough to change the look.
        Box row = Ui.box($"Part{number + 1}", new RectTransform { SizeDelta = new(0f, 48f) }, Theme.Row,
            Ui.box("Open", RectTransform.At(Anchor.Left, 12f, 0f, 28f, 28f), Theme.Track), done, text);
        return row.Owner.Add(new UIMissionProgress { m_textMission = text, m_completeEffect = done });
    }

    private static UIMissionReward buildReward(int number)
    {
        SceneObject slot = buildSlot($"Reward{number + 1}", Theme.Star, null, out Image icon, out Label count);
        return slot.Add(new UIMissionReward { m_imgReward = icon, m_textReward = count });
    }

    /// <summary>
    /// Serves experience and rewards alike. Rewards pass no sprite, since setReward sets it later
    /// through the icon that is handed out.
    /// </summary>
    private static SceneObject buildSlot(string name, Color color, string? sprite, out Image icon, out Label count)
    {
        Box slot = Ui.slot(name, new RectTransform { SizeDelta = new(88f, 88f) }, sprite, color, out icon);
        count = Ui.bold("Count", RectTransform.BottomBar(28f, 2f, 2f, 2f), "", 20f);
        count.Owner.SetParent(slot.Owner, keepWorld: false);
        return slot;
    }
}
