using Engine.Objects;

namespace Engine.Canvas.Layout;

/// <summary>Makes its rectangle as large as what is in it: a text, or a group's children.</summary>
public sealed class ContentFitter : Component
{
    public bool Width { get; init; }
    public bool Height { get; init; }

    protected internal override void OnEnabled()
    {
        this.Rect().Fitter = this;
        this.Rect().MarkLayout();
    }

    protected internal override void OnDisabled() => this.Rect().Fitter = null;

    internal bool Fits(int axis) => axis == 0 ? Width : Height;
}
