/*
 * Measures a model once, from the points of its simplest meshes, and keeps the result for as long
 * as the model lives.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.Resources;

namespace Engine.Rendering.Drawing;

/// <summary>A sphere round a model, wide enough for all its moves.</summary>
internal sealed class ModelBounds
{
    private static readonly ConditionalWeakTable<ModelFile, ModelBounds> s_known = [];

    private ModelBounds(ModelFile model)
    {
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        foreach (var part in model.Parts)
        {
            // The simplest mesh is enough to know the size.
            foreach (var point in part.Levels[^1].Positions)
            {
                low = Vector3.Min(low, point);
                high = Vector3.Max(high, point);
            }
        }
        // Without any points low is still above high; the sphere then has no size and lies at the
        // origin.
        if (low.X > high.X)
            low = high = Vector3.Zero;
        Centre = (low + high) / 2f;
        // Half the diagonal of the box: 2 by 4 by 4 gives 3, or 3.75 with a skeleton, whose moves
        // can reach outside the resting shape.
        Radius = (high - low).Length() / 2f * (model.Skeleton is null ? 1f : 1.25f);
        Height = high.Y - low.Y;
    }

    public Vector3 Centre { get; }
    public float Radius { get; }
    public float Height { get; }

    public static ModelBounds Of(ModelFile model) => s_known.GetValue(model, static m => new ModelBounds(m));
}
