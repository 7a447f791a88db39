/*
 * Builds the object tree of the stable window in code and wires its buttons to the window's
 * handlers. build creates the two lists with the builders of their entries, keeps the controls in
 * the window's fields and returns everything as one window. Both lists start hidden, and buttons
 * that exclude each other share a place; setTab and setMatingButton later decide which of them
 * show.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIHorseRoomWindow
{
    [Template("UI/Prefab/UIHorseRoomWindow")]
    private static SceneObject build()
    {
        var window = new UIHorseRoomWindow
        {
            m_horseScrollView = new UIHorseRoomScrollView { m_itemPrefabs = [UIHorseRoomScrollItem.buildHorseRoom] },
            m_foalScrollView = new UIFoalRoomScrollView { m_itemPrefabs = [UIHorseRoomScrollItem.buildFoalRoom] },
        };

        window.m_upgrade = HouseCard.create(window.onHorseUpgrade, window.onHorseExpansion);
        // Lies at the same place as the limit button below; setMatingButton shows one of the two,
        // depending on the player's level.
        var mating = Ui.button("Mating", RectTransform.At(Anchor.BottomLeft, 836f, 16f, 176f, 76f), StringHelper.get("button_breed"), window.onHorseMating, eButtonLook.Magic, "icon_event_heart");
        UIMissionGoal.on(mating, 0, eMission.MatingHorse, eMission.GetHorse);
        var limit = Ui.button("MatingLimit", RectTransform.At(Anchor.BottomLeft, 836f, 16f, 176f, 76f), "", window.onHorseMatingLevelLimit, eButtonLook.Quiet, "icon_lock");
        // The button is made without text; initialize writes the level needed for breeding into
        // this label.
        window.m_matingLimitLevel = limit.text;
        window.m_matingButton = mating.Owner;
        window.m_btnMatingLimit = limit.Owner;
        // Shares its place with the button for the horses, as each leads to the other tab; setTab
        // shows the one that leads away.
        window.m_objFoalRoom = Ui.button("Foals", RectTransform.At(Anchor.BottomLeft, 650f, 16f, 176f, 76f), StringHelper.get("label_foals"), window.onFoalRoom, eButtonLook.Warm, "icon_foal_barn").Owner;
        window.m_objHorseRoom = Ui.button("Horses", RectTransform.At(Anchor.BottomLeft, 650f, 16f, 176f, 76f), StringHelper.get("label_horses"), window.onHorseRoom, eButtonLook.Warm, "icon_stable").Owner;
        window.m_manageButton = Ui.iconButton("Manage", RectTransform.At(Anchor.TopLeft, 36f + HouseCard.Wide, -24f, 66f, 64f), "mark_menu", window.onHorseManage, eButtonLook.Calm, tip: "hint_all_horses").Owner;
        // Grouped so that setGrowthMode can hide the whole menu with one call. The house card
        // stays outside and is switched separately there.
        window.m_bottomMenu = Ui.group("Menu", RectTransform.Fill(), window.m_manageButton, window.m_objFoalRoom, window.m_objHorseRoom, mating, limit);
        return Ui.asWindow(window, Ui.group("UIHorseRoomWindow", RectTransform.Fill(),
            rooms("Horses", window.m_horseScrollView), rooms("Foals", window.m_foalScrollView),
            window.m_upgrade, window.m_bottomMenu));
    }

    private static SceneObject rooms(string name, UIHorseRoomScrollView list)
    {
        ScrollRect shelf = Ui.shelf(name, RectTransform.Fill(0f, 104f, 0f, 108f), 0f);
        // On a high screen the cards keep to the menu, and the horses are seen above them.
        shelf.Content.Owner.GetComponent<HorizontalLayout>()!.Align = Anchor.BottomLeft;
        // The list becomes a component of the shelf, so its Owner is the shelf and setTab shows or
        // hides both at once.
        shelf.Owner.Add(list);
        // Hidden until setTab chooses a tab and fills its list.
        shelf.Owner.SetActive(false);
        return shelf.Owner;
    }
}
