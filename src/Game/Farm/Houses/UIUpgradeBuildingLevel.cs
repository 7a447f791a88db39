/*
 * Shows one level of a building on a small card. The upgrade card uses two of these, for now and
 * next, and the latter may get no row.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>What a building does at one level.</summary>
public class UIUpgradeBuildingLevel
{
    public SceneObject m_card = null!;
    public Label m_level = null!;
    public Label m_stat = null!;

    public void set(int userLevel, ItemBuildingRow? row)
    {
        m_card.SetActive(row is not null);
        // The hidden card keeps its old texts.
        if (row is null)
            return;

        m_level.Text = StringHelper.levelToStr(row.level);
        // Income depends on the player's level too, so it is calculated; other effects come
        // straight from the row's value.
        m_stat.Text = isIncomeBuff(row.effTypeId)
            ? StringHelper.get("item_effect_building_04", StringHelper.getCommaInt(GameHelper.calcIncome(userLevel, row.kind, row.level)))
            : StringHelper.getBuildingEffect((eFarmHouse)row.kind, row.value);
    }

    /// <summary>In the middle, when no other level will follow.</summary>
    public void stayAlone()
    {
        RectTransform rect = m_card.Rect();
        // Anchor and pivot both go to the bottom centre, so X = 0 centres the card, while its
        // height above the edge stays.
        rect.Anchor = new(0.5f, 0f);
        rect.Pivot = new(0.5f, 0f);
        rect.AnchoredPosition = rect.AnchoredPosition with { X = 0f };
    }

    private static bool isIncomeBuff(int effTypeId) => GameTableHelper.instance.getRow<BuffRow>(eTable.Buff, effTypeId)?.effectType == eBuff.IncomeUp;
}
