/*
 * Runs pins along a bar and tells in which region a pin stands. initialize hides the pins and
 * remembers the regions as built; movePin sends the next pin off, stopPin halts it, and getResult
 * compares its place with the regions. A pin that gets to the end unstopped is marked as a miss by
 * its own routine. A stopped pin is not marked here, so whoever reads the result has to pass it on
 * to m_dicision.
 */
using System.Collections;
using Fernhoof.Races;

namespace Fernhoof.Unused;

/// <summary>
/// Another way to time a tap: pins run along a bar with marked regions. Races use rings (<see cref="UIRaceTabCircle"/>).
/// </summary>
public class UIRaceTabBar : UIRaceObject
{
    private const float HideTime = 0.5f;
    private const float BarHideTime = 2f;

    public List<SceneObject> m_pins = [];
    public List<Region> m_regions = [];
    public SceneObject m_startPin = null!;
    public SceneObject m_endPin = null!;

    /// <summary>Seconds of a pin's way.</summary>
    public float m_pinMoveTime = 1f;

    public UIRaceDicision m_dicision = null!;
    public eTabKind m_tabKind;

    private int m_pinIndex;
    private Routine? m_coMovePin;
    private SceneObject? m_movePin;

    public override void initialize(UIRaceMediator mediator)
    {
        m_pins.ForEach(static pin => pin.SetActive(false));
        // modifyRegionWidth works from these remembered places, so it may be called only after
        // this; before, it would move the marks to 0.
        m_regions.ForEach(static region => region.remember());
        // Two or more pins get an icon each. A lone pin runs again and again, so then the marks
        // before the finish are counted.
        m_dicision.initialize(m_pins.Count >= 2 ? m_pins.Count : RaceCourse.marksBeforeFinish().Count());
    }

    /// <summary>The next pin sets off.</summary>
    public void movePin()
    {
        if (m_pins.Count == 0)
            return;

        // The index only grows and the remainder wraps it: three pins go 0, 1, 2 and then 0 again.
        m_movePin = m_pins[m_pinIndex++ % m_pins.Count];
        m_movePin.SetActive(true);
        // Stopping the earlier run also keeps it from marking a miss.
        m_coMovePin?.Stop();
        m_coMovePin = StartRoutine(coMovePin(m_movePin));
    }

    public void stopPin()
    {
        m_coMovePin?.Stop();
        m_coMovePin = null;
        hide(m_movePin, HideTime);
        if (m_tabKind == eTabKind.Race)
            hide(Owner, BarHideTime);
    }

    /// <summary>
    /// Both edges belong to a region, and where regions overlap the first in the list wins. Outside
    /// them the answer is Good. Before a pin has run, x counts as 0.
    /// </summary>
    public eRaceTabRegion getResult()
    {
        float x = m_movePin?.Transform.Position.X ?? 0f;
        return m_regions.Find(region => region.start.Transform.Position.X <= x && x <= region.end.Transform.Position.X)?.type ?? eRaceTabRegion.Good;
    }

    /// <summary>Makes the regions wider or narrower than they were built.</summary>
    public void modifyRegionWidth(float perfect, float nice)
    {
        foreach (Region region in m_regions)
        {
            if (region.type == eRaceTabRegion.Perfect)
                region.scale(perfect);
            else if (region.type == eRaceTabRegion.Good)
                region.scale(nice);
        }
    }

    /// <summary>
    /// The part may be destroyed during the delay, so it is checked again before it is hidden.
    /// </summary>
    private void hide(SceneObject? part, float delay) => CoroutineHelper.instance.After(delay, () =>
    {
        if (part.IsAlive())
            part.SetActive(false);
    });

    private IEnumerator coMovePin(SceneObject pin)
    {
        // The pin's place follows from the share of time gone: with 2 seconds, 0.5 puts it a
        // quarter of the way along. A time of 0 skips the loop and counts as a miss at once.
        for (float elapsed = 0f; elapsed < m_pinMoveTime; elapsed += Time.Delta)
        {
            pin.Transform.Position = System.Numerics.Vector3.Lerp(m_startPin.Transform.Position, m_endPin.Transform.Position, elapsed / m_pinMoveTime);
            yield return null;
        }

        m_dicision.setDecisionSprite(eRaceTabRegion.Miss);
        hide(pin, HideTime);
    }

    /// <summary>A part of the bar between two marks.</summary>
    public sealed class Region
    {
        public eRaceTabRegion type;
        public SceneObject start = null!;
        public SceneObject end = null!;

        private float m_startX;
        private float m_endX;

        public void remember() => (m_startX, m_endX) = (start.Transform.LocalPosition.X, end.Transform.LocalPosition.X);

        /// <summary>
        /// Starts from the remembered places, so calls do not pile up: marks at -40 and 40 go to
        /// -60 and 60 with 1.5, and back with 1. Places count from the parent's origin, so a region
        /// from 10 to 30 scaled by 2 moves as well, to 20 and 60.
        /// </summary>
        public void scale(float width)
        {
            start.Transform.LocalPosition = start.Transform.LocalPosition with { X = m_startX * width };
            end.Transform.LocalPosition = end.Transform.LocalPosition with { X = m_endX * width };
        }
    }
}
