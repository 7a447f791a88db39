/*
 * Walks the folders of the computer through one method: enter sets m_folder, draws the path and
 * the rows, and sets which buttons can be pressed. Opening, going up and pressing a row all end in
 * it, so the list and m_folder stay in step. An empty m_folder stands for the list of drives.
 * Choosing hands m_folder to the caller's callback and then closes the window.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Lets the player go through the folders of his computer and choose one.</summary>
public class UIFolderWindow : UIGameWindow
{
    /// <summary>
    /// Longest path shown, ellipsis counted: one of 50 characters becomes the ellipsis and its last
    /// 43.
    /// </summary>
    private const int Shown = 44;

    private ScrollRect m_list = null!;
    private Label m_path = null!;
    private UIInteractableButton m_up = null!;
    private UIInteractableButton m_choose = null!;
    private Action<string>? cbReturn;

    /// <summary>Empty above all drives.</summary>
    private string m_folder = "";

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIFolderWindowData chosen)
            return;

        cbReturn = chosen.cbReturn;
        string? folder = chosen.folder;
        // Climbs until a folder exists: with C:\Games\Old gone it tries C:\Games, then C:\. Past
        // the root the result is null, which becomes the empty path and lists the drives.
        while (folder is not null && !Directory.Exists(folder))
            folder = Path.GetDirectoryName(folder);
        enter(folder ?? "");
    }

    /// <summary>The end of a path says most.</summary>
    public static string shorten(string path) => path.Length > Shown ? $"…{path[^(Shown - 1)..]}" : path;

    /// <summary>
    /// At the top there is no parent, and the same folder is entered again.
    /// </summary>
    public void onUp() => enter(findParent(m_folder) ?? m_folder);

    public void onChoose()
    {
        cbReturn?.Invoke(m_folder);
        onClose();
    }

    private void enter(string folder)
    {
        m_folder = folder;
        m_path.Text = shorten(folder);
        m_up.setInteractable(findParent(folder) is not null);
        // The list of drives is no folder, so it can't be chosen.
        m_choose.setInteractable(folder.Length > 0);
        // Copied to an array first, as destroying rows may change Children while the loop runs.
        foreach (SceneObject row in m_list.Content.Owner.Children.ToArray())
            row.Destroy();
        foreach (string inner in findFolders(folder))
            buildRow(inner).SetParent(m_list.Content.Owner, keepWorld: false);
        // Else the new list would keep the scroll position of the old one.
        m_list.Content.AnchoredPosition = default;
    }

    /// <summary>Null at the top. There are drives above all folders on some computers only.</summary>
    private static string? findParent(string folder) =>
        folder.Length == 0 ? null : Path.GetDirectoryName(folder) ?? (OperatingSystem.IsWindows() ? "" : null);

    /// <summary>Without those that the system hides, and none where the player may not look.</summary>
    private static List<string> findFolders(string folder)
    {
        try
        {
            // Both lists are filled here, inside the try; a lazy sequence would throw later, in
            // enter, where nothing catches it.
            return folder.Length == 0
                ? [.. Directory.GetLogicalDrives()]
                : [.. Directory.EnumerateDirectories(folder, "*", new EnumerationOptions { AttributesToSkip = FileAttributes.Hidden | FileAttributes.System }).Order(StringComparer.CurrentCultureIgnoreCase)];
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }

    private SceneObject buildRow(string folder)
    {
        // A root such as C:\ has no file name, so its whole path is shown; C:\Games shows Games.
        string name = Path.GetFileName(folder) is { Length: > 0 } inner ? inner : folder;
        Label text = Ui.label("Name", RectTransform.Fill(20f, 4f, 56f, 4f), name, 22f, align: Anchor.Left);
        // Folder names can hold signs that would be read as markup.
        text.HasMarkup = false;
        Image mark = Ui.icon("Icon", RectTransform.At(Anchor.Right, -16f, 0f, 28f, 28f), "mark_next");
        mark.Color = Theme.Ink;
        Box row = Ui.box(name, new RectTransform { SizeDelta = new(0f, 52f) }, Theme.Row with { Radius = 14f }, text, mark);
        Ui.pressable(row, () => enter(folder));
        return row;
    }

    [Template("UI/Prefab/UIFolderWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIFolderWindow
        {
            m_list = Ui.list("Folders", RectTransform.Fill(36f, 134f, 26f, 120f), 6f),
            m_path = Ui.label("Path", RectTransform.Fill(84f, 4f, 20f, 4f), "", 20f, Theme.InkSoft, Anchor.Left, FontWeight.Medium),
        };
        window.m_path.HasMarkup = false;
        // The buttons need the window's methods, so the window is made first and they are stored
        // after.
        FaceButton up = Ui.iconButton("Up", RectTransform.At(Anchor.Left, 8f, 0f, 52f, 52f), "mark_back", window.onUp, eButtonLook.Calm, tip: "hint_folder_up");
        window.m_up = Ui.interactable(up);
        FaceButton choose = Ui.button("Choose", RectTransform.At(Anchor.Bottom, 0f, 30f, 340f, 72f), StringHelper.get("cloud_folder_use"), window.onChoose);
        window.m_choose = Ui.interactable(choose);
        return Ui.asWindow(window, Ui.window("UIFolderWindow", 640f, 580f, StringHelper.get("cloud_folder"), window.onClose,
            Ui.box("Here", RectTransform.TopBar(66f, 44f, 44f, 58f), Theme.Hollow, up, window.m_path), window.m_list, choose));
    }
}

public class UIFolderWindowData : UIGameWindowData
{
    /// <summary>Where the player starts; the nearest folder that exists is taken.</summary>
    public string folder = "";

    public Action<string>? cbReturn;
}
