/*
 * Builds the controls that show an item and act on it. workshop makes the large card of the tack
 * room, with a picture, the effects and buttons to buy, upgrade, put on or find the item. wearing
 * makes only the button and the sign for putting it on; workshop uses it, and it also serves a
 * strip without the other buttons. Several controls share one place, and which of them is seen is
 * not decided here.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIItemInfo
{
    /// <summary>In the tack room: all that can be done with a piece of gear.</summary>
    internal SceneObject workshop(RectTransform rect)
    {
        m_proFile = new UIItemProfile();
        UIItemProfile card = m_proFile;
        // These are functions because each control needs a RectTransform of its own. Left and
        // right lie side by side: right covers 14 to 182 from the edge and left begins at 192,
        // which leaves a gap of 10.
        RectTransform left() => RectTransform.At(Anchor.BottomRight, -192f, 12f, 168f, 58f);
        RectTransform right() => RectTransform.At(Anchor.BottomRight, -14f, 12f, 168f, 58f);
        RectTransform whole() => RectTransform.At(Anchor.Center, 0f, 0f, 168f, 58f);
        // Buying shares the left place with the upgrade group, so the two are meant to be seen in
        // turn and not together.
        Button buy = Ui.button("More", left(), StringHelper.get("label_buy"), clickBuyShoe, eButtonLook.Go);
        m_buyPossibleButton = Ui.interactable(buy);
        m_objBuy = buy.Owner;
        // Three faces for one place: a quiet upgrade button, a highlighted one and a sign for the
        // highest level. Both buttons call clickUpgrade, but only the highlighted one carries the
        // mission goal.
        m_buttonUpgrade =
        [
            Ui.button("Upgrade", whole(), StringHelper.get("gear_upgrade"), clickUpgrade, eButtonLook.Quiet),
            UIMissionGoal.on(Ui.button("UpgradeNow", whole(), StringHelper.get("gear_upgrade"), clickUpgrade, eButtonLook.Go, "mark_up"), 3, eMission.ItemUpgarde),
            Ui.box("Best", RectTransform.Fill(), Theme.Hollow, Ui.label("Text", RectTransform.Fill(), StringHelper.get(eString.Max), 23f, Theme.InkSoft, Anchor.Center, FontWeight.Black)),
        ];
        m_objUpgrade = Ui.group("Upgrades", left(), m_buttonUpgrade);
        // This group and the next both fill the strip, one for an item that the player has and one
        // for an item still to be found. The find button is 346 wide, which covers both button
        // places and their gap: 168 + 10 + 168.
        m_hording = Ui.group("Owned", RectTransform.Fill(), [m_objUpgrade, m_objBuy, .. wearing(right)]);
        m_notHording = Ui.group("Unknown", RectTransform.Fill(),
            Ui.button("Find", RectTransform.At(Anchor.BottomRight, -14f, 12f, 346f, 58f), StringHelper.get("shop_find_in_chests"), onClickNotHolding, eButtonLook.Warm, "icon_Chest02"));
        SceneObject picture = Ui.group("Card", RectTransform.At(Anchor.Left, 14f, 0f, 116f, 122f),
            card.m_imgCard = Ui.box("Ground", RectTransform.Fill(), Theme.slot(Theme.Off)),
            card.m_imgIcon = Ui.icon("Icon", RectTransform.Fill(16f, 16f, 16f, 20f), null),
            Ui.box("LevelGround", RectTransform.At(Anchor.TopLeft, 5f, -5f, 32f, 32f), Theme.Pill, card.m_txtGrade = Ui.label("Level", RectTransform.Fill(2f, 0f, 2f, 1f), "", 19f, Color.White)));
        // The card's box, icon and label were assigned while the group above was being made, so
        // they are set before the card is attached.
        picture.Add(card);
        return Ui.box("Item", rect, Theme.Card, picture,
            m_name = Ui.label("Name", RectTransform.TopBar(34f, 148f, 16f, 12f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            m_stat1 = Ui.label("Effect", RectTransform.TopBar(26f, 148f, 16f, 46f), "", 19f, Theme.Go.Darker(0.2f), Anchor.Left),
            m_stat2 = Ui.label("Effect2", RectTransform.TopBar(26f, 400f, 16f, 46f), "", 19f, Theme.Go.Darker(0.2f), Anchor.Left),
            m_hording, m_notHording).Owner;
    }

    /// <summary>The button that puts it on, and the sign that takes its place once it is worn.</summary>
    internal SceneObject[] wearing(Func<RectTransform> place)
    {
        // place is called once for the button and once for the sign, so it must return a new
        // RectTransform each time, with the same values, for the sign to lie exactly where the
        // button was.
        FaceButton equip = Ui.button("PutOn", place(), StringHelper.get("label_equip"), clickEquip, eButtonLook.Calm);
        (m_equip, m_equipText) = (equip.Owner, equip.text);
        m_worn = Ui.group("Worn", place(), Ui.icon("Icon", RectTransform.At(Anchor.Left, 20f, 0f, 34f, 34f), "mark_done"),
            m_wornText = Ui.label("Text", RectTransform.Fill(60f), StringHelper.get("label_equipped"), 21f, Theme.Ink, Anchor.Left));
        // Both objects go back to the caller, which has to add them to its own group.
        return [m_equip, m_worn];
    }
}
