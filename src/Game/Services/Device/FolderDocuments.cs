namespace Fernhoof.Services;

/// <summary>A folder for each collection, and a file for each document.</summary>
public sealed class FolderDocuments(string folder) : IDocumentStore
{
    private const string Extension = ".json";

    public event Action<string>? Changed;

    public void set(string collection, string document, string json, Action done) => World.Current.NextFrame(() =>
    {
        string path = findPath(collection, document);
        if (Directory.CreateDirectory(Path.GetDirectoryName(path)!).Exists && FileHelper.writeStream(path, json))
            Changed?.Invoke(collection);
        done();
    });

    public void getAll(string collection, Action<IReadOnlyDictionary<string, string>> done) => World.Current.NextFrame(() =>
    {
        string home = Path.Combine(folder, collection);
        string[] files = Directory.Exists(home) ? Directory.GetFiles(home, "*" + Extension) : [];
        done(files.ToDictionary(file => Uri.UnescapeDataString(Path.GetFileNameWithoutExtension(file)), file => FileHelper.readStream(file) ?? ""));
    });

    /// <summary>A document may have any name, also one that would lead out of the folder.</summary>
    private string findPath(string collection, string document) =>
        Path.Combine(folder, collection, Uri.EscapeDataString(document).Replace(".", "%2E", StringComparison.Ordinal) + Extension);
}
