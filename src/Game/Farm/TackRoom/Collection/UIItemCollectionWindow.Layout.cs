/*
 * Builds the collection window: a header of sums, a row of tabs and the scrolling list of sets.
 * The kinds table drives both the tabs and the sums, so each category has one of each. Choosing a
 * tab calls the window's setTabEvent, which refreshes the list.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIItemCollectionWindow
{
    /// <summary>
    /// The order here is the order on screen, for tabs and sums alike. The sums divide the header
    /// into fifths, one for the progress box and four for these kinds, so a fifth kind would need
    /// new anchors.
    /// </summary>
    private static readonly (eCollectionCategory category, string icon, string tip)[] s_kinds =
    [
        (eCollectionCategory.Head, "icon_head_1_1", "gear_bridles"),
        (eCollectionCategory.Saddle, "icon_saddle_1_1", "gear_saddles"),
        (eCollectionCategory.Knee, "icon_wrap_1_1", "gear_wraps"),
        (eCollectionCategory.Jockey, "icon_jockey_01", "label_jockeys"),
    ];

    [Template("UI/Prefab/UIItemCollectionWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIItemCollectionWindow { m_bonusStat = new UIItemCollectionBonusStat() };
        ScrollRect list = Ui.list("Sets", RectTransform.Fill(30f, 206f, 30f, 28f), 10f);
        window.m_scrollView = list.Owner.Add(new UIItemCollectionScrollView { m_itemPrefabs = [UIItemCollectionScrollItem.build] });
        // The category's number serves as the tab's id, which the window casts back to a category
        // when it fills the list.
        UITabItem[] tabs = [.. s_kinds.Select(static kind => Ui.tip(Ui.tabItem(new UITabItem(), (int)kind.category, "", kind.icon, null), kind.tip))];
        foreach (UITabItem tab in tabs)
        {
            // The icon is pinned to the middle of its tab at 42 by 42.
            RectTransform face = tab.m_item!.Rect();
            (face.AnchorMin, face.AnchorMax, face.Pivot) = (new(0.5f), new(0.5f), new(0.5f));
            (face.AnchoredPosition, face.SizeDelta) = (default, new(42f));
            // Each tab watches its own category alone, so the badge shows where the reward waits.
            Ui.badge(tab.GetComponent<Button>()!, new UIItemCollectionCategoryNotification { m_collectionCategories = [(eCollectionCategory)tab.m_id] }, eNotification.ItemCollection);
        }

        window.m_tab = Ui.tabs(new UIItemCollectionTab { m_setTabEvent = window.setTabEvent }, "Tabs", RectTransform.TopBar(54f, 34f, 34f, 142f), tabs);
        // Besides building the boxes, sum registers each category with m_bonusStat, which would
        // otherwise have nothing to fill and no target for a flying bonus.
        SceneObject sums = Ui.group("Sums", RectTransform.TopBar(66f, 34f, 34f, 62f), s_kinds.Select((kind, i) => sum(window.m_bonusStat, kind.category, kind.icon, i)));
        window.m_bonusStat.m_progress = Ui.label("Progress", RectTransform.Fill(96f, 0f, 12f, 0f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black);
        // Takes the first fifth of the header, left free by the sums.
        Ui.box("Claimed", new RectTransform { AnchorMin = new(0f, 0f), AnchorMax = new(0.2f, 1f), SizeDelta = new(-8f, 0f) }, Theme.Hollow,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 34f, 0f, 46f, 46f), "cup"), window.m_bonusStat.m_progress).Owner.SetParent(sums, keepWorld: false);
        sums.Add(window.m_bonusStat);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIItemCollectionWindow", 1000f, 540f, StringHelper.get("collection_title"), window.onClose, sums, window.m_tab, list)));
    }

    /// <summary>
    /// Makes one category's box and adds it to the header's list. The place counts from 0 and is
    /// shifted by one fifth: place 0 spans 0.2 to 0.4, and place 3 spans 0.8 to 1.
    /// </summary>
    private static SceneObject sum(UIItemCollectionBonusStat header, eCollectionCategory category, string icon, int place)
    {
        var sum = new UIItemCollectionBonusStatCategory { m_collectionCategory = category };
        SceneObject value = Ui.centred(sum.m_stat = Ui.label("Value", RectTransform.At(Anchor.Left, 62f, 0f, 104f, 40f), "", 21f, Theme.Go.Darker(0.2f), Anchor.Left, FontWeight.Black));
        sum.m_statScaleEffect = value.Add(new UIPoundingScaleEffect { m_destScale = 1.3f, m_speed = 4f });
        header.m_categories.Add(sum);
        // The negative width leaves a gap of 8 between neighbouring boxes.
        return Ui.box(category.ToString(), new RectTransform { AnchorMin = new((place + 1) * 0.2f, 0f), AnchorMax = new((place + 2) * 0.2f, 1f), SizeDelta = new(-8f, 0f) }, Theme.Row,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 12f, 0f, 44f, 44f), icon), value).Owner.Add(sum).Owner;
    }
}
