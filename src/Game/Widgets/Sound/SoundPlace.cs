using System.Numerics;
using Engine.Rendering;

namespace MurvexHelper;

/// <summary>From where a sound is heard: farther is softer, and what stands left in the picture comes from the left.</summary>
/// <param name="volume">0 to 1.</param>
/// <param name="pan">-1 left, 1 right.</param>
public readonly record struct SoundPlace(float volume, float pan)
{
    // Metres. The camera looks on from some way off; up to here it stands beside the horse.
    private const float Near = 10f;

    // From there on the sound is half as loud after so many metres more.
    private const float Half = 8f;

    // A sound in one ear only is felt as a fault.
    private const float Widest = 0.7f;

    public static readonly SoundPlace Here = new(1f, 0f);

    public static SoundPlace of(Vector3 position)
    {
        if (Camera.Main is not { } camera)
            return Here;

        float beyond = MathF.Max(Vector3.Distance(camera.Transform.Position, position) - Near, 0f);
        Vector3 seen = camera.WorldToViewport(position);
        // Behind the camera the picture's sides are swapped.
        float side = MathF.CopySign(1f, seen.Z) * ((seen.X * 2f) - 1f);
        return new SoundPlace(1f / (1f + (beyond / Half)), Math.Clamp(side, -Widest, Widest));
    }
}
