/*
 * Shows help topics as pages of a guide window. initialize prepares the pages and opens the one
 * named in the data; from then on setActivePage selects or unselects them, and a page can write
 * the shared title and description.
 */
namespace Fernhoof;

/// <summary>Explains racing and breeding, a topic a page.</summary>
public partial class UIHelpWindow : UIGuideWindow
{
    private readonly List<UIHelpWindowPage> m_pages = [];

    private Label m_title = null!;
    private Label m_description = null!;

    /// <summary>
    /// The values serve as indexes into m_pages, so both must keep the same order.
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
        m_pages.ForEach(page => page.initialize(this));
        // The data must be a UIHelpWindowData, or the cast throws.
        setPage((int)((UIHelpWindowData)data).page);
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
}

public class UIHelpWindowData : UIGameWindowData
{
    public UIHelpWindow.ePage page;
}
