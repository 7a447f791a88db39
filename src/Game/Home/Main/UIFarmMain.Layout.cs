/*
 * Builds the farm's main screen in code: the top bar, the round buttons beside it, the horse's
 * pill and the notice line. Each part is handed to the field through which it is used later, then
 * listed with the step from which it may be seen. The list ends up in m_farmOnly, which
 * OnLateUpdate walks to switch the parts by the window on top and the step of m_ways. Adding a
 * part to the list therefore both hangs it on the bar and puts its visibility under that rule.
 */
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public partial class UIFarmMain
{
    [Template("UI/Prefab/UIFarmMain")]
    private static SceneObject build()
    {
        var main = new UIFarmMain { m_top = UITop.build(), m_horseProfile = UIFarmHorseProfile.build() };
        main.m_top.m_missionButton = side("Missions", 0, "ribbon", eButtonLook.Warm, main.m_top.onClickMission, eResource.UIMissionWindow, "label_missions");
        // Row 2, since the menu takes row 1 further down; missions have row 0 and the shop row 3.
        main.m_top.m_quest = side("Quests", 2, "mark_check", eButtonLook.Go, main.m_top.onQuest, eResource.UIQuestWindow, "quest_missions");
        // Small enough to stay on the screen, at whose edge the button is.
        SceneObject hand = Ui.group("HandPosition", new RectTransform { SizeDelta = default, AnchoredPosition = new(-16f, -4f), LocalScale = new(0.75f) });
        // The hand hangs on the missions button, so it moves and hides with it, and is given to
        // the badge as its click position.
        hand.SetParent(main.m_top.m_missionButton, keepWorld: false);
        Ui.badge(main.m_top.m_missionButton.GetComponent<Button>()!, new UIMissionNotification { m_clickHandPosition = hand }, eNotification.Mission);
        Ui.badge(main.m_top.m_quest.GetComponent<Button>()!, new UIQuestNotification(), eNotification.Quest);

        var right = new UIFarmMainRight { m_shop = side("Shop", 3, "icon_shop_gem_1", eButtonLook.Calm, main.onCurrency, eResource.UIShopWindow, "label_shop") };
        // Placed by hand instead of through side, as it belongs next to the pill: that starts at
        // 40 and is 226 wide, so it ends at 266, and 274 leaves a gap of 8.
        right.m_selectHorse = Ui.iconButton("Horses", RectTransform.At(Anchor.TopLeft, 274f, -108f, 50f, 50f), "mark_swap", right.onSelectHorse, eButtonLook.Calm, "hint_choose_horse").Owner;
        (main.m_right, main.m_left) = (right, new UIFarmMainLeft());

        SceneObject bar = main.m_top.Owner;
        // Found by name in the bar that UITop builds, so renaming "Condition" there breaks this at
        // run time, not when compiling.
        Ui.pressable(bar.Find("Condition")!.GetComponent<Box>()!, main.onFeed);
        (SceneObject part, int step)[] beside =
        [
            (main.m_horseProfile, UIFarmWays.AfterLesson), (right.m_selectHorse, UIFarmWays.AfterLesson),
            (main.m_top.m_quest, UIFarmWays.AfterLesson), (right.m_shop, UIFarmWays.Shop),
            (UIFarmMainDebug.build(), 0),
            ((main.m_menu = UIFarmMainMenu.build(main, bar, sidePlace(1))).Owner, 0),
            // Over its neighbours: a hand may lie on it.
            (main.m_top.m_missionButton, 0),
        ];
        // Profile and Condition are already inside the bar, so they join this list but not beside,
        // whose parts are given a new parent below.
        main.m_farmOnly = [(bar.Find("Profile")!, 0), (bar.Find("Condition")!, 0), .. beside];

        // All of it goes with the bar when a scene is acted on the farm.
        foreach ((SceneObject part, _) in beside)
            part.SetParent(bar, keepWorld: false);

        // The notice is a sibling of the bar and not in m_farmOnly, so it is not switched off
        // together with the farm's buttons.
        return new SceneObject("UIFarmMain", RectTransform.Fill()) { Components = [main, main.m_ways, main.m_left, right], Children = [main.m_top, main.m_instanceNotice = UIInstanceNotice.build(RectTransform.At(Anchor.Top, 0f, -172f, 620f, 56f))] };
    }

    /// <summary>A column of round buttons below the currencies.</summary>
    private static SceneObject side(string name, int row, string icon, eButtonLook look, Action clicked, eResource window, string tip) =>
        UIWayToWindow.on(Ui.iconButton(name, sidePlace(row), icon, clicked, look, tip), window).Owner;

    /// <summary>
    /// Rows are 78 apart and buttons 66 high, which leaves 12 between them: row 0 lies at -92, row
    /// 1 at -170 and row 3 at -326.
    /// </summary>
    private static RectTransform sidePlace(int row) => RectTransform.At(Anchor.TopRight, -24f, -92f - (row * 78f), 66f, 66f);
}
