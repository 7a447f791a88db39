using System.Numerics;
using Engine.Objects;

namespace Engine.Timeline;

/// <summary>What the numbers of a <see cref="PlaceReference"/> are measured from.</summary>
public enum PlaceSpace
{
    /// <summary>The object that plays the scene.</summary>
    CutScene = 0,

    /// <summary>The actor himself.</summary>
    Actor = 1,

    World = 2,

    /// <summary>Whatever the actor stands in.</summary>
    Parent = 3,
}

/// <summary>A place that a clip needs: an actor of the scene, any other object, or a point.</summary>
public readonly record struct PlaceReference
{
    public ActorGroup? Group { get; init; }
    public SceneObject? Object { get; init; }

    /// <summary>Counts when there is neither an actor nor an object.</summary>
    public Vector3 Point { get; init; }

    public PlaceSpace Space { get; init; }

    public static PlaceReference At(Vector3 point, PlaceSpace space = PlaceSpace.World) => new() { Point = point, Space = space };

    public Vector3 ToWorld(TimelinePlayer? player, SceneObject actor)
    {
        if ((Group?.Actor.OrNull() ?? Object.OrNull()) is { } target)
            return target.Transform.Position;

        var origin = Space switch
        {
            PlaceSpace.CutScene => player?.Owner,
            PlaceSpace.Actor => actor,
            PlaceSpace.Parent => actor.Parent,
            _ => null,
        };
        return origin?.Transform.TransformPoint(Point) ?? Point;
    }

    public override string ToString() => Group?.Name ?? Object?.Name ?? Point.ToString();
}
