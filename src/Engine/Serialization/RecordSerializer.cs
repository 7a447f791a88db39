using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine.Serialization;

/// <summary>
/// Turns records into JSON and back, for saves, settings and messages.
/// <list type="bullet">
/// <item>Fields that are public or marked <see cref="SerializedAttribute"/> are written, in declaration order, those
/// of the base class first. Static, read-only and [NonSerialized] fields and all properties are not.</item>
/// <item>A field or list element is written with the fields of its <em>declared</em> type: what a derived object
/// adds is left out, and it reads back as the declared type.</item>
/// <item>Enumerations are integers. Lists, arrays, vectors and nested records are supported; a field of any other
/// kind (dictionary, delegate, interface, abstract class) is left out.</item>
/// <item>Reading keeps what the constructor gave to every field that the text lacks or holds as null, and ignores
/// names that the record does not have, so that older and newer saves both load.</item>
/// </list>
/// </summary>
public static class RecordSerializer
{
    private static readonly JsonReaderOptions s_readerOptions = new()
    {
        AllowTrailingCommas = true,
        CommentHandling = JsonCommentHandling.Skip,
    };

    /// <summary>The record with the fields of its own type; the empty text for null.</summary>
    public static string ToJson(object? record, bool isIndented = false)
    {
        if (record is null)
            return "";

        using var stream = new MemoryStream();
        var options = new JsonWriterOptions
        {
            Indented = isIndented,
            NewLine = "\n",
            // Names and texts in all alphabets stay readable; the result never goes into a web page.
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        };
        using (var writer = new Utf8JsonWriter(stream, options))
            FindFormat(record.GetType()).Write(writer, record);

        return Encoding.UTF8.GetString(stream.GetBuffer(), 0, (int)stream.Length);
    }

    /// <summary>A new record; null for an empty text. Throws <see cref="JsonException"/> when the text is no such record.</summary>
    public static T? FromJson<T>(string? json) => FromJson(typeof(T), json) is T record ? record : default;

    /// <inheritdoc cref="FromJson{T}"/>
    public static object? FromJson(Type type, string? json) =>
        string.IsNullOrWhiteSpace(json) ? null : Read(FindFormat(type), json, null);

    /// <summary>
    /// Reads the text into an existing record; fields that the text lacks stay as they are. An empty text changes
    /// nothing. After a <see cref="JsonException"/> the record may hold a part of the text.
    /// </summary>
    public static void Overwrite(object record, string? json)
    {
        ArgumentNullException.ThrowIfNull(record);
        if (!string.IsNullOrWhiteSpace(json))
            Read(FindFormat(record.GetType()), json, record);
    }

    private static ValueFormat FindFormat(Type type) =>
        ValueFormat.Find(type) ?? throw new NotSupportedException($"'{type}' is not a record that can be written.");

    private static object? Read(ValueFormat format, string json, object? existing)
    {
        byte[] text = Encoding.UTF8.GetBytes(json);
        var reader = new Utf8JsonReader(text, s_readerOptions);
        try
        {
            reader.Read();
            object? record = format.Read(ref reader, existing);

            // Anything behind the record is a fault too: this throws on it.
            reader.Read();
            return record;
        }
        catch (JsonException exception) when (exception.LineNumber is null)
        {
            // The formats know what is wrong, but not where.
            ReadOnlySpan<byte> before = text.AsSpan(0, (int)reader.TokenStartIndex);
            throw new JsonException(exception.Message, null, before.Count((byte)'\n'), before.Length - before.LastIndexOf((byte)'\n') - 1, exception);
        }
    }
}
