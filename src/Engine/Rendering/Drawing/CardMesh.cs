/*
 * Uploads a mesh into a vertex array with its buffers at first use and draws it from there. Of
 * finds or makes the copy, the constructor fills it, and Draw only binds the array again. A mesh
 * changed after that is not uploaded anew. The finalizer leaves the freeing to CardMemory.
 */
using System.Runtime.CompilerServices;
using Engine.Resources;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>The copy of a mesh on the graphics card. It goes when the mesh itself is collected.</summary>
internal sealed unsafe class CardMesh
{
    /// <summary>
    /// The weak keys let a mesh be collected although its copy is listed here; the copy then goes
    /// too.
    /// </summary>
    private static readonly ConditionalWeakTable<ModelMesh, CardMesh> s_meshes = [];

    private readonly uint _array;
    private readonly List<uint> _buffers = [];
    private readonly int _indexCount;

    private CardMesh(ModelMesh mesh)
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        AddFloats(0, mesh.Positions, 3);
        AddFloats(1, mesh.TexCoords, 2);
        AddFloats(2, mesh.Normals, 3);
        AddBytes(3, mesh.Colours, normalized: true);
        AddFloats(4, mesh.HairRoots, 4);
        AddBytes(7, mesh.BoneIds, normalized: false);
        AddFloats(8, mesh.BoneWeights, 4);
        // Loaded while the array is bound, so the array remembers this index buffer and Draw need
        // not bind it.
        fixed (ushort* indices = mesh.Indices)
            _buffers.Add(Rlgl.LoadVertexBufferElement(indices, mesh.Indices.Length * sizeof(ushort), false));
        Rlgl.DisableVertexArray();
        _indexCount = mesh.Indices.Length;
        HasHair = mesh.HairRoots.Length > 0;
        // The low six bits of the first byte in each group of four name a slot: 5 sets bit 5, and
        // 70 sets bit 6.
        for (int i = 0; i < mesh.Colours.Length; i += 4)
            Paints |= 1ul << (mesh.Colours[i] & 63);
        CardMemory.Count();
    }

    ~CardMesh()
    {
        // The action holds these values and not the object itself, which the queue would otherwise
        // keep alive.
        var (array, buffers) = (_array, _buffers);
        CardMemory.Add(() =>
        {
            Rlgl.UnloadVertexArray(array);
            foreach (uint buffer in buffers)
                Rlgl.UnloadVertexBuffer(buffer);
        });
    }

    public bool HasHair { get; }

    /// <summary>One bit for each paint slot that a painted model uses here.</summary>
    public ulong Paints { get; }

    public static CardMesh Of(ModelMesh mesh) => s_meshes.GetValue(mesh, static m => new CardMesh(m));

    public void Draw()
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _indexCount, null);
    }

    private void AddFloats<T>(uint place, T[] values, int parts) where T : unmanaged
    {
        // An empty array gets no buffer, and its attribute stays switched off.
        if (values.Length == 0)
            return;
        fixed (T* data = values)
            _buffers.Add(Rlgl.LoadVertexBuffer(data, values.Length * sizeof(T), false));
        Rlgl.SetVertexAttribute(place, parts, Gl.Floats, false, 0, 0);
        Rlgl.EnableVertexAttribute(place);
    }

    private void AddBytes(uint place, byte[] values, bool normalized)
    {
        if (values.Length == 0)
            return;
        fixed (byte* data = values)
            _buffers.Add(Rlgl.LoadVertexBuffer(data, values.Length, false));
        // Normalized bytes reach the shader as 0 to 1, so 255 becomes 1; bone ids keep their
        // number, so 12 stays 12.
        Rlgl.SetVertexAttribute(place, 4, Gl.Bytes, normalized, 0, 0);
        Rlgl.EnableVertexAttribute(place);
    }
}
