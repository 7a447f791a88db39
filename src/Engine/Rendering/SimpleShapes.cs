using System.Numerics;
using Engine.Maths;
using Engine.Resources;

namespace Engine.Rendering;

/// <summary>Plain models made in code, for grounds, markers and tests.</summary>
public static class SimpleShapes
{
    /// <summary>A flat square on the ground, in pieces so that fog and light vary over it.</summary>
    public static ModelFile Ground(float size, Color color, int pieces = 16)
    {
        var mesh = new ShapeBuilder();
        float half = size / 2f, step = size / pieces;
        for (int z = 0; z < pieces; z++)
        {
            for (int x = 0; x < pieces; x++)
            {
                var corner = new Vector3((x * step) - half, 0f, (z * step) - half);
                mesh.AddQuad(corner, corner + new Vector3(0f, 0f, step), corner + new Vector3(step, 0f, step), corner + new Vector3(step, 0f, 0f), color);
            }
        }
        return mesh.ToModel("ground");
    }

    /// <summary>An upright box that stands on the ground.</summary>
    public static ModelFile Box(Vector3 size, Color color)
    {
        var mesh = new ShapeBuilder();
        mesh.AddBox(new Vector3(0f, size.Y / 2f, 0f), size, color);
        return mesh.ToModel("box");
    }
}
