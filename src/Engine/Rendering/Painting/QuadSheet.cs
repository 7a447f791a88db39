using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Maths;

namespace Engine.Rendering.Painting;

/// <summary>A corner as the graphics card takes it: place on the screen, place in the texture, colour multiplied by alpha.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly record struct CanvasCorner(Vector2 Place, Vector2 Source, uint Color);

/// <summary>Triangles that follow each other and share all that the graphics card has to be told.</summary>
/// <param name="Texture">Its number on the card.</param>
/// <param name="IsExact">Each pixel of the texture meets one of the screen.</param>
/// <param name="Cut">Nothing is drawn beyond it; null draws everywhere.</param>
/// <param name="First">Corner.</param>
internal readonly record struct QuadRun(uint Texture, bool IsExact, Rect? Cut, int First);

/// <summary>Everything that the interface draws in one frame. Two sheets that are alike give the same picture.</summary>
internal sealed class QuadSheet
{
    private readonly List<CanvasCorner> _corners = [];
    private readonly List<QuadRun> _runs = [];

    public ReadOnlySpan<CanvasCorner> Corners => CollectionsMarshal.AsSpan(_corners);

    public ReadOnlySpan<QuadRun> Runs => CollectionsMarshal.AsSpan(_runs);

    public void Clear()
    {
        _corners.Clear();
        _runs.Clear();
    }

    /// <summary>Says how the triangles that follow are drawn.</summary>
    public void Open(uint texture, bool isExact, Rect? cut)
    {
        if (_runs.Count == 0 || _runs[^1] is var last && (last.Texture != texture || last.IsExact != isExact || last.Cut != cut))
            _runs.Add(new(texture, isExact, cut, _corners.Count));
    }

    public void Add(in CanvasCorner a, in CanvasCorner b, in CanvasCorner c)
    {
        _corners.Add(a);
        _corners.Add(b);
        _corners.Add(c);
    }

    public bool IsLike(QuadSheet other) =>
        Runs.SequenceEqual(other.Runs) && MemoryMarshal.AsBytes(Corners).SequenceEqual(MemoryMarshal.AsBytes(other.Corners));
}
