/*
 * Makes what flies and what moves it, for coins and other rewards on their way to a counter.
 * CurrencyValueBroadcaster sets the places, count and flight values, then calls run.
 * createEventObject supplies a pooled object with its icon or text, and createMover copies the
 * flight values into a burst or a curve, so they must be set before run.
 */
using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>Icons or texts that fly over the screen.</summary>
public abstract class UIGameGetThrowItemEvent : UIGetThrowItemEvent
{
    /// <summary>Template of what flies.</summary>
    public eResource resourceId { get; set; } = eResource.UIGetThrowItemEventObject;

    public float speed { get; set; }
    public int iconId { get; set; }
    public string text { get; set; } = "";

    protected override Disposable? createEventObject()
    {
        if (GameResourceHelper.spawn<UIGetThrowItemEventObject>(resourceId) is not { } flying)
            return null;

        // Both are set whatever the template: one built with only an icon ignores the text, and
        // the other way round.
        flying.setIcon(iconId);
        flying.setText(text);
        UIHelper ui = UIHelper.instance;
        UIHelper.setParent(ui.mainSafeAreaTop ?? ui.mainSafeArea, flying, SetParentOption.notFullAndReset());
        return flying;
    }
}

/// <summary>They burst out a little way, rest, and fly straight on.</summary>
public class UIGameGetRadialThrowItemEvent : UIGameGetThrowItemEvent
{
    public float radialLength { get; set; }
    public Vector3 radialAxis { get; set; }
    public float radialSmoothTime { get; set; }
    public float radialMoveEndWait { get; set; }

    protected override BaseMove createMover() => new ScreenBurst
    {
        speed = speed,
        radialLength = radialLength,
        radialAxis = radialAxis,
        radialSmoothTime = radialSmoothTime,
        radialMoveEndWait = radialMoveEndWait,
    };

    /// <summary>Bursts out near an edge without leaving the screen.</summary>
    private sealed class ScreenBurst : RadialAndLinearMove
    {
        private const float Margin = 40f;

        /// <summary>
        /// Clamps the target in the parent's own space, then turns it back to the world. With a
        /// right edge at 540, a target at 600 becomes 500. Depth is kept, as the margin has no Z.
        /// Without a living object under a RectTransform the point stays as it was.
        /// </summary>
        public override Vector3 getRaidalDestPosition()
        {
            Vector3 point = base.getRaidalDestPosition();
            if (!moveObject.IsAlive() || moveObject.Parent?.Transform is not RectTransform screen)
                return point;

            Vector3 local = screen.InverseTransformPoint(point);
            Vector3 margin = new(Margin, Margin, 0f);
            Vector3 lowest = new Vector3(screen.Rect.Min, local.Z) + margin;
            return screen.TransformPoint(Vector3.Max(lowest, Vector3.Min(new Vector3(screen.Rect.Max, local.Z) - margin, local)));
        }
    }
}

/// <summary>They fly in curves.</summary>
public class UIGameGetBezierThrowItemEvent : UIGameGetThrowItemEvent
{
    public int randAngle { get; set; }
    public Vector2 centerCurveScale { get; set; }
    public Vector2 centerPositionRate { get; set; }

    protected override BaseMove createMover() => new BezierMove
    {
        speed = speed,
        randAngle = randAngle,
        centerCurveScale = centerCurveScale,
        centerPositionRate = centerPositionRate,
    };
}
