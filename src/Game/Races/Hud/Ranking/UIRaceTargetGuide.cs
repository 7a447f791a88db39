namespace Fernhoof.Races;

/// <summary>Tells new players when to tap.</summary>
public partial class UIRaceTargetGuide : Component
{
    private StateAnimator m_animator = null!;
    private bool m_isActive;

    public enum eMotion
    {
        Active,
        Inactive,
    }

    public void setActive(bool isActive)
    {
        // Sent away twice it would appear once more to fade.
        if (isActive == m_isActive)
            return;

        m_isActive = isActive;
        m_animator.Play((isActive ? eMotion.Active : eMotion.Inactive).ToString());
    }
}
