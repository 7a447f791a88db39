/*
 * Builds the window's scene tree in code: the horse with its stat bars on the left, the lists of
 * gear beside it, and two buttons at the top. One UIHorseProfile serves both sides: it makes the
 * stage on the left, and m_collectionEquip holds it as its horseProfile.
 */
namespace Fernhoof;

public partial class UIBoxWindow
{
    [Template("UI/Prefab/UIBoxWindow")]
    private static SceneObject build()
    {
        // Used twice, so that both sides move together: the lists begin 16 after the horse's
        // column, at 456.
        const float HorseWide = 440f;
        var profile = new UIHorseProfile();
        var window = new UIBoxWindow { m_collectionEquip = new UICollectionEquip { m_profileMode = eProfileMode.Box, horseProfile = profile } };
        // The bars are 176 high and the stage stops 186 above the bottom, so change both numbers
        // together.
        profile.m_BarAbility = Ui.statBars("Stats", RectTransform.BottomBar(176f, 4f, 4f), UIGaugeAdd.eValueDisplay.CurItem);
        SceneObject horse = Ui.group("Horse", RectTransform.LeftBar(HorseWide), profile.stage(RectTransform.Fill(bottom: 186f), canRename: false, canBrowse: true), profile.m_BarAbility).Add(profile).Owner;

        // Between the farm's own bars.
        SceneObject room = Ui.group("Room", RectTransform.Fill(24f, 90f, 24f, 114f), horse, window.m_collectionEquip.lists(RectTransform.Fill(HorseWide + 16f), canUpgrade: true));
        // Until it is added here, the component is only referred to by the window and belongs to
        // no scene object.
        room.Add(window.m_collectionEquip);
        // Begins at 234 because the Chests button covers 24 to 224, which leaves a gap of 10.
        Button collection = UIWayToWindow.on(
            Ui.button("Collection", RectTransform.At(Anchor.TopLeft, 234f, -14f, 230f, 62f), StringHelper.get("collection_title"), window.onItemCollection, eButtonLook.Magic, "cup"),
            eResource.UIItemCollectionWindow);
        Ui.badge(collection, new UIItemCollectionCategoryNotification
        {
            m_collectionCategories = [eCollectionCategory.Head, eCollectionCategory.Saddle, eCollectionCategory.Knee, eCollectionCategory.Jockey],
        }, eNotification.ItemCollection);
        return Ui.asWindow(window, Ui.group("UIBoxWindow", RectTransform.Fill(),
            Ui.box("Ground", RectTransform.Fill(), Theme.Sky), room,
            collection,
            Ui.button("Chests", RectTransform.At(Anchor.TopLeft, 24f, -14f, 200f, 62f), StringHelper.get("label_chests"), window.onShop, eButtonLook.Warm, "icon_Chest02")));
    }
}
