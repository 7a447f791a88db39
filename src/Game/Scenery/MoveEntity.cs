using System.Numerics;

namespace Fernhoof.Scenery;

/// <summary>An entity that walks over the ground and stays inside its area.</summary>
public class MoveEntity : Entity
{
    private const float DecelerationBound = 2f;

    /// <summary>The area; its y is the world's z.</summary>
    public Rect m_moveBound = new(-1000f, -1000f, 2000f, 2000f);

    private readonly ForwardMove m_forwardMove = new();
    private readonly BoundingMove m_boundingMove = new();

    public Rect moveBound
    {
        set => m_moveBound = value;
    }

    public void forwardMove(Vector3 destination, float speed, float rotationWeight, float arriveEpsilon, Action? arriveCallback) =>
        start(m_forwardMove, destination, speed, rotationWeight, arriveEpsilon, arriveCallback);

    /// <summary>The same walk, which bounces off the edge of the area once.</summary>
    public void boundingMove(Vector3 destination, float speed, float rotationWeight, float arriveEpsilon, Action? arriveCallback) =>
        start(m_boundingMove, destination, speed, rotationWeight, arriveEpsilon, arriveCallback);

    /// <summary>Nobody is told of an arrival.</summary>
    public void stopMove()
    {
        m_forwardMove.stop();
        m_boundingMove.stop();
    }

    private void start(ForwardMove move, Vector3 destination, float speed, float rotationWeight, float arriveEpsilon, Action? arriveCallback)
    {
        move.destPosition = destination;
        move.startPosition = Transform.Position;
        move.moveObject = Owner;
        move.speed = speed;
        move.arriveEpsilon = arriveEpsilon;
        move.rotationWeight = rotationWeight;
        move.arriveCallback = arriveCallback;
        move.fixAxis = LinearMove.eFixAxis.Y;
        move.decelerationBound = DecelerationBound;
        move.moveBoundary = new MoveBoundaryRect(m_moveBound);
        move.move(this);
    }
}
