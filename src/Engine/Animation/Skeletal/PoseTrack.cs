using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>The keys of one bone in a clip, evenly spaced.</summary>
/// <param name="Bone">Index of the bone.</param>
/// <param name="Turns">A turn for each key.</param>
/// <param name="Shifts">A shift for each key, or empty when the joint stays in place.</param>
public sealed record PoseTrack(int Bone, Quaternion[] Turns, Vector3[] Shifts);
