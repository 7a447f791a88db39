using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>
/// The bones of a model. Parents come before their children, and no bone is turned in the rest pose,
/// so a joint position is all there is to know of a bone.
/// </summary>
public sealed class Skeleton
{
    /// <summary>The skinning shader holds this many bones.</summary>
    public const int MaxBones = 60;

    private readonly Dictionary<string, int> _indices = [];

    public Skeleton(string[] names, int[] parents, Vector3[] joints)
    {
        if (names.Length != parents.Length || names.Length != joints.Length)
            throw new ArgumentException($"{names.Length} names, {parents.Length} parents and {joints.Length} joints do not match.");
        if (names.Length > MaxBones)
            throw new ArgumentException($"{names.Length} bones, but the shader holds only {MaxBones}.");

        for (int i = 0; i < names.Length; i++)
        {
            if (parents[i] >= i)
                throw new ArgumentException($"Bone '{names[i]}' comes before its parent.");
            _indices.Add(names[i], i);
        }

        Names = names;
        Parents = parents;
        Joints = joints;
    }

    public string[] Names { get; }

    /// <summary>Index of each bone's parent, -1 for a root.</summary>
    public int[] Parents { get; }

    /// <summary>Joint positions in the model's space, in the rest pose.</summary>
    public Vector3[] Joints { get; }

    public int Count => Names.Length;

    /// <summary>Index of the bone, or -1.</summary>
    public int Find(string name) => _indices.GetValueOrDefault(name, -1);
}
