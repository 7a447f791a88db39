using System.Numerics;

namespace Fernhoof.Jobs;

/// <summary>The moving jaws.</summary>
public class PlierModel : Component
{
    public StateAnimator m_animator = null!;
    public Plier m_plier = null!;

    /// <summary>Names of the states.</summary>
    public enum eMotion
    {
        idle = 0,
        grip = 1,
    }

    public bool isGripping { get; set; }

    /// <summary>From the jaws to the nail between them.</summary>
    public Vector3 reach { get; set; }

    public void playMotion(eMotion motion) => m_animator.Play(motion.ToString());

    /// <summary>The moment of the grip at which the nail comes out.</summary>
    public void onPullEvent() => m_plier.pull();
}
