/*
 * Opens a window with a list for farms and a line of text. build puts the scroll view on the
 * list's object and gives it the builder for its rows. When the window is initialized it
 * initializes the view with no data, and the view in turn sends the server a request for the farm
 * list.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>The player's farms, and those that can be bought. There is only one farm so far, which needs no entry.</summary>
public class UISelectFarmWindow : UIGameWindow
{
    public UISelectFarmScrollView m_scrollView = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        initScrollView();
    }

    public void initScrollView() => m_scrollView.initialize(null);

    [Template("UI/Prefab/UISelectFarmWindow")]
    private static SceneObject build()
    {
        var window = new UISelectFarmWindow { m_scrollView = new UISelectFarmScrollView { m_itemPrefabs = [UISelectFarmScrollItem.build] } };
        ScrollRect list = Ui.list("Farms", RectTransform.Fill(30f, 62f, 30f, 30f), 12f);
        // The view is a component, so it has to be added to the list's object as well as kept in
        // the window's field.
        list.Owner.Add(window.m_scrollView);
        return Ui.asWindow(window, Ui.window("UISelectFarmWindow", 720f, 470f, StringHelper.get("farms_title"), window.onClose,
            Ui.paragraph("Only", RectTransform.Fill(80f, 80f, 80f, 60f), StringHelper.get("farms_only"), 25f, Theme.InkSoft, Anchor.Center), list));
    }
}
