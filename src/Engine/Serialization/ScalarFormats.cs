/*
 * Writes and reads the values that take a single JSON token: texts, booleans, numbers and
 * enumerations. Each Read checks the token's type first and throws a JsonException on a wrong one,
 * to which RecordSerializer adds the position. Records and lists deal with null tokens themselves,
 * so no format here expects one. Only IntegerFormat looks at the existing value.
 */
using System.Globalization;
using System.Text.Json;

namespace Engine.Serialization;

internal sealed class StringFormat : ValueFormat
{
    public override void Write(Utf8JsonWriter writer, object value) => writer.WriteStringValue((string)value);

    public override object? Read(ref Utf8JsonReader reader, object? existing) =>
        reader.TokenType == JsonTokenType.String ? ReadText(ref reader) : throw new JsonException("A text is expected.");
}

internal sealed class BoolFormat : ValueFormat
{
    public override void Write(Utf8JsonWriter writer, object value) => writer.WriteBooleanValue((bool)value);

    public override object? Read(ref Utf8JsonReader reader, object? existing) => reader.TokenType switch
    {
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        _ => throw new JsonException("true or false is expected."),
    };
}

internal sealed class SingleFormat : ValueFormat
{
    public override void Write(Utf8JsonWriter writer, object value)
    {
        // JSON has no way to write these. Null reads back as what the constructor gives.
        if (float.IsFinite((float)value))
            writer.WriteNumberValue((float)value);
        else
            writer.WriteNullValue();
    }

    public override object? Read(ref Utf8JsonReader reader, object? existing) =>
        reader.TokenType == JsonTokenType.Number
            ? reader.GetSingle() : throw new JsonException("A number is expected.");
}

internal sealed class DoubleFormat : ValueFormat
{
    public override void Write(Utf8JsonWriter writer, object value)
    {
        // WriteNumberValue throws on NaN and the infinities, and one such number would cost the
        // whole text.
        if (double.IsFinite((double)value))
            writer.WriteNumberValue((double)value);
        else
            writer.WriteNullValue();
    }

    public override object? Read(ref Utf8JsonReader reader, object? existing) =>
        reader.TokenType == JsonTokenType.Number
            ? reader.GetDouble() : throw new JsonException("A number is expected.");
}

/// <summary>
/// Separate from IntegerFormat because that goes through long, which ends at 9223372036854775807; a
/// ulong reaches twice as far.
/// </summary>
internal sealed class UnsignedFormat : ValueFormat
{
    public override void Write(Utf8JsonWriter writer, object value) => writer.WriteNumberValue((ulong)value);

    /// <summary>
    /// TryGetUInt64 turns down -1 and 1.5, which then get the same message as a wrong token.
    /// </summary>
    public override object? Read(ref Utf8JsonReader reader, object? existing) =>
        reader.TokenType == JsonTokenType.Number && reader.TryGetUInt64(out ulong value)
            ? value : throw new JsonException("A whole number is expected.");
}

/// <summary>
/// All other whole numbers, and enumerations as theirs. A number that no member has leaves the field as it was made: a record
/// in a state that there is not could never leave it.
/// </summary>
internal sealed class IntegerFormat(Type type) : ValueFormat
{
    /// <summary>
    /// Combined flags have no name of their own: 3, made of 1 and 2, would fail the member test.
    /// </summary>
    private readonly bool _mustBeMember = type.IsEnum && !type.IsDefined(typeof(FlagsAttribute), inherit: false);
    private readonly Type _numberType = type.IsEnum ? Enum.GetUnderlyingType(type) : type;

    public override void Write(Utf8JsonWriter writer, object value) =>
        writer.WriteNumberValue(Convert.ToInt64(value, CultureInfo.InvariantCulture));

    public override object? Read(ref Utf8JsonReader reader, object? existing)
    {
        // Settings files are written by people, who may name the member.
        if (type.IsEnum && reader.TokenType == JsonTokenType.String
            && Enum.TryParse(type, ReadText(ref reader), out object? member))
        {
            return member;
        }

        // A text that names no member also ends here: it isn't a number token, and the order of
        // the tests keeps TryGetInt64 from being called on it.
        if (reader.TokenType != JsonTokenType.Number || !reader.TryGetInt64(out long number))
            throw new JsonException($"A whole number is expected for {type.Name}.");

        try
        {
            // This conversion checks the range, so 300 for a byte enumeration throws;
            // Enum.ToObject alone would cut it to 44.
            object value = Convert.ChangeType(number, _numberType, CultureInfo.InvariantCulture);
            if (!type.IsEnum)
                return value;

            object read = Enum.ToObject(type, value);
            // With members 0 to 2 and a field made as 1, a 7 in the text leaves the 1. In a list
            // existing is null, so the 7 stays.
            return _mustBeMember && existing is not null && !Enum.IsDefined(type, read) ? existing : read;
        }
        catch (OverflowException exception)
        {
            throw new JsonException($"{number} is too large for {type.Name}.", exception);
        }
    }
}
