/*
 * Lets JSON arrays of exactly three numbers be read as Vector3; it only reads, and writing throws.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fernhoof.Content.Models;

/// <summary>Reads [x, y, z].</summary>
public sealed class VectorConverter : JsonConverter<Vector3>
{
    public override Vector3 Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        // A null becomes an empty array and so fails the length test like any other wrong count.
        float[] parts = JsonSerializer.Deserialize<float[]>(ref reader, options) ?? [];
        return parts.Length == 3 ? new Vector3(parts[0], parts[1], parts[2]) : throw new JsonException("Three numbers expected.");
    }

    public override void Write(Utf8JsonWriter writer, Vector3 value, JsonSerializerOptions options) => throw new NotSupportedException();
}
