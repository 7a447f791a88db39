using System.Numerics;
using System.Text.Json.Serialization;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>Two balls of any size and the skin stretched between them: the clay that bodies are made of.</summary>
public sealed class RoundCone
{
    private Vector3 _axis;
    private float _perLength;

    [JsonPropertyName("a")]
    public Vector3 Start { get; init; }

    /// <summary>Without it the shape is a ball.</summary>
    [JsonPropertyName("b")]
    public Vector3? End { get; init; }

    [JsonPropertyName("ra")]
    public float StartRadius { get; init; }

    [JsonPropertyName("rb")]
    public float? EndRadius { get; init; }

    /// <summary>Width along z, as a factor: below 1 is narrow.</summary>
    public float Flat { get; init; } = 1;

    /// <summary>Metres over which it melts into what is already there.</summary>
    [JsonPropertyName("k")]
    public float Blend { get; init; } = 0.03f;

    [JsonPropertyName("op")]
    public string Operation { get; init; } = "add";

    /// <summary>Bone that it rides on.</summary>
    public string Bone { get; init; } = "";

    /// <summary>Bone at its tip, for a muscle that is stretched between two.</summary>
    public string? TipBone { get; init; }

    [JsonIgnore]
    public bool IsCut => Operation == "cut";

    [JsonIgnore]
    public Vector3 Tip => End ?? Start;

    [JsonIgnore]
    public float TipRadius => EndRadius ?? StartRadius;

    /// <summary>Distance to the surface, negative inside.</summary>
    public float Distance(Vector3 point) => Distance(point, out _);

    /// <param name="along">How far the point lies from the start, 0, to the tip, 1.</param>
    public float Distance(Vector3 point, out float along)
    {
        if (_perLength == 0)
        {
            _axis = Tip - Start;
            _axis.Z /= Flat;
            _perLength = 1 / Math.Max(_axis.LengthSquared(), 1e-9f);
        }

        var offset = point - Start;
        offset.Z /= Flat;
        along = Math.Clamp(Vector3.Dot(offset, _axis) * _perLength, 0, 1);
        return (offset - along * _axis).Length() - (StartRadius + (TipRadius - StartRadius) * along);
    }
}
