using System.Runtime.CompilerServices;
using Fernhoof.Content.Models.Horse;
using Fernhoof.Content.Models.Scenery;

namespace Fernhoof.Content.Models;

/// <summary>Makes the model files. They take a while, so each group is only made anew when its own code or data has changed.</summary>
public static class ModelStep
{
    public static void Run(AssetBuild build)
    {
        Directory.CreateDirectory(build.AssetPath("models"));
        string[] shared = [.. Code(""), .. Code("Shapes"), .. Code("../../Engine/Resources"), .. Code("../../Engine/Animation/Skeletal")];

        string[] horse = [.. HorseModel.Sources.Select(name => build.ContentPath($"models/{name}"))];
        build.Step("horse", [.. shared, .. Code("Horse"), .. horse], () =>
            Save(build, HorseModel.Build(build.ContentPath("models"))));

        build.Step("scenery", [.. shared, .. Code("Scenery")], () =>
            Parallel.ForEach(SceneryCatalogue.All, thing => Save(build, thing())));
    }

    private static void Save(AssetBuild build, ModelFile model) => model.Save(build.AssetPath($"models/{model.Name}.model"));

    // The source files and not the assembly: a change elsewhere in this program must not build all models anew.
    private static string[] Code(string folder, [CallerFilePath] string thisFile = "")
    {
        string path = Path.Combine(Path.GetDirectoryName(thisFile) ?? "", folder);
        return Directory.Exists(path) ? [.. Directory.GetFiles(path, "*.cs").Order(StringComparer.Ordinal)] : [typeof(ModelStep).Assembly.Location];
    }
}
