/*
 * Builds the scene object of the opened chest: renderer and animator share one loaded model file,
 * and the ChestModel component is handed both.
 */
using Engine.Rendering;

namespace Fernhoof.Farm;

public partial class ChestModel
{
    [Template("Model/ChestModel")]
    internal static SceneObject build()
    {
        var file = ResourceStore.Load<ModelFile>("models/chest")!;
        var renderer = new ModelRenderer(file);
        var animator = new ModelAnimator(file);
        return new SceneObject("ChestModel")
        {
            Components = [renderer, animator, new ChestModel { m_chestRenderer = renderer, m_animator = animator }],
        };
    }
}
