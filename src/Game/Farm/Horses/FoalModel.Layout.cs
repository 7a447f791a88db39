/*
 * Builds a foal's scene object from the horse model file. Renderer, animator and FoalModel sit on
 * one object; the stroke collider and the bottle point are children, and FoalModel gets references
 * to both.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Farm;

public partial class FoalModel
{
    [Template("Model/FoalModel")]
    internal static SceneObject build()
    {
        var file = ResourceStore.Load<ModelFile>("models/horse")!;
        var animator = new ModelAnimator(file);
        if (file.FindShape("foal") is { } young)
            animator.Pose.Shape = young;

        // It is stroked while it lies asleep, from the croup to the head.
        var body = new SceneObject("Body", new Transform { LocalPosition = new Vector3(0f, 0.28f, 0.15f) });
        // Half the height equals the body's offset, 0.28, so the box stands on the ground;
        // lengthwise it runs from -0.5 to 0.8.
        var collider = body.Add(new BoxCollider { Size = new Vector3(0.5f, 0.56f, 1.3f) });
        var milk = new SceneObject("MilkPoint", new Transform { LocalPosition = new Vector3(0f, 1.18f, 0.96f) });
        return new SceneObject("FoalModel")
        {
            Components =
            [
                FarmHorseModel.dressDown(new ModelRenderer(file)), animator,
                new FoalModel { m_bodyCollider = collider, m_milkPoint = milk },
            ],
            Children = [body, milk],
        };
    }
}
