using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Races;

public partial class UIHorseHud
{
    [Template("UI/Prefab/UIHorseHud")]
    private static SceneObject build()
    {
        var look = new ModelRenderer(shape()) { CastsShadow = false };
        // As bright in the shade, in rain and at night.
        look.Materials[0].Glow = 0.9f;
        var hud = new UIHorseHud { m_arrow = new SceneObject("Arrow") { Components = [look] } };
        // The hop is measured on a small arrow; seen from the stands it has to be a large one.
        return new("UIHorseHud", new Transform { LocalScale = new(4f) }) { Components = [hud], Children = [hud.m_arrow] };
    }

    /// <summary>A pyramid on its tip. Of the white one round it only the far inside is seen: a rim before any ground.</summary>
    private static ModelFile shape()
    {
        const float Half = 0.06f, High = 0.125f, Rim = 0.014f;
        var builder = new ShapeBuilder();
        addPyramid(builder, Half, High, 0f, isInsideOut: false, [Color.Hex(0xFFB81E), Color.Hex(0xFF8A1E), Color.Hex(0xFFDC8E)]);
        addPyramid(builder, Half + Rim, High + Rim, -Rim * 2.2f, isInsideOut: true, [Color.White, Color.White, Color.White]);
        return builder.ToModel("horse-arrow");
    }

    /// <param name="builder">Takes it up.</param>
    /// <param name="half">Half its width.</param>
    /// <param name="top">Height of its flat side.</param>
    /// <param name="tip">Height of its tip.</param>
    /// <param name="isInsideOut">It is seen from inside only.</param>
    /// <param name="colors">Of the sides in turn, and of the flat one.</param>
    private static void addPyramid(ShapeBuilder builder, float half, float top, float tip, bool isInsideOut, Color[] colors)
    {
        Vector3[] corners = [new(-half, top, -half), new(-half, top, half), new(half, top, half), new(half, top, -half)];
        if (isInsideOut)
            Array.Reverse(corners);
        var end = new Vector3(0f, tip, 0f);
        for (int i = 0; i < 4; i++)
            builder.AddQuad(corners[(i + 1) % 4], corners[i], end, end, colors[i % 2]);
        builder.AddQuad(corners[0], corners[1], corners[2], corners[3], colors[2]);
    }
}
