/*
 * Measures how far points lie from a set of planes without keeping the planes. OfPlane turns one
 * plane into a matrix, + merges matrices, and Error and Best need only the sum. Normals must have
 * length 1 for the errors to be true squared distances.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>A sum of squared distances to planes, as the ten numbers of a symmetric 4 x 4 matrix.</summary>
public readonly record struct Quadric(
    double XX, double XY, double XZ, double XW, double YY, double YZ, double YW, double ZZ, double ZW, double WW)
{
    public static Quadric OfPlane(Vector3 normal, Vector3 point, double weight)
    {
        // With normal (0, 1, 0), point (0, 2, 0) and weight 1, YY is 1, YW -2 and WW 4, so Error
        // at height 5 is 25 - 20 + 4 = 9.
        double x = normal.X, y = normal.Y, z = normal.Z, w = -Vector3.Dot(normal, point);
        return new(x * x * weight, x * y * weight, x * z * weight, x * w * weight, y * y * weight,
            y * z * weight, y * w * weight, z * z * weight, z * w * weight, w * w * weight);
    }

    public static Quadric operator +(in Quadric a, in Quadric b) => new(a.XX + b.XX, a.XY + b.XY, a.XZ + b.XZ, a.XW + b.XW,
        a.YY + b.YY, a.YZ + b.YZ, a.YW + b.YW, a.ZZ + b.ZZ, a.ZW + b.ZW, a.WW + b.WW);

    public double Error(Vector3 p)
    {
        double x = p.X, y = p.Y, z = p.Z;
        return XX * x * x + 2 * XY * x * y + 2 * XZ * x * z + 2 * XW * x + YY * y * y + 2 * YZ * y * z + 2 * YW * y
            + ZZ * z * z + 2 * ZW * z + WW;
    }

    /// <summary>The point of least error, held near <paramref name="middle"/> where the planes leave it open.</summary>
    public Vector3 Best(Vector3 middle)
    {
        // A weak pull towards middle on each axis; it decides only the directions that the planes
        // do not.
        const double Hold = 1e-7;
        double a = XX + Hold, b = XY, c = XZ, e = YY + Hold, f = YZ, g = ZZ + Hold;
        double scale = a * (e * g - f * f) - b * (b * g - f * c) + c * (b * f - e * c);
        // One plane of weight 1 leaves about 1e-14 here and gives middle; two at right angles
        // leave about 1e-7 and are solved by Cramer's rule.
        if (Math.Abs(scale) < 1e-9)
            return middle;

        double x = -XW + Hold * middle.X, y = -YW + Hold * middle.Y, z = -ZW + Hold * middle.Z;
        return new Vector3(
            (float)((x * (e * g - f * f) - b * (y * g - f * z) + c * (y * f - e * z)) / scale),
            (float)((a * (y * g - z * f) - x * (b * g - f * c) + c * (b * z - y * c)) / scale),
            (float)((a * (e * z - f * y) - b * (b * z - y * c) + x * (b * f - e * c)) / scale));
    }
}
