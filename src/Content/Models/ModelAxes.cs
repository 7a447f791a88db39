using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>
/// Models are built in right-handed axes: x forward, y up, z to the model's right. The game has x to the right and z forward.
/// Swapping the two is a mirror, so the mirror in the renderer makes everything whole again and triangles keep their order.
/// </summary>
public static class ModelAxes
{
    public static Vector3 ToGame(Vector3 place) => new(place.Z, place.Y, place.X);

    // A mirror also turns rotations round.
    public static Quaternion ToGame(Quaternion turn) => new(-turn.Z, -turn.Y, -turn.X, turn.W);
}
