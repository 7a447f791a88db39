/*
 * Builds the gear panel: a tab and an item list for each entry of s_places, and below them a strip
 * about the chosen item. lists stores the scroll views, the tabs and the item info in the fields
 * that the rest of the class works with, so it must run before the panel is initialised.
 * canUpgrade chooses the tall strip with the workshop's buttons over the low one, and adds upgrade
 * badges to the tabs.
 */
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UICollectionEquip
{
    /// <summary>
    /// The order must follow eTabId without its None, because the current list is found at the
    /// selected tab id minus one: Shoe is 4 and reads index 3. The parent tells which enum the
    /// child comes from, eEquip for Equip and eNpc for Npc.
    /// </summary>
    private static readonly (UIEquipTab.eTabId tab, string icon, string tip, eItem parent, int child)[] s_places =
    [
        (UIEquipTab.eTabId.Head, "icon_head_1_1", "gear_bridles", eItem.Equip, (int)eEquip.Head),
        (UIEquipTab.eTabId.Saddle, "icon_saddle_1_1", "gear_saddles", eItem.Equip, (int)eEquip.Saddle),
        (UIEquipTab.eTabId.Knee, "icon_wrap_1_1", "gear_wraps", eItem.Equip, (int)eEquip.Knee),
        (UIEquipTab.eTabId.Shoe, "icon_shoe_1", "common_horseshoe", eItem.Equip, (int)eEquip.Shoes),
        (UIEquipTab.eTabId.Rider, "icon_jockey_01", "label_jockeys", eItem.Npc, (int)eNpc.Jockey),
    ];

    /// <summary>The tabs with their lists, and below them a strip about the chosen item. It belongs to a panel that shows
    /// the horse. In the tack room gear is improved as well.</summary>
    internal SceneObject lists(RectTransform rect, bool canUpgrade = false)
    {
        // The pages keep this height and 8 more free at the bottom: 158 with upgrades, 92 without.
        float infoHigh = canUpgrade ? 150f : 84f;
        m_ScrollView = new UIEquipItemScrollView[s_places.Length];
        var tabs = new UITabItem[s_places.Length];
        var pages = new SceneObject[s_places.Length];
        for (int i = 0; i < s_places.Length; i++)
        {
            var (tab, icon, tip, parent, child) = s_places[i];
            ScrollRect grid = Ui.grid("List", RectTransform.Fill(6f, 6f, 2f, 6f), UIEquipItemScrollItem.Wide, UIEquipItemScrollItem.High, 8f);
            // The two type values decide which items the list asks for. The single builder is the
            // one that the list's refresh requests as prefab index 0.
            m_ScrollView[i] = grid.Owner.Add(new UIEquipItemScrollView { m_parentsType = (int)parent, m_childType = child, m_itemPrefabs = [UIEquipItemScrollItem.build] });
            UITabContent page = Ui.tabPage(tab.ToString(), RectTransform.Fill(0f, 62f, 0f, infoHigh + 8f), Ui.box("Ground", RectTransform.Fill(), Theme.Hollow, grid));
            tabs[i] = Ui.tip(Ui.tabItem(new UITabItem(), (int)tab, "", icon, page), tip);
            // Anchors and pivot go to the middle first, so that the size is a plain 44 by 44 and
            // the icon stays centred however wide the tab is.
            RectTransform face = tabs[i].m_item!.Rect();
            (face.AnchorMin, face.AnchorMax, face.Pivot) = (new(0.5f), new(0.5f), new(0.5f));
            (face.AnchoredPosition, face.SizeDelta) = (default, new(44f));
            // Horseshoes get no badge. The others watch either a jockey type or an equip type,
            // depending on what the child value stands for.
            if (canUpgrade && tab != UIEquipTab.eTabId.Shoe)
            {
                UIItemUpgradeNotification badge = Ui.badge(tabs[i].GetComponent<Button>()!, parent == eItem.Npc
                    ? new UIItemUpgradeNotification { m_npcType = (eNpc)child }
                    : new UIItemUpgradeNotification { m_equipTypes = [(eEquip)child] }, eNotification.ItemUpgrade);
                badge.m_icon.Add(new UIMissionGoal { m_missions = [eMission.ItemUpgarde], m_step = 1 });
            }

            // The help button is made on its own and then hung on the horseshoe page, so it shows
            // with that page only. With keepWorld false its offsets count from the page's corner.
            if (tab == UIEquipTab.eTabId.Shoe)
                Ui.help(RectTransform.At(Anchor.BottomRight, -12f, 10f, 42f, 42f), UIHelpWindow.ePage.Horseshoe).Owner.SetParent(page.Owner, keepWorld: false);
            pages[i] = page.Owner;
        }

        var info = new UIItemInfo();
        m_itemInfo = info;
        // Either way the labels end up in the fields of info: workshop sets them itself, while the
        // low strip assigns them as its children are made. The low strip has no picture and no
        // buttons to buy or upgrade.
        SceneObject strip = canUpgrade ? info.workshop(RectTransform.BottomBar(infoHigh)) : Ui.box("Item", RectTransform.BottomBar(infoHigh), Theme.Row,
        [
            info.m_name = Ui.label("Name", RectTransform.Fill(16f, 6f, 176f, 48f), "", 21f, Theme.Ink, Anchor.Left, FontWeight.Black),
            info.m_stat1 = Ui.label("Effect", RectTransform.Fill(16f, 34f, 176f, 24f), "", 18f, Theme.Go.Darker(0.2f), Anchor.Left),
            info.m_stat2 = Ui.label("Effect2", RectTransform.Fill(16f, 57f, 176f, 4f), "", 18f, Theme.Go.Darker(0.2f), Anchor.Left),
            .. info.wearing(static () => RectTransform.At(Anchor.Right, -12f, 0f, 156f, 58f)),
        ]).Owner;
        // The info becomes a component of the strip that it describes, whichever of the two was
        // built.
        strip.Add(info);
        m_tab = Ui.tabs(new UIEquipTab(), "Tabs", RectTransform.TopBar(54f), tabs);
        return Ui.group("Gear", rect, [m_tab, .. pages, strip]);
    }
}
