/*
 * Keeps the state of one nail in a shoe. initialize gives it its shoe, number, look and first
 * motion; later the pliers call pulledOut or the hammer calls push. Either one sets a flag, plays
 * the motion and has the shoe check whether all nails are done.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>A nail in its hole. It is pulled out of a worn shoe, or driven into a new one.</summary>
public partial class HorseShoeNail : Component
{
    public StateAnimator m_animator = null!;

    /// <summary>What looks like a nail goes in here.</summary>
    public SceneObject m_model = null!;

    private int m_index;
    private HorseShoe? m_horseShoe;
    private bool m_isPulledOut;
    private bool m_isPush;

    public enum eMotion
    {
        Idle = 0,
        PulledOut = 1,
        PushIdle = 2,
        Push = 3,
    }

    public int index => m_index;

    public bool isPulledOut => m_isPulledOut;

    public bool isPush => m_isPush;

    /// <summary>
    /// Either way of finishing counts, so the shoe can measure progress for worn and new nails
    /// alike.
    /// </summary>
    public bool isDone => m_isPulledOut || m_isPush;

    public void initialize(HorseShoe horseShoe, int index, eResource modelResource, eMotion motion)
    {
        m_horseShoe = horseShoe;
        m_index = index;
        m_isPulledOut = false;
        loadModel(modelResource);
        playMotion(motion);
    }

    public void loadModel(eResource resource)
    {
        if (GameResourceHelper.spawn<ShoeingModel>(resource) is { } model)
            GraphicHelper.setParent(m_model, model.Owner);
    }

    public void playMotion(eMotion motion) => m_animator.Play(motion.ToString());

    public void pulledOut()
    {
        // The flag must be set before the check, or the last nail would be missing from the count
        // and the shoe would not drop.
        m_isPulledOut = true;
        playMotion(eMotion.PulledOut);
        m_horseShoe?.checkAllNailPulledOut();
    }

    public void push()
    {
        // Set before the check for the same reason as in pulledOut.
        m_isPush = true;
        playMotion(eMotion.Push);
        m_horseShoe?.checkAllNailPush();
    }
}
