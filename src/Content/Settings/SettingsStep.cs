using System.Text.Json;
using Engine.Serialization;

namespace Fernhoof.Content.Settings;

/// <summary>Ships the settings files, which the game reads as they are, and names what the game would not find in them.</summary>
public static class SettingsStep
{
    public static void Run(AssetBuild build)
    {
        string[] files = build.ContentFiles("settings", "*.json");
        build.Step("settings", files, () =>
        {
            foreach (string file in files)
                Ship(build, file);
        });
    }

    private static void Ship(AssetBuild build, string file)
    {
        string text = File.ReadAllText(file);
        try
        {
            using var json = JsonDocument.Parse(text);
            string name = Path.GetFileNameWithoutExtension(file);
            // Settings of services are read by the game's own house, which the build does not know.
            if (typeof(GameTableHelper).Assembly.GetTypes().FirstOrDefault(type => type.Name == name) is { } type)
                CheckNames(build, file, type, json.RootElement);
            build.Write($"Settings/{name}.txt", text);
        }
        catch (JsonException e)
        {
            build.Fault(new(file, (int)(e.LineNumber ?? -1) + 1, (int)(e.BytePositionInLine ?? -1) + 1, e.Message));
        }
    }

    /// <summary>A misspelt name would silently leave its setting as it is.</summary>
    private static void CheckNames(AssetBuild build, string file, Type type, JsonElement settings)
    {
        object? read = RecordSerializer.FromJson(type, settings.GetRawText());
        using var known = JsonDocument.Parse(RecordSerializer.ToJson(read));
        Compare(settings, known.RootElement, "");

        void Compare(JsonElement written, JsonElement understood, string path)
        {
            if (written.ValueKind != JsonValueKind.Object || understood.ValueKind != JsonValueKind.Object)
                return;
            foreach (JsonProperty setting in written.EnumerateObject())
            {
                if (understood.TryGetProperty(setting.Name, out JsonElement value))
                    Compare(setting.Value, value, path + setting.Name + ".");
                else
                    build.Fault(new(file, 0, 0, $"There is no setting '{path}{setting.Name}'."));
            }
        }
    }
}
