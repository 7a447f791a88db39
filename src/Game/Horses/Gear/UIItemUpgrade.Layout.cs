/*
 * Builds the upgrade view either as a window of its own or as a panel inside another one. Both
 * ways run content(), which makes the parts and stores them in the fields that setData writes to,
 * so nothing may be shown before it has run. It also lays the three possible states of the button
 * on one spot, where setData shows the one that applies.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIItemUpgrade
{
    /// <summary>
    /// The places in content() are fixed numbers that suit this size, so a change here usually
    /// means a change there.
    /// </summary>
    internal const float Wide = 640f;
    internal const float High = 440f;

    [Template("UI/Prefab/UIItemUpgrade")]
    private static SceneObject build()
    {
        // Made before its frame, because the frame needs this object's onClose and its parts.
        var window = new UIItemUpgrade();
        return Ui.asWindow(window, Ui.window("UIItemUpgrade", Wide, High, StringHelper.get("gear_upgrade"), window.onClose, window.content()));
    }

    /// <summary>The same as a part of another window, which tells it what to show.</summary>
    internal static UIItemUpgrade buildPanel(RectTransform rect)
    {
        var panel = new UIItemUpgrade();
        return Ui.box("Upgrading", rect, Theme.Card, panel.content()).Owner.Add(panel);
    }

    /// <summary>
    /// Not an iterator: the whole body runs at the call, so the fields are set even before the
    /// caller walks through the result.
    /// </summary>
    private IEnumerable<SceneObject> content()
    {
        UIItemProfile card = m_proFile;
        // The centre of the rays lies at (-64 + 230, 42 - 230) = (166, -188) and that of the card
        // at (165, -190), so the light spreads from behind the card. Move both together.
        SceneObject rays = new("Rays", RectTransform.At(Anchor.TopLeft, -64f, 42f, 460f, 460f));
        rays.Add(new LightRays { IsTarget = false, Color = Theme.Star });
        m_upgradeEffect = Ui.centred(rays);
        // Hidden until showEffect turns the light on.
        rays.SetActive(false);
        SceneObject picture = Ui.centred(Ui.group("Card", RectTransform.At(Anchor.TopLeft, 70f, -90f, 190f, 200f),
            card.m_imgCard = Ui.box("Ground", RectTransform.Fill(), Theme.slot(Theme.Off)),
            card.m_imgIcon = Ui.icon("Icon", RectTransform.Fill(26f, 26f, 26f, 34f), null),
            Ui.box("LevelGround", RectTransform.At(Anchor.TopLeft, 8f, -8f, 42f, 42f), Theme.Pill, card.m_txtGrade = Ui.label("Level", RectTransform.Fill(2f, 0f, 2f, 1f), "", 24f, Color.White))));
        // Makes picture the owner of the card, which is the object that showEffect swells.
        picture.Add(card);

        // Gives each of the three states a rectangle of its own with the same numbers, so they
        // cover one another exactly.
        RectTransform button() => RectTransform.At(Anchor.Bottom, 0f, 30f, 300f, 76f);
        FaceButton upgrade = UIMissionGoal.on(Ui.priceButton("Upgrade", button(), "Gold", "", clickUpgrade), 4, eMission.ItemUpgarde);
        // The button's text and icon are kept because price and currency differ by item and level;
        // setData fills them.
        m_price = upgrade.text;
        m_currency = upgrade.icon;
        // The order is that of eButtonState, whose values setData uses as indexes: too few copies,
        // the button with the price, the last level.
        m_buttonState =
        [
            notice("TooFew", button(), "shop_too_few_copies"), upgrade.Owner,
            Ui.box("Best", button(), Theme.Hollow, Ui.label("Text", RectTransform.Fill(), StringHelper.get(eString.Max), 28f, Theme.InkSoft, Anchor.Center, FontWeight.Black)).Owner,
        ];
        m_copies = Ui.valueGauge("Copies", RectTransform.TopBar(38f, 290f, 40f, 256f), Theme.Go, UIGauge.eValueDisplay.CurrentMax);
        Image arrow = Ui.icon("Arrow", RectTransform.At(Anchor.TopLeft, 430f, -163f, 28f, 28f), "mark_down");
        arrow.Color = Theme.Go;
        // The rays come first, so the picture is drawn over them.
        return [m_upgradeEffect, picture,
            m_name = Ui.label("Name", RectTransform.TopBar(40f, 290f, 36f, 74f), "", 28f, Theme.Ink, Anchor.Left, FontWeight.Black),
            Ui.box("Now", RectTransform.TopBar(46f, 286f, 36f, 122f), Theme.Row, m_nowStat = Ui.label("Text", RectTransform.Fill(14f, 0f, 10f, 0f), "", 20f, Theme.InkSoft, Anchor.Left)),
            arrow,
            Ui.box("Next", RectTransform.TopBar(52f, 286f, 36f, 186f), Theme.RowChosen, m_upStat = Ui.label("Text", RectTransform.Fill(14f, 0f, 10f, 0f), "", 22f, Theme.Go.Darker(0.25f), Anchor.Left, FontWeight.Black)),
            m_copies, .. m_buttonState];
    }

    private static SceneObject notice(string name, RectTransform rect, string code) =>
        Ui.box(name, rect, Theme.Hollow, Ui.paragraph("Text", RectTransform.Fill(14f, 4f, 14f, 4f), StringHelper.get(code), 19f, align: Anchor.Center)).Owner;
}
