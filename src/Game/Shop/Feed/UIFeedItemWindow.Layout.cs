/*
 * Builds the feeding window: a bar with the horse's portrait, gender, name and condition, and
 * below it a shelf of feed cards. The window and its two parts are created first, since the
 * widgets are stored in the profile's fields while they are laid out.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public partial class UIFeedItemWindow
{
    [Template("UI/Prefab/UIFeedItemWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        // The cards come from buildForHorse, the form that has a button for feeding.
        var window = new UIFeedItemWindow { m_horseProfile = new UIHorseProfile(), m_feedScrollView = new UIFeedShopScrollViewMini { m_itemPrefabs = [UIFeedShopScrollItem.buildForHorse] } };
        UIHorseProfile profile = window.m_horseProfile;
        Box horse = Ui.box("Horse", RectTransform.TopBar(116f, 34f, 34f, 52f), Theme.well(Color.Hex(0x7FCB7A)),
            profile.m_portrait = Ui.portrait("Picture", RectTransform.LeftBar(200f, 2f, 2f, 14f)),
            profile.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 256f, -12f, 36f, 36f)),
            profile.m_txtName = Ui.bold("Name", RectTransform.TopBar(42f, 300f, 20f, 10f), "", 30f, Color.Hex(0x1D6A2B), Anchor.Left),
            profile.m_conditionBar = Ui.conditionBar("Condition", RectTransform.At(Anchor.BottomLeft, 256f, 14f, 460f, 42f)));
        // A name is shown as it was written, even if it contains something that looks like markup.
        profile.m_txtName.HasMarkup = false;
        horse.Owner.Add(profile);
        ScrollRect shelf = Ui.shelf("Feeds", RectTransform.Fill(26f, 178f, 26f, 18f), 12f);
        // The list is a component of the shelf, as the profile is of the horse's box.
        shelf.Owner.Add(window.m_feedScrollView);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIFeedItemWindow", 860f, 526f, StringHelper.get("label_feed"), window.onClose, horse, shelf)));
    }
}
