using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>A recorded move of a skeleton. Shared by all models that play it; it holds no playing state.</summary>
public sealed class PoseClip
{
    public required string Name { get; init; }

    /// <summary>Length in seconds at speed 1.</summary>
    public required float Duration { get; init; }

    public required bool Loop { get; init; }

    public required PoseTrack[] Tracks { get; init; }

    /// <summary>Number of keys in every track.</summary>
    public required int KeyCount { get; init; }

    /// <summary>
    /// Metres covered in one cycle, 0 for moves on the spot, negative for steps backwards. Feet do not slide when the model moves at
    /// <see cref="Pace"/> times the playing speed.
    /// </summary>
    public float Stride { get; init; }

    /// <summary>How much long hair follows gravity instead of the skin, 0 to 1.</summary>
    public float HairHang { get; init; } = 0.7f;

    /// <summary>Time of the cross-fade into this clip when the caller asks for no other, in seconds.</summary>
    public float Fade { get; init; } = 0.25f;

    /// <summary>Least time of a cross-fade out of this clip when the caller asks for no other: lying horses need time to rise.</summary>
    public float FadeOut { get; init; }

    /// <summary>In order of time.</summary>
    public ClipEvent[] Events { get; init; } = [];

    /// <summary>Metres a second at speed 1.</summary>
    public float Pace => Stride / Duration;

    /// <summary>Clips of steps keep their phase when one fades into another, so that legs never cross.</summary>
    public bool IsGait => Loop && Stride != 0;

    /// <summary>Writes the pose at a time in seconds; bones without a track are at rest.</summary>
    public void Sample(float time, Span<BonePose> pose)
    {
        pose.Fill(BonePose.Rest);
        float phase = time / Duration;
        float place = Loop ? (phase - MathF.Floor(phase)) * KeyCount : Math.Clamp(phase, 0, 1) * (KeyCount - 1);
        int key = Math.Min((int)place, KeyCount - 1);
        float between = place - key;
        int before = Neighbour(key - 1), after = Neighbour(key + 1), last = Neighbour(key + 2);

        // Catmull-Rom: with straight lines between the keys planted hooves would slide.
        float square = between * between, cube = square * between;
        float w0 = 0.5f * (2 * square - between - cube);
        float w1 = 0.5f * (2 - 5 * square + 3 * cube);
        float w2 = 0.5f * (between + 4 * square - 3 * cube);
        float w3 = 0.5f * (cube - square);

        foreach (var track in Tracks)
        {
            var turns = track.Turns;
            var middle = turns[key];
            var sum = middle * w1 + Near(turns[before], middle) * w0 + Near(turns[after], middle) * w2 + Near(turns[last], middle) * w3;
            var shift = Vector3.Zero;
            if (track.Shifts.Length > 0)
            {
                var shifts = track.Shifts;
                shift = shifts[before] * w0 + shifts[key] * w1 + shifts[after] * w2 + shifts[last] * w3;
            }

            pose[track.Bone] = new BonePose(Quaternion.Normalize(sum), shift);
        }
    }

    private int Neighbour(int key) =>
        Loop ? (key + KeyCount) % KeyCount : Math.Clamp(key, 0, KeyCount - 1);

    // q and -q are the same turn; only the nearer one may be summed.
    private static Quaternion Near(Quaternion turn, Quaternion to) => Quaternion.Dot(turn, to) < 0 ? -turn : turn;
}
