using System.Runtime.InteropServices;
using Engine.Animation.Skeletal;

namespace Engine.Resources;

/// <summary>Writes what <see cref="ModelReader"/> reads; keep the two side by side.</summary>
internal sealed class ModelWriter(Stream stream) : IDisposable
{
    private readonly BinaryWriter m_out = new(stream);

    public void Dispose() => m_out.Dispose();

    public void Write(ModelFile model)
    {
        m_out.Write(ModelFile.Version);
        m_out.Write(model.Name);
        m_out.Write(model.Surface);
        WriteList(model.PaintNames, m_out.Write);
        WriteRaw(model.DefaultPaint);
        WriteList(model.Looks, look =>
        {
            m_out.Write(look.Name);
            WriteRaw(look.Paints);
        });
        WriteList(model.Parts, part =>
        {
            m_out.Write(part.Name);
            WriteList(part.Levels, WriteMesh);
        });
        WriteList(model.Skeleton?.Names ?? [], m_out.Write);
        WriteRaw(model.Skeleton?.Parents ?? []);
        WriteRaw(model.Skeleton?.Joints ?? []);
        WriteList(model.Shapes, shape =>
        {
            m_out.Write(shape.Name);
            WriteRaw(shape.Joints);
            WriteRaw(shape.Scales);
            m_out.Write(shape.Reach);
            m_out.Write(shape.HairLength);
        });
        WriteList(model.Clips, WriteClip);
        WritePoints(model.Soles);
        WritePoints(model.Anchors);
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
        m_out.Write(clip.Name);
        m_out.Write(clip.Duration);
        m_out.Write(clip.Loop);
        m_out.Write(clip.KeyCount);
        m_out.Write(clip.Stride);
        m_out.Write(clip.HairHang);
        m_out.Write(clip.Fade);
        m_out.Write(clip.FadeOut);
        WriteList(clip.Events, item =>
        {
            m_out.Write(item.Time);
            m_out.Write(item.Name);
            m_out.Write(item.Text);
        });
        WriteList(clip.Tracks, track =>
        {
            m_out.Write(track.Bone);
            WriteRaw(track.Turns);
            WriteRaw(track.Shifts);
        });
    }

    private void WritePoints(ContactPoint[] points) => WriteList(points, point =>
    {
        m_out.Write(point.Name);
        m_out.Write(point.Bone);
        WriteRaw([point.Position]);
    });

    private void WriteList<T>(T[] items, Action<T> write)
    {
        m_out.Write(items.Length);
        foreach (var item in items)
            write(item);
    }

    private void WriteRaw<T>(T[] items) where T : unmanaged
    {
        m_out.Write(items.Length);
        m_out.Write(MemoryMarshal.AsBytes(items.AsSpan()));
    }
}
