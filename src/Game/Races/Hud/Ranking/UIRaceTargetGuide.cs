namespace Fernhoof;

/// <summary>Tells new players when to tap.</summary>
public partial class UIRaceTargetGuide : Component
{
    private StateAnimator m_animator = null!;

    public enum eMotion
    {
        Active,
        Inactive,
    }

    public void setActive(bool isActive) => m_animator.Play((isActive ? eMotion.Active : eMotion.Inactive).ToString());
}
