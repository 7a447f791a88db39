/*
 * Builds the quest window from three cards: gifts at the top, missions under them and the chest on
 * the right. Each builder makes a component, gives it its widgets and returns it, and the window
 * keeps it for later. Gifts and missions also get the window itself, because their rewards send
 * experience through it to the chest. Texts and pictures that depend on data start empty and are
 * filled by the components' own methods.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

public partial class UIQuestWindow
{
    /// <summary>
    /// Places for gifts. UIQuestDailyRewards leaves out steps beyond this number.
    /// </summary>
    private const int StepCount = 5;
    private const int MissionCount = 2;

    [Template("UI/Prefab/UIQuestWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIQuestWindow();
        // The fields are set while the arguments are worked out, so the window has its parts
        // before asWindow receives it.
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIQuestWindow", 1120f, 596f, StringHelper.get("quest_title"), window.onClose,
            window.m_dailyRewards = buildGifts(window),
            window.m_dailyMissions = buildMissions(window),
            window.m_rewardBox = buildChest(),
            window.m_debug = DebugButtons.build(("+100", window.onDebugAddBoxExp), ("Reset", window.onDebugReset)))));
    }

    private static UIQuestDailyRewards buildGifts(UIQuestWindow window)
    {
        var gifts = new UIQuestDailyRewards();
        // Built in order, since a gift's place in the list is the index it gets later.
        for (int i = 0; i < StepCount; i++)
            gifts.m_rewards.Add(buildGift(window, i));
        Label time = Ui.label("Time", RectTransform.At(Anchor.TopRight, -22f, -12f, 300f, 30f), "", 18f, Theme.InkSoft, Anchor.Right);
        // The timer sits on the label's own object and writes into that label.
        gifts.m_coolTime = time.Owner.Add(new UICoolTime { m_coolTimeText = time });
        // The 334 on the right keeps the chest's column free: its width 282, its margin 34 and a
        // gap of 18.
        return Ui.card("Gifts", RectTransform.TopBar(226f, 34f, 334f, 58f),
            [heading("quest_gifts"), time, .. gifts.m_rewards.Select(static gift => (SceneObject)gift)]).Owner.Add(gifts);
    }

    private static UIQuestDailyReward buildGift(UIQuestWindow window, int index)
    {
        var gift = new UIQuestDailyReward { m_window = window };
        gift.m_itemButton = itemButton(RectTransform.At(Anchor.Top, 0f, 0f, 112f, 112f), gift.onClick);
        // Needs the item button first, because the frame becomes its child.
        gift.m_activeEffect = glow(gift.m_itemButton);
        gift.m_check = Ui.icon("Taken", RectTransform.At(Anchor.Bottom, 0f, -4f, 40f, 40f), "mark_done");
        // The timer is put on the toast, not on its text, so hiding the timer's owner in setStatus
        // hides the ground as well.
        Box time = Ui.toast("Time", RectTransform.At(Anchor.Top, 0f, 8f, 108f, 32f), "", out Label timeText);
        (timeText.Size, timeText.Rect().SizeDelta) = (18f, new(-12f, -4f));
        gift.m_coolTime = time.Owner.Add(new UICoolTime { m_coolTimeText = timeText });
        // Stands at the bottom like the check mark. setStatus shows one or the other.
        gift.m_boxExp = boxExp(RectTransform.At(Anchor.Bottom, 0f, 0f, 100f, 34f));
        // Gifts are 143 apart and 122 wide. The fifth, index 4, starts at 24 + 572 = 596 and ends
        // at 718.
        return Ui.group($"Gift{index + 1}", RectTransform.At(Anchor.TopLeft, 24f + (index * 143f), -52f, 122f, 156f),
            gift.m_itemButton, gift.m_check, time, gift.m_boxExp).Add(gift);
    }

    private static UIQuestDailyMissions buildMissions(UIQuestWindow window)
    {
        var missions = new UIQuestDailyMissions();
        for (int i = 0; i < MissionCount; i++)
            missions.m_missions.Add(buildMission(window, i));
        // Starts 300 from the top: the gifts' 58 and 226, and a gap of 16.
        return Ui.card("Missions", RectTransform.Fill(34f, 300f, 334f, 30f),
            [heading("quest_missions"), .. missions.m_missions.Select(static mission => (SceneObject)mission)]).Owner.Add(missions);
    }

    private static UIQuestDailyMission buildMission(UIQuestWindow window, int index)
    {
        var mission = new UIQuestDailyMission { m_window = window };
        // Runs the same handler as the collect button, so a finished mission can be paid from
        // either.
        mission.m_getItemButton = itemButton(RectTransform.At(Anchor.Left, 8f, 0f, 78f, 78f), mission.onGetItem);
        mission.m_boxExp = boxExp(RectTransform.At(Anchor.Right, -178f, -19f, 84f, 34f));
        // Both the effect and the button: setData shows it only when the mission is done.
        mission.m_activeEffect = Ui.button("Take", RectTransform.At(Anchor.Right, -14f, 0f, 156f, 60f), StringHelper.get("label_collect"), mission.onGetItem);
        mission.m_renewRefreshButton = Ui.iconButton("Renew", RectTransform.At(Anchor.Right, -14f, 0f, 56f, 56f), "mark_refresh", mission.onRenewRefresh, eButtonLook.Calm, tip: "hint_new_mission");
        // This group and the waiting one below each fill the row, and setData switches between
        // them.
        mission.m_progressObject = Ui.group("Open", RectTransform.Fill(),
            mission.m_getItemButton,
            mission.m_description = Ui.label("Text", RectTransform.At(Anchor.TopLeft, 102f, -12f, 430f, 34f), "", 22f, align: Anchor.Left),
            mission.m_progressGauge = Ui.valueGauge("Progress", RectTransform.At(Anchor.BottomLeft, 102f, 16f, 340f, 26f), Theme.Go, UIGauge.eValueDisplay.CurrentMax),
            mission.m_boxExp, mission.m_activeEffect, mission.m_renewRefreshButton);

        Label time = Ui.label("Time", RectTransform.At(Anchor.Left, 280f, 0f, 150f, 40f), "", 26f, Theme.Calm, Anchor.Left, FontWeight.Black);
        // Lies inside the waiting group, so the countdown is seen only while the place is empty.
        mission.m_coolTime = time.Owner.Add(new UICoolTime { m_coolTimeText = time });
        mission.m_waitObject = Ui.group("Wait", RectTransform.Fill(),
            Ui.label("Text", RectTransform.At(Anchor.Left, 24f, 0f, 246f, 40f), StringHelper.get("quest_next_mission"), 22f, Theme.InkSoft, Anchor.Left),
            time,
            Ui.button("Now", RectTransform.At(Anchor.Right, -14f, 0f, 190f, 60f), StringHelper.get("quest_have_now"), mission.onGenerateRefresh, eButtonLook.Magic, "Cash"));
        // Rows are 102 apart and 94 high, which leaves 8 between them. The second starts at 52 +
        // 102 = 154.
        return Ui.box($"Mission{index + 1}", RectTransform.TopBar(94f, 20f, 20f, 52f + (index * 102f)), Theme.Row,
            mission.m_progressObject, mission.m_waitObject).Owner.Add(mission);
    }

    private static UIQuestRewardBox buildChest()
    {
        var chest = new UIQuestRewardBox();
        Image exp = Ui.icon("Exp", RectTransform.At(Anchor.BottomLeft, 14f, 128f, 50f, 50f), "BoxExp");
        // The flying experience aims at this object, while the scale effect works on the icon
        // itself.
        chest.m_expIcon = Ui.centred(exp);
        chest.m_boxExpIconScaleEffect = exp.Owner.Add(new UIPoundingScaleEffect { m_destScale = 1.3f, m_speed = 4f });
        chest.m_expGauge = Ui.valueGauge("Gauge", RectTransform.At(Anchor.BottomRight, -18f, 136f, 200f, 34f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        chest.m_expGauge.m_animationSpeed = 60f;
        // Wrapped so that UIQuestRewardBox can lock it until the gauge is full enough.
        chest.m_receiveButton = Ui.interactable(Ui.button("Open", RectTransform.At(Anchor.Bottom, 0f, 26f, 230f, 76f), StringHelper.get("label_open"), chest.onReceive));
        return Ui.card("Chest", RectTransform.RightBar(282f, 58f, 30f, 34f),
            chest.m_chapterName = Ui.label("Chapter", RectTransform.TopBar(28f, 16f, 16f, 16f), "", 19f, Theme.InkSoft),
            chest.m_boxName = Ui.label("Name", RectTransform.TopBar(36f, 16f, 16f, 44f), "", 26f, weight: FontWeight.Black),
            Ui.box("Light", RectTransform.Fill(18f, 90f, 18f, 194f), Theme.well(Theme.Magic),
                chest.m_boxIcon = Ui.icon("Picture", new RectTransform { SizeDelta = new(170f, 170f) }, null)),
            chest.m_expGauge, exp, chest.m_receiveButton).Owner.Add(chest);
    }

    private static Label heading(string code) =>
        Ui.label("Heading", RectTransform.At(Anchor.TopLeft, 24f, -10f, 380f, 34f), StringHelper.get(code), 24f, align: Anchor.Left, weight: FontWeight.Black);

    /// <summary>
    /// Used for gifts at 112 and missions at 78, so the count is sized from the height of the rect.
    /// </summary>
    private static UIQuestItemButton itemButton(RectTransform rect, Action clicked)
    {
        Box ground = Ui.box("Item", rect, Theme.slot(Color.White) with { Rays = 0f });
        Image icon = Ui.icon("Icon", RectTransform.Fill(14f, 10f, 14f, 18f), null);
        // At a height of 112 the bar is 33.6 high and the text 23.52. At 78 they are 23.4 and
        // 16.38.
        Label count = Ui.bold("Count", RectTransform.BottomBar(rect.SizeDelta.Y * 0.3f, 4f, 4f, 3f), "", rect.SizeDelta.Y * 0.21f);
        // The picture goes in before the count, and both move with the ground.
        icon.Owner.SetParent(ground.Owner, keepWorld: false);
        count.Owner.SetParent(ground.Owner, keepWorld: false);
        Ui.pressable(ground, clicked);
        return ground.Owner.Add(new UIQuestItemButton { m_bg = ground, m_icon = icon, m_count = count });
    }

    /// <summary>Draws the eye to a gift that is ready.</summary>
    private static SceneObject glow(UIQuestItemButton button)
    {
        // The negative insets let the frame stand out by 5 on each side. Its inside is clear, so
        // the item stays visible.
        Box frame = Ui.box("Ready", RectTransform.Fill(-5f, -5f, -5f, -5f), Theme.RowChosen with { Top = Color.Clear, Bottom = Color.Clear, Border = Theme.Go, BorderWidth = 6f, Radius = 24f });
        // The frame covers the button and must not catch the clicks meant for it.
        frame.IsTarget = false;
        frame.Owner.SetParent(button.Owner, keepWorld: false);
        // The sine moves the opacity between 0.1 and 1, so the frame dims but does not vanish.
        frame.Owner.Add(new StateAnimator
        {
            DefaultState = "Glow",
            States = { ["Glow"] = new Clip(1.2f) { Loops = true }.Track(time => frame.Color = Color.White.WithAlpha(0.55f + (0.45f * MathF.Sin(time * MathF.Tau)))) },
        });
        return frame;
    }

    /// <summary>
    /// Used by gifts and missions alike. The icon is kept as well as the value, because the
    /// experience flies off from it.
    /// </summary>
    private static UIQuestBoxExp boxExp(RectTransform rect)
    {
        Image icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 4f, 0f, 34f, 34f), "BoxExp");
        Label value = Ui.label("Value", RectTransform.Fill(42f, 0f, 0f, 0f), "", 21f, Theme.Magic, Anchor.Left, FontWeight.Black);
        return Ui.group("BoxExp", rect, icon, value).Add(new UIQuestBoxExp { m_icon = icon, m_value = value });
    }
}
