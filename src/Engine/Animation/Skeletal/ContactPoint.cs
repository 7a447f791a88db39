using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>A point of the model, in its rest pose, that rides on a bone, such as a sole.</summary>
public readonly record struct ContactPoint(string Name, int Bone, Vector3 Position);
