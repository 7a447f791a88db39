/*
 * Lays out the upgrade card and hands its pieces to the objects that will fill them. The component
 * is made first, because the click handler and the helper objects belong to it, and it is added to
 * the finished card last. Texts and pictures stay empty until set is called.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIUpgradeBuilding
{
    /// <summary>
    /// Two cards with their margins of 20 take 476. In the narrower place, 960 - 34 - 372 = 554
    /// wide, 78 are left for the arrow of 48.
    /// </summary>
    private const float LevelWidth = 218f;

    internal static UIUpgradeBuilding build(RectTransform rect)
    {
        var part = new UIUpgradeBuilding();
        FaceButton pay = UIMissionGoal.on(Ui.priceButton("Upgrade", RectTransform.At(Anchor.Bottom, 0f, 22f, 270f, 74f), "Gold", "", part.OnClickUpgrade), 0, eMission.BuildUpgarde);
        part.m_upgradePriceType = pay.icon;
        part.m_upgradePriceValue = pay.text;
        part.m_button.m_button = Ui.interactable(pay);
        // Lies where the pay button is; the button helper shows one of the two, depending on
        // whether the top level is reached.
        part.m_button.m_upgradeMax = Ui.box("Max", RectTransform.At(Anchor.Bottom, 0f, 26f, 220f, 62f), Theme.Hollow,
            Ui.label("Text", RectTransform.Fill(8f, 0f, 8f, 2f), StringHelper.get("common_max"), 28f, Theme.InkSoft)).Owner;
        part.m_arrow = Ui.icon("Arrow", RectTransform.At(Anchor.Bottom, 0f, 170f, 48f, 48f), "mark_next");
        part.m_arrow.GetComponent<Image>()!.Color = Theme.Go;
        return Ui.card("Building", rect,
            Ui.box("Light", RectTransform.At(Anchor.TopLeft, 20f, -20f, 140f, 124f), Theme.well(Theme.Go),
                part.m_model.m_curModelIcon = Ui.icon("Picture", RectTransform.Fill(8f, 4f, 8f, 4f), null)),
            part.m_model.m_curModelName = Ui.label("Name", RectTransform.TopBar(42f, 176f, 150f, 26f), "", 28f, align: Anchor.Left, weight: FontWeight.Black),
            part.m_description = Ui.paragraph("Text", RectTransform.TopBar(62f, 176f, 150f, 70f), "", 18f, Theme.InkSoft),
            part.m_model.buildNext(RectTransform.At(Anchor.TopRight, -18f, -20f, 124f, 124f)),
            buildLevel("Now", part.m_nowLevel, Theme.Row, Anchor.BottomLeft, 20f), part.m_arrow,
            buildLevel("Next", part.m_nextLevel, Theme.RowChosen, Anchor.BottomRight, -20f),
            part.m_button.m_enableUpgradeUserLevel = Ui.label("NeedLevel", RectTransform.BottomBar(26f, 20f, 20f, 97f), "", 19f, Theme.Bad),
            pay, part.m_button.m_upgradeMax).Owner.Add(part);
    }

    /// <summary>
    /// Writes the new labels into the given level object, so the two cards need an object each.
    /// </summary>
    private static SceneObject buildLevel(string name, UIUpgradeBuildingLevel level, BoxStyle style, Anchor side, float x)
    {
        // The sign of x follows the side: 20 leads inwards from the left edge, -20 from the right.
        level.m_card = Ui.box(name, RectTransform.At(side, x, 130f, LevelWidth, 128f), style,
            level.m_level = Ui.label("Level", RectTransform.TopBar(38f, 10f, 10f, 8f), "", 26f, weight: FontWeight.Black),
            level.m_stat = Ui.paragraph("Effect", RectTransform.Fill(12f, 46f, 12f, 8f), "", 19f, Theme.Ink, Anchor.Center));
        return level.m_card;
    }
}
