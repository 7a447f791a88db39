/*
 * Turns the bytes of a model file back into a ModelFile, in one pass from front to back. ReadModel
 * checks the version, then takes each field in the order in which ModelWriter put it down.
 * ReadList and ReadRaw handle the arrays, and all methods move the same stream position. The file
 * holds no field names, so one read too many or too few shifts everything after it.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Animation.Skeletal;

namespace Engine.Resources;

/// <summary>Reads what <see cref="ModelWriter"/> writes; keep the two side by side.</summary>
internal sealed class ModelReader(byte[] data) : IDisposable
{
    private readonly BinaryReader _in = new(new MemoryStream(data));

    public void Dispose() => _in.Dispose();

    public ModelFile ReadModel()
    {
        // The length is tested first so that a file too short for a version gets this message too,
        // not an end-of-stream error.
        if (data.Length < 4 || _in.ReadUInt32() != ModelFile.Version)
            throw new InvalidDataException("Not a model of this version; build the content again.");

        string name = _in.ReadString();
        string surface = _in.ReadString();
        var paintNames = ReadList(_in.ReadString);
        var defaultPaint = ReadRaw<Vector4>();
        var looks = ReadList(() => new ModelLook(_in.ReadString(), ReadRaw<(int, Vector4)>()));
        var parts = ReadList(() => new ModelPart(_in.ReadString(), ReadList(ReadMesh)));
        var bones = ReadList(_in.ReadString);
        // Parents and joints are read even when there are no bones, because their counts are in
        // the file all the same and the shapes come after them.
        var parents = ReadRaw<int>();
        var joints = ReadRaw<Vector3>();
        // Initialisers run from top to bottom, so the reads for Shapes, Clips and Soles must stay
        // in this order.
        return new ModelFile
        {
            Name = name,
            Surface = surface,
            PaintNames = paintNames,
            DefaultPaint = defaultPaint,
            Looks = looks,
            Parts = parts,
            Skeleton = bones.Length == 0 ? null : new Skeleton(bones, parents, joints),
            Shapes = ReadList(() => new BodyShape(_in.ReadString(), ReadRaw<Vector3>(), ReadRaw<Vector3>(), _in.ReadSingle(), _in.ReadSingle())),
            Clips = ReadList(ReadClip),
            Soles = ReadList(() => new ContactPoint(_in.ReadString(), _in.ReadInt32(), ReadRaw<Vector3>()[0])),
        };
    }

    /// <summary>
    /// The order of these lines is the order in the file. An attribute that the model lacks is just
    /// a count of 0.
    /// </summary>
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

    /// <summary>
    /// Between the name and the events lie 25 bytes: five floats, one int and one byte for Loop.
    /// </summary>
    private PoseClip ReadClip() => new()
    {
        Name = _in.ReadString(),
        Duration = _in.ReadSingle(),
        Loop = _in.ReadBoolean(),
        KeyCount = _in.ReadInt32(),
        Stride = _in.ReadSingle(),
        HairHang = _in.ReadSingle(),
        Fade = _in.ReadSingle(),
        FadeOut = _in.ReadSingle(),
        Events = ReadList(() => new ClipEvent(_in.ReadSingle(), _in.ReadString(), _in.ReadString())),
        Tracks = ReadList(() => new PoseTrack(_in.ReadInt32(), ReadRaw<Quaternion>(), ReadRaw<Vector3>())),
    };

    private T[] ReadList<T>(Func<T> read)
    {
        var items = new T[_in.ReadInt32()];
        for (int i = 0; i < items.Length; i++)
            items[i] = read();
        return items;
    }

    /// <summary>
    /// Copies the memory of the items as it is, so T must be the type that was written. Three
    /// Vector3 take 4 + 36 bytes; a stream that ends sooner throws.
    /// </summary>
    private T[] ReadRaw<T>() where T : unmanaged
    {
        var items = new T[_in.ReadInt32()];
        _in.BaseStream.ReadExactly(MemoryMarshal.AsBytes(items.AsSpan()));
        return items;
    }
}
