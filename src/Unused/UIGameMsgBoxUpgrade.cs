/*
 * Compares a building's present level with the next and offers the upgrade at its price.
 * initialize finds the building by uuid and its table row, then either settles for the top level
 * through setMaxLevel or fills the next panel, the level check and the price. Both reasons against
 * an upgrade, top level and player level, end in refuse.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>The next level of a building: what it will do better, and what it costs.</summary>
public partial class UIGameMsgBoxUpgrade : UIMsgBox
{
    private readonly Status m_current = new();
    private readonly Status m_next = new();

    private Image m_icon = null!;
    private SceneObject m_arrow = null!;
    private SceneObject m_objDisable = null!;
    private Label m_txtDisable = null!;
    private Image m_priceIcon = null!;
    private Label m_txtPrice = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // An unknown building, or one without a table row below, leaves the box with the empty
        // texts of its layout.
        if (data is not UIMsgBoxData || ItemHelper.instance.findBuildingWithId(uuid) is not { } building)
            return;

        ItemBuildingTable table = GameTableHelper.instance.getItemBuildingTable();
        if (table.findItemRow(building.childType, building.level) is not { } current)
            return;

        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(current.spriteIconid);
        m_current.show(current);
        // At the top level the price is not filled in, since refuse hides the button that carries
        // it.
        if (building.level >= table.findMaxLevel(building.childType))
        {
            setMaxLevel();
            return;
        }

        setStatus(table, building);
        // The needed player level and the price stand in the row of the present level, not in that
        // of the next.
        setDisable(current.playerLevel);
        m_priceIcon.Sprite = GameResourceHelper.getInstance().getSprite(current.upgradePriceType);
        m_txtPrice.Text = StringHelper.getCommaInt(current.upgradePrice);
    }

    /// <summary>There is no better one.</summary>
    private void setMaxLevel()
    {
        m_arrow.SetActive(false);
        m_next.hide();
        m_current.stayAlone();
        refuse(StringHelper.get("common_max"));
    }

    /// <summary>What the next level does.</summary>
    private void setStatus(ItemBuildingTable table, LocalBuilding building)
    {
        // Without a row for the next level the panel stays empty, but the price is still shown.
        if (table.findItemRow(building.childType, building.level + 1) is { } next)
            m_next.show(next);
    }

    /// <summary>It needs a player of this level.</summary>
    private void setDisable(int playerLevel) => GameServer.getInstance().requestGetUserLevel(userLevel =>
    {
        // Runs when the level is known. With a limit of 10 a player of level 9 is refused and one
        // of level 10 is not.
        if (userLevel < playerLevel)
            refuse(StringHelper.get("common_level_limit", playerLevel));
    });

    private void refuse(string reason)
    {
        m_objDisable.SetActive(true);
        m_txtDisable.Text = reason;
        ok?.SetActive(false);
    }

    /// <summary>One level of the building.</summary>
    private sealed class Status
    {
        public Label level = null!;
        public Label value = null!;

        public void show(ItemBuildingRow row)
        {
            level.Text = StringHelper.levelToStr(row.level);
            // A Constant value is shown as a whole number with group separators; other types are
            // fractions, so 0.125 becomes 12.5%.
            value.Text = row.valueType == eValueType.Constant
                ? row.value.ToString("N0", CultureInfo.CurrentCulture)
                : string.Format(CultureInfo.CurrentCulture, "{0:F1}%", row.value * 100f);
        }

        public void hide() => level.Owner.Parent!.SetActive(false);

        /// <summary>
        /// Moves the panel to the middle of the window's lower edge and keeps its height above it.
        /// Anchor and pivot change along with X, as an X of 0 means the middle only with both at
        /// 0.5.
        /// </summary>
        public void stayAlone()
        {
            RectTransform rect = level.Owner.Parent!.Rect();
            rect.Anchor = new(0.5f, 0f);
            rect.Pivot = new(0.5f, 0f);
            rect.AnchoredPosition = rect.AnchoredPosition with { X = 0f };
        }
    }
}
