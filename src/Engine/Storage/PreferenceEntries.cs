using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Storage;

/// <summary>The content of a store, and its form in a file: a line with the checksum, then JSON.</summary>
internal sealed class PreferenceEntries
{
    private static readonly JsonSerializerOptions s_options = new()
    {
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    /// <summary>Grows when older programs would misread or lose what is written. The first ones wrote none.</summary>
    public int Version { get; set; }

    public Dictionary<string, string> Strings { get; init; } = [];

    public Dictionary<string, int> Ints { get; init; } = [];

    public Dictionary<string, float> Floats { get; init; } = [];

    /// <summary>JSON may hold null where the program never does.</summary>
    private bool IsWhole => Strings is not null && Ints is not null && Floats is not null && !Strings.ContainsValue(null!);

    public byte[] ToFile()
    {
        byte[] json = JsonSerializer.SerializeToUtf8Bytes(this, s_options);
        return [.. Encoding.ASCII.GetBytes(Checksum(json) + "\n"), .. json];
    }

    /// <summary>Null when the bytes are not exactly what <see cref="ToFile"/> once gave.</summary>
    public static PreferenceEntries? FromFile(ReadOnlySpan<byte> file)
    {
        int lineEnd = file.IndexOf((byte)'\n');
        if (lineEnd < 0)
            return null;

        ReadOnlySpan<byte> json = file[(lineEnd + 1)..];
        if (Encoding.ASCII.GetString(file[..lineEnd]) != Checksum(json))
            return null;

        try
        {
            return JsonSerializer.Deserialize<PreferenceEntries>(json, s_options) is { IsWhole: true } entries ? entries : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static string Checksum(ReadOnlySpan<byte> json) => Convert.ToHexString(SHA256.HashData(json));
}
