using System.Numerics;

namespace Engine.Resources;

/// <summary>A named set of paints, such as a coat or a jockey's colours. Applying one leaves all other slots as they are.</summary>
public sealed record ModelLook(string Name, (int Slot, Vector4 Value)[] Paints)
{
    public void ApplyTo(Span<Vector4> paint)
    {
        foreach (var (slot, value) in Paints)
            paint[slot] = value;
    }
}
