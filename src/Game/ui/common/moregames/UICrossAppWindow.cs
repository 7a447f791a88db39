/*
 * Lists other games from data that the manager fetches. initialize asks for the data, show fills
 * the main game and builds an entry for each further one, and the pictures follow one by one
 * through setIcon.
 */
namespace Fernhoof;

/// <summary>Shows the maker's other games. Pressing one opens its page.</summary>
public partial class UICrossAppWindow : UIGameWindow
{
    private CrossAppManager m_manager = null!;
    private SceneObject m_main = null!;
    private Image m_mainIcon = null!;
    private Label m_mainTitle = null!;
    private Label m_mainDesc = null!;
    private SceneObject m_list = null!;
    private Label m_nothing = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_manager.RequestAppData(show);
    }

    private void show(bool isThere)
    {
        // Without data an empty AppData stands in, so the window shows its notice and no games.
        AppData apps = m_manager.appData ?? new AppData();
        m_main.SetActive(apps.mainData.title.Length > 0);
        // This reads whether m_main is active, so it must come after the line that sets it.
        m_nothing.Owner.SetActive(apps.normalDatas.Count == 0 && !m_main.ActiveSelf);
        m_nothing.Text = StringHelper.get(isThere ? "more_games_none" : "system_internet_connect");
        m_mainTitle.Text = apps.mainData.title;
        m_mainDesc.Text = apps.mainData.desc;
        setIcon(m_mainIcon, apps.mainData.icon);
        foreach (NormalData app in apps.normalDatas)
        {
            buildEntry(app, out Image icon).SetParent(m_list, keepWorld: false);
            setIcon(icon, app.icon);
        }
    }

    /// <summary>
    /// appData can't be null when this is pressed on a visible main entry, as that needs a title
    /// from it.
    /// </summary>
    private void onMain() => CrossAppManager.openPage(m_manager.appData!.mainData.package);

    /// <summary>The picture that is there already stays when there is no better one.</summary>
    private void setIcon(Image image, string icon) => m_manager.RequestImage(icon, sprite =>
    {
        // The picture may arrive after the window has gone.
        if (sprite is not null && image.IsAlive())
            image.Sprite = sprite;
    });
}
