using System.Text.Json;

namespace Fernhoof.Content.Settings;

/// <summary>Ships the settings files, which the game reads as they are.</summary>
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
            JsonDocument.Parse(text).Dispose();
            build.Write($"Settings/{Path.GetFileNameWithoutExtension(file)}.txt", text);
        }
        catch (JsonException e)
        {
            build.Fault(new(file, (int)(e.LineNumber ?? -1) + 1, (int)(e.BytePositionInLine ?? -1) + 1, e.Message));
        }
    }
}
