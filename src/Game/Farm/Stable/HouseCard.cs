/*
 * Builds a small card at the top left and fills it from the player's building data and the game
 * tables. Control starts in create, which puts the widgets together once, keeps the changing ones
 * in fields and adds the component to the box. After that show can be called again and again to
 * write icon, name, level and places, and to switch the two buttons. The buttons change no data
 * here: each runs the action that was handed to create. Until a show succeeds, the texts are
 * empty.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Tells which house the player is in, its level, and how many places it has.</summary>
public class HouseCard : Component
{
    public const float Wide = 402f;

    private Image m_buildingIcon = null!;
    private Label m_txtbuildingName = null!;
    private Label m_txtUpgradeLevel = null!;
    private Label m_txtSlot = null!;
    private UIInteractableButton m_expansionButton = null!;
    private UIInteractableButton m_upgradeButton = null!;

    public static HouseCard create(Action upgrade, Action expand, string expandTip = "common_expansion")
    {
        var card = new HouseCard();
        // The two buttons take the right end of the card: Upgrade covers 12 to 70 units from the
        // edge, Expand 76 to 134. The texts below therefore keep at least 140 units free on that
        // side.
        Button expansion = UIMissionGoal.on(Ui.iconButton("Expand", RectTransform.At(Anchor.Right, -76f, 0f, 58f, 56f), "mark_plus", expand, eButtonLook.Calm, tip: expandTip), 0, eMission.BuildExpansion);
        card.m_expansionButton = Ui.interactable(expansion);
        Button upgrading = UIWayToWindow.on(Ui.iconButton("Upgrade", RectTransform.At(Anchor.Right, -12f, 0f, 58f, 56f), "mark_up", upgrade, eButtonLook.Go, tip: "label_upgrade"), eResource.UIUpgradeBuildingWindow);
        card.m_upgradeButton = Ui.interactable(upgrading);
        Box box = Ui.card("House", RectTransform.At(Anchor.TopLeft, 24f, -16f, Wide, 80f),
            card.m_buildingIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 60f, 60f), null),
            card.m_txtbuildingName = Ui.label("Name", RectTransform.Fill(78f, 8f, 140f, 38f), "", 22f, Theme.Ink, Anchor.Left, FontWeight.Black),
            card.m_txtUpgradeLevel = Ui.label("Level", RectTransform.Fill(78f, 40f, 210f, 10f), "", 21f, Theme.Warm, Anchor.Left, FontWeight.Black),
            card.m_txtSlot = Ui.label("Places", RectTransform.Fill(170f, 40f, 144f, 10f), "", 21f, Theme.InkSoft, Anchor.Right),
            expansion,
            upgrading);
        return box.Owner.Add(card);
    }

    /// <summary>The row of the house's level; null when the player has no such house.</summary>
    public ItemBuildingRow? show(eFarmHouse kind, string? nameCode = null)
    {
        var levels = GameTableHelper.instance.getTable<ItemBuildingTable>(eTable.ItemBuildingTable);
        // Both lookups come before any widget is written, so a null result leaves the card exactly
        // as it was.
        if (ItemHelper.instance.findBuildingByType(kind) is not { } house || levels.findItemRow(house.childType, house.level) is not { } row)
            return null;

        m_txtUpgradeLevel.Text = StringHelper.levelToStr(house.level);
        int places = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findLimit(house.childType);
        m_txtSlot.Text = FormattableString.Invariant($"{house.slot}/{places}");
        // With 3 of 5 places built the button works; at 5 of 5 it is switched off, as is the
        // upgrade at the highest level.
        m_expansionButton.setInteractable(house.slot < places);
        m_upgradeButton.setInteractable(house.level < levels.findMaxLevel(house.childType));
        m_buildingIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
        m_txtbuildingName.Text = nameCode is null ? StringHelper.get(row.nameId) : StringHelper.get(nameCode);
        return row;
    }
}
