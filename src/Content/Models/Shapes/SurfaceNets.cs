/*
 * Turns a distance field into triangles in three passes over one flat array. Mesh samples the
 * field, then FindCrossing places a point in each cell that the skin crosses, then AddQuad joins
 * the points of the four cells around each crossed edge. The second pass must be complete before
 * the third, which looks the points up by cell. The body has to stay inside the solid's box, since
 * edges on the border get no quad.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>Finds the skin of a solid on a grid: one point in each cell that it crosses, one quad across each grid edge.</summary>
public static class SurfaceNets
{
    public static TriangleMesh Mesh(Solid solid, float grid)
    {
        var size = (solid.High - solid.Low) / grid;
        // Two more than the whole steps, so the last sample lies beyond High: a size of 3.4 gives
        // samples 0 to 4.
        int width = (int)size.X + 2, height = (int)size.Y + 2, depth = (int)size.Z + 2;
        int[] steps = [height * depth, depth, 1];
        var field = new float[width * height * depth];
        // Each x fills its own slice of the array, so the parallel writes never meet.
        Parallel.For(0, width, x =>
        {
            for (int y = 0; y < height; y++)
            {
                for (int z = 0; z < depth; z++)
                    field[x * steps[0] + y * steps[1] + z] = solid.Distance(solid.Low + grid * new Vector3(x, y, z));
            }
        });

        var points = new List<Vector3>();
        // Cells without a crossing keep 0, which is also a real point's index; AddQuad reads only
        // cells around a crossed edge, and those have been set.
        var pointOfCell = new int[field.Length];
        for (int x = 0; x < width - 1; x++)
        {
            for (int y = 0; y < height - 1; y++)
            {
                for (int z = 0; z < depth - 1; z++)
                {
                    int cell = x * steps[0] + y * steps[1] + z;
                    if (!FindCrossing(field, steps, cell, out var crossing))
                        continue;
                    pointOfCell[cell] = points.Count;
                    points.Add(solid.Low + grid * (new Vector3(x, y, z) + crossing));
                }
            }
        }

        var indices = new List<int>();
        // Starts at 1 because AddQuad looks one cell back, and stops early because it reads one
        // sample ahead.
        for (int x = 1; x < width - 1; x++)
        {
            for (int y = 1; y < height - 1; y++)
            {
                for (int z = 1; z < depth - 1; z++)
                {
                    for (int axis = 0; axis < 3; axis++)
                        AddQuad(field, steps, x * steps[0] + y * steps[1] + z, axis, pointOfCell, points, indices);
                }
            }
        }

        return new TriangleMesh([.. points], [.. indices]);
    }

    // The mean of the places where the skin crosses the twelve edges of a cell, in cells.
    private static bool FindCrossing(float[] field, int[] steps, int cell, out Vector3 crossing)
    {
        var sum = Vector3.Zero;
        int count = 0;
        for (int corner = 0; corner < 8; corner++)
        {
            for (int axis = 0; axis < 3; axis++)
            {
                // Taking an edge only from its lower corner leaves 12 of the 24 pairs, each edge
                // once.
                if ((corner >> axis & 1) != 0)
                    continue;
                float from = field[cell + Offset(steps, corner)], to = field[cell + Offset(steps, corner | 1 << axis)];
                if (from < 0 == to < 0)
                    continue;
                var place = new Vector3(corner & 1, corner >> 1 & 1, corner >> 2 & 1);
                // Where a straight line between the samples reaches 0: from -1 to 3 gives 0.25.
                // The signs differ, so the divisor is not 0.
                place[axis] = from / (from - to);
                sum += place;
                count++;
            }
        }

        crossing = count > 0 ? sum / count : default;
        return count > 0;
    }

    /// <summary>
    /// Bits 0, 1 and 2 of a corner stand for x, y and z.
    /// </summary>
    private static int Offset(int[] steps, int corner) =>
        (corner & 1) * steps[0] + (corner >> 1 & 1) * steps[1] + (corner >> 2 & 1) * steps[2];

    private static void AddQuad(float[] field, int[] steps, int cell, int axis, int[] pointOfCell, List<Vector3> points, List<int> indices)
    {
        bool inside = field[cell] < 0;
        if (inside == field[cell + steps[axis]] < 0)
            return;

        // Taking the other two axes in cyclic order keeps a, b, c, d counter-clockwise seen from
        // the far end of the edge; the swap below turns them when the body lies there.
        int one = steps[(axis + 1) % 3], other = steps[(axis + 2) % 3];
        int a = pointOfCell[cell - one - other], b = pointOfCell[cell - other], c = pointOfCell[cell], d = pointOfCell[cell - one];
        if (!inside)
            (b, d) = (d, b);
        // Splits along the shorter diagonal; both splits keep the winding.
        if (Vector3.DistanceSquared(points[a], points[c]) < Vector3.DistanceSquared(points[b], points[d]))
            indices.AddRange([a, b, c, a, c, d]);
        else
            indices.AddRange([b, c, d, b, d, a]);
    }
}
