/*
 * Builds the tack room window with two pages, one for gear and one for jockeys, and a top row of
 * buttons and tabs. The gear page has the horse with its stat bars on the left and the gear lists
 * on the right. Both sides work on one UIHorseProfile, which is shared with the UICollectionEquip.
 * The tabs switch between the pages, while the shop and collection buttons call the window's own
 * handlers.
 */
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIBoxWindow
{
    [Template("UI/Prefab/UIBoxWindow")]
    private static SceneObject build()
    {
        // Width of the horse's column; the gear lists begin 16 further right, at 456.
        const float HorseWide = 440f;
        var profile = new UIHorseProfile();
        // The same profile object is given to the gear lists and later added to the horse group,
        // so both refer to one horse view.
        var window = new UIBoxWindow { m_collectionEquip = new UICollectionEquip { m_profileMode = eProfileMode.Box, horseProfile = profile } };
        profile.m_BarAbility = Ui.statBars("Stats", RectTransform.BottomBar(176f, 4f, 4f), UIGaugeAdd.eValueDisplay.CurItem);
        // Its bottom margin of 186 leaves room for the stat bars, which are 176 high.
        SceneObject stage = profile.stage(RectTransform.Fill(bottom: 186f), canRename: false, canBrowse: true);
        // The image starts disabled and takes no clicks, so it can't cover the browsing controls
        // of the stage.
        SceneObject house = new("House", RectTransform.Fill(10f, 50f, 10f, 70f)) { Components = [new RawImage { IsTarget = false, Enabled = false }] };
        window.m_house = house.Add(new UIHousePicture());
        house.SetParent(stage, keepWorld: false);
        // As first sibling, the house is drawn behind the rest of the stage; left last, it would
        // lie over the horse.
        house.SetAsFirstSibling();
        SceneObject horse = Ui.group("Horse", RectTransform.LeftBar(HorseWide), stage, profile.m_BarAbility).Add(profile).Owner;

        window.m_collectionNpc = UICollectionNpc.build(RectTransform.Fill());

        // Between the farm's own bars.
        RectTransform between() => RectTransform.Fill(24f, 90f, 24f, 114f);
        UITabContent room = Ui.tabPage("Room", between(), horse, window.m_collectionEquip.lists(RectTransform.Fill(HorseWide + 16f), canUpgrade: true));
        room.Owner.Add(window.m_collectionEquip);
        UITabContent staff = Ui.tabPage("Jockeys", between(), window.m_collectionNpc);
        // The chosen tab is 210 wide and the other 84, so with the gap of 8 they need 302 of the
        // 310 given here.
        window.m_tab = Ui.row("Sides", RectTransform.At(Anchor.TopLeft, 482f, -14f, 310f, 62f), 8f, Anchor.Left,
            side(eBoxTab.Equip, "icon_saddle_1_1", "label_gear", room), side(eBoxTab.Npc, "icon_jockey_01", "label_jockeys", staff)).Add(new UIBoxTab
            {
                m_selectInfo = new() { bgColor = Theme.Warm },
                m_unselectInfo = new() { bgColor = Color.Hex(0x5E6CD8) },
            });
        // Spans 234 to 464, between the shop button, which ends at 224, and the tabs, which begin
        // at 482.
        Button collection = UIWayToWindow.on(
            Ui.button("Collection", RectTransform.At(Anchor.TopLeft, 234f, -14f, 230f, 62f), StringHelper.get("collection_title"), window.onItemCollection, eButtonLook.Magic, "cup"),
            eResource.UIItemCollectionWindow);
        // Lists all four categories that have a tab in the collection window, so a reward in any
        // of them lights this one badge.
        Ui.badge(collection, new UIItemCollectionCategoryNotification
        {
            m_collectionCategories = [eCollectionCategory.Head, eCollectionCategory.Saddle, eCollectionCategory.Knee, eCollectionCategory.Jockey],
        }, eNotification.ItemCollection);
        return Ui.asWindow(window, Ui.group("UIBoxWindow", RectTransform.Fill(),
            Ui.box("Ground", RectTransform.Fill(), Theme.Sky), room, staff, window.m_tab,
            collection,
            UIMissionGoal.on(Ui.button("Shop", RectTransform.At(Anchor.TopLeft, 24f, -14f, 200f, 62f), StringHelper.get("label_shop"), window.onShop, eButtonLook.Warm, "icon_shop_gem_1"), 0, eMission.ItemUpgarde)));
    }

    /// <summary>
    /// Makes one tab and ties it to its page: the id is the eBoxTab value that UIBoxTab selects by,
    /// and the content is the page that belongs to it.
    /// </summary>
    private static UIBoxTabItem side(eBoxTab tab, string icon, string caption, UITabContent page)
    {
        var item = new UIBoxTabItem { m_id = (int)tab, m_content = page };
        Label title = Ui.bold("Title", RectTransform.Fill(66f, 4f, 12f, 10f), StringHelper.get(caption), 22f);
        // Starts at the narrow, unselected size; setInfo widens it and shows the title once the
        // tab is chosen.
        Box face = Ui.box(tab.ToString(), RectTransform.At(Anchor.Left, 0f, 0f, item.m_unselectedSize.X, item.m_unselectedSize.Y), Theme.button(eButtonLook.Quiet),
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 16f, 3f, 50f, 50f), icon), title);
        (item.m_bg, item.m_sizeRect, item.m_enable) = (face, face.Rect(), title.Owner);
        // The face is a plain box, so its clicks have to be passed on to the tab item.
        Ui.pressable(face, item.onClick);
        return face.Owner.Add(item);
    }
}
