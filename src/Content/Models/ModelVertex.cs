using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>A vertex while the model is being built, in the builder's axes.</summary>
public struct ModelVertex
{
    public Vector3 Position;
    public Vector3 Normal;

    /// <summary>Four bytes: see <see cref="ModelMesh.Colours"/>.</summary>
    public (byte R, byte G, byte B, byte A) Colour;

    public Vector2 TexCoord;
    public Vector4 HairRoot;
    public BoneWeights Weights;
}
