using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Races;

public partial class UIHorseHud
{
    [Template("UI/Prefab/UIHorseHud")]
    private static SceneObject build()
    {
        var hud = new UIHorseHud { m_arrow = new SceneObject("Arrow") { Components = [new ModelRenderer(shape())] } };
        // The hop is measured on a small arrow; seen from the stands it has to be a large one.
        return new("UIHorseHud", new Transform { LocalScale = new(4f) }) { Components = [hud], Children = [hud.m_arrow] };
    }

    /// <summary>A pyramid on its tip.</summary>
    private static ModelFile shape()
    {
        const float half = 0.045f, high = 0.11f;
        var builder = new ShapeBuilder();
        Vector3[] top = [new(-half, high, -half), new(-half, high, half), new(half, high, half), new(half, high, -half)];
        Color color = Color.Hex(0xFF8A1E);
        for (int i = 0; i < 4; i++)
            builder.AddQuad(top[i], top[(i + 1) % 4], Vector3.Zero, Vector3.Zero, i % 2 == 0 ? color : color.Lighter(0.25f));
        builder.AddQuad(top[0], top[3], top[2], top[1], color.Lighter(0.5f));
        return builder.ToModel("horse-arrow");
    }
}
