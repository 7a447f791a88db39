using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>One thing that a foal may become, and how likely it is.</summary>
public abstract partial class UIGrowthProbability : Component
{
    public Image m_icon = null!;
    public Label m_probability = null!;

    /// <summary>Shown when the odds are better than at birth.</summary>
    public SceneObject m_upgrade = null!;

    public UIPoundingScaleEffect? m_probabilityScaleEffect;
    public Color m_upgradeColor = Theme.Go;

    /// <summary>Id 0 stands for nothing.</summary>
    public virtual void initialize(int id, float probability, bool isUpgraded)
    {
        setUpgrade(isUpgraded);
        setActiveIcon(id != 0);
        if (id == 0)
            setEmptyProbability();
        else
            setProbability(probability);
    }

    /// <summary>Only rare things need the tenths.</summary>
    public void setProbability(float probability) => m_probability.Text = StringHelper.toPercent(probability, probability < 9.95f ? "0.0" : "0");

    public void setEmptyProbability() => m_probability.Text = "-";

    public void setActiveIcon(bool isActive) => m_icon.Owner.SetActive(isActive);

    public void setIcon(int resourceId) => m_icon.Sprite = GameResourceHelper.getInstance().getSprite(resourceId);

    public void setUpgrade(bool isUpgraded)
    {
        m_probability.Color = isUpgraded ? m_upgradeColor : Theme.Ink;
        m_upgrade.SetActive(isUpgraded);
    }

    public void runProbabilityEffect() => m_probabilityScaleEffect?.run();
}
