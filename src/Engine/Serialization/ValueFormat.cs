using System.Collections.Concurrent;
using System.Numerics;
using System.Text.Json;

namespace Engine.Serialization;

/// <summary>How values of one declared type are written and read. Made once for each type.</summary>
internal abstract class ValueFormat
{
    private static readonly ConcurrentDictionary<Type, ValueFormat?> s_formats = new()
    {
        [typeof(string)] = new StringFormat(),
        [typeof(bool)] = new BoolFormat(),
        [typeof(float)] = new SingleFormat(),
        [typeof(double)] = new DoubleFormat(),
        [typeof(ulong)] = new UnsignedFormat(),
    };

    /// <summary>Null for a type that records cannot hold.</summary>
    public static ValueFormat? Find(Type type) => s_formats.GetOrAdd(type, Create);

    public abstract void Write(Utf8JsonWriter writer, object value);

    /// <summary>
    /// Reads the value at which the reader stands. <paramref name="existing"/> is what the field holds so far: a
    /// nested record is filled in place, so that its own missing fields keep what the constructor gave.
    /// </summary>
    public abstract object? Read(ref Utf8JsonReader reader, object? existing);

    /// <summary>The text at which the reader stands.</summary>
    protected static string ReadText(ref Utf8JsonReader reader)
    {
        try
        {
            return reader.GetString() ?? "";
        }
        catch (InvalidOperationException exception)
        {
            throw new JsonException("A text holds half a character.", exception);
        }
    }

    private static ValueFormat? Create(Type type)
    {
        if (type.IsEnum || IsInteger(type))
            return new IntegerFormat(type);

        if (type.IsArray)
            return type.GetArrayRank() == 1 && Find(type.GetElementType()!) is { } element
                ? new ListFormat(type.GetElementType()!, element, isArray: true)
                : null;

        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Find(type.GetGenericArguments()[0]) is { } element
                ? new ListFormat(type.GetGenericArguments()[0], element, isArray: false)
                : null;

        return IsRecord(type) ? new RecordFormat(type) : null;
    }

    private static bool IsInteger(Type type) => Type.GetTypeCode(type)
        is TypeCode.SByte or TypeCode.Byte or TypeCode.Int16 or TypeCode.UInt16
        or TypeCode.Int32 or TypeCode.UInt32 or TypeCode.Int64;

    private static bool IsRecord(Type type)
    {
        if (type.IsAbstract || type.IsInterface || type.IsPointer || typeof(Delegate).IsAssignableFrom(type))
            return false;

        // Types of the runtime keep their content in private fields: nothing of them would be written.
        return type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4)
            || type == typeof(Quaternion)
            || type.Namespace?.Split('.')[0] != nameof(System);
    }
}
