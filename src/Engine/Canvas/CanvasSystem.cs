using Engine.Canvas.Events;
using Engine.Canvas.Layout;
using Engine.Objects;

namespace Engine.Canvas;

/// <summary>The interface of one world: its canvases in drawing order, their layout, and the pointer.</summary>
public sealed class CanvasSystem
{
    private readonly List<CanvasRoot> _roots = [];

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

    internal void Add(CanvasRoot root) => _roots.Add(root);

    internal void Remove(CanvasRoot root) => _roots.Remove(root);
}
