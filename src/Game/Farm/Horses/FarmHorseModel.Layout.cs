/*
 * Builds the horse's model from one file that renderer and animator share, with a separate box at
 * the head for stroking.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Farm;

public partial class FarmHorseModel
{
    [Template("Model/FarmHorseModel")]
    internal static SceneObject build()
    {
        var file = ResourceStore.Load<ModelFile>("models/horse")!;
        var head = new SceneObject("Head", new Transform { LocalPosition = new Vector3(0f, 1.65f, 1.2f) });
        // FarmHorse.loadModel reads this collider through headCollider, for the strokes and for
        // the head's position.
        var collider = head.Add(new BoxCollider { Size = new Vector3(0.4f, 0.6f, 0.7f) });
        return new SceneObject("FarmHorseModel")
        {
            Components = [dressDown(new ModelRenderer(file)), new ModelAnimator(file), new FarmHorseModel { m_headCollider = collider }, new MyFootstepFarm()],
            Children = [head],
        };
    }

    /// <summary>Takes tack and rider off.</summary>
    internal static ModelRenderer dressDown(ModelRenderer renderer)
    {
        // Each part is switched explicitly, so earlier visibility does not matter; a part under
        // any name but these two is hidden.
        foreach (var part in renderer.Model.Parts)
            renderer.ShowPart(part.Name, part.Name is "body" or "hair");
        return renderer;
    }
}
