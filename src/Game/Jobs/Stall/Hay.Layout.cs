/*
 * Builds a heap with clean and dirty straw at one origin and a mark for the bottom below them, all
 * three shared between Hay's fields and the tree so that raking moves what is seen.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

public partial class Hay
{
    // With the weight of 0.1: three metres of raking, or about four strokes.
    private const float Depth = 0.3f;

    [Template("Model/Hay")]
    internal static SceneObject build()
    {
        // Depth must stay above 0, as Hay.progress divides by the bottom's height: clean straw at
        // -0.15 over -0.3 gives 0.5.
        var hay = new Hay { m_clean = look("straw-clean"), m_dirty = look("straw-dirty"), m_bottomPosition = new SceneObject("Bottom", new Transform { LocalPosition = new Vector3(0f, -Depth, 0f) }) };
        return new SceneObject("Hay")
        {
            Tag = nameof(eTag.Hay),
            Components = [hay, new BoxCollider { Center = new Vector3(0f, 0.2f, 0f), Size = new Vector3(0.85f, 0.8f, 0.85f) }],
            Children = [hay.m_clean, hay.m_dirty, hay.m_bottomPosition],
        };
    }

    private static SceneObject look(string model) => new(model) { Components = [new ModelRenderer("models/" + model) { AlwaysFinest = true }] };
}
