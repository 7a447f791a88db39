/*
 * Builds the scene tree of the large offer window and connects it to its logic. The window and its
 * UIItemBundleProfile are created first, because the buttons need their handlers and the tree is
 * assigned to their fields while it is being made. The horse and goods halves fill the same area,
 * and the card's setCurrentItem later shows one of them. Texts start out empty and are written by
 * that card.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public partial class UIItemBundleProfileWindow
{
    [Template("UI/Prefab/UIItemBundleProfileWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIItemBundleProfileWindow { m_bundleProfile = new UIItemBundleProfile() };
        UIItemBundleProfile card = window.m_bundleProfile;
        FaceButton buy = Ui.button("Buy", RectTransform.At(Anchor.BottomRight, -36f, 28f, 300f, 78f), "", card.OnClickBuy);
        // The button's own label becomes the price label, so setCurrentItem writes the price
        // straight onto the button.
        card.m_txtBuy = buy.text;
        card.m_buyButton = Ui.interactable(buy);
        SceneObject timer = Ui.box("Timer", RectTransform.At(Anchor.BottomLeft, 36f, 40f, 200f, 54f), Theme.Pill,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 40f, 40f), "icon_clock"),
            card.m_txtTimer1 = Ui.bold("Text", RectTransform.Fill(54f, 2f, 14f, 2f), "", 25f));
        // Previous and next call the window and not the card, which knows only the one offer it
        // shows.
        window.m_select = Ui.group("Others", RectTransform.At(Anchor.Bottom, -72f, 36f, 230f, 62f),
            Ui.iconButton("Previous", RectTransform.At(Anchor.Left, 0f, 0f, 60f, 60f), "mark_back", window.onPrevHorse),
            window.m_textCount = Ui.label("Count", RectTransform.Fill(64f, 0f, 64f, 0f), "", 24f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.iconButton("Next", RectTransform.At(Anchor.Right, 0f, 0f, 60f, 60f), "mark_next", window.onNextHorse));

        SceneObject tree = Ui.belowCurrencies(Ui.window("UIItemBundleProfileWindow", 940f, 530f, " ", window.onClose, horse(card), goods(card),
            timer, window.m_select, buy,
            Ui.flag("Sale", RectTransform.At(Anchor.BottomRight, -280f, 84f, 104f, 46f), "", out card.m_txtSale)));
        // The window's title starts as a blank and doubles as the bundle's name, so the label can
        // be fetched only after the tree exists.
        card.m_txtBundleName = Ui.titleOf(tree);
        tree.Add(card);
        return Ui.asWindow(window, tree);
    }

    /// <summary>
    /// With margins of 36 in a window 940 wide, 868 remain: the picture takes 432, and the column
    /// of values starts at about 452, which leaves a gap of 20.
    /// </summary>
    private static SceneObject horse(UIItemBundleProfile card)
    {
        card.m_BarAbility = Ui.statBars("Stats", RectTransform.TopBar(186f, 452f, 0f, 48f), UIGaugeAdd.eValueDisplay.Current);
        card.m_txtHorseName = Ui.bold("Name", RectTransform.TopBar(44f, 58f, 70f, 8f), "", 32f, align: Anchor.Left);
        // Created ahead of the tree so that markup can be turned off. A horse's name then appears
        // as it is written, even if it contains something that looks like a tag.
        card.m_txtHorseName.HasMarkup = false;
        card.m_objHorse = Ui.group("Horse", RectTransform.Fill(36f, 54f, 36f, 120f),
            Ui.box("Stage", RectTransform.LeftBar(432f), Theme.well(Theme.Magic),
                card.m_portrait = Ui.portrait("Picture", RectTransform.Fill(8f, 50f, 8f, 8f)),
                card.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 14f, -12f, 38f, 38f)),
                card.m_txtHorseName,
                card.m_quality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -10f, -10f, 60f, 60f))),
            card.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 454f, -8f, 230f, 32f)),
            card.m_imgTrack = Ui.icon("Track", RectTransform.At(Anchor.TopRight, -4f, 0f, 44f, 44f), null),
            card.m_txtTrack = Ui.label("TrackName", RectTransform.At(Anchor.TopRight, -54f, -6f, 170f, 32f), "", 20f, Theme.Ink, Anchor.Right),
            card.m_BarAbility,
            card.m_txtTrainMax = Ui.label("Training", RectTransform.TopBar(30f, 454f, 0f, 240f), "", 20f, Theme.Go.Darker(0.2f), Anchor.Left),
            card.m_preference = Ui.preference("Preference", RectTransform.TopBar(32f, 454f, 160f, 274f)),
            card.m_potential = Ui.potential("Talents", RectTransform.At(Anchor.TopRight, 0f, -272f, 150f, 32f)),
            card.m_mateChance = Ui.mateChance("MateChance", RectTransform.TopBar(42f, 452f, 0f, 314f), canRenew: false));
        return card.m_objHorse;
    }

    private static SceneObject goods(UIItemBundleProfile card)
    {
        ScrollRect list = Ui.list("Things", RectTransform.Fill(400f, 0f, 0f, 0f), 8f);
        // Cells have to hang under the scrolling content and not under the list itself, so this is
        // the parent that setItemInfo gives them.
        card.m_objSubParent = list.Content.Owner;
        card.m_objItems = Ui.group("Goods", RectTransform.Fill(36f, 54f, 36f, 120f),
            Ui.box("Stage", RectTransform.LeftBar(386f), Theme.well(Theme.Warm),
                card.m_imgItem = Ui.icon("Icon", RectTransform.At(Anchor.Center, 0f, 34f, 240f, 240f), null),
                card.m_txtNpc = Ui.bold("Text", RectTransform.BottomBar(84f, 20f, 20f, 16f), "", 21f, Theme.letterEdge(eButtonLook.Warm))),
            list);
        // The description may be longer than one line, and its bar is 84 high to hold several.
        card.m_txtNpc.Wraps = true;
        return card.m_objItems;
    }
}
