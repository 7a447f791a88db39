/*
 * Writes an object as a JSON object with one property for each field that counts, and reads one
 * back by matching property names. FindFields collects the fields by reflection once, and both
 * directions use that table. Content goes to the ValueFormat of the field's declared type, so
 * nested records and lists are handled by recursion.
 */
using System.Reflection;
using System.Text.Json;

namespace Engine.Serialization;

/// <summary>An object written as its fields.</summary>
internal sealed class RecordFormat(Type type) : ValueFormat
{
    // Deeper than any record: reached only by one that holds itself.
    private const int MaximumDepth = 60;

    // Looked up on first use, not on creation: a record may hold a list of its own type.
    private readonly Lazy<RecordField[]> _fields = new(() => FindFields(type));

    public override void Write(Utf8JsonWriter writer, object value)
    {
        // Open lists count as well: a record in a list in a record stands at depth 2.
        if (writer.CurrentDepth > MaximumDepth)
            throw new InvalidOperationException($"A '{type}' holds itself and cannot be written.");

        writer.WriteStartObject();
        foreach (RecordField field in _fields.Value)
        {
            writer.WritePropertyName(field.Name);
            if (field.Info.GetValue(value) is { } content)
                field.Format.Write(writer, content);
            else
                writer.WriteNullValue();
        }

        writer.WriteEndObject();
    }

    public override object? Read(ref Utf8JsonReader reader, object? existing)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException($"'{type}' is expected.");

        // A struct arrives here as a boxed copy, so its new content reaches the field only when
        // the caller stores the returned object.
        object record = existing ?? Create();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            RecordField? field = FindField(ref reader);
            // FindField compares the name at which the reader stands, so it has to run before this
            // step to the value.
            reader.Read();
            if (field is null)
                reader.Skip();
            else if (reader.TokenType != JsonTokenType.Null)
                field.Info.SetValue(record, field.Format.Read(ref reader, field.Info.GetValue(record)));
        }

        return record;
    }

    private object Create()
    {
        try
        {
            return Activator.CreateInstance(type, nonPublic: true)!;
        }
        catch (MissingMethodException exception)
        {
            throw new NotSupportedException($"'{type}' needs a constructor without parameters to be read.", exception);
        }
    }

    private RecordField? FindField(ref Utf8JsonReader reader)
    {
        foreach (RecordField field in _fields.Value)
        {
            if (reader.ValueIsEscaped ? ReadText(ref reader) == field.Name.Value : reader.ValueTextEquals(field.Name.EncodedUtf8Bytes))
                return field;
        }

        return null;
    }

    /// <summary>
    /// Base classes are visited last but inserted in front: for C derived from B the list goes from
    /// [c] to [b, c]. Asking level by level also finds marked private fields of base classes, which
    /// GetFields on the derived type doesn't return.
    /// </summary>
    private static RecordField[] FindFields(Type type)
    {
        var fields = new List<RecordField>();
        for (Type? level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
                | BindingFlags.DeclaredOnly;
            // GetFields promises no order; the token gives the one of declaration.
            fields.InsertRange(0,
                from info in level.GetFields(own)
                where IsPartOfRecord(info)
                orderby info.MetadataToken
                let format = Find(info.FieldType)
                where format is not null
                select new RecordField(info, format));
        }

        return [.. fields];
    }

    /// <summary>
    /// A read-only field stays out even when it is marked.
    /// </summary>
    private static bool IsPartOfRecord(FieldInfo info) =>
        !info.IsInitOnly
        && (info.IsPublic || info.IsDefined(typeof(SerializedAttribute)))
        && !info.IsDefined(typeof(NonSerializedAttribute));

    private sealed class RecordField(FieldInfo info, ValueFormat format)
    {
        public FieldInfo Info { get; } = info;

        public ValueFormat Format { get; } = format;

        // The vectors' fields are X, Y, Z in code; x, y, z in every file.
        public JsonEncodedText Name { get; } = JsonEncodedText.Encode(
            info.DeclaringType!.Namespace == "System.Numerics" ? info.Name.ToLowerInvariant() : info.Name);
    }
}
