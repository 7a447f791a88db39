/*
 * Shows a row of screenshots, one page at a time, and opens the store page held in the same table
 * row. Opening builds one indicator for each screenshot, then goes to page 0. The paging methods
 * come back through setPage, which alone changes m_pageIndex and then updates indicators, picture
 * and description together. Without a table row there are no pages, and paging does nothing.
 */
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Tells of the game's edition for a desktop store, in pictures, and leads to its page.</summary>
public partial class UICorvantaSteamWindow : UIGameWindow
{
    public Image m_screenShot = null!;
    public SceneObject m_pageIndicatorParent = null!;

    /// <summary>Seen on the first page.</summary>
    public SceneObject m_description = null!;

    private readonly List<UICorvantaSteamPageIndicator> m_pageIndicators = [];
    /// <summary>
    /// Stays at -1 until the first page is set, and for good when there are no screenshots.
    /// </summary>
    private int m_pageIndex = -1;

    public int pageCount => m_pageIndicators.Count;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        initPageIndicators();
        setPage(0);
        GameServer.getInstance().requestSetIsShowCorvantaSteam();
        FirebaseAnalytics.logEvent(eAnalystics.corvanta_cp_view_count);
    }

    public void onPrevPage() => setPage(m_pageIndex - 1);

    public void onNextPage() => setPage(m_pageIndex + 1);

    public void onGoToSteam()
    {
        FirebaseAnalytics.logEvent(eAnalystics.corvanta_cp_banner_count);
        // Covers a missing row and an empty address alike; the press is logged before, so it
        // counts even when nothing opens.
        if (getCorvantaSteamRow() is { steamUrl.Length: > 0 } row)
            SystemHelper.openUrl(row.steamUrl);
    }

    private static CorvantaSteamRow? getCorvantaSteamRow() => GameTableHelper.instance.getRow<CorvantaSteamRow>(eTable.CorvantaSteam, 1);

    private void initPageIndicators()
    {
        for (int i = 0; i < (getCorvantaSteamRow()?.screenShotIdCount ?? 0); i++)
        {
            UICorvantaSteamPageIndicator indicator = buildPageIndicator();
            indicator.Owner.SetParent(m_pageIndicatorParent, keepWorld: false);
            m_pageIndicators.Add(indicator);
        }
    }

    /// <summary>Goes round at both ends.</summary>
    private void setPage(int pageIndex)
    {
        // Also guards setScreenShot, which takes the row as given: there are pages only if the row
        // was found.
        if (pageCount == 0)
            return;

        // With 3 pages, -1 becomes 2 and 3 becomes 0.
        m_pageIndex = pageIndex < 0 ? pageCount - 1 : pageIndex >= pageCount ? 0 : pageIndex;
        setPageIndicatorOn();
        setScreenShot();
        setActiveDescription();
    }

    private void setPageIndicatorOn()
    {
        for (int i = 0; i < pageCount; i++)
            m_pageIndicators[i].setOn(i == m_pageIndex);
    }

    private void setScreenShot() => m_screenShot.Sprite = GameResourceHelper.getInstance().getSprite(getCorvantaSteamRow()!.getScreenShotId(m_pageIndex));

    private void setActiveDescription() => m_description.SetActive(m_pageIndex == 0);
}
