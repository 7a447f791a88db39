using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>Collects angles and shifts for the keys of a clip, in the builder's axes, and turns them into tracks.</summary>
public sealed class PoseKeys(int bones, int keys)
{
    private readonly Vector3[,] _angles = new Vector3[bones, keys];
    private readonly Vector3[,] _shifts = new Vector3[bones, keys];

    /// <param name="bone">Index of the bone.</param>
    /// <param name="axis">"x", "y", "z" for a turn in degrees, "px", "py", "pz" for a shift in metres.</param>
    /// <param name="key">Number of the key.</param>
    /// <param name="value">Added to what is there.</param>
    public void Add(int bone, string axis, int key, float value)
    {
        if (axis.Length == 1)
            _angles[bone, key][axis[0] - 'x'] += float.DegreesToRadians(value);
        else
            _shifts[bone, key][axis[1] - 'x'] += value;
    }

    /// <summary>A track for each bone that moves at all.</summary>
    public PoseTrack[] ToTracks() => [.. Enumerable.Range(0, bones).Select(ToTrack).OfType<PoseTrack>()];

    private PoseTrack? ToTrack(int bone)
    {
        var turns = new Quaternion[keys];
        var shifts = new Vector3[keys];
        for (int key = 0; key < keys; key++)
        {
            var angle = _angles[bone, key];
            // Concatenate applies the first turn first: about x, then y, then z.
            var turn = Quaternion.Concatenate(Quaternion.Concatenate(
                Quaternion.CreateFromAxisAngle(Vector3.UnitX, angle.X),
                Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle.Y)),
                Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle.Z));
            turns[key] = ModelAxes.ToGame(turn);
            shifts[key] = ModelAxes.ToGame(_shifts[bone, key]);
        }

        bool shifted = shifts.Any(shift => shift != Vector3.Zero);
        if (!shifted && turns.All(turn => Math.Abs(turn.W) > 0.999999f))
            return null;
        return new PoseTrack(bone, turns, shifted ? shifts : []);
    }
}
