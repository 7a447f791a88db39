/*
 * Assembles the main panel of the farm: the top bar, the horse profile, a column of round buttons,
 * and the left and right components, which sit on the same object as the panel itself. Handlers
 * are tied while the buttons are made, so each component is created before the buttons that call
 * it. The buttons and the profile end up as children of the bar.
 */
namespace Fernhoof;

public partial class UIFarmMain
{
    [Template("UI/Prefab/UIFarmMain")]
    private static SceneObject build()
    {
        var main = new UIFarmMain { m_top = UITop.build(), m_horseProfile = UIFarmHorseProfile.build() };
        // The second argument is the place in the column. Steps of 78 units leave 12 between
        // buttons 66 high: row 0 sits at -92, row 3 at -326.
        main.m_top.m_missionButton = side("Missions", 0, "ribbon", eButtonLook.Warm, main.m_top.onClickMission, eResource.UIMissionWindow);
        main.m_top.m_quest = side("Quests", 1, "mark_check", eButtonLook.Go, main.m_top.onQuest, eResource.UIQuestWindow);
        Ui.badge(main.m_top.m_missionButton.GetComponent<Button>()!, new UIMissionNotification(), eNotification.Mission);
        Ui.badge(main.m_top.m_quest.GetComponent<Button>()!, new UIQuestNotification(), eNotification.Quest);

        var right = new UIFarmMainRight { m_shop = side("Shop", 2, "icon_shop_gem_1", eButtonLook.Calm, main.onCurrency, eResource.UIShopWindow) };
        // Set after the initializer, because the handler is a method of right, which has to exist
        // first.
        right.m_selectHorse = Ui.iconButton("Horses", RectTransform.At(Anchor.TopLeft, 274f, -108f, 50f, 50f), "mark_swap", right.onSelectHorse, eButtonLook.Calm).Owner;
        (main.m_right, main.m_left) = (right, new UIFarmMainLeft());

        SceneObject bar = main.m_top.Owner;
        SceneObject[] beside =
        [
            main.m_horseProfile, main.m_top.m_missionButton, main.m_top.m_quest,
            right.m_shop, right.m_selectHorse,
            side("Options", 3, "mark_settings", eButtonLook.Quiet, () => main.m_top.setStatusChange(eMainMenu.Option), eResource.UIOptionWindow),
        ];
        // Lists the parts one by one, the bar's own two included, so that they can be switched
        // without hiding the whole bar.
        main.m_farmOnly = [bar.Find("Profile")!, bar.Find("Condition")!, .. beside];

        // All of it goes with the bar when a scene is acted on the farm.
        foreach (SceneObject part in beside)
            part.SetParent(bar, keepWorld: false);

        return new SceneObject("UIFarmMain", RectTransform.Fill()) { Components = [main, main.m_left, right], Children = [main.m_top] };
    }

    /// <summary>A column of round buttons below the currencies.</summary>
    private static SceneObject side(string name, int row, string icon, eButtonLook look, Action clicked, eResource window) => UIWayToWindow.on(
        Ui.iconButton(name, RectTransform.At(Anchor.TopRight, -24f, -92f - (row * 78f), 66f, 66f), icon, clicked, look), window).Owner;
}
