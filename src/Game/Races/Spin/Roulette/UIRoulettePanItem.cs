/*
 * One field of the wheel. UIRoulettePan gives it its number, and the cap and the text are drawn
 * from that; the chance and the count go to labels that a layout may leave out.
 */
using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A field of the wheel.</summary>
public class UIRoulettePanItem : Component
{
    public Image m_icon = null!;
    public Label m_name = null!;
    public Label? m_probability;
    public Label? m_count;

    private int m_id;

    /// <summary>The number of its horse.</summary>
    public int id => m_id;

    /// <summary>
    /// UIRoulettePan passes the list index plus 1, so the first field is number 1, and then groups
    /// the fields by this id to find where to stop.
    /// </summary>
    public void initialize(int id)
    {
        m_id = id;
        m_icon.Sprite = GameResourceHelper.getInstance().getCapSprite(id);
        m_name.Text = id.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Percent.</summary>
    public void setProbability(float probability)
    {
        if (m_probability is not null)
            m_probability.Text = StringHelper.toPercent(probability, "0.##");
    }

    /// <summary>Only currencies are counted.</summary>
    public void setCount(eItem kind, int count)
    {
        if (m_count is null)
            return;

        // The text is written for other kinds too, but its object is hidden then.
        m_count.Owner.SetActive(kind == eItem.Currency);
        m_count.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
