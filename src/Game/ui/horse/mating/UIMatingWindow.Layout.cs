/*
 * Builds the mating window's tree in code. build creates the window and both profiles first, since
 * the buttons need their handlers and the layout fills their fields. Then it places two mirrored
 * horse cards, a notice for each side that has no horse, and a bottom card with the foal's grade,
 * the price, the fails and the mating button. side lays out one horse card and ties it to its
 * profile; nobody makes a notice with a way to the shop.
 */
namespace Fernhoof;

public partial class UIMatingWindow
{
    [Template("UI/Prefab/UIMatingWindow")]
    private static SceneObject build()
    {
        var window = new UIMatingWindow
        {
            m_HorseProfileLeft = new UIHorseProfileMate(),
            m_HorseProfileRight = new UIHorseProfileMate(),
            m_predictionGrade = UIMatingPredictionGrade.create(RectTransform.At(Anchor.TopLeft, 20f, -44f, 500f, 90f)),
        };
        // Made ahead of the tree because it is used twice: m_mating wraps it to switch it on and
        // off, and the Foal card holds it.
        Button mate = Ui.button("Mate", RectTransform.At(Anchor.BottomRight, -18f, 16f, 240f, 76f), StringHelper.get("label_breeding"), window.onMating, eButtonLook.Magic, "icon_event_heart");
        window.m_mating = Ui.interactable(mate);
        // The notices share the anchor, offset and width of the horse cards, so each lies over the
        // upper 200 of its card's 262 units.
        window.m_btnHorseLeft = window.nobody("NoMare", Anchor.TopLeft, 24f, "system_horse_nofemale");
        window.m_btnHorseRight = window.nobody("NoStallion", Anchor.TopRight, -24f, "system_horse_nomale");
        // An assignment inside the arguments places a label and keeps it in the window's field at
        // once. Price and fails start empty and get their text later.
        return Ui.asWindow(window, Ui.group("UIMatingWindow", RectTransform.Fill(),
            side("Mare", Anchor.TopLeft, 24f, window.m_HorseProfileLeft), window.m_btnHorseLeft,
            side("Stallion", Anchor.TopRight, -24f, window.m_HorseProfileRight), window.m_btnHorseRight,
            Ui.card("Foal", RectTransform.At(Anchor.Bottom, 0f, 20f, 830f, 150f),
                Ui.label("Title", RectTransform.At(Anchor.TopLeft, 24f, -10f, 480f, 32f), StringHelper.get("mating_foal_grade"), 21f, Theme.InkSoft, Anchor.Left),
                window.m_predictionGrade,
                Ui.icon("Gold", RectTransform.At(Anchor.TopRight, -224f, -14f, 36f, 36f), "Gold"),
                window.m_matingGold = Ui.label("Price", RectTransform.At(Anchor.TopRight, -126f, -14f, 92f, 36f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
                Ui.label("FailTitle", RectTransform.At(Anchor.TopRight, -64f, -14f, 60f, 36f), StringHelper.get("mating_fails"), 17f, Theme.InkSoft, Anchor.Right),
                window.m_matingSuccess = Ui.label("Fail", RectTransform.At(Anchor.TopRight, -14f, -14f, 46f, 36f), "", 19f, Theme.Ink, Anchor.Right, FontWeight.Black),
                mate),
            Ui.iconButton("Back", RectTransform.At(Anchor.BottomLeft, 24f, 20f, 76f, 76f), "mark_back", window.onClose, eButtonLook.Calm)));
    }

    private static SceneObject side(string name, Anchor anchor, float x, UIHorseProfile profile)
    {
        // The profile must exist already: its fields are filled here, and the arrow buttons call
        // its onPrevHorse and onNextHorse.
        Box card = Ui.card(name, RectTransform.At(anchor, x, -96f, 300f, 262f),
            profile.m_imgGender = Ui.icon("Gender", RectTransform.At(Anchor.TopLeft, 14f, -12f, 36f, 36f), null),
            profile.m_txtName = Ui.label("Name", RectTransform.TopBar(34f, 58f, 74f, 8f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            profile.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 58f, -44f, 170f, 22f)),
            profile.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -14f, -10f, 54f, 54f)),
            Ui.label("PrizeTitle", RectTransform.TopBar(28f, 18f, 130f, 76f), StringHelper.get("label_prize_money"), 18f, Theme.InkSoft, Anchor.Left),
            profile.m_textReward = Ui.label("Prize", RectTransform.TopBar(28f, 150f, 18f, 76f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black),
            profile.m_mateChance = Ui.mateChance("Chances", RectTransform.At(Anchor.Top, 0f, -112f, 264f, 42f), canRenew: true),
            Ui.iconButton("Previous", RectTransform.At(Anchor.BottomLeft, 18f, 16f, 70f, 62f), "mark_back", profile.onPrevHorse),
            profile.m_txtHorseCount = Ui.label("Count", RectTransform.At(Anchor.Bottom, 0f, 16f, 90f, 62f), "", 24f, Theme.Ink),
            Ui.iconButton("Next", RectTransform.At(Anchor.BottomRight, -18f, 16f, 70f, 62f), "mark_next", profile.onNextHorse));
        // A horse's name is shown as it is written, so characters that look like markup stay plain
        // text.
        profile.m_txtName.HasMarkup = false;
        // The profile joins the card's object after its fields are filled, so it has its labels
        // from the start.
        card.Owner.Add(profile);
        return card.Owner;
    }

    /// <summary>
    /// The text keeps 86 units free at the bottom; the button reaches up to 16 + 60 = 76, which
    /// leaves a gap of 10.
    /// </summary>
    private SceneObject nobody(string name, Anchor anchor, float x, string textCode) => Ui.card(name, RectTransform.At(anchor, x, -96f, 300f, 200f),
        Ui.paragraph("Text", RectTransform.Fill(20f, 20f, 20f, 86f), StringHelper.get(textCode), 22f, Theme.Ink, Anchor.Center),
        UIWayToWindow.on(Ui.button("Shop", RectTransform.At(Anchor.Bottom, 0f, 16f, 230f, 60f), StringHelper.get("room_buy_horse"), onShop), eResource.UIShopWindow)).Owner;
}
