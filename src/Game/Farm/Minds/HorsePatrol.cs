using System.Numerics;
using Engine.Navigation;

namespace Fernhoof.Farm;

/// <summary>Sends a path agent somewhere and tells when it has got there, or as near as it could.</summary>
public class HorsePatrol : Component
{
    // Seconds without getting on: something stands where it wants to be.
    private const float LongestHalt = 4f;
    private const float Progress = 0.3f;

    public PathAgent m_agent = null!;

    private Vector3 m_haltPlace;
    private float m_halt;

    public Vector3 target { get; private set; }

    /// <summary>Run once at the next arrival.</summary>
    public Action? cbArrived { get; set; }

    public void setTarget(Vector3 position)
    {
        target = position;
        m_halt = 0f;
        m_agent.Destination = position;
    }

    public void setCallback(Action? callback) => cbArrived += callback;

    /// <summary>It stops here, and this counts as there.</summary>
    public void arrive()
    {
        m_agent.Stop();
        var arrived = cbArrived;
        cbArrived = null;
        arrived?.Invoke();
    }

    protected override void OnUpdate()
    {
        if (cbArrived is not null && !m_agent.PathPending && (m_agent.ReachedEndOfPath || isStuck()))
            arrive();
    }

    private bool isStuck()
    {
        if (m_halt == 0f || Vector3.Distance(Transform.Position, m_haltPlace) > Progress)
        {
            m_haltPlace = Transform.Position;
            m_halt = 0f;
        }

        m_halt += Time.Delta;
        return m_halt >= LongestHalt;
    }
}
