/*
 * Builds the staff page: a tab with a scrolling grid of people on the left and the upgrade panel
 * on the right. The component is created with references to its parts and then added to the group
 * that holds them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UICollectionNpc
{
    internal static UICollectionNpc build(RectTransform rect)
    {
        ScrollRect grid = Ui.grid("List", RectTransform.Fill(6f, 6f, 2f, 6f), UICollectionNpcScrollItem.Wide, UICollectionNpcScrollItem.High, 10f);
        UICollectionNpcScrollview all = grid.Owner.Add(new UICollectionNpcScrollview { m_itemPrefabs = [UICollectionNpcScrollItem.build] });
        // Leaves the panel's width plus 16 free on the right, as the tab bar does, and 62 at the
        // top for that bar of 54 and a gap of 8.
        UITabContent page = Ui.tabPage("Everybody", RectTransform.Fill(0f, 62f, UIItemUpgrade.Wide + 16f, 0f), Ui.box("Ground", RectTransform.Fill(), Theme.Hollow, grid));
        var staff = new UICollectionNpc
        {
            m_ScrollView = [all],
            m_tab = Ui.tabs(new UINpcTab(), "Tabs", RectTransform.TopBar(54f, right: UIItemUpgrade.Wide + 16f), Ui.tabItem(new UITabItem(), 1, StringHelper.get("label_jockeys"), "icon_jockey_01", page)),
            m_UIUpgrade = UIItemUpgrade.buildPanel(RectTransform.At(Anchor.TopRight, 0f, -62f, UIItemUpgrade.Wide, UIItemUpgrade.High)),
        };
        return Ui.group("Staff", rect, staff.m_tab, page, staff.m_UIUpgrade).Add(staff);
    }
}
