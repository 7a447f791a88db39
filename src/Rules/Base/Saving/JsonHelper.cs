using System.Text.Json;

namespace MurvexHelper;

/// <summary>Records as compact JSON, encrypted unless the pair is empty.</summary>
public static class JsonHelper
{
    public static string toJson(object? obj, Crypto crypto = default)
    {
        string json = RecordSerializer.ToJson(obj);
        return crypto.isEmpty() ? json : AES.Encode(json, crypto);
    }

    /// <summary>No object when the text is empty, does not decrypt, or is no such record.</summary>
    public static T? fromJson<T>(string? json, Crypto crypto = default) =>
        fromJson(typeof(T), json, crypto) is T record ? record : default;

    /// <inheritdoc cref="fromJson{T}"/>
    public static object? fromJson(Type type, string? json, Crypto crypto = default)
    {
        try
        {
            return RecordSerializer.FromJson(type, decrypt(json, crypto));
        }
        catch (JsonException e)
        {
            Log.Warning($"A text does not read as {type.Name}: {e.Message}");
            return null;
        }
    }

    /// <summary>Reads into an existing object; what the text lacks stays. False for a text that is empty or no such record.</summary>
    public static bool fromJsonOverWrite<T>(T obj, string? json, Crypto crypto = default)
        where T : class
    {
        string? text = decrypt(json, crypto);
        if (string.IsNullOrWhiteSpace(text))
            return false;

        try
        {
            RecordSerializer.Overwrite(obj, text);
            return true;
        }
        catch (JsonException e)
        {
            Log.Warning($"A text does not read as {typeof(T).Name}: {e.Message}");
            return false;
        }
    }

    private static string? decrypt(string? json, Crypto crypto) => crypto.isEmpty() ? json : AES.Decode(json, crypto);
}
