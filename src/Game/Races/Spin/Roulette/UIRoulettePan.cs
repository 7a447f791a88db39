using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// A wheel of numbers. What it stops at is known before it turns. It gathers speed for one round, then runs down over some
/// rounds, and the number comes to rest under the pointer.
/// </summary>
public partial class UIRoulettePan : Component
{
    public Options m_options = new();

    /// <summary>Against the clock.</summary>
    public List<UIRoulettePanItem> m_items = [];

    /// <summary>Beside the wheel: what it points at has won.</summary>
    public SceneObject m_arrow = null!;

    /// <summary>The share of the full speed by the share of the ready time.</summary>
    public Curve m_readyAnimationCurve = null!;

    /// <summary>The share of the full speed by the share of the way.</summary>
    public Curve m_stopAnimationCurve = null!;

    private readonly Dictionary<int, List<int>> m_groupByItemId = [];
    private float m_arrowAngle;
    private float m_itemAngle;
    private eStatus m_status;

    public enum eStatus
    {
        Stop,
        Start,
    }

    public eStatus status => m_status;

    private float turn
    {
        set => Transform.LocalEuler = new(0f, 0f, value);
    }

    /// <summary>Numbers the fields and finds out where the pointer is.</summary>
    public void initialize()
    {
        m_status = eStatus.Stop;
        m_itemAngle = 360f / Math.Max(m_items.Count, 1);
        // In the middle of a field, as after a turn.
        turn = m_itemAngle * m_options.randAddRotationZRate * 0.5f;
        var way = m_arrow.Transform.Position - Transform.Position;
        m_arrowAngle = way.LengthSquared() > 0f ? ((MathF.Atan2(-way.X, way.Y) * 180f / MathF.PI) + 360f) % 360f : 0f;
        m_groupByItemId.Clear();
        for (int i = 0; i < m_items.Count; i++)
        {
            m_items[i].initialize(i + 1);
            if (!m_groupByItemId.TryGetValue(m_items[i].id, out List<int>? group))
                m_groupByItemId[m_items[i].id] = group = [];
            group.Add(i);
        }
    }

    /// <summary>Anew, if it turns already.</summary>
    public void run(int stopItemId, Action? stopCallback)
    {
        StopAllRoutines();
        initRun();
        StartRoutine(coRun(stopItemId, stopCallback));
    }

    public void initRun() => m_status = eStatus.Start;

    protected override void OnDisabled()
    {
        if (m_status == eStatus.Start)
            GameSoundHelper.getInstance().stop(eSfxId.SF_Roulette_spin);
    }

    private IEnumerator coRun(int stopItemId, Action? stopCallback)
    {
        yield return Wait.RealSeconds(m_options.startWaitTime);
        After(0.3f, static () =>
        {
            GameSoundHelper.post(eSfxId.SF_Roulette_spin);
            GameSoundHelper.post(eSfxId.SF_Roulette_start);
        });
        float angle = (Transform.LocalEuler.Z + 360f) % 360f;
        for (float elapsed = 0f; angle < 360f;)
        {
            elapsed = Math.Min(elapsed + Time.UnscaledDelta, m_options.readyTime);
            angle += step(m_readyAnimationCurve, elapsed / m_options.readyTime);
            turn = angle;
            yield return null;
        }

        After(2f, static () => GameSoundHelper.post(eSfxId.SF_Roulette_stop));
        After(2.5f, static () => GameSoundHelper.getInstance().stop(eSfxId.SF_Roulette_spin));
        float way = calcRotationZ(getRandItemIndex(stopItemId));
        for (angle = 0f; angle < way;)
        {
            angle = Math.Min(way, angle + step(m_stopAnimationCurve, angle / way));
            turn = angle;
            yield return null;
        }

        yield return Wait.RealSeconds(m_options.stopWaitTime);
        m_status = eStatus.Stop;
        stopCallback?.Invoke();
    }

    /// <summary>Degrees in this frame.</summary>
    private float step(Curve speed, float share) => Math.Max(m_options.minSpinV, speed.Evaluate(share) * m_options.spinV * Time.UnscaledDelta);

    /// <summary>The first field for a number that has none.</summary>
    private int getRandItemIndex(int itemId) => m_groupByItemId.TryGetValue(itemId, out List<int>? group) ? ProbabilityHelper.getRand(group) : 0;

    private float calcRotationZ(int index)
    {
        float back = (360f - (index * m_itemAngle)) % 360f;
        int rounds = RandomSource.Current.Range(m_options.minSpinCount, m_options.maxSpinCount);
        return back + (rounds * 360f) + m_arrowAngle + RandomSource.Current.Range(0f, m_itemAngle * m_options.randAddRotationZRate);
    }

    /// <summary>How the wheel turns.</summary>
    public sealed class Options
    {
        public float readyTime = 10f;

        /// <summary>The full speed, in degrees a second.</summary>
        public float spinV = 2000f;

        /// <summary>Degrees of a frame, so that the wheel always arrives.</summary>
        public float minSpinV = 0.05f;

        public int minSpinCount = 6;

        /// <summary>Is not reached itself.</summary>
        public int maxSpinCount = 7;

        public float startWaitTime = 0.5f;

        /// <summary>Seconds of rest before the turn is over.</summary>
        public float stopWaitTime = 2f;

        /// <summary>The share of a field over which the stop is scattered.</summary>
        public float randAddRotationZRate = 0.617f;
    }
}
