/*
 * Fills the window from the list that CrossAppManager holds. initialize asks for the list, the
 * manager answers at once or after a download, and show then sets the large card, adds a card for
 * each other game and requests the pictures. These may come later still, so both kinds of answer
 * check that their target is alive. Closing the window ends the downloads.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>Shows the maker's other games. Pressing one opens its page.</summary>
public partial class UILandScapeController : UIGameWindow
{
    /// <summary>
    /// Replaces the list's lower inset of 28. The button stands at 24 and is 68 high, so it ends at
    /// 92 and 18 stay free.
    /// </summary>
    private const float RoomToQuit = 110f;

    private SceneObject m_main = null!;
    private Image m_mainIcon = null!;
    private Label m_mainTitle = null!;
    private Label m_mainDesc = null!;
    private ScrollRect m_scrollRect = null!;
    private Label m_nothing = null!;
    private SceneObject m_quit = null!;

    private static CrossAppManager manager => CrossAppManager.instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        setQuitOrNot(data is UILandScapeControllerData { isQuit: true });
        RequestAppData();
    }

    public void RequestAppData()
    {
        // Both are hidden before the request, because a list that is already there is answered
        // within the call; hiding afterwards would undo what show has set.
        m_main.SetActive(false);
        m_nothing.Owner.SetActive(false);
        manager.RequestAppData(isThere =>
        {
            if (this.IsAlive())
                show(isThere);
        });
    }

    /// <summary>The button to leave takes its room from the list.</summary>
    public void setQuitOrNot(bool isQuit)
    {
        m_quit.SetActive(isQuit);
        if (isQuit)
            m_scrollRect.Owner.Rect().OffsetMin = m_scrollRect.Owner.Rect().OffsetMin with { Y = RoomToQuit };
    }

    public void onQuit() => World.Quit();

    public override void onClose()
    {
        // A picture cut off here is not recorded as kept, so the next window requests it again.
        manager.stopRequestData();
        base.onClose();
    }

    private void show(bool isThere)
    {
        OnLog(eCrossAppLog.Request, isThere ? "success" : "fail");
        // Without a list an empty one takes its place: no title, no entries, and so the text
        // appears.
        AppData apps = manager.appData ?? new AppData();
        List<NormalData> others = apps.normalDatas.FindAll(static app => !CrossAppManager.isOwn(app.package));
        m_main.SetActive(apps.mainData.title.Length > 0);
        // Needs the line above, as it reads whether the large card is shown.
        m_nothing.Owner.SetActive(others.Count == 0 && !m_main.ActiveSelf);
        m_nothing.Text = StringHelper.get(isThere ? "more_games_none" : "system_internet_connect");
        m_mainTitle.Text = apps.mainData.title;
        m_mainDesc.Text = apps.mainData.desc;
        setIcon(m_mainIcon, apps.mainData.icon, apps.mainData.iconLocalFileName);
        foreach (NormalData app in others)
        {
            buildEntry(app, out Image icon).SetParent(m_scrollRect.Content.Owner, keepWorld: false);
            setIcon(icon, app.icon, app.iconLocalFileName);
        }
    }

    private void onMain()
    {
        // The card can be pressed only while it has a title, so a list exists by then.
        OnLog(eCrossAppLog.ClickMG, manager.appData!.mainData.package);
        CrossAppManager.StartStore(manager.appData.mainData.package);
    }

    private static void OnNormalClick(string package)
    {
        OnLog(eCrossAppLog.ClickNG, package);
        CrossAppManager.StartStore(package);
    }

    private static void OnLog(eCrossAppLog log, string text) => Log.Trace($"More games: {log} {text}");

    /// <summary>The picture that is there already stays when there is no better one.</summary>
    private static void setIcon(Image image, string icon, string iconLocalFileName)
    {
        // The shipped icon bridges the wait; a picture from the web replaces it, while null leaves
        // it standing.
        if (CrossAppManager.RequestLocalImage(iconLocalFileName) is { } shipped)
            image.Sprite = shipped;
        manager.RequestImage(icon, texture =>
        {
            if (texture is not null && image.IsAlive())
                image.Sprite = GraphicHelper.texture2DToSprite(texture)!;
        });
    }
}
