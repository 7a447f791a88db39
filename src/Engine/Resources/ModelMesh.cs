using System.Numerics;

namespace Engine.Resources;

/// <summary>
/// Triangles ready for the graphics card, one array for each vertex attribute. Arrays that a model has no use for are empty.
/// <para>Axes are the game's: x right, y up, z forward, metres, ground at 0. The triangles are counter-clockwise seen from
/// outside once the renderer has mirrored the scene into its own right-handed axes.</para>
/// </summary>
public sealed class ModelMesh
{
    /// <summary>vertexPosition: place in the rest pose. Painted surfaces are also a function of it.</summary>
    public required Vector3[] Positions { get; init; }

    /// <summary>vertexNormal.</summary>
    public required Vector3[] Normals { get; init; }

    /// <summary>
    /// vertexColor, four bytes a vertex.
    /// Plain models: red, green, blue, and the ambient light that reaches the spot (255 = open sky).
    /// Painted models (<see cref="ModelFile.Surface"/> is set): paint slot, two numbers for the surface function, and ambient light.
    /// </summary>
    public required byte[] Colours { get; init; }

    /// <summary>
    /// vertexTexCoord. Painted models: two more numbers for the surface function.
    /// Plain models: x is how far the wind moves the vertex, in metres; y shifts the moment, 0 to 1.
    /// </summary>
    public Vector2[] TexCoords { get; init; } = [];

    /// <summary>vertexTangent, for hanging hair only: xyz is the root of the lock in the rest pose, w runs from 0 there to 1 at the tip.</summary>
    public Vector4[] HairRoots { get; init; } = [];

    /// <summary>vertexBoneIds, four bytes a vertex.</summary>
    public byte[] BoneIds { get; init; } = [];

    /// <summary>vertexBoneWeights; they sum to 1, the largest come first.</summary>
    public Vector4[] BoneWeights { get; init; } = [];

    public required ushort[] Indices { get; init; }

    /// <summary>The same in other colours; also with only some of its triangles.</summary>
    public ModelMesh With(byte[] colours, ushort[]? indices = null) => new()
    {
        Positions = Positions,
        Normals = Normals,
        Colours = colours,
        TexCoords = TexCoords,
        HairRoots = HairRoots,
        BoneIds = BoneIds,
        BoneWeights = BoneWeights,
        Indices = indices ?? Indices,
    };
}
