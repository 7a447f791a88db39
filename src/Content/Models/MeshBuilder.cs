using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>Collects vertices and triangles of one mesh and hands them out in the game's axes.</summary>
public sealed class MeshBuilder
{
    public List<ModelVertex> Vertices { get; } = [];

    public List<int> Indices { get; } = [];

    /// <summary>Adds triangles whose indices count from the first of these vertices.</summary>
    public void Add(IEnumerable<ModelVertex> vertices, IEnumerable<int> indices)
    {
        int start = Vertices.Count;
        Vertices.AddRange(vertices);
        Indices.AddRange(indices.Select(index => start + index));
    }

    /// <summary>Joins rows of vertices, each with the same number of columns, into a surface.</summary>
    /// <param name="start">Index of the first vertex of the first row.</param>
    /// <param name="rows">Number of rows.</param>
    /// <param name="columns">Vertices in a row.</param>
    /// <param name="closed">The last column is joined to the first, as in a tube.</param>
    /// <param name="ring">The last row is joined to the first.</param>
    public void AddGrid(int start, int rows, int columns, bool closed, bool ring = false)
    {
        for (int row = 0; row < (ring ? rows : rows - 1); row++)
        {
            for (int column = 0; column < (closed ? columns : columns - 1); column++)
            {
                int next = (column + 1) % columns, above = (row + 1) % rows;
                int a = start + row * columns + column, b = start + row * columns + next;
                int c = start + above * columns + next, d = start + above * columns + column;
                Indices.AddRange([a, b, c, a, c, d]);
            }
        }
    }

    public ModelMesh Finish()
    {
        if (Vertices.Count > ushort.MaxValue)
            throw new InvalidOperationException($"{Vertices.Count} vertices do not fit 16-bit indices.");

        bool skinned = Vertices.Any(vertex => vertex.Weights.Shares != default);
        return new ModelMesh
        {
            Positions = [.. Vertices.Select(vertex => ModelAxes.ToGame(vertex.Position))],
            Normals = [.. Vertices.Select(vertex => ModelAxes.ToGame(Vector3.Normalize(vertex.Normal)))],
            Colours = [.. Vertices.SelectMany(vertex => new[] { vertex.Colour.R, vertex.Colour.G, vertex.Colour.B, vertex.Colour.A })],
            TexCoords = Vertices.Any(vertex => vertex.TexCoord != default) ? [.. Vertices.Select(vertex => vertex.TexCoord)] : [],
            HairRoots = Vertices.Any(vertex => vertex.HairRoot.W != 0)
                ? [.. Vertices.Select(vertex => new Vector4(ModelAxes.ToGame(vertex.HairRoot.AsVector3()), vertex.HairRoot.W))]
                : [],
            BoneIds = skinned ? [.. Vertices.SelectMany(vertex => new[] { vertex.Weights.A, vertex.Weights.B, vertex.Weights.C, vertex.Weights.D })] : [],
            BoneWeights = skinned ? [.. Vertices.Select(vertex => vertex.Weights.Shares)] : [],
            Indices = [.. Indices.Select(index => (ushort)index)],
        };
    }
}
