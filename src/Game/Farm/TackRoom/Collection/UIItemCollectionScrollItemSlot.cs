/*
 * Shows one piece of a set in one of three looks. A piece that the player lacks is grey with a
 * lock, one that is owned but not yet satisfied is grey with its level, and a satisfied one is in
 * full colour with its level. The static build makes the parts once, and initialize repaints them
 * for each item.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>One piece of a set, with the level that it was brought to.</summary>
public class UIItemCollectionScrollItemSlot : Component
{
    private Box m_itemBg = null!;
    private Image m_itemIcon = null!;
    private SceneObject m_lock = null!;
    private SceneObject m_levelObject = null!;
    private Label m_level = null!;

    public void initialize(int itemId, eItemGrade itemGrade, LocalItemCollectionGrade? grade)
    {
        // With no grade at all, each piece counts as not owned.
        LocalItemCollectionGrade.eStatus status = grade?.getStatus(itemId) ?? LocalItemCollectionGrade.eStatus.NotExist;
        m_itemBg.Style = Theme.slot(Theme.grade(itemGrade));
        m_itemIcon.Sprite = GameResourceHelper.getInstance().getItemSprite(itemId);
        m_lock.SetActive(status == LocalItemCollectionGrade.eStatus.NotExist);
        m_levelObject.SetActive(status != LocalItemCollectionGrade.eStatus.NotExist);
        // A missing piece gets 0 here, but the line above has already hidden the level.
        m_level.Text = $"{grade?.findItem(itemId)?.level ?? 0}";
        m_itemBg.GrayScale = m_itemIcon.GrayScale = status == LocalItemCollectionGrade.eStatus.Satisfied ? 0f : 0.8f;
    }

    internal static UIItemCollectionScrollItemSlot build(RectTransform rect)
    {
        var slot = new UIItemCollectionScrollItemSlot
        {
            m_itemIcon = Ui.icon("Icon", RectTransform.Fill(12f, 12f, 12f, 12f), null),
            m_lock = Ui.icon("Lock", RectTransform.At(Anchor.BottomRight, 4f, -4f, 38f, 38f), "icon_lock").Owner,
        };
        slot.m_levelObject = Ui.box("Level", RectTransform.At(Anchor.TopLeft, -4f, 4f, 32f, 32f), Theme.Pill, slot.m_level = Ui.label("Text", RectTransform.Fill(2f, 0f, 2f, 1f), "", 18f, Color.White)).Owner;
        // Comes last because it takes the icon, lock and level as children; the style is only a
        // start, as initialize sets the one for the grade.
        slot.m_itemBg = Ui.box("Piece", rect, Theme.slot(Theme.Off), slot.m_itemIcon, slot.m_lock, slot.m_levelObject);
        return slot.m_itemBg.Owner.Add(slot);
    }
}
