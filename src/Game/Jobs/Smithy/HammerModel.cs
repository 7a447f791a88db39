namespace Fernhoof.Jobs;

/// <summary>The head of the hammer, which strikes by itself.</summary>
public class HammerModel : Component
{
    public StateAnimator m_animator = null!;
    public Hammer m_hammer = null!;

    /// <summary>Names of the states.</summary>
    public enum eMotion
    {
        idle = 0,
        push = 1,
    }

    /// <summary>A stroke is on its way.</summary>
    public bool m_isHammering => m_animator is { State: nameof(eMotion.push), IsPlaying: true };

    public void playMotion(eMotion motion) => m_animator.Play(motion.ToString());

    /// <summary>The moment at which the head meets the nail.</summary>
    public void onPushEvent() => m_hammer.push();
}
