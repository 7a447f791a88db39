using Engine.Rendering;

namespace Fernhoof;

/// <summary>The buildings and stalls that screens and the farm put up, by their rows in the resource table.</summary>
internal static class PropsTemplates
{
    private const float HouseDetail = 60f;

    [Template("Model/HorseStall")]
    internal static SceneObject buildStable() => build("stable");

    [Template("Model/HorseMateHouse")]
    internal static SceneObject buildMateHouse() => build("mate-house");

    [Template("Model/HorseRaceHouse")]
    internal static SceneObject buildTrainingHouse() => build("training-house");

    private static SceneObject build(string model) => new(model)
    {
        Components = [new Props(), new ModelRenderer("models/" + model) { LevelDistances = [HouseDetail] }],
    };
}
