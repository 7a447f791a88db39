using System.Runtime.CompilerServices;
using Engine.Rendering;

namespace Engine.Resources;

/// <summary>
/// Loads built assets by path, once, and keeps them until <see cref="ReleaseUnused"/>. Each kind (text, picture, sound,
/// model) has one loader, registered by the folder of the engine that understands it.
/// </summary>
public static class ResourceStore
{
    /// <summary>Pictures below this folder cover ground and walls: they repeat, and are seen from afar.</summary>
    public const string SurfaceFolder = "Texture/";

    private static readonly Dictionary<Type, Func<string, object?>> s_loaders = new()
    {
        [typeof(string)] = static path => ReadBytes(path + ".txt") is { } bytes ? System.Text.Encoding.UTF8.GetString(bytes) : null,
        [typeof(byte[])] = ReadBytes,
        [typeof(ModelFile)] = static path => Path.Combine(Folder, path + ".model") is var file && File.Exists(file) ? ModelFile.Load(file) : null,
        [typeof(Texture)] = static path => ReadBytes(path + ".png") is { } bytes ? Texture.Decode(bytes, path, isSurface: path.StartsWith(SurfaceFolder, StringComparison.Ordinal)) : null,
    };
    private static readonly Dictionary<(Type, string), object> s_held = [];

    private static string? s_folder;

    /// <summary>The nearest folder named "assets" at or above the program. Tests may set another.</summary>
    public static string Folder
    {
        get => s_folder ??= FindFolder();
        set
        {
            s_folder = value;
            Clear();
        }
    }

    public static void Register<T>(Func<string, T?> load) where T : class => s_loaders[typeof(T)] = load;

    /// <summary>Null when there is no such asset.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (s_held.TryGetValue((typeof(T), path), out object? held))
            return (T)held;
        // A kind that nobody has used yet may not have registered its loader.
        if (!s_loaders.ContainsKey(typeof(T)))
            RuntimeHelpers.RunClassConstructor(typeof(T).TypeHandle);
        if (!s_loaders.TryGetValue(typeof(T), out var load))
            throw new InvalidOperationException($"No loader is registered for {typeof(T).Name} ('{path}').");
        if (load(path) is not { } asset)
            return null;
        s_held[(typeof(T), path)] = asset;
        return (T)asset;
    }

    /// <summary>The raw bytes of a file below the assets folder; null when it is missing.</summary>
    public static byte[]? ReadBytes(string path)
    {
        string file = Path.Combine(Folder, path);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    /// <summary>Lets go of assets that the caller says nobody uses; disposable ones are disposed.</summary>
    public static void ReleaseUnused(Func<object, bool> isUnused)
    {
        foreach (var (key, asset) in s_held.Where(held => isUnused(held.Value)).ToArray())
        {
            (asset as IDisposable)?.Dispose();
            s_held.Remove(key);
        }
    }

    public static void Clear() => ReleaseUnused(static _ => true);

    private static string FindFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            string candidate = Path.Combine(at.FullName, "assets");
            if (Directory.Exists(candidate))
                return candidate;
        }
        throw new DirectoryNotFoundException($"There is no 'assets' folder at or above '{AppContext.BaseDirectory}'; build the content first.");
    }
}
