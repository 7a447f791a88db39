/*
 * Turns pages by hiding the old one and showing the new through setActivePage, which subclasses
 * fill in.
 */
namespace Fernhoof.Widgets;

/// <summary>Pages to leaf through; after the last comes the first.</summary>
public abstract class UIGuideWindow : UIGameWindow
{
    /// <summary>
    /// -1 means that no page is shown yet, so the first setPage(0) isn't taken for a repeat.
    /// </summary>
    private int m_curPage = -1;

    public virtual int pageCount => 0;

    public void onNextPage() => setPage(m_curPage + 1);

    public void onPevPage() => setPage(m_curPage - 1);

    public virtual void setPage(int page)
    {
        if (page >= pageCount)
            page = 0;
        else if (page < 0)
            page = pageCount - 1;
        if (page == m_curPage)
            return;

        if (m_curPage >= 0)
            setActivePage(m_curPage, false);
        m_curPage = page;
        setActivePage(page, true);
    }

    protected virtual void setActivePage(int page, bool isActive)
    {
    }
}
