/*
 * Builds the card of a horse for sale and stores its widgets in the fields that refresh fills
 * later. The buy button, the lock and the sold ribbon are made first, because they are passed on
 * as children of the card or of the well that holds the portrait.
 */
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public partial class UIHorseShopScrollItem
{
    internal static SceneObject build()
    {
        var item = new UIHorseShopScrollItem();
        FaceButton buy = UIMissionGoal.on(Ui.priceButton("Buy", RectTransform.BottomBar(54f, 12f, 12f, 12f), "Gold", "", item.onClick), 0, eMission.BuyHorse, eMission.GetHorse);
        // The mission points at this button only if the horse is good enough. The card has no
        // horse yet, so hasGrade is handed over to be asked later.
        buy.GetComponent<UIMissionGoal>()!.m_suits = item.hasGrade;
        // The button's own icon and text serve as currency and price, so refresh writes straight
        // into the button.
        item.m_imgCost = buy.icon;
        item.m_priceCount = buy.text;
        item.m_buy = Ui.interactable(buy);
        // The lock and the ribbon share the well with the portrait; refresh shows one of them at
        // most.
        item.m_limitLevel = Ui.box("Locked", RectTransform.BottomBar(40f, 8f, 8f, 8f), Theme.Toast,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 28f, 28f), "icon_lock"),
            item.m_txtLimitLevel = Ui.bold("Text", RectTransform.Fill(40f, 2f, 10f, 2f), "", 18f)).Owner;
        item.m_sordOut = Ui.ribbon("Sold", new RectTransform { SizeDelta = new(200f, 52f) }, StringHelper.get("label_sold"), out _).Owner;
        item.m_sordOut.Transform.LocalEuler = new(0f, 0f, 8f);
        Box well = Ui.box("Well", RectTransform.TopBar(138f, 10f, 10f, 10f), Theme.well(Theme.Calm),
            item.m_horseImage = Ui.portrait("Horse", RectTransform.Fill(4f, 4f, 4f, 4f)),
            item.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -6f, -6f, 42f, 42f)),
            item.m_imgTrackType = Ui.icon("Track", RectTransform.At(Anchor.TopLeft, 8f, -8f, 38f, 38f), null),
            item.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 52f, -18f, 104f, 17f)),
            item.m_limitLevel, item.m_sordOut);
        // Rows are placed by hand from the top: stats 186 to 320, preference 322 to 348, mating
        // chance 350 to 380. The button begins at 456 - 12 - 54 = 390, so a taller row means
        // moving those below it.
        Box card = Ui.card("Horse", new RectTransform { SizeDelta = new(286f, 456f) }, well,
            item.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 12f, -154f, 28f, 28f)),
            item.m_horseName = Ui.label("Name", RectTransform.TopBar(32f, 44f, 12f, 152f), "", 22f, Theme.Ink, Anchor.Left, FontWeight.Black),
            item.m_BarAbility = Ui.statBars("Stats", RectTransform.TopBar(134f, 12f, 12f, 186f), UIGaugeAdd.eValueDisplay.Current),
            item.m_preference = Ui.preference("Preference", RectTransform.TopBar(26f, 14f, 12f, 322f)),
            item.m_mateChance = Ui.mateChance("MateChance", RectTransform.TopBar(30f, 12f, 12f, 350f), canRenew: false),
            buy);
        // As with the feeding window, a name is not read as markup.
        item.m_horseName.HasMarkup = false;
        // The component joins the card last, when its fields are all set.
        return card.Owner.Add(item).Owner;
    }
}
