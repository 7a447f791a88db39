using System.Runtime.CompilerServices;

namespace Fernhoof.Content.Textures;

/// <summary>Paints the pictures that are laid over large surfaces. They join at their edges.</summary>
public static class TextureStep
{
    public static void Run(AssetBuild build)
    {
        string[] sources = [.. Directory.GetFiles(Folder(), "*.cs").Order(StringComparer.Ordinal)];
        build.Step("textures", sources, () => Parallel.ForEach(TrackGrounds.All, ground =>
            ground.Value().SavePng(build.AssetPath($"Texture/{ground.Key}.png"))));
    }

    private static string Folder([CallerFilePath] string thisFile = "") => Path.GetDirectoryName(thisFile)!;
}
