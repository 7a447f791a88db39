namespace Fernhoof.Content.Models.Scenery;

/// <summary>Short moves of things: doors, lids, pliers.</summary>
public static class PropClips
{
    /// <summary>Each track has a bone, an axis as in <see cref="PoseKeys.Add"/>, and values spread evenly over the clip.</summary>
    public static PoseClip Clip(string name, float duration, bool loop, int bones, params (int Bone, string Axis, float[] Values)[] tracks)
    {
        const int Keys = 20;
        var poses = new PoseKeys(bones, Keys);
        foreach (var (bone, axis, values) in tracks)
        {
            for (int key = 0; key < Keys; key++)
                poses.Add(bone, axis, key, Curve.At(values, key / (Keys - (loop ? 0f : 1f)) * (values.Length - 1)));
        }

        return new PoseClip { Name = name, Duration = duration, Loop = loop, KeyCount = Keys, Fade = 0, Tracks = poses.ToTracks() };
    }
}
