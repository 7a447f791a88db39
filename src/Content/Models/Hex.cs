using System.Globalization;
using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>Colours written as #rrggbb.</summary>
public static class Hex
{
    /// <summary>Red, green and blue from 0 to 1.</summary>
    public static Vector3 Colour(string text)
    {
        int value = int.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3(value >> 16, value >> 8 & 255, value & 255) / 255;
    }
}
