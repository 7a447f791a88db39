using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Text;
using Fernhoof.Content.Models.Horse;

namespace Fernhoof.Content.Models;

/// <summary>Makes the model files. A model whose sources and builder have not changed is kept.</summary>
public static class ModelStep
{
    public static void Run(string contentFolder, string assetsFolder)
    {
        string sources = Path.Combine(contentFolder, "models"), target = Path.Combine(assetsFolder, "models");
        Directory.CreateDirectory(target);
        string[] builder = BuilderSources();
        Make(target, "horse", [.. builder, .. HorseModel.Sources.Select(name => Path.Combine(sources, name))], () => HorseModel.Build(sources));
    }

    // A change anywhere else in this program must not build all models anew, so the code's own files are compared.
    private static string[] BuilderSources([CallerFilePath] string thisFile = "")
    {
        string folder = Path.GetDirectoryName(thisFile) ?? "";
        return Directory.Exists(folder)
            ? [.. Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)]
            : [typeof(ModelStep).Assembly.Location];
    }

    private static void Make(string folder, string name, string[] sources, Func<ModelFile> build)
    {
        string path = Path.Combine(folder, name + ".model"), stampPath = path + ".stamp";
        string stamp = Stamp(sources);
        if (File.Exists(path) && File.Exists(stampPath) && File.ReadAllText(stampPath) == stamp)
            return;

        var watch = Stopwatch.StartNew();
        build().Save(path);
        File.WriteAllText(stampPath, stamp);
        Console.WriteLine($"Made model {name} in {watch.ElapsedMilliseconds} ms.");
    }

    private static string Stamp(string[] sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(BitConverter.GetBytes(ModelFile.Version));
        foreach (string source in sources)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetFileName(source)));
            hash.AppendData(File.ReadAllBytes(source));
        }

        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
