/*
 * Builds the farm's fold-out menu: a list that starts closed, an area around it that closes it,
 * and the button that toggles it. The component is made first, because the buttons are wired to
 * its methods, and its fields are filled before it is added to the returned group. Each entry
 * comes from `item`, which routes the click through `choose`, so the list folds in before the
 * chosen action runs.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public partial class UIFarmMainMenu
{
    private const float Wide = 300f;
    private const float ItemHigh = 60f;
    private const float Gap = 8f;

    /// <param name="main">Opens what is chosen.</param>
    /// <param name="bar">Hidden while a horse is called.</param>
    /// <param name="rect">The button's place, at the right edge.</param>
    internal static UIFarmMainMenu build(UIFarmMain main, SceneObject bar, RectTransform rect)
    {
        var menu = new UIFarmMainMenu();
        // This button and Play are kept as interactable handles, since `setActiveItems` enables or
        // disables them later.
        Button mating = menu.item("Breeding", StringHelper.get("label_breeding"), "icon_event_heart", main.onMating);
        menu.m_matingButton = Ui.interactable(mating);
        Button play = UIWayToWindow.on(menu.item("Play", StringHelper.get("hint_play"), "icon_ball_1", main.onPlayWith), eResource.UIPlayWithWindow);
        menu.m_playButton = Ui.interactable(play);
        SceneObject[] items =
        [
            play.Owner,
            menu.buildCall(bar), mating.Owner,
            UIWayToWindow.on(menu.item("Jobs", StringHelper.get("label_jobs"), "icon_job_1", main.onPartTimeJob), eResource.UIPartTimeJobWindow).Owner,
            menu.item("Options", StringHelper.get("label_settings"), "mark_settings", () => main.top.setStatusChange(eMainMenu.Option)).Owner,
        ];
        // Five entries give 5 * (60 + 8) + 8 + 8 = 356; the card grows by 68 with each entry added
        // to the array.
        float high = (items.Length * (ItemHigh + Gap)) + Gap + 8f;
        menu.m_items = Ui.group("Items", RectTransform.Fill(),
            // A click anywhere else folds it in again.
            Ui.tapArea("Away", new RectTransform { SizeDelta = new(6000f) }, () => menu.setActiveItems(false)),
            Ui.card("List", RectTransform.At(Anchor.TopRight, -rect.SizeDelta.X - 14f, 0f, Wide + 28f, high),
                Ui.column("Column", RectTransform.Fill(14f, 12f, 14f, 8f), Gap, fits: false, items)));
        // Whether the menu is open is read from this object's active state, so it has to start
        // inactive.
        menu.m_items.SetActive(false);

        Button button = Ui.iconButton("Menu", RectTransform.Fill(), "mark_menu", menu.onMenu, eButtonLook.Quiet, "hint_menu");
        return Ui.group("FarmMenu", rect, menu.m_items, button).Add(menu);
    }

    private FaceButton item(string name, string caption, string icon, Action clicked)
    {
        FaceButton button = Ui.button(name, new RectTransform { SizeDelta = new(Wide, ItemHigh) }, caption, () => choose(clicked), eButtonLook.Quiet, icon);
        (button.text.Size, button.text.Align) = (21f, Anchor.Left);
        return button;
    }

    private SceneObject buildCall(SceneObject bar)
    {
        // Made before its button, because the click handler is a method of this instance; the
        // button's label and interactable handle are passed back to it afterwards.
        var call = new UICall { m_menu = bar };
        FaceButton button = item("Call", " ", "icon_hand", call.onClick);
        call.m_text = button.text;
        call.m_button = Ui.interactable(button);
        return button.Owner.Add(call);
    }
}
