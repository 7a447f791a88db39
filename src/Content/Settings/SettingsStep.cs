using System.Text.Json;
using Engine.Serialization;
using Fernhoof.Base;
using MurvexHelper;

namespace Fernhoof.Content.Settings;

/// <summary>Ships the settings files, which the game reads as they are, and names what the game would not find in them.</summary>
public static class SettingsStep
{
    /// <summary>Rates, seconds, speeds and counts: none of them is as large as this.</summary>
    private const double Most = 1000;

    /// <summary>"Fernhoof Farm", closed with the keys of the first version.</summary>
    private const string FirstSave = "HLqcX0w3D7sNnsXDSg1L1g==";

    public static void Run(AssetBuild build)
    {
        string[] files = build.ContentFiles("settings", "*.json");
        build.Step("settings", [.. files, typeof(SettingsStep).Assembly.Location], () =>
        {
            foreach (string file in files)
                Ship(build, file);
        });
    }

    /// <summary>
    /// What a class of settings would not find, or find absurd, in a file. A misspelt name would silently change nothing.
    /// Without a class the file only has to be one of settings.
    /// </summary>
    public static IEnumerable<ContentFault> Check(string file, Type? type)
    {
        string text = File.ReadAllText(file);
        List<ContentFault> faults = [];
        try
        {
            using var json = JsonDocument.Parse(text);
            if (type is null)
                return faults;

            using var known = JsonDocument.Parse(RecordSerializer.ToJson(RecordSerializer.FromJson(type, text)));
            Compare(json.RootElement, known.RootElement, []);
        }
        catch (JsonException e)
        {
            faults.Add(new(file, (int)(e.LineNumber ?? -1) + 1, (int)(e.BytePositionInLine ?? -1) + 1, e.Message));
        }

        return faults;

        void Compare(JsonElement written, JsonElement understood, string[] path)
        {
            if (written.ValueKind == JsonValueKind.Number && written.GetDouble() is < 0 or > Most)
                Report(path, $"{written} is not between 0 and {Most}");
            if (written.ValueKind == JsonValueKind.Array && understood.ValueKind == JsonValueKind.Array)
            {
                foreach ((JsonElement one, JsonElement other) in written.EnumerateArray().Zip(understood.EnumerateArray()))
                    Compare(one, other, path);
            }

            if (written.ValueKind != JsonValueKind.Object || understood.ValueKind != JsonValueKind.Object)
                return;
            foreach (JsonProperty setting in written.EnumerateObject())
            {
                string[] place = [.. path, setting.Name];
                if (understood.TryGetProperty(setting.Name, out JsonElement value))
                    Compare(setting.Value, value, place);
                else
                    Report(place, "There is no such setting");
            }
        }

        void Report(string[] path, string fault)
        {
            int at = 0;
            foreach (string name in path)
                at = text.IndexOf($"\"{name}\"", at, StringComparison.Ordinal);
            int line = text.AsSpan(0, at).Count('\n');
            faults.Add(new(file, line + 1, at - text.LastIndexOf('\n', at), $"{fault} ({string.Join('.', path)})."));
        }
    }

    private static void Ship(AssetBuild build, string file)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        // Settings of services are read by the game's own house, which the build does not know: a test checks them.
        Type? type = typeof(GameTableHelper).Assembly.GetTypes().FirstOrDefault(type => type.Name == name);
        ContentFault[] faults = [.. Check(file, type)];
        foreach (ContentFault fault in faults)
            build.Fault(fault);
        if (faults.Length > 0)
            return;

        string text = File.ReadAllText(file);
        build.Write($"Settings/{name}.txt", text);
        if (type == typeof(AESSettings) && AES.Decode(FirstSave, RecordSerializer.FromJson<AESSettings>(text)!.db) != "Fernhoof Farm")
            build.Fault(new(file, 0, 0, "The keys of 'db' have changed: no player's saved farm could be opened any more. Put the old ones back."));
    }
}
