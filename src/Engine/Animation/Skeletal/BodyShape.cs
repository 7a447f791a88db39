using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>
/// Other proportions for the same mesh, skeleton and clips: a foal is the grown horse with shorter, stretched bones.
/// </summary>
/// <param name="Name">Name in the model file.</param>
/// <param name="Joints">Joint positions in the model's space.</param>
/// <param name="Scales">Size of each bone's flesh along the model's axes, about its joint.</param>
/// <param name="Reach">Factor for the shifts in clips, and for the length of a stride.</param>
/// <param name="HairLength">Factor for the length of hanging hair.</param>
public sealed record BodyShape(string Name, Vector3[] Joints, Vector3[] Scales, float Reach, float HairLength)
{
    /// <summary>The proportions that the mesh was built with.</summary>
    public static BodyShape Plain(Skeleton skeleton)
    {
        var scales = new Vector3[skeleton.Count];
        Array.Fill(scales, Vector3.One);
        return new BodyShape("", skeleton.Joints, scales, 1, 1);
    }
}
