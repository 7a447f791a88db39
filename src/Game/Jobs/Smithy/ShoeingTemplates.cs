/*
 * Builds the looks that are hung into shoes, nails and the hoof. build adds a ShoeingModel, the
 * component by which HorseShoe and HorseShoeNail spawn their looks; look makes a plain part for
 * HorseFoot.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>What shoes and nails look like.</summary>
internal static class ShoeingTemplates
{
    [Template("Model/DirtyHorseShoeModel")]
    internal static SceneObject buildWornShoe() => build("smith-shoe-old");

    [Template("Model/DirtyHorseShoeNailModel")]
    internal static SceneObject buildWornNail() => build("smith-nail-old");

    [Template("Model/NewHorseShoeNailModel")]
    internal static SceneObject buildNewNail() => build("smith-nail");

    [Template("Model/NewHorseShoeModel")]
    internal static SceneObject buildNewShoe()
    {
        SceneObject shoe = build("smith-shoe");
        // The same size as the catcher's box on the hoof: unscaled, the two meet when their
        // centres are within 1.7 in x and y.
        shoe.Add(new Engine.Physics.BoxCollider { Size = new Vector3(1.7f, 1.7f, 4f) });
        shoe.Add(new NewHorseShoeModel());
        return shoe;
    }

    /// <summary>A thing of the smithy, turned to the smith.</summary>
    internal static SceneObject look(string model) => new(model, new Transform { LocalEuler = new Vector3(0f, 180f, 0f) })
    {
        Components = [new ModelRenderer("models/" + model) { AlwaysFinest = true }],
    };

    /// <summary>
    /// Not turned here, since the shoe and nail templates already turn the object that takes it.
    /// </summary>
    private static SceneObject build(string model) => new(model)
    {
        Components = [new ShoeingModel(), new ModelRenderer("models/" + model) { AlwaysFinest = true }],
    };
}
