using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>Bursts out to a random point round the start, rests there, and flies on to the destination.</summary>
public class RadialAndLinearMove : LinearMove
{
    public float radialLength { get; set; } = 1f;

    /// <summary>The burst lies in the plane across this axis.</summary>
    public Vector3 radialAxis { get; set; } = Vector3.UnitY;

    public float radialSmoothTime { get; set; } = 1f;

    /// <summary>Seconds of rest.</summary>
    public float radialMoveEndWait { get; set; } = 0.5f;

    public virtual Vector3 getRaidalDestPosition()
    {
        Vector3 across = Vector3.Cross(radialAxis, Vector3.UnitX);
        float angle = MathHelper.degreeToRadian(RandomSource.Current.Range(0f, 360f));
        return startPosition
            + Vector3.Transform(across, Quaternion.CreateFromAxisAngle(normalize(radialAxis), angle)) * radialLength;
    }

    protected override IEnumerator coMove()
    {
        if (moveObject.IsAlive())
            moveObject.Transform.Position = startPosition;

        Vector3 radialPoint = getRaidalDestPosition();
        yield return coSmoothDampMove(startPosition, radialPoint, radialSmoothTime, moveObject, null);
        if (radialMoveEndWait > 0f)
            yield return Wait.Seconds(radialMoveEndWait);
        yield return coLerpMove(radialPoint, destPosition, speed, moveObject, (t, isEnd) =>
        {
            if (!isEnd)
                moveCallback?.Invoke(t);
        });

        arriveCallback?.Invoke();
    }
}
