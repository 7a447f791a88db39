/*
 * Builds the widget tree of the window that saves and loads the game copy. The window object is
 * made first, because the buttons take its methods as handlers and the tree takes its labels. Both
 * labels start empty and get their text when the window is initialized.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UICloudWindow
{
    [Template("UI/Prefab/UICloudWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UICloudWindow
        {
            m_savedDate = Ui.label("Date", RectTransform.Fill(96f, 8f, 20f, 8f), "", 25f, align: Anchor.Left),
            m_folder = Ui.label("Path", RectTransform.Fill(24f, 6f, 142f, 6f), "", 19f, Theme.InkSoft, Anchor.Left, FontWeight.Medium),
        };
        // A folder path is shown letter by letter, so signs in it are not read as markup.
        window.m_folder.HasMarkup = false;
        Button load = Ui.button("Load", RectTransform.At(Anchor.BottomLeft, 44f, 38f, 262f, 72f), StringHelper.get("cloud_load"), window.onLoad, eButtonLook.Calm, "mark_down");
        // Wraps the same button that is put into the tree below, so switching m_loadButton on or
        // off acts on the one the player sees.
        window.m_loadButton = Ui.interactable(load);
        string guide = StringHelper.get("system_data_guide1");
        return Ui.asWindow(window, Ui.window("UICloudWindow", 640f, 476f, StringHelper.get(Title), window.onClose,
            Ui.paragraph("Guide", RectTransform.TopBar(84f, 44f, 44f, 62f), guide, 23f, align: Anchor.Center),
            Ui.box("Copy", RectTransform.TopBar(88f, 44f, 44f, 162f), Theme.Row, Ui.icon("Icon", RectTransform.At(Anchor.Left, 18f, 0f, 62f, 62f), "icon_stable"), window.m_savedDate),
            Ui.box("Folder", RectTransform.TopBar(66f, 44f, 44f, 260f), Theme.Hollow, window.m_folder,
                Ui.iconButton("OpenFolder", RectTransform.At(Anchor.Right, -74f, 0f, 52f, 52f), "mark_search", window.onOpenFolder, eButtonLook.Quiet, tip: "hint_open_folder"),
                Ui.iconButton("ChangeFolder", RectTransform.At(Anchor.Right, -12f, 0f, 52f, 52f), "mark_edit", window.onChangeFolder, eButtonLook.Calm, tip: "hint_choose_folder")),
            load, Ui.button("Save", RectTransform.At(Anchor.BottomRight, -44f, 38f, 262f, 72f), StringHelper.get("cloud_save"), window.onSave, icon: "mark_up")));
    }
}
