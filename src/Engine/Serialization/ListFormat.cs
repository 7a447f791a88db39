/*
 * Writes a list or one-dimensional array as a JSON array, item by item through the element's
 * format, and reads it into a new List that is copied to an array where one is needed.
 */
using System.Collections;
using System.Text.Json;

namespace Engine.Serialization;

internal sealed class ListFormat(Type elementType, ValueFormat element, bool isArray) : ValueFormat
{
    private readonly Type _listType = typeof(List<>).MakeGenericType(elementType);

    public override void Write(Utf8JsonWriter writer, object value)
    {
        writer.WriteStartArray();
        foreach (object? item in (IEnumerable)value)
        {
            if (item is null)
                writer.WriteNullValue();
            else
                element.Write(writer, item);
        }

        writer.WriteEndArray();
    }

    public override object? Read(ref Utf8JsonReader reader, object? existing)
    {
        if (reader.TokenType != JsonTokenType.StartArray)
            throw new JsonException("A list is expected.");

        var items = (IList)Activator.CreateInstance(_listType)!;
        // Each element's Read stops at its own last token, so the EndArray seen here is that of
        // this list.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            // Floats 1 and NaN are written as [1,null] and read back as 1 and 0.
            if (reader.TokenType != JsonTokenType.Null)
                items.Add(element.Read(ref reader, null));
            // A number that JSON can't write is null in the text. Anything else is missing, and nobody looks for holes in a list.
            else if (elementType.IsValueType)
                items.Add(Activator.CreateInstance(elementType));
            else
                throw new JsonException("A list has a hole.");
        }

        if (!isArray)
            return items;

        Array array = Array.CreateInstance(elementType, items.Count);
        items.CopyTo(array, 0);
        return array;
    }
}
