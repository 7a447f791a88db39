using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>Flies the same arc in a set time, as fast at each moment as a curve says.</summary>
public class BezierAnimationCurve : BezierMove
{
    /// <summary>Progress on the arc (0 to 1) by the share of the time that has passed.</summary>
    public Curve animationCurve { get; set; } = Curve.Smooth(0f, 0f, 1f, 1f);

    /// <summary>Seconds.</summary>
    public float animationCurveTime { get; set; }

    protected override IEnumerator coMove()
    {
        Vector3 center = calcCenterPosition();
        for (float elapsed = 0f; elapsed < animationCurveTime;)
        {
            elapsed += TimeHelper.unscaledDeltaTime;
            if (!place(center, animationCurve.Evaluate(Math.Min(elapsed / animationCurveTime, 1f))))
                yield break;
            yield return null;
        }

        arrive();
    }
}
