/*
 * Shows one help page at a time and holds the title and description that all pages share. On
 * opening, each page gets a reference to the window and is hidden; then the requested one is set.
 * A selected page sends its string codes back through setTitle and setDescription. The window can
 * also carry a step of the Farm lesson, which closing the window ends.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>Explains racing and breeding, a topic a page.</summary>
public partial class UIHelpWindow : UIGuideWindow
{
    private readonly List<UIHelpWindowPage> m_pages = [];

    private Label m_title = null!;
    private Label m_description = null!;
    private SceneObject m_popUp = null!;
    private UITutorial? m_tutorial;

    /// <summary>
    /// The value is the index into m_pages: Stat is 3, the fourth page built.
    /// </summary>
    public enum ePage
    {
        Track,
        Preference,
        Quality,
        Stat,
        Mating,
        Horseshoe,
    }

    public override int pageCount => m_pages.Count;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Must come before setPage: it hides the page and gives it the window, without which its
        // texts would go nowhere.
        m_pages.ForEach(page => page.initialize(this));
        // The cast throws if the window is opened with another kind of data.
        setPage((int)((UIHelpWindowData)data).page);
    }

    public override void setPage(int page)
    {
        base.setPage(page);
        createTutorials();
    }

    /// <summary>To read the help is a step of the first lesson.</summary>
    public override void onClose()
    {
        // The step is told before the window goes, and not again if closing is already under way.
        if (!isClosing)
            m_tutorial.OrNull()?.onClose();
        base.onClose();
    }

    public void setTitle(string stringCode) => m_title.Text = StringHelper.get(stringCode);

    public void setDescription(string stringCode) => m_description.Text = StringHelper.get(stringCode);

    protected override void setActivePage(int page, bool isActive)
    {
        if (isActive)
            m_pages[page].select();
        else
            m_pages[page].unselect();
    }

    private void createTutorials()
    {
        // Runs at each page change, but a step once made is kept, so turning pages adds no second
        // one.
        if (m_tutorial is null && UITutorialManager.orNull is { } manager
            && !manager.isComplete(eTutorialType.Farm) && manager.isCurTutorialStatus(eTutorialType.Farm))
        {
            m_tutorial = createTutorialObject(eTutorialId.RaceHelpWindow, eTutorialType.Farm);
        }
    }

    private UITutorial createTutorialObject(eTutorialId id, eTutorialType type) => m_popUp.Add(new UITutorial
    {
        tutorialType = type,
        id = (int)id,
        hide = UITutorial.eHide.Bg,
        enableDelay = 0.1f,
        contentAnchor = UITutorialManager.eAnchor.LT,
        skipAnchor = UITutorialManager.eAnchor.RB,
        isSelfClose = true,
    });
}

public class UIHelpWindowData : UIGameWindowData
{
    public UIHelpWindow.ePage page;
}
