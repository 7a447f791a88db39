using System.Numerics;

namespace Engine.Navigation;

/// <summary>How an agent gets along with the bodies of others.</summary>
public sealed partial class PathAgent
{
    /// <summary>False when its body would come nearer to another than bodies may.</summary>
    private bool HasRoom(Vector3 place, Vector3 direction, Vector3 heading)
    {
        foreach (var other in _ground!.Agents)
        {
            if (ReferenceEquals(other, this))
                continue;
            float gap = Between(place, direction, other).Length() - Radius - other.Radius;
            if (gap < 0f && gap < Between(Transform.Position, heading, other).Length() - Radius - other.Radius - 1e-4f)
                return false;
        }
        return true;
    }

    private Vector3 AwayFromNearest(Vector3 heading)
    {
        var nearest = _ground!.Agents.Where(other => !ReferenceEquals(other, this)).Select(other => Between(Transform.Position, heading, other)).MinBy(static way => way.LengthSquared());
        return nearest.LengthSquared() < 1e-6f ? Vector3.Zero : -Vector3.Normalize(nearest);
    }

    /// <summary>Degrees to the right of the goal where nobody stands in the way; of all such the nearest to goal and heading.</summary>
    private float FindWayPast(Vector3 position, Vector3 goal, Vector3 heading, float left)
    {
        const float Sight = 4.5f, Step = 0.5f, Fan = 20f, Widest = 140f;
        float reach = MathF.Min(left, Sight);
        if (!_ground!.Agents.Any(other => !ReferenceEquals(other, this) && Flat(other.Transform.Position - position).Length() < reach + 3f))
            return 0f;

        float best = 0f, most = float.NegativeInfinity;
        for (float aside = -Widest; aside <= Widest; aside += Fan)
        {
            var way = Turned(goal, aside);
            float free = Step;
            while (free < reach && IsOpen(position, position + (way * free)))
                free += Step;
            float turn = MathF.Acos(Math.Clamp(Vector3.Dot(way, heading), -1f, 1f));
            float worth = (MathF.Min(free, reach) / reach) - (MathF.Abs(aside) / 300f) - (turn * 0.08f);
            if (worth > most)
                (most, best) = (worth, aside);
        }
        return best;
    }

    private bool IsOpen(Vector3 from, Vector3 place)
    {
        const float Elbowroom = 0.3f;
        if (!_ground!.Grid.IsFree(place))
            return false;
        foreach (var other in _ground.Agents)
        {
            if (ReferenceEquals(other, this))
                continue;
            float distance = Flat(other.Nearest(place) - place).Length();
            if (distance < Radius + other.Radius + Elbowroom && distance < Flat(other.Nearest(from) - from).Length())
                return false;
        }
        return true;
    }

    /// <summary>Metres a second that the bodies before its nose allow.</summary>
    private float FindRoom(Vector3 position, Vector3 heading)
    {
        const float Halt = 0.2f;
        float speed = float.PositiveInfinity;
        var nose = position + (heading * Reach.Ahead);
        foreach (var other in _ground!.Agents)
        {
            if (ReferenceEquals(other, this))
                continue;
            var way = Flat(other.Nearest(nose) - nose);
            float ahead = Vector3.Dot(way, heading), width = Radius + other.Radius;
            if (ahead > 0f && MathF.Sqrt(MathF.Max(way.LengthSquared() - (ahead * ahead), 0f)) < width)
                speed = MathF.Min(speed, MathF.Max(way.Length() - width - Halt, 0f) * 1.5f);
        }
        return speed;
    }

    /// <summary>The place on the line through its body that is nearest to another.</summary>
    private Vector3 Nearest(Vector3 place)
    {
        var heading = Vector3.Normalize(Flat(Transform.Forward));
        float along = Vector3.Dot(Flat(place - Transform.Position), heading);
        return (Transform.Position + (heading * Math.Clamp(along, -Reach.Behind, Reach.Ahead))) with { Y = place.Y };
    }

    /// <summary>The shortest way from its body, standing there and so, to that of another.</summary>
    private Vector3 Between(Vector3 place, Vector3 heading, PathAgent other)
    {
        // Two lines that don't cross are nearest at an end of one of them; those that cross are told by a few places between.
        const int Places = 4;
        var shortest = new Vector3(1e3f, 0f, 0f);
        for (int i = 0; i <= Places; i++)
        {
            var own = place + (heading * float.Lerp(-Reach.Behind, Reach.Ahead, i / (float)Places));
            var way = Flat(other.Nearest(own) - own);
            if (way.LengthSquared() < shortest.LengthSquared())
                shortest = way;
        }
        return shortest;
    }
}
