using System.Collections;
using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>A show on the screen that belongs to no window.</summary>
public abstract class UIEvent;

/// <summary>
/// Things fly from one place of the interface to another, each after a delay of its own, and take on the size of the
/// place that they fly to. One object is one show.
/// </summary>
public abstract class UIGetThrowItemEvent : UIEvent
{
    private const float CheckTime = 0.1f;

    private int m_completeEventCount;

    public SceneObject? startObject { get; set; }
    public SceneObject? destObject { get; set; }

    /// <summary>How many fly.</summary>
    public int eventCount { get; set; }

    /// <summary>Shortest and longest delay in seconds.</summary>
    public Vector2 runDelay { get; set; }

    /// <summary>All have arrived.</summary>
    public Action? completeCallback { get; set; }

    /// <summary>One sets off.</summary>
    public Action? runDelayCallback { get; set; }

    /// <summary>One has arrived; gets how many have by now.</summary>
    public Action<int>? oneEventEndCallback { get; set; }

    public void run() => CoroutineHelper.start(coRun());

    public float getRunDelay() => RandomSource.Current.Range(runDelay.X, runDelay.Y);

    /// <summary>What flies; null when there is no template for it.</summary>
    protected abstract Disposable? createEventObject();

    protected abstract BaseMove? createMover();

    private IEnumerator coRun()
    {
        for (int i = 0; i < eventCount; i++)
            CoroutineHelper.instance.StartRoutine(coFly());
        while (m_completeEventCount < eventCount)
            yield return Wait.Seconds(CheckTime);
        completeCallback?.Invoke();
    }

    private IEnumerator coFly()
    {
        if (!startObject.IsAlive() || !destObject.IsAlive())
        {
            arrive();
            yield break;
        }

        Vector3 start = getMiddle(startObject);
        Vector3 dest = getMiddle(destObject);
        Vector2 destSize = destObject.Rect().Size;
        Vector3 destScale = destObject.Transform.LocalScale;
        yield return Wait.Seconds(getRunDelay());
        runDelayCallback?.Invoke();
        if (createEventObject() is not { } flying || createMover() is not { } mover)
        {
            arrive();
            yield break;
        }

        RectTransform rect = flying.Rect();
        Vector2 size = rect.Size;
        Vector3 scale = rect.LocalScale;
        mover.moveObject = flying.Owner;
        mover.startPosition = start;
        mover.destPosition = dest;
        mover.moveCallback = t =>
        {
            float share = Math.Clamp(t, 0f, 1f);
            rect.Size = Vector2.Lerp(size, destSize, share);
            rect.LocalScale = Vector3.Lerp(scale, destScale, share);
        };
        mover.arriveCallback = () =>
        {
            if (flying.IsAlive())
                flying.Dispose();
            arrive();
        };
        mover.move();
    }

    private void arrive()
    {
        m_completeEventCount++;
        oneEventEndCallback?.Invoke(m_completeEventCount);
    }

    private static Vector3 getMiddle(SceneObject place) => place.Transform.TransformPoint(new(place.Rect().Rect.Center, 0f));
}
