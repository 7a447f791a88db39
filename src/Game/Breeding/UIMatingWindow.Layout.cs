/*
 * Builds the mating window: the mare on the left, the stallion on the right, the staff and the
 * stud button below them, and at the bottom the foal's odds, the price and the button. Some
 * widgets share one place, and show, showGuest and setPredict later decide which of them is seen.
 * On the right these are the player's own stallion, a hired stud or a card that leads to the shop.
 * Widgets are stored in the window's fields while the tree is put together, so the window object
 * comes first.
 */
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIMatingWindow
{
    [Template("UI/Prefab/UIMatingWindow")]
    private static SceneObject build()
    {
        // The profiles and the odds are made together with the window, since the cards below
        // already need them.
        var window = new UIMatingWindow
        {
            m_HorseProfileLeft = new UIHorseProfileMate(),
            m_HorseProfileRight = new UIHorseProfileMate(),
            m_predictionGrade = UIMatingPredictionGrade.create(RectTransform.At(Anchor.TopLeft, 20f, -44f, 500f, 90f)),
        };
        // The button is needed twice, so it has a variable: for the switch in m_mating, which
        // setMatingEnabled turns on and off, and as a widget of the foal's card.
        Button mate = UIMissionGoal.on(Ui.paying(Ui.button("Mate", RectTransform.At(Anchor.BottomRight, -18f, 16f, 240f, 76f), StringHelper.get("button_breed"), window.onMating, eButtonLook.Magic, "icon_event_heart")), 1, eMission.MatingHorse, eMission.GetHorse);
        window.m_mating = Ui.interactable(mate);
        // These two cards lie exactly where the profiles do; show turns on one of each pair and
        // turns the other off.
        window.m_btnHorseLeft = window.nobody("NoMare", Anchor.TopLeft, 24f, "system_horse_nofemale");
        window.m_btnHorseRight = window.nobody("NoStallion", Anchor.TopRight, -24f, "system_horse_nomale");
        // The horse cards end 96 + 262 = 358 below the top, so the staff and the stud button start
        // at 370. In the foal's card the fail rate and the gems share the right corner: showGuest
        // hides the gems, and setPredict brings them back for a fee above 0.
        return Ui.asWindow(window, Ui.group("UIMatingWindow", RectTransform.Fill(),
            side("Mare", Anchor.TopLeft, 24f, window.m_HorseProfileLeft), window.m_btnHorseLeft,
            window.m_npcProfile = UINpcProfile.build(RectTransform.At(Anchor.TopLeft, 24f, -370f, 300f, 140f)),
            side("Stallion", Anchor.TopRight, -24f, window.m_HorseProfileRight), window.m_btnHorseRight,
            window.guest(),
            Ui.button("Studs", RectTransform.At(Anchor.TopRight, -24f, -370f, 300f, 62f), StringHelper.get("stud_choose"), window.openStudWindow, eButtonLook.Calm, "mark_search"),
            Ui.card("Foal", RectTransform.At(Anchor.Bottom, 0f, 20f, 830f, 150f),
                Ui.label("Title", RectTransform.At(Anchor.TopLeft, 24f, -10f, 480f, 32f), StringHelper.get("mating_foal_grade"), 21f, Theme.InkSoft, Anchor.Left),
                window.m_predictionGrade,
                Ui.help(RectTransform.At(Anchor.TopLeft, 482f, -8f, 40f, 40f), UIHelpWindow.ePage.Mating),
                Ui.icon("Gold", RectTransform.At(Anchor.TopRight, -224f, -14f, 36f, 36f), "Gold"),
                window.m_matingGold = Ui.label("Price", RectTransform.At(Anchor.TopRight, -126f, -14f, 92f, 36f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
                window.m_fail = Ui.group("FailRate", RectTransform.At(Anchor.TopRight, -14f, -14f, 112f, 36f),
                    Ui.label("Title", RectTransform.Fill(0f, 0f, 50f), StringHelper.get("mating_fails"), 17f, Theme.InkSoft, Anchor.Right),
                    window.m_matingSuccess = Ui.label("Fail", RectTransform.RightBar(46f), "", 19f, Theme.Ink, Anchor.Right, FontWeight.Black)),
                window.m_gemPrice = Ui.group("Gems", RectTransform.At(Anchor.TopRight, -14f, -14f, 104f, 36f),
                    Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 36f, 36f), "Cash"),
                    window.m_matingGem = Ui.label("Value", RectTransform.Fill(42f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black)),
                mate),
            window.obstacle(),
            Ui.iconButton("Back", RectTransform.At(Anchor.BottomLeft, 24f, 20f, 76f, 76f), "mark_back", window.onClose, eButtonLook.Calm, tip: "label_back")));
    }

    private static SceneObject side(string name, Anchor anchor, float x, UIHorseProfile profile)
    {
        // The name leaves 58 free on the left for the gender sign, which ends at 14 + 36 = 50, and
        // 74 on the right for the quality mark, which takes 14 + 54 = 68.
        Box card = Ui.card(name, RectTransform.At(anchor, x, -96f, 300f, 262f),
            profile.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 14f, -12f, 36f, 36f)),
            profile.m_txtName = Ui.label("Name", RectTransform.TopBar(34f, 58f, 74f, 8f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            profile.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 58f, -44f, 170f, 22f)),
            profile.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -14f, -10f, 54f, 54f)),
            Ui.label("PrizeTitle", RectTransform.TopBar(28f, 18f, 130f, 76f), StringHelper.get("label_prize_money"), 18f, Theme.InkSoft, Anchor.Left),
            profile.m_textReward = Ui.label("Prize", RectTransform.TopBar(28f, 150f, 18f, 76f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black),
            profile.m_mateChance = Ui.mateChance("Chances", RectTransform.At(Anchor.Top, 0f, -112f, 264f, 42f), canRenew: true),
            profile.previousButton(RectTransform.At(Anchor.BottomLeft, 18f, 16f, 70f, 62f)),
            profile.m_txtHorseCount = Ui.label("Count", RectTransform.At(Anchor.Bottom, 0f, 16f, 90f, 62f), "", 24f, Theme.Ink),
            profile.nextButton(RectTransform.At(Anchor.BottomRight, -18f, 16f, 70f, 62f)));
        profile.m_horseValueUpToastNotice = Ui.valueUp(RectTransform.At(Anchor.TopRight, 10f, 10f, 34f, 34f), eHorseValueUpNotice.Mate);
        // The notice joins the card after the other widgets and hangs 10 over its upper right
        // corner.
        profile.m_horseValueUpToastNotice.Owner.SetParent(card.Owner, keepWorld: false);
        profile.m_txtName.HasMarkup = false;
        card.Owner.Add(profile);
        return card.Owner;
    }

    /// <summary>A hired stud, in the place of the player's own.</summary>
    private SceneObject guest()
    {
        // This has the place and size of the stallion's card, which showGuest hides when it shows
        // this one. There is no quality mark here, so the name may run to 16 from the edge.
        Box card = Ui.card("Guest", RectTransform.At(Anchor.TopRight, -24f, -96f, 300f, 262f),
            Ui.tip(Ui.icon("Gender", RectTransform.At(Anchor.TopLeft, 14f, -12f, 36f, 36f), "IconMale"), "common_male"),
            m_studName = Ui.label("Name", RectTransform.TopBar(34f, 58f, 16f, 8f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            m_studGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 58f, -44f, 170f, 22f)),
            Ui.paragraph("Text", RectTransform.Fill(20f, 78f, 20f, 86f), StringHelper.get("stud_guest"), 19f, Theme.InkSoft),
            Ui.button("SendHome", RectTransform.At(Anchor.Bottom, 0f, 16f, 230f, 60f), StringHelper.get("stud_send_home"), sendStudHome, eButtonLook.Calm));
        m_studName.HasMarkup = false;
        return m_guest = card.Owner;
    }

    /// <summary>
    /// Whichever horse is missing, the button calls the same onShop, which closes this window
    /// before it leads to the shop.
    /// </summary>
    private SceneObject nobody(string name, Anchor anchor, float x, string textCode) => Ui.card(name, RectTransform.At(anchor, x, -96f, 300f, 262f),
        Ui.paragraph("Text", RectTransform.Fill(20f, 20f, 20f, 86f), StringHelper.get(textCode), 22f, Theme.Ink, Anchor.Center),
        UIWayToWindow.on(Ui.button("Shop", RectTransform.At(Anchor.Bottom, 0f, 16f, 230f, 60f), StringHelper.get("room_buy_horse"), onShop), eResource.UIShopWindow)).Owner;
}
