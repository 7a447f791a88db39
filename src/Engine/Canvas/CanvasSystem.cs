using Engine.Canvas.Events;
using Engine.Canvas.Graphics;
using Engine.Canvas.Layout;
using Engine.Objects;
using Engine.Rendering;

namespace Engine.Canvas;

/// <summary>The interface of one world: its canvases in drawing order, their layout, and the pointer.</summary>
public sealed class CanvasSystem
{
    private readonly List<CanvasRoot> _roots = [];
    private readonly List<VisibleGraphic> _visible = [];

    internal CanvasSystem(World world)
    {
        Pointer = new PointerRouter(this, world);
        world.FrameBegan += Pointer.Update;
        world.FrameSettling += Layout.Settle;
    }

    /// <summary>Back to front.</summary>
    public IReadOnlyList<CanvasRoot> Roots
    {
        get
        {
            // An insertion sort keeps canvases of the same order in the order in which they woke.
            for (int i = 1; i < _roots.Count; i++)
            {
                for (int k = i; k > 0 && _roots[k].Order < _roots[k - 1].Order; k--)
                    (_roots[k], _roots[k - 1]) = (_roots[k - 1], _roots[k]);
            }
            return _roots;
        }
    }

    public PointerRouter Pointer { get; }

    public LayoutPass Layout { get; } = new();

    /// <summary>A screen of the interface hides the world behind it, which then need not be drawn.</summary>
    public bool HidesWorld
    {
        get
        {
            Collect(_visible);
            return FirstShown(_visible) > 0 || (_visible.Count > 0 && Covers(_visible[0]));
        }
    }

    /// <summary>Finds all textures that the player sees somewhere in the interface.</summary>
    public void FindShown(HashSet<Texture> into)
    {
        into.Clear();
        Collect(_visible);
        for (int i = FirstShown(_visible); i < _visible.Count; i++)
        {
            var (graphic, alpha, _, _, _) = _visible[i];
            if (alpha > 0f && (graphic is RawImage raw ? raw.Texture : (graphic as Image)?.Sprite?.Texture) is { } texture)
                into.Add(texture);
        }
    }

    /// <summary>Lists what can be seen, back to front.</summary>
    internal void Collect(List<VisibleGraphic> into)
    {
        into.Clear();
        foreach (var root in Roots)
            CanvasWalk.Collect(root, into);
    }

    /// <summary>The place in the list of the last graphic that covers the whole screen; what lies before it is hidden.</summary>
    internal static int FirstShown(List<VisibleGraphic> visible) => Math.Max(0, visible.FindLastIndex(Covers));

    private static bool Covers(VisibleGraphic visible)
    {
        if (visible is not { Graphic: Box { IsOpaque: true } box, Alpha: >= 1f } || box.Transform.WorldMatrix.M12 != 0f)
            return false;
        var screen = CanvasRoot.SizeFor(Screen.Size) * CanvasRoot.Unit;
        var seen = visible.Bounds.Intersect(visible.Clip).Grow(0.002f);
        return seen.X <= -screen.X * 0.5f && seen.Right >= screen.X * 0.5f && seen.Y <= -screen.Y * 0.5f && seen.Top >= screen.Y * 0.5f;
    }

    internal void Add(CanvasRoot root) => _roots.Add(root);

    internal void Remove(CanvasRoot root) => _roots.Remove(root);
}
