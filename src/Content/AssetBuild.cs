using System.Security.Cryptography;

namespace Fernhoof.Content;

/// <summary>One run of the content build: where it reads and writes, and what it found wrong.</summary>
public sealed class AssetBuild(string contentFolder, string assetsFolder)
{
    private readonly List<ContentFault> _faults = [];
    private readonly List<string> _done = [];

    public IReadOnlyList<ContentFault> Faults => _faults;

    public string ContentPath(string path) => Path.Combine(contentFolder, path);

    public string AssetPath(string path) => Path.Combine(assetsFolder, path);

    /// <summary>The files of a folder of the content in the order of their names; none when it does not exist.</summary>
    public string[] ContentFiles(string folder, string pattern)
    {
        string path = ContentPath(folder);
        return Directory.Exists(path) ? [.. Directory.GetFiles(path, pattern).Order(StringComparer.Ordinal)] : [];
    }

    public void Fault(ContentFault fault) => _faults.Add(fault);

    /// <summary>Makes assets, unless nothing that they come from has changed since this last went well.</summary>
    /// <param name="name">Names the step in the list of finished ones.</param>
    /// <param name="inputs">All files that the result depends on, the assemblies with its code included.</param>
    /// <param name="make">Reports what is wrong with <see cref="Fault"/>.</param>
    public void Step(string name, IReadOnlyCollection<string> inputs, Action make)
    {
        string[] missing = [.. inputs.Where(static input => !File.Exists(input))];
        foreach (string input in missing)
            Fault(new(input, 0, 0, "The build needs this file. Put it back."));
        if (missing.Length > 0)
            return;

        string stamp = AssetPath($".built/{name}");
        string fingerprint = Fingerprint(inputs);
        if (File.Exists(stamp) && File.ReadAllText(stamp) == fingerprint)
            return;

        int faultsBefore = _faults.Count;
        make();
        if (_faults.Count > faultsBefore)
            return;

        Write($".built/{name}", fingerprint);
        _done.Add(name);
    }

    public void Write(string path, string text)
    {
        string file = AssetPath(path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    /// <summary>Writes the outcome to the console and gives the exit code.</summary>
    public int Report()
    {
        foreach (ContentFault fault in _faults)
            Console.WriteLine(fault);

        if (_faults.Count > 0)
            return 1;

        Console.WriteLine(_done.Count == 0 ? "Assets are up to date." : $"Made assets: {string.Join(", ", _done)}.");
        return 0;
    }

    private static string Fingerprint(IEnumerable<string> inputs)
    {
        using IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string input in inputs)
        {
            hash.AppendData(SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(Path.GetFileName(input))));
            hash.AppendData(SHA256.HashData(File.ReadAllBytes(input)));
        }

        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
