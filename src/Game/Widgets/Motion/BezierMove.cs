using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>
/// Flies in an arc that bends to a random side. The speed is that of the straight way. It runs on unscaled time: rewards
/// fly on while the game is paused.
/// </summary>
public class BezierMove : CurveMove
{
    /// <summary>From where to where on the way the arc may have its top: 0 is the destination, 1 the start.</summary>
    public Vector2 centerPositionRate { get; set; } = new(0.2f, 0.8f);

    /// <summary>How far the arc may bend.</summary>
    public Vector2 centerCurveScale { get; set; } = new(0f, 3f);

    /// <summary>1 always bends to the same side, 2 and more to either.</summary>
    public int randAngle { get; set; } = 2;

    /// <summary>Destroys the object when it has arrived.</summary>
    public bool isImmediatelyDestroy { get; set; }

    protected virtual float getCenterPositionAngle() => RandomSource.Current.Range(0, Math.Max(randAngle, 1)) == 0 ? -90f : 90f;

    protected virtual Vector3 calcCenterPosition()
    {
        Vector3 direction = normalize(destPosition - startPosition);
        float angle = MathHelper.degreeToRadian(getCenterPositionAngle());
        Vector3 side = Vector3.Transform(direction, Quaternion.CreateFromAxisAngle(-Vector3.UnitZ, angle));
        float rate = Math.Clamp(RandomSource.Current.Range(centerPositionRate.X, centerPositionRate.Y), 0f, 1f);
        float scale = RandomSource.Current.Range(centerCurveScale.X, centerCurveScale.Y);
        return destPosition + (startPosition - destPosition) * rate + side * scale;
    }

    protected override IEnumerator coMove()
    {
        float total = Vector3.Distance(startPosition, destPosition);
        Vector3 center = calcCenterPosition();
        for (float progress = 0f; progress < total;)
        {
            progress = Math.Min(progress + TimeHelper.unscaledDeltaTime * speed, total);
            if (!place(center, progress / total))
                yield break;
            yield return null;
        }

        arrive();
    }

    /// <summary>Puts the object on the arc; false when it is gone.</summary>
    protected bool place(Vector3 center, float t)
    {
        if (!moveObject.IsAlive())
            return false;

        moveObject.Transform.Position = MathHelper.bezierCurve(t, startPosition, center, destPosition);
        moveCallback?.Invoke(t);
        return true;
    }

    protected void arrive()
    {
        arriveCallback?.Invoke();
        if (isImmediatelyDestroy && moveObject.IsAlive())
            moveObject.Destroy();
    }
}
