/*
 * Makes the building that belongs to each resource path in a Template attribute. The template
 * methods only pass a model name to build, which puts a renderer for "models/" plus that name
 * beside a Props, whose resetScale can restore the scale. Another building needs a method with its
 * own path and a model file of the name it passes.
 */
using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>The buildings and stalls that screens and the farm put up, by their rows in the resource table.</summary>
internal static class PropsTemplates
{
    /// <summary>
    /// Metres from the eye at which a simpler mesh takes over. It is the only entry in
    /// LevelDistances, so there is one change, where SceneryPiece sets two.
    /// </summary>
    private const float HouseDetail = 60f;

    [Template("Model/HorseStall")]
    internal static SceneObject buildStable() => build("stable");

    [Template("Model/HorseStall2")]
    internal static SceneObject buildStable2() => build("stable-2");

    [Template("Model/HorseStall3")]
    internal static SceneObject buildStable3() => build("stable-3");

    [Template("Model/HorseStall4")]
    internal static SceneObject buildStable4() => build("stable-4");

    [Template("Model/HorseMateHouse")]
    internal static SceneObject buildMateHouse() => build("mate-house");

    [Template("Model/HorseRaceHouse")]
    internal static SceneObject buildTrainingHouse() => build("training-house");

    [Template("Model/HorseRaceHouse2")]
    internal static SceneObject buildTrainingHouse2() => build("training-house-2");

    [Template("Model/HorseRaceHouse3")]
    internal static SceneObject buildTrainingHouse3() => build("training-house-3");

    [Template("Model/HorseRaceHouse4")]
    internal static SceneObject buildTrainingHouse4() => build("training-house-4");

    private static SceneObject build(string model) => new(model)
    {
        Components = [new Props(), new ModelRenderer("models/" + model) { LevelDistances = [HouseDetail] }],
    };
}
