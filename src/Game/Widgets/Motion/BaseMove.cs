using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>
/// Drives one object from a start to a destination, a step each frame. Set it up, call <see cref="move()"/>, and hear of
/// the end. It can be started again; that ends the move before.
/// </summary>
public class BaseMove
{
    private const float Tiny = 0.00001f;

    private Routine? m_coMove;

    /// <summary>Units per second.</summary>
    public float speed { get; set; } = 3f;

    public SceneObject? moveObject { get; set; }

    public Vector3 startPosition { get; set; }

    public Vector3 destPosition { get; set; }

    /// <summary>Called once when the move ends by itself.</summary>
    public Action? arriveCallback { get; set; }

    /// <summary>Called each step with the progress, 0 to 1, by movers that know it.</summary>
    public Action<float>? moveCallback { get; set; }

    public MoveBoundary? moveBoundary { get; set; }

    /// <summary>Moves on the shared routine host: until the scene changes.</summary>
    public virtual void move() => start(CoroutineHelper.instance);

    /// <summary>Moves for as long as the owner is there.</summary>
    public virtual void move(Component owner)
    {
        if (Logx.isActive)
            Logx.trace("start move");
        start(owner);
    }

    /// <summary>The object stays where it is; nobody is told.</summary>
    public virtual void stop()
    {
        m_coMove?.Stop();
        m_coMove = null;
    }

    /// <summary>The same for a move that the owner runs.</summary>
    public virtual void stop(Component owner)
    {
        if (Logx.isActive)
            Logx.trace("stop move");
        if (ReferenceEquals(m_coMove?.Host, owner))
            stop();
    }

    /// <summary>Ends the move and destroys the object.</summary>
    public virtual void ImmediatelyDelete()
    {
        stop();
        if (moveObject.IsAlive())
            moveObject.Destroy();
    }

    public void checkBoundary(ref Vector3 position) => moveBoundary?.check(ref position);

    public bool isInBoundary(Vector3 position) => moveBoundary?.isIn(position) ?? true;

    public MoveBoundary.eCollision isCollision(Vector3 position) =>
        moveBoundary?.isCollision(position) ?? MoveBoundary.eCollision.None;

    /// <summary>A direction of length 1; zero for no way at all.</summary>
    internal static Vector3 normalize(Vector3 way)
    {
        float length = way.Length();
        return length > Tiny ? way / length : Vector3.Zero;
    }

    /// <summary>Called by all ways to begin a move.</summary>
    protected virtual void start(Component owner)
    {
        if (Logx.isActive)
            Logx.assert(moveObject is not null, "m_moveObject is null");

        stop();
        Routine started = owner.StartRoutine(coMove());

        // A short move arrives inside the call above, and may have been started again from there.
        if (started.IsRunning)
            m_coMove = started;
    }

    /// <summary>The steps of the move; each subclass has its own.</summary>
    protected virtual IEnumerator coMove()
    {
        yield return null;
    }
}
