/*
 * Fills the current picture and name of a building and the preview of its next look. The next look
 * needn't come with the next level: set asks the table for the next row with another one, and
 * setNext shows that row or, if there is none, the text for the final look.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>How a building looks now, and from which level on it will look different.</summary>
public class UIUpgradeBuildingModel
{
    public Label m_curModelName = null!;
    public Image m_curModelIcon = null!;
    /// <summary>
    /// Holds the preview as well as the final look text, so hiding it hides both.
    /// </summary>
    public SceneObject m_nextModelObj = null!;
    public Image m_nextModelIcon = null!;
    public Label m_nextModelLevel = null!;

    /// <summary>Seen when it keeps its look.</summary>
    public SceneObject m_maxModelText = null!;

    public void set(ItemBuildingTable table, ItemBuildingRow row)
    {
        m_curModelName.Text = StringHelper.get(row.nameId);
        m_curModelIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
        // A row without a resource has no look to preview, so the whole corner goes.
        m_nextModelObj.SetActive(row.resourceId != 0);
        setNext(table.findNextUpgradeBuildingResource(row.kind, row.level));
    }

    public void setNext(ItemBuildingRow? next)
    {
        m_maxModelText.SetActive(next is null);
        // The parent is the box behind the picture; hiding the icon alone would leave that box
        // empty on the card.
        m_nextModelIcon.Owner.Parent!.SetActive(next is not null);
        m_nextModelLevel.Owner.SetActive(next is not null);
        if (next is null)
            return;

        m_nextModelIcon.Sprite = GameResourceHelper.getInstance().getSprite(next.spriteIconid);
        // If the look changes at level 5, a building at level 2 already shows 5 here.
        m_nextModelLevel.Text = StringHelper.get("common_noticefarm", next.level);
    }

    /// <summary>A small picture of what the building will look like, with the level below it.</summary>
    internal SceneObject buildNext(RectTransform rect) => m_nextModelObj = Ui.group("NextLook", rect,
        Ui.box("Light", RectTransform.At(Anchor.Top, 0f, 0f, 106f, 90f), Theme.well(Theme.Star), m_nextModelIcon = Ui.icon("Picture", RectTransform.Fill(10f, 5f, 10f, 5f), null)),
        m_nextModelLevel = Ui.label("Level", RectTransform.BottomBar(30f), "", 16f, Theme.InkSoft),
        m_maxModelText = Ui.label("Final", RectTransform.TopBar(30f, top: 20f), StringHelper.get("building_final_look"), 18f, Theme.InkSoft));
}
