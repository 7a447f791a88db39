namespace Fernhoof.Base;

/// <summary>Reads the settings that ship with the game.</summary>
public static class SettingsAsset
{
    /// <summary>What the file lacks keeps its default.</summary>
    public static T load<T>(string path) where T : class, new()
    {
        T settings = new();
        if (!JsonHelper.fromJsonOverWrite(settings, ResourceStore.Load<string>(path)))
            Log.Error($"The settings '{path}' are missing or damaged.");

        return settings;
    }
}
