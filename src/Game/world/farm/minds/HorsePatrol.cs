using System.Numerics;
using Engine.Navigation;

namespace Fernhoof;

/// <summary>Sends a path agent somewhere and tells when it has got there, or as near as it could.</summary>
public class HorsePatrol : Component
{
    public PathAgent m_agent = null!;

    public Vector3 target { get; private set; }

    /// <summary>Run once at the next arrival.</summary>
    public Action? cbArrived { get; set; }

    public void setTarget(Vector3 position)
    {
        target = position;
        m_agent.Destination = position;
    }

    public void setCallback(Action? callback) => cbArrived += callback;

    protected override void OnUpdate()
    {
        if (cbArrived is null || !m_agent.ReachedEndOfPath || m_agent.PathPending)
            return;

        var arrived = cbArrived;
        cbArrived = null;
        arrived();
    }
}
