/*
 * Builds the farm's main screen: the top bar, the round buttons at the right, the small buttons at
 * the left and the notice. Nearly everything is hung below the top bar, so that it appears and
 * disappears with it. The main component and its left and right parts sit together on the root
 * object, and the buttons are wired to their methods here.
 */
namespace Fernhoof;

public partial class UIFarmMain
{
    [Template("UI/Prefab/UIFarmMain")]
    private static SceneObject build()
    {
        var main = new UIFarmMain { m_top = UITop.build(), m_horseProfile = UIFarmHorseProfile.build() };
        // Row numbers set the height: row 0 starts at -92 and row 3 at -92 - 3 * 78 = -326. Each
        // button is 66 high, which leaves 12 between two. A new button needs a row of its own.
        main.m_top.m_missionButton = side("Missions", 0, "ribbon", eButtonLook.Warm, main.m_top.onClickMission, eResource.UIMissionWindow);
        main.m_top.m_quest = side("Quests", 1, "mark_check", eButtonLook.Go, main.m_top.onQuest, eResource.UIQuestWindow);
        // Small enough to stay on the screen, at whose edge the button is.
        SceneObject hand = Ui.group("HandPosition", new RectTransform { SizeDelta = default, AnchoredPosition = new(-16f, -4f), LocalScale = new(0.75f) });
        // The hand becomes a child of the mission button and so moves with it; the notification
        // below gets it as the place to point at.
        hand.SetParent(main.m_top.m_missionButton, keepWorld: false);
        Ui.badge(main.m_top.m_missionButton.GetComponent<Button>()!, new UIMissionNotification { m_clickHandPosition = hand }, eNotification.Mission);
        Ui.badge(main.m_top.m_quest.GetComponent<Button>()!, new UIQuestNotification(), eNotification.Quest);

        var right = new UIFarmMainRight { m_shop = side("Shop", 2, "icon_shop_gem_1", eButtonLook.Calm, main.onCurrency, eResource.UIShopWindow) };
        right.m_selectHorse = Ui.iconButton("Horses", RectTransform.At(Anchor.TopLeft, 274f, -108f, 50f, 50f), "mark_swap", right.onSelectHorse, eButtonLook.Calm).Owner;
        (main.m_right, main.m_left) = (right, new UIFarmMainLeft());

        SceneObject bar = main.m_top.Owner;
        // Play, call and jobs share one line: 24 to 74, 82 to 208 and 216 to 266, with gaps of 8.
        // Changing one width means moving its neighbours.
        SceneObject play = UIWayToWindow.on(
            Ui.iconButton("Play", RectTransform.At(Anchor.TopLeft, 24f, -418f, 50f, 50f), "icon_ball_1", main.onPlayWith, eButtonLook.Quiet), eResource.UIPlayWithWindow).Owner;
        SceneObject jobs = UIWayToWindow.on(
            Ui.iconButton("Jobs", RectTransform.At(Anchor.TopLeft, 216f, -418f, 50f, 50f), "icon_job_1", main.onPartTimeJob, eButtonLook.Quiet), eResource.UIPartTimeJobWindow).Owner;
        // The order here is the order in which the parts are hung on the bar, and later ones lie
        // on top.
        SceneObject[] beside =
        [
            main.m_horseProfile, main.m_top.m_quest,
            right.m_shop, right.m_selectHorse, play, buildCall(bar),
            side("Options", 3, "mark_settings", eButtonLook.Quiet, () => main.m_top.setStatusChange(eMainMenu.Option), eResource.UIOptionWindow),
            jobs, UIFarmMainDebug.build(),
            // Over its neighbours: a hand may lie on it.
            main.m_top.m_missionButton,
        ];
        // The bar's profile and condition must exist under these names, and they are joined with
        // the buttons into one list of things that belong to the farm alone.
        main.m_farmOnly = [bar.Find("Profile")!, bar.Find("Condition")!, .. beside];

        // All of it goes with the bar when a scene is acted on the farm.
        foreach (SceneObject part in beside)
            part.SetParent(bar, keepWorld: false);

        return new SceneObject("UIFarmMain", RectTransform.Fill()) { Components = [main, main.m_left, right], Children = [main.m_top, main.m_instanceNotice = UIInstanceNotice.build(RectTransform.At(Anchor.Top, 0f, -172f, 620f, 56f))] };
    }

    /// <summary>
    /// The call object is made before its button, since the button's click leads to it, and it ends
    /// up on that button.
    /// </summary>
    private static UICall buildCall(SceneObject bar)
    {
        var call = new UICall { m_menu = bar };
        FaceButton button = Ui.button("Call", RectTransform.At(Anchor.TopLeft, 82f, -418f, 126f, 50f), " ", call.onClick, eButtonLook.Quiet, "icon_event_heart");
        call.m_text = button.text;
        call.m_text.Size = 16f;
        call.m_button = Ui.interactable(button);
        return button.Owner.Add(call);
    }

    /// <summary>A column of round buttons below the currencies.</summary>
    private static SceneObject side(string name, int row, string icon, eButtonLook look, Action clicked, eResource window) => UIWayToWindow.on(
        Ui.iconButton(name, RectTransform.At(Anchor.TopRight, -24f, -92f - (row * 78f), 66f, 66f), icon, clicked, look), window).Owner;
}
