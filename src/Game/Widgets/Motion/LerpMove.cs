using System.Collections;

namespace MurvexHelper;

/// <summary>Goes straight to the destination at an even speed.</summary>
public class LerpMove : LinearMove
{
    protected override IEnumerator coMove() => coLerpMove(startPosition, destPosition, speed, moveObject, (t, isEnd) =>
    {
        if (isEnd)
            arriveCallback?.Invoke();
        else
            moveCallback?.Invoke(t);
    });
}
