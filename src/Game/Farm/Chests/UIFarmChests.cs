/*
 * Lays the player's chests out over the farm, from the slots of the chest store. build makes two
 * boxes with fixed places, a scroll list beside them, and the button from UIFarmChestOpen that
 * fades this shelf in and out. initializePart fills them from the store, and recvMessage runs it
 * again when the farm's state has changed, so it has to bear being repeated.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The player's chests over the farm: a free one, one for a break, and those from races.</summary>
public class UIFarmChests : Component, IFarmOverlayPart
{
    private UIBoxProfile m_free = null!;
    private UIBoxProfile m_freeAd = null!;
    private UIBoxScrollView m_list = null!;
    private UIFarmChestOpen m_shelf = null!;

    public void initializePart()
    {
        // Without a chest store the list is empty and the whole part is hidden. With a single
        // slot, ElementAtOrDefault gives null for the second one, which hides just that box.
        List<LocalSlot> places = ItemHelper.instance.findBuildingByType(eFarmHouse.Box)?.slotList ?? [];
        Owner.SetActive(places.Count > 0);
        initialize(m_free, places.ElementAtOrDefault(0));
        initialize(m_freeAd, places.ElementAtOrDefault(1));
        m_list.initialize(new UIScrollView.BaseData());
        m_shelf.setCount();
    }

    public void recvMessage(eMessageUI message, object? data)
    {
        // The second one: the farm has heard from the server what the player has.
        if (message is eMessageUI.HorseStatus or eMessageUI.ResetButton)
            initializePart();
    }

    public bool foldIn() => m_shelf.close();

    internal static UIFarmChests build()
    {
        const float Step = UIBoxProfile.Wide + 8f;
        var chests = new UIFarmChests
        {
            m_free = UIBoxProfile.build("Free", RectTransform.At(Anchor.Left, 0f, 0f, UIBoxProfile.Wide, UIBoxProfile.High)),
            m_freeAd = UIBoxProfile.build("FreeAd", RectTransform.At(Anchor.Left, Step, 0f, UIBoxProfile.Wide, UIBoxProfile.High), isForBreak: true),
        };
        ScrollRect places = Ui.shelf("Places", RectTransform.Fill(left: 2f * Step), 8f);
        chests.m_list = places.Owner.Add(new UIBoxScrollView { m_itemPrefabs = [UIBoxScrollItem.build] });
        // The two boxes take the first two steps of the width, so about four steps are left for
        // the list, which begins at 2 * Step.
        SceneObject shelf = Ui.group("Shelf", RectTransform.At(Anchor.Left, UIFarmChestOpen.Side + 14f, 0f, (6f * Step) + 20f, UIBoxProfile.High + 12f), chests.m_free, chests.m_freeAd, places);
        chests.m_shelf = UIFarmChestOpen.build(shelf);
        return Ui.group("Chests", RectTransform.At(Anchor.BottomLeft, 24f, 110f, UIFarmChestOpen.Side, UIBoxProfile.High + 12f), shelf, chests.m_shelf).Add(chests);
    }

    private static void initialize(UIBoxProfile free, LocalSlot? place)
    {
        // A slot can be there without a chest in it, so the uuid is looked up too before the box
        // is shown and filled.
        bool isThere = place is not null && ItemHelper.instance.isExist(place.horseUuid);
        free.Owner.SetActive(isThere);
        if (isThere)
            free.initialize(place!.horseUuid);
    }
}
