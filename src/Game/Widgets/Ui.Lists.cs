/*
 * Builds the scrolling containers that screens fill with entries. Each one is an object with a
 * masked viewport, and inside that a content object whose layout places the entries and whose
 * fitter sizes it to them. The overloads of list and grid differ in the layout they choose and
 * meet in the first list, while shelf builds sideways content of its own. All of them end in
 * scroller, which ties content and viewport to the ScrollRect that the caller gets back.
 */
namespace Fernhoof.Widgets;

public static partial class Ui
{
    /// <summary>
    /// A list that scrolls up and down. Its entries are the children of <see cref="ScrollRect.Content"/>, which the given
    /// layout arranges; it keeps each entry's height, or the cells of a grid.
    /// </summary>
    public static ScrollRect list(string name, RectTransform rect, LayoutGroup layout, params IEnumerable<SceneObject> entries)
    {
        // Padding left at its default counts as not chosen and becomes 8, 8. This writes to the
        // caller's own layout object, so don't share one layout between lists.
        layout.Padding = layout.Padding == default ? new Edges(8f, 8f) : layout.Padding;
        // The content starts with no height, and the fitter gives it the height of its entries.
        var content = new SceneObject("Content", RectTransform.TopBar(0f)) { Components = [layout, new ContentFitter { Height = true }], Children = [.. entries] };
        return scroller(name, rect, content, isVertical: true);
    }

    public static ScrollRect list(string name, RectTransform rect, float spacing, params IEnumerable<SceneObject> entries) =>
        list(name, rect, new VerticalLayout { Spacing = spacing, ChildWidth = ChildSize.Fill }, entries);

    public static ScrollRect grid(string name, RectTransform rect, float cellWidth, float cellHeight, float spacing, params IEnumerable<SceneObject> entries) =>
        list(name, rect, new GridLayout { CellSize = new(cellWidth, cellHeight), Spacing = new(spacing), Align = Anchor.Top }, entries);

    /// <summary>A list that scrolls sideways. Entries keep their width.</summary>
    public static ScrollRect shelf(string name, RectTransform rect, float spacing, params IEnumerable<SceneObject> entries)
    {
        // This doesn't pass through list, so the padding of 8 is not applied here; the shelf sets
        // its own.
        var content = new SceneObject("Content", RectTransform.LeftBar(0f))
        {
            Components = [new HorizontalLayout { Spacing = spacing, Align = Anchor.Left, Padding = new(12f, 0f) }, new ContentFitter { Width = true }],
            Children = [.. entries],
        };
        // With the pivot on the left edge, the content grows to the right as the fitter widens it,
        // and the first entry stays in place.
        content.Rect().Pivot = new(0f, 0.5f);
        return scroller(name, rect, content, isVertical: false);
    }

    private static ScrollRect scroller(string name, RectTransform rect, SceneObject content, bool isVertical)
    {
        // A vertical list keeps 14 free at the right for the scroll bar, which is 8 wide; a shelf
        // has no bar and uses the full width.
        var viewport = new SceneObject("Viewport", RectTransform.Fill(0f, 0f, isVertical ? 14f : 0f, 0f))
        {
            // Unseen, but it takes drags that start between two entries.
            Components = [new Image { Color = Color.Clear }, new RectMask()],
            Children = [content],
        };
        var scroll = new ScrollRect { Content = content.Rect(), Viewport = viewport.Rect(), Vertical = isVertical, Horizontal = !isVertical };
        var list = new SceneObject(name, rect) { Children = [viewport], Components = [scroll] };
        if (isVertical)
        {
            var handle = new SceneObject("Handle", new RectTransform()).Add(new Box { Style = Theme.Plain with { Radius = 100f }, Color = Color.Hex(0x8E9AD0, 0.8f), IsTarget = false });
            // The bar hangs beside the viewport, not in the content, so it neither moves with the
            // entries nor is cut off by the mask.
            new SceneObject("ScrollBar", RectTransform.RightBar(8f, 10f, 10f, 1f)) { Components = [new ScrollBar { Scroll = scroll, Handle = handle }], Children = [handle] }
                .SetParent(list, keepWorld: false);
        }
        return scroll;
    }
}
