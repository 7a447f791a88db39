using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Animation.Skeletal;

namespace Engine.Resources;

/// <summary>Reads what <see cref="ModelWriter"/> writes; keep the two side by side.</summary>
internal sealed class ModelReader(byte[] data) : IDisposable
{
    private readonly BinaryReader m_in = new(new MemoryStream(data));

    public void Dispose() => m_in.Dispose();

    public ModelFile ReadModel()
    {
        if (data.Length < 4 || m_in.ReadUInt32() != ModelFile.Version)
            throw new InvalidDataException("Not a model of this version; build the content again.");

        string name = m_in.ReadString();
        string surface = m_in.ReadString();
        var paintNames = ReadList(m_in.ReadString);
        var defaultPaint = ReadRaw<Vector4>();
        var looks = ReadList(() => new ModelLook(m_in.ReadString(), ReadRaw<(int, Vector4)>()));
        var parts = ReadList(() => new ModelPart(m_in.ReadString(), ReadList(ReadMesh)));
        var bones = ReadList(m_in.ReadString);
        var parents = ReadRaw<int>();
        var joints = ReadRaw<Vector3>();
        return new ModelFile
        {
            Name = name,
            Surface = surface,
            PaintNames = paintNames,
            DefaultPaint = defaultPaint,
            Looks = looks,
            Parts = parts,
            Skeleton = bones.Length == 0 ? null : new Skeleton(bones, parents, joints),
            Shapes = ReadList(() => new BodyShape(m_in.ReadString(), ReadRaw<Vector3>(), ReadRaw<Vector3>(), m_in.ReadSingle(), m_in.ReadSingle())),
            Clips = ReadList(ReadClip),
            Soles = ReadPoints(),
            Anchors = ReadPoints(),
        };
    }

    private ModelMesh ReadMesh() => new()
    {
        Positions = ReadRaw<Vector3>(),
        Normals = ReadRaw<Vector3>(),
        Colours = ReadRaw<byte>(),
        TexCoords = ReadRaw<Vector2>(),
        HairRoots = ReadRaw<Vector4>(),
        BoneIds = ReadRaw<byte>(),
        BoneWeights = ReadRaw<Vector4>(),
        Indices = ReadRaw<ushort>(),
    };

    private PoseClip ReadClip() => new()
    {
        Name = m_in.ReadString(),
        Duration = m_in.ReadSingle(),
        Loop = m_in.ReadBoolean(),
        KeyCount = m_in.ReadInt32(),
        Stride = m_in.ReadSingle(),
        HairHang = m_in.ReadSingle(),
        Fade = m_in.ReadSingle(),
        FadeOut = m_in.ReadSingle(),
        Events = ReadList(() => new ClipEvent(m_in.ReadSingle(), m_in.ReadString(), m_in.ReadString())),
        Tracks = ReadList(() => new PoseTrack(m_in.ReadInt32(), ReadRaw<Quaternion>(), ReadRaw<Vector3>())),
    };

    private ContactPoint[] ReadPoints() =>
        ReadList(() => new ContactPoint(m_in.ReadString(), m_in.ReadInt32(), ReadRaw<Vector3>()[0]));

    private T[] ReadList<T>(Func<T> read)
    {
        var items = new T[m_in.ReadInt32()];
        for (int i = 0; i < items.Length; i++)
            items[i] = read();
        return items;
    }

    private T[] ReadRaw<T>() where T : unmanaged
    {
        var items = new T[m_in.ReadInt32()];
        m_in.BaseStream.ReadExactly(MemoryMarshal.AsBytes(items.AsSpan()));
        return items;
    }
}
