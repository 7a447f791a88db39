/*
 * Shows the player the time, the metres left and his horse's place on the map while a race runs.
 * The object is hidden from initialize until beginRunCase, which registers the three update
 * methods with RaceHorseHelper and places the dots for start and goal. From then on the values
 * arrive through those events. endRunCase switches the whole object off, whereas setActive only
 * plays the panel's motion.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The clock, what is left to run, and where the player's horse is on the track.</summary>
public partial class UIRaceInfo : UIRaceObject
{
    /// <summary>Map units of a metre.</summary>
    public float m_miniTrackRate = 0.18f;

    private SceneObject m_myHorse = null!;
    private SceneObject m_Start = null!;
    private SceneObject m_Goal = null!;
    private Label m_lastLength = null!;
    private Label m_raceTime = null!;
    private StateAnimator m_animator = null!;
    private UITrackStatusRate? m_trackStatusRate;
    private int m_realTrackLength;

    public enum eMotion
    {
        Active,
        Inactive,
    }

    public override void initialize(UIRaceMediator mediator) => Owner.SetActive(false);

    public void beginRunCase(int realTrackLength)
    {
        // Must be set before updateAbsRaceLength(0) below, which shows the full length from it.
        m_realTrackLength = realTrackLength;
        RaceHorseHelper race = RaceHorseHelper.instance;
        race.registRaceTimeEvent(updateRaceTime);
        race.registMyAbsRaceLengthEvent(updateAbsRaceLength);
        race.registMyHorsePositionEvent(updateMyHorsePosition);
        place(m_Start, race.getStartPosition().Transform.Position);
        place(m_Goal, race.getEndPosition().Transform.Position);
        updateAbsRaceLength(0);
        Owner.SetActive(true);
        m_trackStatusRate?.setStatRateInfo();
    }

    public void endRunCase() => Owner.SetActive(false);

    /// <summary>The panel makes room, or comes back.</summary>
    public void setActive(bool isActive) => m_animator.Play((isActive ? eMotion.Active : eMotion.Inactive).ToString());

    private void updateRaceTime(float seconds) => m_raceTime.Text = StringHelper.getRaceTime(seconds);

    /// <summary>
    /// Held at 0 past the goal: 1210 m run on a 1200 m track leaves 0, not -10.
    /// </summary>
    private void updateAbsRaceLength(int length) => m_lastLength.Text = StringHelper.get("label_track_length", Math.Max(0, m_realTrackLength - length));

    private void updateMyHorsePosition(float x, float z) => place(m_myHorse, new(x, 0f, z));

    /// <summary>
    /// Seen from above: world X runs across the map and world Z up it, while the height is dropped.
    /// A point at X 250, Z 110 lands at 45 and 19.8.
    /// </summary>
    private void place(SceneObject marker, Vector3 position) =>
        marker.Transform.LocalPosition = new(m_miniTrackRate * position.X, m_miniTrackRate * position.Z, 0f);
}
