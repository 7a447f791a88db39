/*
 * Fills a scroll view with one page for each season row whose premium reward is a horse, and turns
 * those pages. initialize filters the rows, and initItems adds the pages and opens at the first
 * horse not yet received. That opening, the two buttons and a jump by pass id all go through
 * changePage, which keeps m_page in step with the page the view snaps to.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The horses that a season brings, one at a time.</summary>
public class UISeasonPassHorseRewardScrollView : UIScrollView
{
    private int m_page;

    /// <summary>Buttons to the other horses; a season may have just one.</summary>
    public List<SceneObject> m_pageButtons = [];

    public void initialize(List<PassRewardRow> rows, LocalSeasonPassRewards rewards) => initItems(parseHorseRewardRows(rows), rewards);

    /// <summary>
    /// A premium id without an item row gives null here, which does not equal the horse type, so
    /// that row drops out as well.
    /// </summary>
    public static List<PassRewardRow> parseHorseRewardRows(List<PassRewardRow> rows) => rows.FindAll(static row =>
        GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.premiumRewardId)?.parentsType == (int)eItem.Horse);

    /// <summary>Begins with the first horse that the player does not have.</summary>
    public void initItems(List<PassRewardRow> horseRows, LocalSeasonPassRewards rewards)
    {
        int first = -1;
        foreach (PassRewardRow row in horseRows)
        {
            bool isReceived = rewards.isReceived(row.id, isPremium: true);
            addItem<UISeasonPassHorseRewardScrollItem>(new UISeasonPassHorseRewardScrollItem.Data { row = row, isReceived = isReceived });
            // itemCount - 1 is the index of the page just added.
            if (!isReceived && first < 0)
                first = itemCount - 1;
        }

        m_pageButtons.ForEach(button => button.SetActive(itemCount > 1));
        // With -1 (no horse is missing) or 0 the view stays at its start, which m_page already
        // names.
        if (first > 0)
            changePage(first, isImmediately: true);
    }

    public void changePage(int index, bool isImmediately = false)
    {
        // Without pages the modulo below would divide by zero.
        if (itemCount == 0)
            return;

        // Wraps round at both ends: with 3 pages, -1 gives (-1 + 3) % 3 = 2, and 3 gives 0. An
        // index below -itemCount would stay negative.
        m_page = (index + itemCount) % itemCount;
        snapToHorizontal(m_page, isImmediately);
    }

    /// <summary>
    /// A level without a horse has no page here, and the view then stays where it is.
    /// </summary>
    public void changePageByPassId(int passId)
    {
        if (find<UISeasonPassHorseRewardScrollItem>(page => page.passId == passId) is { } found)
            changePage(getItemIndex(found));
    }

    public void setReceived(int passId, bool isReceived) =>
        find<UISeasonPassHorseRewardScrollItem>(page => page.passId == passId)?.setReceived(isReceived);

    internal static SceneObject build(RectTransform rect, out UISeasonPassHorseRewardScrollView view)
    {
        var horses = new UISeasonPassHorseRewardScrollView { m_itemPrefabs = [UISeasonPassHorseRewardScrollItem.build] };
        // The bottom inset of 84 leaves room for the buttons, which reach up to 20 + 58 = 78.
        ScrollRect pages = Ui.shelf("Pages", RectTransform.Fill(6f, 10f, 6f, 84f), 0f);

        // Only whole pages: the buttons turn them.
        pages.Horizontal = false;
        pages.Content.Owner.GetComponent<HorizontalLayout>()!.Padding = default;
        pages.Owner.Add(horses);
        // The handler reads m_page when pressed, so each press counts from the page then shown.
        horses.m_pageButtons.Add(Ui.iconButton("Previous", RectTransform.At(Anchor.BottomLeft, 20f, 20f, 58f, 58f), "mark_back", () => horses.changePage(horses.m_page - 1), eButtonLook.Calm));
        horses.m_pageButtons.Add(Ui.iconButton("Next", RectTransform.At(Anchor.BottomRight, -20f, 20f, 58f, 58f), "mark_next", () => horses.changePage(horses.m_page + 1), eButtonLook.Calm));
        view = horses;
        return Ui.card("Horses", rect, [pages, .. horses.m_pageButtons]);
    }
}
