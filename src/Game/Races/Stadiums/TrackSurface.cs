/*
 * Builds the mesh of the running surface. A line of cross-sections, each a place and an outward
 * direction, is swept into a strip of quads between the inner and outer rail. One strip closes the
 * oval; a second, optional one adds the chute. Both append to the same lists, which become one
 * model part.
 */
using System.Numerics;
using Engine.Rendering;
using static Fernhoof.Races.CourseShape;

namespace Fernhoof.Races;

/// <summary>The ground that is run on. It takes the texture of the race.</summary>
public static class TrackSurface
{
    /// <summary>Where the straight begins in which the 1400 m start.</summary>
    public const float ChuteEnd = 372f;

    /// <summary>Metres that one picture covers.</summary>
    private const float Tile = 12f;

    /// <summary>
    /// The oval gives 2 * (50 + 40) + 1 = 181 cross-sections of 5 points, the chute 10 points more:
    /// 915 in all. Indices are cast to ushort, so finer steps must stay within 65536 points.
    /// </summary>
    private const int Lanes = 4;
    private const int StraightSteps = 50;
    private const int TurnSteps = 40;

    /// <param name="hasChute">With the straight in which the 1400 m start.</param>
    public static SceneObject build(bool hasChute)
    {
        var renderer = new ModelRenderer(new ModelFile { Name = "track", Parts = [new ModelPart("track", [mesh(hasChute)])] }) { CastsShadow = false };
        renderer.Materials[0].Sways = false;
        return new SceneObject("TrackN002") { Components = [renderer] };
    }

    private static ModelMesh mesh(bool hasChute)
    {
        var points = new List<Vector3>();
        var pictures = new List<Vector2>();
        var triangles = new List<ushort>();
        addStrip([.. oval()]);
        // A little higher, where it lies over the turn.
        if (hasChute)
            addStrip([(new Vector3(ChuteEnd, 0.015f, 0f), Vector3.UnitZ), (new Vector3(HalfStraight, 0.015f, 0f), Vector3.UnitZ)]);
        return new ModelMesh
        {
            Positions = [.. points],
            Normals = [.. points.Select(static _ => Vector3.UnitY)],
            Colours = [.. points.SelectMany(static _ => (byte[])[255, 255, 255, 255])],
            TexCoords = [.. pictures],
            Indices = [.. triangles],
        };

        void addStrip((Vector3 Place, Vector3 Outward)[] line)
        {
            // Indices count from here, because an earlier strip may already have filled the list.
            int first = points.Count;
            // Measured at the inner rail, since all places of a turn are its centre and lie no
            // distance apart.
            float along = 0f;
            for (int i = 0; i < line.Length; i++)
            {
                var (place, outward) = line[i];
                if (i > 0)
                    along += Vector3.Distance(place + (outward * InnerRail), line[i - 1].Place + (line[i - 1].Outward * InnerRail));
                for (int lane = 0; lane <= Lanes; lane++)
                {
                    float across = float.Lerp(InnerRail, OuterRail, lane / (float)Lanes);
                    points.Add(place + (outward * across));
                    pictures.Add(new Vector2(across, along) / Tile);
                }
            }

            for (int i = 0; i < line.Length - 1; i++)
            {
                for (int lane = 0; lane < Lanes; lane++)
                {
                    // With first = 0, i = 1 and lane = 2, near is 7 and far is 12: the triangles
                    // are 7, 8, 12 and 8, 13, 12.
                    int near = first + (i * (Lanes + 1)) + lane, far = near + Lanes + 1;
                    foreach (int corner in (ReadOnlySpan<int>)[near, near + 1, far, near + 1, far + 1, far])
                        triangles.Add((ushort)corner);
                }
            }
        }
    }

    // The way that is run, from the end of the first turn on; it closes where it began.
    private static IEnumerable<(Vector3 Place, Vector3 Outward)> oval()
    {
        for (int side = 1; side >= -1; side -= 2)
        {
            // Stops one step short of the end; the turn's first cross-section, at angle 0,
            // supplies it.
            for (int i = 0; i < StraightSteps; i++)
                yield return (new Vector3(side * HalfStraight * (1f - (2f * i / StraightSteps)), 0f, 0f), new Vector3(0f, 0f, side));
            for (int i = 0; i < TurnSteps; i++)
            {
                // Only the direction swings: at i = 20 it points along x, away from the centre.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / TurnSteps);
                yield return (new Vector3(-side * HalfStraight, 0f, 0f), new Vector3(-side * sin, 0f, side * cos));
            }
        }

        // Repeats the first cross-section with its own points, so the texture runs on to the full
        // lap instead of jumping back to 0.
        yield return (new Vector3(HalfStraight, 0f, 0f), Vector3.UnitZ);
    }
}
