namespace Engine.Storage;

/// <summary>An earlier state of a store that can be gone back to.</summary>
public sealed class KeptCopy
{
    internal KeptCopy(string path, DateTime savedAt, PreferenceEntries entries)
    {
        Path = path;
        SavedAt = savedAt;
        Entries = entries;
    }

    /// <summary>When the state was saved, by the computer's clock of that time.</summary>
    public DateTime SavedAt { get; }

    internal string Path { get; }

    internal PreferenceEntries Entries { get; }

    public bool HasText(string key) => Entries.Strings.ContainsKey(key);

    public string GetString(string key, string defaultValue) => Entries.Strings.GetValueOrDefault(key, defaultValue);
}
