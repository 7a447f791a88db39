using System.Numerics;

namespace Engine.Maths;

/// <summary>Colours as numbers for light and shaders.</summary>
public static class ColorVectors
{
    public static Vector4 ToVector(this Color color) => new(color.R, color.G, color.B, color.A);

    public static Vector3 ToRgb(this Color color) => new(color.R, color.G, color.B);
}
