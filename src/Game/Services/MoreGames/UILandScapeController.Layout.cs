/*
 * Builds the window of other games in code. The shared build stores the widgets it makes in the
 * fields of the window it is given, so it must run before initialize, which uses them. The texts
 * start empty and the icons with a placeholder; show fills them, and calls buildEntry for each
 * game in the list.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Services;

public partial class UILandScapeController
{
    private const string NoPicture = "horseshoe";

    [Template("UI/Prefab/UICrossAppWindow")]
    private static SceneObject build() => build(new UILandScapeController(), "UICrossAppWindow", 600f);

    /// <summary>
    /// UIPortraitController passes its own instance and a height of 1100. The list lies between
    /// insets of 244 and 28, so it gets 328 of 600 here and 828 there.
    /// </summary>
    protected static SceneObject build(UILandScapeController window, string name, float height)
    {
        var main = Ui.card("Main", RectTransform.TopBar(170f, 32f, 32f, 60f),
            window.m_mainIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 20f, 0f, 130f, 130f), NoPicture),
            window.m_mainTitle = Ui.label("Title", RectTransform.TopBar(44f, 170f, 20f, 18f), "", 30f, align: Anchor.Left),
            window.m_mainDesc = Ui.paragraph("Description", RectTransform.Fill(170f, 66f, 20f, 16f), "", 20f, Theme.InkSoft));
        Ui.pressable(main, window.onMain);
        window.m_main = main;
        window.m_scrollRect = Ui.grid("Games", RectTransform.Fill(32f, 244f, 32f, 28f), 210f, 200f, 14f);
        window.m_quit = Ui.button("Quit", RectTransform.At(Anchor.Bottom, 0f, 24f, 260f, 68f), StringHelper.get("label_quit"), window.onQuit);
        var tree = Ui.window(name, 760f, height, StringHelper.get("more_games"), window.onClose,
            main, window.m_scrollRect,
            window.m_nothing = Ui.paragraph("Nothing", RectTransform.Fill(80f, 120f, 80f, 120f), "", 26f, Theme.InkSoft, Anchor.Center),
            window.m_quit);
        // As a child of the text it appears and disappears with it.
        Ui.icon("Picture", RectTransform.At(Anchor.Center, 0f, 110f, 130f, 130f), NoPicture).Owner.SetParent(window.m_nothing.Owner, keepWorld: false);
        return Ui.asWindow(window, tree);
    }

    /// <summary>
    /// Hands out the icon because its picture may arrive only after the card stands in the list.
    /// </summary>
    private static SceneObject buildEntry(NormalData app, out Image icon)
    {
        Box card = Ui.card(app.title, new RectTransform(),
            icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -16f, 116f, 116f), NoPicture),
            Ui.label("Title", RectTransform.BottomBar(40f, 10f, 10f, 12f), app.title, 22f));
        // Looks for a folder with this title beside the game's own data folder; an empty title
        // counts as not installed.
        bool isInstalled = CrossAppManager.IsAppInstalled(app.title);
        Image mark = Ui.icon("Mark", RectTransform.At(Anchor.TopRight, -10f, -10f, 30f, 30f), isInstalled ? "mark_done" : "mark_down");
        mark.Color = isInstalled ? Color.White : Theme.InkSoft;
        mark.Owner.SetParent(card, keepWorld: false);
        Ui.pressable(card, () => OnNormalClick(app.package));
        if (app.newUpdate)
            Ui.flag("New", RectTransform.At(Anchor.TopLeft, 4f, 4f, 76f, 34f), StringHelper.get("label_new"), out _).Owner.SetParent(card, keepWorld: false);
        return card;
    }
}
