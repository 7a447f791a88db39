/*
 * Shows one category's claimed sum and can make it pulse when a new bonus lands on it.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The claimed bonus of one kind of gear.</summary>
public class UIItemCollectionBonusStatCategory : Component
{
    public eCollectionCategory m_collectionCategory = eCollectionCategory.Head;
    public Label m_stat = null!;
    public UIPoundingScaleEffect? m_statScaleEffect;

    public SceneObject statObject => m_stat.Owner;

    /// <summary>
    /// The stat is a fraction, so 0.05 goes to the formatter as 5.
    /// </summary>
    public void initialize(float stat) => m_stat.Text = "+ " + StringHelper.toPercent(stat * 100f, "0.0");

    public void runStatScaleEffect() => m_statScaleEffect?.run();
}
