/*
 * Builds the five chest templates, which share one model file and differ only in the look that the
 * renderer wears and in the object's name.
 */
using Engine.Rendering;

namespace Fernhoof.Scenery;

public partial class BoxModel
{
    [Template("Model/Chest01")]
    internal static SceneObject buildStraw() => build("straw");

    [Template("Model/Chest02")]
    internal static SceneObject buildOak() => build("oak");

    [Template("Model/Chest03")]
    internal static SceneObject buildSilver() => build("silver");

    [Template("Model/Chest04")]
    internal static SceneObject buildGolden() => build("golden");

    [Template("Model/Chest05")]
    internal static SceneObject buildChampion() => build("champion");

    private static SceneObject build(string look)
    {
        var file = ResourceStore.Load<ModelFile>("models/chest")!;
        var renderer = new ModelRenderer(file);
        renderer.Wear(look);
        // Renderer and animator must sit on the same object as the BoxModel, since Model.OnWake
        // finds them with GetComponent; without the animator no clip plays and each length is 0.
        return new SceneObject($"Chest {look}") { Components = [renderer, new ModelAnimator(file), new BoxModel()] };
    }
}
