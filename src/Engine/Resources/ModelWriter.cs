/*
 * Puts a ModelFile into a stream as a plain run of values, version first so that ModelReader can
 * refuse a file before it reads on. Write goes through the model and hands meshes and clips to
 * their own methods; every array passes through WriteList or WriteRaw, which put its length in
 * front. A change to the order or type of a field needs the same change in ModelReader, and a new
 * ModelFile.Version to turn old files away.
 */
using System.Runtime.InteropServices;
using Engine.Animation.Skeletal;

namespace Engine.Resources;

/// <summary>Writes what <see cref="ModelReader"/> reads; keep the two side by side.</summary>
internal sealed class ModelWriter(Stream stream) : IDisposable
{
    private readonly BinaryWriter _out = new(stream);

    /// <summary>
    /// Closes the stream as well, which ModelFile.Save relies on before it moves the finished draft
    /// into place.
    /// </summary>
    public void Dispose() => _out.Dispose();

    public void Write(ModelFile model)
    {
        _out.Write(ModelFile.Version);
        _out.Write(model.Name);
        _out.Write(model.Surface);
        WriteList(model.PaintNames, _out.Write);
        WriteRaw(model.DefaultPaint);
        WriteList(model.Looks, look =>
        {
            _out.Write(look.Name);
            WriteRaw(look.Paints);
        });
        WriteList(model.Parts, part =>
        {
            _out.Write(part.Name);
            WriteList(part.Levels, WriteMesh);
        });
        // Without a skeleton three counts of 0 are written, and the reader takes the empty list of
        // names as null.
        WriteList(model.Skeleton?.Names ?? [], _out.Write);
        WriteRaw(model.Skeleton?.Parents ?? []);
        WriteRaw(model.Skeleton?.Joints ?? []);
        WriteList(model.Shapes, shape =>
        {
            _out.Write(shape.Name);
            WriteRaw(shape.Joints);
            WriteRaw(shape.Scales);
            _out.Write(shape.Reach);
            _out.Write(shape.HairLength);
        });
        WriteList(model.Clips, WriteClip);
        WriteList(model.Soles, sole =>
        {
            _out.Write(sole.Name);
            _out.Write(sole.Bone);
            // Wrapped in an array to go through WriteRaw, so a count of 1 precedes the 12 bytes;
            // the reader takes element 0.
            WriteRaw([sole.Position]);
        });
    }

    private void WriteMesh(ModelMesh mesh)
    {
        WriteRaw(mesh.Positions);
        WriteRaw(mesh.Normals);
        WriteRaw(mesh.Colours);
        WriteRaw(mesh.TexCoords);
        WriteRaw(mesh.HairRoots);
        WriteRaw(mesh.BoneIds);
        WriteRaw(mesh.BoneWeights);
        WriteRaw(mesh.Indices);
    }

    private void WriteClip(PoseClip clip)
    {
        _out.Write(clip.Name);
        _out.Write(clip.Duration);
        _out.Write(clip.Loop);
        _out.Write(clip.KeyCount);
        _out.Write(clip.Stride);
        _out.Write(clip.HairHang);
        _out.Write(clip.Fade);
        _out.Write(clip.FadeOut);
        WriteList(clip.Events, item =>
        {
            _out.Write(item.Time);
            _out.Write(item.Name);
            _out.Write(item.Text);
        });
        // Each track carries its own counts for turns and shifts, so either may be empty.
        WriteList(clip.Tracks, track =>
        {
            _out.Write(track.Bone);
            WriteRaw(track.Turns);
            WriteRaw(track.Shifts);
        });
    }

    /// <summary>
    /// For items of varying size, such as strings or nested records: the callback writes one item
    /// and may itself call WriteList.
    /// </summary>
    private void WriteList<T>(T[] items, Action<T> write)
    {
        _out.Write(items.Length);
        foreach (var item in items)
            write(item);
    }

    private void WriteRaw<T>(T[] items) where T : unmanaged
    {
        _out.Write(items.Length);
        // The span goes out without a length of its own, so the count above is the only one.
        _out.Write(MemoryMarshal.AsBytes(items.AsSpan()));
    }
}
