/*
 * Flies a pooled spark along a curve and reports its arrival. create is the way in: it spawns the
 * spark, puts it under the safe area, colours it and starts move. On arrival the caller is told
 * first; then the spark rests, shrinks and disposes of itself. Each flight has to set the scale
 * again, because the one before ended with it at 0.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A spark that carries the charge of a tap from the ring to the gallop gauge.</summary>
public partial class UIRaceGallopThrowParticle : PoolObject
{
    private const float RestTime = 0.2f;
    private const float ShrinkSpeed = 2f;

    /// <summary>Seconds of the flight.</summary>
    public float m_moveTime = 1f;

    public Curve m_moveCurve = Curve.Smooth(0f, 0f, 1f, 1f);
    public ResultColor m_resultColor = new();

    private SceneObject m_particle = null!;
    private readonly List<Graphic> m_colored = [];

    /// <summary>Null when there is no interface to fly over; then nobody will call back.</summary>
    public static UIRaceGallopThrowParticle? create(Vector3 startPosition, Vector3 destPosition, eRaceTabRegion region, Action arriveCallback)
    {
        UIHelper ui = UIHelper.instance;
        if ((ui.mainSafeAreaTop ?? ui.mainSafeArea) is not { } parent
            || GameResourceHelper.spawn<UIRaceGallopThrowParticle>(eResource.UIRaceGallopThrowParticle) is not { } particle)
        {
            return null;
        }

        // Done before move, which sets a position in the world that a later change of parent could
        // disturb.
        UIHelper.setParent(parent, particle, SetParentOption.notFullAndReset());
        particle.setColor(region);
        particle.move(startPosition, destPosition, arriveCallback);
        return particle;
    }

    public void setColor(eRaceTabRegion region)
    {
        // A miss leaves the colours as they are.
        if (region == eRaceTabRegion.Miss)
            return;

        Color color = region switch
        {
            eRaceTabRegion.Perfect => m_resultColor.perfect,
            eRaceTabRegion.Good => m_resultColor.good,
            _ => Color.White,
        };
        m_colored.ForEach(part => part.Color = color);
    }

    public void move(Vector3 startPosition, Vector3 destPosition, Action arriveCallback)
    {
        // Undoes the shrinking of an earlier flight; without it a reused spark would be invisible
        // apart from its trail.
        initParticleScale();
        Transform.Position = startPosition;
        // The curve is told not to destroy the object, since coDispose still needs it for the rest
        // and the shrinking.
        new BezierAnimationCurve
        {
            moveObject = Owner,
            startPosition = startPosition,
            destPosition = destPosition,
            animationCurve = m_moveCurve,
            animationCurveTime = m_moveTime,
            randAngle = 1,
            centerPositionRate = new(0.7f, 0.9f),
            centerCurveScale = new(1.5f, 3f),
            isImmediatelyDestroy = false,
            arriveCallback = () =>
            {
                // Comes first, so the caller hears of the arrival at once and not only after the
                // spark has faded.
                arriveCallback();
                arriveParticle();
            },
        }.move();
    }

    public void initParticleScale() => m_particle.Transform.LocalScale = Vector3.One;

    public void arriveParticle()
    {
        // The callback has just run and may have ended the spark, which then can start no routine.
        if (this.IsAlive())
            StartRoutine(coDispose());
    }

    private IEnumerator coDispose()
    {
        yield return Wait.Seconds(RestTime);
        // Only the group shrinks. The trail needs no help: once the spark stands still, its stored
        // places fall together and it draws nothing.
        yield return CoroutineHelper.coChangeValue(1f, 0f, ShrinkSpeed, (scale, _) => m_particle.Transform.LocalScale = new(scale));
        Dispose();
    }

    /// <summary>
    /// The template sets both colours; white is what remains without it.
    /// </summary>
    public sealed class ResultColor
    {
        public Color perfect = Color.White;
        public Color good = Color.White;
    }
}
