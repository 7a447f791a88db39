/*
 * Builds the widgets of the building card and hands them to the fields that the rest of the class
 * fills. build creates the component first, so that the pay button can call its OnClickUpgrade,
 * and adds it to the finished card last. Names, pictures and prices start out empty and get their
 * content from set.
 */
namespace Fernhoof;

public partial class UIUpgradeBuilding
{
    private const float LevelWidth = 218f;

    internal static UIUpgradeBuilding build(RectTransform rect)
    {
        var part = new UIUpgradeBuilding();
        Button pay = Ui.priceButton("Upgrade", RectTransform.At(Anchor.Bottom, 0f, 22f, 270f, 74f), "Gold", "", part.OnClickUpgrade);
        // The picture and the price are found by the names of the button's children, so both names
        // have to match what Ui.priceButton creates.
        part.m_upgradePriceType = pay.Owner.Find("Icon")!.GetComponent<Image>()!;
        part.m_upgradePriceValue = pay.Owner.Find("Price")!.GetComponent<Label>()!;
        part.m_button = Ui.interactable(pay);
        part.m_upgradeMax = Ui.ribbon("Max", RectTransform.At(Anchor.Bottom, 0f, 26f, 220f, 62f), StringHelper.get("common_max"), out _);
        part.m_arrow = Ui.icon("Arrow", RectTransform.At(Anchor.Bottom, 0f, 170f, 48f, 48f), "mark_next");
        part.m_arrow.GetComponent<Image>()!.Color = Theme.Go;
        // The fields are assigned while these arguments are evaluated, so the tree and its
        // references come from one expression. The pay button and the max ribbon share the bottom
        // of the card; setButton shows one of the two.
        return Ui.card("Building", rect,
            Ui.box("Light", RectTransform.At(Anchor.TopLeft, 20f, -20f, 140f, 124f), Theme.well(Theme.Go),
                part.m_curModelIcon = Ui.icon("Picture", RectTransform.Fill(8f, 4f, 8f, 4f), null)),
            part.m_curModelName = Ui.label("Name", RectTransform.TopBar(42f, 176f, 150f, 26f), "", 28f, align: Anchor.Left, weight: FontWeight.Black),
            part.m_description = Ui.paragraph("Text", RectTransform.TopBar(62f, 176f, 150f, 70f), "", 18f, Theme.InkSoft),
            part.m_nextModelObj = buildNextLook(RectTransform.At(Anchor.TopRight, -18f, -20f, 124f, 124f), out part.m_nextModelIcon, out part.m_nextModelLevel),
            buildLevel("Now", part.m_nowLevel, Theme.Row, Anchor.BottomLeft, 20f), part.m_arrow,
            buildLevel("Next", part.m_nextLevel, Theme.RowChosen, Anchor.BottomRight, -20f),
            part.m_enableUpgradeUserLevel = Ui.label("NeedLevel", RectTransform.BottomBar(26f, 20f, 20f, 97f), "", 19f, Theme.Bad),
            pay, part.m_upgradeMax).Owner.Add(part);
    }

    /// <summary>A small picture of what a building will look like, and from which level on.</summary>
    internal static SceneObject buildNextLook(RectTransform rect, out Image icon, out Label level)
    {
        // Gives the picture and the label back through out parameters, so it needs no
        // UIUpgradeBuilding and can serve other cards.
        level = Ui.label("Level", RectTransform.BottomBar(30f), "", 16f, Theme.InkSoft);
        return Ui.group("NextLook", rect,
            Ui.box("Light", RectTransform.At(Anchor.Top, 0f, 0f, 106f, 90f), Theme.well(Theme.Star), icon = Ui.icon("Picture", RectTransform.Fill(10f, 5f, 10f, 5f), null)), level);
    }

    private static SceneObject buildLevel(string name, Level level, BoxStyle style, Anchor side, float x)
    {
        // Fills the Level that is passed in. Both texts are children of the card, so hiding the
        // card hides them too.
        level.card = Ui.box(name, RectTransform.At(side, x, 130f, LevelWidth, 128f), style,
            level.level = Ui.label("Level", RectTransform.TopBar(38f, 10f, 10f, 8f), "", 26f, weight: FontWeight.Black),
            level.stat = Ui.paragraph("Effect", RectTransform.Fill(12f, 46f, 12f, 8f), "", 19f, Theme.Ink, Anchor.Center));
        return level.card;
    }
}
